import { useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { PlayOnceProps } from './play_once';

/**
 * Played by the browser itself, for the reasons that `Pulse` has. The view's own style is the end:
 * an animation that held it there would keep a layer for as long as the view is on the page.
 */
export function PlayOnce(props: PlayOnceProps) {
  const { property, values, duration, elapsed = 0, style, children } = props;
  const view = useRef<View>(null);
  const [start] = useState(Date.now);
  // A layout effect, or the first frame would show the end. A covered screen undoes it, and has it run
  // again: by then more of the course is over.
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const frames =
      property === 'opacity'
        ? { opacity: [...values] }
        : { transform: values.map((value) => `scaleX(${value})`) };
    const animation = element.animate(frames, { duration, delay: start - Date.now() - elapsed });
    return () => animation.cancel();
  }, [property, values, duration, elapsed, start]);

  const last = values[values.length - 1];
  const end = property === 'opacity' ? { opacity: last } : { transform: [{ scaleX: last }] };
  return (
    <View ref={view} style={[style, end]}>
      {children}
    </View>
  );
}
