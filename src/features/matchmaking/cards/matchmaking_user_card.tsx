/*
 * Shows a person whom a lobby can invite, with name, note, tags and one button that switches
 * between INVITE and CANCEL. The person is described either by the invitation already sent or by
 * the search results in the store. Whether the button invites or cancels is read from the store's
 * map of sent invitations, not from the `request` prop. A press sends the matching action, and the
 * button shows that it is loading meanwhile.
 */
import { useAppSelector } from '@/core/store';
import { type ListedLobby, metadataOf } from '@/state/matchmaking';
import type { FriendRequest } from '@/state/request';
import { Avatar } from '@/ui/avatars';
import { RowButton } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { FlexFill, Row } from '@/ui/layout';
import { MatchmakingTagList } from '@/ui/matchmaking';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport, useAppTheme } from '@/ui/theme';
import { cancelInvite, inviteUser } from '../lobby_actions';

interface MatchmakingUserCardProps {
  userId: string;
  lobbyId: string;
  /** The invitation that the lobby has sent, which describes somebody no search has found. */
  request?: FriendRequest;
}

/** Written by people who like to shout. */
const calm = (note = '') => note.slice(0, 1).toUpperCase() + note.slice(1).toLowerCase();

/** Somebody who looks for a league. */
export function MatchmakingUserCard({ userId, lobbyId, request }: MatchmakingUserCardProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { send, loading } = useSending();
  const lobby = useAppSelector(({ matchmaking }) => matchmaking.matchmakingLeagueMap[lobbyId]);
  // Undefined for somebody whom no search has put into the store; the fallbacks below then give an
  // empty name and note.
  const found = useAppSelector(({ matchmaking }) => matchmaking.matchmakingUserMap[userId]);
  // The key is the lobby's id, an underscore, then the user's id, so the same person can be
  // invited by one lobby and not by another. Turning the entry into a boolean redraws the row only
  // when the answer changes, not when the entry does.
  const isInvited = useAppSelector(
    ({ matchmaking }) => !!matchmaking.invitesSentMap[`${lobbyId}_${userId}`],
  );
  // The lobby is needed for the sport and for the invitation, so the row waits for it.
  if (!userId || !lobby) return null;

  const metadata = metadataOf(request);
  // The two sources are never mixed: when there is a request, `found` is ignored even if it is
  // loaded. Both branches give the same five fields, so the code below need not know which was
  // used.
  const person = request
    ? {
        name: request.requestee_display_name,
        avatar: request.requestee_avatar,
        tags: metadata.requestee_tags,
        customTags: metadata.requestee_custom_tags,
        note: metadata.requestee_message,
      }
    : {
        name: found?.display_name ?? '',
        avatar: found?.avatar,
        tags: found?.tags,
        customTags: found?.custom_tags,
        note: found?.message ?? '',
      };
  const { name, note } = person;
  // Chooses by `isInvited` as of the last render, the same value that sets the label and colour,
  // so a press does what the button says.
  const act = () =>
    send(
      isInvited
        ? cancelInvite(userId, name, lobbyId)
        : inviteUser(userId, name, lobby as ListedLobby),
    );

  // `!!note` matters: an empty string left of && would itself be handed to the Row as a child, and
  // React Native does not accept bare text outside a text element.
  return (
    <Row style={styles.row}>
      <Avatar avatar={person.avatar} displayName={name} openProfile userId={userId} width={36} />
      <FlexFill style={styles.texts}>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        {!!note && (
          <AppText ellipsizeMode="tail" numberOfLines={2} style={styles.note}>
            {calm(note)}
          </AppText>
        )}
        <MatchmakingTagList
          customTags={person.customTags}
          spacerText="•"
          sport={lobby.sport}
          tags={person.tags}
          toUpper
        />
      </FlexFill>
      <RowButton
        color={isInvited ? theme.gray600 : getMainColorForSport(lobby.sport)}
        loading={loading}
        onPress={act}
        subject={name}
        text={isInvited ? 'CANCEL' : 'INVITE'}
      />
    </Row>
  );
}

/**
 * The texts sit in a FlexFill between avatar and button, so only their gap is set here.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 12, minHeight: 82, paddingHorizontal: 16, paddingVertical: 12 },
  texts: { gap: 2 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  note: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.primaryText },
}));
