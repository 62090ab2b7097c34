/*
 * Lists what items there are: mascots for sale, built-in ones and the box. Prices and odds both
 * follow from a mascot's rarity class, so buying, drawing and the daily rotation agree on one
 * table. The lists are built anew for each call, because their asset addresses contain the world's
 * content address, which is known only once that server runs.
 */
import { DEFAULT_MASCOT } from '@/rules/league';
import { getMoods } from '@/rules/mascots/moods';
import { Refusal, type World } from '../domain';

export const BOX = 'lootbox-standard';
const BOX_COST = 30;

/** From rarity class 1 to 5: the price, and how many lots a mascot of the class has in the box. */
const CLASSES = [
  { cost: 20, lots: 16 },
  { cost: 40, lots: 10 },
  { cost: 80, lots: 6 },
  { cost: 150, lots: 3 },
  { cost: 300, lots: 1 },
];

/**
 * The rarity, less one, is an index into CLASSES; a value outside 1 to 5 would throw as soon as
 * the module loads.
 */
interface MascotKind {
  id: string;
  name: string;
  /** From 1 to 5, the rarest. */
  rarity: number;
  settings?: { legacy?: true; jersey?: true; defeat_effect?: string };
}

/**
 * The classes hold 2, 2, 3, 3 and 2 mascots, which makes 32 + 20 + 18 + 9 + 2 = 81 lots. An otter
 * thus comes out of a box with 16/81, about 20%, the kraken with 1/81. A new entry shifts these
 * odds, and the order counts as well, since seeded picks go by position.
 */
const MASCOTS: MascotKind[] = [
  { id: 'otter', name: 'Ollie the Otter', rarity: 1, settings: { legacy: true } },
  { id: 'marmot', name: 'Milo the Marmot', rarity: 1 },
  { id: 'badger', name: 'Bristle the Badger', rarity: 2 },
  { id: 'puffin', name: 'Pepper the Puffin', rarity: 2 },
  { id: 'heron', name: 'Harriet the Heron', rarity: 3 },
  { id: 'lynx', name: 'Lottie the Lynx', rarity: 3, settings: { jersey: true } },
  { id: 'walrus', name: 'Wallace the Walrus', rarity: 3 },
  { id: 'narwhal', name: 'Nell the Narwhal', rarity: 4 },
  { id: 'yeti', name: 'Yuri the Yeti', rarity: 4 },
  { id: 'fox', name: 'Fennel the Fox', rarity: 4 },
  { id: 'phoenix', name: 'Fen the Phoenix', rarity: 5 },
  { id: 'kraken', name: 'Koral the Kraken', rarity: 5, settings: { defeat_effect: 'stars' } },
];

/** Every mascot's id, as often as it has lots. */
export const LOTS = MASCOTS.flatMap(({ id, rarity }) =>
  Array<string>(CLASSES[rarity - 1].lots).fill(id),
);

/** The mascots that can be bought. */
export const mascotTypes = ({ contentUrl }: World) =>
  MASCOTS.map(({ id, name, rarity, settings }) => ({
    id,
    name,
    type: 'mascot',
    archetype: 'mascot',
    config: {
      rarity_class: String(rarity),
      cookie_cost: CLASSES[rarity - 1].cost,
      rarity: CLASSES[rarity - 1].lots / LOTS.length,
      assets_url: `${contentUrl}/mascots/${id}`,
      feature_emotion: getMoods(settings ?? {}).IDLE_HAPPY,
      ...settings,
    },
  }));

/** The mascots that everybody has, and nobody can buy. */
const builtInTypes = ({ contentUrl }: World) =>
  Object.values(DEFAULT_MASCOT).map((id) => ({
    id,
    name: 'Tavolen Bot',
    type: 'mascot',
    archetype: 'built_in_mascot',
    config: {
      cookie_cost: undefined,
      assets_url: `${contentUrl}/images/mascots/${id}`,
      legacy: true,
    },
  }));

export const itemTypes = (world: World) => [
  ...mascotTypes(world),
  ...builtInTypes(world),
  {
    id: BOX,
    name: 'Random Mascot',
    type: 'lootbox',
    archetype: 'lootbox',
    config: { cookie_cost: BOX_COST },
  },
];

/**
 * Finds built-in mascots too; buyItem() refuses those for their undefined cost.
 */
export function findItemType(world: World, typeId: string) {
  const type = itemTypes(world).find(({ id }) => id === typeId);
  if (!type) throw new Refusal('There is no such item.', 'not_found');
  return type;
}
