/*
 * Shows a mascot large on a stage, its facts below, buttons to give or buy it if it is for sale,
 * and a grid of its moods. One piece of state, the mood that plays, feeds both the large picture
 * and the grid: a press on a cell sets it, and the end of the animation sets it back to IDLE. The
 * purchase and the gift are carried out elsewhere; the buttons only hand the mascot on.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { stage } from '@/assets/art/scenes';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getMoods, getRarityClass, type MoodKey } from '@/rules/mascots';
import { getMyItemIdsMap } from '@/state/iap';
import { GradientButton, IconButton, OutlineButton } from '@/ui/buttons';
import { useAppWindowDimensions, useTimeout } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts, toLegible } from '@/ui/theme';
import { MascotImage } from '../picture/mascot_image';
import { CookieAmount } from '../purchase/cookie_amount';
import { PurchaseWithCookiesButton } from '../purchase/purchase_with_cookies_button';
import type { ShownMascot } from '../tile/tile';
import { MoodCell } from './mood_cell';

interface SpecificMascotScreenProps {
  selectedMascot: ShownMascot;
  /** Offers it for sale. */
  canBuy?: boolean;
}

const STAGE_HEIGHT = 200;
const PICTURE_SIZE = 135;
/**
 * Cells are a third of the window, rounded down: a width of 400 gives 133 each, 399 together.
 * Rounding up would push the third cell onto the next row.
 */
const PER_ROW = 3;

/** Everything about one mascot, and every mood that it can play. */
export function SpecificMascotScreen({ selectedMascot, canBuy }: SpecificMascotScreenProps) {
  const { config } = selectedMascot;
  const { width } = useAppWindowDimensions();
  const { goBack } = useAppNavigation();
  const { top } = useSafeAreaInsets();
  // Until this turns true the cells get no config and draw only their squares, which leaves the
  // large picture to load without a whole grid of others beside it.
  const [isReady, setIsReady] = useState(false);
  useTimeout(() => setIsReady(true), 400);

  // It begins with its greatest moment. After each mood it rests.
  const [playing, setPlaying] = useState<MoodKey>('ACTIVE_WIN');
  // The keys of this map decide which cells there are and in what order, and its values are what
  // the large picture is given to play. Every key needs an entry in MOOD_LABELS, from which the
  // cell takes its label.
  const moods = getMoods(config);
  const keys = Object.keys(moods) as MoodKey[];

  // The stage is taller by the top inset, so it reaches up behind the status bar. The large
  // picture gets a loop count of 1 for every mood but IDLE, and its completion is what brings IDLE
  // back. Pressing the mood that already plays sets the same state and so changes nothing. The
  // back button stands outside the ScrollView and thus stays put while the page scrolls.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View>
          <Picture
            source={stage(getRarityClass(config.rarity_class).tone, width, STAGE_HEIGHT + top, {
              corner: 0,
            })}
            style={{ width, height: STAGE_HEIGHT + top }}
          />
          {config.assets_url && (
            <View style={styles.picture}>
              <MascotImage
                config={config}
                isSticker
                loopCount={playing === 'IDLE' ? 0 : 1}
                mood={moods[playing]}
                onAnimationComplete={() => setPlaying('IDLE')}
                size={PICTURE_SIZE}
                urlSuffix="-mobile-small"
              />
            </View>
          )}
        </View>
        <Facts mascot={selectedMascot} />
        {canBuy && (
          <View style={styles.buttons}>
            <GiftButton mascot={selectedMascot} />
            <PurchaseButton mascot={selectedMascot} />
          </View>
        )}
        <View style={styles.grid}>
          {keys.map((key) => (
            <MoodCell
              config={isReady ? config : undefined}
              isPlaying={key === playing}
              key={key}
              mood={key}
              onPress={() => setPlaying(key)}
              size={Math.floor(width / PER_ROW)}
            />
          ))}
        </View>
      </ScrollView>
      <IconButton
        color="#ffffff"
        label="Back"
        name="chevron-back"
        onPress={goBack}
        size={28}
        style={[styles.back, { top: top + 8 }]}
      />
    </View>
  );
}

/** Its rarity, the chance to draw it, and its price, as far as it has them. */
function Facts({ mascot: { name, config } }: { mascot: ShownMascot }) {
  // The colour falls back to navy where the rarity class has none, and is then fitted to the white
  // page.
  const { name: rarity, color = ColorsV2.APP_NAVY } = getRarityClass(config.rarity_class);
  // Rounds to a tenth of a percent: 0.0125 becomes 12.5, then 13, then "1.3". A rarity of 0.05
  // keeps its zero as "5.0". Where the rarity is missing or 0, the value stays falsy and the fact
  // is dropped.
  const chance = config.rarity && (Math.round(config.rarity * 1000) / 10).toFixed(1);
  // The filter also removes a bare 0 from a rarity or price of nothing. Left in, it would be
  // rendered as a number outside a text element, which React Native does not allow.
  const facts = [
    rarity && (
      <AppText color={toLegible(color, '#ffffff')} key="rarity" style={styles.rarity}>
        {rarity}
      </AppText>
    ),
    chance && (
      <AppText key="chance" style={styles.fact}>
        {chance}% chance
      </AppText>
    ),
    config.cookie_cost && <CookieAmount cookies={config.cookie_cost} key="price" size={18} />,
  ].filter(Boolean);
  // A dot goes before each fact but the first, so three facts make five children and a single fact
  // has no dot.
  return (
    <>
      <AppText role="heading" style={styles.name}>
        {name}
      </AppText>
      <View style={styles.facts}>
        {facts.flatMap((fact, index) =>
          index
            ? [
                <AppText key={`dot ${index}`} style={styles.fact}>
                  ·
                </AppText>,
                fact,
              ]
            : [fact],
        )}
      </View>
    </>
  );
}

function GiftButton({ mascot }: { mascot: ShownMascot }) {
  // Only the mascot is passed, with no mark that it is the user's own copy.
  const { navigate } = useAppNavigation();
  return (
    <OutlineButton
      borderColor={ColorsV2.APP_NAVY}
      height={46}
      onPress={() => navigate('SelectFriendMascotGiftModal', { mascot })}
      style={styles.button}
      text="SEND GIFT"
      textStyles={styles.giftText}
    />
  );
}

/** Another copy can be bought of one that is owned. */
function PurchaseButton({ mascot }: { mascot: ShownMascot }) {
  // A purchase can complete after the user has moved on to another page. The focus is therefore
  // asked at that moment, and the reveal opens only if this screen is still in front.
  const { navigate, isFocused } = useAppNavigation();
  // Reduced to a boolean, so that other changes to the items don't render the button again. It
  // alters only the text: the button can be pressed either way.
  const isOwned = useAppSelector((state) => !!getMyItemIdsMap(state)[mascot.id]);
  return (
    <PurchaseWithCookiesButton
      itemTypeId={mascot.id}
      name={mascot.name}
      onComplete={() => isFocused() && navigate('MascotRevealModal', { mascot })}
      price={mascot.config.cookie_cost}
    >
      {(onPress, loading) => (
        <GradientButton
          height={46}
          loading={loading}
          onPress={onPress}
          style={styles.button}
          text={isOwned ? 'OWNED' : 'PURCHASE'}
        />
      )}
    </PurchaseWithCookiesButton>
  );
}

/**
 * The picture's bottom offset counts from the view that wraps the stage, so the mascot keeps its
 * footing there whatever the top inset adds to the height.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#ffffff' },
  content: { paddingBottom: 100 },
  picture: { position: 'absolute', bottom: 19, alignSelf: 'center' },
  name: { ...Fonts.Styles.H2, marginTop: 12, textAlign: 'center', color: ColorsV2.APP_NAVY },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 4,
  },
  fact: { ...Fonts.Styles.Body2, color: ColorsV2.APP_GREY_500 },
  rarity: { ...Fonts.Styles.ButtonSmall, textTransform: 'uppercase' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginTop: 16 },
  button: { width: 158 },
  giftText: { color: ColorsV2.APP_NAVY },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 12 },
  back: { position: 'absolute', left: 8, backgroundColor: '#02204766' },
});
