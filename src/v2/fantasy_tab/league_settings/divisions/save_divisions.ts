import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { generateDivisions } from '@/rules/league';
import {
  configureDivisionsForRosters,
  getRostersInLeague,
  removeDivisionsForRosters,
  updateLeagueMetadata,
  updateLeagueSettings,
} from '@/state/league';
import { saveInTurn } from '../form/save_in_turn';

type Saving = Operation<Promise<Partial<Failure> | undefined>>;

const nameKey = (number: number) => `division_${number}`;
const avatarKey = (number: number) => `division_${number}_avatar`;

/** Deals the teams out anew. The new divisions have no names or pictures yet. */
export const saveDivisionCount =
  (leagueId: string, divisions: number): Saving =>
  (dispatch, getState) => {
    const league = getState().league.leaguesMap[leagueId];
    const metadata = { ...league.metadata };
    for (let number = 1; number <= (league.settings.divisions ?? 0); number += 1) {
      delete metadata[nameKey(number)];
      delete metadata[avatarKey(number)];
    }
    const rosters = getRostersInLeague(getState(), leagueId);
    const steps = saveInTurn([
      divisions < 2
        ? removeDivisionsForRosters(leagueId)
        : configureDivisionsForRosters(leagueId, generateDivisions(divisions, rosters)),
      updateLeagueSettings(leagueId, { ...league.settings, divisions }),
      updateLeagueMetadata(leagueId, metadata),
    ]);
    return dispatch(steps);
  };

export interface EditedDivision {
  /** As typed; an empty one leaves the name as it is. */
  name: string;
  avatar?: string;
  /** Roster ids, with null for each free place. */
  teams: readonly (number | null)[];
}

export const saveDivisions =
  (leagueId: string, divisions: readonly EditedDivision[]): Saving =>
  (dispatch, getState) => {
    const metadata = { ...getState().league.leaguesMap[leagueId].metadata };
    const divisionByRoster: Record<string, number> = {};
    for (const [index, { name, avatar, teams }] of divisions.entries()) {
      const number = index + 1;
      if (name) metadata[nameKey(number)] = name.trim();
      if (avatar) metadata[avatarKey(number)] = avatar.trim();
      for (const rosterId of teams) if (rosterId !== null) divisionByRoster[rosterId] = number;
    }
    const steps = saveInTurn([
      configureDivisionsForRosters(leagueId, divisionByRoster),
      updateLeagueMetadata(leagueId, metadata),
    ]);
    return dispatch(steps);
  };
