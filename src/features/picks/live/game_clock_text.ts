/*
 * Turns a game's metadata into a short clock text. The entry point lets running games through,
 * picks the sport's formatter from a table and turns a missing answer into an empty string.
 */
import type { BySport } from '@/constants/sports';
import {
  formatGameTime,
  getInningLabel,
  getNhlPeriodLabelFromScore,
  type Scoreboard,
} from '@/rules/games';
import type { Game } from '@/state/score';

/**
 * Halftime is settled before the wrapped formatter runs, so a leftover quarter or clock can't
 * show.
 */
const atHalftime = (tell: (board: Scoreboard) => string | undefined) => (board: Scoreboard) =>
  board.status === 'halftime' ? 'HALF' : tell(board);

/**
 * An empty clock counts as missing too, hence || and not ??.
 */
const withClock = (period: string, clock?: string) => `${period} - ${clock || '00:00'}`;

const basketball = atHalftime(({ quarter, clock }) => {
  // Without a period a bare time would mislead, so there is no text.
  if (!quarter) return undefined;
  // Overtime already carries its name: 3 becomes Q3, but OT stays OT.
  return withClock(`${quarter}`.includes('OT') ? `${quarter}` : `Q${quarter}`, clock);
});

function hockey({ clock }: Scoreboard, game: Game) {
  const period = getNhlPeriodLabelFromScore(game);
  // With no clock the period label stands alone; with no period there is nothing.
  if (!period || !clock) return period;
  return clock === '00:00' ? `End of ${period}` : `${period} ${clock}`;
}

const CLOCKS: BySport<(board: Scoreboard, game: Game) => string | undefined> = {
  nfl: formatGameTime,
  cfb: formatGameTime,
  nba: basketball,
  cbb: atHalftime(({ half, clock }) => (half ? withClock(`H${half}`, clock) : undefined)),
  mlb: (board) => (board.status === 'wdelay' ? 'Delayed' : getInningLabel(board)),
  nhl: hockey,
};

/** Where a running game stands: "Q3 - 04:12", "Bot 5th", "End of P2"; nothing at any other time. */
export const describeGameClock = (sport: string, game: Game | undefined): string =>
  (game?.status === 'in_game' && CLOCKS[sport]?.(game.metadata ?? {}, game)) || '';
