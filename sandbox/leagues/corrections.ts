import type { World } from '../domain';
import { announceLeague, announceLeg } from './announcements';
import { crownChampion } from './playoffs';
import { scoreLeg } from './scoring';
import { updateTable } from './standings';
import type { LeagueState } from './types';
import { reviseReports } from './weekly_report';
import { redrawPlayoffs } from './weeks';

/** A week's legs were changed by hand: all that was worked out from them follows. */
export function followCorrection(
  world: World,
  state: LeagueState,
  week: number,
  playoffsFrom = week,
): void {
  updateTable(world, state);
  redrawPlayoffs(world, state, playoffsFrom);
  reviseReports(world, state, week);
  if (state.league.status !== 'complete') return;
  crownChampion(state);
  announceLeague(world, state, 'league_updated');
}

/** The league's scoring has changed: its weeks so far are worth something else too. */
export function scoreAnew(world: World, state: LeagueState): void {
  const { leg: present, last_scored_leg: lastScored, playoff_week_start } = state.league.settings;
  for (const [week, legs] of state.legs) {
    if (week > present) continue;
    for (const leg of legs.values()) {
      scoreLeg(world, state, leg);
      announceLeg(world, leg);
    }
  }
  if (lastScored) followCorrection(world, state, 1, (playoff_week_start ?? 0) - 1);
}
