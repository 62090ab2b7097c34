import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Failure } from '@/core/api';
import type { Question } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { UserSearchResults } from '@/features/invites';
import { DefaultHeader } from '@/navigation';
import { removeCoOwner } from '@/state/league';
import { cancelRequest, getAllRequested, RequestType, sendRequest } from '@/state/request';
import type { FoundUser } from '@/state/user';
import { EmptyView } from '@/ui/feedback';
import { READING_COLUMN, useLoadWhenMissing, useSending } from '@/ui/hooks';
import { AboveKeyboard } from '@/ui/layout';
import { SectionHeaderRow, UserActionRow } from '@/ui/rows';
import { SearchHeader } from '@/ui/search';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useMyRosterId } from '../../hooks';
import { useTeam } from '../../rosters/use_team';

const { CO_OWNER } = RequestType;
const TITLE = 'Manage Co-owners';
const NOBODY: readonly string[] = [];

type Partner = Pick<FoundUser, 'user_id' | 'display_name'>;

/** Who shares the user's team, and who has been asked to. */
function useCoOwners(leagueId: string) {
  const dispatch = useAppDispatch();
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]);
  const sent = useAppSelector(({ request }) => request[CO_OWNER].outbounds);
  const { roster } = useTeam(leagueId, useMyRosterId(leagueId));
  const coOwnerIds = roster?.co_owners ?? NOBODY;
  const load = () => dispatch(getAllRequested(CO_OWNER, leagueId));
  useLoadWhenMissing(`co-owners asked ${leagueId}`, load);

  const invited = (sent ?? [])
    // Whoever has just accepted is a co-owner by now.
    .filter(
      ({ type_id, requestee_id }) => type_id === leagueId && !coOwnerIds.includes(requestee_id),
    )
    .map((request) => ({
      user_id: request.requestee_id,
      avatar: request.requestee_avatar,
      display_name: request.requestee_display_name,
    }));
  const coOwners = coOwnerIds.flatMap((id) => members?.[id] ?? []);
  return { members, invited, coOwners, load };
}

/** An owner asks people from outside the league to run the team with them. */
export function EditLeagueCoOwnersScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { backgroundCard, backgroundDark, salmon } = useAppTheme();
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { send } = useSending();
  const { members, invited, coOwners, load } = useCoOwners(leagueId);
  const [query, setQuery] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  // The search field keeps its own text, so a new search begins with a new field.
  const [searchNumber, setSearchNumber] = useState(0);

  const endSearch = () => {
    setQuery('');
    setIsSearching(false);
  };
  const change = (request: () => Promise<Partial<Failure>>, ask?: Question) =>
    send({
      ask,
      request: async () => {
        const outcome = await request();
        // Not waited for: the next press may come at once.
        void load();
        return outcome;
      },
    });

  const invite = ({ user_id: id, display_name: name }: Partner) =>
    change(
      async () => {
        const outcome = await dispatch(sendRequest(CO_OWNER, id, leagueId));
        endSearch();
        setSearchNumber(searchNumber + 1);
        return outcome;
      },
      {
        title: 'Send Co-owner Request',
        message: `Please confirm that you want to send co-owner request to ${name}`,
      },
    );
  const remove = ({ user_id: id, display_name: name }: Partner) =>
    change(() => dispatch(removeCoOwner(leagueId, id)), {
      title: 'Remove Co-owner',
      message: `Please confirm that you want to remove co-owner ${name}`,
      isDestructive: true,
    });

  const renderLists = () => (
    <ScrollView
      contentContainerStyle={{ ...READING_COLUMN, flexGrow: 1, paddingBottom: bottom + 24 }}
      keyboardShouldPersistTaps="handled"
    >
      {invited.length > 0 && (
        <>
          <SectionHeaderRow title="Request Sent" />
          {invited.map((user) => (
            <UserActionRow
              actionText="Cancel"
              actionTextColor={salmon}
              key={user.user_id}
              onPressAction={() =>
                change(() => dispatch(cancelRequest(CO_OWNER, user.user_id, leagueId)))
              }
              user={user}
            />
          ))}
        </>
      )}
      <SectionHeaderRow title="Co-owners" />
      {coOwners.map((user) => (
        <UserActionRow
          actionText="Remove"
          actionTextColor={salmon}
          key={user.user_id}
          onPressAction={remove}
          user={user}
        />
      ))}
      {coOwners.length === 0 && (
        <EmptyView
          icon="people"
          message="Search for somebody to run your team with you."
          title="No co-owners"
        />
      )}
    </ScrollView>
  );

  return (
    <AboveKeyboard style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        // While the keyboard is up, the results need the room of the large title.
        title={isSearching ? TITLE : undefined}
      />
      <View style={READING_COLUMN}>
        {!isSearching && (
          <AppText numberOfLines={1} role="heading" style={styles.title}>
            {TITLE}
          </AppText>
        )}
        <SearchHeader
          alwaysShowCancel={!!query}
          autoCapitalize="none"
          backgroundColor={backgroundDark}
          cancelButtonText="Done"
          isShowKeyboard={isSearching}
          key={searchNumber}
          onBlur={() => !query && setIsSearching(false)}
          onCancel={endSearch}
          onFocus={() => setIsSearching(true)}
          onSearch={(text) => setQuery(text.toLowerCase())}
          paddingHorizontal={16}
          placeholder="Search usernames"
          textInputBackgroundColor={backgroundCard}
          type="dark"
        />
      </View>
      {isSearching ? (
        <UserSearchResults
          excludeUsersMap={members}
          onCancel={endSearch}
          onSendRequest={invite}
          query={query}
        />
      ) : (
        renderLists()
      )}
    </AboveKeyboard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  title: { ...Fonts.Styles.H2, marginHorizontal: 16, marginBottom: 8, color: theme.primaryText },
}));
