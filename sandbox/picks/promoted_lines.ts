import type { LineGroup, LinePromotion } from '@/rules/picks';
import type { World } from '../domain';
import { linesOf } from './market';

const SPORT = 'nfl';
const MOST_OFFERED = 2;
const AMOUNT_LIMIT = 25;

/** Line groups in pairs: the usual one, and its copy at four fifths of the value. */
export function promotedPairs(world: World): { usual: LineGroup; better: LineGroup }[] {
  if (world.endedPromotions.has('line')) return [];
  const popular = linesOf(world, SPORT)
    .filter(({ options }) => options[0].outcome_value > 20)
    .sort((one, other) => (other.pick_stats?.popularity ?? 0) - (one.pick_stats?.popularity ?? 0));
  return popular.slice(0, MOST_OFFERED).map((usual) => {
    const value = Math.floor(0.8 * usual.options[0].outcome_value) + 0.5;
    const options = usual.options.map((option) => ({
      ...option,
      line_id: `promotion-${option.line_id}`,
      outcome_value: value,
    }));
    return { usual, better: { ...usual, options, line_type: 'line_promotion' } };
  });
}

/** Everybody is offered the same ones. */
export const promotionsOf = (world: World): LinePromotion[] =>
  promotedPairs(world).map(({ usual }) => {
    const { sport, season, season_type, game_id, subject_type, subject_id, wager_type } = usual;
    const subject = { sport, season, season_type, game_id, subject_type, subject_id, wager_type };
    return { ...subject, amount_limit: AMOUNT_LIMIT, eligible_targets: ['all_users'] };
  });
