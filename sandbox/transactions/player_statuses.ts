import { isDeepStrictEqual } from 'node:util';
import { getPickHolder, parsePickKey } from '@/rules/league';
import { Refusal, type Resolver, refuseIf, type World } from '../domain';
import type { LeaguePlayerStatus, LeagueState } from '../leagues/types';
import { findPlayer } from '../sport/sports';
import { byCommissioner, byMember, type Call, findOwnTeam } from './records';

/** The team that has a player, or the pick with that key. */
export function teamHolding({ rosters, draftPicks }: LeagueState, id: string) {
  const pick = parsePickKey(id);
  if (pick) return rosters.get(getPickHolder(draftPicks, pick));
  return [...rosters.values()].find(({ players }) => players.includes(id));
}

export const statusOf = ({ league, players }: LeagueState, id: string): LeaguePlayerStatus =>
  players.find(({ player_id }) => player_id === id) ?? {
    league_id: league.league_id,
    player_id: id,
    settings: {},
    metadata: {},
  };

type StatusChange = (held: LeaguePlayerStatus) => Partial<LeaguePlayerStatus>;

/** The league hears of it, if it makes a difference. */
export function changeStatus(world: World, state: LeagueState, id: string, change: StatusChange) {
  const held = statusOf(state, id);
  const status = { ...held, ...change(held) };
  if (isDeepStrictEqual(status, held)) return held;
  state.players = [...state.players.filter((other) => other !== held), status];
  world.publish(`league:${status.league_id}`, 'league_player_updated', status);
  world.tell('player_status_changed', { state, status, before: held });
  return status;
}

/** In Lock-In, a game that began before a player came into the lineup can't be locked. */
export function noteNewStarters(
  world: World,
  { state, playerIds }: { state: LeagueState; playerIds: string[] },
) {
  if (!state.league.settings.game_mode) return;
  for (const id of playerIds) {
    changeStatus(world, state, id, ({ settings }) => ({
      settings: { ...settings, last_substituted_as_starter: world.now() },
    }));
  }
}

interface Marking {
  player_id: string;
  note?: string;
}

/** Checks who asks, and gives the change to make. */
const mark =
  (decide: (call: Call, args: Marking) => StatusChange) => (call: Call, args: Marking) => {
    const { world, state } = call;
    if (!teamHolding(state, args.player_id) && !findPlayer(world, args.player_id)) {
      throw new Refusal('There is no such player.', 'not_found');
    }
    return changeStatus(world, state, args.player_id, decide(call, args));
  };

const setOnBlock = (isOn: boolean) =>
  mark((call, { player_id: id }) => {
    const { roster_id: rosterId } = findOwnTeam(call, [
      teamHolding(call.state, id)?.roster_id ?? 0,
    ]);
    refuseIf(isOn && call.state.league.settings.disable_trades > 0 && 'This league has no trades.');
    return ({ settings: { otb: _otb, ...settings } }) => ({
      settings: isOn ? { ...settings, otb: rosterId } : settings,
    });
  });

const setLiked = (isLiked: boolean) =>
  mark((call) => {
    const own = `${findOwnTeam(call).roster_id}`;
    return ({ metadata }) => {
      const others = (metadata.likes ?? '').split(',').filter((id) => id && id !== own);
      return { metadata: { ...metadata, likes: (isLiked ? [...others, own] : others).join(',') } };
    };
  });

const setNote = mark((_call, { note }) => ({ metadata: { note: _old, ...metadata } }) => ({
  metadata: note?.trim() ? { ...metadata, note: note.trim() } : metadata,
}));

export const statusMutations: Record<string, Resolver> = {
  add_league_player_trade_block: byMember(setOnBlock(true)),
  remove_league_player_trade_block: byMember(setOnBlock(false)),
  like_league_player: byMember(setLiked(true)),
  unlike_league_player: byMember(setLiked(false)),
  add_league_player_note: byCommissioner(setNote),
  remove_league_player_note: byCommissioner(setNote),
};
