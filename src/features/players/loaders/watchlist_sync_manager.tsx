import { useAppSelector } from '@/core/store';
import { getWatchedPlayers } from '@/state/draft';
import { setWatchlistSyncTimestamp } from '@/state/watchlist';
import { useLoadWhenMissing } from '@/ui/hooks';

/** Draws nothing. Fetches a sport's watch list whenever the server has stamped it as changed. */
export function WatchlistSyncManager({ sport = 'nfl' }: { sport?: string }) {
  const changedAt = useAppSelector(({ auth }) => auth.user?.data_updated?.watchlist);
  const syncedAt = useAppSelector(({ watchlist }) => watchlist.watchlistSyncTimestamp[sport]);
  useLoadWhenMissing(
    `watch list ${sport} ${changedAt}`,
    async (dispatch) => {
      const { errors } = await dispatch(getWatchedPlayers(sport));
      // The server's own stamp: by a device's clock that runs ahead, the next change would look old.
      const timestamp = changedAt ?? 0;
      if (!errors) dispatch(setWatchlistSyncTimestamp({ sport, timestamp }));
    },
    !syncedAt || !changedAt || changedAt > syncedAt,
  );
  return null;
}
