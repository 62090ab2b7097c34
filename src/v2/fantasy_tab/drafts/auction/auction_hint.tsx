import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectDraft } from '@/state/draft';
import { setHasSeenAuctionDraftboardTutorial } from '@/state/native_popup';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useRoom } from '../room';

/** Says once how an auction goes. A press anywhere on it puts it away for good. */
export function AuctionHint() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { draftId } = useRoom();
  const isDue = useAppSelector(
    (state) =>
      !state.nativePopup.hasSeenAuctionDraftboardTutorial &&
      selectDraft(state, draftId)?.status !== 'complete',
  );
  if (!isDue) return null;
  return (
    <Touchable onPress={() => dispatch(setHasSeenAuctionDraftboardTutorial())} style={styles.hint}>
      <AppText style={styles.title}>How an auction goes</AppText>
      <AppText style={styles.text}>
        Teams take turns to name a player, and everybody bids. MAX under a team is the most it can
        offer: it keeps $1 for each place still open.
      </AppText>
      <Icon color={styles.text.color} name="close" style={styles.close} />
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  hint: {
    position: 'absolute',
    left: 8,
    right: 8,
    bottom: 8,
    paddingVertical: 10,
    paddingLeft: 14,
    paddingRight: 40,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
    boxShadow: '0 0 8px #0000004d',
  },
  title: { fontFamily: Fonts.INTER_BOLD, fontSize: 13, color: theme.primaryText },
  text: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 12, color: theme.secondaryText },
  close: { position: 'absolute', top: 6, right: 6 },
}));
