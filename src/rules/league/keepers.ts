import { dayjs } from '@/utils/dates';
import { checkIsBeforeSeason } from './league_checks';
import type { LeagueRules } from './types';

/** Keepers are due so many days before the draft; without a deadline or a draft time, never. */
export function getKeeperDeadlineOf(
  metadata: LeagueRules['metadata'],
  draftStart: number | null | undefined,
) {
  const days = Number(metadata?.keeper_deadline);
  return draftStart && days ? dayjs(draftStart).subtract(days, 'day') : undefined;
}

/** Whether it is too late for a team to choose others; a commissioner still may. */
export const areKeepersFixed = (
  league: LeagueRules,
  draftStart: number | null | undefined,
  now: number,
) =>
  checkIsBeforeSeason(league) && !!getKeeperDeadlineOf(league.metadata, draftStart)?.isBefore(now);
