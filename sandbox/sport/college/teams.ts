/*
 * Makes up the field of the college tournament when the module loads: in each of four regions a
 * seeded list of schools and one extra for the play-in. Records, ranks and conferences follow from
 * seed, region and a hash of the name, so they come out the same on each load.
 */
import { DEFAULT_CBB_BRACKET_REGION_MAP } from '@/rules/brackets';
import { hashText } from '../../random';
import { COLLEGES } from '../names';
import { describeSchool, SCHOOL_KINDS } from '../schools';
import type { Team } from '../sport';

export interface School extends Team {
  seed: number;
  /** Its region, in upper case. */
  bracket: string;
}

const REGIONS = [1, 2, 3, 4].map((place) => DEFAULT_CBB_BRACKET_REGION_MAP[place].toUpperCase());

/** In each region one more school plays for the place of this seed. */
const PLAY_INS = [
  ['Quarry Hill', 16],
  ['Juniper Bay', 11],
  ['Ironwood', 16],
  ['Kestrel Point', 11],
] as const;

const CONFERENCES = ['Great Rivers', 'High Plains', 'Coastal', 'Timberline', 'Old Post Road'];
const REGULAR_GAMES = 32;
/** The poll names so many of the best. */
const RANKED = 25;

function createSchool(town: string, kind: string, seed: number, region: number): School {
  // Seed 7 in the first region ranks 25th and is still named; in the second it is 26th and gets no
  // rank.
  const rank = REGIONS.length * (seed - 1) + region + 1;
  const school = describeSchool(town, kind);
  const luck = hashText(school.metadata.school);
  // Seed 1 wins 27 to 29 games, seed 16 wins 18 to 20.
  const wins = 30 - Math.ceil(seed * 0.6) - (luck % 3);
  return {
    ...school,
    metadata: {
      ...school.metadata,
      conference: CONFERENCES[luck % CONFERENCES.length],
      division: 'D1',
      ...(rank <= RANKED && { rank }),
    },
    record: { w: wins, l: REGULAR_GAMES - wins },
    seed,
    bracket: REGIONS[region],
  };
}

export const SCHOOLS: readonly School[] = REGIONS.flatMap((_name, place) => {
  const [town, playInSeed] = PLAY_INS[place];
  // Each region starts four colleges further on, so a town gets different seeds.
  const seeded = COLLEGES.map((_name, index) =>
    createSchool(
      COLLEGES[(index + 4 * place) % COLLEGES.length],
      SCHOOL_KINDS[place],
      index + 1,
      place,
    ),
  );
  // Shares seed and region with a school above, and that pair is what makes the draw play a
  // play-in game.
  return [...seeded, createSchool(town, SCHOOL_KINDS[0], playInSeed, place)];
});
