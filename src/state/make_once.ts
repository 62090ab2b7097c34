import { type Failure, NETWORK_ERROR, watchForAbandonment } from '@/core/api';
import { logException } from '@/core/crash';
import { KEYS, localize } from '@/core/localisation';
import { ask } from '@/core/message_bus';
import { accountCache, ChunkedStorage } from '@/core/storage';
import type { Operation } from '@/core/store';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { shareRuns } from '@/utils/take_turns';

export type Made<Result> = Partial<Result> & Partial<Failure>;

interface OneTimeChange<Result, Before, Ready> {
  /** While the end of one is unknown, the next one of this name is asked about first. */
  name: string;
  /** What exactly is wanted, where the name doesn't say it: the same to another place, say. */
  details?: string;
  /** For whoever wants another: "Your $20 may still be on its way. Send another?" */
  question: string;
  /** Its attempts outlast the end of the app, and of the session. */
  costsMoney?: boolean;
  /** What tells it later from what was there already, as plain data. It is kept on the device. */
  readBefore: () => Before;
  /** Loads what the server holds. */
  reload: Operation<Promise<Partial<Failure> | undefined>>;
  /** Looks for it in the store, and gives what `make` would have given. */
  find: (before: Before) => Result | undefined;
  /** All that comes before the request. Errors end it there. */
  prepare?: () => Promise<Ready | Failure>;
  /** Its mutation is one that is `MADE_ONCE`. */
  make: (ready: Ready) => Promise<Made<NoInfer<Result>>>;
}

/** One that is under way, or of whose end nobody knows. */
interface Attempt<Before> {
  details?: string;
  question: string;
  before: Before;
  time: number;
  /** One with other details has been made since, and could be taken for it. */
  isOvertaken?: boolean;
}

/** A request that hasn't arrived by then never will. */
const LONGEST_WAY = Duration.minutes(30);

type Storage = Pick<typeof accountCache, 'getItem' | 'setItem' | 'removeItem'>;

async function readAttempt<Before>(storage: Storage, key: string) {
  try {
    const attempt: Attempt<Before> | null = JSON.parse((await storage.getItem(key)) || 'null');
    if (attempt && getServerTime() - attempt.time < LONGEST_WAY) return attempt;
  } catch (error) {
    logException(error);
  }
}

const isFailure = (ready: unknown): ready is Failure => !!(ready as Partial<Failure>)?.errors;

const run =
  <Result extends object, Before, Ready>(
    key: string,
    change: OneTimeChange<Result, Before, Ready>,
  ): Operation<Promise<Made<Result>>> =>
  async (dispatch, getState) => {
    const { details, question, reload, find, prepare, make } = change;
    const storage: Storage = change.costsMoney ? ChunkedStorage : accountCache;
    const isSessionOver = watchForAbandonment();
    const fail = (errors: string[], isLost?: boolean) => ({ errors, isLost }) as Made<Result>;

    // Then it is known that nothing has left, and the next press needs no question.
    if (getState().network.isConnected === false) return fail([NETWORK_ERROR]);
    const last = await readAttempt<Before>(storage, key);
    const isRepeated = last?.details === details;
    if (last && isRepeated && !last.isOvertaken) {
      const reloaded = await dispatch(reload);
      const made = isSessionOver() ? undefined : find(last.before);
      if (made) await storage.removeItem(key).catch(logException);
      if (made) return made;
      if (reloaded?.errors) return fail(reloaded.errors, true);
    }
    // With other details it is asked about once, even if it has arrived: the user hasn't heard of it,
    // and may want this one in its place.
    if (last && (isRepeated || !last.isOvertaken)) {
      const isWanted = await ask({ title: last.question, confirm: localize(KEYS.common.Yes) });
      if (!isWanted)
        return { ...fail([localize(KEYS.feedback.answerLost)], true), isDeclined: true };
    }
    if (isSessionOver()) return fail([NETWORK_ERROR]);

    const attempt = { details, question, before: change.readBefore(), time: getServerTime() };
    await storage.setItem(key, JSON.stringify(attempt)).catch(logException);
    const forget = async (result: Made<Result>) => {
      // Another one may have been sent since, on purpose.
      if ((await readAttempt(storage, key))?.time !== attempt.time) return;
      // Neither a refusal nor what was made with other details says anything of the one before it.
      const isLastOpen = last && (result.errors || !isRepeated);
      // A sign-out has emptied the account's storage for good.
      const mayKeep = change.costsMoney || !isSessionOver();
      if (!isLastOpen || !mayKeep) return storage.removeItem(key);
      const isOvertaken = last.isOvertaken || !result.errors;
      await storage.setItem(key, JSON.stringify({ ...last, isOvertaken }));
    };
    const end = async (result: Made<Result>) => {
      await forget(result).catch(logException);
      return result;
    };
    const ready = await prepare?.();
    if (isFailure(ready)) return end(fail(ready.errors));
    if (isSessionOver()) return end(fail([NETWORK_ERROR]));

    const result = await make(ready as Ready);
    // What a sign-out gives up on its way may have arrived all the same.
    if (result.errors && isSessionOver()) return { ...result, isLost: true };
    const made = result.isLost ? find(attempt.before) : result;
    return made ? end(made) : result;
  };

/** The server's clock is known to about a second. */
const TOLERANCE = Duration.seconds(5);

/** How a change is told that adds a record to those that `list` gives. Its result has that `name`. */
export const findNew = <
  Name extends string,
  Id extends string,
  One extends Record<Id, string | number> & { created?: number | null },
>(
  name: Name,
  id: Id,
  list: () => readonly One[],
) => ({
  readBefore: () => ({ ids: list().map((one) => one[id]), time: getServerTime() - TOLERANCE }),
  find({ ids, time }: { ids: readonly One[Id][]; time: number }) {
    // Older ones may only have been loaded since.
    const made = list().find((one) => !ids.includes(one[id]) && (one.created ?? time) >= time);
    return made && ({ [name]: made } as Record<Name, One>);
  },
});

const shared = shareRuns();

/**
 * For every change that must not be made twice. Whoever wants the same while it is under way, from
 * whatever screen, gets the answer to the first. As long as its end isn't known, it is looked for
 * on the server, and never sent again before the user has said so. What belongs to a session that is
 * over isn't sent at all.
 */
export const makeOnce =
  <Result extends object, Before, Ready = undefined>(
    change: OneTimeChange<Result, Before, Ready>,
  ): Operation<Promise<Made<Result>>> =>
  (dispatch, getState) => {
    const key = `attempt:${getState().auth.user?.user_id}:${change.name}`;
    return shared(`${key}:${change.details}`, () => dispatch(run(key, change)));
  };
