import { type ColorValue, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { type IconName, letterOf } from '@/assets';
import { BareText } from '../text/bare_text';
import { Fonts, redesignDarkTheme } from '../theme';

export interface IconProps {
  name: IconName;
  size?: number;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
}

/**
 * An icon, as a letter of the icon font, which is loaded with the first screen's: so it is there at
 * once. It says nothing to screen readers: what it stands on has the label.
 */
export function Icon({ name, size = 24, color = redesignDarkTheme.primaryText, style }: IconProps) {
  return (
    <BareText
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={[styles.glyph, { color, fontSize: size, lineHeight: size, minWidth: size }, style]}
    >
      {letterOf(name)}
    </BareText>
  );
}

const styles = StyleSheet.create({
  glyph: {
    fontFamily: Fonts.ICONS,
    fontStyle: 'normal',
    fontWeight: 'normal',
    includeFontPadding: false,
    textAlign: 'center',
  },
});
