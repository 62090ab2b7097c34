/*
 * Walks through a team's weeks and gathers its season: best and worst matchup, points against,
 * each starter's totals and record, and what everybody on the roster scored. For each week it
 * finds the team's leg and its opponent's, and the helpers add that week to one shared summary
 * object. Players' points are calculated from the stat lines, whereas wins, losses and matchups go
 * by the points on the legs. The totals by position are added up last, from the finished totals of
 * the players.
 */
import type { Player } from '@/core/services';
import { sumOf } from '@/utils/numbers';
import type { ById } from '@/utils/records';
import type { LegRules } from '../league';
import { calcScore, type StatMap } from '../scoring';

interface Pairing<Leg> {
  me: Leg;
  opponent: Leg;
}

export interface LeagueTeamSummary<Leg = LegRules> {
  /** The best of the weeks that were won, and the worst of all. */
  highestMatchup?: Pairing<Leg>;
  lowestMatchup?: Pairing<Leg>;
  pointsAgainstByPosition: Record<string, number[]>;
  /** By the opponent's roster. */
  pointsAgainstByTeam: Record<string, number[]>;
  /** These two by player, over the weeks in which he started. */
  playerTotals: Record<
    string,
    { playerMap: Player; points: number[]; stat: Record<string, number> }
  >;
  playerRecord: Record<string, { playerMap: Player; wins: number; losses: number }>;
  /** By week: everybody who played, the starters too. */
  benchPoints: Record<string, { player: Player; points: number }[]>;
  pointTotalsByPosition: Record<string, number>;
}

interface Performance {
  id: string;
  player: Player;
  /** Missing where he did not play. */
  stats?: StatMap | null;
  points: number;
}

/**
 * Without items it still creates the key with an empty list.
 */
function append<Item>(lists: Record<string, Item[]>, key: string | number, ...items: Item[]) {
  lists[key] = [...(lists[key] ?? []), ...items];
}

function addStart(summary: LeagueTeamSummary, start: Performance, margin: number) {
  const { id, player: playerMap, stats, points } = start;
  summary.playerRecord[id] ??= { playerMap, wins: 0, losses: 0 };
  // The margin is 0 for a tie and also for a week without an opponent; neither counts.
  if (margin) summary.playerRecord[id][margin > 0 ? 'wins' : 'losses'] += 1;
  summary.playerTotals[id] ??= { playerMap, points: [], stat: {} };
  // A starter without a line keeps his win or loss but adds no entry to the points, so that list
  // can be shorter than his number of starts.
  if (!stats) return;
  const totals = summary.playerTotals[id];
  totals.points.push(points);
  for (const key in stats) totals.stat[key] = (totals.stat[key] ?? 0) + (stats[key] ?? 0);
}

function addPairing<Leg extends LegRules>(summary: LeagueTeamSummary<Leg>, pairing: Pairing<Leg>) {
  const [points, against] = [pairing.me.points ?? 0, pairing.opponent.points ?? 0];
  // An opponent with 0 points adds no figure, though his roster still appears with a list.
  append(summary.pointsAgainstByTeam, pairing.opponent.roster_id, ...(against ? [against] : []));
  const { highestMatchup: highest, lowestMatchup: lowest } = summary;
  // Only a win can be the highest, and a later one must beat it outright: after a win with 10
  // points, a 20 to 30 loss changes nothing.
  if (points > against && (!highest || points > (highest.me.points ?? 0))) {
    summary.highestMatchup = pairing;
  }
  if (!lowest || (points && points < (lowest.me.points ?? 0))) summary.lowestMatchup = pairing;
}

/** A team's season in figures. `lines` is by player, then by week. */
export function getLeagueTeamSummary<Leg extends LegRules>(
  sport: string,
  rosterId: number,
  legsByWeek: ById<readonly Leg[] | ById<Leg>> = {},
  lines: ById<ById<{ stats?: StatMap | null } | null>> = {},
  scoringSettings?: StatMap,
): LeagueTeamSummary<Leg> {
  const summary: LeagueTeamSummary<Leg> = {
    pointsAgainstByPosition: {},
    pointsAgainstByTeam: {},
    playerTotals: {},
    playerRecord: {},
    benchPoints: {},
    pointTotalsByPosition: {},
  };

  for (const [week, weekLegs] of Object.entries(legsByWeek)) {
    // Works for an array as well as for legs kept by roster id, since the team is found by its
    // roster_id and not by the key.
    const legs: Leg[] = Object.values(weekLegs);
    const me = legs.find((leg) => leg.roster_id === rosterId);
    if (!me) continue;
    // Without the null check, two teams without a matchup that week would be taken for opponents.
    // The team's own leg has to be excluded because it shares the matchup_id.
    const opponent = legs.find(
      (leg) => leg !== me && leg.matchup_id != null && leg.matchup_id === me.matchup_id,
    );
    // Ids that the leg's player_map doesn't know are skipped, and a missing opponent gives an
    // empty list.
    const read = (leg: Leg | undefined, list: 'starters' | 'players'): Performance[] =>
      (leg?.[list] ?? []).flatMap((id) => {
        const [player, stats] = [leg?.player_map?.[id], lines[id]?.[week]?.stats];
        return player
          ? { id, player, stats, points: calcScore(sport, stats, scoringSettings) }
          : [];
      });

    const margin = opponent ? (me.points ?? 0) - (opponent.points ?? 0) : 0;
    for (const start of read(me, 'starters')) addStart(summary, start, margin);
    for (const { player, stats, points } of read(me, 'players')) {
      // A player without a line is left out, so that not playing differs from scoring 0.
      if (stats) append(summary.benchPoints, week, { player, points });
    }
    for (const { player, stats, points } of read(opponent, 'starters')) {
      if (stats) append(summary.pointsAgainstByPosition, player.position ?? '', points);
    }
    if (opponent) addPairing(summary, { me, opponent });
  }

  // This has to follow the loop, when the lists of points are complete. Only starts count: 10 and
  // 20 from one RB make 30, and bench points are not in it.
  const byPosition = summary.pointTotalsByPosition;
  for (const { playerMap, points } of Object.values(summary.playerTotals)) {
    const position = playerMap.position ?? '';
    byPosition[position] = (byPosition[position] ?? 0) + sumOf(points);
  }
  return summary;
}
