import { WAIVER_TYPE } from '@/constants/league';
import { getMedian } from '@/rules/league';
import type { World } from '../domain';
import { addStats, roundToHundredths } from '../sport/stats';
import type { Stats } from '../sport/types';
import { announceRoster } from './announcements';
import { matchupOf } from './state';
import type { ChampionCounts, LeagueState, MatchupLeg, Roster } from './types';

export const shownPoints = (leg: MatchupLeg) => leg.custom_points ?? leg.points;

const letterOf = (own: number, other: number) => (own > other ? 'W' : own < other ? 'L' : 'T');

/** The table after a round, the best team first. Playoffs and unfinished weeks don't count in it. */
export function standingsAfter(state: LeagueState, round: number) {
  const { last_scored_leg: lastScored = 0, playoff_week_start: playoffs } = state.league.settings;
  const lastWeek = Math.min(round, lastScored, playoffs ? playoffs - 1 : round);
  const medians = new Map(
    [...state.legs].map(([week, legs]) => [week, getMedian([...legs.values()].map(shownPoints))]),
  );
  const rows = [...state.rosters.keys()].map((rosterId) => {
    let record = '';
    let points = 0;
    let pointsAgainst = 0;
    let maximum = 0;
    const champions: Stats = {};
    for (let week = 1; week <= lastWeek; week += 1) {
      const [own, other] = matchupOf(state, week, rosterId);
      if (!other) continue;
      record += letterOf(shownPoints(own), shownPoints(other));
      if (state.league.settings.league_average_match) {
        record += letterOf(shownPoints(own), medians.get(week)!);
      }
      points += shownPoints(own);
      pointsAgainst += shownPoints(other);
      maximum += own.max_points;
      addStats(champions, { ...own.champion_counts });
    }
    const count = (letter: string) => record.split(letter).length - 1;
    return {
      league_id: state.league.league_id,
      roster_id: rosterId,
      round,
      points: roundToHundredths(points),
      points_against: roundToHundredths(pointsAgainst),
      max_points: roundToHundredths(maximum),
      wins: count('W'),
      losses: count('L'),
      ties: count('T'),
      record,
      ...(champions as Partial<ChampionCounts>),
    };
  });
  return rows
    .sort(
      (first, second) =>
        second.wins - first.wins || second.ties - first.ties || second.points - first.points,
    )
    .map((row, index) => ({ ...row, rank: index + 1 }));
}

/** "3W" of a record that ends with three wins. */
export function streakOf(record: string): string {
  const streak = record.match(/(.)\1*$/)?.[0];
  return streak ? `${streak.length}${streak[0]}` : '';
}

const splitPoints = (name: string, points: number) => ({
  [name]: Math.trunc(points),
  [`${name}_decimal`]: Math.round((points % 1) * 100),
});

/** League of Legends only. */
function pickCounts({
  correct_picks,
  total_picks,
  correct_bans,
  total_bans,
}: Partial<ChampionCounts>) {
  return total_picks === undefined ? {} : { correct_picks, total_picks, correct_bans, total_bans };
}

/** Writes the table after the last finished week into the teams' records. */
function updateRecords(state: LeagueState): void {
  const { last_scored_leg: lastScored, waiver_type: waiverType } = state.league.settings;
  const isLastFirst = lastScored > 0 && waiverType === WAIVER_TYPE.REVERSE_STANDINGS;
  for (const row of standingsAfter(state, lastScored)) {
    const roster = state.rosters.get(row.roster_id);
    if (!roster) continue;
    Object.assign(roster.settings, {
      wins: row.wins,
      losses: row.losses,
      ties: row.ties,
      ...splitPoints('fpts', row.points),
      ...splitPoints('fpts_against', row.points_against),
      ...splitPoints('ppts', row.max_points),
      ...pickCounts(row),
      ...(isLastFirst && { waiver_position: state.rosters.size + 1 - row.rank }),
    });
    roster.metadata.record = row.record;
    roster.metadata.streak = streakOf(row.record);
  }
}

/** The same, and the league hears of every team whose record has changed. */
export function updateTable(world: World, state: LeagueState): void {
  const rosters = [...state.rosters.values()];
  const recordOf = ({ settings, metadata }: Roster) => JSON.stringify([settings, metadata]);
  const before = rosters.map(recordOf);
  updateRecords(state);
  for (const [index, roster] of rosters.entries()) {
    if (recordOf(roster) !== before[index]) announceRoster(world, roster);
  }
}
