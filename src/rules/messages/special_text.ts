const LARGE = { fontSize: 24 } as const;

/** Exclamations, shouts and mentions are written larger. */
export function getSpecialTextStyles(text: string | null | undefined, kind?: string) {
  if (!text) return undefined;
  const isExclamation = /(\?\?|[\s\S]!)$/.test(text);
  const isShout = /[A-Z]/.test(text) && !/[a-z]/.test(text);
  return isExclamation || isShout || kind === 'mention' ? LARGE : undefined;
}
