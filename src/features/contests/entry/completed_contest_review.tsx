/*
 * Shows the confirmation after a contest is entered: a heading with odds and payout, the entry's
 * card, and buttons to share, view entries or finish. Every way out goes through onClose with a
 * reason, which lets the caller decide where to go next. Sharing is the one action with a step
 * between, since its sheet opens over the review and reports back only once something was shared.
 * The parlay comes in through props and is not changed here.
 */
import { type Ref, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { ContestEntryCard } from '@/features/picks/entries/contest_entry_card';
import { TicketMark } from '@/features/picks/entries/ticket_mark';
import { calculatePayoutForParlay, getOddsForParlay, type Parlay } from '@/rules/picks';
import { getCurrencySymbol } from '@/rules/wallet';
import { CloseIconButton, GradientButton, Touchable } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText, GradientText } from '@/ui/text';
import {
  ColorsV2,
  createThemedStyleSheet,
  Fonts,
  getButtonGradientForSport,
  useAppTheme,
} from '@/ui/theme';
import type { PlacedEntry, ShareExit } from './log_share_exit';
import { readCancelData } from './open_cancel';
import { ShareEntrySheet, useCanShare } from './share_entry_sheet';

interface CompletedContestReviewProps extends PlacedEntry {
  /**
   * Three reasons are passed from here: 'closeWithoutSharing' from finish, 'entries' from VIEW
   * ENTRIES and 'shared' from the share sheet.
   */
  onClose: (reason: ShareExit) => void;
  scrollRef?: Ref<ScrollView>;
}

/** "9.3x •  $93 Contest Placed" */
export function describePlaced(parlay: Parlay): string {
  const { legs, currency_amount: amount, currency_type: currency } = parlay;
  // A parlay without legs counts as having zero, and the odds call gets an empty list to match.
  const numLegs = legs?.length ?? 0;
  const odds = getOddsForParlay({ parlay, legs: legs ?? [], numLegs });
  // Missing or zero odds, amount or currency give an empty string, so the subtitle stays blank
  // instead of showing a half-filled line.
  if (!odds || !amount || !currency) return '';
  const payout = calculatePayoutForParlay(parlay);
  // Whole payouts drop their decimals and others get two: 93 becomes "93", while 93.5 becomes
  // "93.50".
  const text = payout.toFixed(Number.isInteger(payout) ? 0 : 2);
  return `${odds}x •  ${getCurrencySymbol(currency)}${text} Contest Placed`;
}

/** Says that an entry is in and what it pays, and leads on: to a group, or to all entries. */
export function CompletedContestReview({
  parlay,
  origin,
  onClose,
  scrollRef,
}: CompletedContestReviewProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark, white } = useAppTheme();
  // One gradient serves the VIEW ENTRIES text and the share button, and its first colour tints the
  // ticket mark so that icon and text match.
  const gradient = getButtonGradientForSport('lounge');
  const canShare = useCanShare();
  // Only toggles the share sheet's visibility. Dismissing that sheet returns to the review,
  // whereas a completed share leaves it through onClose('shared').
  const [isSharing, setIsSharing] = useState(false);
  // Once offered, the card's foot stays, and says itself when the time has run out.
  const [isCancelable] = useState(() => readCancelData(parlay).isAllowCancel);

  // Shared by the close icon, DONE and the card's onPressShowCancel, so going off to cancel the
  // entry is reported as closing without sharing.
  const finish = () => onClose('closeWithoutSharing');
  return (
    <View style={styles.content}>
      <View style={styles.head}>
        <Row style={styles.title}>
          <View style={styles.disc}>
            <Icon color={white} name="checkmark" size={18} />
          </View>
          <AppText role="heading" style={styles.titleText}>
            Contest Entered!
          </AppText>
        </Row>
        <AppText style={styles.subtitle}>{describePlaced(parlay)}</AppText>
        <CloseIconButton color={white} onPress={finish} size={28} style={styles.close} />
      </View>
      <DragScrollView keyboardShouldPersistTaps="handled" ref={scrollRef} style={styles.scroller}>
        <ContestEntryCard
          disableHeaderNavigation
          hasLowRows
          hideDefaultFooter
          hideWagerTypeInfo
          onPressShowCancel={finish}
          parlay={parlay}
          showCancel={isCancelable}
          style={styles.card}
        />
        <Touchable onPress={() => onClose('entries')} style={styles.entries}>
          <TicketMark color={gradient[0]} />
          <GradientText colors={gradient} style={styles.label}>
            VIEW ENTRIES
          </GradientText>
        </Touchable>
      </DragScrollView>
      <View style={[styles.foot, { backgroundColor: backgroundDark }]}>
        {canShare && (
          <GradientButton
            gradient={gradient}
            iconComponent={<Icon color={ColorsV2.APP_NAVY} name="share-outline" size={20} />}
            onPress={() => setIsSharing(true)}
            text="SHARE TO GROUP"
          />
        )}
        <Touchable onPress={finish} style={styles.done}>
          <Icon color={white} name="checkmark" size={20} />
          <AppText color={white} style={styles.label}>
            DONE
          </AppText>
        </Touchable>
      </View>
      <ShareEntrySheet
        isVisible={isSharing}
        onClose={() => setIsSharing(false)}
        onShared={() => onClose('shared')}
        origin={origin}
        parlay={parlay}
      />
    </View>
  );
}

/**
 * The scroller may shrink but not grow, so a long card scrolls while head and foot stay in view,
 * and a short one leaves no gap above the foot. The content reaches 16 past its container on both
 * sides, and the foot puts 16 back as padding. The head's side padding of 56 keeps its centred
 * text clear of the close button, which takes up 36 from the right edge: 8 of offset and 28 of
 * size.
 */
const themed = createThemedStyleSheet((theme) => ({
  content: { flexShrink: 1, marginHorizontal: -16 },
  head: { alignItems: 'center', gap: 4, paddingHorizontal: 56, paddingBottom: 12 },
  title: { gap: 12, minHeight: 32 },
  disc: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.green,
  },
  titleText: { ...Fonts.Styles.H4, color: theme.white },
  subtitle: {
    fontFamily: Fonts.INTER_REGULAR,
    fontSize: 12,
    fontVariant: ['tabular-nums'],
    color: theme.secondaryText,
  },
  close: { position: 'absolute', top: -10, right: 8 },
  scroller: { flexGrow: 0, flexShrink: 1 },
  card: { marginVertical: 0 },
  entries: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 56,
  },
  label: Fonts.Styles.ButtonLarge,
  foot: {
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: theme.backgroundCard,
  },
  done: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 44,
  },
}));
