import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { PATIENCE } from '@/utils/within_time';
import { LoadingReports } from '../hooks/use_report_loading';
import { useAppTheme } from '../theme';
import { UNSEEN } from './layout_views';

/** What an answer brings may ask for more in its first drawing. */
const NEXT_DRAWING = 50;

/**
 * Views that load by themselves and grow with their answers. They show together, once all of them are there
 * or that has taken too long, so that none pushes the next one aside. What is held, and isn't asked for again, shows at once.
 */
export function ShownOnceLoaded({ style, children }: { style?: ViewStyle; children: ReactNode }) {
  const { mint } = useAppTheme();
  const [isReady, setReady] = useState(false);
  const underWay = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [join] = useState(() => () => {
    underWay.current += 1;
    clearTimeout(timer.current);
    return () => {
      underWay.current -= 1;
      if (underWay.current > 0) return;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setReady(true), NEXT_DRAWING);
    };
  });

  // The effects of the views within have run: nothing is painted yet.
  useLayoutEffect(() => {
    if (underWay.current === 0) setReady(true);
    const limit = setTimeout(() => setReady(true), PATIENCE);
    return () => {
      clearTimeout(limit);
      clearTimeout(timer.current);
    };
  }, []);

  return (
    <View>
      <View aria-hidden={!isReady} style={[style, !isReady && styles.hidden]}>
        <LoadingReports value={isReady ? undefined : join}>{children}</LoadingReports>
      </View>
      {!isReady && (
        <View style={styles.sign}>
          <ActivityIndicator accessibilityLabel={localize(KEYS.feedback.loading)} color={mint} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { ...UNSEEN, pointerEvents: 'none' },
  sign: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', padding: 32 },
});
