import { DEFAULT_CBB_BRACKET_REGION_MAP } from '@/rules/brackets';
import { hashText } from '../../random';
import { COLLEGES } from '../names';
import type { Team } from '../sport';

export interface School extends Team {
  seed: number;
  /** Its region, in upper case. */
  bracket: string;
}

const REGIONS = [1, 2, 3, 4].map((place) => DEFAULT_CBB_BRACKET_REGION_MAP[place].toUpperCase());

/** Each town has four schools; a code is the town's first letters and that of the kind. */
const KINDS = ['University', 'State', 'Tech', 'College'];
/** In each region one more school plays for the place of this seed. */
const PLAY_INS = [
  ['Quarry Hill', 16],
  ['Juniper Bay', 11],
  ['Ironwood', 16],
  ['Kestrel Point', 11],
] as const;

const MASCOTS = 'Herons Badgers Lanterns Voyagers Otters Ramblers Comets Foxes Mariners'.split(' ');
const COLORS = '#9C2542 #27496D #3F7D4E #B3661E #6F4FA3 #13909C #7B3F2A'.split(' ');
const CONFERENCES = ['Great Rivers', 'High Plains', 'Coastal', 'Timberline', 'Old Post Road'];
const REGULAR_GAMES = 32;

function createSchool(town: string, kind: string, seed: number, bracket: string): School {
  const school = `${town} ${kind}`;
  const luck = hashText(school);
  const wins = 30 - Math.ceil(seed * 0.6) - (luck % 3);
  return {
    team: `${town.slice(0, 3)}${kind[0]}`.toUpperCase(),
    name: `${school} ${MASCOTS[luck % MASCOTS.length]}`,
    color: COLORS[luck % COLORS.length],
    metadata: { school, city: town, conference: CONFERENCES[luck % CONFERENCES.length] },
    record: { w: wins, l: REGULAR_GAMES - wins },
    seed,
    bracket,
  };
}

export const SCHOOLS: readonly School[] = REGIONS.flatMap((region, place) => {
  const [town, playInSeed] = PLAY_INS[place];
  const seeded = COLLEGES.map((_name, index) =>
    createSchool(COLLEGES[(index + 4 * place) % COLLEGES.length], KINDS[place], index + 1, region),
  );
  return [...seeded, createSchool(town, KINDS[0], playInSeed, region)];
});
