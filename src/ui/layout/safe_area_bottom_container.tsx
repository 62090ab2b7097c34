import { use } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useAppSelector } from '@/core/store';
import { OnKeyboard } from './above_keyboard';

/** Adds the room of the home indicator to its bottom padding, unless the keyboard covers that. */
export function SafeAreaBottomContainer({
  isShowKeyboard = use(OnKeyboard) ?? false,
  style,
  ...view
}: ViewProps & { isShowKeyboard?: boolean }) {
  const inset = useAppSelector((state) => state.device.safeAreaBottom);
  const {
    padding,
    paddingVertical = padding,
    paddingBottom = paddingVertical,
  } = StyleSheet.flatten(style) ?? {};
  const own = Number(paddingBottom ?? 0);
  return <View {...view} style={[style, { paddingBottom: own + (isShowKeyboard ? 0 : inset) }]} />;
}
