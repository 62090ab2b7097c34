import { type Answered, type Failure, sendQuery } from '@/core/api';
import type { Operation } from '@/core/store';
import { watchSession } from '@/state/session';
import { generateMap } from '@/utils/lists';
import { takeTurns } from '@/utils/take_turns';
import { dropCopy, type Part, readCopy, STAMP_NAMES, writeCopy } from './copies';
import { localDataFields } from './requests';
import type { LocalDataParts } from './types';

const PARTS = Object.keys(STAMP_NAMES) as Part[];

// A slow answer or an old copy must not undo what came after it.
const turns = takeTurns();
const inTurn = <Result>(task: () => Promise<Result>) => turns('local_data', task);

async function fetchParts(parts: Part[], userId: string): Promise<Answered<LocalDataParts>> {
  const all = localDataFields(userId);
  const asked = Object.fromEntries(parts.map((part) => [part, all[part]])) as typeof all;
  const { data, errors } = await sendQuery('sync_local_data', asked);
  if (errors || !data) return { errors: errors ?? [] };
  const { blockedUsers, blockers, preferences, bans, token } = data;
  return {
    data: {
      blockedUsers: blockedUsers && generateMap(blockedUsers.map((user) => user.blocked_user_id)),
      blockers: blockers && generateMap(blockers.map((user) => user.user_id)),
      preferences,
      bans,
      token: token?.token,
    },
  };
}

type Sync = Operation<Promise<Failure | undefined>>;

const sync =
  (doubtedPart?: Part): Sync =>
  (dispatch, getState) => {
    const session = watchSession(getState);
    return inTurn(async () => {
      const copies = await Promise.all(PARTS.map(readCopy));
      if (!session.userId || session.isOver()) return undefined;

      const stamps = getState().auth.user?.data_updated;
      const getStamp = (part: Part) => stamps?.[STAMP_NAMES[part]] ?? 0;
      const fresh = PARTS.flatMap((part, index) => {
        const copy = copies[index];
        const isFresh = copy && copy.updated >= getStamp(part) && part !== doubtedPart;
        return isFresh ? [[part, copy.data] as const] : [];
      });
      const copied = Object.fromEntries(fresh);
      if (fresh.length > 0) dispatch({ type: 'sync_local/LOCAL_UP_TO_DATE', ...copied });

      const stale = PARTS.filter((part) => !(part in copied));
      if (stale.length === 0) return undefined;
      const { data, errors = [] } = await fetchParts(stale, session.userId);
      if (session.isOver()) return { errors };
      if (!data) return dispatch({ type: 'sync_local/SYNC_LOCAL_DATA_FROM_SERVER_ERRORS', errors });

      dispatch({ type: 'sync_local/SYNC_LOCAL_DATA_FROM_SERVER_COMPLETE', ...data });
      const answered = stale.filter((part) => data[part]);
      await Promise.all(
        answered.map((part) => writeCopy(part, { data: data[part], updated: getStamp(part) })),
      );
      return undefined;
    });
  };

/** Takes the user's lists from the device's copies, and asks for those that have changed since. */
export const syncLocalData = () => sync();

/** A sync that asks for this part in any case. */
export const reloadOwnList = (part: Part) => sync(part);

/**
 * Sends a change of one of the lists. Its copy goes: should the server's new stamp not get here,
 * the next sync would put the old list back.
 */
export const changeOwnList = <Answer>(part: Part, send: () => Promise<Answer>) =>
  inTurn(async () => {
    const [answer] = await Promise.all([send(), dropCopy(part)]);
    return answer;
  });

export const onDataUpdatedReceived =
  (dataUpdated: Record<string, number>): Sync =>
  (dispatch) => {
    dispatch({ type: 'sync_local/ON_DATA_UPDATED_RECEIVED', dataUpdated });
    return dispatch(syncLocalData());
  };
