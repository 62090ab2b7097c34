import { markUpdated } from '../accounts/own_record';
import { type Context, type Resolver, refuseIf, requireUser } from '../domain';
import { seasonOf } from '../sport/sports';
import { announce, byParticipant, byViewer } from './state';
import type { Call } from './types';

type Watch = { sport: string; player_id: string };

const pushSettingsOf = ({ state, person }: Call) => ({
  draft_id: state.draft.draft_id,
  ...(state.pushSettings.get(person.user_id) ?? { allow_pn: true, mention_pn: true }),
});

const watchlistKey = (context: Context, sport: string) =>
  `${requireUser(context).user_id}:${sport}`;

const watchlistOf = (context: Context, sport: string) =>
  context.world.watchedPlayers.get(watchlistKey(context, sport)) ?? [];

function setWatchlist(context: Context, sport: string, playerIds: string[]) {
  context.world.watchedPlayers.set(watchlistKey(context, sport), [...new Set(playerIds)]);
  markUpdated(context.world, requireUser(context), 'watchlist');
  return true;
}

const switchAutopick = (change: 'add' | 'delete') =>
  byParticipant(({ world, state, person }) => {
    state.autopickers[change](person.user_id);
    announce(world, state, 'autopickers_updated', { user_ids: [...state.autopickers] });
    return true;
  });

export const choiceQueries: Record<string, Resolver> = {
  draft_autopickers: byViewer(({ state }) => [...state.autopickers]),
  draft_queue: byViewer(({ state, person }) => state.queues.get(person.user_id) ?? []),
  get_user_draft_settings: byViewer(pushSettingsOf),
  watched_players: (_parent, { sport }, context) =>
    watchlistOf(context, sport).map((player_id) => ({ player_id })),
};

export const choiceMutations: Record<string, Resolver> = {
  put_user_on_autopick: switchAutopick('add'),
  remove_user_from_autopick: switchAutopick('delete'),

  update_draft_queue: byParticipant<{ player_ids?: string[] }>(({ world, state, person }, args) => {
    const player_ids = [...new Set(args.player_ids)];
    state.queues.set(person.user_id, player_ids);
    const { draft_id } = state.draft;
    world.publish(`user:${person.user_id}`, 'draft_queue_updated', { draft_id, player_ids });
    return player_ids;
  }),

  update_user_draft_settings: byParticipant<{ allow_pn: boolean; mention_pn: boolean }>(
    (call, { allow_pn, mention_pn }) => {
      call.state.pushSettings.set(call.person.user_id, { allow_pn, mention_pn });
      return pushSettingsOf(call);
    },
  ),

  watch_player(_parent, { sport, player_id }: Watch, context) {
    const isKnown = seasonOf(context.world, { sport })?.players.has(player_id);
    refuseIf(!isKnown && 'There is no such player.', 'not_found');
    setWatchlist(context, sport, [player_id, ...watchlistOf(context, sport)]);
    return { player_id };
  },

  unwatch_player: (_parent, { sport, player_id }: Watch, context) =>
    setWatchlist(
      context,
      sport,
      watchlistOf(context, sport).filter((id) => id !== player_id),
    ),

  unwatch_all_players: (_parent, { sport }, context) => setWatchlist(context, sport, []),
};
