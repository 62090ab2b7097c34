import { Icon } from '@/ui/icons';
import { PlayerImage } from '@/ui/player_image';
import { useAppTheme } from '@/ui/theme';

interface SideLogoProps {
  sport: string;
  team?: string;
  width: number;
  /** Its letters in place of its emblem. */
  hideTeamLogo?: boolean;
}

/** The emblem of a side; a blank one until an earlier game has decided who plays. */
export function SideLogo({ team, width, ...logo }: SideLogoProps) {
  const { gray400 } = useAppTheme();
  return team ? (
    <PlayerImage {...logo} team={team} width={width} />
  ) : (
    <Icon color={gray400} name="shield-outline" size={width} />
  );
}
