/** An answer that is there at once. Handed to `dispatch`, it is an operation with nothing to do. */
export const noopPromise = (): Promise<void> => Promise.resolve();
