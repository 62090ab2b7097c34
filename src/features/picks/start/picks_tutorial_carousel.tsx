import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { IntercomArticles, presentIntercomContent } from '@/core/support';
import { RoundCloseButton, TutorialPager } from '@/features/tutorials';
import { BettingTier } from '@/rules/picks';
import { setHasCompletedSquadTutorial } from '@/state/native_popup';
import { getHasDeposited } from '@/state/wallet';
import { GradientButton, OutlineButton, Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { listTutorialSlides } from './tutorial_slides';
import { useWayToPromoEntry } from './use_way_to_promo_entry';

interface CarouselProps {
  /** In place of going back. */
  onComplete?: () => void;
}

const PICTURE = { width: 228, height: 240 };

/** Shows in a few slides how picks work. To have seen it once is enough. */
export function PicksTutorialCarouselContainer({ onComplete }: CarouselProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const hasCompleted = useAppSelector(({ nativePopup }) => nativePopup.hasCompletedSquadTutorial);
  const isBeginner = useAppSelector(
    ({ auth }) => (auth.user?.metadata?.betting_tier ?? BettingTier.BP) === BettingTier.BP,
  );
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  useEffect(() => {
    if (!hasCompleted) dispatch(setHasCompletedSquadTutorial());
  }, [dispatch, hasCompleted]);

  const mayHaveCode = useAppSelector(
    (state) =>
      !getHasDeposited(state) && !state.dfs.initialPromoData.promoId && !state.branch.isPicksInvite,
  );
  const openPromoEntry = useWayToPromoEntry();
  const height = isSmallScreen ? 40 : 48;

  const canLeave = navigation.canGoBack();
  const leave = () => canLeave && navigation.goBack();

  return (
    <TutorialPager
      backgroundColor={theme.backgroundCard}
      imageSize={PICTURE}
      items={listTutorialSlides(isBeginner)}
      renderFooter={() => (
        <View style={styles.footer}>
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
                onPress={onComplete ?? leave}
                shadowHeight={0}
                text="LETS GO!"
              />
            </View>
          </Row>
          <Touchable
            hitSlop={8}
            onPress={() => presentIntercomContent(IntercomArticles.PAID_ENTRY_CONTESTS_TERMS)}
          >
            <AppText style={styles.terms}>
              {'*Terms and conditions apply. '}
              <AppText inheritStyles color={toLegible(theme.lilac, theme.backgroundCard)}>
                View terms.
              </AppText>
            </AppText>
          </Touchable>
        </View>
      )}
      renderHeader={() => (
        <View style={styles.header}>
          {canLeave && <RoundCloseButton onPress={leave} size={40} />}
        </View>
      )}
      showDescriptionBelowSwiper
      sport="lounge"
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: { height: 48, alignItems: 'flex-end', padding: 8 },
  footer: { gap: 12, padding: 16 },
  buttons: { gap: 12 },
  button: { flex: 1 },
  outlined: { color: theme.primaryText },
  terms: { ...Fonts.Styles.Body3, textAlign: 'center', color: theme.secondaryText },
}));
