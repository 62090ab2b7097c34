import { type RootState, useAppSelectorDeepEqual } from '@/core/store';
import { RESERVE, TAXI } from '@/rules/league';
import { getSortedBestballRoster } from '@/state/league';
import {
  getRoster,
  getShownLeg,
  type RosterSections,
  type RosterSlotItem,
  type TeamView,
} from '../roster_sections';

/** Without their points, which the rows read themselves: only a new order redraws the team. */
const toRows = (items: readonly RosterSlotItem[], slot?: string): RosterSlotItem[] =>
  items.map(({ playerId, player, slotPosition }) => ({
    playerId,
    player,
    slotPosition: slot ?? slotPosition,
  }));

function sortTeam(state: RootState, team: TeamView): RosterSections | undefined {
  const roster = getRoster(state, team);
  const squad = getShownLeg(state, team) ?? roster;
  if (!squad) return undefined;
  const sorted = getSortedBestballRoster(state, team.leagueId, squad, team.week);
  // Whoever counted in a week stays among its starters, wherever he is now: they add up to its total.
  const others = [...sorted.bench, ...sorted.reserve, ...sorted.taxi];
  const [reserve, taxi] = [roster?.reserve, roster?.taxi].map((ids) =>
    others.filter(({ playerId }) => ids?.includes(playerId)),
  );
  return {
    starters: toRows(sorted.starters),
    bench: toRows(others.filter((item) => !reserve.includes(item) && !taxi.includes(item))),
    reserve: toRows(reserve, RESERVE),
    taxi: toRows(taxi, TAXI),
  };
}

/** A best-ball team in rows: its best players of the week stand first. */
export const useBestballSections = (team: TeamView) =>
  useAppSelectorDeepEqual((state) => sortTeam(state, team));
