/*
 * Shares out the room under the input between the keyboard and one panel. Opening a panel hides
 * the keyboard, and a keyboard that appears closes the panel; both take the same height, so the
 * bar stays where it is.
 */
import { useState } from 'react';
import { Keyboard, LayoutAnimation, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useReliableBottomTabBarHeight } from '@/navigation';
import { useToastClearance } from '@/ui/feedback';
import { useDidUpdateEffect, useIsCramped, useKeyboardHeight } from '@/ui/hooks';

export type ComposerPanel = 'attachments' | 'stickers';

interface Options {
  isFocused: boolean;
  isBottomTabBarPresent?: boolean;
  onPanelUpdate?: (isOpen: boolean) => void;
  onKeyboardHidden: () => void;
}

/**
 * One line of text: a field of 40 with 8 of padding above and below.
 */
const BAR_HEIGHT = 56;

function animateLayout() {
  if (Platform.OS === 'ios') LayoutAnimation.easeInEaseOut();
}

/** The room under the input, in which the keyboard and the panels take turns. */
export function useComposerPanel({ isFocused, isBottomTabBarPresent, ...listeners }: Options) {
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = useReliableBottomTabBarHeight();
  const { keyboardVisible, maxKeyboardHeight } = useKeyboardHeight();
  const [panel, setPanel] = useState<ComposerPanel>();
  const isShowPanel = !!panel;
  // A keyboard raised on another screen does not count for this chat.
  const isShowKeyboard = keyboardVisible && isFocused;

  useDidUpdateEffect(() => listeners.onPanelUpdate?.(isShowPanel), [isShowPanel]);
  useDidUpdateEffect(() => {
    if (!isFocused) return;
    if (keyboardVisible) setPanel(undefined);
    else listeners.onKeyboardHidden();
  }, [keyboardVisible]);

  function showPanel(shown?: ComposerPanel) {
    animateLayout();
    Keyboard.dismiss();
    setPanel(shown);
  }

  // The tab bar already fills part of that room. With a keyboard of 336, a tab bar of 83 and an
  // inset of 34, the height is 253 when open, and 34 - 83 is cut to 0 when closed.
  const covered = isShowKeyboard || isShowPanel ? maxKeyboardHeight : bottom;
  const below = isBottomTabBarPresent ? tabBarHeight : 0;
  useToastClearance(isFocused ? BAR_HEIGHT + Math.max(covered, below) - bottom : 0);
  return {
    isShowKeyboard,
    panel,
    isShowPanel,
    hasRoomForReply: !useIsCramped(),
    height: Math.max(0, covered - below),
    togglePanel: (name: ComposerPanel) => showPanel(panel === name ? undefined : name),
    dismissPanel: () => showPanel(),
    /** Leaves the keyboard alone. */
    closePanel: () => setPanel(undefined),
  };
}
