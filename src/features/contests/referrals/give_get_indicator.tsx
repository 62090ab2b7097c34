/*
 * Compares the number of referral claims with the number stored at the last look, and shows a dot
 * while there are more. The claims are loaded at mount and again whenever the app returns from the
 * background; nothing here updates the stored number.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { giveGetReferralClaims } from '@/state/dfs';
import { AppStateHandler } from '@/ui/conditions';
import { useSafeSingleEffect } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';

/** A dot at its parent's corner: friends have come since the user last looked at them. */
export function GiveGetIndicator() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const lastViewed = useAppSelector(({ dfs }) => dfs.giveGetReferralCountLastViewed);
  // Starts at 0, so no dot shows before the first answer.
  const [count, setCount] = useState(0);
  const load = async () => {
    const outcome = await dispatch(giveGetReferralClaims());
    // A failed load keeps the former count, so a dot doesn't vanish with the network.
    if (!outcome.errors) setCount(outcome.data.length);
  };
  useSafeSingleEffect(load);
  return (
    <View style={styles.corner}>
      <AppStateHandler onComingBackFromBackground={load} />
      {count > lastViewed && (
        <View accessibilityLabel="New referrals" role="img" style={styles.dot} />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  corner: { position: 'absolute', top: 0, right: 0 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.lilac },
}));
