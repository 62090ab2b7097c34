import { AnimatedProgressBar } from '@/ui/indicators';
import { useAppTheme } from '@/ui/theme';

interface LolWinChanceBarProps {
  adjustedPoints: number;
  opponentAdjustedPoints: number;
  /** For the right side, which fills from its own edge. */
  flipped: boolean;
}

const WIDTH = 140;

/** How far a team stands from the leader of its matchup, whose bar is full. */
export function LolWinChanceBar(props: LolWinChanceBarProps) {
  const { adjustedPoints, opponentAdjustedPoints, flipped } = props;
  const { aqua, salmon, backgroundDark } = useAppTheme();
  const color = flipped ? salmon : aqua;
  const leading = Math.max(adjustedPoints, opponentAdjustedPoints);
  return (
    <AnimatedProgressBar
      backgroundColor={backgroundDark}
      fillGradient={[color, color]}
      flip={flipped}
      progress={adjustedPoints > 0 ? adjustedPoints / leading : 0}
      width={WIDTH}
    />
  );
}
