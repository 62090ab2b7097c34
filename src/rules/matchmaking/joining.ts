import { getServerTime } from '@/utils/server_time';
import { isSameDay, US_PACIFIC } from '@/utils/time_zones';

/** Whether the commissioner decides who joins. */
export const MATCHMAKING_JOIN_TYPE = { REQUEST: 1, JOIN: 2, AUTO_JOIN: 3 } as const;

export const MATCHMAKING_REQUEST_TYPE = {
  REQUEST: 'matchmaking_request',
  INVITE: 'matchmaking_invite',
} as const;

export type MatchmakingRequestType =
  (typeof MATCHMAKING_REQUEST_TYPE)[keyof typeof MATCHMAKING_REQUEST_TYPE];

/** For each game. */
export const MOST_APPLICATIONS_A_DAY = 10;

/** The daily limits go by the calendar of Los Angeles. */
export const wasRequestSentToday = ({ created }: { created: number }, now = getServerTime()) =>
  isSameDay(created, now, US_PACIFIC);
