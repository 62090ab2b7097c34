import { OwnScroll } from './own_scroll';

it.each([
  ['an own scroll, and what is rounded at its end', [0, 90, 200, 199.5, 200], []],
  ['a user who scrolls back on the way', [0, 90, 40, 0], [40, 0]],
  ['a user who scrolls on from its end', [120, 200, 230, 210], [230, 210]],
  ['an own scroll that the last row stops early', [0, 150, 150], []],
])('tells %s', (_name, offsets, byTheUser) => {
  const scroll = new OwnScroll();
  expect(scroll.reaches(10)).toBe(false);
  scroll.begin(200);
  expect(offsets.filter((offset) => !scroll.reaches(offset))).toEqual(byTheUser);
});

it('lets a scroll run on for a moment after the next has begun', () => {
  const scroll = new OwnScroll();
  const isOwn = (offset: number) => scroll.reaches(offset);
  scroll.begin(700);
  expect([100, 200].every(isOwn)).toBe(true);
  scroll.begin(0);
  expect([230, 320, 310, 90, 0].every(isOwn)).toBe(true);
  expect(isOwn(40)).toBe(false);
});
