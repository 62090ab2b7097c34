/*
 * Draws the product's mark, a white line drawing on a gradient tile, with the name beside it, and
 * presents the two to screen readers as one labelled image.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { Path, Svg } from '@/ui/svg';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

const PRODUCT_NAME = 'Tavolen';
/**
 * Runs from (9,7) down to (9,17), across to (27,17) and up to (27,7), then adds a post from
 * (18,17) to (18,29). The stroke of 4 reaches 2 further out, which still fits the 36-unit view
 * box.
 */
const GOAL_POSTS = 'M9 7v10h18V7M18 17v12';

/** The product's name beside its mark. */
export function Wordmark() {
  const styles = themed.useThemedStyles();
  const { gradients } = useAppTheme();
  return (
    <View accessibilityLabel={PRODUCT_NAME} accessibilityRole="image" style={styles.row}>
      <LinearGradient
        colors={gradients.primary}
        end={{ x: 1, y: 1 }}
        start={{ x: 0, y: 0 }}
        style={styles.mark}
      >
        <Svg height={36} viewBox="0 0 36 36" width={36}>
          <Path d={GOAL_POSTS} fill="none" stroke="#ffffff" strokeLinecap="round" strokeWidth={4} />
        </Svg>
      </LinearGradient>
      <AppText style={styles.name}>{PRODUCT_NAME}</AppText>
    </View>
  );
}

/**
 * The 36-wide drawing sits centred in the 48-wide tile with 6 to spare on each side. The name's
 * line height equals the tile's height, so changing one calls for the other.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  mark: {
    width: 48,
    height: 48,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: {
    fontFamily: Fonts.POPPINS_BOLD,
    fontSize: 36,
    lineHeight: 48,
    letterSpacing: -1,
    color: theme.white,
  },
}));
