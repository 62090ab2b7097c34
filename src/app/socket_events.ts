import type { SocketEvents } from '@/core/realtime';
import { authSocketEvents } from '@/state/auth';
import { dmSocketEvents } from '@/state/dm';
import { draftSocketEvents } from '@/state/draft';
import { friendSocketEvents } from '@/state/friend';
import { leagueSocketEvents } from '@/state/league';
import { localDataSocketEvents } from '@/state/local_data';
import { readReceiptSocketEvents } from '@/state/read_receipt';
import { requestSocketEvents } from '@/state/request';
import type { TopicEvents } from './socket_channels';

/** The state modules that hear live events. */
const LISTENERS: readonly SocketEvents[] = [
  // One a line, so that additions merge.
  authSocketEvents,
  dmSocketEvents,
  friendSocketEvents,
  leagueSocketEvents,
  draftSocketEvents,
  readReceiptSocketEvents,
  localDataSocketEvents,
  requestSocketEvents,
];

export const getUserEvents = (): TopicEvents =>
  LISTENERS.flatMap(({ user = {} }) => Object.entries(user));

export const getLeagueEvents = (leagueId: string): TopicEvents =>
  LISTENERS.flatMap(
    ({ league = {}, inLeague = {} }): TopicEvents => [
      ...Object.entries(league),
      ...Object.entries(inLeague).map(
        ([event, handler]) => [event, (payload: never) => handler(leagueId, payload)] as const,
      ),
    ],
  );
