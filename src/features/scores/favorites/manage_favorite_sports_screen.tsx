/*
 * Lets the user put sports in order by tapping them, and saves the result as one comma-separated
 * preference. The order on show is the user's edit if there is one, otherwise what the store
 * holds; the preview, the numbered badges and the button are all derived from it. A successful
 * save leaves the screen, and an unchanged order leaves it without a request. In the first-time
 * flow, leaving leads on to the favorite teams instead of back.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SCORE_SPORTS } from '@/constants/sports';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { getUserPreferencesItem, PreferenceNames, updatePreferences } from '@/state/preference';
import { GradientButton } from '@/ui/buttons';
import { useFormSending } from '@/ui/hooks';
import { getSportIcon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { OptionPressable } from '@/ui/options';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { toggleItem } from '@/utils/lists';

interface ManageFavoriteSportsScreenProps {
  /** Opened from the first hint: the favorite teams come next. */
  isFirstTimeUserExperience?: boolean;
}

const { ScoresSportOrder } = PreferenceNames;
const { MessageType } = ValidationMessageBlockConstants;

/** In which order the scores list their sports. */
export function ManageFavoriteSportsScreen({
  isFirstTimeUserExperience = false,
}: ManageFavoriteSportsScreenProps) {
  const styles = themed.useThemedStyles();
  const { salmon } = useAppTheme();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.user?.user_id ?? '');
  const stored = useAppSelector(
    (state) => getUserPreferencesItem(state, ScoresSportOrder)?.value ?? '',
  );
  // Undefined until the first tap, which is not the same as an empty array. Undefined follows the
  // store, even if the stored value changes meanwhile; an empty array means that the user has
  // taken out every sport.
  const [edited, setEdited] = useState<readonly string[]>();
  const { loading, errors, send } = useFormSending();
  // The Set drops repeats and keeps the first place of each sport, and the filter drops names that
  // SCORE_SPORTS doesn't hold. A stored "nba,nfl,nba" thus reads as nba, nfl.
  const saved = [...new Set(stored.split(','))].filter((sport) => SCORE_SPORTS.includes(sport));
  const chosen = edited ?? saved;
  // Joined strings compare the order as well as the members, so nba,cfb differs from cfb,nba.
  // Tapping the way back to the saved order counts as no change.
  const hasChanged = chosen.join() !== saved.join();

  // Starts from the order on show, so the first tap adds to or takes from the saved sports instead
  // of beginning with none.
  const toggle = (sport: string) => setEdited(toggleItem(chosen, sport));
  // The flag is passed on, so that the teams screen knows it is part of the same flow and offers
  // its own way out.
  const leave = () => {
    if (isFirstTimeUserExperience)
      navigation.navigate('ManageFavoriteTeamsScreen', { isFirstTimeUserExperience });
    else navigation.goBack();
  };
  const save = () => {
    // The button is disabled for an unchanged order except in the first-time flow, where "Next"
    // must work even if nothing was tapped.
    if (!hasChanged) return leave();
    // Only the chosen sports are stored. Those left out are added behind them for the preview, not
    // in the saved value.
    const preference = { name: ScoresSportOrder, value: chosen.join() };
    return send({
      request: () => dispatch(updatePreferences([preference], userId)),
      // The screen may have been left while the request ran; without the check on isHere, a late
      // success would navigate from wherever the user is by then.
      onSuccess: (_, isHere) => isHere && leave(),
    });
  };

  // The preview lists the chosen sports first and the others after them, since a Set keeps the
  // first occurrence: with nba chosen out of nfl, nba and cfb, it shows nba, nfl, cfb. The options
  // themselves keep the fixed order of SCORE_SPORTS, so they don't move under the user's finger.
  return (
    <View style={styles.screen}>
      <CollapsingTitleScreen
        subtitle="Tap your sports in the order in which you want to see them."
        title="Organize Sports"
      >
        <Preview sports={[...new Set([...chosen, ...SCORE_SPORTS])]} />
        <View style={styles.grid}>
          {SCORE_SPORTS.map((sport) => (
            <SportOption
              key={sport}
              onPress={() => toggle(sport)}
              place={chosen.indexOf(sport) + 1}
              sport={sport}
            />
          ))}
        </View>
      </CollapsingTitleScreen>
      <SafeAreaBottomContainer style={styles.footer}>
        <ValidationMessageBlock isInset messages={errors} type={MessageType.Error} />
        <GradientButton
          disable={!hasChanged && !isFirstTimeUserExperience}
          gradient={[salmon, salmon]}
          loading={loading}
          onPress={save}
          text={isFirstTimeUserExperience ? 'Next' : 'Save'}
        />
      </SafeAreaBottomContainer>
    </View>
  );
}

/** The scores as they will look, in small. */
function Preview({ sports }: { sports: readonly string[] }) {
  const styles = themed.useThemedStyles();
  const { backgroundBase, secondaryText } = useAppTheme();
  // A drawing only, so aria-hidden keeps it from screen readers. The first sport is drawn as the
  // selected chip, and changes with each tap that puts another sport in front.
  return (
    <FixedTextSize>
      <View aria-hidden style={styles.phone}>
        <View style={styles.phoneHeader}>
          <View style={styles.face} />
          <AppText style={styles.phoneTitle}>Scores</AppText>
        </View>
        <View style={styles.chips}>
          {sports.map((sport, index) => (
            <View key={sport} style={[styles.chip, index === 0 && styles.firstChip]}>
              <Picture
                size={12}
                source={getSportIcon(sport)}
                tintColor={index === 0 ? backgroundBase : secondaryText}
              />
              <AppText style={[styles.chipText, index === 0 && styles.firstChipText]}>
                {sport.toUpperCase()}
              </AppText>
            </View>
          ))}
        </View>
        <View style={styles.card} />
        <View style={styles.card} />
      </View>
    </FixedTextSize>
  );
}

interface SportOptionProps {
  sport: string;
  /** In the order; 0 while it isn't chosen. */
  place: number;
  onPress: () => void;
}

function SportOption({ sport, place, onPress }: SportOptionProps) {
  const styles = themed.useThemedStyles();
  // Places count from 1: indexOf gives -1 for a sport that isn't chosen, and the caller's + 1
  // turns that into 0.
  const isChosen = place > 0;
  // The badge is drawn in both states, and only its fill and number come and go.
  return (
    <View style={styles.cell}>
      <OptionPressable
        kind="checkbox"
        onPress={onPress}
        selected={isChosen}
        style={[styles.option, isChosen && styles.chosen]}
      >
        <Picture size={32} source={getSportIcon(sport, isChosen)} />
        <AppText style={styles.label}>{sport.toUpperCase()}</AppText>
        <View style={[styles.badge, isChosen && styles.filledBadge]}>
          {isChosen && <AppText style={styles.place}>{place}</AppText>}
        </View>
      </OptionPressable>
    </View>
  );
}

/**
 * The chips don't wrap and the phone hides its overflow, so sports that don't fit its width of 232
 * are cut off at the edge. Cells of 25% put four options on a line. An option has a transparent
 * border from the start, so that choosing it colours the border without shifting the content.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  footer: { gap: 8, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 8 },
  phone: {
    alignSelf: 'center',
    width: 232,
    gap: 8,
    marginTop: 8,
    paddingTop: 16,
    paddingLeft: 12,
    borderWidth: 3,
    borderBottomWidth: 0,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    borderColor: theme.gray600,
    backgroundColor: theme.backgroundBase,
    overflow: 'hidden',
  },
  phoneHeader: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  face: { width: 20, height: 20, borderRadius: 10, backgroundColor: theme.gray500 },
  phoneTitle: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 16, color: theme.primaryText },
  chips: { flexDirection: 'row', gap: 4 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 20,
    paddingHorizontal: 7,
    borderRadius: 10,
  },
  firstChip: { backgroundColor: theme.primaryText },
  chipText: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 9, color: theme.secondaryText },
  firstChipText: { color: theme.backgroundBase },
  card: {
    height: 28,
    marginRight: 12,
    borderRadius: 8,
    backgroundColor: theme.backgroundCard,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 12, paddingTop: 24 },
  cell: { width: '25%', padding: 4 },
  option: {
    alignItems: 'center',
    gap: 8,
    paddingTop: 20,
    paddingBottom: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: 'transparent',
    backgroundColor: theme.backgroundCard,
  },
  chosen: { borderColor: theme.salmon },
  label: { ...Fonts.Styles.Menu, color: theme.primaryText },
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: theme.gray400,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filledBadge: { borderColor: theme.salmon, backgroundColor: theme.salmon },
  place: { ...Fonts.Styles.Caption1Bold, color: theme.backgroundBase },
}));
