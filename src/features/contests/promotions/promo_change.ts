/** By how much a promoted line differs from the usual one, as its badge says it. */
export function getPromoChange(usual: number, promoted: number) {
  const isMore = promoted > usual;
  // Multiplied first: a fraction in between would turn a whole number into the next one.
  const percent = Math.abs(Math.ceil(((usual - promoted) * 100) / usual));
  return { isMore, percent: Math.min(percent, isMore ? percent : 99) };
}
