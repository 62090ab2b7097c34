import { useAppSelector } from '@/core/store';
import { selectDraft } from '@/state/draft';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useRoom } from '../room';
import { useSlotBudget } from './use_slot_budget';

/** "MAX $187 … $200" under a team's name; after the auction only what it has left. */
export function AuctionBudgetLabel({ slot }: { slot: number }) {
  const styles = themed.useThemedStyles();
  const { draftId } = useRoom();
  const { maxBid, remainingBudget } = useSlotBudget(slot);
  const isOver = useAppSelector((state) => selectDraft(state, draftId)?.status === 'complete');
  return (
    <Row style={[styles.row, isOver && styles.centred]}>
      {!isOver && <AppText style={styles.most}>{`MAX $${maxBid}`}</AppText>}
      <AppText style={styles.left}>{`$${remainingBudget}`}</AppText>
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => {
  const amount = {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 9,
    lineHeight: 12,
    fontVariant: ['tabular-nums' as const],
  };
  return {
    row: { justifyContent: 'space-between', gap: 4, paddingHorizontal: 4 },
    centred: { justifyContent: 'center' },
    most: { ...amount, color: theme.primaryText },
    left: { ...amount, color: theme.secondaryText },
  };
});
