/*
 * Turns the answers about bracket pools into changes of the league state. Picks are kept by
 * league, then roster, then game, and whatever changes them goes through `setPicks`, so loading,
 * saving, copying, resetting and deleting share one way of replacing an entry. Counts are kept by
 * season, while standings, teams and news are kept under the key from `getTournamentKey`. A row
 * returns only the fields that it changes.
 */
import type { Change, Changes } from '@/core/store';
import { indexBy, keepEqual, withEntry } from '@/utils/records';
import { removeRoster } from './merge/rosters';
import type { LeagueState } from './state';
import type { BracketPick } from './types';

/** Under which a tournament's standings and teams are kept; with a team, that team's news. */
export const getTournamentKey = (of: {
  sport: string;
  season: string;
  seasonType: string;
  team?: string;
}) => [of.sport, of.season, of.seasonType, of.team].filter(Boolean).join('__');

/** Gives an entry these picks, beside those of its held ones that stay. */
function setPicks(
  { tournamentPicksInLeague: all }: LeagueState,
  { leagueId, rosterId }: { leagueId: string; rosterId: number },
  picks: readonly BracketPick[],
  stays: (held: BracketPick) => boolean = () => false,
): Partial<LeagueState> {
  // Undefined until the first picks of this entry arrive.
  const held = all[leagueId]?.[rosterId];
  // By default no held pick stays, so an empty list clears the entry. When only round 2 was
  // loaded, `stays` keeps the held picks of rounds 1 and 3.
  const byGame = indexBy(
    [...Object.values(held ?? {}).filter(stays), ...picks],
    (pick) => pick.game_id,
  );
  const inLeague = withEntry(all[leagueId] ?? {}, rosterId, keepEqual(held, byGame));
  return { tournamentPicksInLeague: withEntry(all, leagueId, inLeague) };
}

/**
 * Both parts start from the state before the deletion. `setPicks` comes last, so its
 * `tournamentPicksInLeague` is the one that counts.
 */
const dropEntry: Change<LeagueState, 'league/DELETE_ROSTER_COMPLETED'> = (state, entry) => ({
  ...removeRoster(state, entry.leagueId, entry.rosterId),
  ...setPicks(state, entry, []),
});

/** The reducer's rows for bracket pools. */
export const poolChanges: Changes<LeagueState> = {
  'league/DELETE_ROSTER_COMPLETED': dropEntry,
  'league/ON_LEAGUE_ROSTER_DELETED': dropEntry,
  'league/RESET_BRACKET_COMPLETED': (state, entry) => setPicks(state, entry, []),
  'league/GET_TOURNAMENT_PICKS_COMPLETED': (state, { picks, round, ...entry }) =>
    setPicks(state, entry, picks, (held) => round !== undefined && held.round !== round),
  // The answer is the whole bracket: a changed pick takes those with it that built on the old one.
  'league/SAVE_TOURNAMENT_PICK_COMPLETED': (state, { picks, ...entry }) =>
    setPicks(state, entry, picks),
  'league/CLONE_TOURNAMENT_PICKS_COMPLETED': (state, { leagueId, toLeagueId, toRosterId, picks }) =>
    setPicks(state, { leagueId: toLeagueId ?? leagueId, rosterId: toRosterId }, picks),

  'league/GET_ALL_TOURNAMENT_PICKS_COMPLETED': (state, { leagueId, picks }) => ({
    allTournamentPicksInLeague: withEntry(state.allTournamentPicksInLeague, leagueId, picks),
  }),
  'league/GET_TOURNAMENT_PICKS_COUNT_COMPLETED': (state, { season, picksCount }) => ({
    tournamentPicksCount: withEntry(state.tournamentPicksCount, season, picksCount),
  }),
  'league/GET_TOURNAMENT_GLOBAL_STANDINGS': (state, { standings, ...of }) => ({
    tournamentGlobalStandings: withEntry(
      state.tournamentGlobalStandings,
      getTournamentKey(of),
      standings,
    ),
  }),
  'league/GET_TOURNAMENT_TEAMS_COMPLETED': (state, { teams, ...of }) => ({
    tournamentTeams: withEntry(state.tournamentTeams, getTournamentKey(of), teams),
    tournamentTeamsMap: withEntry(
      state.tournamentTeamsMap,
      getTournamentKey(of),
      indexBy(teams, ({ team }) => team),
    ),
  }),
  'league/GET_TOURNAMENT_TEAM_NEWS': (state, { news, ...of }) => ({
    tournamentTeamNews: withEntry(state.tournamentTeamNews, getTournamentKey(of), news),
  }),
};
