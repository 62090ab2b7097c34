import { Duration } from '@/utils/duration';
import type { LeagueSettings } from '../league';

/** When a trade that everybody agreed to at that time is carried out. */
export const getReviewEnd = (acceptedAt: number, settings?: LeagueSettings) =>
  acceptedAt + Duration.days(settings?.trade_review_days ?? 0);

/** Where a league has not said how many, it takes most of its teams. */
export const getVetoVotesNeeded = (league: { settings: LeagueSettings; total_rosters?: number }) =>
  league.settings.veto_votes_needed || Math.floor((league.total_rosters ?? 0) / 2) + 1;
