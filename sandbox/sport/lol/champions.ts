/** Made-up champions, by the position that plays them, the most popular first. */
const NAMES: Record<string, string> = {
  TOP: 'Borgrim, Old Tusk, Karrow, Maulden, Thessa, Ironvow, Grendra, Hollow King',
  JUN: 'Skitter, Varn, Moss Mother, Rikka, Fangmoor, Umbri, Tallow, Wren Ash',
  MID: 'Ysolde, Cinder, Quill, Noctavia, Ember Sage, Zephyrin, Orrery, Malvo',
  ADC: 'Flint, Sparrowhawk, Calyx, Dead Eye Dot, Rhiannel, Bolt, Tamsin, Kessa',
  SUP: 'Lumen, Brother Moth, Pip, Halcyon, Anchor, Marigold, Thistle, Oona',
};

export const CHAMPIONS = Object.entries(NAMES).flatMap(([position, names]) =>
  names.split(', ').map((name) => ({
    hero_id: name.toLowerCase().replaceAll(' ', ''),
    name,
    position,
  })),
);

export const ROLES = Object.keys(NAMES);

export const championsOf = (role: string) => CHAMPIONS.filter(({ position }) => position === role);
