import type { World } from '../domain';
import { announceLeague } from './announcements';
import { crownChampion } from './playoffs';
import { updateTable } from './standings';
import type { LeagueState } from './types';
import { reviseReports } from './weekly_report';
import { redrawPlayoffs } from './weeks';

/** A week's legs were changed by hand: all that was worked out from them follows. */
export function followCorrection(world: World, state: LeagueState, week: number): void {
  updateTable(world, state);
  redrawPlayoffs(world, state, week);
  reviseReports(world, state, week);
  if (state.league.status !== 'complete') return;
  crownChampion(state);
  announceLeague(world, state, 'league_updated');
}
