import { type StyleProp, View, type ViewStyle } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { navigateMainNested } from '@/navigation';
import {
  findOption,
  getUniqueIdForLineGroup,
  LIMITS,
  type OddsByLegs,
  priceEntry,
} from '@/rules/picks';
import {
  getAllInPick8OddsMap,
  getIsLeagueSquadsActive,
  getIsLocationBlocked,
  overUnderOdds,
} from '@/state/dfs';
import { isFeatureEnabled } from '@/state/preference';
import { GradientBox, Touchable } from '@/ui/buttons';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getLabelColor, useAppTheme } from '@/ui/theme';
import { useLoadLeagueEntries } from '../entries/use_load_league_entries';
import { PicksService } from '../lines/picks_service';
import { entrySlip } from '../slip/entry_slip';
import { putOnSlip } from '../slip/put_on_slip';
import { useHasPicksInLeagues } from './highlighted_line';

interface TeamBundleProps {
  sport: string;
  leagueId: string;
  style?: StyleProp<ViewStyle>;
}

/** Offers to play the user's own team as an entry: more on the main line of each of eight players. */
export function OverUnderTeamBundlePromoFooter(props: TeamBundleProps) {
  const isOverUnderPick8BundlesEnabled = useAppSelector((state) =>
    isFeatureEnabled('over_under_pick_8_bundles', true, state),
  );
  return useHasPicksInLeagues() && isOverUnderPick8BundlesEnabled ? (
    <WherePeoplePick {...props} />
  ) : null;
}

function WherePeoplePick(props: TeamBundleProps) {
  useLoadLeagueEntries(props.leagueId);
  const isLeagueSquadsActive = useAppSelector((state) =>
    getIsLeagueSquadsActive(state, props.leagueId),
  );
  return isLeagueSquadsActive ? <TeamBundle {...props} /> : null;
}

function TeamBundle({ sport, leagueId, style }: TeamBundleProps) {
  const styles = themed.useThemedStyles();
  const { gradients } = useAppTheme();
  const color = getLabelColor(...gradients.lilac);
  const table: OddsByLegs = useAppSelector(getAllInPick8OddsMap);
  const myTeamBundleOdds = table[LIMITS.mostLegs] ?? 0;
  const isLocationBlocked = useAppSelector(getIsLocationBlocked);
  useLoadWhenMissing('picks odds', (dispatch) => dispatch(overUnderOdds()), !myTeamBundleOdds);
  const { data: groups = [] } = PicksService.Hooks.useMyTeamBundleLines(sport, leagueId);
  const picks = groups.flatMap((group) => {
    const over = findOption(group, 'over');
    return over ? [{ key: getUniqueIdForLineGroup(group), group, over }] : [];
  });
  if (!myTeamBundleOdds || picks.length < LIMITS.mostLegs) return null;

  const { multiplier } = priceEntry(
    picks.map(({ over }) => over.payout_multiplier),
    0,
  );
  const lines = {
    lineGroupsMap: Object.fromEntries(picks.map(({ key, group }) => [key, group])),
    lineIdsMap: Object.fromEntries(picks.map(({ key, over }) => [key, over.line_id])),
  };
  const fillSlip = () => {
    const onConfirm = () => void putOnSlip(lines, { question: false });
    if (entrySlip.read().numPlayers === 0) onConfirm();
    else
      openGlobalModal({
        modal: 'overwrite_entry',
        modalPosition: 'bottom',
        modalParams: { onConfirm },
      });
  };
  const go = () => {
    if (!isLocationBlocked) fillSlip();
    else
      navigateMainNested('PicksLocationAvailabilityModal', 'LocationAvailabilityCheckScreen', {
        successCallback: fillSlip,
      });
  };
  return (
    <GradientBox gradient={gradients.lilac} style={[styles.banner, style]}>
      <Icon color={color} name="flash" size={24} />
      <View style={styles.texts}>
        <AppText color={color} numberOfLines={1} style={styles.title}>
          {`GO 8 / 8, WIN ${multiplier}X!`}
        </AppText>
        <AutoShrinkText
          style={[styles.text, { color }]}
          text="Predict your player's performance and win big"
        />
      </View>
      <Touchable hitSlop={10} onPress={go} style={styles.button}>
        <AppText style={styles.go}>GO!</AppText>
      </Touchable>
    </GradientBox>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 12,
    overflow: 'hidden',
  },
  texts: { flex: 1, minWidth: 0 },
  title: Fonts.Styles.TextCtaLarge,
  text: Fonts.Styles.Body3,
  button: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 15,
    backgroundColor: theme.white,
  },
  go: { ...Fonts.Styles.ButtonSmall, color: theme.backgroundDark },
}));
