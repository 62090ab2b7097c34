import { ScrollView, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getEmptyDraftboard } from '@/rules/draft';
import { selectDraft } from '@/state/draft';
import { Row } from '@/ui/layout';
import { FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet } from '@/ui/theme';
import { useBoardView, useRoom } from '../room';
import { BelowBoard } from './below_board';
import { BOARD_MARGIN, CELL_HEIGHT, getCellWidth, getHeadHeight } from './board_sizes';
import { DraftUserHeader } from './draft_user_header';
import { DraftboardGrid } from './draftboard_grid';
import { useFollowPick } from './use_follow_pick';

/** Cells without words, in the place of the real ones. */
function EmptyBoard() {
  const styles = themed.useThemedStyles();
  const { type } = useRoom();
  return (
    <View accessibilityLabel="Loading" style={styles.empty}>
      <View style={{ height: getHeadHeight(type) }} />
      {getEmptyDraftboard().map((cells, row) => (
        <Row key={row}>
          {cells.map((_cell, column) => (
            <View key={column} style={[styles.cell, { width: getCellWidth(type) - 2 }]} />
          ))}
        </Row>
      ))}
    </View>
  );
}

/** The picks of a draft by round and slot, under those who make them. */
export function Draftboard() {
  const styles = themed.useThemedStyles();
  const { draftId, isReady, type, slot } = useRoom();
  const { covered } = useBoardView();
  const { sideways, down } = useFollowPick();
  const teams = useAppSelector((state) => selectDraft(state, draftId)?.settings?.teams ?? 0);
  if (!isReady) return <EmptyBoard />;

  const width = getCellWidth(type);
  const ownColumn = slot > 0 && { width, left: BOARD_MARGIN + (slot - 1) * width };
  return (
    <FixedTextSize>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        {...sideways}
        contentContainerStyle={styles.page}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={[styles.board, { maxWidth: teams * width + 2 * BOARD_MARGIN }]}
      >
        <Row style={styles.heads}>
          {ownColumn && <View style={[styles.ownColumn, styles.ownHead, ownColumn]} />}
          {Array.from({ length: teams }, (_, index) => (
            <DraftUserHeader index={index} key={index} />
          ))}
        </Row>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          {...down}
          contentContainerStyle={[styles.rows, { paddingBottom: covered + 8 }]}
          showsVerticalScrollIndicator={false}
          style={styles.fill}
        >
          <View>
            {ownColumn && (
              <View
                style={[styles.ownColumn, styles.ownCells, ownColumn, { left: (slot - 1) * width }]}
              />
            )}
            <DraftboardGrid />
          </View>
          <BelowBoard />
        </ScrollView>
      </ScrollView>
    </FixedTextSize>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  fill: { flex: 1 },
  // A window that is wider has it in the middle.
  board: { flex: 1, width: '100%', alignSelf: 'center' },
  page: { flexDirection: 'column', minHeight: '100%' },
  heads: { paddingHorizontal: BOARD_MARGIN },
  rows: { paddingHorizontal: BOARD_MARGIN },
  ownColumn: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    backgroundColor: theme.lavender,
    opacity: 0.4,
  },
  ownHead: { borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  ownCells: { borderBottomLeftRadius: 6, borderBottomRightRadius: 6 },
  empty: { flex: 1, overflow: 'hidden', paddingHorizontal: BOARD_MARGIN },
  cell: {
    height: CELL_HEIGHT - 2,
    margin: 1,
    borderRadius: 6,
    flexShrink: 0,
    backgroundColor: theme.backgroundDark,
  },
}));
