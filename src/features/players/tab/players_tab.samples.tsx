/*
 * Shows the mini form of the players tab in a box of fixed height, with a sample league and
 * without one.
 */
import { View } from 'react-native';
import type { Samples } from '@/ui/samples';
import { inSampleLeague } from '../sample_league';
import { SportPlayersTab } from './sport_players_tab';

const Mini = ({ leagueId }: { leagueId?: string }) => (
  <View style={{ height: 560, marginHorizontal: -16 }}>
    <SportPlayersTab isMini leagueId={leagueId} />
  </View>
);

export const samples: Samples = {
  'In a mini': inSampleLeague(Mini),
  'In a mini without a league': () => <Mini />,
};
