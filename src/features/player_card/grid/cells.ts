import type { ReactNode } from 'react';
import { ColorsV2 } from '@/ui/theme';

export interface GridCell {
  text: string;
  /** Small letters before the text, as in "WR12". */
  prefix?: string;
  fill?: string;
  /** Of the text; without it, dark on a fill and plain on none. */
  color?: string;
  /** Leads on to what the value comes from. */
  onPress?: () => void;
  /** Lies over a cell that can be pressed, and explains it. */
  hint?: ReactNode;
}

/** Under a value that is neither good nor bad. */
export const NEUTRAL_FILL = ColorsV2.APP_VERY_LIGHT_GREY_BLUE;

export const NO_VALUE: GridCell = { text: '-', fill: ColorsV2.APP_GREY_600, color: '#ffffff' };

/** The server's rates have any number of decimals, and a cell has room for two. */
export const writeStat = (value = 0) => String(Math.round(value * 100) / 100);
