import { stringTailDiff } from '@/utils/text';

const splitLastWord = (text: string) => {
  const blank = text.lastIndexOf(' ');
  return { before: text.slice(0, Math.max(blank, 0)), word: text.slice(blank + 1) };
};

/** What follows the "@" of the last word, if that begins with one. Only blanks divide words. */
export function getMentionQuery(text: string): string | undefined {
  const { word } = splitLastWord(text);
  return word.startsWith('@') ? word.slice(1) : undefined;
}

export function replaceLastWord(text: string, replacement: string): string {
  const { before } = splitLastWord(text);
  return before ? `${before} ${replacement}` : replacement;
}

/** At a blank, keyboards correct the word before it. A name has to stay as it was typed. */
export function keepMention(before: string, typed: string, lastKey: string): string {
  const endsMention =
    lastKey === ' ' &&
    typed.endsWith(' ') &&
    getMentionQuery(before) !== undefined &&
    typed.startsWith(splitLastWord(before).before);
  return endsMention ? `${before} ` : typed;
}

/** Whether a key, or a suggestion that a keyboard names as one, does that to the text by itself. */
export function comesFromKey(before: string, typed: string, key: string): boolean {
  const tail = stringTailDiff(before, typed);
  const rest = before.slice(typed.length - tail.length);
  return tail === key || tail === key + rest || typed === replaceLastWord(before, key);
}
