/** True for an error that it deals with. A fatal one would end the app. */
type Taker = (error: unknown, isFatal: boolean) => boolean;

const takers = new Set<Taker>();

/** Whoever came last is asked first. */
export const isTaken = (error: unknown, isFatal = false): boolean =>
  [...takers].reverse().some((take) => take(error, isFatal));

/**
 * An uncaught error that is taken goes no further; the platform, which ends the app at one, never
 * hears of it. Gives the way to stop.
 */
export function takeUncaughtErrors(take: Taker): () => void {
  takers.add(take);
  return () => {
    takers.delete(take);
  };
}
