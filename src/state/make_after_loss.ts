import { type Failure, watchForAbandonment } from '@/core/api';
import type { Operation } from '@/core/store';

export interface OneTimeChange {
  /** The answer to the last try was lost. */
  isAfterLoss?: boolean;
  /** Loads what the server holds. */
  reload: Operation<Promise<Partial<Failure> | undefined>>;
  /** Looks for the change in the store. */
  isMade: () => boolean;
  make: () => Promise<Partial<Failure>>;
}

/** What a sign-out gives up on its way may have arrived all the same: to its user it counts as lost. */
export async function noteLoss<Result extends Partial<Failure>>(
  change: Promise<Result>,
): Promise<Result> {
  const isAbandoned = watchForAbandonment();
  const result = await change;
  return result.errors && isAbandoned() ? { ...result, isLost: true } : result;
}

/**
 * A change whose answer is lost has succeeded if the server turns out to hold it, and is tried again
 * only once the server has said that it does not. `useSending` knows when a try was lost.
 */
export const makeAfterLoss =
  ({ isAfterLoss, reload, isMade, make }: OneTimeChange): Operation<Promise<Partial<Failure>>> =>
  async (dispatch) => {
    if (isAfterLoss) {
      const reloaded = await dispatch(reload);
      if (isMade()) return {};
      if (reloaded?.errors) return { errors: reloaded.errors, isLost: true };
    }
    const result = await noteLoss(make());
    return result.isLost && isMade() ? {} : result;
  };
