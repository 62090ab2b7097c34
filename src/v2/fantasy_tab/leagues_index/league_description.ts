/*
 * Builds a league's short description from its settings and scoring, leaving out the parts that
 * don't apply.
 */
import { LEAGUE_TYPE } from '@/constants/league';
import type { League } from '@/state/league';

/**
 * A redraft league has no entry and so gets no word for its type.
 */
const TYPE_NAMES: Record<number, string | undefined> = {
  [LEAGUE_TYPE.KEEPER]: 'Keeper',
  [LEAGUE_TYPE.DYNASTY]: 'Dynasty',
};

function describeScoring({ sport, scoring_settings: scoring }: League): string {
  if (sport !== 'nfl') return '';
  const { rec = 0, rec_10_19: longCatch = 0 } = scoring ?? {};
  if (rec) return rec === 0.5 ? 'Half-PPR' : 'PPR';
  return longCatch > 0 ? 'Tiered-PPR' : 'Standard';
}

/** What kind of league it is, in a few words: "12-Team Dynasty Half-PPR". */
export function generateLeagueDescription(league: League): string {
  const { num_teams: teamCount = 'X', type = LEAGUE_TYPE.REDRAFT, best_ball } = league.settings;
  // `filter(Boolean)` drops undefined, 0 and empty parts, so no double spaces arise.
  return [`${teamCount}-Team`, TYPE_NAMES[type], best_ball && 'Best Ball', describeScoring(league)]
    .filter(Boolean)
    .join(' ');
}
