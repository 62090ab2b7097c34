import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { readSide, SIDES } from '@/rules/games';
import { getLatestScoreSelector } from '@/state/score';
import { useAppTheme } from '@/ui/theme';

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
      {renderIndicator ? renderIndicator(true) : <PlayingDot label="On the court" />}
    </View>
  );
}

export function PlayingDot({ label, size = 10 }: { label: string; size?: number }) {
  const { green } = useAppTheme();
  const look = { width: size, height: size, borderRadius: size / 2, backgroundColor: green };
  return <View aria-label={label} role="img" style={look} />;
}
