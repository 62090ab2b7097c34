/*
 * Shows somebody's application to the user's league, with the person above and their note beside
 * ACCEPT below. The person comes from the request, while the sport and the tags come from the
 * lobby in the store. Accepting and declining go through the same sender, so while one is under
 * way the cross is disabled and ACCEPT shows that it is loading.
 */
import { useAppSelector } from '@/core/store';
import { metadataOf } from '@/state/matchmaking';
import type { FriendRequest } from '@/state/request';
import { Avatar } from '@/ui/avatars';
import { RowButton } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { FlexFill } from '@/ui/layout';
import { MatchmakingTagList } from '@/ui/matchmaking';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport } from '@/ui/theme';
import { acceptApplication, declineApplication } from '../lobby_actions';
import { TwoBandCard } from './two_band_card';

/** Somebody who would like to join the user's league. */
export function MatchmakingRequestCard({
  request,
  lobbyId,
}: {
  /**
   * Read for both the person and the note, and passed whole to the accept and decline actions.
   */
  request: FriendRequest;
  lobbyId: string;
}) {
  const styles = themed.useThemedStyles();
  const { send, loading } = useSending();
  // The lobby may be absent: the card is still drawn, with an empty sport and no tags.
  const lobby = useAppSelector(({ matchmaking }) => matchmaking.matchmakingLeagueMap[lobbyId]);
  const { requester_id: userId, requester_display_name: name } = request;
  // Without an id there is no profile to open, so nothing is drawn. This comes after the hooks,
  // which must run on each render.
  if (!userId) return null;
  const sport = lobby?.sport ?? '';
  // A note is shown in quotation marks as the person's own words; without one, the request's
  // description takes its place, unquoted.
  const { requester_message: note } = metadataOf(request);

  return (
    <TwoBandCard
      footer={
        <>
          <AppText ellipsizeMode="tail" numberOfLines={3} style={styles.note}>
            {note ? `"${note}"` : request.type_description}
          </AppText>
          <RowButton
            color={getMainColorForSport(sport)}
            loading={loading}
            onPress={() => send(acceptApplication(request, sport))}
            subject={name}
            text="ACCEPT"
          />
        </>
      }
      isBusy={loading}
      onDecline={() => send(declineApplication(request, sport))}
      subject={name}
    >
      <Avatar
        avatar={request.requester_avatar}
        displayName={name}
        openProfile
        useGradient
        userId={userId}
        width={36}
      />
      <FlexFill style={styles.texts}>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        <MatchmakingTagList
          customTags={lobby?.custom_tags}
          spacerText="•"
          sport={sport}
          tags={lobby?.tags}
        />
      </FlexFill>
    </TwoBandCard>
  );
}

/**
 * The note's `flex: 1` lets it fill the lower band and wrap there, leaving ACCEPT at the right.
 */
const themed = createThemedStyleSheet((theme) => ({
  texts: { gap: 2 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  note: { ...Fonts.Styles.Body3, flex: 1, lineHeight: 16, color: theme.secondaryText },
}));
