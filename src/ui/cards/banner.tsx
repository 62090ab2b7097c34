/*
 * Supplies the pieces from which a caller puts together one pressable card. The background is
 * positioned absolutely, so only the left and right containers share the width of the row. Where a
 * part takes a style, the caller's is laid over its own, and the remaining props are spread last,
 * so that a default such as the number of lines can be replaced. The background has to come before
 * the texts among the children, because later siblings are drawn on top.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { View, type ViewProps } from 'react-native';
import { Touchable, type TouchableProps } from '../buttons';
import { Icon } from '../icons';
import { Picture, type PictureProps } from '../images';
import { AutoShrinkText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';

const GRADIENT = ['#2b2458', '#5c3da3'] as const;

/** The whole card is one button. */
function Container({ style, ...props }: TouchableProps) {
  const styles = themed.useThemedStyles();
  return <Touchable style={[styles.card, style]} {...props} />;
}

/** Fills the card; its content stands at the right end. */
function BackgroundGradient({ style, ...props }: ViewProps) {
  const styles = themed.useThemedStyles();
  return (
    <LinearGradient
      colors={GRADIENT}
      end={{ x: 1, y: 1 }}
      start={{ x: 0, y: 0 }}
      style={[styles.background, style]}
      {...props}
    />
  );
}

/**
 * Square and as tall as the card. Inside the gradient, whose right padding is 40, a card of the
 * minimum height 80 shows it from 40 to 120 in from the right edge.
 */
function BackgroundImage({ style, ...props }: PictureProps) {
  const styles = themed.useThemedStyles();
  return <Picture style={[styles.picture, style]} {...props} />;
}

/**
 * Its right margin of 88 and the 40 of the right container end it 128 from the card's edge, 8
 * clear of an 80 wide picture. In a card grown to 100 the picture reaches 140, and the action
 * text's right padding of 12 makes up the difference.
 */
function LeftContainer({ style, ...props }: ViewProps) {
  const styles = themed.useThemedStyles();
  return <View style={[styles.left, style]} {...props} />;
}

function HeaderText({ style, ...props }: ComponentProps<typeof AutoShrinkText>) {
  const styles = themed.useThemedStyles();
  return <AutoShrinkText numberOfLines={2} style={[styles.header, style]} {...props} />;
}

function ActionText({ style, ...props }: ComponentProps<typeof AutoShrinkText>) {
  const styles = themed.useThemedStyles();
  return <AutoShrinkText numberOfLines={3} style={[styles.action, style]} {...props} />;
}

function RightContainer({ style, ...props }: ViewProps) {
  const styles = themed.useThemedStyles();
  return <View style={[styles.right, style]} {...props} />;
}

/**
 * The theme is read even if a colour is passed, so the hook runs on every render.
 */
const Caret = (props: Partial<ComponentProps<typeof Icon>>) => (
  <Icon color={useAppTheme().white} name="chevron-forward" size={20} {...props} />
);

/** The parts of a card that says what stands in the way of playing, and leads there. */
export const BannerUI = {
  Container,
  BackgroundGradient,
  BackgroundImage,
  LeftContainer,
  HeaderText,
  ActionText,
  RightContainer,
  Caret,
};

const themed = createThemedStyleSheet((theme) => ({
  card: {
    flexDirection: 'row',
    minHeight: 80,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
  background: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingRight: 40,
  },
  picture: { height: '100%', aspectRatio: 1 },
  left: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: 4,
    marginRight: 88,
    paddingVertical: 12,
    paddingLeft: 16,
    overflow: 'hidden',
  },
  header: { ...Fonts.Styles.Overline, textTransform: 'uppercase', color: theme.gray100 },
  // The picture's left edge is only sparks, which no word may touch.
  action: { ...Fonts.Styles.Subhead, lineHeight: 20, paddingRight: 12, color: theme.lavender },
  right: { width: 40, alignItems: 'center', justifyContent: 'center' },
}));
