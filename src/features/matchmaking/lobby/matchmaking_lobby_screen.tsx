/*
 * Shows the lobbies of one game that are open to the user, along with the invitations received and
 * the requests sent. The outer screen settles which game is meant and waits with a loading view
 * until it is known; the inner component then runs the search and draws the lists. Invitations,
 * requests and the day's count are read from the store, so a changed record shows without a new
 * search. Every way of joining, from a row, an invitation or the carousel, goes through the one
 * `join`, which checks the day's allowance before anything is sent.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openGlobalModal, showGlobalModal, showToast } from '@/core/message_bus';
import { appStore, useAppSelector } from '@/core/store';
import { onPressCreateSquad } from '@/features/picks/squads/create_squad';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import {
  getGameKey,
  getLeagueType,
  getMatchmakingHeaderTitle,
  type MatchmakingGame,
  MOST_APPLICATIONS_A_DAY,
} from '@/rules/matchmaking';
import {
  getInboundInvitesForSport,
  getOutboundRequestsForSport,
  type ListedLobby,
} from '@/state/matchmaking';
import type { FriendRequest } from '@/state/request';
import { GradientButton, OutlineButton } from '@/ui/buttons';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { READING_COLUMN, useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { FlexFill, Row } from '@/ui/layout';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import {
  createThemedStyleSheet,
  Fonts,
  getButtonGradientForSport,
  getMainColorForSport,
  useAppTheme,
} from '@/ui/theme';
import { isPlayable } from '@/v2/fantasy_tab/league_detail/playable_sports';
import { MatchmakingInviteCard } from '../cards/matchmaking_invite_card';
import { MatchmakingLeagueCard } from '../cards/matchmaking_league_card';
import { cancelApplication, joinMatchmakingLobby, needsRequest } from '../lobby_actions';
import { LobbyFilters } from './lobby_filters';
import { type LobbyParams, useLobbyGame } from './use_lobby_game';
import { useLobbySearch } from './use_lobby_search';

/** Where somebody without a league finds one. */
export function MatchmakingLobbyScreen(params: LobbyParams) {
  const styles = themed.useThemedStyles();
  const { primaryText, backgroundBase } = useAppTheme();
  const navigation = useAppNavigation();
  // Undefined while the lobby that was asked for is still loading, since its season may be what
  // decides the game.
  const game = useLobbyGame(params);
  const { sport } = params;
  // A card of the carousel has led to somebody's profile.
  useFocusEffect(() => showGlobalModal());

  // Shown from the start, but a press does nothing until the game is known, because the
  // preferences page needs its season.
  const openPreferences = (
    <DefaultHeader.Button
      label="What you look for"
      onPress={() =>
        game &&
        navigation.navigate('MatchmakingPreferencesScreen', {
          sport,
          season: game.season,
          seasonType: game.season_type,
        })
      }
    >
      <Icon color={primaryText} name="options-outline" size={24} />
    </DefaultHeader.Button>
  );

  // The key on `Lobby` makes a different game mount a new one, so search state, page and filters
  // of the last game do not carry over.
  return (
    <FlexFill style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundBase}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        rightContent={openPreferences}
        title={getMatchmakingHeaderTitle(sport)}
      />
      {game ? (
        <Lobby game={game} key={getGameKey(game)} openLobbyId={params.openLobbyId} />
      ) : (
        <LoadingView />
      )}
    </FlexFill>
  );
}

/**
 * Expects a settled game; the hooks below all look up their part of the store by it.
 */
function Lobby({ game, openLobbyId }: { game: MatchmakingGame; openLobbyId?: string }) {
  const styles = themed.useThemedStyles();
  const { bottom } = useSafeAreaInsets();
  const { navigate } = useAppNavigation();
  const { sport, season, season_type: seasonType } = game;
  const { send } = useSending();
  const found = useLobbySearch(game);
  const invites = useAppSelector((state) =>
    getInboundInvitesForSport(state, sport, season, seasonType),
  );
  const requests = useAppSelector((state) =>
    getOutboundRequestsForSport(state, sport, season, seasonType),
  );
  // Counted for each game by its key, so requests in one sport or season do not use up those of
  // another. A game with no entry counts as 0.
  const sentToday = useAppSelector(
    ({ matchmaking }) => matchmaking.dailyRequestsCountMap[getGameKey(game)] ?? 0,
  );
  // With 3 sent, this is the daily limit less 3.
  const left = MOST_APPLICATIONS_A_DAY - sentToday;

  // Whoever is invited needs not ask.
  const lobbies = found.lobbies.filter(
    (lobby) => !invites.some((invite) => invite.type_id === lobby.lobby_id),
  );

  // Serves rows, invitation cards and the carousel. The carousel hands in its own closing function
  // as `onJoined`; the third argument stays empty where nothing needs closing.
  const join = (lobby: ListedLobby, invite?: FriendRequest, onJoined?: () => void) => {
    // The allowance holds only for applications. An invitation, or a lobby that lets people in
    // directly, goes through even with 0 left.
    if (!invite && needsRequest(lobby) && left <= 0) {
      return showToast({ icon: 'error', text: 'You have no requests left today.' });
    }
    const sending = joinMatchmakingLobby(lobby, invite);
    // The carousel is closed first, because the lobby's own `onSuccess` may navigate to the joined
    // league. All arguments are passed on, since that function reads the second to decide whether
    // to navigate.
    const onSuccess: typeof sending.onSuccess = (...outcome) => {
      onJoined?.();
      sending.onSuccess?.(...outcome);
    };
    // `onSuccess` has to come after the spread, or the unwrapped one would replace it.
    return send({ ...sending, onSuccess });
  };

  // The carousel fixes its cards when it opens, so it keeps showing this list even if a search or
  // an answered invitation changes the one behind it. `lobbyId` only picks the card that starts in
  // front.
  const openCarousel = (
    lobbyId: string,
    cards: { lobbies?: ListedLobby[]; requests?: FriendRequest[] },
  ) =>
    openGlobalModal({
      modal: 'matchmaking_carousel',
      modalPosition: 'center',
      modalParams: { lobbyId, ...cards, onConfirm: join, backdropOpacity: 0.7 },
    });
  // Passing `requests` rather than `lobbies` keeps the invitation with its card, so that `join`
  // accepts it instead of applying.
  const openInvite = (lobbyId: string) => openCarousel(lobbyId, { requests: [...invites] });
  const openLobby = (lobbyId: string) => openCarousel(lobbyId, { lobbies: lobbies });

  // As an effect event it reads the current invitations without making the effect below run
  // whenever they change. An invitation goes before the plain lobby, since it allows joining
  // without a request. A lobby that the store does not hold, or holds without an id, opens
  // nothing.
  const present = useEffectEvent((lobbyId: string) => {
    const lobby = appStore.getState().matchmaking.matchmakingLeagueMap[lobbyId];
    if (invites.some((invite) => invite.type_id === lobbyId)) openInvite(lobbyId);
    else if (lobby?.lobby_id) openCarousel(lobbyId, { lobbies: [lobby as ListedLobby] });
  });
  // The first search starts only after the requests have been asked for, so waiting for its end
  // gives the invitations time to arrive before `present` looks through them.
  const isReady = !found.isSearching;
  useEffect(() => {
    if (openLobbyId && isReady) present(openLobbyId);
  }, [openLobbyId, isReady]);

  const word = getLeagueType(sport);
  const none = `No open ${word}s with desired settings`;
  const isSquad = sport === 'lounge';
  // Squads are made by a flow of their own, so `lounge` passes without being asked whether it is
  // playable.
  const canCreate = isSquad || isPlayable(sport);
  const create = () =>
    isSquad ? onPressCreateSquad() : navigate('CreateLeagueNameScreen', { sport, season });

  // Draws one of three states, tested in order: searching, failed, then results. While a search
  // runs, the spinner takes the place of the older results as well.
  const renderFound = () => {
    if (found.isSearching) {
      return (
        <ActivityIndicator
          accessibilityLabel="Searching"
          color={getMainColorForSport(sport)}
          size="large"
          style={styles.spinner}
        />
      );
    }
    // Set only when no lobbies of this game are held, so a refresh that fails still leaves the
    // earlier ones on view.
    if (found.hasFailed) return <FailedView onRetry={found.searchOn} />;
    // The allowance stays visible even with an empty list. That list can be empty although the
    // search found something, when the user is already invited to every lobby in it.
    return (
      <>
        <Row style={styles.heading}>
          <SectionHeaderRow containerStyle={styles.title} title={`open ${word}s`} />
          <Allowance left={left} sport={sport} />
        </Row>
        {lobbies.map(({ lobby_id: lobbyId }, index) => (
          <View key={lobbyId} style={index > 0 && styles.divided}>
            <MatchmakingLeagueCard lobbyId={lobbyId} onJoin={join} onPress={openLobby} />
          </View>
        ))}
        {lobbies.length > 0 ? (
          <OutlineButton
            borderColor={getMainColorForSport(sport)}
            height={48}
            onPress={found.searchOn}
            style={styles.refresh}
            text="REFRESH"
          />
        ) : (
          <EmptyView icon="search" title={canCreate ? `${none} - create one?` : none}>
            {canCreate && (
              <GradientButton
                gradient={getButtonGradientForSport(sport)}
                onPress={create}
                style={styles.create}
                text="CREATE"
              />
            )}
          </EmptyView>
        )}
      </>
    );
  };

  // `flexGrow: 1` lets short content fill the height, and the bottom inset is added to the padding
  // so the last row can scroll clear of the system bar.
  return (
    <ScrollView
      contentContainerStyle={{ ...READING_COLUMN, flexGrow: 1, paddingBottom: bottom + 24 }}
      keyboardShouldPersistTaps="handled"
    >
      <LobbyFilters filters={found.filters} onChange={found.changeFilters} />
      {invites.length > 0 && (
        <>
          <SectionHeaderRow containerStyle={styles.section} title="Invitations" />
          <ScrollView
            contentContainerStyle={styles.invites}
            horizontal
            keyboardShouldPersistTaps="handled"
            showsHorizontalScrollIndicator={false}
            style={styles.strip}
          >
            {invites.map((invite) => (
              <MatchmakingInviteCard
                invite={invite}
                key={invite.type_id}
                onAccept={join}
                onPress={openInvite}
                sport={sport}
              />
            ))}
          </ScrollView>
        </>
      )}
      {requests.length > 0 && (
        <>
          <SectionHeaderRow containerStyle={styles.section} title="Your requests" />
          {requests.map((request, index) => (
            <View key={request.type_id} style={index > 0 && styles.divided}>
              <MatchmakingLeagueCard
                lobbyId={request.type_id}
                onCancel={(sent, title) => send(cancelApplication(sent, title))}
                request={request}
              />
            </View>
          ))}
        </>
      )}
      {renderFound()}
    </ScrollView>
  );
}

/**
 * The comparison is strict: 3 left is shown in the warning colour, 4 still in the colour of the
 * sport.
 */
const FEW_LEFT = 4;
const WARNING = '#ff2b6e';

function Allowance({ left, sport }: { left: number; sport: string }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.allowance}>
      <AppText style={styles.quiet}>requests today</AppText>
      <AppText
        color={left < FEW_LEFT ? WARNING : getMainColorForSport(sport)}
        style={styles.left}
      >{`${left} left`}</AppText>
    </View>
  );
}

/**
 * `divided` is given from the second row on, so lines appear between rows and not above the first.
 * `tabular-nums` keeps the digits equally wide as the count changes.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { backgroundColor: theme.backgroundBase },
  section: { paddingTop: 16 },
  strip: { flexGrow: 0 },
  invites: { gap: 12, paddingHorizontal: 16 },
  heading: { paddingTop: 16, paddingRight: 16 },
  title: { flex: 1 },
  allowance: { alignItems: 'flex-end' },
  quiet: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  left: { ...Fonts.Styles.Body3Bold, fontVariant: ['tabular-nums'] },
  spinner: { marginTop: 64 },
  divided: { borderTopWidth: 1, borderTopColor: theme.backgroundCard },
  refresh: { margin: 16 },
  create: { marginTop: 16, minWidth: 180 },
}));
