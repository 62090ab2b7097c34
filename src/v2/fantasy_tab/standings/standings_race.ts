import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import { getDivisionDataFromLeague } from '@/rules/league';
import { getClinchedPlayoffsMap, getGamesRemainingUntilPlayoffs } from '@/rules/playoffs';
import { getRosterStandings, type League, type Roster } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';
import type { ById } from '@/utils/records';

/** Each division's teams, in the order in which they are given. */
export const splitIntoDivisions = (league: League, rosters: readonly Roster[]): Roster[][] =>
  getDivisionDataFromLeague(league, rosters).map(({ members }) =>
    members.flatMap((roster) => roster ?? []),
  );

/** Those of the teams that are sure to end among the first `places` of them. */
export function findClinched({ settings }: League, rosters: readonly Roster[], places?: number) {
  if (!settings.playoff_week_start) return {};
  const records = rosters.map(({ roster_id, settings: record }) => ({ ...record, roster_id }));
  // The records count the scored weeks: the sport's week may be ahead, or of another season.
  const week = (settings.last_scored_leg ?? 0) + 1;
  return getClinchedPlayoffsMap(records, places, getGamesRemainingUntilPlayoffs(week, settings));
}

const describeRecord = ({ settings }: Roster) =>
  ['wins', 'losses', 'ties', 'fpts', 'fpts_decimal'].map((key) => settings?.[key]).join(' ');

/** Roster id → its place in the league before that week; empty until that is known. */
export function useLastWeekRanks(leagueId: string, week = 0): ById<number> {
  const weekBefore = week - 1;
  // A corrected score changes the records, and with them how the table stood before.
  const records = useAppSelector(({ league }) =>
    league.rostersInLeague[leagueId]?.map(describeRecord).join(),
  );
  const place = `standings/${leagueId}/${weekBefore}`;
  const { result } = useLoadWhenMissing(
    `${place}/${records}`,
    (dispatch) => dispatch(getRosterStandings(leagueId, weekBefore)),
    weekBefore > 0,
  );
  const answered = result && !result.errors ? result.data : undefined;
  const [held, setHeld] = useState({ place, rows: answered });
  if (answered && answered !== held.rows) setHeld({ place, rows: answered });
  // The old ranks stay until the corrected ones are here.
  const rows = answered ?? (held.place === place ? held.rows : undefined) ?? [];
  return Object.fromEntries(
    rows.map(({ roster_id, rank }, index) => [roster_id, rank || index + 1]),
  );
}
