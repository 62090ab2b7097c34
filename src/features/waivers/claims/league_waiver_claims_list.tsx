/*
 * Lists the pending claims with their numbers and a menu for each. The claims come from the store
 * through a hook that also loads them, and a row's index gives both the number shown and the one
 * in the menu button's label. The row whose id matches the highlighted transaction gets a pulse.
 * The menu leads to the bid screen or to cancelling; the list holds no copy of the claims, so it
 * shows what the store has.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { isFaabLeague } from '@/rules/waivers';
import { cancelWaiver, type Transaction } from '@/state/league';
import { type MenuOption, openPopUpMenu } from '@/state/native_ui';
import { IconButton } from '@/ui/buttons';
import { LoadingView, RetryNotice } from '@/ui/feedback';
import { useSending } from '@/ui/hooks';
import { FlexFill, Row } from '@/ui/layout';
import { HighlightPulse } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { WaiverTransactionItem } from '@/v2/fantasy_tab/transactions/waiver_transaction_item';
import { useOwnClaims } from '../own_team';
import { ClaimNumber } from './claim_number';

interface LeagueWaiverClaimsListProps {
  leagueId: string;
  highlightTransactionId?: string;
}

/** The user's pending claims in a league, in the order in which they will be tried. */
export function LeagueWaiverClaimsList(props: LeagueWaiverClaimsListProps) {
  const { leagueId, highlightTransactionId } = props;
  const styles = themed.useThemedStyles();
  const { claims, loading, hasFailed, retry } = useOwnClaims(leagueId);
  // Held claims are shown even while a load runs or after one has failed; the notices are for an
  // empty list only.
  if (claims.length === 0) {
    const { none, failed } = KEYS.leagueTransactions.waiverClaims;
    // Failure is tested first, so the text about having none appears only when no load is running
    // and none has failed.
    if (hasFailed) return <RetryNotice onPress={retry} text={localize(failed)} />;
    return loading ? <LoadingView /> : <AppText style={styles.none}>{localize(none)}</AppText>;
  }
  return (
    <View>
      {claims.map((claim, index) => (
        <Row key={claim.transaction_id} style={[styles.row, index > 0 && styles.divided]}>
          {claim.transaction_id === highlightTransactionId && <HighlightPulse />}
          <ClaimNumber number={index + 1} />
          <FlexFill>
            <WaiverTransactionItem isShowClearTime transaction={claim} />
          </FlexFill>
          <ClaimMenuButton claim={claim} number={index + 1} />
        </Row>
      ))}
    </View>
  );
}

/**
 * A component of its own, because hooks can't be called in the loop over the claims; each row
 * thereby has its own sending state.
 */
function ClaimMenuButton({ claim, number }: { claim: Transaction; number: number }) {
  const { league_id: leagueId, leg, transaction_id: transactionId } = claim;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { secondaryText } = useAppTheme();
  // Decides whether the menu offers the bid at all: without FAAB, cancelling is its only entry.
  const isFaab = useAppSelector(({ league }) =>
    isFaabLeague(league.leaguesMap[leagueId]?.settings),
  );
  const { send } = useSending();

  const edit: MenuOption = {
    title: 'Edit FAAB',
    icon: 'cog',
    // The whole claim travels as a parameter, and the editor takes its starting bid from it.
    onPress: () => navigation.navigate('EditFaabModal', { transaction: claim }),
  };
  const cancel: MenuOption = {
    title: 'Cancel Waiver',
    icon: 'trash',
    onPress: () =>
      send({
        ask: { title: 'Cancel Waiver', message: 'Please confirm you want to do this!' },
        request: () => dispatch(cancelWaiver(leagueId, leg, transactionId)),
      }),
  };

  return (
    <IconButton
      color={secondaryText}
      label={`Options for claim ${number}`}
      name="cog"
      onPress={() => dispatch(openPopUpMenu(isFaab ? [edit, cancel] : [cancel]))}
      size={22}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  none: { ...Fonts.Styles.Body2, padding: 16, color: theme.secondaryText },
  row: { gap: 8, paddingLeft: 16, paddingRight: 4, paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderColor: theme.backgroundCard },
}));
