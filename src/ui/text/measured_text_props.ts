import type { AppTextProps } from './app_text';

export interface MeasuredTextProps
  extends Omit<AppTextProps, 'onLayout' | 'ref' | 'color' | 'screenShrink' | 'inheritStyles'> {
  numberOfLines: number;
  /** What it says, however it is put together. */
  words: string;
  /** Its words may break: it is as small as it gets. */
  isLeast: boolean;
  /**
   * Hears how much of the line, or of the longest word, there is room for: 1 if it is whole lines that
   * are too many.
   */
  onOverflow: (share: number) => void;
}
