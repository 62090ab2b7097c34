import type { Operation } from '@/core/store';
import { getStatKey } from './keys';
import type { PlayerStatLine } from './types';

/** For each load that is under way, the lines heard live since it began, by their keys. */
const loads = new Set<Map<string, PlayerStatLine>>();

export function noteLiveLine(line: PlayerStatLine): void {
  for (const heard of loads) heard.set(getStatKey(line, 'stat'), line);
}

type Update = (answer: PlayerStatLine[]) => PlayerStatLine[];

/**
 * A live line can overtake an answer that the server gave before it. `update` puts what was heard
 * since the load began in the place of the answer's lines. `keepingLiveChanges` would change the
 * store once more for each: too much while games run.
 */
export const keepingLiveLines =
  <Result>(load: (update: Update) => Operation<Promise<Result>>): Operation<Promise<Result>> =>
  async (dispatch, getState) => {
    const heard = new Map<string, PlayerStatLine>();
    const update: Update = (answer) =>
      heard.size === 0
        ? answer
        : answer.map((line) => {
            const live = heard.get(getStatKey(line, 'stat'));
            return live ? { ...line, ...live } : line;
          });
    loads.add(heard);
    try {
      return await load(update)(dispatch, getState);
    } finally {
      loads.delete(heard);
    }
  };
