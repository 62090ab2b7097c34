import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FixedTextSize } from '../text';
import { Touchable, type TouchableProps } from './touchable';

export interface PillProps extends TouchableProps {
  /** The ends are half circles, unless the style says otherwise. Labels keep their designed size in it. */
  height?: number;
  /** Lies behind the content, also while loading. */
  fill?: ReactNode;
  loading?: boolean;
  /** Takes the place of the content while loading; a label then keeps the button's name. */
  loader?: ReactNode;
}

const THUMB_SIZE = 44;

/** What every button of the kit is made of: a centred row to press, which may be busy. */
export function Pill({
  height,
  fill,
  loading = false,
  loader,
  style,
  children,
  ...props
}: PillProps) {
  const content = loading ? loader : children;
  return (
    <Touchable
      aria-busy={loading}
      hitSlop={height && Math.max(0, (THUMB_SIZE - height) / 2)}
      {...props}
      style={[styles.pill, !!height && { height, borderRadius: height / 2 }, style]}
    >
      {fill}
      {height ? <FixedTextSize>{content}</FixedTextSize> : content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // The frame of the focus would not be seen on the fill.
    outlineOffset: 2,
  },
});
