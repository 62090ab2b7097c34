/*
 * Puts a basketball game into one short line, seen from one team's side. The game's status picks
 * the wording, and the line comes back as pieces of text with an optional tone, so that a caller
 * can style each piece by itself. Text carries its own spaces, so the pieces are meant to be
 * joined without separators.
 */
import type { Score } from '@/core/services';
import { dayjs } from '@/utils/dates';
import { getServerTime } from '@/utils/server_time';
import { seeGameFrom } from '../games/game_line';
import { getOvertimeLabel } from '../games/period_labels';
import { getSidePoints } from '../games/sides';
import { getGameStart } from '../games/started_games';

export type StatusTone = 'won' | 'lost' | 'postponed' | 'today' | 'liveScore';

export type StatusPart = [text: string, tone?: StatusTone];

const LAST_PERIOD = 8;

function getPeriodLabel(quarter: unknown): string {
  if (quarter === 'OT') return quarter;
  const period = Number(quarter);
  // Written as a negation so that NaN, which Number gives for a missing quarter or for other text,
  // ends here too.
  if (!(period >= 1 && period <= LAST_PERIOD)) return '';
  return getOvertimeLabel(period, 4) ?? `Q${period}`;
}

/** "7:30pm" on its own day, else "Sat 7:30pm". */
export function describeTipOff(time: number | undefined, now = getServerTime()) {
  // A time of 0 counts as unknown, like a missing one.
  if (!time || !Number.isFinite(time)) return { text: '', isToday: false };
  const isToday = dayjs(time).isSame(now, 'day');
  return { text: dayjs(time).format(isToday ? 'h:mma' : 'ddd h:mma'), isToday };
}

/** One line about a game from a team's side, in parts that differ in their look. */
export function describeGameStatus(
  game: Score | undefined,
  team: string,
  isMinimal = false,
  now = getServerTime(),
): StatusPart[] {
  const notYet: StatusPart[] = isMinimal ? [['Yet to play']] : [];
  if (!game) return notYet;
  const { side, opponent = '', score, result } = seeGameFrom(game, team);
  const where = side === 'home' ? 'vs ' : '@';

  switch (game.status) {
    case 'postponed':
      return [['Postponed', 'postponed']];
    case 'canceled':
      return [['Canceled', 'postponed']];
    case 'pre_game': {
      const { text, isToday } = describeTipOff(getGameStart(game), now);
      const start: StatusPart = [text.toUpperCase(), isToday ? 'today' : undefined];
      // The minimal form leaves out the start time and says the same as for a missing game.
      return isMinimal ? notYet : [start, [` ${where}${opponent}`]];
    }
    case 'in_game': {
      const clock = `${getPeriodLabel(game.metadata?.quarter)} ${game.metadata?.clock ?? ''}`;
      // Away points stand first whichever side the team is on; only the "vs" or "@" depends on it.
      const standing = `${getSidePoints(game, 'away')}-${getSidePoints(game, 'home')} ${where}`;
      return isMinimal ? [[clock]] : [[`${clock} / `], [standing, 'liveScore'], [opponent]];
    }
    case 'complete': {
      const outcome: StatusPart = result === 'W' ? ['W ', 'won'] : ['L ', 'lost'];
      return isMinimal
        ? [outcome, [`${score} `]]
        : [['Final '], outcome, [`${score} ${where}${opponent}`]];
    }
    default:
      return notYet;
  }
}
