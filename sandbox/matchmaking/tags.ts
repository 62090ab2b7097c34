/*
 * Turns a league's settings into groups of search words, each group a list so that a league can
 * answer to several words at once. `tagsOf` picks the path by the kind of league; a sport's own
 * groups come from a table, and a sport without an entry there adds none.
 */
import type { World } from '../domain';
import { isPool } from '../leagues/create';
import type { League } from '../leagues/types';

type Tags = Record<string, string[]>;

const LEAGUE_TYPES = ['redraft', 'keeper', 'dynasty'];
const SCORING_BY_RECEPTION: Record<number, string> = { 1: 'ppr', 0.5: 'half_ppr' };
const POOL_ROUNDS = [1, 2, 3, 4, 5, 6];

const SPORT_TAGS: Record<string, (league: League) => Tags> = {
  nfl: ({ settings, scoring_settings: scoring, roster_positions: slots }) => ({
    scoring_type: [
      SCORING_BY_RECEPTION[scoring.rec] ?? 'std',
      ...(slots.includes('SUPER_FLEX') ? ['2qb'] : []),
    ],
    best_ball: [settings.best_ball ? '1' : '0'],
  }),
  nba: ({ settings }) => ({ game_mode: [String(settings.game_mode ?? 0)] }),
};

function poolTags({ settings, scoring_settings: scoring }: League): Tags {
  // A round is standard when its points are unset or follow the doubling 1, 2, 4, 8, 16, 32 for
  // rounds 1 to 6.
  const isStandard = (round: number) =>
    [undefined, 2 ** (round - 1)].includes(scoring[`round_${round}_pts`]);
  // A `max_rosters` of 2 reads index 1, 'two'; 3 finds nothing and becomes 'three+'.
  return {
    max_rosters: [['one', 'two'][(settings.max_rosters ?? 1) - 1] ?? 'three+'],
    hide_final_pick: [settings.hide_final_pick ? 'hide' : 'show'],
    scoring_type: [POOL_ROUNDS.every(isStandard) ? 'std' : 'custom'],
  };
}

/** What a league is like, in the words that people search by. */
export function tagsOf(world: World, league: League): Tags {
  if (league.sport === 'lounge') return {};
  if (isPool(league)) return poolTags(league);
  return {
    type: [LEAGUE_TYPES[league.settings.type] ?? LEAGUE_TYPES[0]],
    draft_type: [world.drafts.get(league.draft_id ?? '')?.draft.type ?? 'snake'],
    ...SPORT_TAGS[league.sport]?.(league),
  };
}
