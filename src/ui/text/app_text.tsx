import { memo, type Ref } from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type Text,
  type TextProps,
  type TextStyle,
} from 'react-native';
import { getStoreState } from '@/core/store';
import { Colors, Fonts } from '../theme';
import { BareText } from './bare_text';
import { ShrinkingText } from './shrinking_text';
import { getTextScale } from './text_size';
import { useTextSize } from './use_text_size';

export interface AppTextProps extends Omit<TextProps, 'style' | 'ellipsizeMode'> {
  /**
   * "tail" is for what people have written: cut at the end in any case, it stays as large as the
   * user wants his texts. All else shrinks to its designed size first.
   */
  ellipsizeMode?: TextProps['ellipsizeMode'];
  /**
   * A name can be of any length, and end in "…". The tour takes every other cut for a fault. Names grow
   * half as much as other texts, so that a short one doesn't tower over a long one that has no room.
   */
  mayEnd?: boolean;
  /** Points taken off the font size on a small screen. */
  screenShrink?: number;
  /** Leaves the default style out, so that the text takes after the one around it. */
  inheritStyles?: boolean;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
  ref?: Ref<Text>;
}

const DEFAULT_FONT_SIZE = 15;

function isSmallScreen(): boolean {
  const state = getStoreState();
  return 'device' in state && state.device.isSmallScreen;
}

/** Every text of the app: the default text style beneath the caller's, which wins. */
function AppTextView({ screenShrink = 0, inheritStyles, color, style, ...props }: AppTextProps) {
  'use no memo'; // `memo` has compared the props already.
  const own = (Array.isArray(style) ? style : style ? [style] : []) as StyleProp<TextStyle>[];
  const list = inheritStyles ? [...own] : [styles.default, ...own];
  if (color) list.push({ color });
  // The store is read, not subscribed to: this is the most drawn view of all.
  if (screenShrink && isSmallScreen()) {
    const { fontSize = DEFAULT_FONT_SIZE } = StyleSheet.flatten(own);
    list.push({ fontSize: fontSize - screenShrink });
  }
  const size = useTextSize(list, props.allowFontScaling);
  const textScale = getTextScale();
  const isEnlarged = size.allowFontScaling && textScale > 1;
  const isMeasurable = !props.ref && !props.onLayout && !inheritStyles;
  const mayShrink = !!props.numberOfLines && props.ellipsizeMode !== 'tail';
  if (isEnlarged && isMeasurable && mayShrink)
    return (
      <ShrinkingText
        {...props}
        allowFontScaling
        firstScale={props.mayEnd ? (1 + textScale) / 2 / textScale : 1}
        leastScale={1 / textScale}
        numberOfLines={props.numberOfLines ?? 1}
        style={list}
      />
    );
  // Without it iOS breaks Korean lines within a word.
  return <BareText lineBreakStrategyIOS="hangul-word" {...props} {...size} />;
}

export const AppText = memo(AppTextView);

const styles = StyleSheet.create({
  default: {
    fontFamily: Fonts.INTER_REGULAR,
    color: Colors.PRIMARY_TEXT,
    backgroundColor: 'transparent',
    includeFontPadding: false,
  },
});
