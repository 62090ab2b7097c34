/*
 * Serves what the pool screens read: the picks of one pool, how often each team is picked, the
 * standings across pools, and the teams with their news. Picks are shown by name only where
 * visiblePicksOf allows it, while pick_counts adds up all entries without saying whose they are.
 */
import { type Route, requireUser, type World } from '../domain';
import { findOwnLeague } from '../leagues/state';
import type { League, Roster } from '../leagues/types';
import { findSport, seasonOf } from '../sport/sports';
import { entriesOf, picksOf, type TournamentPick, tournamentOf, visiblePicksOf } from './entries';
import { reportOn } from './research';

const LONGEST_TABLE = 100;

const pointsOf = ({ settings }: Roster) => settings.fpts_std ?? 0;

/** What everybody may read of an entry: until the games begin, a pool can keep its champions secret. */
function publicMetadataOf(world: World, { league_id, metadata }: Roster) {
  const { league } = world.leagues.get(league_id)!;
  // Round 1 locks with the first game in weekly and other pools alike, and from then on the
  // champion is shown.
  const isSecret = league.settings.hide_final_pick && !tournamentOf(world, league).isLocked(1);
  return isSecret ? { ...metadata, round_6_winner: undefined } : metadata;
}

export const routes: Record<string, Route> = {
  '/views/tournament-picks/:leagueId': ({ params }, context) => {
    const viewer = requireUser(context);
    const state = findOwnLeague(context.world, params.leagueId, viewer);
    const season = seasonOf(context.world, state.league);
    // A place stands for whoever has won its play-in game.
    const teamOf = ({ team, team_bracket, team_seed }: TournamentPick) => {
      const playIn = season?.findGame(`RD0_${team_bracket}_${team_seed}`);
      // A place whose play-in game isn't over yet is shown as null.
      return team ?? (playIn?.status === 'complete' ? playIn.winner : null);
    };
    const teamsByGame = (entry: Roster) =>
      Object.fromEntries(
        visiblePicksOf(context.world, state, entry, viewer.user_id).map((pick) => [
          pick.game_id,
          teamOf(pick),
        ]),
      );
    return Object.fromEntries([...state.rosters].map(([id, entry]) => [id, teamsByGame(entry)]));
  },

  '/teams/cbb/post/:season/pick_counts': ({ params }, { world }) => {
    const entries = entriesOf(
      world,
      ({ sport, season }) => sport === 'cbb' && season === params.season,
    );
    const counts: Record<string, number>[] = [];
    for (const { round, team, team_bracket, team_seed } of entries.flatMap((entry) =>
      picksOf(world, entry),
    )) {
      // A pick without a team is counted under its place, such as "EAST_11".
      const key = team ?? `${team_bracket}_${team_seed}`;
      counts[round - 1] ??= {};
      counts[round - 1][key] = (counts[round - 1][key] ?? 0) + 1;
    }
    // Rounds that nobody picked are holes in the list. With picks in round 3 alone, this fills the
    // first two places with empty objects.
    return Array.from(counts, (ofRound) => ofRound ?? {});
  },

  '/views/global_standings/:sport/:seasonType/:season/:poolType': ({ params }, { world }) => {
    // A pool without a type counts as type 0, and the comparison is made as text because params
    // come from the path.
    const isWanted = ({ sport, season, season_type, settings }: League) =>
      sport === params.sport &&
      season === params.season &&
      season_type === params.seasonType &&
      `${settings.type ?? 0}` === params.poolType;
    const table = entriesOf(world, isWanted)
      .filter(({ owner_id }) => owner_id)
      .sort((first, second) => pointsOf(second) - pointsOf(first));
    return table.slice(0, LONGEST_TABLE).map((entry) => {
      const { display_name: username, avatar } = world.people.get(entry.owner_id!) ?? {};
      // Equal points share a rank, and the next one skips: 90, 80, 80 and 70 points give ranks 1,
      // 2, 2 and 4.
      const rank = table.findIndex((other) => pointsOf(other) === pointsOf(entry)) + 1;
      const metadata = publicMetadataOf(world, entry);
      return { rank, username, avatar, metadata, settings: entry.settings };
    });
  },

  '/teams/:sport/:seasonType/:season': ({ params }) => findSport(params.sport)?.teams ?? [],

  '/teams/:sport/:seasonType/:season/:team/news': ({ params }) =>
    reportOn(params.sport, params.team),
};
