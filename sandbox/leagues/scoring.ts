import type { World } from '../domain';
import { fantasyPoints, roundToHundredths } from '../sport/scoring';
import type { Category } from '../sport/types';
import { bestLineup, startingSlots } from './slots';
import type { LeagueState, MatchupLeg } from './types';

/** The points of a player in a week by the league's own scoring. */
export function pointsOf(
  { football }: World,
  { league }: LeagueState,
  playerId: string,
  week: number,
  category: Category,
): number {
  const stats = football.stats(playerId, week, category);
  return stats ? fantasyPoints(stats, league.scoring_settings) : 0;
}

/** Works out a leg's points again, from its starters and what they have done so far. */
export function scoreLeg(world: World, state: LeagueState, leg: MatchupLeg): void {
  const sum = (playerIds: string[], category: Category) =>
    roundToHundredths(
      playerIds.reduce((total, id) => total + pointsOf(world, state, id, leg.round, category), 0),
    );
  const players = leg.players.flatMap((id) => world.football.players.get(id) ?? []);
  const best = bestLineup(startingSlots(state.league), players, ({ player_id: id }) =>
    pointsOf(world, state, id, leg.round, 'stat'),
  );
  leg.points = sum(leg.starters, 'stat');
  leg.proj_points = sum(leg.starters, 'proj');
  leg.max_points = Math.max(leg.points, sum(best, 'stat'));
}
