import { DEFAULT_ROSTER_POSITIONS } from '@/constants/league_defaults';
import { isBasketball, isFootball, isLeagueOfLegends } from '@/constants/sports';
import type { Player } from '@/core/services';
import {
  convertLeagueRosterPositionsToPositionList,
  isIdp,
  OFFENSIVE_POSITIONS,
  slotAdmits,
} from '@/rules/league/slots';
import type { LeagueRules } from '@/rules/league/types';
import { isPlayerIREligible } from '@/rules/lineup/slot_exchange';

/** A row of a list: a stat line, or anything else that carries a player. */
export interface PlayerRow {
  player_id: string;
  team?: string | null;
  player?: Player | null;
}

/** A defender's chips leave out those who mainly play offence and are listed there as well. */
function matchesFootball({ position, fantasy_positions }: Player, filter: string): boolean {
  const isDefensive = filter === 'IDP_FLEX' || isIdp(filter);
  if (isDefensive && OFFENSIVE_POSITIONS.includes(position ?? '')) return false;
  return slotAdmits(filter, fantasy_positions);
}

const LEFT_OUT_OF: Partial<Record<string, readonly string[]>> = {
  G: ['SF', 'PF', 'C'],
  F: ['PG', 'SG', 'C'],
  UTIL: [],
};

function matchesBasketball({ position }: Player, filter: string): boolean {
  const leftOut = LEFT_OUT_OF[filter];
  return leftOut ? !leftOut.includes(position ?? '') : (position ?? '').includes(filter);
}

export function positionFilterMatchPlayer(
  sport = 'nfl',
  { player }: Pick<PlayerRow, 'player'>,
  filter: string,
  settings?: LeagueRules['settings'],
): boolean {
  if (!player || filter === 'ALL') return true;
  if (isLeagueOfLegends(sport)) return player.fantasy_positions?.includes(filter) ?? false;
  if (!isFootball(sport) && !isBasketball(sport)) return true;
  if (filter === 'ROOKIES') return player.years_exp === 0;
  if (filter === 'IR') return isPlayerIREligible(player, settings);
  return (isFootball(sport) ? matchesFootball : matchesBasketball)(player, filter);
}

/** By the team that he plays for now; a line of an earlier season may name another. */
export const teamFilterMatchPlayer = (row: PlayerRow, team?: string | null): boolean =>
  !team || (row.player?.team ?? row.team) === team;

export const rosterFilterMatchPlayer = (
  row: PlayerRow,
  ownedPlayers: Readonly<Partial<Record<string, { roster_id: number }>>>,
  rosterId?: number | null,
): boolean => !rosterId || ownedPlayers[row.player_id]?.roster_id === rosterId;

export interface PositionFilterOptions {
  /** Without "ALL" and "ROOKIES". */
  excludeAllFilter?: boolean;
  /** With the league's kinds of flex slot. */
  includeFlexTypeFilter?: boolean;
}

/** The values by which a league's players can be filtered, in the order of their chips. */
export function getPositionFilters(
  league: Pick<LeagueRules, 'roster_positions' | 'settings'> | undefined,
  sport = 'nfl',
  { excludeAllFilter, includeFlexTypeFilter }: PositionFilterOptions = {},
): string[] {
  const slots = league?.roster_positions ?? [];
  const positions = [
    ...convertLeagueRosterPositionsToPositionList(
      slots.length ? slots : DEFAULT_ROSTER_POSITIONS[sport],
      sport,
    ),
    ...(includeFlexTypeFilter ? slots.filter((slot) => slot.includes('FLEX')) : []),
  ];
  return [
    ...new Set([
      ...(excludeAllFilter ? positions : ['ALL', ...positions, 'ROOKIES']),
      ...(league?.settings.reserve_slots ? ['IR'] : []),
    ]),
  ];
}
