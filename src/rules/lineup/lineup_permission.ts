import { checkIsBeforeSeason, getPresentWeek, type LeagueRules } from '../league';

interface LineupView {
  league: LeagueRules | undefined;
  isMyRoster: boolean;
  /** The week whose lineup is shown. */
  week: number;
  isKeeperOrDynastyLeague: boolean;
  /** The roster record itself is shown, not the week's leg. */
  useRoster?: boolean;
  numOverRosterLimit?: number;
  hasExpiredTaxi?: boolean;
  disableEdit?: boolean;
  /** A commissioner edits somebody's lineup. */
  isCommishForceUpdate?: boolean;
}

/** In which parts of a roster players may be moved. */
export interface LineupPermission {
  starters: boolean;
  bench: boolean;
  reserve: boolean;
  taxi: boolean;
}

const all = (allowed: boolean): LineupPermission => ({
  starters: allowed,
  bench: allowed,
  reserve: allowed,
  taxi: allowed,
});

/** A team over its size may still move players to and from the reserve, to come down again. */
export function getLineupPermission(view: LineupView): LineupPermission {
  const { league, isKeeperOrDynastyLeague: isLasting, numOverRosterLimit = 0 } = view;
  if (view.disableEdit || !league) return all(false);
  if (view.isCommishForceUpdate) return all(true);
  if (!view.isMyRoster) return all(false);

  const isOpen =
    (isLasting || !checkIsBeforeSeason(league)) &&
    league.status !== 'complete' &&
    view.week >= getPresentWeek(league) &&
    !view.hasExpiredTaxi;
  const isWithinSize = isLasting || numOverRosterLimit <= 0;
  return {
    starters: isOpen && isWithinSize,
    bench: isOpen && isWithinSize,
    reserve: isOpen,
    taxi: !view.useRoster || league.season_type !== 'regular',
  };
}
