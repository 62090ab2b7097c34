/*
 * Gathers the event tables of the state modules into the flat lists that SocketChannels registers
 * on a topic. Each getter picks the tables for one kind of topic, and those that need to know
 * their league or channel get its id bound first. Nothing is merged by name: if two modules hear
 * the same event, both entries stay and both handlers run.
 */
import type { SocketEvents } from '@/core/realtime';
import { authSocketEvents } from '@/state/auth';
import { channelSocketEvents } from '@/state/channel';
import { dfsSocketEvents } from '@/state/dfs';
import { dmSocketEvents } from '@/state/dm';
import { draftSocketEvents } from '@/state/draft';
import { friendSocketEvents } from '@/state/friend';
import { iapSocketEvents } from '@/state/iap';
import { inboxSocketEvents } from '@/state/inbox';
import { leagueSocketEvents } from '@/state/league';
import { localDataSocketEvents } from '@/state/local_data';
import { presenceSocketEvents } from '@/state/presence';
import { readReceiptSocketEvents } from '@/state/read_receipt';
import { requestSocketEvents } from '@/state/request';
import { walletSocketEvents } from '@/state/wallet';
import type { TopicEvents } from './socket_channels';

/** The state modules that hear live events. */
const LISTENERS: readonly SocketEvents[] = [
  // One a line, so that additions merge.
  authSocketEvents,
  channelSocketEvents,
  dfsSocketEvents,
  dmSocketEvents,
  friendSocketEvents,
  inboxSocketEvents,
  iapSocketEvents,
  leagueSocketEvents,
  draftSocketEvents,
  readReceiptSocketEvents,
  localDataSocketEvents,
  presenceSocketEvents,
  requestSocketEvents,
  walletSocketEvents,
];

export const getUserEvents = (): TopicEvents =>
  LISTENERS.flatMap(({ user = {} }) => Object.entries(user));

export const getPresenceEvents = (): TopicEvents =>
  LISTENERS.flatMap(({ presence = {} }) => Object.entries(presence));

/**
 * Fits a handler of (id, payload) to the one argument that a topic passes: with the id "7",
 * [event, handler] becomes [event, (payload) => handler("7", payload)]. A module without such a
 * table adds nothing.
 */
const withId = (id: string, table: SocketEvents['inLeague'] = {}): TopicEvents =>
  Object.entries(table).map(([event, handler]) => [event, (payload) => handler(id, payload)]);

export const getLeagueEvents = (leagueId: string): TopicEvents =>
  LISTENERS.flatMap(({ league = {}, inLeague }) => [
    ...Object.entries(league),
    ...withId(leagueId, inLeague),
  ]);

export const getChannelEvents = (channelId: string): TopicEvents =>
  LISTENERS.flatMap(({ inChannel }) => withId(channelId, inChannel));
