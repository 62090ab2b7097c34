/*
 * Plays a tournament forward in steps and checks the pool's scoring against the app's own bracket
 * rules. Two entries get full brackets, built from the same region map and sides that the app
 * works with. After each step the season is caught up first, then followTournament scores the
 * pool, and then the tournament is read again so that judgePick sees the same results. Scoring
 * writes its points into the stored picks and the entries' settings, which is where the
 * expectations look.
 */
import { findSides, judgePick, listCollegeGames, type PickedSide } from '@/rules/brackets';
import { indexGames } from '@/state/score/merge/games';
import { initialState } from '@/state/score/state';
import type { Game } from '@/state/score/types';
import { DAY } from '../clock';
import { createTestWorld } from '../fixtures/world';
import { addMember, addRoster, createLeague } from '../leagues/create';
import { toScoreRecords } from '../sport/records';
import { seasonOf } from '../sport/sports';
import { picksOf, type TournamentPick } from './entries';
import { followTournament } from './scoring';

test('entries are worth what the app makes of their picks, round by round', () => {
  const { world, ada, ben, events, stop } = createTestWorld();
  const state = createLeague(world, {
    name: 'Office Pool',
    sport: 'cbb',
    season_type: 'post',
    roster_positions: [],
    scoring_settings: { round_1_pts: 1, round_2_pts: 3 },
    settings: { num_teams: 100, type: 1, leg: 1 } as never,
  });
  const { league } = state;
  for (const person of [ada, ben]) addMember(state, person);
  const entries = [ada, ben].map(({ user_id }) => addRoster(world, state, user_id));

  const season = seasonOf(world, league)!;
  const readTournament = () => {
    const games = toScoreRecords(season, season.games) as Game[];
    return indexGames(initialState, games).collegeTournaments[league.season];
  };

  // One trusts the better seeds all the way, the other only in the first round.
  const before = readTournament();
  for (const [index, entry] of entries.entries()) {
    const picks: Record<string, TournamentPick> = {};
    for (const game of listCollegeGames(before.regionMap)) {
      // The picks made so far decide who meets in later rounds, so a game has to come after those
      // that feed it.
      const sides = findSides(game, before, picks as Record<string, PickedSide>, 'predicted');
      const [best, other] = sides.sort((one, two) => one.seed! - two.seed!);
      // With seeds 5 and 12, the first entry takes 5 in any round, the second takes 5 in round 1
      // and 12 later.
      const side = index === 0 || game.round === 1 ? best : other;
      picks[game.gameId] = {
        league_id: league.league_id,
        roster_id: entry.roster_id,
        game_id: game.gameId,
        round: game.round,
        team: side.team ?? null,
        team_seed: side.seed!,
        team_bracket: side.bracket!,
        points: 0,
      };
    }
    world.tournamentPicks.set(entry, Object.values(picks));
  }

  // Round 2 has its own setting of 3. Rounds 3 to 6 have none and fall back to the usual 4, 8, 16
  // and 32.
  const worth = (round: number) => (round === 2 ? 3 : 2 ** (round - 1));
  for (const [days, status] of [
    [2, 'in_season'],
    [16, 'in_season'],
    [44, 'complete'],
  ] as const) {
    season.catchUp(world.now() + days * DAY);
    followTournament(world, { season });
    const now = readTournament();
    for (const entry of entries) {
      const right = picksOf(world, entry).filter(
        (pick) => judgePick(pick.game_id, pick, now) === 'right',
      );
      // Without a right pick the sum would be 0 and every() true, so the next two checks would
      // prove nothing.
      expect(right.length).toBeGreaterThan(0);
      expect(entry.settings.fpts).toBe(right.reduce((sum, { round }) => sum + worth(round), 0));
      expect(right.every(({ points, round }) => points === worth(round))).toBe(true);
    }
    expect(league.status).toBe(status);
  }
  stop();
  const told = events.filter(({ topic }) => topic === `league:${league.league_id}`);
  expect(told.map(({ event }) => event)).toEqual(
    expect.arrayContaining(['roster_updated', 'league_updated']),
  );
});
