import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticsSources } from '@/core/analytics';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { CancelContestEntryCardFooter } from '@/features/contests/entry/cancel_contest_entry_card_footer';
import { CopiersLine } from '@/features/contests/entry/copiers_line';
import { SoloOverUnderCopyParlayRowContainer } from '@/features/contests/entry/copy_parlay_row';
import { isSettled, type Parlay, sortLinesLegsLineGroup } from '@/rules/picks';
import { getCopyStatusForParlay } from '@/state/dfs';
import { useAppTheme } from '@/ui/theme';
import { ContestEntryCardFrame, LIGHT_BACKGROUND_COLOR } from './contest_entry_card_frame';
import { ContestEntryHeader } from './contest_entry_header';
import { ParlayActiveLegItemContainer, type PickNote } from './parlay_active_leg_item_container';

interface ContestEntryCardProps {
  parlay: Parlay;
  /** Where it is shown: one of `AnalyticsSources.ContestEntryAddPlayerSource`. */
  source?: string;
  /** Without the ways to the entry's own screen, to a group and to the slip. */
  hideDefaultFooter?: boolean;
  /** Only without the ways to a group and to the slip. */
  hideCopyContestRow?: boolean;
  /** Ends with how long it can be taken back. */
  showCancel?: boolean;
  onPressShowCancel?: () => void;
  /** What has become of its picks' lines, by their ids. */
  notes?: Readonly<Record<string, PickNote>>;
  disableHeaderNavigation?: boolean;
  hideWagerTypeInfo?: boolean;
  useCondensedText?: boolean;
  /** For an entry none of whose games has begun: its rows need no room for how they stand. */
  hasLowRows?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A placed entry with all its picks, as it stands now. */
export function ContestEntryCard({
  parlay,
  source = AnalyticsSources.ContestEntryAddPlayerSource.Entries,
  hideDefaultFooter,
  hideCopyContestRow,
  showCancel,
  onPressShowCancel,
  notes,
  disableHeaderNavigation,
  hideWagerTypeInfo,
  useCondensedText,
  hasLowRows,
  style,
}: ContestEntryCardProps) {
  const { gray300 } = useAppTheme();
  const user = useAppSelector(
    ({ league }) => league.usersInLeagueMap[parlay.league_id ?? '']?.[parlay.user_id],
  );
  // What others have staked is their own business.
  const isOwn = useAppSelector(({ auth }) => auth.user?.user_id === parlay.user_id);
  const isProtected = !!parlay.display_data?.promo_id;
  const ground = isSettled(parlay) ? `${gray300}1A` : LIGHT_BACKGROUND_COLOR;
  const legs = sortLinesLegsLineGroup([...(parlay.legs ?? [])]);
  return (
    <ContestEntryCardFrame.Container style={[styles.card, style]}>
      <ContestEntryHeader
        disableHeaderNavigation={disableHeaderNavigation}
        isProtectedPickPromoVisible={isProtected}
        parlay={parlay}
        showAmountText={isOwn}
        sortedLegs={legs}
        useCondensedText={useCondensedText}
        user={user}
      />
      {legs.map((leg) => (
        <ParlayActiveLegItemContainer
          hideWagerTypeInfo={hideWagerTypeInfo}
          isLow={hasLowRows}
          isSettled={isSettled(parlay)}
          key={leg.line_id}
          leagueId={parlay.league_id}
          leg={leg}
          note={notes?.[leg.line_id]}
        />
      ))}
      {hideDefaultFooter ? (
        <Copiers backgroundColor={ground} parlay={parlay} />
      ) : (
        <SoloOverUnderCopyParlayRowContainer
          backgroundColor={ground}
          hideCopyContestRow={hideCopyContestRow}
          isProtectedPickPromoVisible={isProtected}
          parlay={parlay}
          showShareButton={isOwn}
          source={source}
        />
      )}
      {showCancel && (
        <CancelContestEntryCardFooter onPressShowCancel={onPressShowCancel} parlay={parlay} />
      )}
    </ContestEntryCardFrame.Container>
  );
}

function Copiers({ parlay, backgroundColor }: { parlay: Parlay; backgroundColor: string }) {
  const status = useAppSelectorShallowEqual((state) => getCopyStatusForParlay(state, parlay));
  return (
    <View style={{ backgroundColor }}>
      <CopiersLine status={status} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { marginVertical: 8 } });
