import { useState } from 'react';
import { type RootState, useAppDispatch, useAppStore } from '@/core/store';
import { getDivisionDataFromLeague } from '@/rules/league';
import { getRostersInLeague } from '@/state/league';
import { type EditedDivision, saveDivisions } from './save_divisions';

interface Edits {
  divisions: readonly EditedDivision[];
  /** The teams that have no division, those taken out last at the end. */
  unassigned: readonly number[];
}

/** A place in a division, both counted from 0. */
export interface Place {
  division: number;
  slot: number;
}

function readDivisions(state: RootState, leagueId: string): Edits {
  const rosters = getRostersInLeague(state, leagueId);
  const divisions = getDivisionDataFromLeague(state.league.leaguesMap[leagueId], rosters).map(
    ({ name = '', avatar, members }) => ({
      name,
      avatar,
      teams: members.map((roster) => roster?.roster_id ?? null),
    }),
  );
  const assigned = divisions.flatMap(({ teams }) => teams);
  const unassigned = rosters.map(({ roster_id: id }) => id).filter((id) => !assigned.includes(id));
  return { divisions, unassigned };
}

/** A league's divisions as they were when the form was opened, with what it has changed since. */
export function useDivisionEdits(leagueId: string) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const [start] = useState(() => readDivisions(store.getState(), leagueId));
  const [edits, setEdits] = useState(start);

  const change = (division: number, changed: Partial<EditedDivision>) =>
    setEdits(({ divisions, ...others }) => ({
      ...others,
      divisions: divisions.map((held, index) =>
        index === division ? { ...held, ...changed } : held,
      ),
    }));
  const put = ({ division, slot }: Place, rosterId: number | null) =>
    change(division, { teams: edits.divisions[division].teams.with(slot, rosterId) });

  const fill = (place: Place, rosterId: number) => {
    put(place, rosterId);
    setEdits(({ unassigned, divisions }) => ({
      divisions,
      unassigned: unassigned.filter((id) => id !== rosterId),
    }));
  };
  const empty = (place: Place) => {
    const rosterId = edits.divisions[place.division].teams[place.slot];
    if (rosterId === null) return;
    put(place, null);
    setEdits(({ unassigned, divisions }) => ({
      divisions,
      unassigned: [...unassigned, rosterId],
    }));
  };
  const save = () => dispatch(saveDivisions(leagueId, edits.divisions));
  return { ...edits, isChanged: edits !== start, change, fill, empty, save };
}
