/*
 * Decides how a game's cell in the week strip looks and whether it can be tapped. Both answers
 * come from one CellState, and getCellLook asks canTapCell itself, so the inviting yellow cannot
 * drift from what a tap does. The first match wins: chosen, then tappable, then the quiet looks.
 */
import { isOff } from '@/rules/basketball/counted_game';
import { hasStarted } from '@/rules/games';
import { blendColors, redesignDarkTheme, type Theme } from '@/ui/theme';
import type { ShownGame } from '../use_player_games';

export interface CellState {
  game: ShownGame;
  isLockIn: boolean;
  isSelected: boolean;
  isStarter: boolean;
  /** The user may change this starter's game. */
  isAllowSelect: boolean;
  hasSelectedGameStarted: boolean;
  canLockInGame: boolean;
  isIneligibleForLockIn: boolean;
}

interface Look {
  text: string;
  border: string;
  fill: string;
}

const tint = (share: number) =>
  blendColors(redesignDarkTheme.backgroundCard, redesignDarkTheme.lavender, share);
export const FAINT_TINT = tint(0.1);
const STRONG_TINT = tint(0.15);

/**
 * A game that is due counts as begun even before hasStarted says so, unless it is off.
 */
export const hasBegun = (game: ShownGame) => hasStarted(game) || (game.isDue && !isOff(game));

const isOpen = (game: ShownGame) => !hasBegun(game) && !isOff(game);

/**
 * In a lock-in league only canLockInGame opens a cell. Otherwise the game itself must still be
 * open, and the choice is closed once the selected game has begun.
 */
export const canTapCell = (cell: CellState) =>
  cell.isAllowSelect &&
  !cell.isSelected &&
  (cell.isLockIn ? cell.canLockInGame : isOpen(cell.game) && !cell.hasSelectedGameStarted);

function getRestingLook(cell: CellState, theme: Theme): Look {
  const { game, isLockIn, isAllowSelect } = cell;
  if (cell.isSelected && (isLockIn || cell.isStarter)) {
    const fill = isLockIn || isAllowSelect ? theme.yellow : theme.gray300;
    return { text: theme.backgroundBase, border: fill, fill };
  }
  // This must follow the selected case and precede the lock-in one, which would otherwise paint a
  // lockable game grey.
  if (canTapCell(cell)) return { text: theme.yellow, border: theme.yellow, fill: STRONG_TINT };
  if (isLockIn) {
    const isAhead = game.status === 'pre_game' || cell.canLockInGame;
    // An ineligible game is drawn faded, which a darker text would not bear.
    const over = cell.isIneligibleForLockIn ? theme.gray200 : theme.secondaryText;
    const text = isAhead ? theme.gray100 : over;
    return { text, border: theme.gray400, fill: FAINT_TINT };
  }
  const text = isAllowSelect && isOpen(game) ? theme.yellow : theme.secondaryText;
  return { text, border: FAINT_TINT, fill: FAINT_TINT };
}

/**
 * A live game changes just the border. The appended 80 is a hex alpha of about half, so salmon has
 * to be a six-digit hex colour.
 */
export function getCellLook(cell: CellState, theme: Theme): Look {
  const look = getRestingLook(cell, theme);
  return cell.game.status === 'in_game' ? { ...look, border: `${theme.salmon}80` } : look;
}
