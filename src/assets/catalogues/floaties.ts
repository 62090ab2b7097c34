import { face } from '../art/faces';

/** What floats up over a topic. The names travel to the server and to everybody watching. */
export const floatieImages = {
  floatie_heart: face('heart'),
  floatie_fire: face('fire'),
} as const;

export const FLOATIE_LIST = ['floatie_heart', 'floatie_fire'] as const;

export const getRandomFloatie = () => FLOATIE_LIST[Math.round(Math.random())];
