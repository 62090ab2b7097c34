/*
 * Draws a scrolling row of tabs in which the selected one is brought to the middle. Selection
 * comes from the pager's `navigationState`; a press goes back to it through `jumpTo`, whereupon
 * `useFollowingList` scrolls to the new index. Scrolling by hand only looks around and selects
 * nothing. Meanwhile the pager's animated `position` drives the highlights of the tabs nearest to
 * the selected one.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, ScrollView, View } from 'react-native';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { useDidUpdateEffect } from '../../hooks/use_did_update_effect';
import { AppText, GLOW_ROOM } from '../../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../../theme';
import type { TabBarProps, TabRoute } from '../types';
import { nearness, TabButton, TabList } from './bar_parts';

export interface CarouselTabBarProps extends TabBarProps {
  itemWidth: number;
  itemHeight: number;
  /**
   * The space between two tabs; each tab has half of it as a margin on either side.
   */
  itemGutter: number;
  /** The tab that a long press returns to, such as today's. */
  defaultIndex?: number;
}

/** A long row of tabs, such as dates, that keeps the selected one in its middle. */
export function CarouselTabBar(bar: CarouselTabBarProps) {
  const styles = themed.useThemedStyles();
  const { backgroundBase } = useAppTheme();
  const { routes, index } = bar.navigationState;
  // The distance from one tab's middle to the next, on which offsets, snapping and the side
  // padding all rest. With a width of 44 and a gutter of 8 it is 52. In a layout 360 wide the
  // padding is (360 - 52) / 2 = 154, so tab 3 has its middle at 154 + 3 * 52 + 26 = 336, and
  // scrolling by 3 * 52 = 156 brings it to 180, the centre.
  const step = bar.itemWidth + bar.itemGutter;
  const list = useFollowingList(bar, step);
  // Held in state so that it stays the offset of the first render. One that followed `index` would
  // compete with the animated scroll.
  const [contentOffset] = useState({ x: index * step, y: 0 });
  // Fades to the background's own colour at no opacity. Both edges use it, with start and end
  // swapped, and let presses through to the tabs beneath.
  const fade = [backgroundBase, hexToRbgWithOpacity(backgroundBase, 0)] as const;

  return (
    <View style={styles.bar}>
      <ScrollView
        contentOffset={contentOffset}
        decelerationRate="fast"
        horizontal
        keyboardShouldPersistTaps="handled"
        ref={list}
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
      >
        <TabList style={{ paddingHorizontal: (bar.layout.width - step) / 2 }}>
          {routes.map((route) => (
            <Item bar={bar} key={route.key} route={route} step={step} />
          ))}
        </TabList>
      </ScrollView>
      <LinearGradient colors={fade} end={RIGHT} start={LEFT} style={[styles.edge, { left: 0 }]} />
      <LinearGradient colors={fade} end={LEFT} start={RIGHT} style={[styles.edge, { right: 0 }]} />
    </View>
  );
}

/**
 * Scrolls in two ways: at once on mounting, in a layout effect so that the row is not first seen
 * at its start, and later with an animation.
 */
function useFollowingList({ navigationState: { index } }: TabBarProps, step: number) {
  const list = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: browsers take no `contentOffset`
  useLayoutEffect(() => list.current?.scrollTo({ x: index * step, animated: false }), []);
  // `step` counts too, because a new tab size moves the same tab: index 10 goes from 520 to 600
  // when the step grows from 52 to 60.
  useDidUpdateEffect(() => list.current?.scrollTo({ x: index * step }), [index, step]);
  return list;
}

function Item({ bar, route, step }: { bar: CarouselTabBarProps; route: TabRoute; step: number }) {
  const styles = themed.useThemedStyles();
  const { title, index, meta = {} } = route;
  const { routes, index: selected } = bar.navigationState;
  // Undefined if there are no routes or `defaultIndex` lies beyond them; a long press then does
  // nothing.
  const home = routes[bar.defaultIndex ?? 0];
  const size = { width: bar.itemWidth, height: bar.itemHeight };
  // Of hundreds of dates only those that a swipe can reach follow the pager.
  const isWithinReach = Math.abs(index - selected) <= 1;

  return (
    <TabButton
      bar={bar}
      onLongPress={() => home && bar.jumpTo(home.key)}
      route={route}
      style={[styles.item, size, { marginHorizontal: bar.itemGutter / 2 }]}
    >
      {!!meta.label && (
        <AppText color={meta.labelColor} numberOfLines={1} style={styles.label}>
          {meta.label}
        </AppText>
      )}
      <AppText numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
      {isWithinReach && <Highlight position={bar.position} route={route} step={step} />}
    </TabButton>
  );
}

/**
 * The lit title is a second copy laid over the plain one and faded in, so both must keep the same
 * text and type style to coincide.
 */
function Highlight(props: { position: TabBarProps['position']; route: TabRoute; step: number }) {
  const styles = themed.useThemedStyles();
  const { position, route, step } = props;
  const { index, title } = route;
  // Stays at 1 until halfway to a neighbour, so at least one of the two indicators is at full
  // strength throughout the move.
  const opacity = position.interpolate({
    inputRange: [index - 1, index - 0.5, index + 0.5, index + 1],
    outputRange: [0, 1, 1, 0],
    extrapolate: 'clamp',
  });
  // Each tab's indicator travels with the pager. At position 3.5 and a step of 52, that of tab 3
  // is shifted by 26 and that of tab 4 by -26, which is the same spot, so the two look like one
  // bar sliding across.
  const translateX = nearness(position, index, [-step, 0, step]);
  return (
    <>
      <Animated.View aria-hidden style={[styles.overlay, { opacity: nearness(position, index) }]}>
        <AppText numberOfLines={1} style={[styles.title, styles.lit]}>
          {title}
        </AppText>
      </Animated.View>
      <Animated.View style={[styles.indicator, { opacity, transform: [{ translateX }] }]} />
    </>
  );
}

const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };
/**
 * Shared by the tab's padding and the overlay's `bottom`: an absolutely placed view ignores the
 * padding, so the lit title must be raised by the same amount to cover the plain one.
 */
const UNDER_TITLE = 6;

const themed = createThemedStyleSheet((theme) => ({
  bar: { paddingVertical: 4, backgroundColor: theme.backgroundBase },
  edge: { position: 'absolute', top: 0, bottom: 0, width: 48, pointerEvents: 'none' },
  item: { justifyContent: 'flex-end', paddingBottom: UNDER_TITLE },
  label: { ...Fonts.Styles.FootnoteBold, textAlign: 'center', color: theme.secondaryText },
  title: { ...Fonts.Styles.Menu, lineHeight: 20, textAlign: 'center', color: theme.secondaryText },
  overlay: { position: 'absolute', left: 0, right: 0, bottom: UNDER_TITLE },
  lit: {
    ...GLOW_ROOM,
    color: theme.primaryText,
    textShadowColor: theme.salmon,
    textShadowRadius: 6,
  },
  indicator: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: 24,
    height: 3,
    borderRadius: 2,
    backgroundColor: theme.primaryText,
  },
}));
