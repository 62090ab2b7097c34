import { gradient, picture } from './drawings';

const BALL = 'M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17Z';

/** What is drawn, and the colours of its tile. */
export type Sign = [lines: string, light: string, dark: string];

const SIGNS: Record<string, Sign> = {
  advice: ['M9 15.5a6.5 6.5 0 1 1 6 0V17H9ZM10 20.5h4', '#3d8bf5', '#1a4fc4'],
  backRoom: ['M7 20.5v-17h10v17M4.5 20.5h15M13.5 12v.5', '#606f8c', '#344054'],
  baseball: [
    `${BALL}M6 6.2c3.4 3.3 3.4 8.3 0 11.6M18 6.2c-3.4 3.3-3.4 8.3 0 11.6`,
    '#ef5350',
    '#b3261e',
  ],
  basketball: [
    `${BALL}M3.5 12h17M12 3.5v17M6 6c3 3.5 3 8.5 0 12M18 6c-3 3.5-3 8.5 0 12`,
    '#ff7a29',
    '#d9500f',
  ],
  football: [
    'M4 20c-1.5-9 7-17.5 16-16 1.5 9-7 17.5-16 16ZM9 15l6-6M10 11.5l2.5 2.5M12 9.5l2.5 2.5',
    '#00ceb8',
    '#00958f',
  ],
  hockey: [
    'M7 3.5l5 13.5a3.5 3.5 0 0 0 3.3 2.3h5.2v-4h-4.5l-4.4-11.8ZM3 19h4.5',
    '#4fb3e8',
    '#1f6fb0',
  ],
  news: ['M4 9.5v5h3.5L16 19V5L7.5 9.5ZM8 15l1.5 5M19.5 9.5v5', '#ff2b6d', '#c2184f'],
  sundays: [
    'M5 6h11.5v8a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4ZM16.5 8h1.5a2.5 2.5 0 0 1 0 5h-1.5M4 21h14',
    '#ffae58',
    '#e07f1f',
  ],
  trades: ['M4 8.5h15l-4-4M20 15.5H5l4 4', '#6e7df5', '#4c45c9'],
};

/** A tile with a sign that a pen has drawn on a grid of 24. */
export const drawSign = ([lines, light, dark]: Sign) =>
  picture(`${gradient(light, dark)}
    <path d="M0 0h200v200H0z" fill="url(#shade)"/>
    <path d="M0 0h200L0 200z" fill="#fff" opacity=".12"/>
    <path d="${lines}" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round"
      stroke-linejoin="round" transform="translate(40 40) scale(5)"/>`);

/** The tile of a seeded channel, by its key. */
export const drawChannel = (key: string) => drawSign(SIGNS[key] ?? SIGNS.advice);
