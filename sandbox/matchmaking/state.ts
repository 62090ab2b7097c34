/*
 * Stores the lobbies in which leagues look for members and the preferences with which people look
 * for leagues, and matches the two. Both savers merge changes over what is held and put a new
 * object into the world's map, so an object fetched earlier goes stale. A lobby holds just its own
 * settings; name, tags and room are read from the league when they are asked for.
 */
import {
  getGameKey,
  MATCHMAKING_JOIN_TYPE,
  type MatchmakingGame,
  type MatchmakingTags,
  nameGame,
} from '@/rules/matchmaking';
import { requirePerson } from '../accounts/people';
import { Refusal, type World } from '../domain';
import { hasRoom } from '../leagues/invitations';
import { findLeague } from '../leagues/state';
import { tagsOf } from './tags';

/** What a commissioner chooses; the rest of a lobby is read off its league. */
export interface Lobby {
  lobby_id: string;
  is_open: boolean;
  join_type: number;
  commitment: number | null;
  message: string;
  custom_tags: string[];
  created: number;
}

/** A wish that is missing or empty admits everything. */
export interface Wishes extends Partial<MatchmakingGame> {
  commitment_low?: number | null;
  commitment_high?: number | null;
  tags?: MatchmakingTags;
  custom_tags?: string[];
}

/**
 * The game's fields are required here, unlike in `Wishes`, because the storage key is computed
 * from them.
 */
export type Preferences = Wishes &
  MatchmakingGame & { user_id: string; is_open: boolean; message: string };

declare module '../domain' {
  interface WorldRecords {
    /** By league id. */
    lobbies: Map<string, Lobby>;
    /** By user id, "_" and game key. */
    matchmakingPreferences: Map<string, Preferences>;
  }
}

export function saveLobby(world: World, leagueId: string, changes: Partial<Lobby>): Lobby {
  // Later spreads win: defaults, then the held lobby, then the changes. So `created` keeps the
  // time of the first save unless the changes carry one, and a key given as undefined overwrites
  // what was held.
  const lobby: Lobby = {
    lobby_id: leagueId,
    is_open: false,
    join_type: MATCHMAKING_JOIN_TYPE.REQUEST,
    commitment: null,
    message: '',
    custom_tags: [],
    created: world.now(),
    ...world.lobbies.get(leagueId),
    ...changes,
  };
  world.lobbies.set(leagueId, lobby);
  return lobby;
}

export function lobbyRecord(world: World, lobby: Lobby) {
  const { league, members } = findLeague(world, lobby.lobby_id);
  return {
    ...lobby,
    ...nameGame(league),
    title: league.name,
    display_icon: league.avatar,
    tags: tagsOf(world, league),
    current_players: members.size,
    max_players: league.settings.num_teams,
    owner_id: [...members.values()].find((member) => member.is_owner)?.user_id,
  };
}

/**
 * A lobby whose league is not in the world's map takes nobody.
 */
export function takesMembers(world: World, { lobby_id, is_open }: Lobby): boolean {
  const state = world.leagues.get(lobby_id);
  return is_open && state !== undefined && hasRoom(state);
}

export function findOpenLobby(world: World, lobbyId: string): Lobby {
  const lobby = world.lobbies.get(lobbyId);
  // Missing, closed and full lobbies get the same refusal, so a caller can't tell them apart.
  if (!lobby || !takesMembers(world, lobby)) {
    throw new Refusal('This league is not looking for members.', 'not_found');
  }
  return lobby;
}

export function fits(world: World, lobby: Lobby, wishes: Wishes): boolean {
  const { league } = findLeague(world, lobby.lobby_id);
  const dues = lobby.commitment ?? 0;
  const overlaps = (wanted: readonly string[] = [], offered: string[]) =>
    wanted.length === 0 || offered.some((value) => wanted.includes(value));
  // With the wishes laid over the league, a game field that they leave out matches by itself.
  // Unset dues count as 0: such a lobby fails a `commitment_low` of 10 but passes a
  // `commitment_high` of 50. Wished tags need one common value per group, and a lobby without
  // custom tags passes whatever custom tags are wished for.
  return (
    getGameKey({ ...league, ...wishes }) === getGameKey(league) &&
    dues >= (wishes.commitment_low ?? 0) &&
    dues <= (wishes.commitment_high ?? Infinity) &&
    Object.entries(tagsOf(world, league)).every(([group, values]) =>
      overlaps(wishes.tags?.[group], values),
    ) &&
    (lobby.custom_tags.length === 0 || overlaps(wishes.custom_tags, lobby.custom_tags))
  );
}

const preferencesKey = (userId: string, game: MatchmakingGame) => `${userId}_${getGameKey(game)}`;

export const findPreferences = (world: World, userId: string, game: MatchmakingGame) =>
  world.matchmakingPreferences.get(preferencesKey(userId, game));

export function savePreferences(
  world: World,
  userId: string,
  changes: Partial<Preferences> & MatchmakingGame,
) {
  // Looked up by the game in `changes`, so a save for another game starts a fresh record and
  // leaves the first in place.
  const held = findPreferences(world, userId, changes);
  const preferences = { user_id: userId, is_open: false, message: '', ...held, ...changes };
  world.matchmakingPreferences.set(preferencesKey(userId, changes), preferences);
  return preferences;
}

export function preferencesRecord(world: World, preferences: Preferences) {
  const { display_name, avatar } = requirePerson(world, preferences.user_id);
  const username = display_name.toLowerCase();
  return {
    ...preferences,
    ...nameGame(preferences),
    player_count: [],
    username,
    display_name,
    avatar,
  };
}
