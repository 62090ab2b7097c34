/*
 * Words and colours a player for the general trade box, adding the bye week from the store. The
 * component is memoized by deep comparison, so a column can redraw without redrawing boxes whose
 * player and choice are equal.
 */
import isDeepEqual from 'fast-deep-equal';
import { memo } from 'react';
import { useAppSelector } from '@/core/store';
import { getPlayerName, getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { getByeWeek } from '@/state/team';
import { blendColors, toLegible, useAppTheme } from '@/ui/theme';
import { getPlayerColor, showPlayer } from '../trade_player';
import { type BoxProps, TradeBox } from './trade_box';

function PlayerBox({ player, ...box }: BoxProps & { player: Player }) {
  const { white, backgroundBase } = useAppTheme();
  const { position, team } = player;
  // The bye depends on the league's sport and season as well as the player's team, so the league
  // is looked up first.
  const bye = useAppSelector((state) => {
    const league = state.league.leaguesMap[box.leagueId];
    return getByeWeek(state, league?.sport, league?.season, team);
  });
  const color = getPlayerColor(player);
  // A position "RB", team "KC" and bye 10 give "RB - KC(10)"; a missing team drops the dash too.
  // The blended fill is adjusted against white for the text, while the outline keeps the player's
  // plain colour.
  return (
    <TradeBox
      {...box}
      fill={toLegible(blendColors(backgroundBase, color, 0.7), white)}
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

export const TradePlayerBox = memo(PlayerBox, isDeepEqual);
