import { getIsChangelogVisibleForSelfExclusion } from './changelog';

const item = { title: 'News', description: 'Something is new' };
const hidden = { isHiddenForSelfExclusion: true };

test.each([
  ['the current one', undefined, true],
  ['one whose only section is hidden', [{ header: 'A', items: [item], ...hidden }], false],
  ['one whose items are all hidden', [{ header: 'A', items: [{ ...item, ...hidden }] }], false],
  ['an empty one', [], false],
])('whether a self-excluded user may see %s', (_, sections, isVisible) => {
  expect(getIsChangelogVisibleForSelfExclusion(sections)).toBe(isVisible);
});
