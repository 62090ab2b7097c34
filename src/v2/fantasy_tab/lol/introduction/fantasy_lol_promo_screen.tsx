/*
 * Draws the promotion page of one league: a picture, three steps with a mark on those that are
 * done, and a share button. The card reads what it needs from the store by `leagueId`, builds the
 * steps anew on each render and holds no state of its own. A press on the button hands the league
 * to the share function. Once the user's own notes in the league hold a `share_type`, the second
 * step is marked and the button offers to share again.
 */
import { View } from 'react-native';
import { lolPromotionImages as pictures } from '@/assets/catalogues/lol_promotion';
import { useAppSelector } from '@/core/store';
import { share_lcs_promo } from '@/features/share/lcs_promo';
import { CollapsingTitleScreen } from '@/navigation';
import { getNumberOfLeagueUsersExcludingCoOwners } from '@/state/league';
import { GradientButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getButtonGradientForSport, useAppTheme } from '@/ui/theme';
import { useLeagueSport, useLeagueValue } from '../../hooks';
import { useOwnPromoNotes } from './use_own_promo_notes';

/** How a league's members win the prizes of a split. */
export const FantasyLolPromoScreen2 = ({ leagueId }: { leagueId: string }) => (
  <CollapsingTitleScreen
    subtitle="Get free Chest + Key and entry into a Legendary Skin raffle."
    title="Win League, Get Prizes"
  >
    <LolPromoCard leagueId={leagueId} />
  </CollapsingTitleScreen>
);

function LolPromoCard({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { mint, gray400 } = useAppTheme();
  // A league without a known sport is drawn as 'lcs', so the week lookup and the button's gradient
  // both have a sport to go by.
  const sport = useLeagueSport(leagueId) ?? 'lcs';
  const hasShared = !!useOwnPromoNotes(leagueId)?.share_type;
  const places = useLeagueValue(leagueId, (league) => league?.settings.num_teams ?? 0);
  const members = useAppSelector((state) =>
    getNumberOfLeagueUsersExcludingCoOwners(state, leagueId),
  );
  const week = useAppSelector(({ sportInfo }) => sportInfo[sport]?.week);
  // With 10 places and 9 members the first step reads "9 of 10 are in" and stays open; the tenth
  // member marks it. The last step is never marked here, and it reads "Soon" while there is no
  // week for the sport.
  const steps = [
    {
      text: 'Fill your league',
      detail: `${members} of ${places} are in`,
      isDone: members >= places,
    },
    { text: 'Tell others of it', detail: 'Share it once', isDone: hasShared },
    { text: 'Win your league', detail: week ? `It is week ${week}` : 'Soon', isDone: false },
  ];
  // The text of a step is also its key in the list, so no two steps may have the same one.
  return (
    <View style={styles.content}>
      <Picture
        contentFit="contain"
        source={pictures.lol_promo_card_8_on_dark}
        style={styles.picture}
      />
      <View style={styles.steps}>
        {steps.map(({ text, detail, isDone }) => (
          <Row key={text} style={styles.step}>
            <Icon
              color={isDone ? mint : gray400}
              name={isDone ? 'checkmark-circle' : 'ellipse-outline'}
              size={24}
            />
            <View style={styles.texts}>
              <AppText style={styles.text}>{text}</AppText>
              <AppText style={styles.detail}>{detail}</AppText>
            </View>
          </Row>
        ))}
      </View>
      <GradientButton
        gradient={getButtonGradientForSport(sport)}
        height={48}
        onPress={() => share_lcs_promo(leagueId)}
        text={hasShared ? 'SHARE AGAIN' : 'SHARE'}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  content: { gap: 16, padding: 16 },
  picture: { alignSelf: 'center', width: 240, height: 200 },
  steps: { borderRadius: 16, backgroundColor: theme.backgroundCard },
  step: { minHeight: 64, gap: 12, paddingHorizontal: 16 },
  texts: { flex: 1 },
  text: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
