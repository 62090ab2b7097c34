/*
 * Shows the parts of player lists in the sample gallery, one entry for a component or a pair of
 * them. The entries that need real data go through `inSampleLeague`, which supplies a loaded
 * league and the user's players; the placeholder does without. Where a choice has to be held, as
 * in the filter and the search list, `SampleOwner` passes the current value and a setter to its
 * render function. The components keep their own store behaviour, so the watch button dispatches
 * its toggle when pressed.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getLeagueOwnedPlayers } from '@/state/league';
import { ActionBox, ActionBoxFace } from '@/ui/buttons';
import { noAction, SampleOwner, SampleRow, type Samples } from '@/ui/samples';
import { PlayerPositionFilter } from '../filters/player_position_filter';
import { type FilterChoice, NO_FILTER } from '../filters/team_roster_choices';
import { inSampleLeague } from '../sample_league';
import { SelectablePlayerSearchList } from '../search/selectable_player_search_list';
import { PlayerListPlaceholder } from './player_list_placeholder';
import { PlayerListRow } from './player_list_row';
import { PlayerRowInfo } from './player_row_info';
import { PlayerStatSummaryRow } from './player_stat_summary_row';
import { WatchPlayerButton } from './watch_player_button';

/**
 * One stat line that serves as played stats, as a projection and, with two more fields, as the
 * chips of the summary row.
 */
const RUNNER = { rush_att: 18, rush_yd: 94, rush_td: 1, rec: 3, rec_tgt: 4, rec_yd: 22 };
/**
 * Pulls a sample out by 16 at each side. `PlayerListRow` brings a horizontal padding of 16 itself,
 * so its content ends up where it would be without either.
 */
const EDGE_TO_EDGE = { marginHorizontal: -16 };

/**
 * The filter reports its choice as separate arguments, which are gathered into one tuple because
 * that is the form in which `SampleOwner` hands it back. The search list gets entries that hold
 * the record both spread out and under `player`.
 */
export const samples: Samples = {
  PlayerPositionFilter: inSampleLeague(({ leagueId }) => (
    <SampleOwner<FilterChoice> initial={NO_FILTER}>
      {([type, value], choose) => (
        <View style={EDGE_TO_EDGE}>
          <PlayerPositionFilter
            filterType={type}
            filterValue={value}
            includeFlexTypeFilter
            leagueId={leagueId}
            onSelect={noAction}
            onSelectFilter={(...choice) => choose(choice)}
            selectedPosition="ALL"
            sport="nfl"
          />
        </View>
      )}
    </SampleOwner>
  )),
  PlayerListRow: inSampleLeague(({ league, leagueId, players }) => {
    // A hook may stand here because `inSampleLeague` renders this function as a component and
    // doesn't call it directly.
    const ownedPlayers = useAppSelector((state) => getLeagueOwnedPlayers(state, leagueId));
    // Three cases of `ScoreColumns`. The first has no stats and so no columns; the second has the
    // league's scoring and shows FPTS alone; the third shows STD and PPR with a dash for the
    // points over a projection. Its two scorings differ in `rec` alone, so the 3 receptions set
    // the columns apart.
    const points = [
      {},
      { stat: RUNNER, projection: { rush_yd: 71 }, leagueScoringSettings: league.scoring_settings },
      {
        projection: RUNNER,
        standardScoringSettings: { rush_yd: 0.1 },
        pprScoringSettings: { rush_yd: 0.1, rec: 1 },
      },
    ];
    // Each case takes the player at the same index, so the roster has to yield at least three; a
    // missing one would fail at `player_id`. The index will do as a key, since the cases are
    // fixed.
    return (
      <View style={EDGE_TO_EDGE}>
        {points.map((shown, place) => (
          <PlayerListRow
            leagueId={leagueId}
            ownedPlayers={ownedPlayers}
            {...shown}
            key={place}
            playerData={players[place]}
            playerId={players[place].player_id}
            season={league.season}
            sport="nfl"
            week={league.settings.leg}
          />
        ))}
      </View>
    );
  }),
  'PlayerRowInfo and PlayerStatSummaryRow': inSampleLeague(
    ({ league, players: [first, second] }) => (
      <View style={{ gap: 8 }}>
        <PlayerRowInfo
          player={first}
          playerOwner={{ display_name: 'ada' }}
          week={league.settings.leg}
        />
        <PlayerRowInfo
          minMode
          player={{ ...second, injury_status: 'Questionable' }}
          waiverStatusText="FA"
        />
        <PlayerStatSummaryRow
          playerId={second.player_id}
          position="RB"
          showProjection
          sport="nfl"
          stat={{ ...RUNNER, projection: 14.26, rost_pct: 98.2 }}
        />
      </View>
    ),
  ),
  ActionBox: inSampleLeague(({ players: [{ player_id }] }) => (
    <SampleRow>
      <ActionBox icon="swap-horizontal" label="Trade block" onPress={noAction} />
      <ActionBox icon="heart" isOn label="Interested" onPress={noAction} />
      <ActionBox icon="heart" label="Interested" loading onPress={noAction} />
      <WatchPlayerButton
        playerId={player_id}
        renderButton={(state) => (
          <ActionBoxFace
            icon="star"
            isOn={state === 'on'}
            loading={state === 'loading'}
            text={state === 'on' ? 'WATCHED' : 'WATCH'}
          />
        )}
        sport="nfl"
      />
    </SampleRow>
  )),
  SelectablePlayerSearchList: inSampleLeague(({ players }) => (
    <SampleOwner initial={players[0].player_id}>
      {(chosen, choose) => (
        <View style={{ height: 230 }}>
          <SelectablePlayerSearchList
            onPress={({ player_id }) => choose(player_id)}
            players={players.map((player) => ({ ...player, player }))}
            selectedPlayers={[chosen]}
          />
        </View>
      )}
    </SampleOwner>
  )),
  // Both layouts, the full one first. A height of 140 is less than either needs, 6 × 110 or 10 ×
  // 70.
  PlayerListPlaceholder: () =>
    [false, true].map((minMode) => (
      <View key={String(minMode)} style={{ height: 140 }}>
        <PlayerListPlaceholder minMode={minMode} />
      </View>
    )),
};
