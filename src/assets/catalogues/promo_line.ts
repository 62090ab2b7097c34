import { seal } from '../art/marks';

/** How the lines of the game that is on offer are marked: its badges in place of the usual ones. */
export const PROMO_LINE_THEME_DATA = {
  gameId: '202310320',
  primaryColor: '#E6FE53',
  /** The large one bears the discount, set off from its corner. */
  icon: seal('', 'gold', 48),
  iconSmall: seal('%', 'gold', 16),
  iconTextWrapperStyle: { left: 8, top: -7 },
  iconTextColor: '#252942',
  isSundae: true,
} as const;
