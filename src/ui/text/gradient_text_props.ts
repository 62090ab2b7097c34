import type { GradientPoint } from '../theme';
import type { AppTextProps } from './app_text';

/** The gradient takes the place of the colour. */
export interface GradientTextProps extends Omit<AppTextProps, 'color'> {
  colors?: readonly string[];
  gradientStart?: GradientPoint;
  gradientEnd?: GradientPoint;
}
