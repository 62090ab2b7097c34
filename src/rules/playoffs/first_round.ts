import { sumBy } from '@/utils/numbers';
import { PLAYOFF_TYPE, type PlayoffBracketMatch, type PlayoffSettings } from './types';

/** A match of the first round, between two seeds. A missing one is a bye for the other. */
export interface FirstRoundMatch {
  match: number;
  topRank: number;
  bottomRank?: number;
}

/** The first seeds get the byes, and the first two can meet no earlier than in the final. */
function pairSeeds(seeds: number[]): FirstRoundMatch[] {
  if (!seeds.length) return [];
  let tops = [0];
  while (tops.length * 2 < seeds.length) {
    const last = tops.length * 2 - 1;
    tops = tops.flatMap((place) => [place, last - place]);
  }
  return tops.map((place, index) => ({
    match: index + 1,
    topRank: seeds[place],
    bottomRank: seeds[tops.length * 2 - 1 - place],
  }));
}

const countFrom = (first: number, step: number, length: number) =>
  Array.from({ length }, (_, index) => first + index * step);

/**
 * The first round of both brackets. The lower one is either a consolation for the teams that just
 * missed the playoffs, or a fight against the last place, seeded from the bottom.
 */
export function getPlayoffBracketConfiguration(
  settings: PlayoffSettings | null | undefined,
  lowerCount: number,
): { upper: FirstRoundMatch[]; lower: FirstRoundMatch[] } | undefined {
  if (!settings) return undefined;
  const { playoff_teams: upperCount = 0, num_teams: teamCount = 0 } = settings;
  const lowerSeeds =
    settings.playoff_type === PLAYOFF_TYPE.CONSOLATION
      ? countFrom(upperCount + 1, 1, lowerCount)
      : countFrom(teamCount, -1, lowerCount);
  return { upper: pairSeeds(countFrom(1, 1, upperCount)), lower: pairSeeds(lowerSeeds) };
}

/** How many teams a lower bracket has: those of its first round, and those who join in its second. */
export const countLowerBracketTeams = (matches: readonly PlayoffBracketMatch[] = []) =>
  sumBy(matches, ({ r, t1, t2 }) => {
    if (r === 1) return Number(!!t1) + Number(!!t2);
    return r === 2 ? Number(!!(t1 || t2)) : 0;
  });
