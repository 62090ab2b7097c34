import type { PayloadOf } from '@/core/store';
import { keepEqual, withEntryAt } from '@/utils/records';
import type { PlayerState } from '../state';
import type { ScheduledGame } from '../types';

/** Files each game under both of its teams, at its week. A team's several games of a week are a list. */
export function fileSchedule(
  { scheduleByTeam }: PlayerState,
  { sport, season, seasonType, schedule }: PayloadOf<'player/GET_SCHEDULE_BY_SEASON_COMPLETED'>,
): Partial<PlayerState> {
  const teams: Record<string, (ScheduledGame | ScheduledGame[])[]> = {};
  for (const game of schedule) {
    for (const { team } of [game.home, game.away]) {
      teams[team] ??= [];
      const held = teams[team][game.week - 1];
      teams[team][game.week - 1] = held ? [held, game].flat() : game;
    }
  }
  // Every row that opens dispatches the remembered schedule again.
  const filed = keepEqual(scheduleByTeam[sport]?.[season]?.[seasonType], teams);
  return { scheduleByTeam: withEntryAt(scheduleByTeam, [sport, season, seasonType], filed) };
}
