/*
 * Draws the inside of a tooltip: a heading with a close button, a text or other content, and a row
 * of dots for a sequence. It holds no state and does not close itself; the button only calls the
 * handler it was given. Pop-overs and modal boxes both use it, and the colour defaults are
 * exported so that what surrounds the card can be given the same ones.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { Touchable } from '../buttons';
import { Icon } from '../icons';
import { Row } from '../layout';
import { SafeBlurView } from '../sheets';
import { AppText } from '../text';
import { Fonts, type Theme, useAppTheme } from '../theme';

export interface TooltipWords {
  /**
   * Without a title the whole heading is left out, and the close button with it.
   */
  tooltipTitle?: string;
  tooltipTitleTextColor?: string;
  /**
   * An empty text counts as none, so `tooltipContent` takes its place.
   */
  tooltipText?: string;
  /**
   * Colours `tooltipText` only; other content brings its own colours.
   */
  tooltipTextColor?: string;
  /** Shown when there is no text. */
  tooltipContent?: ReactNode;
}

export interface TooltipCardProps extends TooltipWords {
  backgroundColor?: string;
  borderColor?: string;
  /**
   * Left out, the card's width is up to what surrounds it, as in the modal box.
   */
  maxWidth?: number;
  hideCloseButton?: boolean;
  /** What is around it draws a cross over its corner. */
  isUnderCross?: boolean;
  onPressClose?: () => void;
  /** The steps that are shown one after the other, and this card's among them. */
  tooltipSequence?: readonly number[];
  /**
   * Matched against the sequence: in [1, 2, 3], step 2 widens the middle dot and reads NEXT, while
   * step 3 reads DONE. Those words have no press handler of their own, so a press on them goes to
   * whatever is around the card.
   */
  tooltipSequenceNumber?: number;
  /**
   * Comes last in the list of styles and so overrides the card's width limit and colours.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * Colours that are given pass through unchanged, so running its result through it again alters
 * nothing.
 */
export const getTooltipColors = (theme: Theme, backgroundColor?: string, borderColor?: string) => ({
  backgroundColor: backgroundColor ?? hexToRbgWithOpacity(theme.cypress, 0.6),
  borderColor: borderColor ?? theme.green,
});

/** A tooltip's bubble: its title and text, and where it stands in a sequence. */
export function TooltipCard(props: TooltipCardProps) {
  const theme = useAppTheme();
  const { tooltipTitle, tooltipText, tooltipSequence, tooltipSequenceNumber, maxWidth } = props;
  // Repeated here so that a card used without a parent that settles the colours still gets the
  // defaults.
  const colors = getTooltipColors(theme, props.backgroundColor, props.borderColor);
  // A slight blur alone leaves the words beneath readable through its own.
  const veil = hexToRbgWithOpacity(theme.backgroundDark, 0.94);
  const titleColor = props.tooltipTitleTextColor ?? theme.primaryText;

  // Later siblings are drawn over earlier ones: the veil is the card's own background, then come
  // the blur and the tint, and the words last. Moved further down, either of those two would cover
  // the words.
  return (
    <View
      style={[
        styles.card,
        { maxWidth, backgroundColor: veil, borderColor: colors.borderColor },
        props.style,
      ]}
    >
      <SafeBlurView
        blurAmount={3}
        reducedTransparencyFallbackColor={colors.backgroundColor}
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.backgroundColor }]} />
      {!!tooltipTitle && (
        <View style={[styles.heading, props.isUnderCross && styles.underCross]}>
          <AppText color={titleColor} role="heading" style={styles.title}>
            {tooltipTitle}
          </AppText>
          {!props.hideCloseButton && (
            <Touchable
              accessibilityLabel={localize(KEYS.common.Close)}
              hitSlop={12}
              onPress={props.onPressClose}
              style={styles.close}
            >
              <Icon name="close" size={18} />
            </Touchable>
          )}
        </View>
      )}
      {tooltipText ? (
        <AppText color={props.tooltipTextColor ?? theme.gray100} style={styles.text}>
          {tooltipText}
        </AppText>
      ) : (
        props.tooltipContent
      )}
      {tooltipSequence && (
        <Row style={styles.footer}>
          {tooltipSequence.map((step) => (
            <View
              key={step}
              style={[
                styles.dot,
                { backgroundColor: theme.primaryText },
                step === tooltipSequenceNumber && styles.ownDot,
              ]}
            />
          ))}
          <AppText color={theme.primaryText} style={styles.onward}>
            {tooltipSequence.at(-1) === tooltipSequenceNumber ? 'DONE' : 'NEXT'}
          </AppText>
        </Row>
      )}
    </View>
  );
}

/**
 * `overflow` cuts the blur and the tint to the rounded corners, which they would otherwise fill.
 * The title may shrink, so that a long one wraps and leaves the close button in view. `ownDot`
 * relies on being applied after `dot`, whose width and opacity it replaces.
 */
const styles = StyleSheet.create({
  card: { gap: 4, padding: 12, borderRadius: 12, borderWidth: 1, overflow: 'hidden' },
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  underCross: { paddingRight: 24 },
  title: {
    ...Fonts.Styles.Title,
    flexGrow: 1,
    flexShrink: 1,
    lineHeight: 24,
    letterSpacing: -0.25,
  },
  close: { padding: 3 },
  text: { ...Fonts.Styles.Body2, lineHeight: 20 },
  footer: { gap: 4, marginTop: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, opacity: 0.75 },
  ownDot: { width: 24, opacity: 1 },
  onward: { ...Fonts.Styles.ButtonLarge, marginLeft: 'auto', paddingLeft: 16 },
});
