import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { createThemedStyleSheet } from '@/ui/theme';

/** The left team's share of a matchup's points. Points below zero take no part of the bar. */
export function getLeftShare(left: number, right: number): number | undefined {
  const [own, other] = [Math.max(0, left), Math.max(0, right)];
  return own + other > 0 ? own / (own + other) : undefined;
}

/** How two teams share the points of their matchup; empty while there are none. */
export function LolWinBar({ scoreM1, scoreM2 }: { scoreM1: number; scoreM2: number }) {
  const styles = themed.useThemedStyles();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const share = getLeftShare(scoreM1, scoreM2);
  return (
    <View style={[styles.bar, { width: isSmallScreen ? 54 : 74 }]}>
      {share !== undefined && (
        <>
          <View style={[styles.left, { flex: share }]} />
          <View style={[styles.right, { flex: 1 - share }]} />
        </>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  bar: {
    height: 4,
    flexDirection: 'row',
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: theme.gray500,
  },
  left: { backgroundColor: theme.aqua },
  right: { backgroundColor: theme.salmon },
}));
