import { type Failure, NETWORK_ERROR, sendingOnce, watchForAbandonment } from '@/core/api';
import { KEYS, localize } from '@/core/localisation';
import { ask } from '@/core/message_bus';
import { ACCOUNT_PREFIX } from '@/core/storage';
import type { Operation, RootState } from '@/core/store';
import { takeTurnOnDevice } from '@/platform/other_pages';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { shareRuns } from '@/utils/take_turns';
import { type Attempt, openAttempts } from './open_attempts';

export type Made<Result> = Partial<Result> & Partial<Failure>;

interface OneTimeChange<Name extends string, One, Ready> {
  /** While the end of one is unknown, the next one of this name is asked about first. */
  name: string;
  /** What exactly is wanted, where the name doesn't say it: the same to another place, say. */
  details?: string;
  /**
   * For whoever wants another: "Your $20 may still be on its way. Send another?" Without one, `make`
   * only asks for a page on which the user makes it himself, and `endOnPage` tells that he has.
   */
  question?: string;
  /** Its attempts outlast the session, and whoever may mean another one is asked also when it has come. */
  costsMoney?: boolean;
  /** The user reads there that the last one may have come, and wants no other. */
  isRetry?: boolean;
  /** Loads what the server holds. */
  reload: Operation<Promise<Partial<Failure> | undefined>>;
  /** The field of the result that holds the new record, and the field of that which is its id. */
  makes: Name;
  id: keyof One;
  /** The records in the store that could be it, or where it `costsMoney`, one with those `details`. */
  list: (details?: string) => readonly One[];
  /** All that comes before the request. Errors end it there. */
  prepare?: () => Promise<Ready | Failure>;
  make: (ready: Ready) => Promise<Made<Record<Name, NoInfer<One>>>>;
}

/** A request that hasn't arrived by then never will. */
const LONGEST_WAY = Duration.minutes(30);
/** The server's clock is known to about a second. */
const TOLERANCE = Duration.seconds(5);

const isRecent = ({ time }: Pick<Attempt, 'time'>) => getServerTime() - time < LONGEST_WAY;
const isFailure = (ready: unknown): ready is Failure => !!(ready as Partial<Failure>)?.errors;

const run =
  <Name extends string, One extends object, Ready>(
    kind: string,
    change: OneTimeChange<Name, One, Ready>,
  ): Operation<Promise<Made<Record<Name, One>>>> =>
  async (dispatch, getState) => {
    type Outcome = Made<Record<Name, One>>;
    const { details, question, reload, makes, id, list, make } = change;
    const isSessionOver = watchForAbandonment();
    const fail = (errors: string[], isLost?: boolean) => ({ errors, isLost }) as Outcome;
    const find = ({ details: wanted, others, time }: Attempt) =>
      list(wanted).find(
        // Older ones may only have been loaded since.
        (one: One & { created?: number | null }) =>
          !others.includes(one[id]) && (one.created ?? time) >= time - TOLERANCE,
      );
    const end = async (attempt: Attempt, outcome: Outcome) => {
      await openAttempts.end(kind, attempt, (outcome[makes] as One | undefined)?.[id]);
      return outcome;
    };
    const take = (attempt: Attempt) => end(attempt, { [makes]: find(attempt) } as Outcome);

    /** Gives what sends it, or the answer if nothing is to be sent. */
    const begin = async (): Promise<Outcome | (() => Promise<Outcome>)> => {
      const open = await openAttempts.list(kind);
      const same = open.filter((one) => one.details === details);
      const reloaded = same.length > 0 ? await dispatch(reload) : undefined;
      if (isSessionOver()) return fail([NETWORK_ERROR]);
      const arrived = same.find((one) => {
        const made: { created?: number | null } | undefined = find(one);
        // What was paid on a page long ago has been seen in the wallet since.
        return made && (one.question || isRecent({ time: made.created ?? one.time }));
      });
      const isMeant = change.isRetry || !change.costsMoney;
      if (arrived && isRecent(arrived) && isMeant) return take(arrived);
      if (reloaded?.errors && !arrived) return fail(reloaded.errors, true);

      // First about the same: if it has come, the user may know that, and mean another one. Then about
      // the last one that differs, as this may be wanted in its place; not if its payment shows.
      const isInDoubt = (one: Attempt) =>
        one.question && isRecent(one) && !one.isOvertaken && !(change.costsMoney && find(one));
      const title = arrived
        ? 'This has gone through already. Do it once more?'
        : (same.find(isRecent)?.question ?? open.findLast(isInDoubt)?.question);
      const cancel = arrived && localize(KEYS.common.No);
      if (title && !(await ask({ title, cancel, confirm: localize(KEYS.common.Yes) }))) {
        // A sign-out closes the question, too.
        if (arrived && !isSessionOver()) return take(arrived);
        return { ...fail([localize(KEYS.feedback.answerLost)], true), isDeclined: true };
      }

      const ready = isSessionOver() ? undefined : await change.prepare?.();
      if (isFailure(ready)) return fail(ready.errors);
      if (isSessionOver()) return fail([NETWORK_ERROR]);
      // Whoever wants the same once more has done with those before it.
      for (const one of same) await openAttempts.end(kind, one);
      const others = list(details).map((one) => one[id]);
      const attempt = await openAttempts.begin(kind, { details, question, others });

      return async () => {
        const result = (await sendingOnce(() => make(ready as Ready))) as Outcome;
        // What a sign-out gives up on its way may have arrived all the same.
        if (result.errors && isSessionOver()) return { ...result, isLost: true };
        if (result.isLost) {
          // What another page has made meanwhile could be taken for it.
          await openAttempts.list(kind);
          return find(attempt) ? take(attempt) : result;
        }
        // On a page of its own nothing is made yet.
        return question || result.errors ? end(attempt, result) : result;
      };
    };

    // Then it is known that nothing has left, and the next press needs no question.
    if (getState().network.isConnected === false) return fail([NETWORK_ERROR]);
    // What is open now is looked for, also if another page sees its end while this one waits.
    await openAttempts.list(kind);
    // One after the other, so that each finds noted what has left before it.
    const next = await takeTurnOnDevice(kind, begin);
    if (!next) return fail([localize(KEYS.feedback.otherTab)], true);
    return typeof next === 'function' ? next() : next;
  };

const nameKind = ({ auth }: RootState, name: string) => `attempt:${auth.user?.user_id}:${name}:`;

const shared = shareRuns();

/**
 * For every change that must not be made twice. Whoever wants the same while it is under way, from
 * whatever screen, gets the answer to the first. As long as its end isn't known, it is looked for
 * on the server, and never sent again before the user has said so. What belongs to a session that is
 * over isn't sent at all.
 */
export const makeOnce =
  <Name extends string, One extends object, Ready = undefined>(
    change: OneTimeChange<Name, One, Ready>,
  ): Operation<Promise<Made<Record<Name, One>>>> =>
  (dispatch, getState) => {
    // A sign-out removes what begins so.
    const place = change.costsMoney ? '' : ACCOUNT_PREFIX;
    const kind = place + nameKind(getState(), change.name);
    return shared(kind + change.details, () => dispatch(run(kind, change)));
  };

/** Whoever has read how a payment on its own page has ended wants another one with the next press. */
export const endOnPage =
  (name: string): Operation<Promise<void>> =>
  async (_, getState) => {
    const kind = nameKind(getState(), name);
    for (const attempt of await openAttempts.list(kind)) {
      if (!attempt.question) await openAttempts.end(kind, attempt);
    }
  };
