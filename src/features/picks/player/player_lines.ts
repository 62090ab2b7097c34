import { useAppSelector } from '@/core/store';
import {
  getFlattenedLineGroupInfo,
  getLineSortWagerType,
  getUniqueIdForLineGroup,
  type LineGroup,
  sortLinesForPlayer,
} from '@/rules/picks';
import { getPickPercentageKey, pickPercentageForLineByGame } from '@/state/dfs';
import { getCachedUserLocation } from '@/state/location';
import { useLoadWhenMissing } from '@/ui/hooks';
import { useLiveLinesOfPlayer } from '../lines/line_views';
import { PicksService } from '../lines/picks_service';

const { useAvailablePromoLinesForPlayer, usePreGameLineGroupsForPlayer } = PicksService.Hooks;

const NO_LINES: readonly LineGroup[] = [];
const NONE_CHOSEN = {};

interface PlayerInGames {
  sport: string;
  playerId: string;
  /** Of several games, the first with lines counts. */
  gameIds?: readonly string[];
  /** A game that is being played: its own lines, in place of those of coming games. */
  liveGameId?: string;
}

/** What a player can be picked on in his next game, on better terms where the user has them. */
export function usePlayerLines({ sport, playerId, gameIds, liveGameId }: PlayerInGames) {
  const place = useAppSelector(getCachedUserLocation);
  const position = useAppSelector(
    ({ player }) => player.playerInfoMap[sport]?.[playerId]?.position ?? undefined,
  );
  const ahead = usePreGameLineGroupsForPlayer(sport, playerId);
  const live = useLiveLinesOfPlayer(sport, playerId, liveGameId);
  const source = liveGameId ? live : ahead;
  const { data: promoted } = useAvailablePromoLinesForPlayer(sport, playerId);
  const wanted = (source.data ?? NO_LINES).filter(
    ({ game_id }) => !gameIds?.length || gameIds.includes(game_id),
  );
  const gameId = wanted[0]?.game_id;
  const offered = wanted
    .filter((group) => group.game_id === gameId)
    .map((group) => promoted[getUniqueIdForLineGroup(group)] ?? group);
  return {
    gameId,
    lines: sortLinesForPlayer(offered, NONE_CHOSEN, place, getLineSortWagerType(sport, position)),
    isLoading: source.isLoading,
    hasFailed: source.isError && !source.data,
    retry: () => void source.refetch(),
  };
}

type PlayerLine = Record<
  'sport' | 'season' | 'seasonType' | 'gameId' | 'subjectId' | 'wagerType',
  string
> & { subjectType?: string };

/** The names of a line under which its shares are filed. */
export function nameLine(group: LineGroup): PlayerLine {
  const { subjectId = '', wagerType = '', subjectType } = getFlattenedLineGroupInfo(group);
  const { sport, season, season_type: seasonType, game_id: gameId } = group;
  return { sport, season, seasonType, gameId, subjectId, subjectType, wagerType };
}

/** One side may be missing; without both, users are taken to be undecided. */
export function fillShares({ over = 0, under = 0 }: { over?: number; under?: number } = {}) {
  if (!over && !under) return { over: 50, under: 50 };
  return { over: over || 100 - under, under: under || 100 - over };
}

/** How users have split over a line, in percent; nothing while that isn't known. */
export function usePickShares(line: PlayerLine) {
  const held = useAppSelector(
    ({ dfs }) => dfs.pickPercentageForLineInGame[getPickPercentageKey(line)],
  );
  const { sport, season, seasonType, gameId } = line;
  const { loading, hasFailed } = useLoadWhenMissing(
    `pick shares ${sport} ${season} ${gameId}`,
    (dispatch) => dispatch(pickPercentageForLineByGame({ sport, season, seasonType, gameId })),
    !held && !!gameId,
  );
  return loading || hasFailed ? undefined : fillShares(held?.pick_percentage);
}
