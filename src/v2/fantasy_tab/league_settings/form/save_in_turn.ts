import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';

type Result = Partial<Failure> | undefined;

/** Saves one thing after the other, and nothing after what has been refused. */
export const saveInTurn =
  (steps: readonly (Operation<Promise<Partial<Failure>>> | false)[]): Operation<Promise<Result>> =>
  async (dispatch) => {
    for (const step of steps) {
      if (!step) continue;
      const result = await dispatch(step);
      if (result.errors) return result;
    }
    return undefined;
  };
