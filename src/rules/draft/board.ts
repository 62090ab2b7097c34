import { weakMapMemoize } from 'reselect';
import { sameList } from '@/utils/selectors';
import { getRosterCompletionList } from './completion';
import { getDraftSize, getPickInRound, getPickNumber, getRoundNumberFromPick } from './pick_order';
import { convertDraftSettingsToLeagueRosterPositions } from './roster_slots';
import type { Draft, DraftPick } from './types';

export interface PickPlace {
  pickRound: number;
  /** In calling order: in a reversed round the first column holds the last. */
  pickInRound: number;
}

/** A pick, or what is known of a place that is still empty. */
export interface DraftboardCell extends Partial<DraftPick>, Partial<PickPlace> {
  /** An auction's empty cell: the roster spot of its row, and whether that lies beyond the rounds. */
  position?: string;
  isExtraSlot?: boolean;
}

/** Rows of cells; a cell's column is its slot − 1. A row without a change stays the same list. */
export type Draftboard = readonly (readonly DraftboardCell[])[];

const PLACEHOLDER_SIZE = { teams: 12, rounds: 15 };

export const getPickPlace = (pickNumber: number, teams: number): PickPlace => ({
  pickRound: getRoundNumberFromPick(pickNumber, teams),
  pickInRound: getPickInRound(pickNumber, teams),
});

/** One and the same record for the same pick, so that a new one draws only its own cell. */
export const placePick = weakMapMemoize(
  (pick: DraftPick, pickNumber: number, teams: number): DraftPick & PickPlace => ({
    ...pick,
    ...getPickPlace(pickNumber, teams),
  }),
);

const openPick = weakMapMemoize(
  (pick_no: number, teams: number): DraftboardCell => ({
    pick_no,
    ...getPickPlace(pick_no, teams),
  }),
);

const openSpot = weakMapMemoize(
  (position: string, isExtraSlot: boolean): DraftboardCell => ({ position, isExtraSlot }),
);

const buildGrid = (
  rows: number,
  columns: number,
  getCell: (row: number, column: number) => DraftboardCell,
): Draftboard =>
  Array.from({ length: rows }, (_row, row) =>
    sameList(Array.from({ length: columns }, (_column, column) => getCell(row, column))),
  );

type BoardSource = Pick<Draft, 'type' | 'sport' | 'settings' | 'draftPicks'>;

function layOutRounds(draft: Omit<BoardSource, 'sport'>): Draftboard {
  const { teams, rounds } = getDraftSize(draft);
  return buildGrid(rounds, teams, (row, column) => {
    const pick_no = getPickNumber(column, row, teams, draft.type, draft.settings);
    const pick = draft.draftPicks?.[pick_no - 1];
    return pick ? placePick(pick, pick_no, teams) : openPick(pick_no, teams);
  });
}

function layOutAuction(draft: BoardSource): Draftboard {
  const { teams, rounds } = getDraftSize(draft);
  const spots = convertDraftSettingsToLeagueRosterPositions(draft.sport, draft.settings);
  const positions = spots.length === rounds ? spots : [];
  const picks = draft.draftPicks?.filter((pick) => pick !== undefined) ?? [];
  const columns = Array.from({ length: teams }, (_, column) => {
    const bought = picks.filter(({ metadata }) => Number(metadata?.slot) === column + 1);
    return getRosterCompletionList(positions, bought);
  });
  return buildGrid(
    Math.max(rounds, ...columns.map(({ length }) => length)),
    teams,
    (row, column) => columns[column][row]?.[1] ?? openSpot(positions[row] ?? 'bn', row >= rounds),
  );
}

export const layOutDraftboard = (draft: BoardSource): Draftboard =>
  draft.type === 'auction' ? layOutAuction(draft) : layOutRounds(draft);

/** What a board shows until its draft has come. */
export const getEmptyDraftboard = () => layOutRounds({ type: 'snake', settings: PLACEHOLDER_SIZE });
