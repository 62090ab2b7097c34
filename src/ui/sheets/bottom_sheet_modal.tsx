/*
 * Wraps content in a `SwipeModal` at the bottom of the screen and draws the card, the optional
 * indicator and the header with title and close button. The owner holds the visibility: closing
 * just calls `onClose`, and the sheet goes when `isVisible` turns false. `SHEET_LOOK` is a set of
 * properties to spread onto the sheet when it should have the other look.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { IconButton } from '../buttons';
import type { IconName } from '../icons';
import { Row, SafeAreaBottomContainer } from '../layout';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, redesignDarkTheme, useAppTheme } from '../theme';
import { SPACE_ABOVE_SHEET } from './modal_size';
import { SwipeModal } from './swipe_modal';

/** A sheet without a title still needs a name for screen readers. */
type Name = { title: string; label?: string } | { title?: undefined; label: string };

/**
 * The union makes the compiler ask for a `title` or a `label`. If both are given, `label` is what
 * the modal is named.
 */
export type BottomSheetModalProps = Name & {
  isVisible: boolean;
  onClose: () => void;
  /** Stands opposite the title, and closes. */
  icon?: IconName;
  showIndicator?: boolean;
  /** Rises with the keyboard, unless this is false. */
  keyboardSpace?: boolean;
  /** At the sides. */
  padding?: number;
  /**
   * Applied to the header, not the card. The header is drawn even without title and icon, so by
   * default 24 + 12 = 36 points stay free above the content.
   */
  paddingTop?: number;
  paddingBottom?: number;
  /**
   * Ignored with `fullScreen`, which sets it to 0.
   */
  marginTop?: number;
  borderRadius?: number;
  titleHorizontalPadding?: number;
  /**
   * Replaces the usual font, size and line height as a whole instead of adding to them, so it
   * should bring its own. The theme's text colour stays unless overridden too.
   */
  titleStyleOverride?: StyleProp<TextStyle>;
  containerBackgroundColorOveride?: string;
  indicatorColorOverride?: string;
  fullScreen?: boolean;
  coverScreen?: boolean;
  children?: ReactNode;
};

/** The properties that make it look like a `SheetCard`. */
export const SHEET_LOOK = {
  icon: 'close',
  showIndicator: true,
  padding: 16,
  paddingTop: 11,
  paddingBottom: 8,
  marginTop: SPACE_ABOVE_SHEET,
  borderRadius: 20,
  containerBackgroundColorOveride: redesignDarkTheme.backgroundDark,
  titleStyleOverride: {
    ...Fonts.Styles.Title,
    color: redesignDarkTheme.primaryText,
    textAlign: 'center',
    // As wide as the cross at the other side.
    marginLeft: 44,
  },
} satisfies Partial<BottomSheetModalProps>;

/** The usual sheet: a card with a title, as high as its content, which starts afresh each time. */
export function BottomSheetModal({
  title,
  padding = 24,
  paddingTop = 24,
  paddingBottom = 30,
  borderRadius = 8,
  fullScreen = false,
  ...props
}: BottomSheetModalProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  // `paddingTop` is missing here because the header takes it; the indicator is placed absolutely,
  // 8 points from the card's top, and is not moved by it.
  const card = {
    paddingHorizontal: padding,
    paddingBottom,
    borderTopLeftRadius: borderRadius,
    borderTopRightRadius: borderRadius,
    backgroundColor: props.containerBackgroundColorOveride ?? theme.backgroundCard,
  };
  // Used on the card and again on the view around the children, as both levels must agree: filling
  // stretches the content over the full height, and shrinking lets tall content, such as a list,
  // give way inside a limited card.
  const extent = fullScreen ? styles.filling : styles.shrinking;

  return (
    <SwipeModal
      avoidKeyboard={props.keyboardSpace}
      coverScreen={props.coverScreen}
      hasGrip={false}
      height={fullScreen ? '100%' : undefined}
      isBottomAlign
      isFluidHeight={!fullScreen}
      label={props.label ?? title ?? ''}
      marginTop={fullScreen ? 0 : props.marginTop}
      onClose={props.onClose}
      visible={props.isVisible}
    >
      <SafeAreaBottomContainer style={[card, extent]}>
        {props.showIndicator && (
          <View
            style={[
              styles.indicator,
              { backgroundColor: props.indicatorColorOverride ?? theme.gray500 },
            ]}
          />
        )}
        <Row style={[styles.header, { paddingTop }]}>
          {!!title && (
            <AppText
              role="heading"
              style={[
                styles.title,
                { paddingHorizontal: props.titleHorizontalPadding },
                props.titleStyleOverride ?? styles.titleFont,
              ]}
            >
              {title}
            </AppText>
          )}
          {props.icon && (
            <IconButton
              label={localize(KEYS.common.Close)}
              name={props.icon}
              onPress={props.onClose}
              size={28}
              style={styles.icon}
            />
          )}
        </Row>
        <View style={extent}>{props.children}</View>
      </SafeAreaBottomContainer>
    </SwipeModal>
  );
}

/**
 * The icon's 32 points and the header's gap of 12 make the 44 that `SHEET_LOOK` puts at the
 * title's left, which centres the title on the sheet. Change one of them and the others must
 * follow.
 */
const themed = createThemedStyleSheet((theme) => ({
  filling: { flex: 1 },
  shrinking: { flexShrink: 1 },
  indicator: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    width: 48,
    height: 4,
    borderRadius: 2,
  },
  header: { justifyContent: 'flex-end', gap: 12, paddingBottom: 12 },
  title: { flex: 1, color: theme.primaryText },
  titleFont: { fontFamily: Fonts.POPPINS_BLACK, fontSize: 24, lineHeight: 32 },
  // It takes 32 points of the row; the rest of the thumb's room reaches beyond.
  icon: { margin: -6 },
}));
