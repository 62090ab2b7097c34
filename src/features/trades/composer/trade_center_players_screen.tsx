/*
 * Holds a trade while it is put together and follows it until it is sent. One draft is the source:
 * the columns change its items, and each render derives from it the proposal that the panel and
 * the preview get. A trade sent from the preview reports through follower.onSent, which turns this
 * screen into OfferSent. One sent from the panel goes through onTradeDone, which closes the trade
 * center and may open a conversation. If sending fails, the user is offered a new copy of this
 * screen, filled with the same trade and its failure.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Failure } from '@/core/api';
import { useAppDispatch, useAppSelectorShallowEqual } from '@/core/store';
import { openConversation } from '@/features/direct_messages/message_people';
import {
  getMainState,
  hasUnsent,
  offerBack,
  pushMain,
  useAppNavigation,
  useDiscardQuestion,
} from '@/navigation';
import {
  listTradeItems,
  type TradeItem,
  type TradeSelection,
  toTradeSelection,
} from '@/rules/trades';
import { useAppWindowDimensions, useIsOpen, useSyncedRef } from '@/ui/hooks';
import { RosterBoard } from '../columns/roster_board';
import { COLUMN_WIDTH } from '../columns/roster_columns';
import { COLUMN_GAP } from '../columns/trade_center_sticky_header';
import { announceTrade } from '../sending/announce_trade';
import type { TradeFollower } from '../sending/proposal_form';
import type { EarlierOffer, Proposal } from '../sending/send_proposal';
import { PAGE_MARGIN, READING_WIDTH } from '../trade_page';
import { ComposerColumn } from './composer_column';
import { OfferSent } from './offer_sent';
import { TradePanel } from './trade_panel';
import { useTradeCenterExit } from './use_trade_center_exit';

interface TradeCenterPlayersScreenProps extends TradeSelection, EarlierOffer {
  leagueId: string;
  myRosterId: number;
  /** The partners. */
  rosterIds: readonly number[];
  isAllowGoBack?: boolean;
  /** Comes with a trade that was put together here before, and was not sent. */
  lastFailure?: Failure;
  /** For an opener that comes back afterwards. Not called when a conversation opens instead. */
  onClose?: () => void;
}

const DISCARD = {
  title: 'Discard this trade?',
  message: 'It has not been sent yet.',
  cancel: 'Keep trading',
};

interface Draft extends EarlierOffer {
  items: readonly TradeItem[];
  /** By the user, since it was opened. */
  isChanged?: boolean;
  /** The offer that the preview has made of it. */
  sentId?: string;
}

/** Where a trade is put together: a column a team, and below them what it comes to. */
export function TradeCenterPlayersScreen(props: TradeCenterPlayersScreenProps) {
  const { leagueId, myRosterId, isAllowGoBack, modifyTradeData, counterTradeData, lastFailure } =
    props;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // The user's team always comes first; the panel and onErrors rely on that. Partners missing from
  // the loaded rosters are left out, but while no rosters are loaded all are kept. The filter
  // makes a new array on each run, hence the shallow comparison.
  const rosterIds = useAppSelectorShallowEqual(({ league }) => {
    const rosters = league.rostersInLeagueMap[leagueId];
    return [myRosterId, ...props.rosterIds.filter((id) => !rosters || rosters[id])];
  });

  // The props are read only once, for the first draft. A trade that comes back after a failure
  // counts as changed, so leaving it brings up the discard question.
  const [draft, setDraft] = useState<Draft>(() => ({
    items: listTradeItems(props),
    modifyTradeData,
    counterTradeData,
    isChanged: !!lastFailure,
  }));
  // What remains in earlier is the offer that this trade modifies or counters, if there is one.
  const { items, isChanged, sentId, ...earlier } = draft;
  const proposal: Proposal = { leagueId, rosterIds, ...toTradeSelection(items), ...earlier };

  // Builds on the held draft, since modals call this after later renders. Any call marks the draft
  // as changed, even one that restores the first state.
  const changeItems = (change: (items: readonly TradeItem[]) => TradeItem[]) =>
    setDraft((held) => ({ ...held, items: change(held.items), isChanged: true }));

  const isOpen = useIsOpen();
  const [isSending, setIsSending] = useState(false);
  // Travels to the preview as a parameter, so that a sending started there still reports to this
  // screen.
  const follower: TradeFollower = {
    onSending: setIsSending,
    // Replaces the whole draft instead of merging. The earlier offer and isChanged go with it, so
    // nothing is left to discard.
    onSent: (transactionId) => setDraft({ items: [], sentId: transactionId }),
    onErrors(_, failure) {
      // The screen takes its partners without the user's team, so [4, 7, 9] goes back in as
      // myRosterId 4 and rosterIds [7, 9].
      const [, ...partners] = rosterIds;
      const composed = { ...proposal, myRosterId, rosterIds: partners, lastFailure: failure };
      offerBack(
        { ...failure, hasLeft: !isOpen() },
        { thing: 'trade', done: 'sent', goOn: DISCARD.cancel },
        () => pushMain('TradeCenterPlayersScreen', composed),
      );
    },
  };

  const onCloseRef = useSyncedRef(props.onClose);
  // A ref, because the cleanup below must read the value as it stands when the screen goes, not as
  // it was on mount.
  const isAnnounced = useRef(false);
  useEffect(
    () => () => {
      if (!isAnnounced.current) onCloseRef.current?.();
    },
    [onCloseRef],
  );

  const [isDone, setIsDone] = useState(false);
  // Asks only about changes that would be lost: not for an untouched or empty trade, nor during or
  // after sending.
  useDiscardQuestion(!!isChanged && items.length > 0 && !isSending && !isDone, DISCARD);
  const exit = useTradeCenterExit();
  const closeTradeCenter = useEffectEvent(() => exit.close());
  // Closing waits for the render in which isDone has switched the discard question off. Closed
  // directly from onTradeDone, the still filled draft would bring the question up.
  useEffect(() => {
    if (isDone) closeTradeCenter();
  }, [isDone]);

  const onTradeDone = async (transactionId: string, shouldAnnounce: boolean) => {
    // The user may have opened something else while it was on its way.
    const isHere = navigation.isFocused();
    // Set before the screen closes, because the cleanup reads it to decide whether to call
    // onClose.
    isAnnounced.current = shouldAnnounce && isHere;
    if (isHere) setIsDone(true);
    else setDraft({ items: [], sentId: transactionId });
    // This proposal belongs to the render that the call came from, so it still holds the items
    // even after the draft has been emptied above.
    const dmId = shouldAnnounce && (await dispatch(announceTrade(proposal, transactionId)));
    if (!dmId || !isHere) return;
    // The league would close what the user has gone on to meanwhile, and what is unsent elsewhere.
    const hasGoneOn = getMainState()?.routes.some(({ name }) => name === 'TradeCenterModal');
    openConversation(dmId, hasGoneOn || hasUnsent() ? undefined : leagueId);
  };

  const preview = () => navigation.navigate('TradeCenterPreviewScreen', { ...proposal, follower });

  const { width } = useAppWindowDimensions();
  // One gap is added because n columns have only n - 1 gaps between them. With 600 to fill, a gap
  // of 8 and two teams, (600 + 8) / 2 - 8 = 300 each, and 300 + 8 + 300 fills it exactly.
  // COLUMN_WIDTH is the lower limit, so many teams run wider than the window.
  const room = Math.min(width, READING_WIDTH) - 2 * PAGE_MARGIN + COLUMN_GAP;
  // Must stay below the hooks, which have to run in the same order on every render.
  if (sentId) return <OfferSent leagueId={leagueId} transactionId={sentId} />;
  return (
    <RosterBoard
      leagueId={leagueId}
      rosterIds={rosterIds}
      isAllowGoBack={isAllowGoBack}
      columnWidth={Math.max(COLUMN_WIDTH, Math.floor(room / rosterIds.length) - COLUMN_GAP)}
      footer={
        <TradePanel
          follower={follower}
          isSending={isSending}
          lastFailure={lastFailure}
          onNext={preview}
          onTradeDone={onTradeDone}
          proposal={proposal}
        />
      }
      renderColumn={(rosterId, isReady) => (
        <ComposerColumn
          leagueId={leagueId}
          rosterId={rosterId}
          rosterIds={rosterIds}
          isReady={isReady}
          items={items}
          onChange={changeItems}
        />
      )}
      title={getTitle(earlier)}
    />
  );
}

/**
 * An offer that is being modified keeps that title even if it carries counter data too.
 */
function getTitle({ modifyTradeData, counterTradeData }: EarlierOffer): string {
  if (modifyTradeData) return 'Modify Trade';
  return counterTradeData ? 'Counter Offer' : 'Propose Trade';
}
