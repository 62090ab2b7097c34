import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { PulseProps } from './pulse';

/**
 * The browser plays it by itself, whereas `Animated` would draw the view again in every frame. New
 * keyframes in a style sheet would have it work out every style on the page anew.
 */
export function Pulse({ from, to, duration, delay = 0, style, children }: PulseProps) {
  const view = useRef<View>(null);

  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const pulse = element.animate(
      { opacity: [from, to] },
      { duration, delay, direction: 'alternate', easing: 'ease-in-out', iterations: Infinity },
    );
    return () => pulse.cancel();
  }, [from, to, duration, delay]);

  return (
    <View ref={view} style={[style, { opacity: from }]}>
      {children}
    </View>
  );
}
