/*
 * Shows one page per mascot with a bar of icon tabs and a shop button. The tab view knows only
 * keys, titles and one common scene component, so the pages themselves travel through the `Pages`
 * context, from which both the scenes and the tabs read them. Swipes and taps change the index
 * held by the tab view, and from it come the current page, its neighbours and the marked tab.
 * Without any pages the bar stands alone with its shop button.
 */
import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { stickerImages } from '@/assets/catalogues/stickers';
import { Touchable } from '@/ui/buttons';
import { MOVING_ROW_ID } from '@/ui/drag/second_tap';
import { Picture, type PictureSource } from '@/ui/images';
import { AppTabView, type TabBarProps, type TabSceneProps } from '@/ui/tabs';
import { TabButton } from '@/ui/tabs/bars/bar_parts';
import { createThemedStyleSheet } from '@/ui/theme';

export interface MascotPage {
  key: string;
  /** What a screen reader calls its tab. */
  name: string;
  /**
   * Shown in its tab in both states if there is no `activeIcon`, then merely without the grey.
   */
  icon: PictureSource;
  /** Without one, the icon is grey until the page is shown. */
  activeIcon?: PictureSource;
  /** `isInView` is also true on either side of the current page. */
  render: (place: { isCurrent: boolean; isInView: boolean }) => ReactNode;
}

interface MascotPagerProps {
  pages: readonly MascotPage[];
  /** Counts only when the pager is created. */
  firstPage?: number;
  /** Where the tabs stand. At the bottom they are joined to the page above, and follow a swipe. */
  bar: 'top' | 'bottom';
  /** Pages that were shown once stay built. */
  keepsPages?: boolean;
  onShop: () => void;
}

/**
 * The empty default serves the bar that is rendered outside the provider when there are no pages.
 */
const Pages = createContext<readonly MascotPage[]>([]);

/** A page for each mascot, under or above its head, and the way to more of them. */
export function MascotPager({ pages, firstPage = 0, bar, keepsPages, onShop }: MascotPagerProps) {
  // Every route shares the module's `Page`. A component made here would be a new type at each
  // render, and React would build its scene afresh.
  const tabs = pages.map(({ key, name }) => ({ key, title: name, component: Page }));
  if (!pages.length) return <MascotTabs bar={bar} onShop={onShop} />;
  return (
    <Pages value={pages}>
      <AppTabView.TabView
        animationEnabled
        defaultIndex={firstPage}
        freezeWindowSize={3}
        preloadCount={1}
        renderTabBar={(tabBar) => <MascotTabs bar={bar} onShop={onShop} tabs={tabBar} />}
        renderWindowSize={keepsPages ? undefined : 3}
        routes={tabs}
        showFrozen
        swipeEnabled
        tabBarPosition={bar}
      />
    </Pages>
  );
}

function Page({ route, focusIndex }: TabSceneProps) {
  // Found by key in the context, so a scene uses the `render` passed last. If its page is gone,
  // nothing is drawn.
  const page = use(Pages).find(({ key }) => key === route.key);
  // With the focus on 2, pages 1, 2 and 3 are in view, and only 2 is current.
  return page?.render({
    isCurrent: route.index === focusIndex,
    isInView: Math.abs(route.index - focusIndex) <= 1,
  });
}

/**
 * Both the tab style and the scroll position use this width, so the two stay in step.
 */
const TAB_WIDTH = 48;
const ICON_SIZE = 32;

interface MascotTabsProps extends Pick<MascotPagerProps, 'bar' | 'onShop'> {
  /**
   * Missing when there are no pages; the index then falls back to 0 and no tabs are drawn.
   */
  tabs?: TabBarProps;
}

function MascotTabs({ bar, onShop, tabs }: MascotTabsProps) {
  const styles = themed.useThemedStyles();
  const pages = use(Pages);
  const row = useRef<ScrollView>(null);
  // Stays 0 until the row is laid out, and the effect below waits for that. A new width, as after
  // a rotation, makes it scroll again.
  const [width, setWidth] = useState(0);
  const index = tabs?.navigationState.index ?? 0;
  const isJoined = bar === 'bottom';

  // The next tab comes into sight as well, so that it is seen that there are more.
  useEffect(() => {
    if (isJoined && width) row.current?.scrollTo({ x: (index + 2) * TAB_WIDTH - width });
  }, [isJoined, index, width]);

  // The shop button lies outside the scroll view, so it stays in place while the tabs move. The
  // tab list role is set only if there are tabs.
  return (
    <View style={[styles.bar, isJoined ? styles.lowBar : styles.highBar]}>
      <ScrollView
        contentContainerStyle={isJoined ? styles.lowRow : styles.highRow}
        horizontal
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)}
        ref={row}
        showsHorizontalScrollIndicator={false}
      >
        <View
          accessibilityRole={tabs && 'tablist'}
          id={`${MOVING_ROW_ID}mascots`}
          style={styles.tabs}
        >
          {tabs?.navigationState.routes.map((route) => {
            const isCurrent = route.index === index;
            // Tabs and pages are matched by position, as the routes are made from `pages` in the
            // same order. The empty object covers an index for which there is no page.
            const { icon, activeIcon } = pages[route.index] ?? {};
            const mark = isJoined ? styles.joined : styles.lit;
            // The active icon replaces the normal one on the current tab. With an `activeIcon` the
            // other state isn't greyed, since the two pictures already tell them apart.
            return (
              <TabButton
                aria-label={route.title}
                bar={tabs}
                key={route.key}
                route={route}
                style={[styles.tab, isCurrent && mark]}
              >
                <Picture
                  contentFit="contain"
                  isGrey={!isCurrent && !activeIcon}
                  size={ICON_SIZE}
                  source={(isCurrent && activeIcon) || icon}
                />
              </TabButton>
            );
          })}
        </View>
      </ScrollView>
      <Touchable aria-label="Mascot shop" onPress={onShop} style={styles.shop}>
        <Picture size={26} source={stickerImages.shop_dark} tintColor={styles.shopIcon.color} />
      </Touchable>
    </View>
  );
}

/**
 * The shop button is laid over the right end of the bar, and the right padding of both rows lets
 * the last icon be scrolled out from under it. A joined tab has the colour of its top border in
 * common with its background, so no line shows between it and the page above.
 */
const themed = createThemedStyleSheet((theme) => ({
  bar: { backgroundColor: theme.backgroundDark },
  highBar: { height: 50, borderBottomWidth: 1, borderColor: theme.backgroundCard },
  lowBar: { height: 48 },
  highRow: { paddingLeft: 8, paddingRight: 108 },
  lowRow: { paddingRight: TAB_WIDTH },
  tabs: { flexDirection: 'row' },
  tab: { width: TAB_WIDTH, height: 48, alignItems: 'center', justifyContent: 'center' },
  lit: { borderRadius: 24, backgroundColor: `${theme.mint}40` },
  joined: {
    borderWidth: 1,
    borderColor: theme.gray500,
    borderTopColor: theme.backgroundCard,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: theme.backgroundCard,
  },
  shop: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 50,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundDark,
  },
  shopIcon: { color: theme.mint },
}));
