import { useEffect, useRef, useState } from 'react';
import { mainSocket, presenceSocket } from '@/core/realtime';
import { type Operation, useAppDispatch, useAppSelector } from '@/core/store';
import { reloadAccount } from '@/state/auth';
import { deliverChannelBatches } from '@/state/channel';
import { watchSession } from '@/state/session';
import { useAppState, useDidUpdateEffect, useSyncedRef } from '@/ui/hooks';
import { catchUpOnAccount } from './catch_up';
import { connection } from './connection';
import { SocketChannels } from './socket_channels';
import {
  getChannelEvents,
  getLeagueEvents,
  getPresenceEvents,
  getUserEvents,
} from './socket_events';
import { useIsOnline } from './use_is_online';

/** A connection is refused for good once the token has run out. Only a request renews that. */
const renewAfterBreak = (): Operation<Promise<void>> => async (dispatch, getState) => {
  const session = watchSession(getState);
  await connection.suspect();
  if (!session.isOver()) dispatch(reloadAccount());
};

/**
 * Follows the user's own topic and those of all leagues and channels, also of later ones. `refresh`
 * loads the start-up data anew, for what a break has left unheard.
 */
export function useAccountTopics(isEnabled: boolean, refresh: () => void): void {
  'use no memo'; // Nothing is drawn from it, and the channels take their listeners as they are made.
  const dispatch = useAppDispatch();
  const latestRefreshRef = useSyncedRef(refresh);
  const [channels] = useState(
    () =>
      new SocketChannels(dispatch, {
        onInterrupted: () => dispatch(renewAfterBreak()),
        onResumed: () => {
          latestRefreshRef.current();
          dispatch(catchUpOnAccount());
        },
      }),
  );
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const leagueIds = useAppSelector((state) => state.league.sortedActiveLeagues);
  const channelIds = useAppSelector((state) => state.channel.channels);

  useEffect(() => {
    if (!isEnabled || !userId) return;
    const ownTopic = `user:${userId}`;
    const ownPresence = `presence_presence:${userId}`;
    channels.follow({
      main: {
        [ownTopic]: getUserEvents(),
        ...Object.fromEntries(leagueIds.map((id) => [`league:${id}`, getLeagueEvents(id)])),
        ...Object.fromEntries(channelIds.map((id) => [`channel:${id}`, getChannelEvents(id)])),
      },
      presence: {
        [ownPresence]: getPresenceEvents(),
        ...Object.fromEntries(leagueIds.map((id) => [`presence_league:${id}`, []])),
      },
    });
  }, [channels, isEnabled, userId, leagueIds, channelIds]);

  useEffect(() => dispatch(deliverChannelBatches()), [dispatch]);

  const isOnline = useIsOnline();
  const lostAt = useRef(0);
  useDidUpdateEffect(() => {
    if (!isOnline) lostAt.current = Date.now();
    else for (const socket of [mainSocket, presenceSocket]) socket.reconnect(lostAt.current);
  }, [isOnline]);

  const isInFront = useAppState() !== 'background';
  // Who leaves his home's Wi-Fi is online all the time, but his connections stay behind.
  const networkType = useAppSelector((state) => state.network.connectionType);
  useDidUpdateEffect(() => {
    if (!isInFront) return;
    for (const socket of [mainSocket, presenceSocket]) socket.check();
  }, [isInFront, networkType]);

  useEffect(() => () => channels.leaveAll(), [channels]);
}
