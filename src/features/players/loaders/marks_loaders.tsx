import { getPlayerNewsUpdated, getTrendingPlayers, NEWS_HOURS } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';

/** Draws nothing. Loads who has been in the news lately. */
export function NewsMarksLoader({ sport }: { sport: string }) {
  useLoadWhenMissing(`news marks ${sport}`, (dispatch) =>
    dispatch(getPlayerNewsUpdated(sport, NEWS_HOURS)),
  );
  return null;
}

/** Draws nothing. Loads whom many leagues add or drop. */
export function TrendMarksLoader({ sport }: { sport: string }) {
  useLoadWhenMissing(`trend marks ${sport}`, (dispatch) => dispatch(getTrendingPlayers(sport)));
  return null;
}
