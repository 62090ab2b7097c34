import { createContext, type ReactNode, use } from 'react';
import { isLeagueOfLegends } from '@/constants/sports';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { convertDraftSettingsToRosterPositions, getIsDailyDraft } from '@/rules/draft';
import { checkIsDynastyLeague } from '@/rules/league';
import { selectDraft } from '@/state/draft';
import { getDepthCharts } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';
import type { ById } from '@/utils/records';
import { useRoom } from '../room';
import { buildPool, type PoolLines } from './build_pool';
import type { DraftPanelPlayer } from './draft_panel_player';
import { loadPool } from './load_pool';

interface Pool {
  /** In the order in which they are shown. */
  ids: readonly string[];
  players: ById<DraftPanelPlayer>;
  loading: boolean;
  hasFailed: boolean;
  retry: () => void;
}

const Shared = createContext<Pool | undefined>(undefined);

/** All players that the draft offers, drafted or not. It changes only when the draft's rules do. */
export function usePool(): Pool {
  const pool = use(Shared);
  if (!pool) throw new Error('This view stands in no draft panel.');
  return pool;
}

/** League of Legends: the rows also name those who stand in for a player. */
function useSubstitutesOfPool(sport: string, { lines = [] }: PoolLines) {
  const teams = isLeagueOfLegends(sport)
    ? [...new Set(lines.flatMap(({ team }) => team ?? []))].sort()
    : [];
  const isMissing = useAppSelector(({ player }) =>
    teams.some((team) => !player.depthCharts[sport]?.[team]),
  );
  return useLoadWhenMissing(
    `depth charts ${sport} ${teams}`,
    (dispatch) => dispatch(getDepthCharts(sport, teams)),
    isMissing,
  );
}

/** Loads the pool once for all tabs, as soon as the room is ready. */
export function PoolProvider({ children }: { children: ReactNode }) {
  const { draftId, sport, leagueId, season, scoringType, isReady } = useRoom();
  const settings = useAppSelector((state) => selectDraft(state, draftId)?.settings);
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId ?? '']);
  const { seasonType, isDaily, ...daily } = useAppSelectorShallowEqual((state) => {
    const { season_type = 'regular', metadata } = selectDraft(state, draftId) ?? {};
    const isDaily = getIsDailyDraft(metadata);
    return {
      seasonType: season_type,
      isDaily,
      period: isDaily ? metadata?.period : undefined,
      playerPoolKey: metadata?.player_pool,
    };
  });
  const usualOrder = league && checkIsDynastyLeague(league) ? 'dynasty' : 'std';
  const question = {
    draftId,
    leagueId,
    sport,
    seasonType,
    season,
    orderBy: isDaily ? 'adp_dd_ppr' : `adp_${scoringType || usualOrder}`,
    positions: convertDraftSettingsToRosterPositions(sport, settings),
    ...daily,
  };
  const { loading, hasFailed, result, retry } = useLoadWhenMissing(
    `draft pool ${JSON.stringify(question)}`,
    (dispatch) => dispatch(loadPool(question)),
    isReady,
  );
  const substitutes = useSubstitutesOfPool(sport, result ?? {});
  const isSortedByName = Boolean(settings?.alpha_sort);
  const pool = buildPool(result ?? {}, {
    sport,
    isSortedByName,
    isHideAdp: isSortedByName || isDaily,
    scoring: league?.scoring_settings,
  });
  return (
    <Shared
      value={{ ...pool, loading: loading || substitutes.loading || !isReady, hasFailed, retry }}
    >
      {children}
    </Shared>
  );
}
