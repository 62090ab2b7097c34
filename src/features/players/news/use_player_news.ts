/*
 * Supplies the test for items worth showing and a hook that reads a player's news from the store
 * while asking for newer ones.
 */
import { useAppSelector } from '@/core/store';
import { getPlayerNews, type PlayerNews } from '@/state/player';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';

const LIMIT = 5;

export const hasSomethingToSay = (item: PlayerNews | null | undefined): item is PlayerNews =>
  Boolean(item?.metadata?.title || item?.metadata?.description);

/** A player's latest news: what is held at once, and the newest when it has come. */
export function usePlayerNews(sport: string, playerId: string, since?: number) {
  const held = useAppSelector(({ player }) => player.playerNews[sport]?.[playerId]);
  // Views of the same player build the same key and so share a request; a new value from
  // useReturns makes a new key.
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `news ${sport} ${playerId} ${useReturns()}`,
    (dispatch) => dispatch(getPlayerNews(sport, playerId, LIMIT)),
  );
  // The cap comes before the date: of seven usable items the first five are kept, and the old ones
  // among those then go.
  const news = (held ?? [])
    .filter(hasSomethingToSay)
    .slice(0, LIMIT)
    .filter(({ published }) => !since || published > since);
  const hasNone = news.length === 0;
  return { news, loading: loading && hasNone, hasFailed: hasFailed && hasNone, retry };
}
