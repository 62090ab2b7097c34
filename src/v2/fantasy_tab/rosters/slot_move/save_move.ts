import { logException } from '@/core/crash';
import { KEYS, localize } from '@/core/localisation';
import type { Operation, RootState } from '@/core/store';
import { getPresentWeek } from '@/rules/league';
import { getPlayerName } from '@/rules/players';
import { keepLineupOnDevice } from '@/state/bootstrap';
import {
  forceUpdateMatchupLeg,
  rosterUpdateReserve,
  rosterUpdateStarters,
  rosterUpdateTaxi,
  updateMatchupLeg,
} from '@/state/league';
import { takeTurns } from '@/utils/take_turns';
import {
  getLeague,
  getRoster,
  getShownLeg,
  getShownSquad,
  type TeamView,
} from '../roster_sections';
import { carryOver, type LineupLists, type ListChange, type Place, planMove } from './plan_move';

export interface EditedTeam extends TeamView {
  /** A commissioner edits somebody's lineup. */
  isCommishForceUpdate?: boolean;
}

/** Saves one list where the view shows it: the week's leg has starters of its own. */
const saveList =
  (team: EditedTeam, { list, ids }: ListChange): Operation =>
  async (dispatch, getState) => {
    const { leagueId, rosterId, week, isCommishForceUpdate } = team;
    if (list === 'reserve') return dispatch(rosterUpdateReserve(leagueId, rosterId, ids));
    if (list === 'taxi') {
      return dispatch(rosterUpdateTaxi(leagueId, rosterId, ids, isCommishForceUpdate));
    }
    const leg = getShownLeg(getState(), team);
    if (!leg) return dispatch(rosterUpdateStarters(leagueId, rosterId, ids));
    const updateLeg = isCommishForceUpdate ? forceUpdateMatchupLeg : updateMatchupLeg;
    return dispatch(updateLeg(leagueId, rosterId, leg.leg ?? week, week, ids));
  };

function readLists(state: RootState, team: EditedTeam): LineupLists {
  const roster = getRoster(state, team);
  return {
    ...getShownSquad(getLeague(state, team), roster, getShownLeg(state, team)),
    reserve: roster?.reserve ?? [],
    taxi: roster?.taxi ?? [],
  };
}

/** One request of a move: a list as it was planned to be before it, and after it. */
interface Step {
  list: ListChange['list'];
  before: readonly string[];
  after: readonly string[];
}

interface Problem {
  reason: string;
  /** The step may have been saved all the same. */
  isLost?: boolean;
}

/** What others have changed since the move was planned stays as they left it. */
const saveStep =
  (team: EditedTeam, { list, before, after }: Step): Operation<Promise<Problem | undefined>> =>
  async (dispatch, getState) => {
    // The session has ended, or the user has left the league.
    if (!getRoster(getState(), team)) return { reason: localize(KEYS.roster.changedMeanwhile) };
    const change = carryOver(list, before, after, readLists(getState(), team)[list]);
    const { errors, isLost } = await dispatch(saveList(team, change));
    return errors && { reason: errors[0] ?? localize(KEYS.roster.notSaved), isLost };
  };

/** Takes back the steps that were saved, and resolves to what the user must be told. */
const takeBack =
  (team: EditedTeam, wayBack: Step[], { reason, isLost }: Problem): Operation<Promise<string>> =>
  async (dispatch) => {
    // Nobody knows how far the move has got: the user sees what the server holds, and decides.
    if (isLost) return reason;
    for (const step of wayBack) {
      const stuck = await dispatch(saveStep(team, step));
      if (stuck) return stuck.isLost ? stuck.reason : localize(KEYS.roster.partlySaved, { reason });
    }
    return reason;
  };

/** The reserve and the taxi squad know no weeks: whoever enters them leaves the present lineup too. */
function objectToUnseenGap(state: RootState, team: EditedTeam, changes: readonly ListChange[]) {
  const week = getPresentWeek(getLeague(state, team));
  if (team.week === week || !getShownLeg(state, team)) return undefined;
  const { starters, player_map } = getRoster(state, team) ?? {};
  const starterId = changes
    .flatMap(({ list, ids }) => (list === 'starters' ? [] : ids))
    .find((id) => starters?.includes(id));
  const player = player_map?.[starterId ?? ''];
  return player && localize(KEYS.roster.startsNow, { player: getPlayerName(player), week });
}

/** A move comes about whole or not at all: half of one would leave a starting slot empty. */
const carryOutMove =
  (team: EditedTeam, from: Place, to: Place): Operation<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const lists = readLists(getState(), team);
    const changes = planMove(lists, from, to);
    if (!changes) return localize(KEYS.roster.changedMeanwhile);
    const objection = objectToUnseenGap(getState(), team, changes);
    if (objection) return objection;

    const wayBack: Step[] = [];
    for (const { list, ids } of changes) {
      const problem = await dispatch(saveStep(team, { list, before: lists[list], after: ids }));
      if (problem) return dispatch(takeBack(team, wayBack, problem));
      wayBack.unshift({ list, before: ids, after: lists[list] });
      lists[list] = ids;
    }
    return undefined;
  };

const takeTurn = takeTurns();

/**
 * Exchanges the players of two places, from what the store holds. A team's moves take turns, so
 * that none builds on one that is half done or about to be refused. Resolves to what the user must
 * be told when it did not, or not wholly, come about.
 */
export const saveMove =
  (team: EditedTeam, from: Place, to: Place): Operation<Promise<string | undefined>> =>
  (dispatch) =>
    takeTurn(`${team.leagueId}/${team.rosterId}`, async () => {
      const problem = await dispatch(carryOutMove(team, from, to));
      await dispatch(keepLineupOnDevice(team.leagueId, team.rosterId)).catch(logException);
      return problem;
    });
