/*
 * Draws the card for an invitation to a draft, a channel or a league, chosen by the invitation's
 * type. For channels and leagues the store tells whether the user is a member: if not, the button
 * joins through useJoin, and if so, it leads there. A card therefore changes its button by itself
 * when the store's list of memberships changes.
 */
import { isBracketLeague } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { navigateMain, openLeague, openSoloOverUnder } from '@/navigation';
import type { Invite, InviteMetadata } from '@/state/invite';
import { setSharedNavSelectedSquadLeagueId } from '@/state/shared_nav_params';
import { AvatarChannel, AvatarLeague } from '@/ui/avatars';
import { DraftInvite } from './draft_card';
import { InvitationFrame, type InvitationLook } from './invitation_frame';
import { useJoin } from './use_join';

interface InviteProps extends InvitationLook {
  inviteData: Invite;
  /** The greeting of an invitation to a league. */
  title?: string;
  /** A channel was joined. */
  onJoined?: (metadata: InviteMetadata) => void;
}

export function CommentEmbedInvite(props: InviteProps) {
  const { type, metadata } = props.inviteData;
  // The cards below read fields straight from the metadata, so an invitation without it must stop
  // here.
  if (!metadata) return null;
  // Only the metadata goes on, so the caller's look and title have no effect on a draft's card.
  if (type === 'draft_invite') return <DraftInvite metadata={metadata} />;
  if (type === 'channel_invite') return <ChannelInvite {...props} />;
  // A type that is not known here draws nothing.
  return type === 'league_invite' ? <LeagueInvite {...props} /> : null;
}

function ChannelInvite({ inviteData, onJoined, ...look }: InviteProps) {
  const { channel_id: channelId = '', name = '', description, avatar, sport } = inviteData.metadata;
  const { title, action } = KEYS.commentEmbedInvite.channel;
  const isMember = useAppSelector((state) => state.channel.channels.includes(channelId));
  // The error belongs to the frame, and what remains of the hook's result is spread into the
  // button.
  const { error, ...join } = useJoin(inviteData, 'You have joined the channel!', onJoined);
  const goTo = {
    text: 'GO TO CHANNEL',
    isOutlined: true,
    onPress: () => navigateMain('ChannelScreen', { channelId }),
  };
  return (
    <InvitationFrame
      {...look}
      name={name}
      description={description}
      error={error}
      button={isMember ? goTo : { ...join, text: localize(action) }}
      greeting="Hey, join this channel!"
      label={localize(title)}
      picture={<AvatarChannel avatar={avatar} name={name} sport={sport} />}
    />
  );
}

/**
 * Matches on through line breaks and ends at a space or a tab. The g flag makes replace take out
 * each address in the title, not just the first.
 */
const WEB_ADDRESS = /https?:\/\/(?:\S|\n)*/g;

/**
 * A pool is asked for before a squad, so a pool whose sport is 'lounge' still reads POOL. With
 * isPool false, 'lounge' gives JOIN SQUAD, and other sports get the localized texts for a league.
 */
function getLeagueTexts(isPool: boolean, sport?: string | null) {
  const kind = (isPool && 'POOL') || (sport === 'lounge' && 'SQUAD');
  if (kind) return { label: `INVITATION TO ${kind}`, join: `JOIN ${kind}`, goTo: `GO TO ${kind}` };
  const { title, action, confirmed } = KEYS.commentEmbedInvite.league;
  return { label: localize(title), join: localize(action), goTo: localize(confirmed) };
}

function LeagueInvite({ inviteData, title, ...look }: InviteProps) {
  const { league_id: leagueId = '', name = '', description, avatar, sport } = inviteData.metadata;
  // The sport may be null in the metadata, and is passed on as undefined.
  const isPool = isBracketLeague(sport ?? undefined, inviteData.metadata.season_type);
  const dispatch = useAppDispatch();
  const isMember = useAppSelector(({ league }) => league.leagues.includes(leagueId));
  const noun = isPool ? 'pool' : 'league';
  const { error, ...join } = useJoin(inviteData, `You have joined the ${noun}!`);
  const texts = getLeagueTexts(isPool, sport);

  // A squad has no league screen to open here. Its id is put in the store first and the solo
  // over-under screen is opened after it, with the same id.
  function goToLeague() {
    if (sport !== 'lounge') return openLeague(leagueId);
    dispatch(setSharedNavSelectedSquadLeagueId(leagueId));
    openSoloOverUnder({}, { leagueId });
  }

  // The default greeting is for a missing title only. A title that is nothing but an address
  // becomes an empty text, which ?? keeps, and the frame then draws no greeting.
  return (
    <InvitationFrame
      {...look}
      name={name}
      error={error}
      button={
        isMember
          ? { text: texts.goTo, isOutlined: true, onPress: goToLeague }
          : { ...join, text: texts.join }
      }
      description={sport === 'lounge' ? undefined : description}
      greeting={title?.replace(WEB_ADDRESS, '').trim() ?? `Hey, join my ${noun}!`}
      label={texts.label}
      picture={<AvatarLeague avatar={avatar} name={name} sport={sport ?? undefined} width={40} />}
    />
  );
}
