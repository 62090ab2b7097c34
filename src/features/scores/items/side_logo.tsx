import type { ScoreItemSide } from '@/rules/games';
import { Icon } from '@/ui/icons';
import { PlayerImage } from '@/ui/player_image';
import { useAppTheme } from '@/ui/theme';

interface SideLogoProps {
  sport: string;
  side: ScoreItemSide;
  width: number;
  /** Its letters in place of its emblem. */
  hideTeamLogo?: boolean;
}

/** The emblem of a side; a blank one until an earlier game has decided who plays. */
export function SideLogo({ side, width, ...logo }: SideLogoProps) {
  const { gray400 } = useAppTheme();
  return side.team ? (
    <PlayerImage {...logo} team={side.team} width={width} />
  ) : (
    <Icon color={gray400} name="shield-outline" size={width} />
  );
}
