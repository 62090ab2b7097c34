import type { World } from '../domain';
import { findPlayer, seasonOf } from '../sport/sports';
import { fantasyPoints, roundToHundredths } from '../sport/stats';
import type { Category } from '../sport/types';
import { bestLineup } from './slots';
import type { LeagueState, MatchupLeg } from './types';

/** Gives players' points in a week by the league's own scoring. Of several games, the latest counts. */
export function pointsIn(world: World, { league }: LeagueState, week: number, category: Category) {
  const season = seasonOf(world, league);
  return (playerId: string): number =>
    fantasyPoints(season?.stats(playerId, week, category) ?? {}, league.scoring_settings);
}

/** Works out a leg's points again, from what its starters have done so far. Best ball picks them too. */
export function scoreLeg(world: World, state: LeagueState, leg: MatchupLeg): void {
  const scored = pointsIn(world, state, leg.round, 'stat');
  const sum = (playerIds: string[], pointsOf: typeof scored) =>
    roundToHundredths(playerIds.reduce((total, id) => total + pointsOf(id), 0));
  const players = leg.players.flatMap((id) => findPlayer(world, id) ?? []);
  const expected = pointsIn(world, state, leg.round, 'proj');
  if (state.league.settings.best_ball) {
    const byExpectation = players.toSorted(
      (one, other) => expected(other.player_id) - expected(one.player_id),
    );
    leg.starters = bestLineup(state.league, byExpectation, scored);
    leg.proj_points = sum(bestLineup(state.league, players, expected), expected);
  } else {
    leg.proj_points = sum(leg.starters, expected);
  }
  leg.points = sum(leg.starters, scored);
  leg.max_points = Math.max(leg.points, sum(bestLineup(state.league, players, scored), scored));
}
