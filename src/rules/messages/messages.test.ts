import {
  getLastMessageTextForAttachment,
  getSpecialTextStyles,
  getTopicData,
  groupConsecutiveCommentsByUser,
  rebuildEmbedText,
  regexMatchEmbedTokens,
  type TextEmbed,
} from '.';

const link = (data: TextEmbed['data'], file?: TextEmbed['file']) => ({ type: 'url', data, file });
const article = link({ info: { title: 'Big trade' } });
const photo = link({ embed: { type: 'photo' } });
const tweet = link({
  hostname: 'twitter.com',
  info: { title: 'On Twitter', description: '“He is out https://t.co/abc”' },
});

test.each<[TextEmbed, boolean, string]>([
  [{ type: 'mention', data: { display_name: '$&' } }, false, '@$&'],
  [{ type: 'group_mention', data: { group: 'all' } }, false, '@all'],
  [{ type: 'hashtag', data: { player: { first_name: 'Al', last_name: 'Ray' } } }, false, '#Al Ray'],
  [article, true, 'Big trade'],
  [article, false, 'a+b'],
  [tweet, true, 'He is out '],
  [link({ info: { site_name: 'Daily' } }), false, 'Daily'],
  [link({}, { filename: 'rules.pdf' }), false, 'rules.pdf'],
  [{ type: 'roster' }, false, 'a+b'],
])('%j (titles: %s) reads %j', (embed, useTitles, label) => {
  const text = '<a+b> &amp; <a+b> <constructor>';
  expect(rebuildEmbedText(text, regexMatchEmbedTokens(text), { 'a+b': embed }, useTitles)).toBe(
    `${label} & ${label} <constructor>`,
  );
});

test.each([
  ['<photo> <article>', {}, 'article', 'article'],
  ['<photo> <unknown>', {}, 'photo', 'unknown'],
  ['<clip>', {}, 'video', 'clip'],
  ['<photo>', { player_tags: ['nfl-1'] }, 'photo', 'photo'],
  ['<photo>', { player_tags: [], author_is_bot: true }, 'text', ''],
])('the topic %j with %j is of the type %s', (title, fields, topicType, token) => {
  const title_map = { photo, article, clip: link({ hostname: 'www.youtube.com' }) };
  expect(getTopicData({ ...fields, title, title_map })).toMatchObject({ topicType, token });
});

test.each([
  ['AAB', undefined, 'AA,B'],
  ['AAB', '11', 'AA,,|,B'],
  ['AAA', '10', 'A,|,AA'],
  ['AAA', '12', 'AAA'],
  ['AbbA', undefined, 'A,b,b,A'],
  ['bA', '10', 'b,,|,A'],
  ['AB', '9', '|,A,B'],
  ['A', '9', 'A'],
])(
  'comments by %s (bots in lower case), read up to %s, group as %s',
  (authors, lastRead, shape) => {
    const comments = [...authors].map((author_id, index) => ({
      author_id,
      author_is_bot: author_id === 'b',
      message_id: String(10 + index),
    }));
    const items = groupConsecutiveCommentsByUser(comments, lastRead).map((item) =>
      'divider' in item ? '|' : item.map(({ author_id }) => author_id).join(''),
    );
    expect(items.join()).toBe(shape);
  },
);

test('exclamations and shouts are larger, questions and numbers are not', () => {
  const texts = ['WOW', 'nice one!', 'what??', 'what?', '!', '42'];
  expect(texts.filter((text) => getSpecialTextStyles(text))).toEqual(texts.slice(0, 3));
});

test.each([
  [{ type: 'share', data: { type: 'mini', name: 'Coin toss' } }, 'Shared a mini'],
  [{ type: 'share', data: { topic_id: '1' } }, 'Shared a post'],
  [{ type: 'share', data: null }, 'Shared a post'],
])('a list says of %j: %s', (attachment, text) => {
  expect(getLastMessageTextForAttachment(attachment)).toBe(text);
});
