import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import {
  type DraftboardCell,
  type DraftPicksTradedMap,
  getDraftBoardBoxDirection,
  getDraftSize,
  getRoundNumberFromPick,
  getSlotNumberFromPick,
} from '@/rules/draft';
import { getDraftboard, getTradedPicksOnBoard, selectDraft } from '@/state/draft';
import { InTurn, PAINTED_APART, Row } from '@/ui/layout';
import { useRoom } from '../room';
import { BoardCell } from './board_cell';
import { CELL_HEIGHT } from './board_sizes';
import { useCellMenu } from './cell_menu';

/** The cell on the clock, each counted from 0. An auction has none: its columns fill side by side. */
export function useCurrentCell() {
  const { draftId } = useRoom();
  return useAppSelectorShallowEqual((state) => {
    const draft = selectDraft(state, draftId);
    const pick = draft?.currentPickNumber;
    if (!draft || !pick || !['drafting', 'paused'].includes(draft.status))
      return { row: -1, column: -1 };
    if (draft.type === 'auction')
      return { row: -1, column: Number(draft.metadata?.offering_slot || 0) - 1 };
    const { teams } = getDraftSize(draft);
    return {
      row: getRoundNumberFromPick(pick, teams) - 1,
      column: getSlotNumberFromPick(pick, teams, draft.type, draft.settings) - 1,
    };
  });
}

interface BoardRowProps {
  cells: readonly DraftboardCell[];
  rowIndex: number;
  rows: number;
  /** −1 when the pick on the clock is in another row. */
  currentColumn: number;
  traded?: DraftPicksTradedMap[number];
}

/** Only the row that a pick has changed is drawn, and in it only the cells that differ. */
const BoardRow = memo(function BoardRow({
  cells,
  rowIndex,
  rows,
  currentColumn,
  traded,
}: BoardRowProps) {
  const { draftId, type, slot, ownerId } = useRoom();
  const settings = useAppSelector((state) => selectDraft(state, draftId)?.settings);
  const openCell = useCellMenu();
  return (
    <Row style={styles.row}>
      {cells.map((cell, column) => {
        const trade = traded?.[column];
        return (
          <BoardCell
            cell={cell}
            column={column}
            direction={getDraftBoardBoxDirection(
              cells.length,
              rows,
              rowIndex,
              column,
              type,
              settings,
            )}
            holder={
              trade?.user && {
                name: trade.displayName ?? '',
                isOwn: trade.user.user_id === ownerId,
              }
            }
            isCurrent={column === currentColumn}
            isKeeper={!!cell.is_keeper}
            isOwnColumn={column === slot - 1}
            key={column}
            openCell={openCell}
            row={rowIndex}
          />
        );
      })}
    </Row>
  );
});

/** The picks by round and slot; in an auction, by roster spot. */
export function DraftboardGrid() {
  const { draftId, leagueId } = useRoom();
  const board = useAppSelector((state) => getDraftboard(state, draftId));
  const traded = useAppSelector((state) => getTradedPicksOnBoard(state, draftId, leagueId));
  const current = useCurrentCell();
  return board.map((cells, row) => (
    <InTurn key={row} placeholder={<View style={{ height: CELL_HEIGHT }} />}>
      <BoardRow
        cells={cells}
        currentColumn={row === current.row ? current.column : -1}
        rowIndex={row}
        rows={board.length}
        traded={traded[row]}
      />
    </InTurn>
  ));
}

const styles = StyleSheet.create({ row: PAINTED_APART });
