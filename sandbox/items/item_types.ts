const MASCOTS: [id: string, name: string, rarityClass: number, cookieCost: number][] = [
  ['otter', 'Ollie the Otter', 1, 100],
  ['badger', 'Bristle the Badger', 2, 250],
  ['heron', 'Harriet the Heron', 3, 500],
];

export const ITEM_TYPES = MASCOTS.map(([id, name, rarityClass, cookieCost]) => ({
  id,
  name,
  type: 'mascot',
  archetype: 'mascot',
  config: { rarity_class: String(rarityClass), cookie_cost: cookieCost },
}));
