import { ask, showToast } from '@/core/message_bus';
import { appStore, type Operation } from '@/core/store';

/** For `promptAndConfirmAction`: says that what this function gives has yet to be dispatched. */
export const throughStore =
  <Args extends unknown[], Result>(create: (...args: Args) => Operation<Result>) =>
  (...args: Args) =>
    appStore.dispatch(create(...args));

/**
 * Asks, acts, and says how it went. Rejects with the first error's text; after "Cancel" it never
 * settles, so that nothing of what the caller does next happens.
 */
export async function promptAndConfirmAction<Args extends unknown[]>(
  title: string,
  successText: string,
  action: (...args: Args) => unknown,
  ...args: Args
): Promise<void> {
  if (!(await ask({ title, message: '' }))) await new Promise<never>(() => {});
  const result = (await action(...args)) as { errors?: string[] } | undefined;
  if (result?.errors) {
    const [error = ''] = result.errors;
    showToast({ icon: 'error', text: `Error: ${error}` });
    throw error;
  }
  if (successText) showToast({ icon: 'success', text: successText });
}
