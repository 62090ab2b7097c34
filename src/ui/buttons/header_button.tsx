/*
 * Combines up to two chevrons, a cross, a word and any children in one Pill, in that order.
 * Colours come from the theme, and `tintColor` affects just the tinted chevron and the cross.
 * Remaining props, `loading` among them, are spread onto Pill after the defaults, so a caller's
 * `accessibilityLabel` or ripple replaces the one set here.
 */
import { ActivityIndicator, Platform, StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { Icon } from '../icons';
import { AppText } from '../text';
import { ColorsV2, useGetTheme } from '../theme';
import { Pill } from './pill';
import type { TouchableProps } from './touchable';

interface HeaderButtonProps extends TouchableProps {
  text?: string;
  showBackIcon?: boolean;
  /** A chevron that stays in the colour of the text, whatever the tint. */
  showBackArrowIcon?: boolean;
  showCloseIcon?: boolean;
  tintColor?: string;
  iconSize?: number;
  loading?: boolean;
}

/** Stands at either end of a screen's own header: back, close, or a word. */
export function HeaderButton({
  text,
  showBackIcon,
  showBackArrowIcon,
  showCloseIcon,
  tintColor,
  iconSize,
  children,
  style,
  ...props
}: HeaderButtonProps) {
  const { primaryTextColor, secondaryTextColor } = useGetTheme();
  const tint = tintColor ?? primaryTextColor;
  // This is a localisation key, not the name of a glyph: it gives a button without text something
  // to say. Back wins over close if both are asked for, and with neither the label stays undefined
  // unless the caller passes one.
  const iconName =
    showBackIcon || showBackArrowIcon ? KEYS.navigation.back : showCloseIcon && KEYS.common.Close;
  return (
    <Pill
      accessibilityLabel={text || (iconName ? localize(iconName) : undefined)}
      android_ripple={{ color: '#ffffff22', borderless: true, foreground: true }}
      loader={<ActivityIndicator aria-hidden color={secondaryTextColor} />}
      style={[styles.button, style]}
      {...props}
    >
      {showBackIcon && (
        <Icon
          color={tint}
          name="chevron-back"
          size={iconSize ?? (tint === ColorsV2.APP_MINT ? 21 : 24)}
        />
      )}
      {showBackArrowIcon && <Icon color={primaryTextColor} name="chevron-back" size={iconSize} />}
      {showCloseIcon && <Icon color={tint} name="close" size={iconSize} />}
      {!!text && (
        <AppText
          color={primaryTextColor}
          numberOfLines={1}
          style={[styles.label, showBackIcon && styles.afterChevron]}
        >
          {text}
        </AppText>
      )}
      {children}
    </Pill>
  );
}

/**
 * A minimum height of 44 keeps the button easy to hit where the header is lower than that.
 */
const styles = StyleSheet.create({
  button: { height: '100%', minHeight: 44, paddingHorizontal: 13 },
  label: { fontSize: 16, opacity: 0.9, flexShrink: 1 },
  afterChevron: { marginLeft: Platform.OS === 'ios' ? 0 : 5 },
});
