import type { PackagedPicture } from '@/assets';
import type { Tone } from '@/assets/art/tones';
import { mascotShopImages as art } from '@/assets/catalogues/mascot_shop';
import config from '@/core/config';
import type { MascotItemType } from '@/core/services';
import { BUILT_IN_DURATIONS } from './moods';

/** What a mascot's pictures, moods and rarity are read from. */
export type MascotConfig = MascotItemType['config'];

interface RarityClass {
  name: string;
  color?: string;
  /** Of the stage on which one is shown alone. */
  tone: Tone;
  /** What a mascot stands on in a grid, and in a list. */
  gridCard: PackagedPicture;
  listCard: PackagedPicture;
}

const UNKNOWN: RarityClass = {
  name: '',
  tone: 'orange',
  gridCard: art.mascotGridOrange,
  listCard: art.imgMascotTableOrange,
};

/** By `rarity_class`, the commonest first. */
const CLASSES = new Map<string | undefined, RarityClass>([
  [
    '1',
    {
      name: 'Common',
      tone: 'gray',
      color: '#a3bbd3',
      gridCard: art.mascotGridGrey,
      listCard: art.imgMascotTableGrey,
    },
  ],
  [
    '2',
    {
      name: 'Special',
      tone: 'green',
      color: '#45e8a7',
      gridCard: art.mascotGridGreen,
      listCard: art.imgMascotTableGreen,
    },
  ],
  [
    '3',
    {
      name: 'Rare',
      tone: 'blue',
      color: '#59a7ff',
      gridCard: art.mascotGridBlue,
      listCard: art.imgMascotTableBlue,
    },
  ],
  [
    '4',
    {
      name: 'Epic',
      tone: 'lilac',
      color: '#bd66ff',
      gridCard: art.mascotGridPurple,
      listCard: art.imgMascotTablePurple,
    },
  ],
  ['5', { ...UNKNOWN, name: 'Legend', color: '#ff7a5a' }],
]);

/** An unknown class has no name and no colour, but the legends' cards. */
export const getRarityClass = (rarityClass: string | undefined): RarityClass =>
  CLASSES.get(rarityClass) ?? UNKNOWN;

export const getRarityColor = (rarityClass: string | undefined): string | undefined =>
  getRarityClass(rarityClass).color;

export const getRarityTextFromConfig = (mascot: MascotConfig | null | undefined): string =>
  getRarityClass(mascot?.rarity_class).name;

/** Where the built-in mascot's pictures are. */
export const getBuiltInAssetsUrl = (): string => `${config.app.asset_url}/images/mascots/default`;

/** The mascot of the shop and the league for whoever has chosen none. */
export const getBuiltInMascot = (starter: boolean) => ({
  starter,
  id: '',
  name: 'Tavolen Bot',
  config: { assets_url: getBuiltInAssetsUrl(), duration_config: { ...BUILT_IN_DURATIONS } },
});
