/*
 * Draws the mark and the name as one labelled image, with every measure derived from the height.
 * At 48 the drawing and the letters are 36, the gap is 12, the corner radius 14.4 and the letter
 * spacing -1.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '../svg';
import { AppText } from '../text';
import { Fonts, useAppTheme } from '../theme';

const PRODUCT_NAME = 'Tavolen';
/**
 * Spans 9 to 27 across and 7 to 29 down, which centres it in the 36 by 36 view box. The stroke of
 * 4 adds 2 on each side and still fits.
 */
const GOAL_POSTS = 'M9 7v10h18V7M18 17v12';

/** The product's name beside its mark. */
export function Wordmark({ height = 48 }: { height?: number }) {
  const { gradients, white } = useAppTheme();
  const inner = 0.75 * height;
  return (
    <View
      accessibilityLabel={PRODUCT_NAME}
      accessibilityRole="image"
      style={[styles.row, { gap: height / 4 }]}
    >
      <LinearGradient
        colors={gradients.primary}
        end={{ x: 1, y: 1 }}
        start={{ x: 0, y: 0 }}
        style={[styles.mark, { width: height, height, borderRadius: 0.3 * height }]}
      >
        <Svg height={inner} viewBox="0 0 36 36" width={inner}>
          <Path d={GOAL_POSTS} fill="none" stroke="#ffffff" strokeLinecap="round" strokeWidth={4} />
        </Svg>
      </LinearGradient>
      <AppText
        color={white}
        style={[styles.name, { fontSize: inner, lineHeight: height, letterSpacing: -height / 48 }]}
      >
        {PRODUCT_NAME}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  mark: { alignItems: 'center', justifyContent: 'center' },
  name: { fontFamily: Fonts.POPPINS_BOLD },
});
