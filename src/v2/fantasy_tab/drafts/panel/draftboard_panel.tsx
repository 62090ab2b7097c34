/*
 * Lays a draggable panel over the draft board, with tabs inside it and hints and chat bubbles
 * riding on top. Drags, tab presses, room events and dismissals all end in one state, the place:
 * collapsed, default or expanded. The sheet keeps its expanded height and is only shifted by a
 * shared offset. Its children get that offset from the view provider, along with the padding for
 * what hangs below the screen at the default place. The pool and queue providers wrap the whole
 * panel, so its tabs share one of each.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useAppSelector, useAppStore } from '@/core/store';
import type { Comment } from '@/state/comment';
import { isAuthorHidden } from '@/state/local_data';
import { BarePressable } from '@/ui/buttons';
import { SnapView, type SnapViewHandle } from '@/ui/drag';
import { useDidUpdateEffect, useDismissRequest, useFirstFocus } from '@/ui/hooks';
import { CLIPPED } from '@/ui/layout';
import { GrabHandle } from '@/ui/sheets';
import { DeferredFreeze } from '@/ui/tabs';
import { createThemedStyleSheet } from '@/ui/theme';
import { AuctionFade, AuctionHead } from '../auction/auction_head';
import { AuctionHint } from '../auction/auction_hint';
import { AuctionNumPad } from '../auction/auction_num_pad';
import { QueueProvider } from '../queue/queue_provider';
import { tellRoom, useBoardView, useRoom, useRoomEvents } from '../room';
import { CommentBubble } from './comment_bubble';
import { getPanelOffsets, type PanelPlace, PLACES } from './panel_sizes';
import { PanelTabBar } from './panel_tab_bar';
import { PanelViewProvider, usePanelHeights } from './panel_view';
import { PeriodWarning } from './period_warning';
import { BoardShade, RidingOnPanel, ROOM_ABOVE } from './riding_on_panel';
import { getPanelTabs, type PanelTab } from './tabs';
import { PoolProvider } from './use_pool';
import { VoiceHint } from './voice_hint';

interface DraftboardPanelProps {
  /** The tab that is open first, and again when the screen is asked for anew. */
  defaultTab?: PanelTab['key'];
}

/** Lies over the board's lower part: players, queue, teams and chat. */
export function DraftboardPanel(props: DraftboardPanelProps) {
  return (
    <PoolProvider>
      <QueueProvider>
        <Panel {...props} />
      </QueueProvider>
    </PoolProvider>
  );
}

function Panel({ defaultTab }: DraftboardPanelProps) {
  const styles = themed.useThemedStyles();
  const { draftId, type, isReady } = useRoom();
  const isAuction = type === 'auction';
  const isScreenReaderOn = useAppSelector(({ misc }) => misc.screenReaderEnabled);

  const tabs = getPanelTabs(type);
  const [openKey, setOpenKey] = useState(defaultTab);
  // An unknown key, or none, opens the first tab. `openKey` itself stays unset in the latter case,
  // which the starting place below relies on.
  const open = tabs.find(({ key }) => key === openKey) ?? tabs[0];
  const [keptKeys, setKeptKeys] = useState<readonly string[]>([]);
  // Set while rendering, so that React renders again at once and a kept tab shows without delay.
  // The `includes` check ends the repetition. Keys are added here and never taken out.
  if (open.isKept && !keptKeys.includes(open.key)) setKeptKeys([...keptKeys, open.key]);

  const sheet = useRef<SnapViewHandle>(null);
  const heights = usePanelHeights();
  const offsets = getPanelOffsets(heights);
  // Only a tall tab that was asked for starts expanded. The first tab, opened for want of a key,
  // starts collapsed, tall or not.
  const [place, setPlace] = useState<PanelPlace>(openKey && open.isTall ? 'expanded' : 'collapsed');
  // Held from the first render: the sheet's initial index and the starting offset must agree, and
  // neither may follow later places.
  const [firstPlace] = useState(() => PLACES.indexOf(place));
  const offset = useSharedValue(offsets[firstPlace]);
  // A press can follow a pull before `place` is drawn.
  const newestPlace = useRef(place);
  // The ref changes at once and the state with the next render, so a new place has to go through
  // here to keep the two together.
  const showPlace = (next: PanelPlace) => {
    newestPlace.current = next;
    setPlace(next);
  };
  // For moves that do not come from a finger. A drag has moved the sheet by itself, so its end
  // calls `showPlace` alone.
  const go = (next: PanelPlace) => {
    sheet.current?.snapTo(PLACES.indexOf(next));
    showPlace(next);
  };

  const firstFocus = useFirstFocus(open.getTitle());
  const { setCovered } = useBoardView();
  // What an expanded panel covers is not scrolled into view: the board stays as it was.
  const covered = place === 'expanded' ? undefined : heights[place];
  useEffect(() => {
    if (covered) setCovered(covered);
  }, [covered, setCovered]);

  // Pressing the tab that is already open sends the room no message, yet may still raise the
  // panel.
  const openTab = (key: PanelTab['key']) => {
    if (open.key === 'queue' && key !== 'queue') {
      tellRoom({ type: 'draft_queue', action: 'cancel', draftId });
    }
    // A search of players ends as it does when the panel is pulled.
    if (open.key === 'players' && key !== 'players') {
      tellRoom({ type: 'draftboard_panel', action: 'drag', draftId });
    }
    setOpenKey(key);
    // A tall tab, or any tab under a screen reader, gets the full height. Another one only lifts a
    // collapsed panel: going from a tall tab to a low one leaves an expanded panel expanded.
    if (isScreenReaderOn || tabs.find((tab) => tab.key === key)?.isTall) go('expanded');
    else if (newestPlace.current === 'collapsed') go('default');
  };

  const { params } = useRoute();
  // Hangs on `params`, not on `defaultTab`: when "chat" is asked for twice the prop stays equal,
  // but the params are a new object. The first render needs none of this, as `openKey` starts with
  // the default tab.
  useDidUpdateEffect(() => {
    if (defaultTab) openTab(defaultTab);
  }, [params]);

  const latest = useLatestComment(open.key === 'chat');
  // The panel itself tells "drag" under this same type; there is no handler for it here, so a pull
  // does not set off a second move.
  useRoomEvents('draftboard_panel', {
    expand: () => go('expanded'),
    default: () => go('default'),
    collapse: () => go('collapsed'),
  });
  // Only an expanded panel on a focused screen answers, and it goes down one step, to default and
  // not to collapsed.
  useDismissRequest(useIsFocused() && place === 'expanded', () => {
    Keyboard.dismiss();
    go('default');
  });

  const [lowest, middle] = offsets;
  // The contents fade between the two lower places. With offsets of 933 and 1147 they are opaque
  // up to 973, half clear at 1050 and invisible from 1127; the clamp keeps them opaque all the way
  // up to the expanded place.
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [middle + 40, lowest - 20], [1, 0], 'clamp'),
  }));
  // Invisible contents would still take touches and be read aloud, so a collapsed panel shuts off
  // both.
  const isLow = place === 'collapsed';

  return (
    <PanelViewProvider
      value={{ place, heights, offset, paddingBottom: heights.expanded - heights.default }}
    >
      <View style={styles.layer}>
        <BoardShade onPress={() => go('default')} />
        <SnapView
          initialIndex={firstPlace}
          offset={offset}
          onDragEnd={(_point, index) => showPlace(PLACES[index])}
          onDragStart={() => tellRoom({ type: 'draftboard_panel', action: 'drag', draftId })}
          pointerEvents="box-none"
          points={offsets.map((at, index) => ({ id: PLACES[index], offset: at }))}
          ref={sheet}
          style={[styles.mover, { height: heights.expanded + ROOM_ABOVE }]}
          testID="draft_panel"
        >
          <RidingOnPanel>
            {isReady && isAuction && <AuctionHint />}
            {isReady && <VoiceHint />}
            {isReady && latest && (
              <BarePressable
                accessibilityRole="button"
                key={latest.message_id}
                onPress={() => openTab('chat')}
                style={isAuction ? styles.bubbleLeft : styles.bubbleRight}
              >
                <CommentBubble comment={latest} isAuction={isAuction} />
              </BarePressable>
            )}
          </RidingOnPanel>
          {isAuction && <AuctionFade />}
          {isReady && <PeriodWarning />}
          <View style={[styles.panel, !isAuction && styles.card]}>
            {isAuction ? (
              <AuctionHead />
            ) : (
              <View style={styles.grip}>
                <GrabHandle />
              </View>
            )}
            <View {...firstFocus} style={styles.body}>
              <PanelTabBar onOpen={openTab} openKey={open.key} tabs={tabs} />
              <Animated.View
                aria-hidden={isLow}
                style={[styles.contents, isLow && styles.low, fade]}
              >
                {isReady &&
                  tabs.map(({ key, component: Content, isKept }) => {
                    // A tab that is not kept lives only while it is open and loses its local state
                    // when left. A kept one is mounted at its first opening and from then on
                    // frozen while another is open.
                    const isOpen = key === open.key;
                    if (!isKept) return isOpen && <Content key={key} />;
                    if (!keptKeys.includes(key)) return null;
                    return (
                      <DeferredFreeze freeze={!isOpen} key={key}>
                        <Content />
                      </DeferredFreeze>
                    );
                  })}
              </Animated.View>
              {isAuction && <AuctionNumPad />}
            </View>
          </View>
        </SnapView>
      </View>
    </PanelViewProvider>
  );
}

/** The newest message of somebody else that came while the chat was not open, and would show there. */
function useLatestComment(isChatOpen: boolean) {
  // Read when a message arrives, so the author is checked against the state of that moment without
  // this hook drawing again for every change in the store.
  const store = useAppStore();
  const [latest, setLatest] = useState<Comment>();
  // Opening the chat drops the held message, so its bubble goes at once and does not return when
  // the chat is left. Once cleared, the condition is false and rendering settles.
  if (isChatOpen && latest) setLatest(undefined);
  useRoomEvents('draftboard_panel', {
    new_message: ({ message }) => {
      const state = store.getState();
      const isOwn = message.author_id === state.auth.user?.user_id;
      if (!isOwn && !isChatOpen && !isAuthorHidden(state, message.author_id)) setLatest(message);
    },
  });
  // Asked again after the arrival, since an author may be blocked while his message is showing.
  // With no message held, the result is undefined either way.
  const isHidden = useAppSelector((state) => isAuthorHidden(state, latest?.author_id ?? ''));
  return isHidden ? undefined : latest;
}

/**
 * With "box-none" the layer takes no touches itself, only its children do, although it covers the
 * whole board.
 */
const themed = createThemedStyleSheet((theme) => {
  const bubble = { position: 'absolute', maxWidth: '70%' } as const;
  return {
    layer: { position: 'absolute', inset: 0, overflow: CLIPPED, pointerEvents: 'box-none' },
    mover: { position: 'absolute', left: 0, right: 0, bottom: 0 },
    panel: { flex: 1 },
    card: {
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: theme.backgroundDark,
      boxShadow: '0 -6px 12px #0000004d',
    },
    grip: { height: 12 },
    body: { flex: 1, backgroundColor: theme.backgroundDark },
    contents: { flex: 1, overflow: CLIPPED },
    low: { pointerEvents: 'none' },
    bubbleLeft: { ...bubble, left: 8, bottom: 0 },
    bubbleRight: { ...bubble, right: 8, bottom: 14 },
  };
});
