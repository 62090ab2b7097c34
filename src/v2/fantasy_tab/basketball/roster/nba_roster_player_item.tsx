/*
 * Renders one slot of a basketball roster: the general roster row with the game that counts, and
 * the player's week strip beneath it. usePlayerGames gives the week's view, from which
 * findRosterGame takes the game to report in the row. The strip reads the same hook for itself, so
 * both work from the same leagueId, rosterId, week and player. An empty slot falls back to the
 * plain row.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { findRosterGame } from '@/rules/basketball/shown_game';
import { hasStarted } from '@/rules/games';
import { isStartingSlot } from '@/rules/league';
import { getPlayerName, getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { useAppWindowDimensions } from '@/ui/hooks';
import { RosterListItem, type RosterListItemProps } from '../../rosters/roster_list_item';
import { NbaGameStatusText } from '../nba_game_status_text';
import { NbaPlayerGameStatText } from '../nba_player_game_stat_text';
import { SPORT, usePlayerGames } from '../use_player_games';
import { NbaPlayerWeekGames } from './nba_player_week_games';

/** A name may have one letter for so many points of the page's width. */
const WIDTH_A_LETTER = 30;

/** One place of a basketball team: its player with the game that counts, over his week. */
export const NbaRosterPlayerItem = memo(function NbaRosterPlayerItem(props: RosterListItemProps) {
  const { player } = props.item;
  return player ? <FilledItem {...props} player={player} /> : <RosterListItem {...props} />;
});

/**
 * A component of its own so that its hooks run only when there is a player, without a conditional
 * hook in the parent.
 */
function FilledItem({ player, ...props }: RosterListItemProps & { player: Player }) {
  const { leagueId, rosterId, week } = props;
  const { player_id: playerId, first_name, last_name } = player;
  const view = usePlayerGames({ leagueId, rosterId, week, player });
  const { season } = view;
  // If the sport's info is not loaded, Number(undefined) is NaN, the comparison is false and the
  // season counts as current.
  const isForNextSeason = useAppSelector(
    ({ sportInfo }) => Number(season) > Number(sportInfo[SPORT]?.season),
  );
  const { width } = useAppWindowDimensions();
  // On a page 390 wide the limit is 13 letters, so a 14-letter name is shortened. The two names
  // are joined without a space, which is therefore not counted.
  const isNameLong = `${first_name}${last_name}`.length > width / WIDTH_A_LETTER;
  const isStarter = isStartingSlot(props.item.slotPosition);
  const { game, isTold } = findRosterGame(view);

  // The status needs a game with a known status that isTold allows, in a season that is not still
  // ahead; the statistics join it once the game has started. Otherwise this is a falsy value and
  // the row gets no lines.
  const lines = game?.status && isTold && !isForNextSeason && (
    <>
      <NbaGameStatusText gameId={game.gameId} season={season} team={game.team} week={week} />
      {hasStarted(game) && (
        <NbaPlayerGameStatText
          leagueId={leagueId}
          playerId={playerId}
          season={season}
          game={game}
        />
      )}
    </>
  );
  // The key on the strip remounts it for another week or player, which drops a lock question left
  // open for the former one. Only a starter may have his game changed, and only where the lineup
  // may be updated.
  return (
    <View>
      <RosterListItem
        {...props}
        countedGame={{ gameId: game?.gameId, hasStarted: hasStarted(game), lines }}
        isDisableDailyDraftStats
        name={isNameLong ? getShortName(player) : getPlayerName(player)}
      />
      <NbaPlayerWeekGames
        leagueId={leagueId}
        rosterId={rosterId}
        week={week}
        player={player}
        isStarter={isStarter}
        enableDynamicProj
        isAllowSelect={isStarter && props.isAllowUpdateLineup}
        isRenderTodayMarker={isStarter}
        key={`${week}/${playerId}`}
      />
    </View>
  );
}
