import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import {
  positionFilterMatchPlayer,
  rosterFilterMatchPlayer,
  teamFilterMatchPlayer,
} from '@/rules/players';
import { calcScore, type StatMap } from '@/rules/scoring';
import { getRecPctFromStats, getRecYptFromStats, PER_GAME_KEYS } from '@/rules/stats';
import type { League, PlayerOwner } from '@/state/league';
import type { Ownership, PlayerStatLine } from '@/state/player';
import { getNumberUpToDecimals as round } from '@/utils/numbers';
import type { ById } from '@/utils/records';
import { EPlayerListType, type ListSettings, type RankedLine } from './types';

const SORT_NAMES = { adp: 'ADP', dadp: 'DADP', stats: 'FPTS', proj: 'PROJ' } as const;

/** Whoever isn't drafted comes last. */
const NO_PLACE = 999;

interface Valuation {
  sport: string;
  settings: ListSettings;
  scoringType: string;
  scoringSettings?: StatMap | null;
  ownership?: ById<Ownership>;
}

function getPoints({ stats }: PlayerStatLine, { sport, settings, scoringSettings }: Valuation) {
  const week = typeof settings.period === 'number' ? settings.period : 0;
  return calcScore(sport, stats, scoringSettings, settings.statType === 'proj', week);
}

/** A defence is projected without a number of games. */
function countGames({ player, stats }: PlayerStatLine, { statType, period, season }: ListSettings) {
  if (period !== 'season_average') return 1;
  const isDefense = statType === 'proj' && player?.fantasy_positions?.[0] === 'DEF';
  return (isDefense ? getFantasyNumWeeksForSport('nfl', season) : stats?.gp) || 1;
}

/** Copies, since the loaded lines are shared: each with its sort value and its derived columns. */
export function valueLines(lines: readonly PlayerStatLine[], valuation: Valuation): RankedLine[] {
  const { sport, settings, scoringType, ownership } = valuation;
  const placeKeys: ById<string> = { adp: `adp_${scoringType}`, dadp: 'adp_dd_ppr' };
  const placeKey = placeKeys[settings.statType];
  return lines.map((line) => {
    const { player_id } = line;
    const stats = { ...line.stats };
    const value = placeKey ? stats[placeKey] || NO_PLACE : getPoints(line, valuation);
    if (!placeKey) stats.projection = value;
    stats.snp_pct = Math.round((100 * (stats.snp || stats.off_snp || 0)) / (stats.tm_off_snp || 1));
    stats.rost_pct = ownership?.[player_id]?.owned ?? 0;
    stats.rec_pct = getRecPctFromStats(stats);
    stats.rec_ypt = getRecYptFromStats(stats);
    return {
      ...line,
      stats,
      player: { team: line.team, ...line.player, player_id, sport },
      sortName: SORT_NAMES[settings.statType],
      sortValue: round(round(value) / countGames(line, settings)),
    };
  });
}

/** The higher it is, the earlier the line comes. */
function getWorth({ stats, sortName, sortValue }: RankedLine, column: string, isAverage: boolean) {
  if (!column || column === 'projection') return sortName.endsWith('ADP') ? -sortValue : sortValue;
  if (column === 'games_played') return stats.gp ?? 0;
  return (stats[column] ?? 0) / ((isAverage && !PER_GAME_KEYS.has(column) && stats.gp) || 1);
}

/** By a statistic, or without one by the lines' own value. Equals keep the server's order. */
export function sortLines(lines: readonly RankedLine[], column = '', isAverage = false) {
  return lines
    .map((line) => ({ line, worth: getWorth(line, column, isAverage) }))
    .sort((first, second) => second.worth - first.worth)
    .map(({ line }) => line);
}

export interface ListFilters {
  positionFilter: string;
  teamFilter?: string;
  rosterFilter?: number;
}

interface Sieve extends ListFilters {
  listType: EPlayerListType;
  sport: string;
  leagueSettings?: League['settings'];
  ownedPlayers: ById<PlayerOwner>;
  /** Given only where the list shows the watched players, whatever the other filters say. */
  watched?: ById<string>;
}

export function filterLines(lines: readonly RankedLine[], sieve: Sieve) {
  const { sport, positionFilter, teamFilter, rosterFilter, ownedPlayers, watched } = sieve;
  const hidesOwned = sieve.listType === EPlayerListType.AVAILABLE && !teamFilter && !rosterFilter;
  return lines.filter((line) => {
    if (watched) return watched[line.player_id];
    if (hidesOwned && ownedPlayers[line.player_id]) return false;
    return (
      positionFilterMatchPlayer(sport, line, positionFilter, sieve.leagueSettings) &&
      teamFilterMatchPlayer(line, teamFilter) &&
      rosterFilterMatchPlayer(line, ownedPlayers, rosterFilter)
    );
  });
}
