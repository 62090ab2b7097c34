import { checkWaiverStatus, getGameInProgressWaiverTeamsMap } from '@/rules/waivers';
import { RUN_MINUTE } from '@/rules/waivers/daily_schedule';
import { getTimeInTimezone, getTimeOfWallClock, US_PACIFIC } from '@/utils/time_zones';
import type { World } from '../domain';
import type { League, LeagueState } from '../leagues/types';
import { toScoreRecords } from '../sport/records';
import { findPlayer, seasonOf } from '../sport/sports';
import { statusOf } from './player_statuses';

/** Waivers run once a day, so that the claims for several players are weighed against each other. */
export function nextRunAfter({ settings }: League, time: number): number {
  const { year, month, day } = getTimeInTimezone(time, US_PACIFIC);
  const clock = { year, month, hour: settings.daily_waivers_hour ?? 0, minute: RUN_MINUTE };
  const sameDay = getTimeOfWallClock({ ...clock, day }, US_PACIFIC);
  return sameDay > time ? sameDay : getTimeOfWallClock({ ...clock, day: day + 1 }, US_PACIFIC);
}

/** By the rules with which the client labels its buttons. `until` is 0 for a free agent. */
export function waitOf(
  world: World,
  state: LeagueState,
  playerId: string,
  settings = state.league.settings,
) {
  const { league } = state;
  const now = world.now();
  const season = seasonOf(world, league);
  const games = season?.games.filter(({ week }) => week === settings.leg) ?? [];
  const { status, clearTime } = checkWaiverStatus(
    playerId,
    findPlayer(world, playerId)?.team,
    { [playerId]: statusOf(state, playerId) },
    getGameInProgressWaiverTeamsMap(
      season && toScoreRecords(season, games),
      league,
      season?.leg,
      now,
    ),
    settings,
    league.sport,
    now,
  );
  return { isLocked: status === 'locked', until: clearTime };
}
