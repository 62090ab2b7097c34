/*
 * Draws a row of left slot, centre and right slot below the status bar, with an optional layer on
 * top. The inset is added to the fixed height, and the side slots are worked out from each other
 * before anything is drawn. Props that a stack passes are taken out first, and what remains goes
 * to the outer view.
 */
import type { StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import {
  Animated,
  type StyleProp,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { ContentPlaceholder } from './header_buttons';

/**
 * Leaves out the status bar: with a top inset of 24 the header is 64 + 24 = 88 high, and with
 * disableSafeArea it is 64.
 */
export const HEADER_HEIGHT = 64;

/**
 * The stack's props are partial, so the header can serve as a stack's header or be placed in a
 * screen by hand.
 */
export interface DefaultHeaderProps extends Partial<StackHeaderProps>, ViewProps {
  title?: string;
  titleTextStyle?: StyleProp<TextStyle>;
  titleLines?: number;
  leftContent?: ReactNode;
  centerContent?: ReactNode;
  rightContent?: ReactNode;
  leftContentStyle?: StyleProp<ViewStyle>;
  centerContentStyle?: StyleProp<ViewStyle>;
  rightContentStyle?: StyleProp<ViewStyle>;
  /** Drawn over the whole header. */
  overlayContent?: ReactNode;
  /**
   * May hold animated values, since the overlay is an Animated.View; SearchingHeader fades its
   * field this way.
   */
  overlayContentStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  backgroundColor?: string;
  disableSafeArea?: boolean;
}

/**
 * The header of most screens: a slot at the left, one at the right, a title between them. An empty
 * slot beside a title keeps a button's width, so that the title stays in the middle.
 */
export function PlainHeader({
  title,
  titleTextStyle,
  titleLines = 1,
  leftContent,
  centerContent,
  rightContent,
  leftContentStyle,
  centerContentStyle,
  rightContentStyle,
  overlayContent,
  overlayContentStyle,
  style,
  backgroundColor,
  disableSafeArea = false,
  // A stack hands these to every header; they are no properties of a view.
  navigation: _navigation,
  route: _route,
  options: _options,
  layout: _layout,
  progress: _progress,
  back: _back,
  styleInterpolator: _styleInterpolator,
  ...viewProps
}: DefaultHeaderProps) {
  const styles = themed.useThemedStyles();
  const insets = useSafeAreaInsets();
  const top = disableSafeArea ? 0 : insets.top;
  const room = centerContent === undefined && <ContentPlaceholder />;
  // With only right content, the left slot gets the placeholder; with neither, both slots are left
  // out. Because ?? lets false through, a caller who passes false gets no slot and no placeholder
  // on that side.
  const left = leftContent ?? (rightContent && room);
  const right = rightContent ?? (leftContent && room);

  // Later styles win: theme, height, backgroundColor, then the caller's style. The centre view is
  // drawn even without a title, as its flex keeps the slots at the edges. Keying the text by its
  // title mounts it afresh for a new title, so no state of the old one is carried over.
  return (
    <Animated.View
      style={[
        styles.header,
        { height: HEADER_HEIGHT + top, paddingTop: top },
        backgroundColor ? { backgroundColor } : undefined,
        style,
      ]}
      {...viewProps}
    >
      {left && <View style={[styles.side, leftContentStyle]}>{left}</View>}
      <View style={[styles.center, centerContentStyle]}>
        {centerContent ??
          (!!title && (
            <AutoShrinkText
              accessibilityRole="header"
              key={title}
              numberOfLines={titleLines}
              style={[styles.title, titleTextStyle]}
              text={title}
            />
          ))}
      </View>
      {right && <View style={[styles.side, rightContentStyle]}>{right}</View>}
      {overlayContent && (
        <Animated.View style={[styles.overlay, overlayContentStyle]}>
          {overlayContent}
        </Animated.View>
      )}
    </Animated.View>
  );
}

/**
 * The overlay starts at the header's very top, behind the status bar, so its content has to add
 * the inset itself.
 */
const themed = createThemedStyleSheet((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    backgroundColor: theme.backgroundBase,
  },
  side: { flexDirection: 'row', alignItems: 'center' },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 16, color: theme.white },
  overlay: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
}));
