/*
 * Turns a game into a short line of text for one of its teams. The side is settled first, then the
 * score and opponent are built from it, and the game's status picks how they are put together.
 */
import { getSidePoints, getSideTeam } from '@/rules/games';
import type { Game } from '@/state/score';
import { dayjs } from '@/utils/dates';

const PERIODS: Record<string, string | undefined> = {
  1: '1st',
  2: '2nd',
  3: '3rd',
  4: '4th',
  5: 'OT',
};

/**
 * Ends in a space so that the score can follow directly: "12:34" in quarter "2" gives "12:34 2nd
 * ". A missing or run-out clock gives an empty string.
 */
function describeClock({ metadata }: Game): string {
  const { time_remaining: clock, quarter = '' } = metadata ?? {};
  return clock && clock !== '00:00' ? `${clock} ${PERIODS[quarter] ?? quarter} ` : '';
}

/** One line about a football game as one of its teams sees it: its own points come first. */
export function describeGame(game: Game, team: string): string {
  // Any team but the home side is read as the away side, so `team` must be one of the two.
  const isHome = getSideTeam(game, 'home') === team;
  const [own, other] = isHome ? (['home', 'away'] as const) : (['away', 'home'] as const);
  const opponent = `${isHome ? 'vs' : '@'} ${getSideTeam(game, other) ?? ''}`;
  const points = getSidePoints(game, own);
  const against = getSidePoints(game, other);
  const score = `${points}-${against}`;

  // The cancelled flag outranks the status, which may still say `pre_game`.
  switch (game.metadata?.canceled ? 'canceled' : game.status) {
    case 'pre_game':
      return `${dayjs(game.start_time).format('ddd h:mm A')} ${opponent}`;
    case 'complete': {
      const result = points === against ? 'T' : points > against ? 'W' : 'L';
      return `Final ${result} ${score} ${opponent}`;
    }
    case 'canceled':
      return `Canceled ${opponent}`;
    case 'postponed':
      return `Postponed ${opponent}`;
    // Every other status, such as `in_game`, shows the score with the clock if there is one.
    default:
      return `${describeClock(game)}${score} ${opponent}`;
  }
}
