import { sumBy } from '@/utils/numbers';

/** Item types of the mascots that everybody has. There is no fifth. */
export const DEFAULT_MASCOT = {
  DEFAULT_1: 'default-1',
  DEFAULT_2: 'default-2',
  DEFAULT_3: 'default-3',
  DEFAULT_4: 'default-4',
  DEFAULT_6: 'default-6',
  DEFAULT_7: 'default-7',
  DEFAULT_8: 'default-8',
} as const;

const BY_REMAINDER = ([1, 2, 3, 4, 2, 6, 7, 8] as const).map(
  (number) => DEFAULT_MASCOT[`DEFAULT_${number}`],
);

/** The mascot of somebody who has chosen none: always the same one for the same person. */
export function getDefaultMascotForUser(userId = ''): string {
  const characters = [...userId.replace(/[^a-z0-9]/gi, '')];
  const total = sumBy(characters, (character) => character.charCodeAt(0));
  return BY_REMAINDER[total % BY_REMAINDER.length];
}
