/*
 * Shows the same mascots in two layers, sideways pages of a grid and one vertical list, and fades
 * between them as the panel moves. The shared panel value drives opacity and position without a
 * re-render, while isExpanded and isMoving settle which layer is closed to touch and screen
 * readers. Switching doesn't unmount either layer, so scroll positions can outlast it. Pictures
 * are asked for by the layer that is in use, and not before isReady. Presses in both layers go
 * through the same helper.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import type { MascotData } from '@/state/iap';
import { DragScrollView } from '@/ui/drag';
import { useAppWindowDimensions } from '@/ui/hooks';
import { InTurn } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { ColorsV2 } from '@/ui/theme';
import { sliceIntoChunks } from '@/utils/shorten_lists';
import { shopStyles } from '../rotation/shop_styles';
import { DisplayMascot } from '../tile/display_mascot';
import { getPanelPlaces, hideIf, usePanelFade, usePanelShift } from './panel_motion';

interface RandomMascotTabProps {
  mascots: readonly MascotData[];
  panel: SharedValue<number>;
  isExpanded: boolean;
  isMoving: boolean;
  /** Pictures may be fetched. */
  isReady: boolean;
  /** Stands above the list of a panel that is drawn up. */
  header: React.ReactNode;
}

/**
 * Two rows of three, matching the third of the window's width that a grid tile takes.
 */
const PAGE_SIZE = 6;
/**
 * Pushes the resting list down, away from the pages it would otherwise cover, as it fills the same
 * area.
 */
const OUT_OF_SIGHT = 1000;

const openMascot = (mascot: MascotData) => {
  AnalyticsTracker.trackMascotViewedShop(mascot.id);
  navigateMain('SpecificMascotScreen', { selectedMascot: mascot });
};

/** What a random mascot may turn out to be: in pages at rest, as one list when drawn up. */
export function RandomMascotTab(props: RandomMascotTabProps) {
  const { panel, isExpanded, isMoving } = props;
  const { height } = useAppWindowDimensions();
  // In a window 800 high, rest is 320 and half is 170, so both fades end at 190. The pages go from
  // opaque at 320 to gone at 190, and the list from gone at 190 to opaque at 0. The two are
  // therefore not seen through each other; at 190 both are invisible.
  const { rest, half } = getPanelPlaces(height);
  const resting = usePanelFade(panel, rest, half + 20);
  const expanded = usePanelFade(panel, 0, half + 20);
  // The whole shift happens within the last pixel before rest: at 319 the list is in place, at 320
  // it is 1000 lower. It is transparent there, so the jump isn't seen. The places must stay in
  // ascending order for the interpolation.
  const aside = usePanelShift(panel, [0, rest - 1, rest], [0, 0, OUT_OF_SIGHT]);
  // While the panel moves neither layer is hidden, since either may be partly visible. Once it
  // stands still, exactly one of them is.
  const pages = hideIf(isExpanded && !isMoving);
  const list = hideIf(!isExpanded && !isMoving);
  return (
    <>
      <Animated.View aria-hidden={pages['aria-hidden']} style={[resting, pages.style]}>
        <MascotPages {...props} />
      </Animated.View>
      <Animated.View
        aria-hidden={list['aria-hidden']}
        style={[StyleSheet.absoluteFill, expanded, aside, list.style]}
      >
        {/* It is hidden at first, and would make a long frame of the press that opens this. */}
        <InTurn>
          <MascotList {...props} />
        </InTurn>
      </Animated.View>
    </>
  );
}

function MascotPages({ mascots, isExpanded, isReady }: RandomMascotTabProps) {
  const { width } = useAppWindowDimensions();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const cellHeight = isSmallScreen ? 124 : 152;
  const [page, setPage] = useState(0);
  // An empty list still gives one empty page, so the scroller keeps its width and one dot is
  // drawn; its key is then 'none'. With 13 mascots the pages hold 6, 6 and 1.
  const pages = mascots.length ? sliceIntoChunks(mascots, PAGE_SIZE) : [[]];
  // Rounding moves the current page on at the halfway point: with a width of 390, an offset of 190
  // is still page 0 and 200 is page 1. The current page and the one after it ask for pictures, so
  // a swipe forward finds them already requested. Tile widths are rounded down because three that
  // add up to more than the window would wrap after two.
  return (
    <View style={[styles.pages, isSmallScreen && styles.closePages]}>
      <View style={styles.intro}>
        <AppText role="heading" style={shopStyles.title}>
          Random Mascot
        </AppText>
        <AppText style={shopStyles.text}>
          Please note that it is possible to get duplicate mascots via random rolls.
        </AppText>
      </View>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
        pagingEnabled
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {pages.map((cells, at) => (
          <View key={cells[0]?.id ?? 'none'} style={[styles.page, { width }]}>
            <InTurn isUrgent={at === page}>
              {cells.map((mascot) => (
                <View key={mascot.id} style={{ height: cellHeight }}>
                  <DisplayMascot
                    height={cellHeight}
                    mascot={mascot}
                    onPress={() => openMascot(mascot)}
                    renderImage={isReady && !isExpanded && (at === page || at === page + 1)}
                    type="grid"
                    width={Math.floor(width / 3)}
                  />
                </View>
              ))}
            </InTurn>
          </View>
        ))}
      </ScrollView>
      <View style={[styles.dots, isSmallScreen && styles.closeDots]}>
        {pages.map((cells, at) => (
          <View key={cells[0]?.id ?? 'none'} style={[styles.dot, at === page && styles.current]} />
        ))}
      </View>
    </View>
  );
}

/**
 * The list's estimate, the row's style and the tile share this height; changing it in one place
 * alone would make rows jump or clip.
 */
const ROW_HEIGHT = 88;

function MascotList({ mascots, isExpanded, isReady, header }: RandomMascotTabProps) {
  const { width } = useAppWindowDimensions();
  const bottom = useAppSelector(({ device }) => device.safeAreaBottom);
  // Rows depend on isReady and isExpanded, which aren't part of data, so extraData has to carry
  // them; without it, rows already drawn could stay without pictures once the panel is up. The
  // tile's width leaves out the row's padding of 24 on both sides.
  return (
    <>
      {header}
      <FlashList
        contentContainerStyle={{ paddingBottom: 130 + bottom }}
        data={mascots}
        estimatedItemSize={ROW_HEIGHT}
        extraData={isReady && isExpanded}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ id }) => id}
        ListHeaderComponent={
          <View style={[styles.intro, styles.listIntro]}>
            <AppText role="heading" style={shopStyles.title}>
              Random Mascot
            </AppText>
            <AppText style={shopStyles.text}>
              Discover a league mascot and get FREE mascot stickers!
            </AppText>
          </View>
        }
        renderItem={({ item }) => (
          <View style={styles.listRow}>
            {/* A recycled row would show its last mascot until the next one's picture is there. */}
            <DisplayMascot
              height={ROW_HEIGHT}
              key={item.id}
              mascot={item}
              onPress={() => openMascot(item)}
              renderImage={isReady && isExpanded}
              type="list"
              width={width - 48}
            />
          </View>
        )}
        renderScrollComponent={DragScrollView}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pages: { paddingTop: 20, gap: 12 },
  /** A small screen has just the room for two rows above the button. */
  closePages: { paddingTop: 10, gap: 0 },
  closeDots: { position: 'absolute', top: 20, right: 24 },
  intro: { paddingHorizontal: 24, gap: 4 },
  listIntro: { paddingBottom: 24 },
  page: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', paddingTop: 16 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: ColorsV2.APP_GREY_200 },
  current: { width: 16, backgroundColor: ColorsV2.APP_NAVY },
  listRow: { height: ROW_HEIGHT, paddingHorizontal: 24 },
});
