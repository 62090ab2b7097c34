import { type CSSProperties, type UIEvent, useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { PagerProps } from './pager';

/**
 * In browsers a strip that scrolls and snaps. The browser moves it by itself, whereas the library's
 * pager follows the finger by script, and loses swipes over anything that scrolls.
 */
export function Pager(props: PagerProps) {
  const { navigationState, swipeEnabled, animationEnabled, lazyPreloadDistance } = props;
  const { routes, index } = navigationState;
  const strip = useRef<HTMLDivElement>(null);
  const [layout, setLayout] = useState({ height: 0, ...props.initialLayout });
  const [position] = useState(() => new Animated.Value(index));
  // Only the user's own scrolling selects a page: not a jump, nor the browser's snapping after a resize.
  const hand = useRef<'away' | 'on' | 'swiping'>('away');
  /** When it was last touched: at another one, the strip moves because the window was turned. */
  const widthInHand = useRef(0);
  const hasPlace = useRef(false);
  /** The index changed while another screen covered this one, and a hidden strip can't scroll. */
  const isBehind = useRef(false);

  const [built, setBuilt] = useState<readonly string[]>([]);
  const buildAround = (place: number, distance: number) => {
    const keys = routes
      .filter((route) => Math.abs(route.index - place) <= distance && !built.includes(route.key))
      .map(({ key }) => key);
    if (keys.length) setBuilt([...built, ...keys]);
  };
  buildAround(index, lazyPreloadDistance);

  const turn = () => {
    const view = strip.current;
    isBehind.current = !view?.clientWidth;
    if (!view?.clientWidth) return;
    const behavior = animationEnabled && hasPlace.current ? 'smooth' : 'instant';
    hasPlace.current = true;
    if (isOn(placeOf(view), index)) return;
    hand.current = 'away';
    view.scrollTo({ left: index * placeWidth(view), behavior });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new width moves every page
  useLayoutEffect(() => {
    // A new strip stands on its first page, and to ask it would lay the whole screen out.
    if (index === 0 && !hasPlace.current) hasPlace.current = true;
    else turn();
  }, [index, layout.width]);

  const follow = ({ currentTarget: view }: UIEvent<HTMLDivElement>) => {
    if (!view.clientWidth) return;
    const place = placeOf(view);
    const page = Math.round(place);
    position.setValue(isOn(place, page) ? page : place);
    if (view.clientWidth !== widthInHand.current) hand.current = 'away';
    if (hand.current === 'away') return;
    if (isOn(place, page)) {
      if (hand.current === 'swiping') props.onSwipeEnd?.();
      hand.current = 'on';
      props.onIndexChange(page);
    } else {
      if (hand.current === 'on') props.onSwipeStart?.();
      hand.current = 'swiping';
      buildAround(place, 1);
    }
  };
  const takeOver = ({ currentTarget }: UIEvent) => {
    widthInHand.current = currentTarget.clientWidth;
    if (hand.current === 'away') hand.current = 'on';
  };

  const bar = props.renderTabBar({ navigationState, position, layout });
  return (
    <View
      onLayout={({ nativeEvent }) => {
        if (!nativeEvent.layout.width) return;
        setLayout(nativeEvent.layout);
        if (isBehind.current) turn();
      }}
      style={[styles.pager, props.style]}
    >
      {props.tabBarPosition !== 'bottom' && bar}
      <div
        onScroll={follow}
        onTouchStart={takeOver}
        onWheel={takeOver}
        ref={strip}
        style={{ ...STRIP, overflowX: swipeEnabled ? 'auto' : 'hidden' }}
        tabIndex={-1}
      >
        {routes.map((route) => (
          <div aria-hidden={route.index !== index} key={route.key} style={PAGE}>
            {built.includes(route.key)
              ? props.renderScene({ route })
              : props.renderLazyPlaceholder({ route })}
          </div>
        ))}
      </div>
      {props.tabBarPosition === 'bottom' && bar}
    </View>
  );
}

/** Not `clientWidth`, which is rounded: over a hundred pages that adds up. */
const placeWidth = (view: HTMLElement) => Number.parseFloat(getComputedStyle(view).width);
const placeOf = (view: HTMLElement) => view.scrollLeft / placeWidth(view);
const isOn = (place: number, page: number) => Math.abs(place - page) < 0.005;

const STRIP: CSSProperties = {
  display: 'flex',
  flex: 1,
  minHeight: 0,
  overflowY: 'hidden',
  outline: 'none',
  scrollbarWidth: 'none',
  scrollSnapType: 'x mandatory',
};

const PAGE: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  flex: '0 0 100%',
  overflow: 'hidden',
  // What changes in one page is laid out and painted without a look at the others.
  contain: 'strict',
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
};

const styles = StyleSheet.create({ pager: { flex: 1, overflow: 'hidden' } });
