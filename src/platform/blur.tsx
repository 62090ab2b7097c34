import { BlurView } from 'expo-blur';
import { Platform, type ViewProps } from 'react-native';

/** Android blurs only views that were prepared for it, and slowly. */
export const canBlur = (): boolean => Platform.OS !== 'android';

export interface BlurProps extends ViewProps {
  blurType?: 'light' | 'dark' | 'regular';
  /** The radius, in points. */
  blurAmount?: number;
}

/** The library's full strength of 100 is a radius of 20. */
const STRENGTH_A_POINT = 5;

export function Blur({ blurType = 'dark', blurAmount = 10, ...view }: BlurProps) {
  const intensity = Math.min(100, blurAmount * STRENGTH_A_POINT);
  return <BlurView {...view} intensity={intensity} tint={blurType} />;
}
