/*
 * Sets a cookie picture and an amount side by side in a row, for prices that may be a number or a
 * text.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { social } from '@/assets/catalogues/general/social';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';

interface CookieAmountProps {
  /** A dash where the price is not known. */
  cookies: number | string;
  /**
   * Measures the picture only; the text gets its size from `textStyles`.
   */
  size?: number;
  /**
   * Applied after the row's own text style, so it wins where both set a property.
   */
  textStyles?: StyleProp<TextStyle>;
}

/** A number of cookies. */
export const CookieAmount = ({ cookies, size = 24, textStyles }: CookieAmountProps) => (
  <View style={styles.row}>
    <Picture size={size} source={social.bottomCookie} />
    <AppText style={[styles.number, textStyles]}>{cookies}</AppText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  number: { ...Fonts.Styles.Body2Bold, fontFamily: Fonts.INTER_BOLD, color: ColorsV2.APP_NAVY },
});
