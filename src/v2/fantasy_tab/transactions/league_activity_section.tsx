/*
 * Shows a league's latest transactions in a card with a link to the full overview. Both exported
 * cards wrap the same inner component and differ in the title, the statuses they let through and
 * the dividers.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { TRANSACTION_STATUS } from '@/constants/league';
import { KEYS, localize } from '@/core/localisation';
import { navigateMain } from '@/navigation';
import { CardLink, LeagueSectionCard } from '@/ui/cards';
import { LeagueTransactionList } from './league_transaction_list';

const { COMPLETE, PENDING } = TRANSACTION_STATUS;
const LATEST = 15;

/**
 * Takes whatever the list takes, plus a title. The title is split off for the card and the rest is
 * passed on untouched.
 */
type ActivityProps = { title: string } & ComponentProps<typeof LeagueTransactionList>;

/**
 * The maximum is set after the spread, so it wins over one given by a caller, and the list in the
 * card never offers a further page.
 */
function Activity({ title, ...list }: ActivityProps) {
  const openAll = () =>
    navigateMain('LeagueTransactionsOverviewScreen', { leagueId: list.leagueId });
  const viewAll = localize(KEYS.postDraft.lol.leagueDetail.activity.subheader).toUpperCase();
  return (
    <LeagueSectionCard
      icon="swap-horizontal"
      right={<CardLink onPress={openAll} text={viewAll} />}
      style={styles.card}
      title={title}
    >
      <LeagueTransactionList {...list} maxNumber={LATEST} />
    </LeagueSectionCard>
  );
}

/** The latest moves of a league that has drafted. */
export const LeagueActivitySection = ({ leagueId }: { leagueId: string }) => (
  <Activity
    includeStatus={[COMPLETE]}
    leagueId={leagueId}
    title={localize(KEYS.postDraft.lol.leagueDetail.activity.header)}
  />
);

/** The same before the draft, where trades under review show too. */
export const ActivityCard = ({ leagueId }: { leagueId: string }) => (
  <Activity
    hideDivider
    includeStatus={[COMPLETE, PENDING]}
    leagueId={leagueId}
    title="League Activity"
  />
);

const styles = StyleSheet.create({
  card: { gap: 4, paddingBottom: 4 },
});
