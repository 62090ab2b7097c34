import { useAppSelector } from '@/core/store';
import { getStatKeyFromWagerType, type WagerType } from '@/rules/picks';
import { getRecentGameStatsForPlayer, getRecentPlayerStats } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';

const NUMBER_OF_GAMES = 5;
const SEASON_TYPES = ['regular', 'post'];

const useSeason = (sport: string) =>
  useAppSelector(({ sportInfo }) => sportInfo[sport]?.season ?? '');

/** What a line is about in the player's last games, as far as the store holds them. */
export function useRecentGames(sport: string, playerId: string, wagerType: WagerType | undefined) {
  const season = useSeason(sport);
  const statKey = getStatKeyFromWagerType(sport, wagerType) ?? '';
  const { games, statValues, average } = useAppSelector((state) =>
    getRecentGameStatsForPlayer(state, sport, playerId, season, statKey, NUMBER_OF_GAMES),
  );
  const isNewestFirst = (games[0]?.date ?? '') > (games.at(-1)?.date ?? '');
  return {
    games: isNewestFirst ? games.toReversed() : games,
    values: isNewestFirst ? statValues.toReversed() : statValues,
    average,
  };
}

export function useLoadRecentGames(sport: string, playerId: string) {
  const season = useSeason(sport);
  return useLoadWhenMissing(
    `recent games ${sport} ${playerId} ${season}`,
    (dispatch) =>
      dispatch(getRecentPlayerStats(playerId, sport, season, SEASON_TYPES, NUMBER_OF_GAMES)),
    !!season,
  );
}
