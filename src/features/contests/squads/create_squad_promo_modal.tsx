/*
 * Shows a full-page offer for founding a squad and starts the founding when the button is pressed.
 * The offer's key, amount and end come from the store, and the amount and date are shown only
 * where they are given. The promo is marked as claimed in the callback handed to createSquad, not
 * at the press, so giving up halfway leaves it open.
 */
import { View } from 'react-native';
import { picksImages } from '@/assets/catalogues/picks';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { createSquad } from '@/features/picks/squads/create_squad';
import { DefaultHeader } from '@/navigation';
import { setClaimedPromoMap } from '@/state/native_popup';
import { getCreateSquadPromoData } from '@/state/preference';
import { CloseIconButton, GradientButton } from '@/ui/buttons';
import { useCloseWithSheets } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { Center, FlexFill, PageFoot } from '@/ui/layout';
import { AppText, BALANCED } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { dayjs } from '@/utils/dates';

interface CreateSquadPromoModalProps {
  /** Whose members could play together. */
  leagueId?: string;
  onClose: () => void;
}

/** What a squad brings those who found it now. It is used up by founding one. */
export function CreateSquadPromoModal({ leagueId = '', onClose }: CreateSquadPromoModalProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark, gradients, white } = useAppTheme();
  const dispatch = useAppDispatch();
  // May be undefined, when no league was passed or the map lacks it; the suggested name and the
  // text below then do without it.
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const { key, amount, expireDate } = useAppSelector(getCreateSquadPromoData);
  useCloseWithSheets(onClose);

  // Closes before createSquad starts. The callback may run when this page is gone, so it relies on
  // the key and dispatch it captured and not on anything the page still shows.
  const start = () => {
    onClose();
    // A league called Aces suggests "Aces Squad"; with no league the name stays undefined.
    createSquad({
      name: league && `${league.name} Squad`,
      onCreated() {
        // Without a promo the squad is still created, but there is nothing to track or to mark as
        // claimed.
        if (!key) return;
        AnalyticsTracker.trackClaimedPromo(key);
        dispatch(setClaimedPromoMap(key));
      },
    });
  };

  // An amount of 0 or none falls back to the general title. The date is turned into a boolean
  // first, since && would otherwise hand on a falsy value such as 0 to be rendered, which React
  // Native rejects outside a text.
  return (
    <FlexFill style={styles.page}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        centerContent={<View />}
        leftContent={<CloseIconButton color={white} onPress={onClose} size={24} />}
      />
      <Center style={styles.content}>
        <Picture contentFit="contain" source={picksImages.squad_welcome} style={styles.picture} />
        <AppText {...BALANCED} accessibilityRole="header" style={styles.title}>
          {amount ? `$${amount} for your squad` : 'Make picks with friends'}
        </AppText>
        <AppText {...BALANCED} style={styles.text}>
          {league
            ? `Found a squad with two or more friends, such as those of ${league.name}, and play together.`
            : 'Found a squad with two or more friends, and play together.'}
        </AppText>
        {!!expireDate && (
          <AppText {...BALANCED} style={styles.text}>
            Until {dayjs(expireDate).format('dddd, MMMM Do')}
          </AppText>
        )}
      </Center>
      <PageFoot>
        <GradientButton
          gradient={gradients.lilac}
          height={48}
          onPress={start}
          text="CREATE SQUAD"
        />
      </PageFoot>
    </FlexFill>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  page: { backgroundColor: theme.backgroundDark },
  content: { flex: 1, gap: 12, padding: 24 },
  picture: { width: 240, height: 180, marginBottom: 12 },
  title: { ...Fonts.Styles.H2, textAlign: 'center', color: theme.primaryText },
  text: { ...Fonts.Styles.Body1, textAlign: 'center', color: theme.secondaryText },
}));
