import { DEFAULT_MASCOT } from '@/rules/league';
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

const DEFAULT_NAMES = ['Pip', 'Dot', 'Moss', 'Biscuit', 'Juno', 'Tango', 'Wicket'];

type Row = [id: string, name: string, rarityClass: number];

const ROWS: Row[] = [
  ['otter', 'Ollie the Otter', 1],
  ['badger', 'Bristle the Badger', 2],
  ['puffin', 'Pepper the Puffin', 2],
  ['marmot', 'Milo the Marmot', 2],
  ['heron', 'Harriet the Heron', 3],
  ['lynx', 'Lottie the Lynx', 3],
  ['walrus', 'Wallace the Walrus', 3],
  ['narwhal', 'Nell the Narwhal', 4],
  ['yeti', 'Yuri the Yeti', 4],
  ['phoenix', 'Fen the Phoenix', 5],
  ['kraken', 'Koral the Kraken', 5],
  ...Object.values(DEFAULT_MASCOT).map((id, index): Row => [id, DEFAULT_NAMES[index], 1]),
];

/** Every mascot's id, as often as it has lots. */
export const LOTS = ROWS.flatMap(([id, , rarity]) =>
  Array<string>(CLASSES[rarity - 1].lots).fill(id),
);

export const mascotTypes = ({ contentUrl }: World) =>
  ROWS.map(([id, name, rarity]) => ({
    id,
    name,
    type: 'mascot',
    archetype: 'mascot',
    config: {
      rarity_class: String(rarity),
      cookie_cost: CLASSES[rarity - 1].cost,
      rarity: CLASSES[rarity - 1].lots / LOTS.length,
      assets_url: `${contentUrl}/mascots/${id}`,
      feature_emotion: 'idle_happy',
    },
  }));

export const itemTypes = (world: World) => [
  ...mascotTypes(world),
  {
    id: BOX,
    name: 'Random Mascot',
    type: 'lootbox',
    archetype: 'lootbox',
    config: { cookie_cost: BOX_COST },
  },
];

export function findItemType(world: World, typeId: string) {
  const type = itemTypes(world).find(({ id }) => id === typeId);
  if (!type) throw new Refusal('There is no such item.', 'not_found');
  return type;
}
