import { StyleSheet, View } from 'react-native';
import { interpolateColor } from 'react-native-reanimated';
import { Blur, type BlurProps, canBlur } from '@/platform/blur';
import { useAppTheme } from '../theme';

interface SafeBlurViewProps extends BlurProps {
  /** Tints the veil that stands in for the blur. */
  reducedTransparencyFallbackColor?: string;
}

/** Blurs what lies beneath. Where that can't be done it veils its whole parent, without children. */
export function SafeBlurView({ reducedTransparencyFallbackColor, ...blur }: SafeBlurViewProps) {
  const theme = useAppTheme();
  if (canBlur()) return <Blur {...blur} />;

  const [tint, darkening] =
    blur.blurType === 'light' ? [theme.gray400, 0.25] : [theme.backgroundDark, 0.5];
  const colors = [reducedTransparencyFallbackColor ?? tint, theme.backgroundBase];
  const backgroundColor = interpolateColor(darkening, [0, 1], colors, 'RGB', { gamma: 1 });
  return <View style={[StyleSheet.absoluteFill, { backgroundColor, opacity: 0.95 }]} />;
}
