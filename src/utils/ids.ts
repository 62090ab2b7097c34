type Id = string | null | undefined;

/**
 * Orders decimal ids by value; a missing one comes before all others. They have up to 19 digits,
 * more than a number holds exactly.
 */
export function compareIds(first: Id, second: Id): -1 | 0 | 1 {
  const left = first ?? '';
  const right = second ?? '';
  if (left === right) return 0;
  // The one with more digits is the greater; with as many, texts and numbers have the same order.
  const isGreater = left.length === right.length ? left > right : left.length > right.length;
  return isGreater ? 1 : -1;
}

export function isGreaterThan(first: Id, second: Id): boolean {
  return compareIds(first, second) > 0;
}

export function isLessThan(first: Id, second: Id): boolean {
  return compareIds(first, second) < 0;
}

export function isLessThanEqualTo(first: Id, second: Id): boolean {
  return compareIds(first, second) <= 0;
}

export function adjustId(id: string, amount: number): string {
  return String(BigInt(id) + BigInt(amount));
}

/** For marks that only move forward. */
export const laterId = (first: Id, second: Id) => (isGreaterThan(first, second) ? first : second);
