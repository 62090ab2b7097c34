/*
 * Shows one league in full, as a page of a carousel: who runs it, its key figures, its message,
 * its members and a button to join. The outer card watches the store, loads what is missing while
 * it is in front, and shows a loading view until there is enough to draw. The inner part then
 * takes the lobby as given and reads the members and sent requests from the store. An invitation,
 * if there is one, adds a banner on top and changes the button; the joining itself is left to
 * `onConfirm`.
 */
import { View } from 'react-native';
import { matchmakingImages } from '@/assets/catalogues/matchmaking';
import { hideGlobalModal, showToast } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { copyToClipboard } from '@/platform/clipboard';
import { getHighlightsForSport } from '@/rules/matchmaking';
import { getDraftsByLeagueId } from '@/state/draft';
import { getLeague, getUsersInLeague } from '@/state/league';
import {
  getMatchmakingLeague,
  getMatchmakingLeagueActivity,
  getOutboundRequestsForLobbyId,
  type ListedLobby,
} from '@/state/matchmaking';
import type { FriendRequest } from '@/state/request';
import { Avatar, AvatarLeague, AvatarStack } from '@/ui/avatars';
import { GradientBox, GradientButton, Touchable } from '@/ui/buttons';
import { LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { Center, FlexFill, Row } from '@/ui/layout';
import { MatchmakingTagList } from '@/ui/matchmaking';
import { GrabHandle } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getButtonGradientForSport, useAppTheme } from '@/ui/theme';
import { getJoinLabel } from '../lobby_actions';
import { useLobbyMembers } from '../use_lobby_members';
import { LobbyFigures } from './lobby_figures';

interface MatchmakingCarouselCardProps {
  lobbyId: string;
  /** It is in front: only then does it load. */
  active: boolean;
  /**
   * An invitation to the user. It gives the banner its text, and its presence alone makes the
   * button say JOIN.
   */
  request?: FriendRequest;
  onConfirm: (lobby: ListedLobby) => void;
}

/** All that somebody needs to decide about one league. */
export function MatchmakingCarouselCard(props: MatchmakingCarouselCardProps) {
  const { lobbyId, active, request, onConfirm } = props;
  const styles = themed.useThemedStyles();
  const lobby = useAppSelector(({ matchmaking }) => matchmaking.matchmakingLeagueMap[lobbyId]);
  const members = useLobbyMembers(lobbyId);
  // Empty until the lobby is in the store, so the code below can use it without a check.
  const sport = lobby?.sport ?? '';
  // The requests run side by side, and `active` as the last argument holds them back while the
  // card is not in front. Activity is requested only if the sport shows that figure; otherwise
  // `false` stands in the list, which Promise.all passes through as a finished value.
  const { loading } = useLoadWhenMissing(
    `lobby_card:${lobbyId}`,
    (dispatch) =>
      Promise.all([
        dispatch(getMatchmakingLeague(lobbyId)),
        dispatch(getLeague(lobbyId, true)),
        dispatch(getUsersInLeague(lobbyId)),
        dispatch(getDraftsByLeagueId(lobbyId)),
        getHighlightsForSport(sport).includes('activity') &&
          dispatch(getMatchmakingLeagueActivity(lobbyId)),
      ]),
    active,
  );
  // The lobby is required, the members are not quite. A card with members already in the store is
  // drawn even when it is not in front. With none, the active card waits for the loading to end
  // and is then drawn without them, so a league whose members don't arrive does not load for ever.
  const isReady = !!lobby?.lobby_id && (members.length > 0 || (active && !loading));

  // The cast to ListedLobby relies on `isReady`, which has checked that the lobby has an id.
  return (
    <View style={styles.card}>
      {request && (
        <GradientBox gradient={getButtonGradientForSport(sport)} style={styles.invitation}>
          <AppText numberOfLines={1} style={styles.invitationText}>
            {request.type_description}
          </AppText>
        </GradientBox>
      )}
      <GrabHandle />
      {isReady ? (
        <CardContent lobby={lobby as ListedLobby} onConfirm={onConfirm} request={request} />
      ) : (
        <LoadingView />
      )}
    </View>
  );
}

/**
 * Twice the limit of the invitation card, given to AvatarStack here.
 */
const MOST_FACES = 8;

/**
 * Apart from the outer card so that its code runs only once the lobby exists and can read the
 * fields without checks.
 */
function CardContent(props: {
  lobby: ListedLobby;
  request?: FriendRequest;
  onConfirm: (lobby: ListedLobby) => void;
}) {
  const { lobby, request } = props;
  const { lobby_id: lobbyId, title, sport, message } = lobby;
  const styles = themed.useThemedStyles();
  const { backgroundCard, primaryText, secondaryText } = useAppTheme();
  const members = useLobbyMembers(lobbyId);
  // An invitation rules out "sent" whatever requests are out, so the button of an invited user
  // stays enabled. The selector returns a boolean, so a new array of requests does not redraw the
  // card by itself.
  const isSent = useAppSelector(
    (state) => !request && getOutboundRequestsForLobbyId(state, lobbyId).length > 0,
  );
  // Undefined while the members are missing or none is marked as owner; the avatar below then gets
  // undefined fields.
  const commissioner = members.find((member) => member.is_owner);
  // Uses || and not ??, so an empty message is replaced as well. The bubble tests `message`, not
  // this value, to show the replacement in the quieter colour.
  const description = message || 'No description provided.';

  // The toast waits for the result and appears only if the copying reports success.
  const copy = async () => {
    if (await copyToClipboard(description)) showToast({ icon: 'success', text: 'Copied!' });
  };
  // The order matters: the invitation comes first, then a request already sent, and only then the
  // label that suits the lobby.
  const label = request ? 'JOIN' : isSent ? 'SENT' : getJoinLabel(lobby);

  // The owner has the large avatar with the badge, so the stack gets undefined in the owner's
  // place. The list keeps its length: 5 members with one owner give 5 entries, 4 of them people.
  return (
    <View style={styles.content}>
      <Row style={styles.header}>
        <AvatarLeague avatar={lobby.display_icon} name={title} sport={sport} width={42} />
        <FlexFill style={styles.texts}>
          <AppText accessibilityRole="header" numberOfLines={2} style={styles.title}>
            {title}
          </AppText>
          <MatchmakingTagList customTags={lobby.custom_tags} sport={sport} tags={lobby.tags} />
        </FlexFill>
      </Row>
      <LobbyFigures lobby={lobby} />
      <View>
        <Touchable accessibilityHint="Hold to copy it" onLongPress={copy} style={styles.bubble}>
          <AppText
            color={message ? primaryText : secondaryText}
            numberOfLines={3}
            style={styles.message}
          >
            {description}
          </AppText>
        </Touchable>
        <View style={styles.pointer} />
        <Row style={styles.people}>
          <View>
            <Avatar
              avatar={commissioner?.avatar}
              displayName={commissioner?.display_name}
              // The lobby shows the carousel again when it is back in front.
              onOpenProfile={() => hideGlobalModal({ lobbyId })}
              openProfile
              userId={commissioner?.user_id}
              width={40}
            />
            <Center style={styles.badge}>
              <Picture size={14} source={matchmakingImages.commish_icon} />
            </Center>
          </View>
          <AvatarStack
            avatarWidth={24}
            avatarOffset={20}
            borderColor={backgroundCard}
            maxNumAvatars={MOST_FACES}
            showExtraCount
            users={members.map((member) => (member.is_owner ? undefined : member))}
          />
        </Row>
      </View>
      <GradientButton
        disable={isSent}
        gradient={getButtonGradientForSport(sport)}
        onPress={() => props.onConfirm(lobby)}
        text={label}
        textIcon={isSent ? undefined : matchmakingImages.join_icon}
      />
    </View>
  );
}

/**
 * `pointer` is a triangle made of borders: the box has no width, its top border is coloured and
 * its side borders are transparent. It spans 14 to 30 from the left, so its tip is at 22, above
 * the 40 wide avatar of the owner. Its colour must stay that of `bubble`, or the two no longer
 * look like one shape. `overflow: 'hidden'` on the card cuts the square banner of an invitation to
 * the rounded corners.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    flex: 1,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  invitation: {
    borderRadius: 0,
    height: 48,
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  invitationText: { ...Fonts.Styles.Body3Bold, color: theme.dark },
  content: { flex: 1, justifyContent: 'space-between', padding: 16, paddingTop: 28 },
  header: { gap: 12, alignItems: 'flex-start' },
  texts: { gap: 8 },
  title: { ...Fonts.Styles.Title, color: theme.primaryText },
  bubble: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: theme.backgroundDark,
  },
  message: { ...Fonts.Styles.Body2, lineHeight: 20 },
  pointer: {
    width: 0,
    marginLeft: 14,
    borderTopWidth: 8,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderTopColor: theme.backgroundDark,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  people: { justifyContent: 'space-between', marginTop: 4 },
  badge: {
    position: 'absolute',
    right: -6,
    bottom: -4,
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: theme.gray600,
  },
}));
