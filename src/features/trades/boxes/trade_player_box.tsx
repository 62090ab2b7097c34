import { useAppSelector } from '@/core/store';
import { getPlayerName, getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { getByeWeek } from '@/state/team';
import { toLegible, useAppTheme } from '@/ui/theme';
import { getPlayerColor, showPlayer } from '../trade_player';
import { type BoxProps, TradeBox } from './trade_box';

export function TradePlayerBox({ player, ...box }: BoxProps & { player: Player }) {
  const { white } = useAppTheme();
  const { position, team } = player;
  const bye = useAppSelector((state) => {
    const league = state.league.leaguesMap[box.leagueId];
    return getByeWeek(state, league?.sport, league?.season, team);
  });
  const color = getPlayerColor(player);
  return (
    <TradeBox
      {...box}
      fill={toLegible(color, white)}
      lines={[
        [position, team].filter(Boolean).join(' - ') + (bye ? `(${bye})` : ''),
        getShortName(player),
      ]}
      name={getPlayerName(player)}
      onOpen={() => showPlayer(box.leagueId, player)}
      outline={color}
      subject={{ type: 'player', player }}
    />
  );
}
