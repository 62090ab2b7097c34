import { appStore } from '@/core/store';

/** A table that begins anew with each user: what a mini remembers of one is nothing for the next. */
export function createTableOfUser<Value>(): () => Map<string, Value> {
  let userId: string | undefined;
  let table = new Map<string, Value>();
  return () => {
    const current = appStore.getState().auth.user?.user_id;
    if (current !== userId) {
      userId = current;
      table = new Map();
    }
    return table;
  };
}
