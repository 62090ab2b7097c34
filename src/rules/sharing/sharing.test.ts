/*
 * Covers what leaves and enters the app when something is shared: addresses, invitation words and
 * the flat record of an attachment. The cases lean on characters that have a meaning in URLs, and
 * on values that JSON could alter.
 */
import {
  deserializeShareData,
  getExternalShareUrl,
  getShareCopy,
  isValidURLorPath,
  serializeShareData,
} from '.';

test('an address names the page, and a title cannot add to the query', () => {
  expect(getExternalShareUrl('matchup', { league_id: '7', week: 5, roster_id: 2 })).toBe(
    'https://tavolen.example/matchup/7/5/2',
  );
  // Unencoded, "&" would start another parameter and "#" would cut the query short.
  const topic = { channel_id: '1', topic_id: '2', title: 'Q&A #1 &url=x' };
  const { searchParams } = new URL(getExternalShareUrl('topic', topic, 'reddit'));
  expect([...searchParams]).toEqual([
    ['url', 'https://tavolen.example/topic/1/2'],
    ['title', topic.title],
  ]);
});

// The host is compared with its port, so 8443 makes it a different one. What precedes "@" is user
// information, and a backslash is parsed as a slash, so both of those addresses lead to
// `other.example`.
test.each([
  ['/leagues/12?tab=team#top', true, true],
  ['/a b', false, false],
  ['leagues', false, false],
  ['/?tab=team', false, false],
  ['//2130706433/x', false, false],
  ['https://tavolen.example/x', true, true],
  ['https://tavolen.example:8443/x', true, false],
  ['https://tavolen.example@other.example/', true, false],
  ['https://other.example\\@tavolen.example/', true, false],
  ['javascript:alert(1)', false, false],
])('%s is valid: %s, and our own: %s', (text, ...answers) => {
  expect([isValidURLorPath(text), isValidURLorPath(text, true)]).toEqual(answers);
});

test.each([
  ['league_invite', 'nba', /basketball/],
  ['league_invite', 'cfb', /football/],
  ['league_invite', 'lounge', /Picks squad/],
  ['mockdraft_invite', 'nba', /mock draft/],
])('a %s for %s speaks of %s', (type, sport, words) => {
  expect(getShareCopy(type, sport).title).toMatch(words);
});

test('a shared record travels as texts and comes back as it was', () => {
  // The id is beyond the integers that a number holds exactly, so parsing it as JSON would change
  // its last digit. It stays a text, while `pinned`, `tags`, `author` and `share_params` go
  // through JSON.
  const topic = { topic_id: '1000000000000000001', pinned: true, tags: ['a'], author: null };
  const params = { channel: { name: 'News' } };
  const stored = serializeShareData(topic, params);
  expect(new Set(Object.values(stored).map((value) => typeof value))).toEqual(new Set(['string']));
  expect(deserializeShareData(stored)).toEqual({ ...topic, share_params: params });
  // One unreadable field discards the whole record.
  expect(deserializeShareData({ ...stored, tags: '[' })).toBeUndefined();
});
