import config from '@/core/config';
import { RealtimeClient } from './realtime_client';

export { type RealtimeClient, type SocketChannel, setRealtimeToken } from './realtime_client';
export type { SocketEvents } from './socket_events';

/** The account, the leagues, the public channels, the drafts and the live scores. */
export const mainSocket = new RealtimeClient(() => config.app.socket_url);

/** Who is online. */
export const presenceSocket = new RealtimeClient(() => config.app.presence_socket_url);
