/*
 * Shows the transactions of one team in a scroll view, and for the user's own team puts the open
 * waiver claims above them. Whether a roster id was passed decides both the claims and which
 * statuses the history lets through. Nothing but the header and a spinner is drawn until the
 * league's sport is known.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { TRANSACTION_STATUS } from '@/constants/league';
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { LeagueWaiverClaimsList } from '@/features/waivers/claims/league_waiver_claims_list';
import { DefaultHeader, navigateMain, useAppNavigation } from '@/navigation';
import { getNumberOfPendingWaiversForRoster } from '@/state/league';
import { CardLink } from '@/ui/cards';
import { LoadingView } from '@/ui/feedback';
import { READING_COLUMN } from '@/ui/hooks';
import { Row, ShownOnceLoaded } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueSport, useMyRosterId } from '../hooks';
import { LeagueTransactionList } from './league_transaction_list';

const { COMPLETE, REJECTED, FAILED } = TRANSACTION_STATUS;

interface LeagueTransactionsScreenProps {
  leagueId: string;
  /** Without it: the user's own team, with its open claims and what has failed. */
  rosterId?: number;
  /**
   * Goes to the list of claims alone, so it has no effect when a roster id is given.
   */
  highlightTransactionId?: string;
}

/** One team's transactions. */
export function LeagueTransactionsScreen(props: LeagueTransactionsScreenProps) {
  const { leagueId, rosterId, highlightTransactionId } = props;
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const sport = useLeagueSport(leagueId);
  const myRosterId = useMyRosterId(leagueId);
  // The selector returns the comparison and not the number, so going from two claims to three does
  // not make it draw the screen again. Only the edit link depends on it.
  const hasClaims = useAppSelector(
    (state) => getNumberOfPendingWaiversForRoster(state, leagueId, myRosterId) > 0,
  );
  const { header, history, waiverClaims } = KEYS.leagueTransactions;

  // Waits for the sport, since the event carries it. With the sport as the only dependency, later
  // renders do not count as further views.
  useEffect(() => {
    if (sport) AnalyticsTracker.trackLeagueView('transactions', sport);
  }, [sport]);

  // Only describes the claims; they are mounted, and their list with them, where this is used
  // below. The heading stays even with no claims, but its edit link goes, as there is no order to
  // change.
  const claims = (
    <>
      <Row style={styles.heading}>
        <AppText role="heading" style={styles.title}>
          {localize(waiverClaims.header).toUpperCase()}
        </AppText>
        {hasClaims && (
          <CardLink
            icon="pencil"
            onPress={() => navigateMain('EditWaiverPriorityScreen', { leagueId })}
            text={localize(waiverClaims.edit)}
          />
        )}
      </Row>
      <LeagueWaiverClaimsList highlightTransactionId={highlightTransactionId} leagueId={leagueId} />
    </>
  );

  // Another team's history holds completed moves only, while the user's own also tells of rejected
  // and failed ones. Without a roster id the history falls back on the user's team.
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        style={styles.header}
        title={localize(header)}
      />
      {sport ? (
        <ScrollView
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          tabIndex={0}
        >
          <ShownOnceLoaded>
            {!rosterId && claims}
            <Row style={styles.heading}>
              <AppText role="heading" style={styles.title}>
                {localize(history.header).toUpperCase()}
              </AppText>
            </Row>
            <View style={styles.history}>
              <LeagueTransactionList
                includeStatus={rosterId ? [COMPLETE] : [COMPLETE, REJECTED, FAILED]}
                leagueId={leagueId}
                rosterId={rosterId ?? myRosterId}
              />
            </View>
          </ShownOnceLoaded>
        </ScrollView>
      ) : (
        <LoadingView />
      )}
    </View>
  );
}

/**
 * The content has no side padding of its own: the headings and the history each bring 16, and the
 * claims list is left to set its own.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  header: { backgroundColor: theme.backgroundDark },
  content: { ...READING_COLUMN, paddingBottom: 50 },
  heading: {
    minHeight: 44,
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 12,
  },
  title: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  history: { paddingHorizontal: 16 },
}));
