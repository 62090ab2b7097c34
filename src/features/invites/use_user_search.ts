import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/core/store';
import { type FoundUser, queryChannelUsers, queryUsers } from '@/state/user';

interface Found {
  text: string;
  users: readonly FoundUser[];
  hasFailed?: boolean;
}

const UNSOUGHT: Found = { text: '', users: [] };

/**
 * The users whose names begin with the text, asked for after each pause in typing. Only the latest
 * text's answer counts, and a failure keeps what was found before. With a channel, its members only.
 */
export function useUserSearch(text: string, pause: number, channelId?: string) {
  const dispatch = useAppDispatch();
  const [found, setFound] = useState<Found>(UNSOUGHT);
  if (!text && found.text) setFound(UNSOUGHT);
  const isSearching = found.text !== text;

  useEffect(() => {
    if (!isSearching || !text) return;
    let isLatest = true;
    const timer = setTimeout(async () => {
      const outcome = channelId
        ? await dispatch(queryChannelUsers(channelId, text))
        : await dispatch(queryUsers(text));
      if (!isLatest) return;
      setFound(({ users }) =>
        outcome.errors ? { text, users, hasFailed: true } : { text, users: outcome.users },
      );
    }, pause);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [dispatch, text, pause, channelId, isSearching]);

  // Only after a failure.
  const retry = found.hasFailed ? () => setFound({ text: '', users: found.users }) : undefined;
  return { users: found.users, isSearching, retry };
}
