/*
 * Shows an invitation into a league as a two-band card, with the inviter and the league above and
 * the faces, the room left and JOIN below. Title, tags and picture come from the invitation
 * itself, while the room and the members come from the store, which the card fills on its own. It
 * draws nothing until both the lobby and at least one member are there. Declining is sent from
 * here; accepting and opening the league are left to the callbacks of the parent.
 */
import { useAppSelector } from '@/core/store';
import { getUsersInLeague } from '@/state/league';
import {
  describeLobby,
  getMatchmakingLeague,
  type ListedLobby,
  type MatchmakingLobby,
} from '@/state/matchmaking';
import type { FriendRequest } from '@/state/request';
import { AvatarLeague, AvatarStack } from '@/ui/avatars';
import { RowButton } from '@/ui/buttons';
import { useLoadWhenMissing, useSending } from '@/ui/hooks';
import { FlexFill } from '@/ui/layout';
import { MatchmakingTagList } from '@/ui/matchmaking';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';
import { declineInvite } from '../lobby_actions';
import { useLobbyMembers } from '../use_lobby_members';
import { countMembers, MANY_PLACES } from './matchmaking_league_card';
import { TwoBandCard } from './two_band_card';

/**
 * Given to AvatarStack as its limit; the carousel card has a constant of the same name with a
 * higher value.
 */
const MOST_FACES = 4;

/**
 * With 12 places and 9 players, 12 - 9 = 3 spots are left. From MANY_PLACES on, the free spots are
 * not worked out and the members are counted instead.
 */
const describeRoom = (lobby: MatchmakingLobby) => {
  const { current_players: count = 0, max_players: places = 0 } = lobby;
  return places < MANY_PLACES ? `${counted(places - count, 'spot')} left` : countMembers(lobby);
};

interface MatchmakingInviteCardProps {
  invite: FriendRequest;
  sport: string;
  onAccept: (lobby: ListedLobby, invite: FriendRequest) => void;
  onPress: (leagueId: string) => void;
}

/** A league that would like to have the user. */
export function MatchmakingInviteCard({ invite, sport, ...card }: MatchmakingInviteCardProps) {
  const styles = themed.useThemedStyles();
  const { backgroundCard } = useAppTheme();
  const { send, loading } = useSending();
  const leagueId = invite.type_id;
  // The key holds the league's id, so each invitation loads its own league. Users and lobby are
  // requested together, as neither request needs the result of the other.
  useLoadWhenMissing(`invited_into:${leagueId}`, (dispatch) =>
    Promise.all([dispatch(getUsersInLeague(leagueId)), dispatch(getMatchmakingLeague(leagueId))]),
  );
  const lobby = useAppSelector(({ matchmaking }) => matchmaking.matchmakingLeagueMap[leagueId]);
  const members = useLobbyMembers(leagueId);
  // Checks `lobby_id` and not just the entry, so an entry without an id counts as not loaded.
  if (!lobby?.lobby_id || members.length === 0) return null;

  const { title = '', ...described } = describeLobby(invite);
  // Stays undefined when the inviter is not among the members; the "From" line and the decline
  // then use an empty name.
  const inviter = members.find((member) => member?.user_id === invite.requester_id);
  // `loading` covers only the decline, the one action sent from here. JOIN hands over a copy of
  // the lobby whose `lobby_id` is set to the invitation's league id, so the parent gets the same
  // id that was used for loading.
  return (
    <TwoBandCard
      footer={
        <>
          <AvatarStack
            avatarWidth={24}
            borderColor={backgroundCard}
            maxNumAvatars={MOST_FACES}
            showExtraCount
            users={members}
          />
          <AppText style={[styles.quiet, styles.room]}>{describeRoom(lobby)}</AppText>
          <RowButton
            color={getMainColorForSport(sport)}
            onPress={() => card.onAccept({ ...lobby, lobby_id: leagueId }, invite)}
            subject={title}
            text="JOIN"
          />
        </>
      }
      isBusy={loading}
      onDecline={() => send(declineInvite(invite, sport, inviter?.display_name ?? ''))}
      onPress={() => card.onPress(leagueId)}
      subject={title}
    >
      <AvatarLeague avatar={described.display_icon} name={title} sport={sport} width={30} />
      <FlexFill style={styles.texts}>
        <AppText numberOfLines={1} style={styles.quiet}>
          {`From ${inviter?.display_name ?? ''}`}
        </AppText>
        <AppText numberOfLines={2} style={styles.title}>
          {title}
        </AppText>
        <MatchmakingTagList
          customTags={described.custom_tags}
          spacerText="•"
          sport={sport}
          tags={described.tags}
        />
      </FlexFill>
    </TwoBandCard>
  );
}

/**
 * The texts take no touches, so a press on them reaches the pressable layer that TwoBandCard lays
 * beneath its content.
 */
const themed = createThemedStyleSheet((theme) => ({
  texts: { gap: 2, pointerEvents: 'none' },
  room: { flex: 1 },
  title: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  quiet: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
