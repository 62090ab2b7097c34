/*
 * Lays out the featured mascots in a strip that scrolls sideways, each with its picture and its
 * buttons. The carousel looks up in the store what the user owns and hands each item its own
 * answer, along with the props of the rotation. An item reports views and purchases to analytics
 * as `featured`, and passes a finished purchase on to `onCompletePurchase`. In gift mode the same
 * tile button serves the gift, so the separate gift button and the way to the mascot's own screen
 * fall away.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import type { MascotItemType } from '@/core/services';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { type BoughtItem, getMyItemIdsMap } from '@/state/iap';
import { useAppWindowDimensions } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { MascotGiftButton } from '../gifts/mascot_gift_button';
import { DisplayMascot } from '../tile/display_mascot';
import type { ShownMascot } from '../tile/tile';
import { TileButton } from '../tile/tile_button';
import { shopStyles } from './shop_styles';

/**
 * Shared with the daily lineup, which adds its loading state to these.
 */
export interface RotationProps {
  leagueId?: string;
  /** Offers all of them as gifts for the league. */
  isGift?: boolean;
  /**
   * Gets either a bought item or the mascot itself, so a caller has to tell the two apart.
   */
  onCompletePurchase: (result: BoughtItem | ShownMascot) => void;
}

/** A strip of mascots that everybody is offered today. Without any there is none. */
export function FeaturedMascotsCarousel({
  mascots,
  ...props
}: RotationProps & { mascots: readonly MascotItemType[] }) {
  // Has to stand before the early return, since hooks must run in the same order at every render.
  const owned = useAppSelector(getMyItemIdsMap);
  if (mascots.length === 0) return null;
  return (
    <View>
      <AppText role="heading" style={[shopStyles.title, styles.title]}>
        Featured
      </AppText>
      <ScrollView
        contentContainerStyle={styles.strip}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
      >
        {mascots.map((mascot) => (
          <FeaturedMascotsCarouselItem
            {...props}
            isOwned={!!owned[mascot.id]}
            key={mascot.id}
            mascot={mascot}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Not a whole number, so a tile is cut off at the edge and hints that the strip scrolls. A window
 * 400 wide gives tiles of 160 by 208.
 */
const PER_WINDOW = 2.5;
const HEIGHT_SHARE = 1.3;

function FeaturedMascotsCarouselItem({
  mascot,
  isOwned,
  isGift,
  leagueId,
  onCompletePurchase,
}: RotationProps & { mascot: MascotItemType; isOwned: boolean }) {
  const width = useAppWindowDimensions().width / PER_WINDOW;
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const { id } = mascot;
  // Stands between the button and the caller, so that the purchase is counted before the caller
  // reacts to it.
  const complete = (result: BoughtItem | ShownMascot) => {
    AnalyticsTracker.trackPurchase(id, 'featured');
    onCompletePurchase(result);
  };

  return (
    <View style={{ width }}>
      <DisplayMascot
        height={width * HEIGHT_SHARE}
        isFeatured
        mascot={mascot}
        onPress={() => {
          // The condition covers the navigation alone; the view below is counted in gift mode too.
          if (!isGift)
            navigateMain('SpecificMascotScreen', { selectedMascot: mascot, canBuy: true });
          AnalyticsTracker.trackMascotViewedShop(id, 'featured');
        }}
        renderImage
        type="grid"
        width={width}
      />
      <View style={[styles.buttons, !isSmallScreen && styles.apart]}>
        {!isGift && <MascotGiftButton leagueId={leagueId} mascot={mascot} withShadow />}
        <TileButton
          isGift={isGift}
          leagueId={leagueId}
          isRotation
          mascot={{ ...mascot, owned: isOwned }}
          onComplete={complete}
          onProcessing={() => AnalyticsTracker.trackMascotPurchaseFeaturedPress(id)}
          refusal="Purchase cancelled"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 24 },
  strip: { paddingLeft: 24, paddingTop: 12 },
  buttons: { flexDirection: 'row', gap: 8 },
  apart: { marginTop: 10 },
});
