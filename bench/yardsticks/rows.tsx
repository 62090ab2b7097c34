import { FlashList } from '@shopify/flash-list';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import '@/app/reducers';
import { appStore } from '@/core/store';
import type { League } from '@/state/league';
import type { Player } from '@/state/player';
import { RosterListItem } from '@/v2/fantasy_tab/rosters/roster_list_item';

const COUNT = 3000;
const SPORT = 'nfl';
const WEEK = 5;
const SEASON = { sport: SPORT, season: '2026', season_type: 'regular', week: WEEK };

const league: Partial<League> = {
  league_id: '1',
  name: 'Yardstick',
  sport: SPORT,
  season: SEASON.season,
  season_type: SEASON.season_type,
  scoring_settings: { pass_yd: 0.04, pass_td: 4, rush_yd: 0.1, rec: 1, rec_yd: 0.1 },
  settings: {},
};

const players = Array.from({ length: COUNT }, (_, index): Player => {
  const position = ['QB', 'RB', 'WR', 'TE'][index % 4];
  return {
    player_id: String(index + 1),
    sport: SPORT,
    first_name: 'Jordan',
    last_name: `Vale ${index + 1}`,
    position,
    fantasy_positions: [position],
    team: 'CHI',
  };
});

function fillStore() {
  appStore.dispatch({
    type: 'league/GET_LEAGUE_COMPLETED',
    isListed: true,
    league: league as League,
  });
  for (const category of ['stat', 'proj'] as const) {
    appStore.dispatch({
      ...SEASON,
      type: 'player/GET_WEEKLY_STATS_BY_POSITIONS',
      seasonType: SEASON.season_type,
      category,
      data: players.map((player, index) => ({
        ...SEASON,
        player_id: player.player_id,
        category,
        stats: { rush_yd: index % 90, rec: index % 7, rec_yd: index % 110 },
      })),
    });
  }
}

const PlainRow = ({ player }: { player: Player }) => (
  <View style={{ height: 68 }}>
    <Text style={{ color: 'white' }}>{player.last_name}</Text>
  </View>
);

const PlayerRow = ({ player, index }: { player: Player; index: number }) => (
  <RosterListItem
    index={index}
    isDisableDailyDraftStats
    item={{ slotPosition: 'BN', playerId: player.player_id, player }}
    leagueId="1"
    rosterId={1}
    week={WEEK}
  />
);

const isPlain = location.search === '?plain';
if (!isPlain) fillStore();

/** The same list twice: of the client's player rows, and of one plain text a row. */
export const Rows = () => (
  <Provider store={appStore}>
    <View style={{ flex: 1, backgroundColor: '#030616' }} testID="rows">
      <FlashList
        data={players}
        keyExtractor={({ player_id }) => player_id}
        renderItem={({ item, index }) =>
          isPlain ? <PlainRow player={item} /> : <PlayerRow index={index} player={item} />
        }
      />
    </View>
  </Provider>
);
