import config from '@/core/config';
import {
  getActionMoods,
  getBuiltInMascot,
  getIdleMoods,
  getMoods,
  getPlayTime,
  getRarityClass,
  getRarityTextFromConfig,
  getStillUrl,
  getUrl,
  MascotMoods,
} from '.';

const { DefaultMascotMoods, Moods, Moods_Attack, MoodsV2, MoodsHome, MoodsAway } = MascotMoods;

test.each([
  ['none', undefined, [false, false], DefaultMascotMoods],
  ['a plain one', {}, [true, true], MoodsV2],
  ['a first one', { legacy: true }, [true, false], Moods],
  ['one with times', { duration_config: {} }, [false, false], Moods],
  ['a first one that attacks', { legacy: true }, [false, true], Moods_Attack],
  ['a jersey at home', { jersey: true, legacy: true }, [false, true], MoodsHome],
  ['a jersey on the road', { jersey: true }, [true, false], MoodsAway],
] as const)('%s has its own moods', (_case, mascot, [isAway, isAttacking], table) => {
  expect(getMoods(mascot, isAway, isAttacking)).toBe(table);
});

test('half of the moods are free, in their order, and the built-in mascot has two of each', () => {
  const first = { legacy: true };
  expect(getIdleMoods(first)).toEqual(['idle', 'idle_happy', 'action_joy01', 'action_joy02']);
  expect(getActionMoods(first)).toEqual([
    'idle_nervous',
    'idle_sad',
    'action_hurt01',
    'action_hurt02',
  ]);
  expect(getActionMoods({ jersey: true }, true)).toContain('white_dance');
  expect([getIdleMoods(null), getActionMoods(null)]).toEqual([
    ['idle', 'action_joy01'],
    ['idle_sad', 'action_hurt01'],
  ]);
});

test('a mood lasts as long as its mascot says, else as the built-in one plays it', () => {
  const quick = { duration_config: { idle_sad: 700 } };
  expect([getPlayTime(quick, 'idle_sad'), getPlayTime(quick, 'action_joy01')]).toEqual([700, 6300]);
  expect(getPlayTime(undefined, 'victory')).toBe(1260);
});

test('the address of a picture tells its folder, size and format', () => {
  const otter = { assets_url: 'https://x/otter' };
  const { asset_url: base } = config.app;
  const small = { config: otter, urlSuffix: '-mobile-small' } as const;
  expect(getUrl(small, 'idle')).toBe('https://x/otter/idle-mobile-small.gif');
  expect(getUrl({ ...small, isSticker: true, format: 'webp' }, 'idle')).toBe(
    'https://x/otter/stickers/animations/idle-mobile-small.webp',
  );
  expect(getUrl(small, 'stars', true)).toBe(`${base}/images/effects/stars-mobile-small.gif`);
  expect([getUrl({}, 'idle'), getStillUrl(undefined, 'idle')]).toEqual(['', '']);
});

test('only a known rarity has a name and a colour', () => {
  expect(getRarityTextFromConfig({ rarity_class: '5' })).toBe('Legend');
  expect(getRarityTextFromConfig({ rarity_class: '7' })).toBe('');
  expect(getRarityTextFromConfig(null)).toBe('');
  expect(getRarityClass('')).toEqual({ ...getRarityClass('5'), name: '', color: undefined });
});

test('the built-in mascot is a new record each time', () => {
  const mascot = getBuiltInMascot(false);
  expect(mascot).toMatchObject({ id: '', starter: false, name: 'Tavolen Bot' });
  mascot.config.duration_config.idle = 1;
  expect(getBuiltInMascot(true).config.duration_config.idle).toBe(1260);
});
