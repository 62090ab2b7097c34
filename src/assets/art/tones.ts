import type { Paint } from './types';

/** All artwork is painted in these, each as a light, a main and a dark colour. */
const table = {
  mint: ['#5ceeda', '#00ceb8', '#00958f'],
  aqua: ['#7fe0ff', '#00baff', '#1b7fc4'],
  blue: ['#7fb5ff', '#3d8bf5', '#1a4fc4'],
  purple: ['#a9b3ff', '#6e7df5', '#4c45c9'],
  lilac: ['#db9cff', '#bd66ff', '#8230e0'],
  pink: ['#ffb3d4', '#ff7db6', '#c93a86'],
  red: ['#ff8aa3', '#ff2b6d', '#c2184f'],
  salmon: ['#ffa3b8', '#ff6086', '#d13c63'],
  orange: ['#ffb25e', '#ff7a29', '#d9500f'],
  yellow: ['#ffd29c', '#ffae58', '#e07f1f'],
  gold: ['#ffe58a', '#ffc83d', '#e09412'],
  green: ['#8ff2ca', '#45e8a7', '#1a9e68'],
  bronze: ['#f0b88a', '#cd8450', '#93552b'],
  silver: ['#ffffff', '#d8e2ed', '#93a5bd'],
  gray: ['#d8e2ed', '#a3bbd3', '#6b7f9c'],
  slate: ['#8494b3', '#606f8c', '#344054'],
  navy: ['#3a4166', '#1c2447', '#0d1230'],
  white: ['#ffffff', '#ffffff', '#d8e2ed'],
} as const;

export type Tone = keyof typeof table;

/** The theme that a picture is drawn for. */
export type Shade = 'dark' | 'light';

export const light = (tone: Tone): string => table[tone][0];
export const main = (tone: Tone): string => table[tone][1];
export const dark = (tone: Tone): string => table[tone][2];

/** Light falls from above on everything. */
export const lit = (tone: Tone): Paint => [light(tone), main(tone)];
export const deep = (tone: Tone): Paint => [main(tone), dark(tone)];

export const WHITE = main('white');
export const INK = dark('navy');

/** What pictures of a theme stand on, and the quiet lines upon it. */
export const grounds: Record<Shade, { card: string; trim: string }> = {
  dark: { card: '#252942', trim: '#414869' },
  light: { card: '#eef2f7', trim: '#c9d6e6' },
};
