import type { Player } from '@/state/player';
import { PlayerImage, type PlayerImageProps } from '@/ui/player_image';

interface PlayerPictureProps extends Pick<PlayerImageProps, 'sport' | 'width' | 'hideTeamLogo'> {
  player: Player;
}

export const PlayerPicture = ({ player, ...look }: PlayerPictureProps) => (
  <PlayerImage playerId={player.player_id} team={player.team ?? undefined} usePhoto {...look} />
);
