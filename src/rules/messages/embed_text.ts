import { decodeMessage } from '@/utils/text';
import type { TextEmbed, TextEmbeds } from './types';

type MaybeText = string | null | undefined;

const MARK = /<([^<>]+)>/g;

/** The tokens of a text without their brackets, in the order in which they stand. */
export function regexMatchEmbedTokens(text: MaybeText): string[] {
  return Array.from(text?.matchAll(MARK) ?? [], ([, token]) => token);
}

export const removeEmbedTokenBrackets = (text: string) => text.replace(MARK, '$1');

export const regexReplacePointedAngleBracketsAroundUserNames = (text: string) =>
  text.replace(/<(@[^<>]+)>/g, '$1');

const INVITES_WITH_CARD = ['draft_invite', 'channel_invite', 'league_invite'];

/** Whether a token leads to something to join, and has a card for that. */
export const isInvitation = ({ type, data }: TextEmbed) =>
  !!data &&
  (type === 'draft_link' ||
    (type === 'invite_link' && INVITES_WITH_CARD.includes(data.type ?? '')));

export const isFromHost = ({ data }: TextEmbed, host: string) =>
  data?.hostname === host || data?.hostname === `www.${host}`;

/** A tweet's own words: without its trailing link, its quotation marks and a news desk's name. */
const cleanTweet = (description: string) =>
  description
    .replace(/https:\/\/t\.co.*”/, '')
    .replace(/[“”]/g, '')
    .replace(' - Rotoworld Football', '');

function getLinkLabel(token: string, embed: TextEmbed, useTitles: boolean): string {
  const { title, description, site_name: siteName } = embed.data?.info ?? {};
  if (title && !useTitles) return token;
  if (title)
    return description && isFromHost(embed, 'twitter.com') ? cleanTweet(description) : title;
  if (siteName) return siteName;
  if (/^(https?:\/\/|www\.)\S+$/i.test(token)) return token;
  return embed.file?.filename || embed.file?.url || token;
}

function getLabel(token: string, embed: TextEmbed, useTitles: boolean): string {
  const { real_name: realName, display_name: displayName, group, player } = embed.data ?? {};
  switch (embed.type) {
    case 'url':
      return getLinkLabel(token, embed, useTitles);
    case 'mention':
    case 'group_mention':
      return `@${realName || displayName || group || ''}`;
    case 'hashtag':
      return `#${player?.first_name ?? ''} ${player?.last_name ?? ''}`;
    default:
      return token;
  }
}

/** A stored text as plain words: each token that has an embed gives way to its label. */
export function rebuildEmbedText(
  text: MaybeText,
  tokens: readonly string[] | null | undefined,
  embeds: TextEmbeds | null | undefined,
  useTitles = false,
): string {
  let plain = text ?? '';
  for (const token of tokens ?? []) {
    const embed = embeds && Object.hasOwn(embeds, token) && embeds[token];
    // A function, or a "$&" in somebody's name would be read as an instruction.
    if (embed) plain = plain.replaceAll(`<${token}>`, () => getLabel(token, embed, useTitles));
  }
  return decodeMessage(plain);
}
