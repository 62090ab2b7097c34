/*
 * Draws the row of sports above the board and reports the chosen one through `onSelectSport`; the
 * choice itself is kept by the parent and comes back as `currentSport`. While there is none, an
 * effect makes the first choice as soon as the enabled sports and the initial one are known. A
 * link can change it later. A second press on a sport with league groups also opens their filter.
 * The invite chip goes through the same callback, with `INVITE` in place of a sport.
 */
import { useEffect, useEffectEvent } from 'react';
import { type LayoutChangeEvent, ScrollView, View } from 'react-native';
import {
  getDisplayNameForSportLeagueGroup,
  isSportWithLeagueGroups,
} from '@/constants/league_groups';
import { PromoLineIndicator } from '@/features/contests/promotions/promo_line_indicator';
import { GiveGetIndicator } from '@/features/contests/referrals/give_get_indicator';
import { getSportText, getSquadSports } from '@/rules/picks';
import { REFERRAL_CREDIT } from '@/rules/wallet';
import { NavigationGestureView } from '@/ui/drag';
import { MOVING_ROW_ID } from '@/ui/drag/second_tap';
import { useDidUpdateEffect } from '@/ui/hooks';
import { getSportIcon, Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { CENTRED_ROW, OptionPressable, useCentredChoice } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import { PicksService } from '../lines/picks_service';

export const PICKS_SPORT_SWITCHER_HEIGHT = 48;

/** Chosen in place of a sport: what friends bring. */
export const INVITE = 'invite';

interface SwitcherProps {
  /** Missing until a sport with lines is known. */
  currentSport?: string;
  /** Puts the way to the user's referrals first. Its "sport" is `INVITE`. */
  showInvite?: boolean;
  onSelectSport: (sport: string) => void;
  /** The sport that a link asks for. */
  deepLinkSport?: string;
  /** Sport → the conference to which it is narrowed. */
  sportFilters: ById<string | undefined>;
  openLeagueGroupFilterModal: (sport: string) => void;
}

/** The sports with picks: first those that are being played, which can be chosen. */
export function PicksSportSwitcher(props: SwitcherProps) {
  const { currentSport, onSelectSport, deepLinkSport, sportFilters } = props;
  const styles = themed.useThemedStyles();
  const { data: enabled } = PicksService.Hooks.useEnabledPicksSports();
  // Not asked for when a link names the sport, which would otherwise compete with it.
  const initial = PicksService.Hooks.useInitiallySelectedSport({ enabled: !deepLinkSport });
  const { data: promoted } = PicksService.Hooks.useSortedActivePromoLinesData();
  // Known sports without enabled picks. They come after the enabled ones and their chips can't be
  // pressed.
  const resting = getSquadSports().filter((sport) => !enabled.includes(sport));
  const sports = [...enabled, ...resting];
  // The list must have the order in which the chips are drawn, with the invite first if it is
  // shown, as their layouts are reported under these same names.
  const { row, onRowLayout, onChoiceLayout } = useCentredChoice(
    props.showInvite ? [INVITE, ...sports] : sports,
    currentSport,
  );

  // An effect event sees the latest `enabled` and `onSelectSport` without being a dependency, so a
  // new callback from the parent doesn't run the effect again. If the initial sport has no picks,
  // the first enabled one is taken: "nba" with `['nfl', 'mlb']` gives "nfl".
  const choose = useEffectEvent((sport: string) => {
    onSelectSport(enabled.includes(sport) ? sport : enabled[0]);
  });
  const hasSports = enabled.length > 0;
  useEffect(() => {
    // `hasSports` guarantees that `enabled[0]` exists, and the test of `currentSport` keeps a
    // later load from overruling the user's choice.
    if (hasSports && !currentSport && initial !== undefined) choose(initial);
  }, [hasSports, currentSport, initial]);
  // Only a change of the link's sport counts, not a change in the enabled list. A sport without
  // picks is passed over and the current one stays.
  useDidUpdateEffect(() => {
    if (deepLinkSport && enabled.includes(deepLinkSport)) onSelectSport(deepLinkSport);
  }, [deepLinkSport]);

  const press = (sport: string) => {
    if (sport === currentSport && isSportWithLeagueGroups(sport)) {
      props.openLeagueGroupFilterModal(sport);
    }
    // Reached after the filter is opened too, so the parent also hears of a press on the sport
    // that is already chosen.
    onSelectSport(sport);
  };
  // The chosen sport bears the name of its conference or group instead of its own; the others keep
  // theirs, even if a filter is stored for them.
  const getLabel = (sport: string) =>
    sport === currentSport && isSportWithLeagueGroups(sport)
      ? getDisplayNameForSportLeagueGroup(sport, sportFilters[sport])
      : getSportText(sport);

  return (
    <NavigationGestureView allowed={[]} style={styles.strip}>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        onLayout={onRowLayout}
        ref={row}
        showsHorizontalScrollIndicator={false}
      >
        <View aria-label="Sport" id={`${MOVING_ROW_ID}sports`} role="radiogroup" style={styles.row}>
          {props.showInvite && (
            <OptionPressable
              accessibilityLabel={`$${REFERRAL_CREDIT} for each friend`}
              hitSlop={{ top: 8, bottom: 8 }}
              onLayout={(event) => onChoiceLayout(INVITE, event)}
              onPress={() => onSelectSport(INVITE)}
              selected={currentSport === INVITE}
              style={[styles.chip, styles.invite, currentSport === INVITE && styles.selected]}
            >
              <InviteFace isSelected={currentSport === INVITE} />
            </OptionPressable>
          )}
          {sports.map((sport) => (
            <SportChip
              hasGroups={sport === currentSport && isSportWithLeagueGroups(sport)}
              isResting={resting.includes(sport)}
              isSelected={sport === currentSport}
              key={sport}
              label={getLabel(sport).toUpperCase()}
              onLayout={(event) => onChoiceLayout(sport, event)}
              onPress={() => press(sport)}
              promotedGames={promoted.gameIdsBySportMap[sport]}
              sport={sport}
            />
          ))}
        </View>
      </ScrollView>
    </NavigationGestureView>
  );
}

function InviteFace({ isSelected }: { isSelected: boolean }) {
  const { backgroundBase, primaryText } = useAppTheme();
  const styles = themed.useThemedStyles();
  const color = isSelected ? backgroundBase : primaryText;
  // The first `$` in the text is a plain character before a JSX expression, not a template: a
  // credit of 25 reads "$25".
  return (
    <>
      <Icon color={color} name="gift" size={16} />
      <AppText style={[styles.label, { color }]}>${REFERRAL_CREDIT}</AppText>
      <GiveGetIndicator />
    </>
  );
}

interface SportChipProps {
  sport: string;
  label: string;
  isSelected: boolean;
  /** Its season is over, or hasn't begun. */
  isResting: boolean;
  /**
   * True only for the chosen chip, where the chevron tells that another press opens the filter.
   */
  hasGroups: boolean;
  /** Those with lines on better terms, if there are any. */
  promotedGames?: readonly string[];
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

function SportChip({ sport, label, isSelected, isResting, hasGroups, ...props }: SportChipProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  // The chosen chip has a white ground, so icon and text take the dark background colour to stand
  // out.
  const color = isSelected ? theme.backgroundBase : theme.primaryText;
  // The slop of 8 above and below makes the 32 high chip answer over 32 + 16 = 48, the whole
  // height of the strip.
  return (
    <OptionPressable
      disabled={isResting}
      hitSlop={{ top: 8, bottom: 8 }}
      onLayout={props.onLayout}
      onPress={props.onPress}
      selected={isSelected}
      style={[styles.chip, isSelected && styles.selected, isResting && styles.resting]}
    >
      <Picture size={16} source={getSportIcon(sport, isSelected)} tintColor={color} />
      <AppText style={[styles.label, { color }]}>{label}</AppText>
      {hasGroups && <Icon color={color} name="chevron-down" size={14} />}
      {props.promotedGames && (
        <PromoLineIndicator gameIds={props.promotedGames} rightPosition={-4} topPosition={-6} />
      )}
    </OptionPressable>
  );
}

/**
 * The row repeats the 48 of `PICKS_SPORT_SWITCHER_HEIGHT` as a literal, so the two have to change
 * together, and with them the slop of the chips.
 */
const themed = createThemedStyleSheet((theme) => ({
  strip: { height: PICKS_SPORT_SWITCHER_HEIGHT },
  row: { ...CENTRED_ROW, flexDirection: 'row', alignItems: 'center', height: 48 },
  chip: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  invite: { width: 72, justifyContent: 'center' },
  selected: { backgroundColor: theme.white },
  resting: { opacity: 0.4 },
  label: { ...Fonts.Styles.Menu },
}));
