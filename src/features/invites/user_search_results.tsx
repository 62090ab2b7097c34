/*
 * Turns a query into a view: an area that cancels when pressed, a loading view, a notice that
 * nobody was found or the search failed, or the list of users with an action for each. The search
 * keeps its previous users while the next answer is awaited, so the loading view appears only when
 * there is nobody to list.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { FoundUser } from '@/state/user';
import { BarePressable } from '@/ui/buttons';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useAppWindowDimensions } from '@/ui/hooks';
import { SectionHeaderRow, UserActionList } from '@/ui/rows';
import { useUserSearch } from './use_user_search';

const TITLE = 'Search Result';

interface UserSearchResultsProps {
  query: string;
  excludeUsersMap?: Readonly<Record<string, unknown>>;
  onCancel: () => void;
  onSendRequest: (user: FoundUser) => void;
}

/** The users whose names begin with the query, each with a request to send. */
export function UserSearchResults({ query, excludeUsersMap, ...props }: UserSearchResultsProps) {
  const ownId = useAppSelector(({ auth }) => auth.user?.user_id);
  const { height } = useAppWindowDimensions();
  const { users, isSearching, retry } = useUserSearch(query, 100);
  // The user and the excluded go before the list is tested for being empty, so a search that finds
  // only them ends in the notice.
  const shown = users.filter(({ user_id: id }) => id !== ownId && !excludeUsersMap?.[id]);
  if (!query) {
    // The whole area takes the press, but it is kept out of the Tab order and isn't one big
    // element to a screen reader.
    return (
      <BarePressable accessible={false} onPress={props.onCancel} style={styles.fill} tabIndex={-1}>
        <SectionHeaderRow title={TITLE} />
      </BarePressable>
    );
  }
  if (shown.length === 0) {
    // The hook gives a retry only after a failure, which is how that is told from an empty answer.
    const answer = retry ? (
      <FailedView onRetry={retry} />
    ) : (
      <EmptyView icon="search" title="Nobody to ask by that name" />
    );
    return (
      <View style={styles.fill}>
        <SectionHeaderRow title={TITLE} />
        {isSearching ? <LoadingView /> : answer}
      </View>
    );
  }
  return (
    <UserActionList
      actionText="Send Request"
      // The last rows can be scrolled above the keyboard.
      contentContainerStyle={{ paddingBottom: height / 2 + 30 }}
      onPressAction={props.onSendRequest}
      sectionTitle={TITLE}
      users={shown}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
