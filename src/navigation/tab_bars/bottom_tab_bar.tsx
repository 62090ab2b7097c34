import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useKeyboardHeight } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';
import type { TabBarProps } from '../main_stack/tab_scenes';
import { getActiveRouteFromNavigationStateRecursive, isOnFocusedChain } from '../navigation_state';
import { lockBarAnimation } from './bar_animation';
import { findChatOverBar, useCardGroundOpacity } from './bar_fades';
import { DailyDraftMiniTooltip } from './daily_draft_mini_tooltip';
import { TabBarIcon, useOfferedTabs } from './tab_bar_icon';
import { UnderChat } from './under_chat';
import { useBottomTabBarControls } from './use_bottom_tab_bar_controls';

/** The tabs along the bottom edge. The bar gives way to scrolling, to typing and to a chat. */
export function BottomTabBar(props: TabBarProps) {
  const { state } = props;
  const styles = themed.useThemedStyles();
  const tabs = useOfferedTabs(props);
  const { animation, height, show } = useBottomTabBarControls();
  const chat = findChatOverBar(state);
  const cardOpacity = useCardGroundOpacity(state);
  useKeyboardRule(isOnFocusedChain(state, ':ChatModal'));
  usePageRule(getActiveRouteFromNavigationStateRecursive(state)?.key);

  const minis = tabs.find(({ name, isActive }) => name === 'MinisTab' && !isActive);
  const translateY = animation.interpolate({
    inputRange: [0, 1],
    outputRange: [0, height],
    extrapolate: 'clamp',
  });

  const bar = (
    <Animated.View pointerEvents="box-none" style={{ transform: [{ translateY }] }}>
      {minis && <DailyDraftMiniTooltip onOpen={minis.select} style={styles.banner} />}
      {/* The Tab key also reaches a bar that has slid away. */}
      <View onFocus={() => show(false, 0)} style={[styles.bar, { height }]}>
        <Animated.View style={[styles.cardGround, { opacity: cardOpacity }]} />
        <View accessibilityRole="tablist" style={styles.icons}>
          {tabs.map((tab) => (
            <TabBarIcon key={tab.name} style={styles.cell} tab={tab} />
          ))}
        </View>
      </View>
    </Animated.View>
  );
  // Two frames for one bar, so that the first screen does not wait for the animation library.
  return chat ? (
    <UnderChat barHeight={height} chat={chat} style={styles.edge}>
      {bar}
    </UnderChat>
  ) : (
    <View pointerEvents="box-none" style={styles.edge}>
      {bar}
    </View>
  );
}

/** The keyboard sends the bar away. Under a chat it stays as it is, and no screen brings it back. */
function useKeyboardRule(isChatOpen: boolean) {
  const bar = useBottomTabBarControls();
  const { keyboardVisible } = useKeyboardHeight();
  const follow = useEffectEvent((isChat: boolean, isKeyboardUp: boolean) => {
    lockBarAnimation(bar, isChat);
    if (isChat) return;
    if (isKeyboardUp) bar.hide(undefined, true);
    else bar.show(false, 0);
  });
  useEffect(() => follow(isChatOpen, keyboardVisible), [isChatOpen, keyboardVisible]);
}

/** The page that one comes from may have been scrolled, and the next have nothing to scroll back. */
function usePageRule(pageKey: string | undefined) {
  const { show } = useBottomTabBarControls();
  const followPage = useEffectEvent(() => show());
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another page brings it back
  useEffect(() => followPage(), [pageKey]);
}

const themed = createThemedStyleSheet((theme) => ({
  // A hidden bar must not lengthen the page, or browsers would scroll to it.
  edge: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  banner: { marginBottom: -12, zIndex: 1 },
  bar: {
    backgroundColor: theme.backgroundBase,
    borderTopColor: theme.backgroundCard,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  cardGround: { ...StyleSheet.absoluteFill, backgroundColor: theme.backgroundCard },
  icons: { flexDirection: 'row', marginTop: 8, marginHorizontal: 32 },
  // A thumb needs more room than the icon takes up.
  cell: { flex: 1, height: 44, justifyContent: 'center' },
}));
