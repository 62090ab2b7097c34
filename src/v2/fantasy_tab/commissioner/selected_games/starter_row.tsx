import { getPlayerName, getPlayerPositionFullText } from '@/rules/players';
import type { Player } from '@/state/player';
import { SettingsMenuItem, type SettingsMenuItemProps } from '@/ui/settings';
import { PlayerPicture } from '../../rosters/player_picture';

interface StarterRowProps extends Pick<SettingsMenuItemProps, 'index' | 'onPress'> {
  player: Player;
}

export function StarterRow({ player, ...row }: StarterRowProps) {
  const positions = getPlayerPositionFullText(player.position, player.fantasy_positions);
  return (
    <SettingsMenuItem
      {...row}
      description={`${positions} - ${player.team || 'FA'}`}
      picture={<PlayerPicture player={player} sport="nba" width={40} />}
      title={getPlayerName(player)}
    />
  );
}
