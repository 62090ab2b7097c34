import type { StatMap } from '../scoring';
import { generateTeamRankings } from './rankings';

const PREFIX = 'team_rankings__';

/** The fields in which a team's record carries the ranks of its offence. */
export const RankType = {
  OFFENSE: 'team_rankings__score',
  OFFENSE_PASS: 'team_rankings__pass_yd',
  OFFENSE_RUSH: 'team_rankings__rush_yd',
  REDZONE_ATT: 'team_rankings__rz_att',
  REDZONE_CONV: 'team_rankings__rz_conv',
  OFFENSE_FG: 'team_rankings__fgm',
} as const;

type OffenseRanks = Partial<Record<(typeof RankType)[keyof typeof RankType], number>>;

interface TeamStats {
  sport: string;
  team: string;
  stats?: StatMap | null;
}

/** They are nobody's own, so they outlast a sign-out. */
const keptRanks = new Map<string, OffenseRanks>();

const toTeamKey = (sport: string, team: string) => `${sport}__${team}`;

/** Ranks teams by their offence, and keeps the ranks; teams that are not listed keep theirs. */
export function initTeamData(teams?: readonly TeamStats[] | null): void {
  const lines = teams?.map(({ sport, team, stats }) => ({ team: toTeamKey(sport, team), stats }));
  for (const field of Object.values(RankType)) {
    const ranks = generateTeamRankings(lines, field.slice(PREFIX.length));
    for (const [key, rank] of Object.entries(ranks)) {
      keptRanks.set(key, { ...keptRanks.get(key), [field]: rank });
    }
  }
}

/** Writes a team's kept ranks into the record itself: never give it one of the store's. */
export const enhanceWithTeamRankingsData = <Value extends object>(
  record: Value | undefined,
  sport: string,
  team: string,
): (Value & OffenseRanks) | undefined =>
  record && Object.assign(record, keptRanks.get(toTeamKey(sport, team)));
