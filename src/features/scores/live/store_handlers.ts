import type { Play, PlayerStatLine } from '@/core/services';
import type { AppDispatch, Operation } from '@/core/store';
import {
  onNewPlayReceived,
  onPlayUpdatedReceived,
  onScoreUpdated,
  onStatUpdatedReceived,
} from '@/state/score';
import type { ScoreHandlers } from './score_channel';

/** Screens that lie over one another all hear the same record. The store takes it once. */
const taken = new WeakSet<object>();

type Week = [season: string, week: number, seasonType: string];

const getOwnWeek = ({ season, week, season_type }: Play | PlayerStatLine): Week => [
  season,
  Number(week),
  season_type,
];

/** Passes a sport's events to the store, each under the week that its record names. */
export function createStoreHandlers(
  dispatch: AppDispatch,
  sport: string,
  getWeek = getOwnWeek,
): ScoreHandlers {
  const take = (record: object, operation: Operation<void>) => {
    if (taken.has(record)) return;
    taken.add(record);
    dispatch(operation);
  };
  return {
    onScore: (score) => take(score, onScoreUpdated(sport, score)),
    onNewPlay: (play) => take(play, onNewPlayReceived(play, sport, ...getWeek(play))),
    onUpdatedPlay: (play) => take(play, onPlayUpdatedReceived(play)),
    onStat: (line) => take(line, onStatUpdatedReceived(line, sport, ...getWeek(line))),
  };
}
