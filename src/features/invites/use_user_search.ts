import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/core/store';
import { type FoundUser, queryChannelUsers, queryUsers } from '@/state/user';

const NOBODY: readonly FoundUser[] = [];

/**
 * The users whose names begin with the text, asked for after each pause in typing. Only the latest
 * text's answer counts, and a failure keeps what was found before. With a channel, its members only.
 */
export function useUserSearch(text: string, pause: number, channelId?: string) {
  const dispatch = useAppDispatch();
  const [found, setFound] = useState({ text: '', users: NOBODY });
  if (!text && found.text) setFound({ text, users: NOBODY });

  useEffect(() => {
    if (!text) return;
    let isLatest = true;
    const timer = setTimeout(async () => {
      const outcome = channelId
        ? await dispatch(queryChannelUsers(channelId, text))
        : await dispatch(queryUsers(text));
      if (isLatest)
        setFound(({ users }) => ({ text, users: outcome.errors ? users : outcome.users }));
    }, pause);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [dispatch, text, pause, channelId]);

  return { users: found.users, isSearching: found.text !== text };
}
