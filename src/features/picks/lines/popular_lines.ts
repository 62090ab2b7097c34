/*
 * Ranks players and lines by how often users have picked them, and builds on that the player
 * lists, a bundle for the user's own team and the highlighted line of a player or roster. The
 * lines come from the sport's single query through select functions, while place, rosters and
 * scores come from the store. A highlight joins pick percentages to line groups, drops lines that
 * cannot be played, then chooses one. Memoized functions and keepSameItems keep unchanged records
 * identical, so inputs must be replaced, not altered in place.
 */
import { weakMapMemoize } from 'reselect';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { CALLED_OFF } from '@/rules/games';
import {
  getFlattenedLineGroupInfo,
  getShortLabelFromWagerType,
  getUniqueIdForLineGroup,
  getWagerRankForPosition,
  isLineGroupDisabledInArea,
  LIMITS,
  type LineGroup,
  type LinePickPercentage,
  type LinePromotion,
  type PickPercentagesMap,
  type PlaceOfPlay,
  type SportLines,
  type WagerType,
} from '@/rules/picks';
import { getOwnRoster } from '@/state/league';
import { getCachedUserLocation } from '@/state/location';
import { getLatestScoreSelector } from '@/state/score';
import { sumBy } from '@/utils/numbers';
import type { ById } from '@/utils/records';
import { StringBuilder } from '@/utils/string_builder';
import { keepSameItems } from './keep_items';
import {
  type SharesInput,
  useLinesForSport,
  usePickPercentagesForSport,
  withData,
} from './line_queries';
import { swapPromoted, usePromotionsOf } from './line_views';

type GroupsByKey = ById<LineGroup>;
type Lines = { data: SportLines };

const NOTHING: readonly never[] = [];

/**
 * Any spelling of "all" means no filter, just as a missing wager type does.
 */
const readFilter = (wagerType?: WagerType) =>
  wagerType && wagerType.toLowerCase() !== 'all' ? wagerType : undefined;

/**
 * Memoized on the identity of its arguments, so the two hooks for popular players share one sort
 * while lines, copies and promotions stay the same.
 */
const sortByPopularity = weakMapMemoize(
  (
    { lineGroupsMap: groups, lineGroupsByPlayerIdMap: keysByPlayer }: SportLines,
    copies: GroupsByKey,
    promotions: ById<LinePromotion>,
    filter: WagerType | undefined,
  ): readonly string[] => {
    const getScore = (keys: readonly string[]) => {
      // Without a filter a player's score is the total of picks over all his lines, each taken in
      // its promoted form where one applies.
      if (!filter) {
        return sumBy(keys, (key) => {
          const group = groups[key] && swapPromoted(key, groups[key], copies, promotions);
          return group?.pick_stats?.counts?.total;
        });
      }
      // A promoted copy decides the wager type before the usual group does; a key with neither is
      // read as an empty group and does not match.
      const wanted = keys.find(
        (key) => getFlattenedLineGroupInfo(copies[key] ?? groups[key] ?? {}).wagerType === filter,
      );
      // The added 1 sets a player with an unpopular line of this type above one who has none:
      // popularity 0 gives 1, popularity 0.4 gives 1.4, no such line gives 0. Those at 0 stay in
      // the list, at its end.
      return wanted ? 1 + (groups[wanted]?.pick_stats?.popularity ?? 0) : 0;
    };
    // The sort is stable, so players with equal scores keep the order of the record.
    return Object.entries(keysByPlayer)
      .map(([playerId, keys]) => ({ playerId, score: getScore(keys) }))
      .sort((one, other) => other.score - one.score)
      .map(({ playerId }) => playerId);
  },
);

/** The players with lines, those first whom most have picked. */
export function useSortedPopularPlayerIds(sport: string, wagerType?: WagerType) {
  const { copies, promotions } = usePromotionsOf(sport);
  return useLinesForSport({
    sport,
    queryConfig: {
      select: ({ data }: Lines) =>
        sortByPopularity(data, copies, promotions, readFilter(wagerType)),
      structuralSharing: keepSameItems,
    },
  });
}

export interface PlayerLineGroups {
  playerId: string;
  /** One for each of his lines; empty where it is closed or of another kind. */
  lineGroups: readonly (LineGroup | undefined)[];
}

/** The same record as long as none of the player's own lines changes. */
const toEntry = weakMapMemoize(
  (playerId: string, ...lineGroups: (LineGroup | undefined)[]): PlayerLineGroups => ({
    playerId,
    lineGroups,
  }),
);

export function useSortedPopularPlayerIdsWithLineGroups(sport: string, wagerType?: WagerType) {
  const { copies, promotions } = usePromotionsOf(sport);
  return useLinesForSport({
    sport,
    queryConfig: {
      select: ({ data }: Lines): readonly PlayerLineGroups[] => {
        // Decides which lines are shown. A hidden one leaves an empty slot instead of being
        // dropped, so the slots still match the player's keys one by one.
        const isShown = (group?: LineGroup) =>
          !!group &&
          group.status !== 'closed' &&
          (!wagerType || getFlattenedLineGroupInfo(group).wagerType === wagerType);
        // The groups are passed as separate arguments because the memo compares each by identity.
        // A single array would be new on every run, and the same entry could never be found again.
        return sortByPopularity(data, copies, promotions, readFilter(wagerType)).map((playerId) =>
          toEntry(
            playerId,
            ...data.lineGroupsByPlayerIdMap[playerId].map((key) =>
              isShown(data.lineGroupsMap[key]) ? data.lineGroupsMap[key] : undefined,
            ),
          ),
        );
      },
      structuralSharing: keepSameItems,
    },
  });
}

/** What the players of a bundle are picked on. */
const BUNDLED: Partial<Record<string, WagerType>> = {
  QB: 'passing_yards',
  RB: 'rushing_yards',
  WR: 'receiving_yards',
  TE: 'receiving_yards',
};

/** A whole entry of the user's own football team: starters first, then the highest lines. */
export function useMyTeamBundleLines(sport: string, leagueId: string) {
  const place = useAppSelector(getCachedUserLocation);
  const roster = useAppSelector((state) => getOwnRoster(state, leagueId));
  return useLinesForSport({
    sport,
    queryConfig: {
      select: ({ data }: Lines): readonly LineGroup[] => {
        // Without a roster of his own in this league, or outside football, the bundle is empty.
        if (!roster || sport !== 'nfl') return NOTHING;
        const isStarter = (group: LineGroup) =>
          roster.starters?.includes(getFlattenedLineGroupInfo(group).subjectId ?? '') ?? false;
        // Used only between players of equal standing: a starter at 20.5 comes before a bench
        // player at 90.5, and of two starters the higher value goes first. A group without options
        // counts as 0.
        const getValue = ({ options }: LineGroup) => options[0]?.outcome_value ?? 0;
        // A player can be picked once: in the first of his games that is still ahead.
        const taken = new Set<string>();
        return Object.values(data.lineGroupsMap)
          .filter((group) => {
            const { subjectType, subjectId = '', wagerType } = getFlattenedLineGroupInfo(group);
            const player = roster.player_map?.[subjectId];
            const isWanted =
              player &&
              group.status !== 'closed' &&
              subjectType === 'player' &&
              roster.players?.includes(subjectId) &&
              BUNDLED[player.position ?? ''] === wagerType &&
              !isLineGroupDisabledInArea(group, place);
            // A player is marked as taken only by a line that passed every test above. One that is
            // closed or disabled in this area does not use up his place, and a later line can
            // still stand for him.
            if (!isWanted || taken.has(subjectId)) return false;
            taken.add(subjectId);
            return true;
          })
          .sort(
            (one, other) =>
              Number(isStarter(other)) - Number(isStarter(one)) || getValue(other) - getValue(one),
          )
          .slice(0, LIMITS.mostLegs);
      },
      structuralSharing: keepSameItems,
    },
  });
}

/**
 * The outer list has an entry per game, or a single one for the week; the inner one holds the
 * shares of that player's lines.
 */
type SharesOfPlayer = readonly (readonly LinePickPercentage[])[];

interface PlayersInput extends Omit<SharesInput, 'queryConfig'> {
  playerIds: readonly string[];
  gameIds?: readonly string[];
}

/** How users have split on the lines of these players: a list for each of their games. */
export function usePickPercentagesForPlayerIds({ playerIds, gameIds, ...period }: PlayersInput): {
  results: unknown;
  data: ById<SharesOfPlayer>;
} {
  const results = usePickPercentagesForSport(period);
  const { sport, season, seasonType, week } = period;
  const getKeys = (subjectId: string) => {
    const subject = { sport, season, seasonType, subjectType: 'player', subjectId };
    const { PickPercentagesByGameIdKey, PickPercentagesByWeekKey } = StringBuilder.QueryCache.Dfs;
    // With game ids there is one key per game, otherwise one key for the whole week. The keys must
    // be built just as those of the answers, or the lookup finds nothing.
    return gameIds
      ? gameIds.map((gameId) => PickPercentagesByGameIdKey({ ...subject, gameId }))
      : [PickPercentagesByWeekKey({ ...subject, week })];
  };
  // Answers that are still loading are left out, so the shares fill up as they arrive.
  const maps = results.flatMap(({ data }) => (data ? [data.data] : []));
  return {
    results,
    data: Object.fromEntries(playerIds.map((id) => [id, readShares(maps, getKeys(id))])),
  };
}

/** A game stands in the answer of its own day; where two name it, the later one holds. */
const readShares = (maps: readonly PickPercentagesMap[], keys: readonly string[]): SharesOfPlayer =>
  keys.flatMap((key) => {
    // A key that no answer holds is skipped, not left as a gap. For games a and b with shares only
    // for b, the list has one entry, and index 0 is b.
    const shares = maps.findLast((map) => map[key])?.[key];
    return shares ? [shares] : [];
  });

export interface HighlightedLine {
  isValid: boolean;
  lineGroup?: LineGroup;
  lineGroupPickPercentages?: LinePickPercentage;
  pickInfo: { value?: number; isOver?: boolean; percentage?: number; stat?: string };
}

/**
 * A single shared record, so that repeated renders without a highlight give the same object.
 */
const NOT_HIGHLIGHTED: HighlightedLine = { isValid: false, pickInfo: {} };

/**
 * The market alone is not enough, since a player can have the same market in several games.
 */
const findShare = (shares: readonly LinePickPercentage[] = [], group: LineGroup) =>
  shares.find(
    ({ market_type, game_id }) => market_type === group.market_type && game_id === group.game_id,
  );

/**
 * The same group and share give the same record again, which keeps a highlight stable across
 * renders.
 */
const highlight = weakMapMemoize(
  (group: LineGroup, share: LinePickPercentage | undefined): HighlightedLine => {
    const { over, under } = share?.pick_percentage ?? {};
    // Over wins a tie. With 62 over and 38 under the result is over at 62; with 40 and 60 it is
    // under at 60. If either number is missing, isOver is false and the percentage is whatever
    // under holds, possibly undefined.
    const isOver = over !== undefined && under !== undefined && over >= under;
    const { outcomeValue, wagerType } = getFlattenedLineGroupInfo(group);
    return {
      isValid: true,
      lineGroup: group,
      lineGroupPickPercentages: share,
      pickInfo: {
        value: group.options[0]?.outcome_value ?? outcomeValue,
        isOver,
        percentage: isOver ? over : under,
        stat: getShortLabelFromWagerType(group.sport, wagerType),
      },
    };
  },
);

/** Groups by their keys, in the order of the keys. */
export const useLineGroupsForKeys = (
  sport: string,
  keys: readonly string[],
  queryConfig?: { enabled?: boolean },
) =>
  useLinesForSport({
    sport,
    queryConfig: {
      ...queryConfig,
      // A key without a group leaves undefined in its place, so the result is as long as the keys.
      select: ({ data }: Lines): readonly (LineGroup | undefined)[] =>
        keys.map((key) => data.lineGroupsMap[key]),
      structuralSharing: keepSameItems,
    },
  });

/** Those that can be played. Where no board is open, nobody hears that a game called off has closed its lines. */
const useOpenGroups = (groups: readonly (LineGroup | undefined)[] = NOTHING) =>
  useAppSelectorShallowEqual((state) =>
    groups.flatMap((group) => {
      // Suspended and closed lines are dropped here, and so are empty slots.
      if (group?.status !== 'active') return [];
      const { sport, game_id: gameId } = group;
      const game = getLatestScoreSelector(state, { sport, gameId });
      // A game without a known score counts as open; only a status marked in CALLED_OFF takes its
      // lines away.
      return game && CALLED_OFF[game.status] ? [] : group;
    }),
  );

function pickMainLine(
  groups: readonly LineGroup[],
  position: string | undefined,
  place: PlaceOfPlay,
): LineGroup | undefined {
  // The lowest rank wins. An allowed line of rank 2 scores 2, an allowed one without a rank 100,
  // and a disabled one of rank 0 scores 1000. A disabled line is thus still chosen when the player
  // has nothing else.
  const getRank = (group: LineGroup) =>
    (isLineGroupDisabledInArea(group, place) ? 1000 : 0) +
    (getWagerRankForPosition(group.sport, position, group.options[0]?.wager_type ?? '') ?? 100);
  // Sorting works in place, so it runs on a copy of the caller's list. An empty list gives
  // undefined.
  const [first] = [...groups].sort((one, other) => getRank(one) - getRank(other));
  return first;
}

interface PeriodInput extends Omit<SharesInput, 'queryConfig'> {
  gameIds?: readonly string[];
}

/** The line that says most about a player, and what most users expect of it. */
export function useHighlightedLineForPlayer({
  playerId,
  position,
  ...period
}: PeriodInput & { playerId: string; position?: string }) {
  const place = useAppSelector(getCachedUserLocation);
  const { data } = usePickPercentagesForPlayerIds({ ...period, playerIds: [playerId] });
  // The first of a basketball player's games may be over: the line is one of a game ahead.
  const shares = data[playerId].flat();
  // The keys come from the shares, so only lines that users have picked on can be highlighted.
  // Without shares the query stays disabled.
  const lines = useLineGroupsForKeys(period.sport, shares.map(getUniqueIdForLineGroup), {
    enabled: shares.length > 0,
  });
  // Lines that cannot be played are removed before the choice; otherwise the best ranked one could
  // belong to a game called off and hide a line that is open.
  const group = pickMainLine(useOpenGroups(lines.data), position, place);
  return withData(lines, group ? highlight(group, findShare(shares, group)) : NOT_HIGHLIGHTED);
}

/** The line on a team's players that most have picked. */
export function useHighlightedLineForRoster({
  leagueId,
  rosterId,
  ...period
}: PeriodInput & { leagueId: string; rosterId: number }) {
  const place = useAppSelector(getCachedUserLocation);
  // An unknown league or roster gives the shared empty list, and with it no highlight.
  const players =
    useAppSelector(({ league }) => league.rostersInLeagueMap[leagueId]?.[rosterId]?.players) ??
    NOTHING;
  const { data: shares } = usePickPercentagesForPlayerIds({ ...period, playerIds: players });
  const lines = useLinesForSport({
    sport: period.sport,
    queryConfig: {
      // Starts from the lines of all the roster's players, unlike the hook for one player, which
      // starts from the shares.
      select: ({ data: { lineGroupsMap, lineGroupsByPlayerIdMap } }: Lines) =>
        players
          .flatMap((id) => lineGroupsByPlayerIdMap[id] ?? NOTHING)
          .map((key): LineGroup | undefined => lineGroupsMap[key]),
      structuralSharing: keepSameItems,
    },
  });
  const getPopularity = ({ pick_stats }: LineGroup) => pick_stats?.popularity ?? 0;
  // Lines disabled in this area are removed altogether here, whereas pickMainLine merely ranks
  // them last. Filtering also makes a new array, so the sort does not touch the selected one.
  const [group] = useOpenGroups(lines.data)
    .filter((one) => !isLineGroupDisabledInArea(one, place))
    .sort((one, other) => getPopularity(other) - getPopularity(one));
  const share =
    group && findShare(shares[getFlattenedLineGroupInfo(group).subjectId ?? '']?.[0], group);
  // Both are required: the most popular group without a share gives no highlight, and the query's
  // own state is passed on either way.
  return withData(lines, group && share ? highlight(group, share) : NOT_HIGHLIGHTED);
}
