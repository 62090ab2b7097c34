import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { showToast } from '@/core/message_bus';
import { useAppStore } from '@/core/store';
import { triggerHaptic } from '@/platform/haptics';
import { getTimeRemaining } from '@/rules/draft';
import { bidPlayer, draftForceAuctionPick, nominatePlayer, selectDraft } from '@/state/draft';
import { GradientButton, Touchable } from '@/ui/buttons';
import { useAppState, useSending, useSyncedRef } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { TimerRing, type TimerRingControls } from '@/ui/indicators';
import { Center, Row } from '@/ui/layout';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { Duration } from '@/utils/duration';
import { usePositionLimit } from '../players/draft_button';
import { tellRoom, unlessPassed, useCommishPick, useRoom, useRoomEvents } from '../room';
import { AuctionOffers } from './auction_offers';
import type { Auction } from './use_auction';
import { usePlayerPosition } from './use_player_position';
import { useSlotBudget } from './use_slot_budget';

const MOST_DIGITS = 4;
const RING = { size: 30, width: 3, backgroundColor: '#02204733' } as const;

/** The time that is left, of which only the server knows the end. */
function BidClock({ timerEnd }: { timerEnd: string }) {
  const { dark } = useAppTheme();
  const ring = useRef<TimerRingControls>(null);
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (timerEnd && isActive) {
      ring.current?.startTimer(Duration.seconds(getTimeRemaining(0, 0, timerEnd)));
    }
  }, [timerEnd, isActive]);
  return (
    <Center>
      <TimerRing {...RING} ref={ring} tintColor={dark} />
      <View style={{ position: 'absolute' }}>
        <Icon color={dark} name="time-outline" size={16} />
      </View>
    </Center>
  );
}

/**
 * A second's pause after an offer that has reached the user's amount, so that nobody outbids by a
 * press too late. An amount that is still higher can be offered at once.
 */
function useCooldown(highestBid: number, isLeading: boolean, amount: number): boolean {
  const [isOn, setIsOn] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latestAmountRef = useSyncedRef(amount);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new offer begins it anew
  useEffect(() => {
    if (latestAmountRef.current > highestBid) return;
    clearTimeout(timer.current);
    setIsOn(true);
    timer.current = setTimeout(() => setIsOn(false), Duration.seconds(1));
  }, [highestBid, isLeading]);
  return isOn;
}

/** Nominates, offers, or assigns a player to the team that the commissioner fills. */
function useOffer({ isFilling, isNominating, ownChoice, nominatedId }: Auction) {
  const { draftId, sport, slot } = useRoom();
  const filled = useCommishPick();
  const store = useAppStore();
  const { dispatch } = store;
  const { send, loading } = useSending();

  const request = (amount: number) => {
    if (filled) {
      const slotOfTeam = filled.slotIndex + 1;
      return dispatch(draftForceAuctionPick(sport, draftId, ownChoice, amount, slotOfTeam, false));
    }
    const answer = isNominating
      ? dispatch(nominatePlayer(sport, draftId, ownChoice, slot, amount))
      : dispatch(bidPlayer(sport, draftId, nominatedId, amount, slot));
    return unlessPassed(store, answer, () => {
      const { nominated_player_id: nowNominated = '', highest_offer: highest } =
        selectDraft(store.getState(), draftId)?.metadata ?? {};
      return nowNominated !== nominatedId || Number(highest) >= amount;
    });
  };
  const offer = (amount: number) => {
    if (isFilling && !ownChoice) {
      showToast({ icon: 'error', text: 'Please select a player' });
      return;
    }
    send({
      request: () => request(amount),
      onSuccess: () => {
        if (isFilling) tellRoom({ type: 'draftboard', action: 'hideCommishSetPlayer', draftId });
        tellRoom({ type: 'auction_draft', action: 'hide_num_pad', draftId });
      },
      onErrors: ([reason]) => {
        triggerHaptic('notificationError');
        showToast({ icon: 'error', text: `Error: ${reason}`, time: 2500 });
      },
    });
  };
  return { offer, loading };
}

/** The offers so far, the user's amount, and the button that offers it. */
export function AuctionBidRow({ auction }: { auction: Auction }) {
  const styles = themed.useThemedStyles();
  const { mint, primaryText } = useAppTheme();
  const { draftId, slot } = useRoom();
  const { isFilling, isNominating, isFull, hasPassed, nominatedId } = auction;
  // Whom the commissioner assigns has nothing to do with the offers for somebody else.
  const isLeading = auction.isLeading && !isFilling;
  const highestBid = isFilling ? 0 : auction.highestBid;
  const filled = useCommishPick();
  const { maxBid } = useSlotBudget(filled ? filled.slotIndex + 1 : slot);
  const isOverLimit = usePositionLimit(usePlayerPosition(auction.shownId)) !== undefined;
  const { offer, loading } = useOffer(auction);

  const [amount, setAmount] = useState(0);
  const [isTyping, setIsTyping] = useState(false);
  // An amount that a rival has reached is dropped, and never raised by itself. Digits may still follow.
  if (amount && amount <= highestBid && !isTyping) setAmount(0);
  const type = (change: (before: number) => number) => {
    setIsTyping(true);
    setAmount(change);
  };
  useRoomEvents('auction_draft', {
    num_pad_entry: ({ num }) => type((before) => Number(`${before}${num}`.slice(0, MOST_DIGITS))),
    num_pad_back: () => type((before) => Math.floor(before / 10)),
    hide_num_pad: () => setIsTyping(false),
  });
  const isCooling = useCooldown(highestBid, isLeading, amount);

  const isWaiting =
    !isFilling &&
    (isNominating
      ? !auction.ownChoice || isOverLimit
      : isLeading || !nominatedId || isFull || hasPassed || isOverLimit || slot < 1);
  const isTooHigh = !isFilling && amount > maxBid;
  const isEnough = isFilling || isNominating ? amount > 0 : amount > highestBid;
  const isOpen = !isWaiting && !isCooling && isEnough && !isTooHigh;
  const action = isFilling ? 'Assign' : isNominating ? 'Nominate' : 'Offer';
  const label = isWaiting
    ? isNominating
      ? 'SELECT PLAYER'
      : 'WAITING...'
    : [action, amount && `$${amount}`].filter(Boolean).join(' ').toUpperCase();
  const shown = amount || highestBid;
  const leader = !isLeading && !amount && highestBid ? auction.leaderName : undefined;
  const note = isLeading ? 'You lead' : leader ? `${leader} leads` : `Max $${maxBid}`;
  const add = (more: number) => setAmount((before) => Math.max(before, highestBid) + more);

  return (
    <View style={styles.block}>
      <View style={styles.offers}>{!!nominatedId && <AuctionOffers playerId={nominatedId} />}</View>
      <Row style={styles.row}>
        <Row
          style={[
            styles.field,
            amount > 0 && { borderColor: mint },
            isTooHigh && styles.tooHigh,
            isWaiting && styles.faded,
          ]}
        >
          <Touchable
            accessibilityLabel={`Amount $${shown}`}
            disabled={isWaiting}
            onPress={() => tellRoom({ type: 'auction_draft', action: 'show_num_pad', draftId })}
            style={styles.amount}
          >
            <AppText numberOfLines={1} style={styles.number}>{`$${shown}`}</AppText>
            <AutoShrinkText shorter={leader} style={styles.note} text={note} />
          </Touchable>
          {[1, 5].map((more) => (
            <Touchable
              disabled={isWaiting}
              key={more}
              onPress={() => add(more)}
              style={styles.step}
            >
              <AppText color={mint} style={styles.stepWord}>{`+${more}`}</AppText>
            </Touchable>
          ))}
        </Row>
        {isLeading && nominatedId ? (
          <AppText style={styles.leading}>{'YOU HAVE THE\nHIGHEST OFFER'}</AppText>
        ) : (
          <GradientButton
            accessibilityLabel={label}
            buttonStyles={styles.buttonPadding}
            disable={!isOpen}
            height={46}
            loading={loading}
            onPress={() => offer(amount)}
            shadowHeight={0}
            style={styles.button}
            textComponent={
              <Row style={styles.label}>
                {!isWaiting && !isFilling && <BidClock timerEnd={auction.timerEnd} />}
                <AutoShrinkText
                  style={[styles.word, { color: isOpen ? '#022047' : primaryText }]}
                  text={label}
                />
              </Row>
            }
          />
        )}
      </Row>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  block: { backgroundColor: theme.backgroundDark },
  offers: { height: 23 },
  row: { gap: 8, height: 46, marginVertical: 6, paddingHorizontal: 16 },
  field: {
    flex: 1,
    height: 46,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.backgroundCard,
    backgroundColor: theme.backgroundCard,
    overflow: 'hidden',
  },
  tooHigh: { borderColor: theme.salmon },
  faded: { opacity: 0.3 },
  amount: { flex: 1, justifyContent: 'center', paddingLeft: 12 },
  number: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 19,
    lineHeight: 23,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  note: {
    fontFamily: Fonts.INTER_MEDIUM,
    fontSize: 11,
    lineHeight: 14,
    color: theme.secondaryText,
  },
  step: {
    width: 44,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: 1,
    borderColor: theme.backgroundDark,
  },
  stepWord: { fontFamily: Fonts.INTER_BOLD, fontSize: 14 },
  button: { width: 148 },
  buttonPadding: { paddingHorizontal: 8 },
  label: { gap: 6, justifyContent: 'center' },
  word: { fontFamily: Fonts.POPPINS_BOLD, fontSize: 11, letterSpacing: 0.2, flexShrink: 1 },
  leading: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 11,
    lineHeight: 15,
    width: 148,
    textAlign: 'center',
    color: '#FFAE57',
  },
}));
