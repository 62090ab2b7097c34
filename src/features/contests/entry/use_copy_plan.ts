/*
 * Gathers the lines of an entry's sports, of its live games and of the promotions, and hands them
 * to `planCopy`. Without a parlay the hooks still run, on empty lists, because their order must
 * not change between renders.
 */
import { listLiveGames } from '@/features/picks/lines/line_queries';
import { PicksService } from '@/features/picks/lines/picks_service';
import type { Parlay } from '@/rules/picks';
import { listSports } from './copy_entry';
import { type CopiedPick, planCopy } from './plan_copy';

const { useActivePromoLines, useInGameLineGroupsForGames, useLineGroupsMapForSports } =
  PicksService.Hooks;

/** What would become of an entry's picks if it were copied now; nothing while that isn't known. */
export function useCopyPlan(parlay: Parlay | undefined): CopiedPick[] | undefined {
  const lines = useLineGroupsMapForSports(parlay ? listSports(parlay) : []);
  const { data: promoted = [] } = useActivePromoLines({ enabled: !!parlay });
  const live = useInGameLineGroupsForGames(parlay ? listLiveGames(parlay) : [], { enabled: true });
  // Promoted lines aren't waited for: until they arrive, the plan is made with an empty list.
  const isKnown = [...lines.results, ...live.results].every(({ data }) => data);
  if (!parlay || !isKnown) return undefined;
  return planCopy(parlay, { bySport: lines.data, live: live.data, promoted });
}
