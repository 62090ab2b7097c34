/*
 * Turns a request into all that a card needs to draw it: texts, colours, icon, picture and
 * sometimes a place to open. getRequestLook picks a describing function from a table by the kind
 * of the request and calls it with the theme. People, leagues and lobbies each have their own such
 * function, some of them made by a factory that takes the fixed words first. No hooks are used, so
 * a look can also be worked out behind a condition.
 */
import type { ReactNode } from 'react';
import { navigateMain } from '@/navigation';
import { generateLeagueDescription } from '@/rules/league';
import { parseGameInfo } from '@/rules/matchmaking';
import type { DmUser } from '@/state/dm';
import type { League } from '@/state/league';
import type { FriendRequest, RequestKind } from '@/state/request';
import { Avatar, AvatarLeague, AvatarPair } from '@/ui/avatars';
import type { IconName } from '@/ui/icons';
import type { Theme } from '@/ui/theme';

const AVATAR_WIDTH = 32;

/** What tells one kind of request from another. */
export interface RequestLook {
  /** Over all cards of the kind. */
  heading: string;
  title: string;
  icon?: IconName;
  accent: string;
  /** Behind the picture and the texts. */
  band: string;
  acceptColor: string;
  /** Where the request is looked at before it is accepted, in place of accepting it here. */
  open?: () => void;
  /** The requester is the first text, so the title need not name them. */
  isPersonal?: boolean;
  picture: ReactNode;
  /**
   * The first may be null and the second missing or empty, so whoever draws them has to allow for
   * that.
   */
  texts: [first: string | null, second?: string];
}

/**
 * Only fromGroup reads userId, to leave the user out of the members. Without it nobody is filtered
 * out, and the user's own name is listed too.
 */
type Describe = (request: FriendRequest, theme: Theme, userId?: string) => RequestLook;

/**
 * A sport without an entry gets no icon and no lobby text, and lcs has an icon only. The lookups
 * use optional chaining for this reason.
 */
const SPORTS: Partial<Record<string, { icon: IconName; lobby?: string }>> = {
  nfl: { icon: 'american-football', lobby: 'NFL League' },
  nba: { icon: 'basketball', lobby: 'NBA League' },
  cbb: { icon: 'git-network', lobby: 'Bracket Rally Pool' },
  lol: { icon: 'game-controller', lobby: 'LoL League' },
  lcs: { icon: 'game-controller' },
  lounge: { icon: 'people', lobby: 'Squad' },
};

/** The people of the conversation that the user is asked into. */
export const getOtherMembers = ({ type_metadata: members }: FriendRequest, userId?: string) =>
  Array.isArray(members) ? (members as DmUser[]).filter((user) => user.user_id !== userId) : [];

/**
 * Takes the words that are the same for the whole kind and returns the function that adds the
 * requester's name and picture.
 */
const fromPerson =
  (heading: string, title: string, icon: IconName, phrase: string): Describe =>
  ({ requester_avatar: avatar, requester_display_name: name }, theme) => ({
    heading,
    title,
    icon,
    accent: theme.aqua,
    band: theme.gray300,
    acceptColor: theme.aqua,
    isPersonal: true,
    picture: <Avatar avatar={avatar} displayName={name} useGradient width={AVATAR_WIDTH} />,
    texts: [name, phrase],
  });

/**
 * Starts from the personal look and replaces the picture and the texts, so the spread has to come
 * first. isPersonal stays true, as the first text still names people.
 */
const fromGroup: Describe = (request, theme, userId) => {
  const phrase = 'sent a group message request';
  const others = getOtherMembers(request, userId);
  return {
    ...fromPerson('Groups', 'Group DM Request', 'chatbubble', phrase)(request, theme),
    picture: <AvatarPair users={others} width={AVATAR_WIDTH} />,
    texts: [others.map((user) => user.display_name).join(', '), phrase],
  };
};

/**
 * The part that leagues and lobbies share. The sport's colour serves as both accent and band here,
 * whereas requests from people have a gray band.
 */
function ofSport(theme: Theme, { sport = '', name, avatar }: Partial<League>) {
  const accent = theme.getColorForSport(sport);
  return {
    icon: SPORTS[sport]?.icon,
    accent,
    band: accent,
    picture: <AvatarLeague sport={sport} name={name} avatar={avatar} width={AVATAR_WIDTH} />,
  };
}

const intoLeague =
  (heading: string, title: string): Describe =>
  (request, theme) => {
    // The metadata may be missing. The empty object then leads to a look without a description,
    // and the heading stays the one given.
    const league: Partial<League> = request.type_metadata ?? {};
    const look = ofSport(theme, league);
    const isSquad = league.sport === 'lounge';
    // Only a league that came with its settings is described, because the cast below hides from
    // the compiler that it may be partial. Squads get an empty text.
    const isDescribed = !isSquad && !!league.settings;
    return {
      ...look,
      heading: isSquad ? 'Squads' : heading,
      title,
      acceptColor: isSquad ? look.accent : theme.mint,
      texts: [request.type_name, isDescribed ? generateLeagueDescription(league as League) : ''],
    };
  };

const intoLobby: Describe = (request, theme) => {
  const { type_name: name, type_id: leagueId } = request;
  const lobby = (request.type_metadata ?? {}) as Partial<Record<string, string>>;
  const { sport, season, seasonType } = parseGameInfo(lobby.game, lobby.game_bucket);
  // The lobby's own id comes first, and the request's type_id steps in when the metadata has none.
  // Both destinations below receive this id.
  const openLobbyId = lobby.lobby_id ?? leagueId;
  return {
    ...ofSport(theme, { sport, name: name ?? '', avatar: lobby.lobby_display_icon }),
    heading: 'Matchmaking',
    title: 'Matchmaking Request',
    acceptColor: theme.mint,
    // It navigates only when it is called, not while the look is being made. An invite leads to
    // the lobby screen with sport and season, and a matchmaking_request to the recruit screen with
    // the id alone.
    open: () =>
      request.request_type === 'matchmaking_invite'
        ? navigateMain('MatchmakingLobbyScreen', { sport, season, seasonType, openLobbyId })
        : navigateMain('MatchmakingLeagueRecruitScreen', { leagueId: openLobbyId }),
    texts: [name, SPORTS[sport]?.lobby],
  };
};

const LOOKS: Partial<Record<RequestKind, Describe>> = {
  league: intoLeague('Leagues', 'Invite From'),
  co_owner: intoLeague('Teams', 'Co-Owner Request'),
  friend: fromPerson('Friends', 'Friend Request', 'person-add', 'sent a friend request'),
  dm_single: fromPerson('Messages', 'DM Request', 'chatbubble', 'sent a message request'),
  dm_group: fromGroup,
  matchmaking_invite: intoLobby,
  matchmaking_request: intoLobby,
};

/**
 * The result is undefined for a kind that LOOKS does not list, so callers must test it before use,
 * as the preview card does by drawing nothing.
 */
export const getRequestLook = (request: FriendRequest, theme: Theme, userId?: string) =>
  LOOKS[request.request_type]?.(request, theme, userId);
