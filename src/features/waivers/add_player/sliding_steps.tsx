import { type ReactNode, useState } from 'react';
import { Animated } from 'react-native';
import { useAnimatedTo } from '@/ui/motion';
import { createThemedStyleSheet } from '@/ui/theme';
import { SLIDE_TIME } from './use_pickup_form';

interface SlidingStepsProps {
  step: 'form' | 'sliding' | 'confirm';
  confirmation: ReactNode;
  /** The form. */
  children: ReactNode;
}

/** A tall form that sinks until only its top is in view, and turns into a confirmation on the way. */
export function SlidingSteps({ step, confirmation, children }: SlidingStepsProps) {
  const styles = themed.useThemedStyles();
  const [height, setHeight] = useState(0);
  const [topHeight, setTopHeight] = useState(0);
  const progress = useAnimatedTo(step === 'form' ? 0 : 1, SLIDE_TIME);
  const between = (...outputRange: number[]) =>
    progress.interpolate({ inputRange: [0, 1], outputRange });
  const translateY = between(0, Math.max(0, height - topHeight));

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.card, { transform: [{ translateY }] }]}
    >
      <Animated.View
        style={[styles.form, { opacity: between(1, 0) }, step === 'confirm' && styles.away]}
      >
        {children}
      </Animated.View>
      {step !== 'form' && (
        <Animated.View
          onLayout={({ nativeEvent }) => setTopHeight(nativeEvent.layout.height)}
          style={[styles.top, { opacity: progress }]}
        >
          {confirmation}
        </Animated.View>
      )}
    </Animated.View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: theme.backgroundDark,
  },
  form: { flex: 1 },
  // It keeps what was chosen, out of the reach of keys and screen readers.
  away: { display: 'none' },
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
}));
