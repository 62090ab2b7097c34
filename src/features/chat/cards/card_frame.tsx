import { type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import { BareView } from '@/platform/bare_view';
import { useAppWindowDimensions } from '@/ui/hooks';
import { useGetTheme } from '@/ui/theme';

const SHARE_OF_WINDOW = 0.7;

/** The most that a picture in a message may take. */
export const useMediaWidth = () => useAppWindowDimensions().width * SHARE_OF_WINDOW;

/** The look of a card: a box with a stripe down its left. */
export function useCardStyle(stripeColor?: string): StyleProp<ViewStyle> {
  const theme = useGetTheme();
  const borderLeftColor = stripeColor ?? theme.chatEmbedBorderColor;
  return [styles.card, { backgroundColor: theme.chatEmbedBackgroundColor, borderLeftColor }];
}

export function CardFrame({ stripeColor, style, ...props }: ViewProps & { stripeColor?: string }) {
  return <BareView {...props} style={[useCardStyle(stripeColor), style]} />;
}

const styles = StyleSheet.create({
  card: { maxWidth: 480, marginVertical: 5, padding: 10, borderRadius: 8, borderLeftWidth: 3 },
});
