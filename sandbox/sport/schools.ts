import { hashText } from '../random';

/** Each town has a school of each kind. */
export const SCHOOL_KINDS = ['University', 'State', 'Tech', 'College'];

const MASCOTS = 'Herons Badgers Lanterns Voyagers Otters Ramblers Comets Foxes Mariners'.split(' ');
const COLORS = '#9C2542 #27496D #3F7D4E #B3661E #6F4FA3 #13909C #7B3F2A'.split(' ');

/** A school is the same in all its sports. Its code is the town's first letters and that of the kind. */
export function describeSchool(town: string, kind: string) {
  const school = `${town} ${kind}`;
  const luck = hashText(school);
  return {
    team: `${town.slice(0, 3)}${kind[0]}`.toUpperCase(),
    name: `${school} ${MASCOTS[luck % MASCOTS.length]}`,
    color: COLORS[luck % COLORS.length],
    metadata: { school, city: town },
  };
}
