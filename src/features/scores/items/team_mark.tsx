import { sports } from '@/assets/catalogues/general/sports';
import type { ScoreItemSide } from '@/rules/games';
import { Picture } from '@/ui/images';
import { useAppTheme } from '@/ui/theme';

const MARKS = { ball: sports.nfl_filled, bat: sports.mlb_filled };

/** Stands before the score of the team that has the ball, or bats. */
export function TeamMark({ side, size = 12 }: { side: ScoreItemSide; size?: number }) {
  const { salmon, primaryText } = useAppTheme();
  return (
    side.mark && (
      <Picture
        size={size}
        source={MARKS[side.mark]}
        tintColor={side.isHot ? salmon : primaryText}
      />
    )
  );
}
