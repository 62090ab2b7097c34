import { buildSettings, VALID_HOSTS } from '@/core/config';
import { getTopicData, type TopicTitle } from '../messages';

type Field = 'channel_id' | 'topic_id' | 'message_id' | 'league_id' | 'week' | 'roster_id';
type SharedItem = TopicTitle & Partial<Record<Field, string | number | null>>;

const PAGES: Partial<Record<string, [folder: string, ...Field[]]>> = {
  topic: ['topic', 'channel_id', 'topic_id'],
  matchup: ['matchup', 'league_id', 'week', 'roster_id'],
  roster: ['roster', 'league_id', 'roster_id'],
  topic_message: ['message', 'channel_id', 'topic_id', 'message_id'],
};

/** Both values arrive encoded. */
const NETWORKS: Partial<Record<string, (page: string, title: string) => string>> = {
  twitter: (page) => `https://twitter.com/intent/tweet?url=${page}`,
  facebook: (page) => `https://www.facebook.com/sharer/sharer.php?u=${page}`,
  reddit: (page, title) => `http://old.reddit.com/submit?url=${page}&title=${title}`,
};

/** A page of the product's web site, by the pieces of its path. */
export const getSiteAddress = (...pieces: (string | number)[]): string =>
  [`https://${buildSettings.domains.mainWeb}`, ...pieces.map(encodeURIComponent)].join('/');

function getPageAddress(kind: string, item: SharedItem): string {
  const [folder, ...fields] = PAGES[kind] ?? [];
  return folder
    ? getSiteAddress(folder, ...fields.map((field) => item[field] ?? ''))
    : getSiteAddress();
}

/** The public page of something, or the address that posts that page on a network. */
export function getExternalShareUrl(kind: string, item: SharedItem, network = ''): string {
  const page = getPageAddress(kind, item);
  const title = kind === 'topic' ? getTopicData(item).parsedText : '';
  return NETWORKS[network]?.(encodeURIComponent(page), encodeURIComponent(title)) ?? page;
}

// Two slashes at the start would name another host.
const SITE_PATH = /^\/(?!\/)[\w/-]+(\?[\w&=-]*)?(#[\w-]*)?$/;

/** Whether a text is a web address, or a path on the platform's own site. */
export function isValidURLorPath(text = '', isOwnHostsOnly = false): boolean {
  if (!/^https?:\/\//.test(text)) return SITE_PATH.test(text);
  try {
    const { host } = new URL(text);
    return isOwnHostsOnly ? VALID_HOSTS.has(host) : Boolean(host);
  } catch {
    return false;
  }
}
