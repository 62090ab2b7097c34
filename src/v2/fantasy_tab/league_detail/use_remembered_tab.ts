import { useEffect, useState } from 'react';
import { accountCache } from '@/core/storage';

const STORAGE_KEY = 'leagueTab';

interface Remembered {
  leagueId: string;
  tab: string;
}

/**
 * The tab that was last open in the league that was last open, also after a restart: `undefined`
 * for the moment of reading it, `null` when there is none.
 */
export function useRememberedTab(leagueId: string) {
  const [tab, setTab] = useState<string | null>();

  useEffect(() => {
    accountCache
      .getItem(STORAGE_KEY)
      .then((text) => {
        const remembered: Remembered | null = text && JSON.parse(text);
        return remembered?.leagueId === leagueId ? remembered.tab : null;
      })
      .catch(() => null)
      .then(setTab);
  }, [leagueId]);

  const select = (next: string) => {
    setTab(next);
    const remembered: Remembered = { leagueId, tab: next };
    accountCache.setItem(STORAGE_KEY, JSON.stringify(remembered));
  };

  return [tab, select] as const;
}
