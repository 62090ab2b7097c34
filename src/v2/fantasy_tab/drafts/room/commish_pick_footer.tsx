import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getDraftSlots, hoverPlayer } from '@/state/draft';
import { OutlineButton } from '@/ui/buttons';
import { Row, SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useCommishPick } from './commish_pick';
import { tellRoom } from './room_events';
import { useRoom } from './room_place';

/** Says whose pick the commissioner is filling, and is the way out of it. */
export function CommishPickFooter() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { draftId, sport, type, slot } = useRoom();
  const filled = useCommishPick();
  const team = useAppSelector((state) => {
    const column = filled && getDraftSlots(state, draftId)[filled.slotIndex];
    return column?.userId && column.userDisplayName;
  });
  if (!filled) return null;

  const isAuction = type === 'auction';
  const { setPlayer, setPlayerAuction } = KEYS.draftboard.screen;
  const text = isAuction
    ? localize(setPlayerAuction, { team: team || `Team ${filled.slotIndex + 1}` })
    : localize(setPlayer, { number: filled.pickNumber });
  const cancel = () => {
    if (isAuction) {
      dispatch(hoverPlayer(sport, draftId, '', slot, true));
      tellRoom({ type: 'auction_draft', action: 'hide_num_pad', draftId });
    }
    tellRoom({ type: 'draftboard', action: 'hideCommishSetPlayer', draftId });
  };
  return (
    <SafeAreaBottomContainer style={styles.footer}>
      <Row style={styles.row}>
        <AppText style={styles.text}>{text}</AppText>
        <OutlineButton
          height={32}
          text={localize(KEYS.common.Cancel).toUpperCase()}
          onPress={cancel}
        />
      </Row>
    </SafeAreaBottomContainer>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: theme.backgroundCard,
  },
  row: { minHeight: 56, paddingHorizontal: 16, gap: 16, justifyContent: 'space-between' },
  text: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
}));
