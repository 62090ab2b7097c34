import { Keys } from './keys';
import * as lineQueries from './line_queries';
import * as lineViews from './line_views';
import * as popularLines from './popular_lines';
import { QueryGenerators } from './queries';
import {
  onGetLinesForFirstSportSuccess,
  onInGameLineGroupUpdates,
  onLineGroupUpdates,
  reloadShownLines,
} from './writers';

/** The lines that can be picked, as the server offers them and live updates change them. */
export const PicksService = {
  QueryGenerators,
  Cache: {
    Keys,
    onGetLinesForFirstSportSuccess,
    onInGameLineGroupUpdates,
    onLineGroupUpdates,
    reloadShownLines,
  },
  Hooks: {
    useLinesForSport: lineQueries.useLinesForSport,
    useLinesForSports: lineQueries.useLinesForSports,
    useLineRostersForGame: lineQueries.useLineRostersForGame,
    useInGameLineGroupsForGame: lineQueries.useInGameLineGroupsForGame,
    useInGameLineGroupsForGames: lineQueries.useInGameLineGroupsForGames,
    usePickPercentagesForSport: lineQueries.usePickPercentagesForSport,
    useMyPromoLinesMap: lineQueries.useMyPromoLinesMap,
    useActivePromoLines: lineQueries.useActivePromoLines,
    useLeagueParlays: lineQueries.useLeagueParlays,
    useInitiallySelectedSport: lineQueries.useInitiallySelectedSport,
    useEnabledPicksSports: lineQueries.useEnabledPicksSports,

    useLineGroupsMapForSport: lineViews.useLineGroupsMapForSport,
    useLineGroupsMapForSports: lineViews.useLineGroupsMapForSports,
    useLineGroupsByPlayerIdMapForSport: lineViews.useLineGroupsByPlayerIdMapForSport,
    useLineGroupsByGameId: lineViews.useLineGroupsByGameId,
    useLineGroupsByGameIdMap: lineViews.useLineGroupsByGameIdMap,
    usePreGameLineGroupsForPlayer: lineViews.usePreGameLineGroupsForPlayer,
    useAvailableWagerTypesForPlayer: lineViews.useAvailableWagerTypesForPlayer,
    useLineProjectedStatsForGameIdAndPlayerId: lineViews.useLineProjectedStatsForGameIdAndPlayerId,
    useLatestLineGroupsMapForLineGroups: lineViews.useLatestLineGroupsMapForLineGroups,
    useLinesFromDeepLinkData: lineViews.useLinesFromDeepLinkData,

    usePromoLineGroupsMap: lineViews.usePromoLineGroupsMap,
    usePromoLineGroupsMapForSport: lineViews.usePromoLineGroupsMapForSport,
    usePromoLineGroup: lineViews.usePromoLineGroup,
    usePromoLineIdMap: lineViews.usePromoLineIdMap,
    useMyPromoLinesMapForSport: lineViews.useMyPromoLinesMapForSport,
    useSortedActivePromoLinesData: lineViews.useSortedActivePromoLinesData,
    useAvailablePromoLinesForPlayer: lineViews.useAvailablePromoLinesForPlayer,

    useSortedPopularPlayerIds: popularLines.useSortedPopularPlayerIds,
    useSortedPopularPlayerIdsWithLineGroups: popularLines.useSortedPopularPlayerIdsWithLineGroups,
    useMyTeamBundleLines: popularLines.useMyTeamBundleLines,
    usePickPercentagesForPlayerIds: popularLines.usePickPercentagesForPlayerIds,
    useHighlightedLineForPlayer: popularLines.useHighlightedLineForPlayer,
    useHighlightedLineForRoster: popularLines.useHighlightedLineForRoster,
    useLineGroupsForKeys: popularLines.useLineGroupsForKeys,
  },
};
