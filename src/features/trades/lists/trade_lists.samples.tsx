/*
 * Registers one sample that stacks the active list, with a title, and the untitled history of the
 * sample league, widened by 16 on both sides.
 */
import { View } from 'react-native';
import { inSampleLeague } from '@/features/players/sample_league';
import type { Samples } from '@/ui/samples';
import { TradeCenterLists } from './trade_center_lists';

const EDGE_TO_EDGE = { marginHorizontal: -16 };

export const samples: Samples = {
  TradeCenterLists: inSampleLeague(({ leagueId }) => (
    <View style={EDGE_TO_EDGE}>
      <TradeCenterLists leagueId={leagueId} title="Active Trades" type="active" />
      <TradeCenterLists leagueId={leagueId} type="history" />
    </View>
  )),
};
