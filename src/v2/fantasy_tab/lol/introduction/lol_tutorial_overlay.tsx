/*
 * Shows an introduction in slides, on a sheet over a league. The sheet opens when the host asks
 * for it, or by itself while the store has no mark that the season's tutorial was seen, and both
 * ways wait for the same delay. The overlay holds whether the sheet is open and the swiper holds
 * which slide is shown. Closing the sheet and pressing done on the slides both end in `finish`,
 * which records the season as seen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lolPromotionImages as pictures } from '@/assets/catalogues/lol_promotion';
import { isBracketLeague, isLeagueOfLegends } from '@/constants/sports';
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { SlideButtons, useSlidesSize } from '@/features/tutorials';
import { completeLcsOnboarding } from '@/state/onboarding';
import { GradientBox } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { GestureModal, useSelfOpening } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';

interface LolTutorialOverlayProps {
  leagueId: string;
  /** Its host asks for it; until it has been seen in a split, it also opens by itself. */
  show: boolean;
  /** It was asked for, and the user is done. */
  onClose: () => void;
}

/** The screen beneath it shows first. */
const DELAY = 600;

/** How a League of Legends league runs. */
export function LolTutorialOverlay({ leagueId, show, onClose }: LolTutorialOverlayProps) {
  const dispatch = useAppDispatch();
  const league = useLeagueValue(leagueId, (held) => held);
  // The defaults let the lookups and hooks below run on renders where the store doesn't hold the
  // league yet.
  const { sport = '', season = '', season_type: seasonType } = league ?? {};
  const isNew = useAppSelector(({ onboarding }) => !onboarding.hasViewedLcsTutorial[season]);
  // A request by the host is enough by itself. Without one, three things must hold: the season is
  // unseen, the sport is League of Legends, and the league isn't a bracket league.
  const isWanted =
    show || (isNew && isLeagueOfLegends(sport) && !isBracketLeague(sport, seasonType));
  const [isOpen, setIsOpen] = useState(false);
  const { width, height } = useSlidesSize();
  // The delay becomes null once the sheet is open or no longer wanted, so no further opening is
  // asked for.
  useSelfOpening(
    () => {
      setIsOpen(true);
      // The start is tracked at the opening itself, so a sheet that was wanted but went away
      // during the delay isn't counted.
      AnalyticsTracker.startLolTutorial(sport);
    },
    isWanted && !isOpen ? DELAY : null,
  );

  // Marking the season as seen is what keeps a sheet that opened by itself from coming back: with
  // `isOpen` false and `isWanted` still true, it would open again after the delay. For the same
  // reason a host that set `show` must clear it in `onClose`.
  const finish = () => {
    setIsOpen(false);
    dispatch(completeLcsOnboarding(season));
    // A sheet that opened by itself ends here: no finish is tracked and the host, which didn't ask
    // for it, isn't called.
    if (!show) return;
    AnalyticsTracker.finishLolTutorial(sport);
    onClose();
  };
  // Visibility needs both flags: `isOpen` holds the sheet back during the delay, and `isWanted`
  // hides it as soon as the host withdraws its request.
  return (
    <GestureModal
      backdropOpacity={0.1}
      contentContainerStyle={{ width }}
      duration={400}
      label={localize(KEYS.introScreen.lol.howTo.button)}
      onClose={finish}
      visible={isOpen && isWanted}
    >
      <GradientBox
        gradient={['rgb(4,106,224)', 'rgb(0,186,255)']}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={[styles.sheet, { height }]}
      >
        <LolTutorialSwiper onPressDone={finish} />
      </GradientBox>
    </GestureModal>
  );
}

const { team, pick, ban, live } = KEYS.onboarding.lol.slides;

/**
 * The order here is the order of the slides. The entries hold keys and not finished texts, since
 * `localize` runs when a slide is drawn.
 */
const SLIDES = [
  { words: team, picture: pictures.lol_promo_card_1_dark },
  { words: pick, picture: pictures.lol_promo_card_3_on_dark },
  { words: ban, picture: pictures.lol_promo_card_4_on_dark },
  { words: live, picture: pictures.lol_promo_card_5_dark },
];

function LolTutorialSwiper({ onPressDone }: { onPressDone: () => void }) {
  // The index isn't checked here, and -1 or 4 would make the next line throw. So the buttons may
  // go back only from slide 1 on and forward only up to slide 3, where done takes over.
  const [slide, setSlide] = useState(0);
  const { words, picture } = SLIDES[slide];
  return (
    <SafeAreaBottomContainer style={styles.slides}>
      <View aria-live="polite" style={styles.words}>
        <AppText role="heading" style={styles.title}>
          {localize(words.title)}
        </AppText>
        <AppText style={styles.body}>{localize(words.body)}</AppText>
      </View>
      <View style={styles.stage}>
        <Picture contentFit="contain" source={picture} style={styles.picture} />
      </View>
      <SlideButtons
        accent="#022047"
        count={SLIDES.length}
        onBack={() => setSlide(slide - 1)}
        onDone={onPressDone}
        onNext={() => setSlide(slide + 1)}
        quiet="#02204780"
        slide={slide}
      />
    </SafeAreaBottomContainer>
  );
}

/**
 * The least height of the words keeps the picture in place between slides with short texts; the
 * picture gets what height is left.
 */
const styles = StyleSheet.create({
  sheet: { borderRadius: 0, borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  slides: { flex: 1, alignSelf: 'stretch', alignItems: 'center' },
  words: { minHeight: 140, gap: 8, paddingTop: 32, paddingBottom: 12, paddingHorizontal: 24 },
  title: { ...Fonts.Styles.H3, textAlign: 'center', color: '#ffffff' },
  body: { ...Fonts.Styles.Body1, textAlign: 'center', color: '#ffffff' },
  stage: { flex: 1, alignSelf: 'stretch', marginHorizontal: 24, marginBottom: 24 },
  picture: { width: '100%', height: '100%' },
});
