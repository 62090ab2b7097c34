/*
 * Presents a sheet in which a mascot is bought as a gift to a league's chat. It has two states,
 * told apart by one value: at first a list of all mascots, and after a tile reports completion, a
 * thank-you with the mascot just given. The purchase runs inside the tile, which gets the league's
 * id; this sheet learns of it only through onComplete.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { mascotShopImages } from '@/assets/catalogues/mascot_shop';
import { useAppSelector } from '@/core/store';
import { getAllMascotsData } from '@/state/iap';
import { CloseIconButton, GradientButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import { MascotImage } from '../picture/mascot_image';
import { DisplayMascot } from '../tile/display_mascot';
import { getTileMood, type ShownMascot } from '../tile/tile';

interface LeagueMascotGiftModalProps {
  leagueId: string;
  onClose: () => void;
}

/**
 * Measures the card alone. In a window of 800 the card is 640 high, and the sheet 700 with the
 * strip above it.
 */
const SHARE_OF_WINDOW = 0.8;
/**
 * Serves both as the tile's real height and as the list's estimate. The two should change
 * together, since the list plans from the estimate how many rows to draw.
 */
const ROW_HEIGHT = 88;
const EMBLEM_SIZE = 100;
/**
 * The emblem is 100 high and starts at the sheet's top, so 60 of it rise above the card and 40 lie
 * over it.
 */
const ABOVE_CARD = 60;

/** Every mascot, to be bought for whoever in a league claims it first. */
export function LeagueMascotGiftModal({ leagueId, onClose }: LeagueMascotGiftModalProps) {
  const { width, height } = useAppWindowDimensions();
  const { allMascotsData } = useAppSelector((state) => getAllMascotsData(state));
  // Empty until a gift has gone through. Nothing here clears it again, so a second gift needs the
  // sheet to be closed and opened anew.
  const [given, setGiven] = useState<ShownMascot>();
  // The list's wrapper fills what the card's fixed height leaves over, because a FlashList needs a
  // bounded parent to know what is in view. A tile is narrower than the window by 48, twice the
  // list's side padding of 24: 342 in a window of 390. The close button and the emblem come last
  // and so lie on top of the content.
  return (
    <View style={styles.sheet}>
      <SafeAreaBottomContainer style={[styles.card, { height: height * SHARE_OF_WINDOW }]}>
        <AppText role="heading" style={styles.title}>
          {given ? 'Gift has been sent!' : 'Gift a mascot'}
        </AppText>
        <AppText style={styles.text}>
          {given ? 'Your gift has been sent to the chat' : 'Gift a mascot to your league'}
        </AppText>
        {given ? (
          <View style={styles.thanks}>
            <MascotImage
              config={given.config}
              mood={getTileMood(given)}
              size={250}
              urlSuffix="-mobile-small"
            />
            <AppText style={styles.name}>{given.name}</AppText>
            <GradientButton onPress={onClose} style={{ width: width - 40 }} text="OK" />
          </View>
        ) : (
          <View style={styles.list}>
            <FlashList
              contentContainerStyle={{ paddingTop: 16, paddingHorizontal: 24, paddingBottom: 60 }}
              data={allMascotsData}
              estimatedItemSize={ROW_HEIGHT}
              keyboardShouldPersistTaps="handled"
              keyExtractor={({ id }) => id}
              renderItem={({ item }) => (
                <DisplayMascot
                  disabled
                  height={ROW_HEIGHT}
                  isGift
                  key={item.id}
                  leagueId={leagueId}
                  mascot={item}
                  onComplete={() => setGiven(item)}
                  refusal="Something went wrong.."
                  renderImage
                  type="list"
                  width={width - 48}
                />
              )}
              renderScrollComponent={DragScrollView}
              showsVerticalScrollIndicator={false}
            />
          </View>
        )}
        <CloseIconButton
          color={ColorsV2.APP_NAVY}
          onPress={onClose}
          size={24}
          style={styles.close}
        />
      </SafeAreaBottomContainer>
      <Picture size={EMBLEM_SIZE} source={mascotShopImages.present} style={styles.emblem} />
    </View>
  );
}

/**
 * The card's top padding is 100 - 60 + 12 = 52, which puts the title 12 below the emblem. The
 * sheet itself takes no touches, so a press on the strip beside the emblem goes through to
 * whatever is behind, while its children can still be pressed. The emblem takes none either, and
 * so doesn't block the card under it.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: ABOVE_CARD, pointerEvents: 'box-none' },
  emblem: { position: 'absolute', top: 0, alignSelf: 'center', pointerEvents: 'none' },
  card: {
    paddingTop: EMBLEM_SIZE - ABOVE_CARD + 12,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '#ffffff',
  },
  close: { position: 'absolute', top: 6, right: 6 },
  title: { ...Fonts.Styles.H2, textAlign: 'center', color: ColorsV2.APP_NAVY },
  text: {
    ...Fonts.Styles.Body2,
    paddingBottom: 12,
    textAlign: 'center',
    color: ColorsV2.APP_GREY_500,
  },
  list: { flex: 1 },
  thanks: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  name: { ...Fonts.Styles.Title, color: ColorsV2.APP_NAVY },
});
