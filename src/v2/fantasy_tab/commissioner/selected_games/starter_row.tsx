import { getPlayerName, getPlayerPositionFullText } from '@/rules/players';
import type { Player } from '@/state/player';
import { PlayerPicture } from '../../rosters/player_picture';
import { ToolRow, type ToolRowProps } from '../tool_row';

interface StarterRowProps extends Pick<ToolRowProps, 'index' | 'onPress'> {
  player: Player;
}

export function StarterRow({ player, ...row }: StarterRowProps) {
  const positions = getPlayerPositionFullText(player.position, player.fantasy_positions);
  return (
    <ToolRow
      {...row}
      description={`${positions} - ${player.team || 'FA'}`}
      picture={<PlayerPicture player={player} sport="nba" width={40} />}
      title={getPlayerName(player)}
    />
  );
}
