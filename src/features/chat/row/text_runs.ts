import { isInvitation, rebuildEmbedText, regexMatchEmbedTokens } from '@/rules/messages';
import type { Comment, Embed } from '@/state/comment';
import { decodeMessage } from '@/utils/text';

type Written = Pick<Comment, 'text' | 'text_map'>;

/** A stretch of a text. Without a kind it is ordinary words. */
export interface TextRun {
  text: string;
  kind?: 'mention' | 'hashtag' | 'link';
  userId?: string | null;
  url?: string | null;
}

type Rule = (key: string, data: Embed['data']) => TextRun;

const mention: Rule = (text, data) => ({ text, kind: 'mention', userId: data?.user_id });
const shownAsCard: Rule = () => ({ text: '' });

const hashtag: Rule = (_key, data) => {
  if (!data) return { text: '' };
  const { first_name, last_name, position, team } = data.player ?? data;
  const club = (typeof team === 'string' && team) || 'FA';
  return { text: `#${first_name} ${last_name} (${position} - ${club})`, kind: 'hashtag' };
};

const link: Rule = (text, data) =>
  data?.thumbnail && !data.info ? { text: '' } : { text, kind: 'link', url: data?.url };

/** A friend's invitation has no card, and a message that holds nothing else must not be blank. */
const invite: Rule = (text, data) =>
  isInvitation({ type: 'invite_link', data }) ? { text: '' } : { text, kind: 'link', url: text };

const RULES = new Map<string | undefined, Rule>([
  ['mention', mention],
  ['group_mention', mention],
  ['hashtag', hashtag],
  ['url', link],
  ['raw', (text) => ({ text })],
  ['roster', shownAsCard],
  ['user_roster', shownAsCard],
  ['draft_link', shownAsCard],
  ['invite_link', invite],
]);

const escapePattern = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** Cuts a text at its tokens. Angle brackets around anything else stay as they are. */
export function getTextRuns({ text, text_map: embeds }: Written): TextRun[] {
  const shown = decodeMessage(text ?? '');
  const runsByMark = new Map<string, TextRun>();
  for (const [storedKey, { type, data }] of Object.entries(embeds ?? {})) {
    const key = decodeMessage(storedKey);
    const run = RULES.get(type)?.(key, data);
    if (run) runsByMark.set(`<${key}>`, run);
  }
  if (runsByMark.size === 0) return [{ text: shown }];
  const marks = new RegExp(`(${[...runsByMark.keys()].map(escapePattern).join('|')})`);
  return shown
    .split(marks)
    .map((piece) => runsByMark.get(piece) ?? { text: piece })
    .filter((run) => run.text);
}

/** The text with every token written out in words. */
export const getPlainText = ({ text, text_map: embeds }: Written) =>
  rebuildEmbedText(text, regexMatchEmbedTokens(text), embeds);

/** To be edited or copied: a link keeps its address, where others may read the name of its site. */
export function getEditableText({ text, text_map: embeds }: Written): string {
  const written = Object.entries(embeds ?? {}).map(
    ([token, embed]) => [token, embed.type === 'url' ? { type: 'raw' } : embed] as const,
  );
  return getPlainText({ text, text_map: Object.fromEntries(written) });
}
