const keepPlain = (text: string) => text.replace(/[^a-z0-9 ]/g, '').trim();

/** Whether somebody has typed a league's name: in any case, and without its signs if they like. */
export function matchesName(name: string | undefined, typed: string): boolean {
  const [wanted, given] = [name ?? '', typed].map((text) => text.trim().toLowerCase());
  if (!wanted) return false;
  // A name in another script has no letters left to compare.
  const plain = keepPlain(wanted);
  return given === wanted || (!!plain && keepPlain(given) === plain);
}
