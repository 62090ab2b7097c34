/*
 * Turns the raw weekly report into what the screens and sections display: the report itself out of
 * a server answer, the names and pictures of a team, and formatted scores and titles. Teams are
 * described from the user map stored in the report, not from the league's current state.
 */
import type { ReportOwner, WeeklyReport } from '@/rules/reports';
import { formatPoints } from '@/rules/scoring';
import { getOwnerLabel, getTeamAvatar, getTeamName } from '@/rules/teams';
import type { MetadataRecord } from '@/state/league';

export interface ReportProps {
  leagueId: string;
  report: WeeklyReport;
}

/** Nothing after an error, or where the week has no report. */
export const readReport = (answer: { report?: MetadataRecord; errors?: unknown } | undefined) =>
  answer?.report?.data as WeeklyReport | undefined;

/** An empty entry counts as a missing one. */
export const isFilled = <Entry extends object>(entry: Entry | null | undefined): entry is Entry =>
  !!entry && Object.keys(entry).length > 0;

/**
 * A missing score is formatted as 0 rather than left blank.
 */
export const formatScore = (points: number | null | undefined) => formatPoints(points ?? 0);

/** A team as it was called in the report's week, whoever has it today. */
export function describeTeam(
  { roster_user_map: owners }: Pick<WeeklyReport, 'roster_user_map'>,
  rosterId: number,
) {
  const { user_id = '', ...entry }: ReportOwner = owners?.[rosterId] ?? {};
  const member = { user_id, ...entry };
  // Team name and avatars part ways here: without a user_id there is no owner, and the names are
  // made from the roster number, as in "Team 2", while the avatars are still read from the bare
  // entry.
  const owner = user_id ? member : undefined;
  return {
    teamName: getTeamName(owner, rosterId),
    teamOrOwnerName: owner?.metadata?.team_name || getOwnerLabel(owner, rosterId),
    ownerName: getOwnerLabel(member, rosterId),
    displayName: member.display_name || undefined,
    hasOwner: !!owner,
    teamAvatar: getTeamAvatar(member),
    ownAvatar: member.avatar,
  };
}

export type ReportTeam = ReturnType<typeof describeTeam>;

/**
 * Week 0 gets the general title too, just like a missing week.
 */
export const getReportTitle = (week?: number) => (week ? `Week ${week} Report` : 'Weekly Report');

export const MANAGERS = [
  { key: 'best_manager', title: 'BEST MANAGER', emoji: '🔥' },
  { key: 'worst_manager', title: 'WORST MANAGER', emoji: '🤔' },
] as const;
