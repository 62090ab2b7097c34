import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';
import { BUTTON_ID } from '../drag/swallow_click';

/** What can be pressed, without a look of its own: `Touchable` stands on it. */
export function BarePressable(props: PressableProps & { ref?: Ref<View> }) {
  const label = props.accessibilityLabel ?? props['aria-label'] ?? '';
  return <Pressable id={BUTTON_ID + label} {...props} />;
}
