/*
 * Shows a league's completed transactions under a heading whose button opens a filter modal. The
 * modal reports its choice through a callback into local state, and that state feeds the button's
 * text, the list's props and the scroll view's key.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { TRANSACTION_STATUS } from '@/constants/league';
import { openGlobalModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getOwnerName } from '@/rules/trades';
import { Touchable } from '@/ui/buttons';
import { READING_COLUMN } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { LeagueTransactionList } from './league_transaction_list';
import { type FilterType, TRANSACTION_TYPE_NAMES } from './transaction_types';

/** All that a league's teams have done, or what is left of it by a team and a type. */
export function LeagueTransactionsOverviewScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const navigation = useAppNavigation();
  // Team and type sit in one object because the modal hands back both together. An empty object
  // means no filter.
  const [{ rosterId, type }, setFilters] = useState<{ rosterId?: number; type?: FilterType }>({});
  // Without a chosen team this stays undefined and no name is looked up. The name comes from the
  // league's rosters and users in the store.
  const owner = useAppSelector(
    ({ league }) =>
      rosterId &&
      getOwnerName(
        rosterId,
        league.rostersInLeagueMap[leagueId],
        league.usersInLeagueMap[leagueId],
      ),
  );
  // Unset filters are dropped before joining: a team and a type stand on two lines, one of them on
  // a single line, and with neither the button says FILTER.
  const filterNames = [owner, type && TRANSACTION_TYPE_NAMES[type]].filter(Boolean);

  const openFilters = () =>
    openGlobalModal({
      modal: 'transactions_filter',
      modalParams: {
        leagueId,
        selectedRosterId: rosterId,
        selectedType: type,
        // Replaces both filters at once, so one that the modal passes as undefined is cleared.
        onUpdateFilters: (nextRosterId, nextType) =>
          setFilters({ rosterId: nextRosterId, type: nextType }),
      },
    });

  // The scroll view's key changes with the filters, which mounts it and its list afresh. The list
  // thus starts at the top and on its first page again; without the key, the page count of the
  // former filter would carry over.
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        style={styles.header}
        title="League Transactions"
      />
      <Row style={styles.heading}>
        <AppText role="heading" style={styles.title}>
          League Activity
        </AppText>
        <Touchable onPress={openFilters} style={styles.filter}>
          <AppText style={styles.filterNames}>{filterNames.join('\n') || 'FILTER'}</AppText>
          <Icon color={secondaryText} name="chevron-down" size={17} />
        </Touchable>
      </Row>
      <ScrollView
        contentContainerStyle={styles.content}
        key={`${rosterId}/${type}`}
        keyboardShouldPersistTaps="handled"
        tabIndex={0}
      >
        <LeagueTransactionList
          includeStatus={[TRANSACTION_STATUS.COMPLETE]}
          leagueId={leagueId}
          rosterId={rosterId}
          showTotalCountsForRoster
          type={type}
        />
      </ScrollView>
    </View>
  );
}

/**
 * Heading and content share the reading column and the same side padding, so the title lines up
 * with the rows.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  header: { backgroundColor: theme.backgroundDark },
  heading: { ...READING_COLUMN, justifyContent: 'space-between', paddingHorizontal: 16 },
  title: { ...Fonts.Styles.Title, color: theme.primaryText },
  filter: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 6 },
  filterNames: { ...Fonts.Styles.Body3Bold, textAlign: 'right', color: theme.primaryText },
  content: { ...READING_COLUMN, paddingHorizontal: 16, paddingBottom: 50 },
}));
