import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type TextStyle, type ViewStyle } from 'react-native';
import type { MessageBusEvent } from '@/core/message_bus';
import { type Timeline, timeline } from '@/utils/timeline';
import { useMergeState } from '../hooks/use_merge_state';
import { useMessageBus } from '../hooks/use_message_bus';
import { HAS_NATIVE_DRIVER } from '../native_driver';

const DEFAULT_TIME = 5000;
const LEAVING_TIME = 100;
/** Long enough for a slow phone to change screens. A later change is the user's own. */
const STAYING_TIME = 2000;

interface Toast {
  visible: boolean;
  icon?: string;
  text?: string;
  slideTop: boolean;
  style?: ViewStyle;
  textStyle?: TextStyle;
}

/** The toast that the bus asks for, with its progress from 0 (off screen) to 1 (fully in). */
export function useToast(type: string) {
  const [toast, mergeToast] = useMergeState<Toast>({ visible: false, slideTop: false });
  const [progress] = useState(() => new Animated.Value(0));
  const steps = useRef<Timeline>(undefined);
  const staysUntil = useRef(0);

  const moveTo = (toValue: number, duration: number) =>
    Animated.timing(progress, {
      toValue,
      duration,
      easing: Easing.linear,
      useNativeDriver: HAS_NATIVE_DRIVER,
    });
  const leave = () => moveTo(0, LEAVING_TIME).start();
  const clear = () => {
    progress.stopAnimation();
    progress.setValue(0);
    mergeToast({ visible: false, icon: undefined, text: undefined });
  };

  function show({ icon, text, time, slideTop = false, stays, style, textStyle }: MessageBusEvent) {
    staysUntil.current = stays ? Date.now() + STAYING_TIME : 0;
    steps.current?.cancel();
    const enter = () => {
      mergeToast({ visible: true, icon, text, slideTop, style, textStyle });
      Animated.sequence([moveTo(1, 200), moveTo(0.96, 100)]).start();
    };
    steps.current = timeline(enter, 0)
      .queue(leave, time || DEFAULT_TIME)
      .queue(clear, LEAVING_TIME)
      .onCancel(clear);
  }

  function hide() {
    if (!steps.current) return;
    // The steps still to come would otherwise end the next toast. This one slides out all the same.
    steps.current.onCancel(() => {}).cancel();
    steps.current = timeline(leave, 0).queue(clear, LEAVING_TIME).onCancel(clear);
  }

  useMessageBus(
    (stream) =>
      stream
        .filter((event) => event.type === type)
        .subscribe((event) => {
          if (event.action === 'show') show(event);
          if (event.action === 'hide' && Date.now() >= staysUntil.current) hide();
        }),
    [type],
  );
  useEffect(() => () => void steps.current?.onCancel(() => {}).cancel(), []);

  return { ...toast, progress };
}
