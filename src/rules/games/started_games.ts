import { isLeagueOfLegends } from '@/constants/sports';
import type { Score } from '@/core/services';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { hasStarted } from './game_data';
import { getGameTimeFromDateString } from './game_time';
import { getTeamsOfGame } from './sides';

type Games = readonly Score[] | null | undefined;

/** Canceled, or postponed before it began. */
export const isCalledOff = ({ status, metadata }: Score): boolean =>
  status === 'canceled' ||
  !!metadata?.canceled ||
  (status === 'postponed' && !metadata?.has_started);

/** In milliseconds. A game that has no time yet starts after all others, and never has. */
export function getGameStart({ metadata, start_time }: Score): number {
  const start = metadata?.scheduled ?? metadata?.date_time ?? start_time;
  return (start && getGameTimeFromDateString(start).valueOf()) || Number.POSITIVE_INFINITY;
}

const LONGEST_DELAY = Duration.hours(4);

/**
 * Whether a game runs or is still to begin. One whose time is long past and that is still shown as
 * ahead was never played, or the device has old scores.
 */
export const isYetToEnd = (
  { status, start_time: start }: Partial<Pick<Score, 'status' | 'start_time'>>,
  now = getServerTime(),
): boolean => status === 'in_game' || (status === 'pre_game' && (start ?? 0) > now - LONGEST_DELAY);

/** Game id → how far it is, of those whose time has come; the scoreboard may lag behind that. */
export const hasGamePlayed = (
  games: Games,
  now = getServerTime(),
): Partial<Record<string, 'in_game' | 'complete'>> =>
  Object.fromEntries(
    (games ?? [])
      .filter((game) => !isCalledOff(game) && getGameStart(game) < now)
      .map(({ game_id, status }) => [game_id, status === 'complete' ? status : 'in_game']),
  );

/** Team → the status of the last of its games that has begun. */
export function hasTeamPlayed(
  games: Games,
  sport = 'nfl',
  now = getServerTime(),
): Partial<Record<string, string>> {
  const statusOf = (game: Score): string | false => {
    const isDue = getGameStart(game) < now;
    if (isCalledOff(game)) return false;
    if (isLeagueOfLegends(sport)) return isDue && game.status;
    // A device whose clock is behind must not reopen a game that the scoreboard shows as begun.
    if (!(isDue || hasStarted(game))) return false;
    return game.status === 'pre_game' ? 'in_game' : game.status;
  };
  return Object.fromEntries(
    (games ?? []).flatMap((game) => {
      const status = statusOf(game);
      return status ? getTeamsOfGame(game).map((team) => [team, status]) : [];
    }),
  );
}
