/*
 * Composes the mascot pages' pictures on import and gathers them in one table. `backdrop` fills a
 * 412 by 420 ground and scatters paws and stars over it, while `riddle` and `present` are drawn
 * once from plain shapes. The grid and table stages all receive `STAGE_LIGHT` as their centre, so
 * a mascot placed by the same share lines up with them.
 */
import { creature } from '../art/creatures';
import { corner, icon, tile } from '../art/marks';
import { stage } from '../art/scenes';
import { area, box, drawing, group, letters, line, oval } from '../art/shapes';
import { type SymbolName, symbol } from '../art/symbols';
import { dark, deep, lit, main, type Tone, WHITE } from '../art/tones';

/** Where on its card a mascot stands: a little right of the middle, as a share of the width. */
export const STAGE_LIGHT = 0.56;

/**
 * Each entry is "x y" in the units of the 412 by 420 backdrop, separated by one space because
 * `mark` splits on it.
 */
const PAWS = ['76 96', '220 38', '394 52', '60 190', '330 170'];
const STARS = ['130 102', '310 106', '250 230', '120 280'];
/**
 * Takes the symbol and size first and returns a function of the place alone, which can be handed
 * straight to `map`.
 */
const mark = (name: SymbolName, size: number) => (place: string) => {
  // "76 96" becomes the numbers 76 and 96.
  const [x, y] = place.split(' ').map(Number);
  return symbol(name, x, y, size, WHITE);
};

/** What the shop's pages stand before. */
const backdrop = (tone: Tone) =>
  drawing(412, 420, [
    area(box(0, 0, 412, 420, 0), deep(tone)),
    area(oval(206, 420, 250, 150), main(tone), 0.5),
    group('', [...PAWS.map(mark('paw', 26)), ...STARS.map(mark('star', 22))], 0.14),
  ]);

/**
 * The parts overlap, so `riddle` draws every outline first and every filling after. The fillings
 * then hide the lines that run inside the figure, and one white edge is left around the whole.
 * Outlining and filling part by part would leave seams where the later parts cross the earlier
 * ones.
 */
const SILHOUETTE = [
  box(18, 14, 64, 52, 24),
  oval(26, 18, 11),
  oval(74, 18, 11),
  box(30, 56, 40, 38, 14),
  'M64 92c16 4 26-6 24-22l8-2c6 24-10 38-32 34Z',
];

/** A mascot that nobody has seen yet. */
const riddle = drawing(100, 108, [
  ...SILHOUETTE.map((part) => line(part, WHITE, 8)),
  ...SILHOUETTE.map((part) => area(part, dark('purple'))),
  letters('?', 50, 41, 40, WHITE),
]);

/** A wrapped one. */
const present = drawing(100, 100, [
  line('M50 30C40 8 18 10 22 22s18 10 28 8c10 2 24 4 28-8S60 8 50 30Z', dark('gold'), 7),
  area(box(12, 44, 76, 50, 8), main('lilac')),
  area(box(6, 30, 88, 20, 7), lit('lilac')),
  area(box(42, 30, 16, 64, 0), main('gold')),
]);

/** Mascots on display and in the shop; the colours stand for how rare one is. */
export const mascotShopImages = {
  mascot: creature('fox', 'orange'),
  shopIcon: tile('storefront', 'lilac'),
  mysteryMascot: riddle,
  present,
  myMascot: creature('bear', 'bronze'),
  myMascot2: icon('paw'),
  vevorerUza: creature('robot', 'mint', 120),
  shopBackdrop: backdrop('purple'),
  myMascotsBackdrop: backdrop('blue'),
  mascotGridBlue: stage('blue', 120, 140, { center: STAGE_LIGHT }),
  mascotGridGreen: stage('green', 120, 140, { center: STAGE_LIGHT }),
  mascotGridGrey: stage('gray', 120, 140, { center: STAGE_LIGHT }),
  mascotGridOrange: stage('orange', 120, 140, { center: STAGE_LIGHT }),
  mascotGridPurple: stage('lilac', 120, 140, { center: STAGE_LIGHT }),
  imgMascotTableBlue: stage('blue', 240, 180, { center: STAGE_LIGHT }),
  imgMascotTableGreen: stage('green', 240, 180, { center: STAGE_LIGHT }),
  imgMascotTableGrey: stage('gray', 240, 180, { center: STAGE_LIGHT }),
  imgMascotTableOrange: stage('orange', 240, 180, { center: STAGE_LIGHT }),
  imgMascotTablePurple: stage('lilac', 240, 180, { center: STAGE_LIGHT }),
  imgMascotTableLucky: stage('gold', 240, 180, { center: STAGE_LIGHT }),
  cornerBlue: corner('star', 'blue'),
  cornerGreen: corner('star', 'green'),
  cornerGrey: corner('star', 'gray'),
  cornerOrange: corner('star', 'orange'),
  cornerPurple: corner('star', 'lilac'),
} as const;
