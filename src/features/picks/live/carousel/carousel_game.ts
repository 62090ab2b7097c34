import { createContext, use } from 'react';
import { StatService } from '@/core/services';
import { useAppSelector } from '@/core/store';
import {
  getFlattenedLineGroupInfo,
  getLineSortWagerType,
  getStatKeyFromWagerType,
  getUniqueIdForLineGroup,
  type InGameLineGroupsMap,
  type LineGroup,
  sortLinesForPlayer,
} from '@/rules/picks';
import { getCachedUserLocation } from '@/state/location';
import { getLatestScoreSelector } from '@/state/score';
import { listLiveLines } from '../../lines/line_views';
import { PicksService } from '../../lines/picks_service';

interface Carousel {
  sport: string;
  /** The one game whose players are shown; without it, each player's next one. */
  gameId?: string;
  /** The lines of the game while it is played. */
  inGameLineGroups?: InGameLineGroupsMap;
}

const Context = createContext<Carousel>({ sport: '' });

export const CarouselProvider = Context;
export const useCarousel = () => use(Context);

export const useCarouselScore = (sport: string, gameId = '') =>
  useAppSelector((state) => getLatestScoreSelector(state, { sport, gameId }));

const { useAvailablePromoLinesForPlayer, usePreGameLineGroupsForPlayer } = PicksService.Hooks;

const NO_LINES: readonly LineGroup[] = [];
const NONE_CHOSEN = {};

/** A player's lines as they are offered now, on better terms where the user has them. */
export function useCarouselLines(playerId: string) {
  const { sport, inGameLineGroups, ...carousel } = useCarousel();
  const location = useAppSelector(getCachedUserLocation);
  const position = useAppSelector(
    ({ player }) => player.playerInfoMap[sport]?.[playerId]?.position ?? undefined,
  );
  const ahead = usePreGameLineGroupsForPlayer(sport, playerId);
  const { data: promoted } = useAvailablePromoLinesForPlayer(sport, playerId);
  // Lines come in the order of their games: of a player's several, the next one counts.
  const gameId = carousel.gameId ?? ahead.data?.[0]?.game_id;
  const offered = inGameLineGroups
    ? listLiveLines(inGameLineGroups, playerId)
    : (ahead.data ?? NO_LINES)
        .filter((group) => group.game_id === gameId)
        .map((group) => promoted[getUniqueIdForLineGroup(group)] ?? group);
  return {
    gameId,
    lines: sortLinesForPlayer(
      offered,
      NONE_CHOSEN,
      location,
      getLineSortWagerType(sport, position),
    ),
    isLoading: !inGameLineGroups && ahead.isLoading,
  };
}

/** What the player has reached of a line in a running game; nothing at any other time. */
export function useCurrentStat(group: LineGroup): string | undefined {
  const { sport, season, season_type: seasonType, game_id: gameId } = group;
  const { subjectId, wagerType } = getFlattenedLineGroupInfo(group);
  const isRunning = useCarouselScore(sport, gameId)?.status === 'in_game';
  const { data } = StatService.Hooks.useStatsByGameId(sport, 'stats', seasonType, season, gameId, {
    enabled: isRunning && !!wagerType,
  });
  if (!isRunning || !wagerType) return undefined;
  const line = data?.data.find(({ player_id }) => player_id === subjectId);
  if (!line) return '-';
  return String(line.stats[getStatKeyFromWagerType(sport, wagerType) ?? ''] || 0);
}
