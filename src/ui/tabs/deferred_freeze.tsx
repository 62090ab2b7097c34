import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RestingStore } from '@/core/store';
import { useTimeout } from '../hooks/use_timeout';
import { Held } from '../layout';

interface DeferredFreezeProps {
  freeze: boolean;
  /** How long it waits before freezing. It thaws at once. */
  delayTime?: number;
  placeholder?: ReactNode;
  /** Leaves the content in sight, as it last was. */
  showFrozen?: boolean;
  children?: ReactNode;
}

/**
 * Frozen content keeps its state and its scroll position, but neither its owner nor the store redraws
 * it. Contexts still reach it, so that a tab learns that it was left and can stop its work.
 */
export function DeferredFreeze({
  freeze,
  delayTime = 0,
  placeholder,
  showFrozen = false,
  children,
}: DeferredFreezeProps) {
  const [hasWaited, setHasWaited] = useState(freeze);
  if (hasWaited && !freeze) setHasWaited(false);
  useTimeout(() => setHasWaited(true), freeze && delayTime ? delayTime : null);
  const isFrozen = freeze && (hasWaited || !delayTime);
  const isHidden = isFrozen && !showFrozen;

  return (
    <>
      <View
        aria-hidden={isFrozen}
        collapsable={false}
        style={isHidden ? styles.hidden : styles.shown}
        inert={isFrozen}
      >
        <RestingStore isResting={isFrozen}>
          <Held isHolding={isFrozen}>{children}</Held>
        </RestingStore>
      </View>
      {isHidden && placeholder}
    </>
  );
}

const styles = StyleSheet.create({
  shown: { flex: 1 },
  // Taken out of the layout, its lists would forget where they stood.
  hidden: { position: 'absolute', inset: 0, opacity: 0, pointerEvents: 'none' },
});
