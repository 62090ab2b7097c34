/*
 * Routes live player statistics and game scores to the rosters they concern. Two indexes, from
 * player and from club to leagues and roster ids, are kept in step with the rosters by
 * indexHolders, which returns them as a partial state, or an empty one when nothing moved.
 * fileLiveStats and fileLiveScores look up the holders there and pass them to mark, which writes
 * the updates.
 */
import { getTeamsOfGame } from '@/rules/games';
import type { PlayerStatLine } from '@/state/player';
import type { Game } from '@/state/score';
import { type ById, withEntry, withoutEntry } from '@/utils/records';
import type { LeagueState, LiveUpdates } from '../state';
import type { Roster } from '../types';

/** Player or club → league → rosters. */
type Holders = ById<ById<readonly number[]>>;

const playersOf = ({ player_map }: Roster) => Object.keys(player_map ?? {});

/**
 * Two players of one club must give that club once: indexHolders appends the roster id for each
 * key it gets, so a repeat would list the roster twice. Players without a team add nothing.
 */
const clubsOf = ({ player_map }: Roster) => [
  ...new Set(Object.values(player_map ?? {}).flatMap((player) => player?.team || [])),
];

/** Follows a change of a league's rosters, and looks only at those whose players have changed. */
export function indexHolders(
  state: LeagueState,
  leagueId: string,
  before: readonly Roster[],
  after: readonly Roster[],
): Partial<LeagueState> {
  // Compares the player_map objects by identity, so an unchanged roster must keep its old object
  // to be skipped.
  const kept = new Set(after.map((roster) => roster.player_map));
  const known = new Set(before.map((roster) => roster.player_map));
  const gone = before.filter((roster) => !kept.has(roster.player_map));
  const come = after.filter((roster) => !known.has(roster.player_map));
  if (!gone.length && !come.length) return {};

  const follow = (index: Holders, keysOf: (roster: Roster) => string[]): Holders => {
    const next = { ...index };
    const change = (key: string, edit: (rosterIds: readonly number[]) => readonly number[]) => {
      const rosterIds = edit(next[key]?.[leagueId] ?? []);
      next[key] = rosterIds.length
        ? withEntry(next[key] ?? {}, leagueId, rosterIds)
        : withoutEntry(next[key] ?? {}, leagueId);
      if (!rosterIds.length && !Object.keys(next[key]).length) delete next[key];
    };
    // Removal comes first because a changed roster is in both lists. If roster 3 goes from players
    // A and C to B and C, it leaves A and C, then joins B and C; the other way round, C would lose
    // it.
    for (const roster of gone) {
      for (const key of keysOf(roster))
        change(key, (ids) => ids.filter((id) => id !== roster.roster_id));
    }
    for (const roster of come) {
      for (const key of keysOf(roster)) change(key, (ids) => [...ids, roster.roster_id]);
    }
    return next;
  };
  return {
    curPlayerRosterInLeagueMap: follow(state.curPlayerRosterInLeagueMap, playersOf),
    curGameRosterInLeagueMap: follow(state.curGameRosterInLeagueMap, clubsOf),
  };
}

type Updates = LeagueState['statAndScoreUpdatesInLeagueMap'];

function mark(
  updates: Updates,
  holders: readonly [leagueId: string, rosterIds: readonly number[]][],
  change: (held: LiveUpdates) => LiveUpdates,
): Updates {
  return holders.reduce((next, [leagueId, rosterIds]) => {
    const inLeague = { ...next[leagueId] };
    // Reads from the growing copy, so two lines for one roster in the same batch both stay in its
    // stats.
    for (const id of rosterIds) inLeague[id] = { ...inLeague[id], ...change(inLeague[id] ?? {}) };
    return withEntry(next, leagueId, inLeague);
  }, updates);
}

/** Marks the rosters whose players' statistics have changed, and no others. */
export const fileLiveStats = (state: LeagueState, lines: readonly PlayerStatLine[]) => ({
  statAndScoreUpdatesInLeagueMap: lines.reduce(
    (updates, line) =>
      mark(
        updates,
        Object.entries(state.curPlayerRosterInLeagueMap[line.player_id] ?? {}),
        ({ stats }) => ({
          stats: { ...stats, [line.player_id]: line },
        }),
      ),
    state.statAndScoreUpdatesInLeagueMap,
  ),
});

/** Marks the rosters that have a player in one of the games. Clubs of two sports may share letters. */
export const fileLiveScores = (state: LeagueState, games: readonly Game[]) => ({
  statAndScoreUpdatesInLeagueMap: games.reduce((updates, game) => {
    // A roster with players of both clubs turns up twice here; the second mark writes the same
    // game under the same id.
    const holders = getTeamsOfGame(game)
      .flatMap((club) => Object.entries(state.curGameRosterInLeagueMap[club] ?? {}))
      .filter(([leagueId]) => state.leaguesMap[leagueId]?.sport === game.sport);
    return mark(updates, holders, ({ score }) => ({ score: { ...score, [game.game_id]: game } }));
  }, state.statAndScoreUpdatesInLeagueMap),
});
