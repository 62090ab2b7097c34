import type { Operation, StoreAction } from '@/core/store';

type Effect = StoreAction | Operation<unknown>;

/**
 * What a state module does about live events, by topic and by the event's name. Each handler
 * declares the payload that it takes. Several modules may hear the same event.
 */
export interface SocketEvents {
  /** The signed-in user's own topic. */
  user?: Record<string, (payload: never) => Effect>;
  /** The user's own topic on the presence gateway. */
  presence?: Record<string, (payload: never) => Effect>;
  /** A league's topic, where the payload tells which league it is. */
  league?: Record<string, (payload: never) => Effect>;
  /** A league's topic, where only the topic tells. */
  inLeague?: Record<string, (leagueId: string, payload: never) => Effect>;
  /** The topic of a public channel that the user has joined. */
  inChannel?: Record<string, (channelId: string, payload: never) => Effect>;
}
