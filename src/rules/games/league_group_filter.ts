import { getDefaultLeagueGroupsBySport, isSportWithLeagueGroups } from '@/constants/league_groups';
import type { BySport } from '@/constants/sports';
import type { Score, Team } from '@/core/services';
import type { ById } from '@/utils/records';
import { getSideRank, getTeamsOfGame, SIDES } from './sides';

const TOP_GROUP = 'TOP-25';
const TOP_PLACES = 25;

/** Whether a game belongs to a college conference, or to the best of the poll. */
export function getIsSportFilterAppliedForScore(
  teams: ById<Team> | undefined,
  game: Score,
  group: string,
  sport: string,
): boolean {
  if (!isSportWithLeagueGroups(sport)) return true;
  if (group !== TOP_GROUP) {
    return getTeamsOfGame(game).some((team) => teams?.[team]?.metadata?.conference === group);
  }
  // Whoever plays in the basketball tournament is among the best.
  if (sport === 'cbb' && game.season_type === 'post') return true;
  return SIDES.some((side) => Math.trunc(getSideRank(game, side) ?? Infinity) <= TOP_PLACES);
}

/** Before the first poll, the best 25 would be nobody: such a sport starts unfiltered. */
export function getDefaultLeagueGroupsForScores(
  teamsBySport: BySport<readonly Team[]>,
  sports: readonly string[],
): BySport<string> {
  const hasPoll = (sport: string) => teamsBySport[sport]?.some(({ metadata }) => metadata?.rank);
  return Object.fromEntries(
    Object.entries(getDefaultLeagueGroupsBySport()).filter(
      ([sport]) => !sports.includes(sport) || hasPoll(sport),
    ),
  );
}
