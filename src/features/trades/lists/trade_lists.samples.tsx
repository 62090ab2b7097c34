import { View } from 'react-native';
import { inSampleLeague } from '@/features/players/sample_league';
import type { Samples } from '@/ui/samples';
import { TradeCenterLists } from './trade_center_lists';
import { TradesTab } from './trades_tab';

const EDGE_TO_EDGE = { marginHorizontal: -16 };

export const samples: Samples = {
  TradesTab: inSampleLeague(
    ({ leagueId }) => (
      <View style={[EDGE_TO_EDGE, { height: 1500 }]}>
        <TradesTab leagueId={leagueId} />
      </View>
    ),
    'The Long Haul',
  ),
  TradeCenterLists: inSampleLeague(({ leagueId }) => (
    <View style={EDGE_TO_EDGE}>
      <TradeCenterLists leagueId={leagueId} title="Active Trades" type="active" />
      <TradeCenterLists leagueId={leagueId} type="history" />
    </View>
  )),
};
