import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import {
  getStartersAndBenchAndReserveAndTaxiFromRoster,
  type RosterSlotEntry,
  type RosterSlotSplit,
} from '@/rules/lineup';
import type { League, Matchup, Roster } from '@/state/league';
import type { Player } from '@/state/player';
import { keepEqual } from '@/utils/records';

/** A team as a screen shows it: its lineup of a week, or the roster record itself. */
export interface TeamView {
  leagueId: string;
  rosterId: number;
  week: number;
  useRoster?: boolean;
}

/** One row of a team; an empty place has no player. */
export interface RosterSlotItem extends RosterSlotEntry {
  player?: Player;
}

export type RosterSections = Record<keyof RosterSlotSplit, readonly RosterSlotItem[]>;

export const getLeague = ({ league }: RootState, { leagueId }: TeamView) =>
  league.leaguesMap[leagueId];

export const getRoster = (
  { league }: RootState,
  { leagueId, rosterId }: TeamView,
): Roster | undefined => league.rostersInLeagueMap[leagueId]?.[rosterId];

/** The week's leg, where the view shows one and the store holds it. */
export const getShownLeg = (
  { league }: RootState,
  { leagueId, rosterId, week, useRoster }: TeamView,
): Matchup | undefined =>
  useRoster ? undefined : league.matchupsInLeagueMap[leagueId]?.[week]?.[rosterId];

/** Whoever has joined the team since a leg was loaded can play in it, unless its week is over. */
export function getShownSquad(league?: League, roster?: Roster, leg?: Matchup) {
  const shown = leg ?? roster;
  const isOver = leg && leg.round < (league?.settings.leg ?? 0);
  const present = (!isOver && roster?.players) || [];
  return {
    starters: shown?.starters ?? [],
    players: [...new Set([...(shown?.players ?? []), ...present])],
  };
}

/** A team in rows. Rows that a change leaves as they were stay the same objects. */
export function createRosterSectionsSelector() {
  let held: RosterSections | undefined;
  return createSelector(
    [getLeague, getRoster, getShownLeg],
    (league, roster, leg): RosterSections | undefined => {
      if (!league || !roster) return undefined;
      const { starters, players } = getShownSquad(league, roster, leg);
      const split = getStartersAndBenchAndReserveAndTaxiFromRoster(
        starters,
        players,
        league.roster_positions,
        roster.reserve,
        league.settings?.reserve_slots,
        roster.taxi,
        league.settings?.taxi_slots,
      );
      const withPlayers = (rows: readonly RosterSlotEntry[]): RosterSlotItem[] =>
        rows.map((row) => ({
          ...row,
          player: roster.player_map?.[row.playerId] ?? leg?.player_map?.[row.playerId],
        }));
      held = keepEqual(held, {
        starters: withPlayers(split.starters),
        bench: withPlayers(split.bench),
        reserve: withPlayers(split.reserve),
        taxi: withPlayers(split.taxi),
      });
      return held;
    },
  );
}
