/** A text as a pattern that matches exactly that text. */
export const escapeRegexSpecialChars = (text: string) =>
  text.replace(/[\\^$.*+?()[\]{}|/-]/g, '\\$&');

export const escapeRegexChars = escapeRegexSpecialChars;

/** The form in which the server keeps the choices of a poll. GraphQL escapes as JSON does. */
export const escapeGraphqlString = (text: string) => JSON.stringify(text).slice(1, -1);

/** A text that was never escaped stays as it is. */
export function unescapeGraphqlString(text: string): string {
  try {
    return JSON.parse(`"${text}"`);
  } catch {
    return text;
  }
}
