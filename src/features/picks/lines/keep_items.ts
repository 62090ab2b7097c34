/**
 * As a query's `structuralSharing`: a list of the same items keeps its reference, so that a view
 * which selects from the lines is drawn only when its own have changed.
 */
export const keepSameItems = (held: unknown, next: unknown): unknown =>
  Array.isArray(held) &&
  Array.isArray(next) &&
  held.length === next.length &&
  next.every((item, index) => Object.is(item, held[index]))
    ? held
    : next;
