/*
 * Leads a newcomer through a carousel of pages with mascots. `index` is the only state: the
 * carousel's position, the pages that are rendered and the buttons at the bottom all follow from
 * it. An invited user gets a welcome page before the lessons, showing the league where the others
 * have a speech bubble. The last page offers a mock draft, which closes the tutorial and navigates
 * on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import type { Draft } from '@/rules/draft';
import type { League } from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { GradientButton, RoundIconButton } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { PageCarousel } from '@/ui/onboarding';
import { closeThen } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts, type Gradient, useAppTheme } from '@/ui/theme';
import { type HowToPlayPage, LESSONS, WELCOME_MASCOT } from './pages';
import { TutorialStep } from './tutorial_step';

interface HowToPlayProps {
  /** Somebody who was invited into a league is welcomed to it first. */
  invitedUser?: boolean;
  username?: string;
  leagueName?: string;
  leagueAvatar?: string | null;
  subDescription?: string;
  /** With both, the mock draft is one of this league's draft. */
  league?: League;
  draft?: Draft;
  onClose: () => void;
}

/**
 * Both stops are the same, so the button is a flat colour, in the form that GradientButton takes.
 */
const VIOLET_BLUE: Gradient = [ColorsV2.APP_CORNFLOWER, ColorsV2.APP_CORNFLOWER];

/** Season-long football in six pages, spoken by mascots. Only the buttons turn them. */
export function HowToPlayModal({ invitedUser, league, draft, onClose, ...props }: HowToPlayProps) {
  const { gradients } = useAppTheme();
  const { width } = useAppWindowDimensions();
  const marginBottom = useAppSelector((state) => state.device.safeAreaBottom);
  const [index, setIndex] = useState(0);

  // It has no `text`, which is what makes TutorialStep show the league in place of a bubble. The
  // object is new on each render, and so is the list that holds it, so the two must be made
  // together for the comparison in `renderButtons` to work.
  const welcome = { title: `Welcome ${props.username ?? ''}`, mascot: WELCOME_MASCOT };
  const pages: readonly HowToPlayPage[] = invitedUser ? [welcome, ...LESSONS] : LESSONS;
  // Stops at the last page: index 5 with the six lessons alone, 6 with the welcome before them.
  const next = () => setIndex(Math.min(index + 1, pages.length - 1));

  // Goes by the page's own place and not by `index`, because the neighbours are rendered too: the
  // arrow on page 3 leads to 2 whichever page is in view. The first lesson gets a close icon if it
  // opens the tutorial, but the welcome page gets nothing, as its SKIP button closes already.
  const getBack = (place: number) => {
    if (place > 0) return { icon: 'arrow-back', onPress: () => setIndex(place - 1) } as const;
    return invitedUser ? undefined : ({ icon: 'close', onPress: onClose } as const);
  };

  const openMockDraft = () =>
    closeThen(onClose, () => {
      // A league without a draft, or a draft without a league, is not enough, and the general list
      // opens.
      if (league && draft) navigateMain('LeagueMockDraftScreen', { league, draft });
      else navigateMain('DraftboardListScreen');
    });

  // `renderButtons` returns arrays, so each button needs a key; its text serves, and the two texts
  // of a pair must therefore differ.
  const button = (text: string, onPress: () => void, gradient: Gradient) => (
    <GradientButton
      gradient={gradient}
      key={text}
      onPress={onPress}
      shadowHeight={0}
      text={text}
      type="dark"
    />
  );

  const renderButtons = () => {
    // Without an invitation `welcome` is not among the pages, so this cannot match and the first
    // lesson gets the round button.
    if (pages[index] === welcome)
      return [
        button('SKIP', onClose, gradients.gray),
        button('HOW TO PLAY', next, gradients.primary),
      ];
    if (index < pages.length - 1)
      return <RoundIconButton gradient={gradients.primary} onPress={next} shadowHeight={0} />;
    return [
      button('DONE', onClose, gradients.gray),
      button('MOCK DRAFT', openMockDraft, VIOLET_BLUE),
    ];
  };

  // Only the current page and its direct neighbours are rendered, enough for a turn in either
  // direction: at index 2 these are places 1 to 3. The other places still yield an entry, `false`,
  // in the carousel's children.
  return (
    <View style={[styles.sheet, { marginBottom }]}>
      <PageCarousel dragEnabled={false} index={index} style={styles.card} width={width}>
        {pages.map(
          (page, place) =>
            Math.abs(place - index) <= 1 && (
              <TutorialStep back={getBack(place)} key={page.title} page={page}>
                <InvitingLeague {...props} />
              </TutorialStep>
            ),
        )}
      </PageCarousel>
      <View style={styles.buttons}>{renderButtons()}</View>
    </View>
  );
}

/**
 * Handed to every step, but drawn just where a page has no text.
 */
function InvitingLeague({ leagueName, leagueAvatar, subDescription }: Partial<HowToPlayProps>) {
  return (
    <View style={styles.league}>
      <AvatarLeague avatar={leagueAvatar} name={leagueName} width={50} />
      <View style={styles.leagueTexts}>
        <AppText color="#ffffff" numberOfLines={2} style={Fonts.Styles.Body1Bold}>
          {leagueName}
        </AppText>
        {!!subDescription && (
          <AppText color={ColorsV2.APP_GREY_200} numberOfLines={2} style={Fonts.Styles.Body2}>
            {subDescription}
          </AppText>
        )}
      </View>
    </View>
  );
}

/**
 * The sheet is 50 higher than the card, while the buttons reach from 20 to 76 above its bottom.
 * They therefore overlap the card's lower edge by 26; a change to one of these heights moves that
 * overlap.
 */
const styles = StyleSheet.create({
  sheet: { height: 330 },
  card: { height: 280, borderRadius: 24, backgroundColor: ColorsV2.APP_SLATE },
  buttons: {
    position: 'absolute',
    right: 24,
    bottom: 20,
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  league: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 20,
    marginLeft: 24,
    marginRight: 124,
  },
  leagueTexts: { flex: 1, gap: 2 },
});
