import { useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store';
import type { ChatPlace } from '@/features/chat/types';
import { BarePressable, Touchable } from '@/ui/buttons';
import { DragScrollView, SnapView, type SnapViewHandle } from '@/ui/drag';
import { useMessageBus, useSyncedRef } from '@/ui/hooks';
import { AndroidBackHandler, UNSEEN } from '@/ui/layout';
import { ColorsV2, useAppTheme } from '@/ui/theme';
import { HighlightLists } from './highlight_lists';
import { TopicSummary } from './topic_summary';
import { useHighlights } from './use_highlights';

const COLLAPSED = 0;
const OPEN = 1;
const HANDLE_HEIGHT = 24;
/** What stays in sight of the chat, to press on. */
const LEAST_BACKDROP = 72;
/** How far it can be pulled beyond its open place. */
const OVERPULL = 20;
/** The pull over which the collapsed face fades away. */
const FADE = 100;
/** Of the collapsed face, until it is measured. */
const USUAL_HEIGHT = 130;

interface Measurable {
  getBoundingClientRect?: () => { height: number };
}

/** At once, also before the first frame. */
const readBox = (view: View | null) =>
  (view as unknown as Measurable | null)?.getBoundingClientRect?.() ?? { height: 0 };

/**
 * The strip above a topic's messages, which is pulled down over them to show the whole topic with
 * its pinned messages and hot takes. It is the first child of the chat's screen.
 */
export function TopicHeaderCard({
  onPressBack,
  ...place
}: ChatPlace & { onPressBack: () => void }) {
  const { backgroundCard: backgroundColor, gray300 } = useAppTheme();
  const { top, bottom } = useSafeAreaInsets();
  const topic = useAppSelector((state) => state.topic.topicsMap[place.parentId]);
  const [screenHeight, setScreenHeight] = useState(useWindowDimensions().height);
  // Nobody sees it before its height is known: it would jump, and the messages with it.
  const [summaryHeight, setSummaryHeight] = useState<number>();
  const summaryView = useRef<View>(null);
  useLayoutEffect(() => {
    const { height } = readBox(summaryView.current);
    if (height > 0) setSummaryHeight(height);
  }, []);
  const [isExpanded, setIsExpanded] = useState(false);
  // From the start of a pull until it rests collapsed again.
  const [isOut, setIsOut] = useState(false);
  const [openings, setOpenings] = useState(0);
  const [luck] = useState(Math.random);
  const highlights = useHighlights(place.parentId, openings);
  const panel = useRef<SnapViewHandle>(null);

  const stripHeight = top + (summaryHeight ?? USUAL_HEIGHT) + HANDLE_HEIGHT;
  const panelHeight = Math.max(screenHeight - LEAST_BACKDROP - bottom, stripHeight + FADE);
  /** From the collapsed place, which follows the strip's height in one drawing with all else. */
  const openOffset = panelHeight - stripHeight;
  const offset = useSharedValue(0);

  function comeOut() {
    Keyboard.dismiss();
    if (!isOut) setOpenings(openings + 1);
    setIsOut(true);
  }

  function moveTo(index: number) {
    if (index === OPEN) comeOut();
    setIsExpanded(index === OPEN);
    panel.current?.snapTo(index);
  }

  const collapse = () => moveTo(COLLAPSED);
  const toggle = () => moveTo(isExpanded ? COLLAPSED : OPEN);
  const latestCollapseRef = useSyncedRef(collapse);
  useMessageBus(
    (stream) =>
      stream
        .filter(({ type, action }) => type === 'chat_input_text' && action === 'reply')
        .subscribe(() => latestCollapseRef.current()),
    [],
  );

  const dimming = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, openOffset], [0, 0.8], 'clamp'),
  }));
  const leaving = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, FADE], [1, 0], 'clamp'),
  }));
  // The open face stays at the top of the screen, and the panel's edge uncovers it.
  const arriving = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [OVERPULL, openOffset], [0, 1], 'clamp'),
    transform: [{ translateY: Math.max(openOffset - offset.get(), 0) }],
  }));

  const summary = {
    topic,
    onPressBack,
    onPressTitle: toggle,
    hasHotTakes: !!highlights?.hotComments.length,
    luck,
  };
  return (
    <>
      <View style={{ height: stripHeight }} />
      <View
        onLayout={({ nativeEvent }) => setScreenHeight(nativeEvent.layout.height)}
        style={[styles.layer, summaryHeight === undefined && UNSEEN]}
      >
        <AndroidBackHandler
          handleBack={isExpanded}
          name="swipe-chat-header"
          onBackTriggered={collapse}
        />
        {isOut && (
          <Animated.View style={[styles.backdrop, dimming, !isExpanded && styles.untouchable]}>
            <BarePressable
              accessible={false}
              onPress={collapse}
              style={styles.fill}
              tabIndex={-1}
            />
          </Animated.View>
        )}
        <View style={[styles.behindOverpull, { backgroundColor }]} />
        <SnapView
          bounds={{ max: openOffset + OVERPULL }}
          offset={offset}
          onDragEnd={(_point, index) => setIsExpanded(index === OPEN)}
          onDragStart={comeOut}
          onRest={(_point, index) => setIsOut(index === OPEN)}
          points={[
            { id: 'collapsed', offset: 0 },
            { id: 'open', offset: openOffset },
          ]}
          ref={panel}
          style={{ top: -openOffset, height: panelHeight, backgroundColor }}
          testID="topic_header"
        >
          <View style={styles.faces}>
            {/* Both stay mounted, for their counters to agree. */}
            <Animated.View
              aria-hidden={!isExpanded}
              style={[styles.fill, { paddingTop: top }, arriving, !isOut && styles.gone]}
            >
              <DragScrollView
                contentContainerStyle={styles.open}
                showsVerticalScrollIndicator={false}
              >
                <TopicSummary {...summary} isCollapsed={false} />
                {isOut && <HighlightLists {...place} highlights={highlights} onLeave={collapse} />}
              </DragScrollView>
            </Animated.View>
            <Animated.View
              onLayout={({ nativeEvent: { layout } }) =>
                layout.height > 0 && setSummaryHeight(layout.height)
              }
              style={[styles.strip, leaving, isExpanded && styles.gone]}
            >
              <View ref={summaryView}>
                <TopicSummary {...summary} isCollapsed />
              </View>
            </Animated.View>
          </View>
          <Touchable
            accessibilityLabel="Pinned messages and hot takes"
            aria-expanded={isExpanded}
            onPress={toggle}
            style={styles.handle}
          >
            <View style={[styles.bar, { backgroundColor: gray300 }]} />
          </Touchable>
        </SnapView>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: ColorsV2.APP_NAVY },
  behindOverpull: { position: 'absolute', top: 0, right: 0, left: 0, height: 2 * OVERPULL },
  untouchable: { pointerEvents: 'none' },
  fill: { flex: 1 },
  gone: { display: 'none' },
  faces: { flex: 1, overflow: 'hidden' },
  open: { flexGrow: 1, paddingBottom: 12 },
  strip: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  handle: { height: HANDLE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 30, height: 3, borderRadius: 2 },
});
