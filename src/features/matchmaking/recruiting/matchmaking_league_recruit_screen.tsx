/*
 * Runs a league's recruiting: it shows join requests, invitations sent and users who are looking
 * for a league, and it can close the lobby again. The outer screen loads the lobby and chooses
 * between recruiting, loading, failure and an offer to open. Recruiting is mounted only for an
 * open lobby, and its search hook then starts on its own. Search results, requests and invitations
 * are read from the store, while the search's progress and failure are local state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getGameKey, getLeagueType } from '@/rules/matchmaking';
import { getNumberOfLeagueUsersExcludingCoOwners, getUsersInLeague } from '@/state/league';
import {
  getInboundRequestsForLobbyId,
  getOutboundInvitesForLobbyId,
  getUserSearchResults,
  type ListedLobby,
  searchMatchmakingLeagueUsers,
  setLeagueMatchmaking,
} from '@/state/matchmaking';
import { openPopUpMenu } from '@/state/native_ui';
import { getAllRequests } from '@/state/request';
import { GradientButton, OutlineButton } from '@/ui/buttons';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { READING_COLUMN, useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { FlexFill, Row } from '@/ui/layout';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport, useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { MatchmakingRequestCard } from '../cards/matchmaking_request_card';
import { MatchmakingUserCard } from '../cards/matchmaking_user_card';
import { useLobby } from './use_lobby';

/** Where a commissioner fills a league with strangers: those who ask, and those who look around. */
export function MatchmakingLeagueRecruitScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { backgroundBase, primaryText, salmon } = useAppTheme();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { send } = useSending();
  const { lobby, loading, hasFailed, retry } = useLobby(leagueId);
  // Falls back to the wording for an empty sport until the lobby is loaded.
  const word = getLeagueType(lobby?.sport ?? '');
  const edit = () => navigation.navigate('MatchmakingLeaguePreferencesScreen', { leagueId });

  // Closing asks first, and the screen is left only once the request has succeeded. After a
  // failure the user stays here with the lobby still open.
  const close = () =>
    send({
      ask: {
        title: `Close your ${word} to the public?`,
        message: 'Nobody will find it in the lobby any more.',
      },
      // The current lobby is sent along with the change. The id and is_open must come after the
      // spread, or the lobby's own is_open, which is true here, would win and nothing would close.
      request: () =>
        dispatch(setLeagueMatchmaking({ ...lobby, lobby_id: leagueId, is_open: false })),
      onSuccess: () => leaveScreen(navigation),
    });
  // Offered only while the lobby is open. The menu takes its title and handlers from the render in
  // which it was opened.
  const openMenu = () =>
    dispatch(
      openPopUpMenu([
        {
          menuTitle: lobby?.title,
          title: 'Edit what people see',
          icon: 'create-outline',
          onPress: edit,
        },
        {
          title: 'Close to the public',
          icon: 'lock-closed-outline',
          titleColor: salmon,
          onPress: close,
        },
      ]),
    );

  // An open lobby is checked first, so a reload or a failed one does not unmount the recruiting
  // view and lose its search state. The offer to open the league comes last, when loading and
  // failure are both ruled out.
  const renderContent = () => {
    if (lobby?.is_open) return <Recruiting lobby={lobby as ListedLobby} />;
    if (loading) return <LoadingView />;
    if (hasFailed) return <FailedView onRetry={retry} />;
    return (
      <EmptyView
        icon="lock-closed"
        message="Open it, and people who look for one can ask to join."
        title={`Your ${word} is closed to the public`}
      >
        <GradientButton onPress={edit} style={styles.open} text="OPEN TO PUBLIC" />
      </EmptyView>
    );
  };

  return (
    <FlexFill style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundBase}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        rightContent={
          lobby?.is_open && (
            <DefaultHeader.Button label="More" onPress={openMenu}>
              <Icon color={primaryText} name="ellipsis-vertical" size={24} />
            </DefaultHeader.Button>
          )
        }
        title={lobby?.title ?? ''}
      />
      {renderContent()}
    </FlexFill>
  );
}

/**
 * The requests and invitations shown here come from selectors, so a change to them in the store
 * updates the sections and their counts without a new search.
 */
function Recruiting({ lobby }: { lobby: ListedLobby }) {
  const styles = themed.useThemedStyles();
  const { bottom } = useSafeAreaInsets();
  const { lobby_id: lobbyId, sport } = lobby;
  const color = getMainColorForSport(sport);
  const requests = useAppSelector((state) => getInboundRequestsForLobbyId(state, lobbyId));
  const invites = useAppSelector((state) => getOutboundInvitesForLobbyId(state, lobbyId));
  // Counted under the game's key and not the league's id, so leagues that share a key share the
  // count. A missing entry counts as 0, which hides the text.
  const invitedToday = useAppSelector(
    ({ matchmaking }) => matchmaking.dailyInvitesCountMap[getGameKey(lobby)] ?? 0,
  );
  const { users, isSearching, hasFailed, searchOn } = useUserSearch(lobbyId);

  // Full means at least as many counted users as teams: 12 of 12 is full, 11 of 12 is not. If the
  // league or its number of teams is unknown, the limit is Infinity and the league never counts as
  // full, so the search results can still show.
  const isFull = useAppSelector(
    (state) =>
      getNumberOfLeagueUsersExcludingCoOwners(state, lobbyId) >=
      (state.league.leaguesMap[lobbyId]?.settings.num_teams ?? Infinity),
  );

  // Fullness is checked before the search's own state. A search refused because the league has
  // filled up thus ends in the message that it is full, not in a failure with a pointless retry.
  // An empty result is believed only after loading and failure are ruled out.
  const renderUsers = () => {
    if (isFull) {
      return (
        <EmptyView
          icon="people"
          message="The lobby leaves it out until a place is free again."
          title={`Your ${getLeagueType(sport)} is full`}
        />
      );
    }
    if (isSearching) return <LoadingView />;
    if (hasFailed) return <FailedView isCompact onRetry={searchOn} />;
    if (users.length === 0) {
      return (
        <EmptyView
          icon="people"
          message="Look again later, or ask your friends."
          title="Nobody else is looking right now"
        />
      );
    }
    // The line sits above each card but the first, so none stands at the top or the bottom of the
    // list.
    return users.map(({ user_id: userId }, index) => (
      <View key={userId} style={index > 0 && styles.divided}>
        <MatchmakingUserCard lobbyId={lobbyId} userId={userId} />
      </View>
    ));
  };

  // REFRESH appears only when a search has ended without failure and there is still room. A failed
  // search has its own retry, and a full league has nothing to look for. The content may grow to
  // the screen's height, so a short page still fills it.
  return (
    <ScrollView
      contentContainerStyle={{ ...READING_COLUMN, flexGrow: 1, paddingBottom: bottom + 24 }}
      keyboardShouldPersistTaps="handled"
    >
      <SectionHeaderRow title={`Join requests (${requests.length})`} />
      {requests.length > 0 ? (
        <ScrollView
          contentContainerStyle={styles.requests}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
        >
          {requests.map((request) => (
            <MatchmakingRequestCard
              key={request.requester_id}
              lobbyId={lobbyId}
              request={request}
            />
          ))}
        </ScrollView>
      ) : (
        <AppText style={styles.none}>Nobody is waiting for your answer.</AppText>
      )}
      {invites.length > 0 && (
        <>
          <SectionHeaderRow containerStyle={styles.section} title={`Invited (${invites.length})`} />
          {invites.map((invite, index) => (
            <View key={invite.requestee_id} style={index > 0 && styles.divided}>
              <MatchmakingUserCard
                lobbyId={lobbyId}
                request={invite}
                userId={invite.requestee_id}
              />
            </View>
          ))}
        </>
      )}
      <Row style={styles.heading}>
        <SectionHeaderRow containerStyle={styles.title} title="Looking for a league" />
        {invitedToday > 0 && (
          <AppText style={styles.quiet}>{`${invitedToday} invited today`}</AppText>
        )}
      </Row>
      {renderUsers()}
      {!isSearching && !hasFailed && !isFull && (
        <OutlineButton
          borderColor={color}
          height={48}
          onPress={searchOn}
          style={styles.refresh}
          text="REFRESH"
        />
      )}
    </ScrollView>
  );
}

/**
 * Searches for users who could join the lobby and starts by itself for each new lobby id. The
 * users and the page to ask for next live in the store, and this hook only reads them; the
 * dispatched search has to update them.
 */
function useUserSearch(lobbyId: string) {
  const dispatch = useAppDispatch();
  const users = useAppSelector((state) => getUserSearchResults(state, lobbyId));
  const targetPage = useAppSelector(({ matchmaking }) => matchmaking.userSearchResultsTargetPage);
  // Starts as true because the effect runs after the first render, which would otherwise claim for
  // a moment that nobody is looking.
  const [isSearching, setIsSearching] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);

  // Asks for one page and, if a later page brings no users, once more for page 0. With page 3
  // empty, the second answer replaces the first, and only the second decides about failure. An
  // empty page 0 is not asked for again, so the search cannot loop.
  const search = async (page: number) => {
    setIsSearching(true);
    let answer = await dispatch(searchMatchmakingLeagueUsers(lobbyId, page));
    // Past the last page, it starts over.
    if (page > 0 && !answer.users?.length) {
      answer = await dispatch(searchMatchmakingLeagueUsers(lobbyId, 0));
    }
    // A league that has filled up meanwhile is refused: its members tell.
    if (answer.errors) await dispatch(getUsersInLeague(lobbyId, true));
    // Set after the members have been fetched anew, and before the search counts as ended. While
    // that fetch runs the view keeps loading, so isFull can catch up before a failure would be
    // shown.
    setHasFailed(!!answer.errors);
    setIsSearching(false);
  };
  // An effect event sees the values of the latest render without being a dependency, so the effect
  // below need not run again when they change. The requests are fetched alongside the search, and
  // neither waits for the other.
  const begin = useEffectEvent(() => {
    dispatch(getAllRequests());
    search(0);
  });
  // Depends on the lobby id alone: a new target page must not start a search by itself, or each
  // result could set off the next.
  useEffect(() => {
    if (lobbyId) begin();
  }, [lobbyId]);

  // Both the retry and REFRESH go on from the store's target page, not from the first. While a
  // search runs, the view shows neither, so they cannot start a second one beside it.
  return { users, isSearching, hasFailed, searchOn: () => search(targetPage) };
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { backgroundColor: theme.backgroundBase },
  open: { marginTop: 16, minWidth: 180 },
  strip: { flexGrow: 0 },
  requests: { gap: 12, paddingHorizontal: 16 },
  none: { ...Fonts.Styles.Body2, paddingHorizontal: 16, color: theme.secondaryText },
  section: { paddingTop: 24 },
  heading: { paddingTop: 24, paddingRight: 16, paddingBottom: 10 },
  title: { flex: 1, paddingVertical: 0 },
  quiet: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  divided: { borderTopWidth: 1, borderTopColor: theme.backgroundCard },
  refresh: { margin: 16 },
}));
