type MaybeText = string | null | undefined;

/** Commas between the groups of three digits before the decimal point. */
export function addCommasToNumberString(text: string): string {
  const [whole, ...decimals] = text.split('.');
  return [whole.replace(/\B(?=(\d{3})+(?!\d))/g, ','), ...decimals].join('.');
}

const NAMED_CHARACTERS: Record<string, string> = {
  amp: '&',
  apos: "'",
  gt: '>',
  lt: '<',
  nbsp: '\u00a0',
  quot: '"',
};

const LAST_CODE_POINT = 0x10ffff;

function decodeReference(reference: string, name: string): string {
  if (Object.hasOwn(NAMED_CHARACTERS, name)) return NAMED_CHARACTERS[name];
  if (!name.startsWith('#')) return reference;
  const codePoint = Number(name.replace(/^#x/i, '0x').replace('#', ''));
  return codePoint <= LAST_CODE_POINT ? String.fromCodePoint(codePoint) : reference;
}

/** The readable text of a stored message: its character references ("&amp;", "&#39;") undone. */
export function decodeMessage<Text extends MaybeText>(text: Text): Text | string {
  return text ? text.replace(/&(#x[\da-f]+|#\d+|[a-z]+);/gi, decodeReference) : text;
}

export function firstChar(text: MaybeText): string | null {
  return [...(text ?? '')][0] ?? null;
}

/** "postponed" → "Postponed". What follows stays as it is. */
export const upperFirst = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** "daily" → "Daily", "USD" → "Usd". */
export const capitalize = (text: MaybeText): string => upperFirst((text ?? '').toLowerCase());

/** "not_enoughTeams2" → "Not Enough Teams 2". Capitals stay. */
export const toStartCase = (text: MaybeText): string =>
  (text ?? '')
    .replace(/\p{Ll}(?=\p{Lu})|\p{L}(?=\d)|\d(?=\p{L})/gu, '$& ')
    .split(/[^\p{L}\d]+/u)
    .filter(Boolean)
    .map(upperFirst)
    .join(' ');

export function lastChar(text: MaybeText): string | null {
  return [...(text ?? '')].at(-1) ?? null;
}

export function lastWord(text: MaybeText): string {
  return text?.trim().split(' ').at(-1) ?? '';
}

/** 59 → "00:59", 3725 → "01:02:05". */
export function formatTimer(seconds: number | null | undefined): string {
  if (!seconds) return '';
  const hours = Math.floor(seconds / 3600);
  const parts = [Math.floor(seconds / 60) % 60, Math.floor(seconds) % 60];
  if (hours) parts.unshift(hours);
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}

/** Two digits for each byte. */
export const toHex = (bytes: ArrayLike<number>) =>
  Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

/** The word for so many: 1, "team" → "team"; 2, "TEAM" → "TEAMS". Other plurals are given. */
export const pluralOf = (
  count: number | string,
  noun: string,
  plural = noun + (noun === noun.toUpperCase() ? 'S' : 's'),
): string => (Number(count) === 1 ? noun : plural);

/** "1 team", "0 teams". */
export const counted = (count: number | string, noun: string, plural?: string): string =>
  `${count} ${pluralOf(count, noun, plural)}`;

interface GraphQLOperation {
  operationType: string | null;
  operationName: string | null;
}

/** What a request's text calls itself: "query my_leagues($id: String) {" is the query my_leagues. */
export function parseGraphQLOperationAndName(text: string): GraphQLOperation {
  if (text.startsWith('{')) return { operationType: 'query', operationName: null };
  const [start] = text.match(/(query|mutation)\s.*\(/) ?? text.match(/(query|mutation)\s.*{/) ?? [];
  if (!start) return { operationType: null, operationName: null };
  const [operationType, name] = start.split(/\s/);
  return { operationType, operationName: name.match(/^\w+/)?.[0] ?? null };
}

interface Word {
  word: string | null;
  startIndex: number;
  endIndex?: number;
}

/** The word around a cursor position; only blanks part words. */
export function wordAtIndex(text: MaybeText, index: number): Word {
  if (!text || index < 0 || index > text.length) return { word: null, startIndex: -1 };
  const startIndex = index === 0 ? 0 : text.lastIndexOf(' ', index - 1) + 1;
  const nextBlank = text.indexOf(' ', index);
  const endIndex = nextBlank < 0 ? text.length : nextBlank;
  return { word: text.slice(startIndex, endIndex), startIndex, endIndex };
}

export function replaceWordAt(text: string, index: number, replacement: string): string {
  const { word, startIndex, endIndex } = wordAtIndex(text, index);
  if (!word) return text;
  return text.slice(0, startIndex) + replacement + text.slice(endIndex);
}

/** What the new text has after the beginning that both share. */
export function stringTailDiff(oldText = '', newText = ''): string {
  let shared = 0;
  while (shared < newText.length && newText[shared] === oldText[shared]) shared += 1;
  return newText.slice(shared);
}

/** Small words without accents or signs, a blank between them: "Bob's BigDog77" → "bobs big dog 77". */
export const toPlainWords = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .normalize('NFC')
    .replace(/\p{Ll}(?=\p{Lu})|\p{L}(?=\d)|\d(?=\p{L})/gu, '$& ')
    .replace(/[\s\p{P}]+/gu, ' ')
    .trim()
    .toLowerCase();

let collator: Intl.Collator | undefined;

/** The order in which people look names up. Phones build a collator at each `localeCompare`. */
export function compareNames(one: string, other: string): number {
  collator ??= new Intl.Collator();
  return collator.compare(one, other);
}
