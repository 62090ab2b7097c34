/*
 * Draws a button from a back icon, a close icon, a label and children, in that order, or a spinner
 * in place of them all. Colours come from a small table keyed by the background, and props can
 * replace them. The name for screen readers is worked out apart from what is drawn, so that a
 * button with just an icon has one too.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { Touchable } from '../buttons';
import { Icon } from '../icons';
import { AppText } from '../text';
import { Colors, ColorsV2, Fonts } from '../theme';

interface OnboardingNavButtonProps {
  text?: string;
  showBackIcon?: boolean;
  showCloseIcon?: boolean;
  iconColor?: string;
  /** Of the label and the spinner. */
  tintColor?: string;
  /**
   * The spinner replaces the contents, but `onPress` stays attached meanwhile.
   */
  loading?: boolean;
  onPress: () => void;
  /** The background that it stands on, by which icons without `iconColor` take theirs. */
  type?: 'light' | 'dark';
  containerStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * `icon` colours the two icons, `tint` the label and the spinner.
 */
const LOOKS = {
  light: { icon: ColorsV2.APP_SLATE, tint: Colors.PRIMARY_TEXT },
  dark: { icon: ColorsV2.LIGHT_FONT, tint: ColorsV2.LIGHT_FONT },
};

/** A button in the header of an onboarding page. */
export function OnboardingNavButton({
  text,
  showBackIcon,
  showCloseIcon,
  type = 'light',
  ...props
}: OnboardingNavButtonProps) {
  const { icon, tint } = LOOKS[type];
  // These defaults step in for undefined alone, so either colour can be replaced without the
  // other.
  const { iconColor: color = icon, tintColor = tint } = props;
  // Back wins where both icons are set. `text` goes before either name, and with no icon and no
  // text the label is undefined.
  const iconLabel = showBackIcon ? KEYS.navigation.back : showCloseIcon && KEYS.common.Close;
  return (
    <Touchable
      accessibilityLabel={text || (iconLabel ? localize(iconLabel) : undefined)}
      onPress={props.onPress}
      style={[styles.button, props.containerStyles]}
    >
      {props.loading ? (
        <ActivityIndicator accessibilityLabel={localize(KEYS.feedback.loading)} color={tintColor} />
      ) : (
        <>
          {showBackIcon && <Icon color={color} name="chevron-back" size={24} />}
          {showCloseIcon && <Icon color={color} name="close" size={24} />}
          {!!text && (
            <AppText color={tintColor} style={styles.label}>
              {text}
            </AppText>
          )}
          {props.children}
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 24,
  },
  label: { fontFamily: Fonts.POPPINS_BOLD, fontSize: 16, opacity: 0.9 },
});
