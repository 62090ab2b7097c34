/*
 * Shows a strip about a league's prizes, or nothing at all. Two things hide it: a `share_type` in
 * the user's own notes for this league, and a closing that the onboarding state keeps by season. A
 * press on the words opens the promotion screen for the same league, and the cross dispatches the
 * closing for the season.
 */
import { View } from 'react-native';
import { lolPromotionImages } from '@/assets/catalogues/lol_promotion';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { dismissLcsPromo } from '@/state/onboarding';
import { CloseIconButton, GradientBox, Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useLeagueSeason } from '../../hooks';
import { useOwnPromoNotes } from './use_own_promo_notes';

/** Tells of a split's prizes, until the user has told others of them or closes it. */
export function LolPromoBanner({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  const dispatch = useAppDispatch();
  const season = useLeagueSeason(leagueId) ?? '';
  const notes = useOwnPromoNotes(leagueId);
  // The closing is looked up by season and not by league, so a season that is marked hides the
  // banner in all of the user's leagues of that season.
  const isClosed = useAppSelector(({ onboarding }) => !!onboarding.hasClosedLcsPromo[season]);
  // Missing notes hide the banner too, so it doesn't flash up before the store can tell whether
  // the user has shared. The hooks stand above this return because React needs them to run in the
  // same order on each render.
  if (!notes || notes.share_type || isClosed) return null;
  return (
    <GradientBox
      end={{ x: 0, y: 1 }}
      gradient={['#37b4fc', '#5e72e4']}
      start={{ x: 0, y: 0 }}
      style={styles.banner}
    >
      <Picture
        contentFit="cover"
        source={lolPromotionImages.lol_promo_banner}
        style={styles.picture}
      />
      <Touchable
        onPress={() => navigateMain('FantasyLolPromoScreen2', { leagueId })}
        style={styles.texts}
      >
        <AppText style={styles.title}>Win League, Get Prizes</AppText>
        <AppText style={styles.text}>
          {'Get free Chest + Key and entry into a Legendary Skin raffle. '}
          <AppText style={styles.link}>Learn how.</AppText>
        </AppText>
      </Touchable>
      <View style={styles.close}>
        <CloseIconButton
          color={white}
          onPress={() => dispatch(dismissLcsPromo(season))}
          size={20}
        />
      </View>
    </GradientBox>
  );
}

const ON_BLUE = { color: '#ffffff' };

/**
 * The picture is drawn first and out of the row's flow, so it fills the box faintly behind the
 * words. The 48 to the right of the words keeps them clear of the cross, which is laid over that
 * corner.
 */
const themed = createThemedStyleSheet(() => ({
  banner: { minHeight: 84, borderRadius: 16, overflow: 'hidden', flexDirection: 'row' },
  picture: { position: 'absolute', width: '100%', height: '100%', opacity: 0.25 },
  texts: {
    flex: 1,
    justifyContent: 'center',
    paddingLeft: 16,
    paddingRight: 48,
    paddingVertical: 8,
  },
  title: { ...Fonts.Styles.Subhead, ...ON_BLUE },
  text: { ...Fonts.Styles.Body3, lineHeight: 17, ...ON_BLUE },
  link: { ...Fonts.Styles.Body3Bold, textDecorationLine: 'underline', ...ON_BLUE },
  close: { position: 'absolute', top: 0, right: 0 },
}));
