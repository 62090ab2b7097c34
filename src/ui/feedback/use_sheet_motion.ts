import { useEffect, useState } from 'react';
import { Animated, PanResponder, useWindowDimensions } from 'react-native';
import { useSyncedRef } from '../hooks/use_synced_ref';
import { HAS_NATIVE_DRIVER } from '../native_driver';

interface SheetMotion {
  visible: boolean;
  onClose: () => void;
  /** Where the sheet leaves the screen: 1 at the bottom, -1 at the top, 0 for fading away. */
  direction: -1 | 0 | 1;
  canDrag: boolean;
  backdropOpacity: number;
}

const DURATION = 250;
/** Part of its height that a sheet must be pulled, or speed in points a millisecond, to let go. */
const CLOSING_PULL = 0.35;
const CLOSING_SPEED = 0.9;
/** Pulled less far than this, it is a tap, or a list inside the sheet that scrolls. */
const PULL_START = 12;

/**
 * Moves a sheet in and out and lets a finger pull it away; one number tells how open it is. The
 * toolkit's own animations do, so that no first screen waits for a larger library.
 */
export function useSheetMotion(motion: SheetMotion) {
  const { visible, direction, backdropOpacity } = motion;
  const window = useWindowDimensions();
  const [height, setHeight] = useState(window.height);
  const [isDrawn, setIsDrawn] = useState(visible);
  const [isOpen, setIsOpen] = useState(false);
  const [openness] = useState(() => new Animated.Value(0));
  const latest = useSyncedRef({ ...motion, height });

  if (visible && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    const animation = moveTo(openness, visible ? 1 : 0);
    animation.start(({ finished }) => {
      if (!finished) return;
      if (visible) setIsOpen(true);
      else setIsDrawn(false);
    });
    return () => {
      animation.stop();
      setIsOpen(false);
    };
  }, [visible, openness]);

  const [drag] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => {
        const { canDrag, direction: wayOut } = latest.current;
        return canDrag && dy * wayOut > PULL_START && Math.abs(dy) > Math.abs(dx);
      },
      onPanResponderMove: (_event, { dy }) => {
        const { direction: wayOut, height: way } = latest.current;
        openness.setValue(1 - Math.max(0, dy * wayOut) / way);
      },
      onPanResponderRelease: (_event, { dy, vy }) => {
        const { direction: wayOut, height: way, onClose } = latest.current;
        const isLetGo = vy * wayOut > CLOSING_SPEED || dy * wayOut > CLOSING_PULL * way;
        if (isLetGo) onClose();
        else moveTo(openness, 1).start();
      },
      onPanResponderTerminate: () => moveTo(openness, 1).start(),
    }),
  );

  const offset = { inputRange: [0, 1], outputRange: [direction * height, 0] };
  return {
    isDrawn,
    isOpen,
    dragHandlers: drag.panHandlers,
    sheetStyle: direction
      ? { transform: [{ translateY: openness.interpolate(offset) }] }
      : { opacity: openness },
    backdropStyle: { opacity: Animated.multiply(openness, backdropOpacity) },
    onSheetHeight: setHeight,
  };
}

function moveTo(value: Animated.Value, toValue: number) {
  return Animated.timing(value, {
    toValue,
    duration: DURATION,
    useNativeDriver: HAS_NATIVE_DRIVER,
  });
}
