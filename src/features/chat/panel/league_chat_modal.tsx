/*
 * Lays a chat panel over a screen as a draggable sheet whose position follows navigation. A press
 * on the closed edge or a drag up navigates to the panel's route, and closing goes back from it;
 * useIsModalInFront then changes, and Sheet snaps to the matching place. Until InTurn puts Sheet
 * in, ClosedEdge stands at the same resting place and takes presses. The offset deltaY, shared
 * through ChatModalDeltaYProvider, is handed to the SnapView and read by the shade, so dimming
 * keeps step with the finger.
 */
import { DrawerStatusContext } from '@react-navigation/drawer';
import {
  CommonActions,
  type NavigationAction,
  StackActions,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { type ReactNode, use, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useAppSelector } from '@/core/store';
import {
  ChatModalDeltaYProvider,
  useBottomTabBarControls,
  useChatModalContext,
  useIsModalInFront,
} from '@/navigation';
import { BarePressable } from '@/ui/buttons';
import {
  type NavigationGesture,
  NavigationGestureView,
  SnapView,
  type SnapViewHandle,
} from '@/ui/drag';
import {
  useDidUpdateEffect,
  useDismissRequest,
  useKeyboardHeight,
  useMessageBus,
  useSyncedRef,
} from '@/ui/hooks';
import { InTurn } from '@/ui/layout';
import { createThemedStyleSheet } from '@/ui/theme';
import { useSnapPoints } from './use_snap_points';

interface Props {
  /** Of its route. */
  name: string;
  /** A squad's panel has none. */
  leagueId?: string;
  /**
   * Decides what leading back means: closing the sheet here, or popping one page deeper in the
   * stack.
   */
  isAtFirstPage: boolean;
  /**
   * The panel's inner stack. useNavigation in this sheet belongs to the route that holds the
   * panel, so the two are not interchangeable.
   */
  pages: { dispatch(action: NavigationAction): void };
  children: ReactNode;
}

/**
 * The order matters: a position in this list is also the sheet's snap index, and onDragEnd takes 0
 * for expanded.
 */
const PLACES = ['expanded', 'collapsed', 'bottomCollapsed', 'hidden'] as const;
const SWIPE_BACK: NavigationGesture[] = [{ origin: 'anywhere', direction: 'right' }];
const RADIUS = 16;

/** The sheet in which a chat rides over a screen. It is expanded while its route is in front. */
export function LeagueChatModal(props: Props) {
  const isOpen = useIsModalInFront();
  // Deleted, left, or not yet known to be the user's.
  const isMissing = useAppSelector(
    ({ league }) => !!props.leagueId && !league.leaguesMap[props.leagueId],
  );
  // An open panel stays mounted even when its league drops out of the map.
  if (isMissing && !isOpen) return null;
  return (
    <ChatModalDeltaYProvider name={props.name}>
      <InTurn isUrgent={isOpen} placeholder={<ClosedEdge {...props} />}>
        <Sheet {...props} />
      </InTurn>
    </ChatModalDeltaYProvider>
  );
}

/** Keeps the sheet's place, so that nothing shows there and is then covered, and no press is lost. */
function ClosedEdge({ name, leagueId }: Props) {
  const styles = themed.useThemedStyles();
  const navigation = useNavigation();
  const points = useSnapPoints(!leagueId);
  const translateY = points[useRestingPlace(!leagueId)].y;
  return (
    <BarePressable
      aria-hidden
      onPress={() => navigation.dispatch(CommonActions.navigate(name))}
      style={[styles.card, { height: points.height, transform: [{ translateY }] }]}
      tabIndex={-1}
    />
  );
}

/**
 * Closed, it rests on the tab bar, and follows when that gives way. A squad's is out of sight: the
 * picks have a button for it.
 */
function useRestingPlace(isSquad: boolean) {
  const { animation, isAway } = useBottomTabBarControls();
  const { keyboardVisible } = useKeyboardHeight();
  const [isBarAway, setIsBarAway] = useState(isAway);
  useEffect(() => {
    // The switch comes halfway: at 0.4 a closed league sheet rests at collapsed, at 0.6 at
    // bottomCollapsed.
    const listener = animation.addListener(({ value }) => setIsBarAway(value > 0.5));
    return () => animation.removeListener(listener);
  }, [animation]);
  if (isSquad || keyboardVisible) return 'hidden';
  return isBarAway ? 'bottomCollapsed' : 'collapsed';
}

function Sheet({ name, leagueId, isAtFirstPage, pages, children }: Props) {
  const styles = themed.useThemedStyles();
  const navigation = useNavigation();
  const sheet = useRef<SnapViewHandle>(null);
  const { deltaY } = useChatModalContext();
  const points = useSnapPoints(!leagueId);
  const restingPlace = useRestingPlace(!leagueId);
  const isOpen = useIsModalInFront();
  // While the route is in front this is 0, whatever the tab bar or keyboard does to the resting
  // place.
  const index = PLACES.indexOf(isOpen ? 'expanded' : restingPlace);

  // Also called for a sheet that is already closed, where going back would act on a route that is
  // not in front.
  const close = () => isOpen && navigation.goBack();
  // The first position comes from initialIndex; this handles later changes of route, tab bar or
  // keyboard.
  useDidUpdateEffect(() => sheet.current?.snapTo(index), [index]);
  // Runs on opening too, hence the early return. After closing, the stack is back at the chat for
  // the next opening.
  useDidUpdateEffect(() => {
    if (isOpen) return;
    Keyboard.dismiss();
    if (!isAtFirstPage) pages.dispatch(StackActions.popToTop());
  }, [isOpen]);

  // As with any sheet, Escape and the back button lead out of it: here, page by page.
  const isUnderDrawer = use(DrawerStatusContext) === 'open';
  // Outside a drawer the context is undefined, which counts as not being under one.
  const isOnTop = useIsFocused() && !isUnderDrawer;
  useDismissRequest(isOnTop, () => (isAtFirstPage ? close() : pages.dispatch(StackActions.pop())));

  // The subscription below is renewed only with leagueId, so a plain close would keep the isOpen
  // of an old render.
  const latestCloseRef = useSyncedRef(close);
  // A league's panel heeds isLeague and a squad's heeds isPicks, so a message with one flag leaves
  // the other kind alone.
  useMessageBus(
    (stream) =>
      stream
        .filter(({ type, action }) => type === 'league_chat_modal' && action === 'close')
        .subscribe(
          ({ data }) => (leagueId ? data?.isLeague : data?.isPicks) && latestCloseRef.current(),
        ),
    [leagueId],
  );

  function onDragEnd(_point: unknown, place: number) {
    if (place === 0) {
      navigation.dispatch(CommonActions.navigate(name));
    } else {
      // A closed sheet dropped at another closed place leaves index unchanged, so the effect on
      // index would not bring it back.
      sheet.current?.snapTo(PLACES.indexOf(restingPlace));
      close();
    }
  }

  // With expanded at 100 and collapsed at 700, an offset of 400 gives an opacity of 0.25; beyond
  // 700 the clamp holds it at 0.
  const way = [points.expanded.y, points.collapsed.y];
  const shade = useAnimatedStyle(() => ({
    opacity: interpolate(deltaY.get(), way, [0.5, 0], 'clamp'),
  }));

  // The shade takes no touches, so a separate area catches presses outside the sheet. It exists
  // only while open, or it would block the screen beneath.
  return (
    <>
      <Animated.View style={[styles.shade, shade]} />
      {isOpen && (
        <BarePressable
          accessibilityLabel="Close chat"
          accessibilityRole="button"
          onPress={close}
          style={StyleSheet.absoluteFill}
        />
      )}
      <SnapView
        bounds={{ max: points[restingPlace].y }}
        initialIndex={index}
        offset={deltaY}
        onDragEnd={onDragEnd}
        points={PLACES.map((place) => ({ id: points[place].id, offset: points[place].y }))}
        ref={sheet}
        style={[styles.card, { height: points.height }]}
        testID="chat_panel"
      >
        <NavigationGestureView allowed={isAtFirstPage ? SWIPE_BACK : []} style={styles.pages}>
          {children}
        </NavigationGestureView>
      </SnapView>
    </>
  );
}

const themed = createThemedStyleSheet((theme) => {
  // Shared by the card and the pages: the pages clip their content, so it cannot cover the card's
  // round corners.
  const roundedTop = { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS };
  return {
    shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: theme.black },
    card: {
      ...roundedTop,
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      // So much of it stays below the window when it is expanded.
      paddingBottom: 16,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: `${theme.lavender}33`,
      backgroundColor: theme.backgroundCard,
      boxShadow: '0 8px 10.32px #00000070',
    },
    pages: { ...roundedTop, flex: 1, overflow: 'hidden' },
  };
});
