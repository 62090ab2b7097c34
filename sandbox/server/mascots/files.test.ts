/*
 * Checks that addresses lead to pictures, that a fox's loops stay small, and that unknown names
 * find nothing.
 */
import { findPicture } from './files';
import { looks } from './looks';
import { writeLoop } from './loop';
import { pictureNames } from './moods';

test('every mascot has every mood, in each size and as a sticker', () => {
  // Looking an address up draws nothing, so trying them all stays cheap.
  const missing = [...looks.keys()].flatMap((name) =>
    pictureNames
      .flatMap((picture) => [
        `/mascots/${name}/${picture}-mobile-small.gif`,
        `/images/mascots/${name}/${picture}.webp`,
        `/mascots/${name}/stickers/${picture}-mobile.webp`,
      ])
      .filter((path) => !findPicture(path)),
  );
  // Comparing lists makes a failure name the addresses that are missing.
  expect(missing).toEqual([]);
});

// Edges make a loop large, and the fox has the most of them.
test.each([
  ['-mobile', 110],
  ['-mobile-small', 75],
  ['-mobile-smallest', 45],
])('a loop of the size "%s" comes fast over a slow connection', async (suffix, kilobytes) => {
  const { draw, size } = findPicture(`/mascots/fox/victory${suffix}.gif`)!;
  const file = await writeLoop(draw(), size);
  expect(file.subarray(0, 6).toString()).toBe('GIF89a');
  expect(file.length / 1000).toBeLessThan(kilobytes);
});

// `valueOf` is a property that plain objects inherit, so a careless lookup by name would find it.
test('what nobody has drawn is missing', () => {
  const paths = [
    '/mascots/unicorn/idle.gif',
    '/mascots/otter/joy.gif',
    '/mascots/otter/valueOf.gif',
  ];
  expect(paths.filter(findPicture)).toEqual([]);
});
