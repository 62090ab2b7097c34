import { createContext, type ReactNode, use, useState } from 'react';
import type { BySport } from '@/constants/sports';

interface ScoreIndexValue {
  /** Sport → the day or week on which its tab opens. */
  deepLinkRouteKeys: BySport<string>;
  setDeepLinkRouteKey: (sport: string, key: string) => void;
  /** Sport → how often it was led to a day or week: the same one, asked for again, counts too. */
  jumpCounts: BySport<number>;
}

const Context = createContext<ScoreIndexValue>({
  deepLinkRouteKeys: {},
  setDeepLinkRouteKey: () => undefined,
  jumpCounts: {},
});

function Provider({ children }: { children: ReactNode }) {
  const [deepLinkRouteKeys, setKeys] = useState<BySport<string>>({});
  const [jumpCounts, setCounts] = useState<BySport<number>>({});
  const setDeepLinkRouteKey = (sport: string, key: string) => {
    setKeys((keys) => ({ ...keys, [sport]: key }));
    setCounts((counts) => ({ ...counts, [sport]: (counts[sport] ?? 0) + 1 }));
  };
  return (
    <Context value={{ deepLinkRouteKeys, setDeepLinkRouteKey, jumpCounts }}>{children}</Context>
  );
}

/** What the pages of the scores share: through it the first tab leads to a day or week of another. */
export const ScoreIndexScreenContext = { Provider, Context };

export const useScoreIndex = () => use(Context);
