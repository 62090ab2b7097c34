/*
 * Shows a lobby as a row with its picture, title and tags, and with either CANCEL or a join button
 * at the right. What it shows is merged from the user's request and the lobby in the store, so a
 * row can appear before the lobby has loaded. Which button appears depends on whether a request to
 * this lobby is already out and on which callbacks the parent gave. The file also holds the limit
 * and the member count that other matchmaking views share, so that they switch their wording at
 * the same size.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getTeamType } from '@/rules/matchmaking';
import {
  describeLobby,
  getOutboundRequestsForLobbyId,
  type ListedLobby,
  type MatchmakingLobby,
} from '@/state/matchmaking';
import type { FriendRequest } from '@/state/request';
import { AvatarLeague } from '@/ui/avatars';
import { RowButton, Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { MatchmakingTagList } from '@/ui/matchmaking';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';
import { getJoinLabel } from '../lobby_actions';

/** From so many places on, only those who are there are counted. */
export const MANY_PLACES = 50;

/**
 * Uses the sport's own word for a team, and counts 0 when the lobby has no player count.
 */
export const countMembers = ({ sport, current_players: count = 0 }: MatchmakingLobby) =>
  counted(count, getTeamType(sport));

interface MatchmakingLeagueCardProps {
  lobbyId: string;
  /** The user's own, which describes a lobby that hasn't been loaded. */
  request?: FriendRequest;
  /** Without them, the card is only to be looked at. */
  onPress?: (lobbyId: string) => void;
  onJoin?: (lobby: ListedLobby) => void;
  onCancel?: (request: FriendRequest, title?: string) => void;
}

/** A lobby among others, which can be asked to let the user in. */
export function MatchmakingLeagueCard({ lobbyId, request, ...card }: MatchmakingLeagueCardProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  // May be undefined, or an entry without `lobby_id`; the merge below accepts neither as a loaded
  // lobby.
  const held = useAppSelector(({ matchmaking }) => matchmaking.matchmakingLeagueMap[lobbyId]);
  // Takes the first request sent to this lobby; `sent` is undefined when there is none.
  const [sent] = useAppSelector((state) => getOutboundRequestsForLobbyId(state, lobbyId));
  // The order matters: the stored lobby is spread last, so its fields replace those described by
  // the request. Spreading undefined or false adds nothing, so with neither source the object is
  // empty.
  const lobby = {
    ...(request && describeLobby(request)),
    ...(held?.lobby_id && held),
  } as ListedLobby;
  const { title, sport } = lobby;
  // The title is the sign that either source had something to show. The hooks stand above this
  // return because React needs them to run in the same order on each render.
  if (!title) return null;

  const { current_players: count, max_players: places = 0 } = lobby;
  // With 10 players and 12 places this reads "10/12 spots filled". At exactly 50 places the
  // comparison fails and only the members are counted.
  const spots = places < MANY_PLACES ? `${count}/${places} spots filled` : countMembers(lobby);

  // The two buttons exclude each other through `sent`. CANCEL passes on the request found in the
  // store, not the `request` prop, which serves only to describe the lobby.
  return (
    <Row style={styles.row}>
      <Touchable
        disabled={!card.onPress}
        onPress={() => card.onPress?.(lobbyId)}
        style={styles.league}
      >
        <AvatarLeague avatar={lobby.display_icon} name={title} sport={sport} width={36} />
        <View style={styles.texts}>
          <AppText numberOfLines={2} style={styles.title}>
            {title}
          </AppText>
          <MatchmakingTagList
            commitment={lobby.commitment}
            customTags={lobby.custom_tags}
            spacerText="•"
            sport={sport}
            tags={lobby.tags}
          />
        </View>
      </Touchable>
      {sent && card.onCancel && (
        <RowButton
          color={theme.gray600}
          onPress={() => card.onCancel?.(sent, title)}
          subject={title}
          text="CANCEL"
        />
      )}
      {!sent && card.onJoin && (
        <View style={styles.joining}>
          <RowButton
            color={getMainColorForSport(sport)}
            onPress={() => card.onJoin?.(lobby)}
            subject={title}
            text={getJoinLabel(lobby)}
          />
          <AppText style={styles.spots}>{spots}</AppText>
        </View>
      )}
    </Row>
  );
}

/**
 * The league takes the free width, which keeps the button at the right edge however short the
 * title is.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 12, minHeight: 72, paddingHorizontal: 16 },
  league: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 2 },
  title: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  joining: { alignItems: 'center', gap: 4 },
  spots: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
