/*
 * Checks the lookups that lead from stored names, ids and statistics to pictures, across the
 * catalogues. Unknown names have to give undefined, known ones a picture, and where it matters the
 * very same object.
 */
import { findPicture } from '.';
import * as avatars from './catalogues/built_in_avatars';
import { FLOATIE_LIST } from './catalogues/floaties';
import { AppImages } from './catalogues/general';
import { lolImages } from './catalogues/lol';
import { getLOLStatIcon, getLolPositionIcon, lolScoringImages } from './catalogues/lol_scoring';
import { getReactionIconImageSource } from './catalogues/reactions';

// "constructor" and "__proto__" are found on ordinary objects by inheritance, so a bare lookup by
// key would return something for them.
test.each(['no_such_picture', 'constructor', '__proto__', ''])('"%s" names no picture', (name) => {
  expect(findPicture(AppImages, name)).toBeUndefined();
  expect(avatars.getImageSource(name)).toBeUndefined();
  expect(getReactionIconImageSource(name)).toBeUndefined();
});

test('every avatar on offer has an id of its own that the server can store, and a picture', () => {
  const ids = [
    ...avatars.getDefaultAvatarList(),
    ...avatars.getHelmetAvatarList(),
    ...avatars.getNBALogosList(),
    ...avatars.getNFLLogosList(),
  ];
  // The Set drops repeats and the pattern drops misshapen ids, so either lowers the count. Adding
  // an avatar means raising it.
  expect(new Set(ids.filter((id) => /^[0-9a-f]{32}$/.test(id))).size).toBe(109);
  // Comparing lists makes a failure print the names without a picture.
  expect([...ids, ...FLOATIE_LIST].filter((name) => !avatars.getImageSource(name))).toEqual([]);
});

test('a stored id keeps leading to the same team', () => {
  const picture = avatars.getAvatarImageSource('f007000000000000000000000000000f');
  expect(JSON.stringify(picture)).toContain('"KC"');
  expect(avatars.getAvatarImageSource('nfl_kc')).toBe(picture);
});

test('statistics and positions of League of Legends find their icons', () => {
  expect(getLOLStatIcon('ff_mid', 'disabled')).toBe(lolScoringImages.fast_five_16_gray_400);
  expect(getLOLStatIcon('kda', 'gray')).toBeDefined();
  expect([
    getLOLStatIcon('kda', 'teal'),
    getLOLStatIcon('gold', 'red'),
    getLolPositionIcon('kda'),
  ]).toEqual([undefined, undefined, undefined]);
  expect(getLolPositionIcon('BOT', true)).toBe(lolImages.adc_active);
});

test.each([
  ['clown', [10]],
  ['happy', [10, 11, 12]],
  ['cookie', []],
])('the reaction "%s" is dressed up in the months %j', (type, months) => {
  // The clock can only be set while the timers are fake.
  jest.useFakeTimers();
  const pictures = Array.from({ length: 12 }, (_, month) => {
    jest.setSystemTime(new Date(2026, month, 1));
    return getReactionIconImageSource(type);
  });
  jest.useRealTimers();
  // Without this, twelve times undefined would pass as a reaction that never changes.
  expect(pictures).not.toContain(undefined);
  // January is the plain picture to compare with. A different one at index 9 yields 10, for
  // October.
  expect(pictures.flatMap((picture, month) => (picture === pictures[0] ? [] : month + 1))).toEqual(
    months,
  );
});
