import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import type { League } from '@/state/league';
import { isAuthorHidden } from '@/state/local_data';
import { isGreaterThan } from '@/utils/ids';

export type LastMessageSnapshot = Pick<
  League,
  Extract<keyof League, `last_${'message' | 'author' | 'read'}${string}`>
>;

const MOST_KEPT = 10;
const NO_MESSAGES: readonly LastMessageSnapshot[] = [];

/** A chat without messages names the league itself. */
const takeSnapshot = (league?: League): LastMessageSnapshot | undefined =>
  league?.last_message_id && league.last_message_id !== league.league_id ? league : undefined;

const keepLatest = (kept: readonly LastMessageSnapshot[], latest: LastMessageSnapshot) =>
  [...kept.filter(({ last_message_id: id }) => id !== latest.last_message_id), latest].slice(
    -MOST_KEPT,
  );

/**
 * The unread messages that came while the caller was showing, or else the last one alone; none of
 * somebody who is blocked.
 */
export function useLeagueLastMessages(leagueId: string) {
  const localData = useAppSelector((state) => state.localData);
  const latest = useAppSelector((state) => takeSnapshot(state.league.leaguesMap[leagueId]));
  const [kept, setKept] = useState({ leagueId, messages: latest ? [latest] : NO_MESSAGES });
  const held = kept.leagueId === leagueId ? kept.messages : NO_MESSAGES;
  if (latest && latest !== held.at(-1)) {
    setKept({ leagueId, messages: keepLatest(held, latest) });
  }
  const shown = held.filter(
    ({ last_author_id: author }) => !isAuthorHidden({ localData }, author ?? ''),
  );
  const unread = shown.filter(({ last_message_id: id }) => isGreaterThan(id, latest?.last_read_id));
  return {
    messages: unread.length > 0 ? unread : shown.slice(-1),
    hasUnreadMessages: unread.length > 0,
    /** Somebody has written, even if nothing of it may be shown. */
    hasMessages: !!latest,
  };
}
