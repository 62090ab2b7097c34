import { parseWaiverTransactions } from '@/rules/league';
import type { Comment } from '@/state/comment';
import { findMentionable } from '../mentions/candidates';
import { getMenuEntries } from '../menu/menu_entries';
import { getCommentStyle } from '../reactions/comment_style';
import { getReplyDataFromComment } from './reply_preview';
import { getEditableText, getTextRuns } from './text_runs';

const message = (fields: Partial<Comment>) =>
  ({ message_id: '9', author_id: 'ben', author_display_name: 'ben', ...fields }) as Comment;

const player = { first_name: 'Jo', last_name: 'Vale', position: 'QB' };

it.each<[string, Comment['text_map'], string[]]>([
  ['hi <@$&amp;>!', { '@$&amp;': { type: 'mention' } }, ['hi ', '@$&', '!']],
  ['<@J.R. (> <@JxR. (>', { '@J.R. (': { type: 'mention' } }, ['@J.R. (', ' <@JxR. (>']],
  ['<#v>', { '#v': { type: 'hashtag', data: { player } } }, ['#Jo Vale (QB - FA)']],
  ['see <a.png>', { 'a.png': { type: 'url', data: { thumbnail: {} } } }, ['see ']],
  ['<x> &lt;b&gt;', { x: { type: 'constructor' } }, ['<x> <b>']],
])('cuts %s at its tokens', (text, text_map, runs) => {
  expect(getTextRuns({ text, text_map }).map((run) => run.text)).toEqual(runs);
});

it('keeps the address of a link in a text that is edited or copied', () => {
  const link = { type: 'url', data: { info: { site_name: 'Daily' } } };
  const text_map = {
    'https://daily.example/1': link,
    '@ada': { type: 'mention', data: { real_name: 'Ada' } },
  };
  const text = '<@ada> see <https://daily.example/1>';
  expect(getEditableText({ text, text_map })).toBe('@Ada see https://daily.example/1');
});

it.each<[Partial<Comment>, string]>([
  [{ text: 'a'.repeat(100) }, 'a'.repeat(100)],
  [{ text: 'a'.repeat(150) }, `${'a'.repeat(97)}...`],
  [{ text: '🔥'.repeat(60) }, `${'🔥'.repeat(48)}...`],
  [{ text: 'hi <@ada>' }, 'hi @ada'],
  [{ attachment: { type: 'photo' } }, 'Photo Message'],
  [{ text: 'x', attachment: { type: 'poll', data: { prompt: 'When?' } } }, 'Poll: When?'],
])('quotes a message in a reply (%#)', (fields, text) => {
  const quoted = { displayName: 'ben', messageId: '9', text };
  expect(getReplyDataFromComment(message(fields))).toEqual(quoted);
});

it.each([
  [{ angry: 3 }, false, 'hidden'],
  [{ facepalm: 4 }, false, 'faded'],
  [{ angry: 2, like: 1 }, false, 'default'],
  [{ angry: 10 }, true, 'default'],
])('rates %j', (reactions, pinned, style) => {
  expect(getCommentStyle({ reactions, pinned })).toBe(style);
});

it.each([
  ['league', {}, { isCommish: true }, 'Pin Reply Copy Delete'],
  ['league', { author_is_bot: true, pinned: true }, { isCommish: true }, 'Unpin Reply Copy'],
  ['draft', {}, { permissions: { message_pin: true } }, 'Reply Copy'],
  ['dm', {}, {}, 'Reply Copy Report'],
  ['dm', { author_id: 'ada' }, {}, 'Reply Copy Edit Delete'],
  ['dm', { author_id: 'ada', message_id: undefined }, {}, 'Reply Copy'],
  ['topic', { author_id: 'ada' }, { isClosed: true, isBanned: true }, 'Copy Delete'],
  ['topic', { author_id: 'ada', message_id: undefined }, { isClosed: true }, 'Copy'],
  [
    'topic',
    {},
    { permissions: { message_pin: true, message_edit: true } },
    'Pin Reply Copy Edit Report',
  ],
] as const)('offers in a %s chat, for %j and %j: %s', (chatType, fields, rights, titles) => {
  const viewer = { currentUserId: 'ada', isCommish: false, permissions: {}, ...rights };
  const entries = getMenuEntries({ comment: message(fields), chatType, parentId: '1' }, viewer);
  expect(entries.map(({ title }) => title).join(' ')).toBe(titles);
});

it('suggests who spoke last first, and neither oneself nor a bot', () => {
  const members = ['Bea', 'ben', 'Bot', 'Bo', 'Abe', 'Barb'].map((name) => ({
    user_id: name,
    display_name: name,
    is_bot: name === 'Bot',
  }));
  const people = findMentionable('b', { members, found: [], comments: [message({})], ownId: 'Bo' });
  expect(people.map(({ user_id }) => user_id)).toEqual(['ben', 'Barb', 'Bea']);
});

it('counts each losing manager of a waiver once, and drops players whom nobody got', () => {
  const claim = (user_id: string, player_id: string, status: string, waiver_bid: number) => ({
    transactions_by_roster: {
      [user_id]: { user: { user_id }, adds: [{ player_id }], status, settings: { waiver_bid } },
    },
  });
  const results = parseWaiverTransactions([
    claim('b', 'one', 'failed', 3),
    claim('a', 'one', 'complete', 12),
    claim('a', 'one', 'failed', 11),
    claim('b', 'one', 'failed', 9),
    claim('c', 'two', 'complete', 20),
    claim('c', 'three', 'failed', 1),
  ]);
  expect(results).toMatchObject([
    { rosterId: 'c', failed: [] },
    { rosterId: 'a', failed: [{ settings: { waiver_bid: 9 } }] },
  ]);
});
