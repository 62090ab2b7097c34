import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { readSide, SIDES } from '@/rules/games';
import { getLatestScoreSelector } from '@/state/score';
import { createThemedStyleSheet } from '@/ui/theme';

interface NbaOnCourtIndicatorProps {
  sport: string;
  playerId: string;
  gameId: string;
  /** Takes the place of the dot, and is also asked while the player sits. */
  renderIndicator?: (isOnCourt: boolean) => ReactNode;
  /** Only while he plays. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A dot for a basketball player who is on the court right now. */
export function NbaOnCourtIndicator(props: NbaOnCourtIndicatorProps) {
  const { playerId, renderIndicator, containerStyle } = props;
  const styles = themed.useThemedStyles();
  const isOnCourt = useAppSelector((state) => {
    const game = getLatestScoreSelector(state, props);
    return (
      game?.status === 'in_game' &&
      SIDES.some((side) => readSide(game, side).on_court?.includes(playerId))
    );
  });
  if (!isOnCourt) return renderIndicator?.(false) ?? null;
  return (
    <View style={containerStyle}>
      {renderIndicator ? (
        renderIndicator(true)
      ) : (
        <View aria-label="On the court" role="img" style={styles.dot} />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: theme.green },
}));
