/*
 * Runs the slide show that explains basketball leagues in a modal sheet. It opens when the host
 * sets show, or by itself in a basketball league until the onboarding is marked as viewed. One
 * pair of slide and step holds the position; turn computes the next or previous pair, and the
 * words and picture follow from it. Finishing marks the onboarding as viewed and tells the host if
 * it had asked.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { SlideButtons, useSlidesSize } from '@/features/tutorials';
import { completeNbaOnboarding } from '@/state/onboarding';
import { Picture } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { GestureModal } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { SPORT } from '../use_player_games';
import { SLIDES, turn } from './slides';

interface NbaGamePickTutorialProps {
  leagueId: string;
  /** Its host asks for it; until it has been seen once, it also opens by itself. */
  show?: boolean;
  /** It was asked for, and the user is done. */
  onClose?: () => void;
}

const [ORANGE, GREY, WHITE] = ['#ff5c00', '#637391', '#ffffff'];
const FIRST = [0, 0] as const;

/** How a basketball league runs, in five slides. "Done" on the last is the only way out. */
export function NbaGamePickTutorial({ leagueId, show = false, onClose }: NbaGamePickTutorialProps) {
  const dispatch = useAppDispatch();
  // A league that is not loaded has no sport to match, so the tutorial does not open by itself for
  // it.
  const showOnboarding = useAppSelector(
    ({ league, onboarding }) =>
      league.leaguesMap[leagueId]?.sport === SPORT && !onboarding.hasViewedNbaOnboarding,
  );
  const { width, height } = useSlidesSize();
  // Slide and step change together, so one state holds both. The words belong to the slide and the
  // picture to the step, so a step within a slide changes the picture under the same words.
  const [place, setPlace] = useState<readonly [number, number]>(FIRST);
  const [slide, step] = place;
  const { lines, pictures } = SLIDES[slide];
  // Undefined on a slide without pictures; the words then fill the sheet and are centred.
  const picture = pictures[step];

  // The onboarding is marked as viewed in either case, so a tutorial opened by the host does not
  // later open by itself. While show is true the sheet stays visible, so the host has to clear it
  // in onClose.
  const finish = () => {
    dispatch(completeNbaOnboarding());
    if (show) onClose?.();
  };
  // The position goes back to the first slide only after the sheet is hidden; resetting it in
  // finish would flash the first slide during the closing animation.
  return (
    <GestureModal
      backdropOpacity={0.1}
      contentContainerStyle={{ width }}
      duration={400}
      label="How a basketball league runs"
      onClose={finish}
      onModalHide={() => setPlace(FIRST)}
      preventClose
      visible={show || showOnboarding}
    >
      <SafeAreaBottomContainer style={[styles.sheet, { height }]}>
        <View aria-live="polite" style={[styles.words, !picture && styles.alone]}>
          {lines.map((words) => (
            <AppText key={words[0][0]} style={styles.line}>
              {words.map(([text, look]) => (
                <AppText key={text} style={styles[look]}>
                  {text}
                </AppText>
              ))}
            </AppText>
          ))}
        </View>
        {picture && (
          <View style={styles.stage}>
            <Picture source={picture} style={styles.picture} />
          </View>
        )}
        <SlideButtons
          accent={ORANGE}
          count={SLIDES.length}
          onBack={() => setPlace(turn(place, -1))}
          onDone={finish}
          onNext={() => setPlace(turn(place, 1))}
          quiet={GREY}
          slide={slide}
        />
      </SafeAreaBottomContainer>
    </GestureModal>
  );
}

/**
 * The names heading, emphasis and accent are looked up by the look given with each piece of text
 * in the slides, so renaming one here means changing the slides too. The minimum height of words
 * keeps the picture from moving between slides with shorter text.
 */
const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: '#022047',
  },
  words: { minHeight: 140, paddingTop: 32, paddingHorizontal: 20 },
  alone: { flex: 1, justifyContent: 'center' },
  line: { textAlign: 'center' },
  heading: { ...Fonts.Styles.Title, color: WHITE },
  emphasis: { ...Fonts.Styles.H3, color: WHITE },
  accent: { ...Fonts.Styles.H3, color: ORANGE },
  stage: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
});
