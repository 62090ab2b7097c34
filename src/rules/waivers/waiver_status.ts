import { dayjs } from '@/utils/dates';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import type { LeagueSettings } from '../league';
import { getDailyClearTime } from './daily_schedule';
import {
  ALL_GAMES_STARTED,
  type GameWaiverTeamsMap,
  type PendingLastGame,
  UNSIGNED,
} from './game_waivers';

export interface WaiverStatus {
  /** In milliseconds; 0 unless he is on waivers. */
  clearTime: number;
  /** Missing where nothing is known of the league. */
  status?: 'waiver' | 'free_agent' | 'locked';
  /** The weekday on which he clears, on the device's calendar: "Wed". */
  waiverClearDateText: string;
  pendingLastGameWaiver?: PendingLastGame;
}

/** By player id; `waiver_clears_at` is in seconds. */
type WaiverRecords = Readonly<Partial<Record<string, { settings?: LeagueSettings | null }>>>;

/** A player clears at the latest of three times: the daily schedule's, his own, and his game's. */
export function checkWaiverStatus(
  playerId: string,
  team: string | null | undefined,
  records: WaiverRecords | undefined,
  gameWaivers: GameWaiverTeamsMap | undefined,
  settings: LeagueSettings | undefined,
  sport?: string,
  now = getServerTime(),
): WaiverStatus {
  const daily = settings ? getDailyClearTime(settings, sport, now) : 0;
  const own = Duration.seconds(records?.[playerId]?.settings?.waiver_clears_at ?? 0);
  const withoutGames = Math.max(daily === 'locked' ? 0 : daily, own >= now ? own : 0);
  const { clearTimes, pendingLastGameWaiver } = gameWaivers ?? {};
  const ofGames = [team || UNSIGNED, ALL_GAMES_STARTED].map((key) => clearTimes?.[key] ?? 0);
  const clearTime = Math.max(withoutGames, ...ofGames);

  if (!clearTime) {
    const status = settings && (daily === 'locked' ? 'locked' : 'free_agent');
    return { clearTime, status, waiverClearDateText: '' };
  }
  return {
    clearTime,
    status: 'waiver',
    waiverClearDateText: dayjs(clearTime).format('ddd'),
    ...(clearTime > withoutGames && pendingLastGameWaiver && { pendingLastGameWaiver }),
  };
}
