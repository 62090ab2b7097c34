/*
 * Fills the shared tutorial pager with the slides for picks and adds a header and a footer. The
 * store decides what is shown: the user's betting tier picks the slides, and deposits, promotions
 * and invites decide whether a code may be entered. The main button calls onComplete if the caller
 * gave one and otherwise goes back, as the close button does. The completed flag is set on mount,
 * whichever way the user leaves.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { IntercomArticles } from '@/core/support';
import { TermsLine } from '@/features/contests/promotions/terms_line';
import { RoundCloseButton, TutorialPager } from '@/features/tutorials';
import { BettingTier } from '@/rules/picks';
import { setHasCompletedSquadTutorial } from '@/state/native_popup';
import { getHasDeposited } from '@/state/wallet';
import { GradientButton, OutlineButton } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { listTutorialSlides } from './tutorial_slides';
import { useWayToPromoEntry } from './use_way_to_promo_entry';

/**
 * All optional, since the tutorial also stands as a screen of its own, which passes nothing.
 */
interface CarouselProps {
  /** In place of going back. */
  onComplete?: () => void;
  buttonText?: string;
  /**
   * Reaches the main button only; the code button and the close button know nothing of it.
   */
  loading?: boolean;
}

const PICTURE = { width: 228, height: 240 };

/** Shows in a few slides how picks work. To have seen it once is enough. */
export function PicksTutorialCarouselContainer({
  onComplete,
  buttonText = 'LETS GO!',
  loading,
}: CarouselProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const hasCompleted = useAppSelector(({ nativePopup }) => nativePopup.hasCompletedSquadTutorial);
  // A user who isn't there, or has no tier, is treated like one of tier BP and gets four slides
  // instead of three.
  const isBeginner = useAppSelector(
    ({ auth }) => (auth.user?.metadata?.betting_tier ?? BettingTier.BP) === BettingTier.BP,
  );
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // The flag is a dependency, so the effect runs again after it is set; the check then ends it
  // without another dispatch.
  useEffect(() => {
    if (!hasCompleted) dispatch(setHasCompletedSquadTutorial());
  }, [dispatch, hasCompleted]);

  // Offered only while all three hold: no deposit yet, no initial promotion already attached, and
  // no arrival through a picks invite. If one fails, the main button has the row to itself.
  const mayHaveCode = useAppSelector(
    (state) =>
      !getHasDeposited(state) && !state.dfs.initialPromoData.promoId && !state.branch.isPicksInvite,
  );
  const openPromoEntry = useWayToPromoEntry();
  // The footer keeps at least 16 below it: an inset of 34 gives 34, an inset of 0 gives 16.
  const { top: paddingTop, bottom } = useSafeAreaInsets();
  const height = isSmallScreen ? 40 : 48;

  // Without a screen to return to, the close button is left out and leave does nothing, so goBack
  // is not called with nowhere to go.
  const canLeave = navigation.canGoBack();
  const leave = () => canLeave && navigation.goBack();

  return (
    <TutorialPager
      backgroundColor={theme.backgroundCard}
      imageSize={PICTURE}
      items={listTutorialSlides(isBeginner)}
      renderFooter={() => (
        <View style={[styles.footer, { paddingBottom: Math.max(16, bottom) }]}>
          <Row style={styles.buttons}>
            {mayHaveCode && (
              <View style={styles.button}>
                <OutlineButton
                  borderColor={theme.lilac}
                  height={height}
                  onPress={openPromoEntry}
                  text="HAVE A CODE?"
                  textStyles={styles.outlined}
                />
              </View>
            )}
            <View style={styles.button}>
              <GradientButton
                gradient={theme.gradients.lilac}
                height={height}
                loading={loading}
                onPress={onComplete ?? leave}
                shadowHeight={0}
                text={buttonText}
              />
            </View>
          </Row>
          <TermsLine
            article={IntercomArticles.PAID_ENTRY_CONTESTS_TERMS}
            text="Terms and conditions apply."
          />
        </View>
      )}
      renderHeader={() => (
        <View style={styles.header}>
          {canLeave && <RoundCloseButton onPress={leave} size={40} />}
        </View>
      )}
      showDescriptionBelowSwiper
      sport="lounge"
      style={{ paddingTop }}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: { height: 48, alignItems: 'flex-end', padding: 8 },
  footer: { gap: 12, marginTop: 'auto', padding: 16 },
  buttons: { gap: 12 },
  button: { flex: 1 },
  outlined: { color: theme.primaryText },
}));
