const keepPlain = (text: string) => text.replace(/[^a-z0-9 ]/g, '').trim();

/** Whether somebody has typed a league's name: in any case, and without its signs if they like. */
export function matchesName(name: string | undefined, typed: string): boolean {
  const [wanted, given] = [name ?? '', typed].map((text) => text.trim().toLowerCase());
  if (!wanted) return false;
  const plain = keepPlain(wanted);
  // A name in another script, or of pictures, has nothing left to compare. One of dots never had.
  const isComparable = !!plain || /^[ -~]*$/.test(wanted);
  return given === wanted || (isComparable && keepPlain(given) === plain);
}
