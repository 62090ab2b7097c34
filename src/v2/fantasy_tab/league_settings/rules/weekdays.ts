/*
 * Names a weekday in full or short from its ISO number, which is one more than its index: 3 reads
 * NAMES[2], Wednesday; numbers outside 1 to 7 throw.
 */
import { KEYS, localize } from '@/core/localisation';

const { common } = KEYS;

/** Monday first. */
const NAMES = [
  [common.Monday, common.MON],
  [common.Tuesday, common.TUE],
  [common.Wednesday, common.WED],
  [common.Thursday, common.THU],
  [common.Friday, common.FRI],
  [common.Saturday, common.SAT],
  [common.Sunday, common.SUN],
] as const;

/** From 1, a Monday, to 7. */
export const nameWeekday = (isoWeekday: number, isShort = false) =>
  localize(NAMES[isoWeekday - 1][isShort ? 1 : 0]);
