import type { StyleProp, ViewStyle } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { getIsOverUnderStatsInLeagueVisible } from '@/state/dfs';
import type { HighlightedLine } from '../lines/popular_lines';
import type { PlayerProjectionParams } from './picks_player_projection';

/** What tells a player's week, and where it is told. */
export interface UpsellProps extends Omit<PlayerProjectionParams, 'playerId'> {
  style?: StyleProp<ViewStyle>;
}

/** Whether lines may show beside a league's players. */
export const useHasPicksInLeagues = () => useAppSelector(getIsOverUnderStatsInLeagueVisible);

export const trackUpsell = (source: string, { lineGroup }: HighlightedLine) =>
  AnalyticsTracker.trackPressPicksUpsell(
    source,
    lineGroup?.wager_type ?? lineGroup?.options[0]?.wager_type,
  );

export const openPlayerProjection = (params: PlayerProjectionParams) =>
  navigateMain('PicksPlayerProjectionModal', params);
