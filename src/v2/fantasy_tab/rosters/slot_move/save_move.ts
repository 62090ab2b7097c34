import { NETWORK_ERROR } from '@/core/api';
import { KEYS, localize } from '@/core/localisation';
import type { Operation, StoreAction } from '@/core/store';
import {
  forceUpdateMatchupLeg,
  rosterUpdateReserve,
  rosterUpdateStarters,
  rosterUpdateTaxi,
  updateMatchupLeg,
} from '@/state/league';
import { getRoster, getShownLeg, type TeamView } from '../roster_sections';
import { type ListChange, type Place, planMove } from './plan_move';

export interface EditedTeam extends TeamView {
  /** A commissioner edits somebody's lineup. */
  isCommishForceUpdate?: boolean;
}

/** Saves one list where the view shows it: the week's leg has starters of its own. */
const saveList =
  (team: EditedTeam, { list, ids }: ListChange): Operation =>
  async (dispatch, getState) => {
    const { leagueId, rosterId, round, isCommishForceUpdate } = team;
    if (list === 'reserve') return dispatch(rosterUpdateReserve(leagueId, rosterId, ids));
    if (list === 'taxi') {
      return dispatch(rosterUpdateTaxi(leagueId, rosterId, ids, isCommishForceUpdate));
    }
    const leg = getShownLeg(getState(), team);
    if (!leg) return dispatch(rosterUpdateStarters(leagueId, rosterId, ids));
    const updateLeg = isCommishForceUpdate ? forceUpdateMatchupLeg : updateMatchupLeg;
    return dispatch(updateLeg(leagueId, rosterId, leg.leg ?? round, round, ids));
  };

/**
 * Exchanges the players of two places, from what the store holds now. Resolves to what the user
 * must be told when it did not, or not wholly, come about.
 */
export const saveMove =
  (team: EditedTeam, from: Place, to: Place): Operation<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const roster = getRoster(getState(), team);
    const { starters, players } = getShownLeg(getState(), team) ?? roster ?? {};
    const lists = {
      players: players ?? [],
      starters: starters ?? [],
      reserve: roster?.reserve ?? [],
      taxi: roster?.taxi ?? [],
    };
    const changes = planMove(lists, from, to);
    if (!changes) return localize(KEYS.roster.changedMeanwhile);

    for (const [index, change] of changes.entries()) {
      const { errors }: StoreAction = await dispatch(saveList(team, change));
      if (!errors) continue;
      const [error = NETWORK_ERROR] = errors;
      const reason = error === NETWORK_ERROR ? localize(KEYS.roster.notSaved) : error;
      return index === 0 ? reason : localize(KEYS.roster.partlySaved, { reason });
    }
    return undefined;
  };
