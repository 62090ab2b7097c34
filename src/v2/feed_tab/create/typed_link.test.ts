/*
 * Checks when `takeLink` takes a link out of the text and what words it leaves.
 */
import { takeLink } from './typed_link';

const link = 'https://news.example/why-it-rains';

// `before` decides: text longer by a single character counts as typing, and its link must be
// followed by a blank.
it.each([
  ['pasted alone', link, '', { text: '', link }],
  ['pasted after words', `Read ${link}`, 'Read ', { text: 'Read ', link }],
  ['typed to its end', `Read ${link} `, `Read ${link}`, { text: 'Read ', link }],
  ['typed halfway', `Read ${link}`, `Read ${link.slice(0, -1)}`, { text: `Read ${link}` }],
  ['a word', 'https is a protocol', '', { text: 'https is a protocol' }],
])('takes out a link: %s', (_case, text, before, taken) => {
  expect(takeLink(text, before)).toEqual(taken);
});
