import { useMemo } from 'react';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { getOwnershipKey, type Player, type PlayerStatLine } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';
import type { ById } from '@/utils/records';
import {
  getDefaultSettings,
  getListCalendar,
  getListScoring,
  getOwnershipWeek,
} from './list_inputs';
import { type LoadedLines, loadLines } from './load_lines';
import { sortLines, valueLines } from './rank_lines';
import { EPlayerListType, type ListPlace, type ListSettings } from './types';

/** Whoever is watched shows in weeks without him, too: injured, or without a game. */
function addWatched(
  { lines, settings }: LoadedLines,
  sport: string,
  watched: ById<string> = {},
  records: ById<Player> = {},
): readonly PlayerStatLine[] {
  const listed = new Set(lines.map(({ player_id }) => player_id));
  const line = { sport, season: settings.season, season_type: REGULAR_SEASON, stats: {} };
  const missing = Object.keys(watched).flatMap((player_id) => {
    const player = records[player_id];
    return player && !listed.has(player_id) ? { ...line, player_id, player } : [];
  });
  return missing.length > 0 ? [...lines, ...missing] : lines;
}

/**
 * All of a list's lines in their order, by the chosen settings or else the season's. Points are
 * counted once a load, and the lines sorted once a column: a filter only passes over them.
 */
export function useRankedLines(
  place: ListPlace,
  chosen: ListSettings | undefined,
  column?: string,
  positionFilter?: string,
  watched?: ById<string>,
) {
  const { sport } = place;
  const calendar = useAppSelectorShallowEqual((state) => getListCalendar(state, place));
  const asked = useAppSelectorShallowEqual((state): ListSettings => {
    if (chosen) return chosen;
    const usual = getDefaultSettings(state, place);
    // Whoever is injured has no line in the present week.
    return positionFilter === 'IR' ? { ...usual, period: 'season_total' } : usual;
  });
  const { scoringType, scoringSettings, leagueType } = useAppSelectorShallowEqual((state) =>
    getListScoring(state, place, asked),
  );
  const mayFallBack = place.listType === EPlayerListType.LEADERS && !chosen;
  const { result, ...status } = useLoadWhenMissing(
    `player list ${JSON.stringify([place, asked, calendar.positions])}`,
    (dispatch) => dispatch(loadLines(place, asked, mayFallBack)),
  );

  const settings = result?.settings ?? asked;
  const week = getOwnershipWeek(calendar, settings.period);
  const ownership = useAppSelector(
    ({ player }) =>
      player.ownership[sport]?.[getOwnershipKey(calendar.season, REGULAR_SEASON, week, leagueType)],
  );
  const records = useAppSelector(({ player }) =>
    watched ? player.playerInfoMap[sport] : undefined,
  );
  const loaded = useMemo(
    () => result && addWatched(result, sport, watched, records),
    [result, sport, watched, records],
  );
  const valued = useMemo(
    () => valueLines(loaded ?? [], { sport, settings, scoringType, scoringSettings, ownership }),
    [loaded, sport, settings, scoringType, scoringSettings, ownership],
  );
  const isAverage = settings.period === 'season_average';
  const lines = useMemo(() => sortLines(valued, column, isAverage), [valued, column, isAverage]);
  return { lines, settings, calendar, ...status };
}
