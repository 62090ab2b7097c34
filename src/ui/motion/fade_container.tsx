import { Animated, type ViewProps } from 'react-native';
import { useAnimatedTo } from './use_animated_to';

interface FadeContainerProps extends ViewProps {
  show: boolean;
  duration?: number;
}

/** Fades its children in and out. Faded out they keep their room, but can't be pressed or heard. */
export function FadeContainer({ show, duration = 150, style, ...props }: FadeContainerProps) {
  const opacity = useAnimatedTo(show ? 1 : 0, duration);
  return (
    <Animated.View
      aria-hidden={!show}
      style={[style, { opacity }, !show && { pointerEvents: 'none' }]}
      {...props}
    />
  );
}
