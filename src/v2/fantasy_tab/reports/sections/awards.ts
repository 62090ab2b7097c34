/*
 * Reads the awards out of a weekly report and arranges them in rows of two for the awards section.
 * The two list functions pick the keys and their order, toAward joins a fixed heading with what a
 * reader function finds in the entry, and the readers decide who holds the award and what it is
 * measured against. It is all plain computation on the report, with no state.
 */
import type { weeklyReportImages } from '@/assets/catalogues/weekly_report';
import type { MeasuredEntry, PairEntry, WeeklyReport } from '@/rules/reports';
import { describeTeam, formatScore, isFilled } from '../report_record';

/** Who holds an award, with how many points, and what they are set against. */
interface Result {
  rosterId: number;
  points?: number;
  detail: string;
  detailPoints?: number;
}

interface Heading {
  title: string;
  picture?: keyof typeof weeklyReportImages;
}

export interface Award extends Result, Heading {
  /** Its heading is lit. */
  isActive?: boolean;
  /** It shows the owner's own picture, not his team's. */
  isPersonal?: boolean;
}

/** An award that the report lacks leaves its half free. */
export type AwardRow = (Award | undefined)[];

const HEADINGS = {
  best_manager: { title: 'MOST EFFICIENT MANAGER', picture: 'best_winner' },
  worst_manager: { title: 'LEAST EFFICIENT MANAGER', picture: 'worst_manager' },
  highest_loser: { title: 'HIGHEST PTS IN LOSS', picture: 'highest_loser' },
  lowest_winner: { title: 'LOWEST PTS IN WIN', picture: 'lowest_winner' },
  blowout: { title: 'BIGGEST BLOWOUT' },
  nailbiter: { title: 'NARROW VICTORY' },
  overachiever: { title: 'OVERACHIEVER' },
  underachiever: { title: 'UNDERACHIEVER' },
} satisfies Partial<Record<keyof WeeklyReport, Heading>>;

/**
 * A missing or empty entry gives undefined, so a reader can count on an entry with something in
 * it.
 */
function toAward<Key extends keyof typeof HEADINGS>(
  report: WeeklyReport,
  key: Key,
  read: (entry: NonNullable<WeeklyReport[Key]>) => Result,
  look: Pick<Award, 'isActive' | 'isPersonal'> = {},
): Award | undefined {
  const entry = report[key];
  return entry && isFilled(entry) ? { ...HEADINGS[key], ...read(entry), ...look } : undefined;
}

const against =
  (detail: string, field: 'max_points' | 'proj_points') => (entry: MeasuredEntry) => ({
    rosterId: entry.roster_id,
    points: entry.points,
    detail,
    detailPoints: entry[field] ?? 0,
  });

const againstMaximum = against('max points', 'max_points');
const againstProjection = against('starter proj', 'proj_points');

/**
 * The first side is taken as the holder of the award, the second as the opponent named in the
 * detail.
 */
const readFirstSide = (report: WeeklyReport, pair: PairEntry): Result => ({
  rosterId: pair.roster_id_1,
  points: pair.points_1,
  detail: `vs ${describeTeam(report, pair.roster_id_2).ownerName}`,
  detailPoints: pair.points_2 ?? 0,
});

function putWinnerFirst(pair: PairEntry): PairEntry {
  const { roster_id_1, points_1 = 0, roster_id_2, points_2 = 0 } = pair;
  // A tie is swapped as well, since only a strictly higher first side is kept: 90 to 90 goes to
  // the second roster. Missing points count as 0.
  if (points_1 > points_2) return pair;
  return {
    roster_id_1: roster_id_2,
    points_1: points_2,
    roster_id_2: roster_id_1,
    points_2: points_1,
  };
}

export function listFootballAwards(report: WeeklyReport, isBestball: boolean): AwardRow[] {
  const look = { isPersonal: true };
  const loser = (pair: PairEntry) => readFirstSide(report, pair);
  const winner = (pair: PairEntry) => readFirstSide(report, putWinnerFirst(pair));
  // Efficiency is set against the most points the team could have had, and only shown as a pair.
  // Best ball, or one manager missing, leaves an empty row that the section skips.
  const managers = [
    toAward(report, 'best_manager', againstMaximum, look),
    toAward(report, 'worst_manager', againstMaximum, look),
  ];
  return [
    !isBestball && managers.every(Boolean) ? managers : [],
    [toAward(report, 'highest_loser', loser, look), toAward(report, 'lowest_winner', winner, look)],
    [toAward(report, 'blowout', winner, look), toAward(report, 'nailbiter', winner, look)],
    [
      toAward(report, 'overachiever', againstProjection, look),
      toAward(report, 'underachiever', againstProjection, look),
    ],
  ];
}

export function listBasketballAwards(report: WeeklyReport): AwardRow[] {
  const lit = { isActive: true };
  // A maximum of 0 becomes undefined, which hides the figure; football's readers keep the 0 and
  // show it.
  const manager = (entry: MeasuredEntry) => ({
    ...againstMaximum(entry),
    detailPoints: entry.max_points || undefined,
  });
  // The opponent's score moves into the detail text, because the figure at the right is the pair's
  // max_points here. The pair is read as it stands, with no swap.
  const holder = (pair: PairEntry) => {
    const side = readFirstSide(report, pair);
    const detail = `${side.detail} ${formatScore(pair.points_2)}`;
    return { ...side, detail, detailPoints: pair.max_points || undefined };
  };
  return [
    [toAward(report, 'best_manager', manager, lit), toAward(report, 'worst_manager', manager)],
    [toAward(report, 'highest_loser', holder), toAward(report, 'lowest_winner', holder, lit)],
  ];
}
