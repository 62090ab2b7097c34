import { useState } from 'react';
import { weakMapMemoize } from 'reselect';
import { useAppSelector } from '@/core/store';
import { getGameStart } from '@/rules/games';
import {
  findOption,
  getFlattenedLineGroupInfo,
  getSquadSports,
  getStatKeyFromWagerType,
  getUniqueIdForLineGroup,
  type InGameLineGroupsMap,
  isLineGroupDisabledInArea,
  isPromoLine,
  type LineGroup,
  type LineOption,
  type LinePromotion,
  type MyPromoLinesMap,
  type PickOutcome,
  type SportLines,
  type WagerType,
} from '@/rules/picks';
import { getIsLocationBlocked } from '@/state/dfs';
import { getCachedUserLocation } from '@/state/location';
import type { ById } from '@/utils/records';
import { sameList } from '@/utils/selectors';
import { getServerTime } from '@/utils/server_time';
import {
  type PromotedLinesConfig,
  readActivePromoLines,
  useActivePromoLines,
  useInGameLineGroupsForGame,
  useInGameLineGroupsForGames,
  useLinesForSport,
  useLinesForSports,
  useMyPromoLinesMap,
  withData,
} from './line_queries';

type GroupsByKey = ById<LineGroup>;

/** Shared, so that views which compare by reference see no change. */
const NO_GROUPS: GroupsByKey = {};
const NO_PROMOTIONS: ById<LinePromotion> = {};
const NOTHING: readonly never[] = [];

type Lines = { data: SportLines };

const selectGroups = ({ data }: Lines) => data.lineGroupsMap;
const selectKeysByPlayer = ({ data }: Lines) => data.lineGroupsByPlayerIdMap;

/** All lines of a sport. It changes with every update, so only lists read it; cards read a player's. */
export const useLineGroupsMapForSport = (sport: string | undefined) =>
  useLinesForSport({ sport, queryConfig: { select: selectGroups } });

export const useLineGroupsByPlayerIdMapForSport = (sport: string | undefined) =>
  useLinesForSport({ sport, queryConfig: { select: selectKeysByPlayer } });

const fileBySport = weakMapMemoize((...maps: GroupsByKey[]): ById<GroupsByKey> => {
  const bySport: Record<string, GroupsByKey> = {};
  for (const groups of maps) {
    // The first one tells whose they are.
    for (const key in groups) {
      bySport[groups[key].sport] = groups;
      break;
    }
  }
  return bySport;
});

/** Sport → its lines, where it has any. */
export function useLineGroupsMapForSports(
  sports: readonly string[],
  queryConfig?: Parameters<typeof useLinesForSports>[0]['queryConfig'],
) {
  const results = useLinesForSports({ sports, queryConfig });
  return {
    results,
    data: fileBySport(...results.flatMap(({ data }) => (data ? [data.data.lineGroupsMap] : []))),
  };
}

const filePromotedLines = weakMapMemoize((lines: readonly LineGroup[]): ById<GroupsByKey> => {
  const bySport: Record<string, Record<string, LineGroup>> = {};
  for (const group of lines.filter(isPromoLine)) {
    bySport[group.sport] ??= {};
    bySport[group.sport][getUniqueIdForLineGroup(group)] = group;
  }
  return bySport;
});

/** Sport → line-group key → the line on better terms. */
export const usePromoLineGroupsMap = (queryConfig?: PromotedLinesConfig) =>
  useActivePromoLines({ ...queryConfig, select: filePromotedLines });

export const usePromoLineGroupsMapForSport = (sport: string) =>
  useActivePromoLines({ select: (lines) => filePromotedLines(lines)[sport] ?? NO_GROUPS });

export const useMyPromoLinesMapForSport = (sport: string) =>
  useMyPromoLinesMap({ select: (promotions) => promotions[sport] ?? NO_PROMOTIONS });

const findPair = weakMapMemoize((lines: readonly LineGroup[], key: string) => {
  const copies = lines.filter((group) => getUniqueIdForLineGroup(group) === key);
  return {
    promo: copies.find(isPromoLine),
    original: copies.find((group) => !isPromoLine(group)),
  };
});

/** A line on better terms, and the same one on the usual terms. */
export const usePromoLineGroup = (_sport: string, key: string) =>
  useActivePromoLines({ select: (lines) => findPair(lines, key) });

interface OfferedLines {
  lineGroups: readonly LineGroup[];
  gameIdsBySportMap: ById<readonly string[]>;
}

const isForNewUsers = ({ eligible_targets: targets }: LinePromotion) =>
  !!targets?.includes('new_users');

const listPromotedLines = weakMapMemoize(
  (copies: ById<GroupsByKey>, promotions: MyPromoLinesMap): readonly LineGroup[] => {
    const promoted = Object.entries(promotions).flatMap(([sport, ofSport]) =>
      Object.entries(ofSport).flatMap(([key, promotion]) => {
        const group = copies[sport]?.[key];
        return group?.game_status === 'pre_game' ? { group, promotion } : [];
      }),
    );
    const compareAges = (one: LineGroup, other: LineGroup) => {
      const [first = 0, second = 0] = [one.updated_at, other.updated_at];
      return first === second ? 0 : first > second ? -1 : 1;
    };
    promoted.sort(
      (one, other) =>
        Number(isForNewUsers(other.promotion)) - Number(isForNewUsers(one.promotion)) ||
        compareAges(one.group, other.group),
    );
    return promoted.map(({ group }) => group);
  },
);

const offer = weakMapMemoize((lineGroups: readonly LineGroup[]): OfferedLines => {
  const gameIds: Record<string, string[]> = {};
  for (const { sport, game_id } of lineGroups) {
    gameIds[sport] ??= [];
    if (!gameIds[sport].includes(game_id)) gameIds[sport].push(game_id);
  }
  return { lineGroups, gameIdsBySportMap: gameIds };
});

const NO_COPIES: ById<GroupsByKey> = {};
const NO_PROMOTION_MAP: MyPromoLinesMap = {};

/** The lines on better terms that the user can still take, where he is. */
export function useSortedActivePromoLinesData() {
  const lines = usePromoLineGroupsMap();
  const promotions = useMyPromoLinesMap();
  const { data = NO_PROMOTION_MAP, isLoading } = promotions;
  const promoted = listPromotedLines(lines.data ?? NO_COPIES, data);
  const ahead = useAppSelector((state) => {
    const place = getCachedUserLocation(state);
    // Until it is known where the user is, he may play everywhere.
    if (place.country && getIsLocationBlocked(state)) return NOTHING;
    const { scoresForDfs: scores } = state.dfs;
    const hasScores = Object.keys(scores).length > 0;
    const isAhead = ({ sport, game_id }: LineGroup) => {
      const game = scores[sport]?.[game_id];
      // Without a connection, a game stays ahead in the scores when its time has come.
      return game ? game.status === 'pre_game' && getGameStart(game) > getServerTime() : !hasScores;
    };
    return sameList(
      promoted.filter((group) => isAhead(group) && !isLineGroupDisabledInArea(group, place)),
    );
  });
  // Without the promotions there is no telling yet whether any line is offered.
  const source = isLoading ? promotions : lines;
  return withData(source, offer(ahead));
}

const listPromotedIds = weakMapMemoize(
  (lines: readonly LineGroup[]): Readonly<Record<string, true>> =>
    Object.fromEntries(
      lines
        .filter(isPromoLine)
        .flatMap(({ options }) =>
          options.flatMap(({ line_id }) => (line_id ? [[line_id, true]] : [])),
        ),
    ),
);

/** Tells the lines on better terms by their ids. */
export const usePromoLineIdMap = (queryConfig?: PromotedLinesConfig) =>
  useActivePromoLines({ ...queryConfig, select: listPromotedIds });

const NO_LINES: readonly LineGroup[] = [];

/** The same as far as they are known, for code that is not inside a view. */
export const readPromoLineIds = () => listPromotedIds(readActivePromoLines() ?? NO_LINES);

const findPromotedOf = weakMapMemoize(
  (copies: GroupsByKey, promotions: ById<LinePromotion>, playerId: string): GroupsByKey => {
    const entries = Object.entries(copies).filter(
      ([key, { options }]) => promotions[key] && options[0]?.subject_id === playerId,
    );
    return entries.length > 0 ? Object.fromEntries(entries) : NO_GROUPS;
  },
);

export function useAvailablePromoLinesForPlayer(sport: string, playerId: string) {
  const copies = usePromoLineGroupsMapForSport(sport);
  const { data: promotions = NO_PROMOTIONS } = useMyPromoLinesMapForSport(sport);
  return withData(copies, findPromotedOf(copies.data ?? NO_GROUPS, promotions, playerId));
}

/** A player's open lines. Updates of other players' lines don't draw the caller again. */
export const usePreGameLineGroupsForPlayer = (
  sport: string,
  playerId: string,
  wagerType?: WagerType,
) =>
  useLinesForSport({
    sport,
    queryConfig: {
      select: ({ data: { lineGroupsMap, lineGroupsByPlayerIdMap } }: Lines) =>
        sameList(
          (lineGroupsByPlayerIdMap[playerId] ?? NOTHING)
            .flatMap((key) => lineGroupsMap[key] ?? [])
            .filter(
              (group) =>
                group.status !== 'closed' &&
                (!wagerType || getFlattenedLineGroupInfo(group).wagerType === wagerType),
            ),
        ),
    },
  });

/** The game under the names of the sport's present season. */
const useGameName = (sport: string, gameId: string) => {
  const season = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season ?? '');
  const seasonType = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season_type ?? '');
  return { sport, season, seasonType, gameId };
};

/** A player's open lines in a game while it is played. */
export const listLiveLines = weakMapMemoize(
  (groups: GroupsByKey, playerId: string): readonly LineGroup[] =>
    sameList(
      Object.values(groups).filter(
        (group) =>
          group.status !== 'closed' && getFlattenedLineGroupInfo(group).subjectId === playerId,
      ),
    ),
);

/** The same, loaded; without a game, none. */
export const useLiveLinesOfPlayer = (sport: string, playerId: string, gameId = '') =>
  useInGameLineGroupsForGame({
    ...useGameName(sport, gameId),
    queryConfig: { enabled: true, select: (groups) => listLiveLines(groups, playerId) },
  });

const listWagerTypes = weakMapMemoize(
  (groups: GroupsByKey, playerId: string): readonly WagerType[] =>
    Object.values(groups).flatMap((group) => {
      const { subjectId, wagerType } = getFlattenedLineGroupInfo(group);
      return subjectId === playerId && wagerType ? wagerType : [];
    }),
);

/** What a player can be picked on in a game, in the game's own lines once it has begun. */
export function useAvailableWagerTypesForPlayer(sport: string, playerId: string, gameId: string) {
  const isLive = useAppSelector(
    ({ dfs }) => dfs.scoresForDfs[sport]?.[gameId]?.status === 'in_game',
  );
  const live = useInGameLineGroupsForGame({
    ...useGameName(sport, gameId),
    queryConfig: { select: (groups) => listWagerTypes(groups, playerId) },
  });
  const ahead = useLinesForSport({
    sport,
    queryConfig: {
      select: ({ data: { lineGroupsMap, lineGroupsByPlayerIdMap } }: Lines) =>
        listTypesOf(
          sameList(
            (lineGroupsByPlayerIdMap[playerId] ?? []).flatMap((key) => lineGroupsMap[key] ?? []),
          ),
        ),
    },
  });
  const source = isLive ? live : ahead;
  return withData(source, source.data ?? NOTHING);
}

const listTypesOf = weakMapMemoize((groups: readonly LineGroup[]): readonly WagerType[] =>
  groups.flatMap((group) => getFlattenedLineGroupInfo(group).wagerType ?? []),
);

/** The group itself, or the copy on better terms that the user holds a promotion on. */
export const swapPromoted = (
  key: string,
  group: LineGroup,
  copies: GroupsByKey,
  promotions: ById<LinePromotion>,
): LineGroup => (promotions[key] && copies[key]) || group;

const fileByGame = weakMapMemoize(
  (
    groups: GroupsByKey,
    copies: GroupsByKey,
    promotions: ById<LinePromotion>,
  ): ById<readonly LineGroup[]> => {
    const byGame: Record<string, LineGroup[]> = {};
    for (const key in groups) {
      const group = groups[key];
      if (!group || group.status === 'closed') continue;
      byGame[group.game_id] ??= [];
      byGame[group.game_id].push(swapPromoted(key, group, copies, promotions));
    }
    // A game in which nothing has moved keeps its list.
    return Object.fromEntries(
      Object.entries(byGame).map(([gameId, ofGame]) => [gameId, sameList(ofGame)]),
    );
  },
);

/** A sport's promoted copies and the user's promotions, by line-group key. */
export function usePromotionsOf(sport: string) {
  const { data: copies = NO_GROUPS } = usePromoLineGroupsMapForSport(sport);
  const { data: promotions = NO_PROMOTIONS } = useMyPromoLinesMapForSport(sport);
  return { copies, promotions };
}

/** Game id → its open lines. */
export function useLineGroupsByGameIdMap(sport: string) {
  const { copies, promotions } = usePromotionsOf(sport);
  const lines = useLinesForSport({
    sport,
    queryConfig: {
      select: ({ data }: Lines) => fileByGame(data.lineGroupsMap, copies, promotions),
    },
  });
  return lines;
}

/** The open lines of one game; those of others don't draw the caller again. */
export function useLineGroupsByGameId(sport: string, gameId: string) {
  const { copies, promotions } = usePromotionsOf(sport);
  return useLinesForSport({
    sport,
    queryConfig: {
      select: ({ data }: Lines): readonly LineGroup[] =>
        fileByGame(data.lineGroupsMap, copies, promotions)[gameId] ?? NOTHING,
    },
  });
}

const projectStats = weakMapMemoize(
  (groups: readonly LineGroup[], sport: string, playerId: string): ById<number> => {
    const projected: Record<string, number> = {};
    for (const { options } of groups) {
      const { subject_type, subject_id, wager_type, outcome_value }: Partial<LineOption> =
        options[0] ?? {};
      const stat = getStatKeyFromWagerType(sport, wager_type);
      if (subject_type === 'player' && playerId && subject_id === playerId && stat) {
        projected[stat] = outcome_value ?? 0;
      }
    }
    return projected;
  },
);

/** Statistic → what the lines expect of a player in a game. */
export function useLineProjectedStatsForGameIdAndPlayerId(
  sport: string,
  gameId: string,
  playerId: string,
) {
  const lines = useLineGroupsByGameId(sport, gameId);
  return withData(lines, projectStats(lines.data ?? NOTHING, sport, playerId));
}

/** A pick that a link names. */
export interface LinkedPick {
  sport: string;
  playerId: string;
  wagerType: WagerType;
  outcome: string;
}

const GONE = 'Some picks from this entry are no longer available';

/** A copied entry, or a team's eight, may hold what the board won't combine: all come along. */
function findLinked(picks: readonly LinkedPick[], sports: ById<SportLines>) {
  const lineGroupsMap: Record<string, LineGroup> = {};
  const lineIdsMap: Record<string, string> = {};
  let isAnyGone = false;
  for (const { sport, playerId, wagerType, outcome } of picks) {
    const lines = sports[sport];
    const key = lines?.lineGroupsByPlayerIdMap[playerId]?.find(
      (one) => lines.lineGroupsMap[one]?.wager_type === wagerType,
    );
    const lineId = key && findOption(lines.lineGroupsMap[key], outcome as PickOutcome)?.line_id;
    if (!lineId) {
      isAnyGone = true;
      continue;
    }
    lineGroupsMap[key] = lines.lineGroupsMap[key];
    lineIdsMap[key] = lineId;
  }
  return { lineGroupsMap, lineIdsMap, warningMessage: isAnyGone ? GONE : '' };
}

const NOT_LOADED = { lineGroupsMap: {}, lineIdsMap: {}, warningMessage: '' };

/**
 * The lines that a shared entry names, as they stood when they had been loaded: what moves later
 * is for the slip to follow. Nothing is missing before then.
 */
export function useLinesFromDeepLinkData(
  picks: readonly LinkedPick[],
  queryConfig?: Parameters<typeof useLinesForSports>[0]['queryConfig'],
) {
  // A link comes from anywhere: only sports that exist are asked for.
  const sports = getSquadSports().filter((sport) => picks.some((pick) => pick.sport === sport));
  const results = useLinesForSports({ sports, queryConfig });
  // Live updates bring a few lines even where the sport's own have never come.
  const isReady = results.every(({ data, isFetching }) => data?.lastFetchedAt && !isFetching);
  // Callers may read the picks from an address anew each time.
  const link = JSON.stringify(picks);
  const [found, setFound] = useState<{ link: string; data: typeof NOT_LOADED }>();
  const isFound = found?.link === link;
  if (isReady && !isFound) {
    const loaded = results.flatMap(({ data }, index) => (data ? [[sports[index], data.data]] : []));
    setFound({ link, data: findLinked(picks, Object.fromEntries(loaded)) });
  }
  // Lines that are held and only failed to load anew will do, or are on their way.
  const hasFailed =
    !isFound &&
    results.some(({ data, isError, isFetching }) => isError && !isFetching && !data?.lastFetchedAt);
  return {
    isLoading: !isFound && !hasFailed,
    hasFailed,
    data: isFound ? found.data : NOT_LOADED,
  };
}

const pickLatest = (
  groups: readonly LineGroup[],
  live: InGameLineGroupsMap,
  sports: ById<GroupsByKey>,
  copies: ById<GroupsByKey>,
  promotions: MyPromoLinesMap,
) =>
  groups.map((group) => {
    const key = getUniqueIdForLineGroup(group);
    const promoted = promotions[group.sport]?.[key] && copies[group.sport]?.[key];
    return live[key] ?? (promoted || sports[group.sport]?.[key]);
  });

const fileByKey = weakMapMemoize(
  (groups: readonly LineGroup[]): GroupsByKey =>
    groups.length === 0
      ? NO_GROUPS
      : Object.fromEntries(groups.map((group) => [getUniqueIdForLineGroup(group), group])),
);

/** The groups as they stand now, by key. One that is gone is left out. */
export function useLatestLineGroupsMapForLineGroups(groups: readonly LineGroup[]) {
  const sports = [...new Set(groups.map(({ sport }) => sport))];
  const { results, data: bySport } = useLineGroupsMapForSports(sports);
  const { data: copies = NO_COPIES } = usePromoLineGroupsMap();
  const { data: promotions = NO_PROMOTION_MAP } = useMyPromoLinesMap();
  const games = new Map(
    groups.map(({ sport, season, season_type, game_id }) => [
      `${sport} ${game_id}`,
      { sport, season, seasonType: season_type, gameId: game_id },
    ]),
  );
  const { data: live, progress } = useInGameLineGroupsForGames([...games.values()]);
  const latest = pickLatest(groups, live, bySport, copies, promotions);
  return {
    results,
    liveProgress: progress,
    data: fileByKey(sameList(latest.filter((group): group is LineGroup => !!group))),
  };
}
