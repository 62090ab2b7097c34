// Badges, medals and trophies.
import { area, bothSides, box, drawing, line, oval, sparkle, square, star } from './shapes';
import { type SymbolName, symbol } from './symbols';
import { dark, deep, grounds, light, lit, main, type Shade, type Tone, WHITE } from './tones';
import type { Drawing } from './types';

/**
 * Reaches from 10 to 90 across and from 3 to 97 down, on a grid of 100.
 */
export const SHIELD = 'M50 3l40 13v32c0 24-17 40-40 49C27 88 10 72 10 48V16Z';
/**
 * The same form drawn in by 7 units at the sides and 8 at top and foot, which is the width of rim
 * that stays visible. The pale left half in `shield` repeats these coordinates, so a change here
 * has to be made there too.
 */
const SHIELD_FIELD = 'M50 11l33 10.5V48c0 19.5-13.5 32.5-33 41C30.5 80.5 17 67.5 17 48V21.5Z';

/** A shield that carries whatever is laid upon it. */
export const shield = (tone: Tone, rim = light(tone)) => [
  area(SHIELD, rim),
  area(SHIELD_FIELD, deep(tone)),
  area('M50 11v78C30.5 80.5 17 67.5 17 48V21.5Z', WHITE, 0.12),
];

/** The badge of a game: its symbol on a shield. */
export const badge = (name: SymbolName, tone: Tone, shade: Shade = 'dark', size = 64): Drawing =>
  square(size, [
    ...shield(tone, shade === 'dark' ? light(tone) : dark(tone)),
    symbol(name, 50, 45, 42, WHITE),
    area(star(50, 75, 6, 2.6, 5), light('gold')),
  ]);

/** An award: its symbol on a rosette with ribbons. */
export const medal = (name: SymbolName, tone: Tone, shade: Shade = 'dark', size = 46): Drawing =>
  square(size, [
    ...bothSides(area('M30 60 17 91l15-3 9 11 11-31Z', shade === 'dark' ? dark(tone) : main(tone))),
    area(star(50, 41, 41, 35, 14), lit(tone)),
    area(oval(50, 41, 28), dark(tone)),
    symbol(name, 50, 41, 34, WHITE),
  ]);

/**
 * Handles and stem come first because the bowl covers their ends: the stem starts at 58 and the
 * bowl reaches 63. The rim then hides the bowl's flat top. The size sets only the points on
 * screen; `place` scales from the grid of 100 and ignores it.
 */
export const trophy = (tone: Tone, size = 48): Drawing =>
  square(size, [
    ...bothSides(line('M27 19H11c0 17 7 26 21 29', dark(tone), 6)),
    area('M44 58h12l3 20H41Z', dark(tone)),
    area('M25 10h50v25c0 17-11 28-25 28S25 52 25 35Z', lit(tone)),
    area('M50 10h25v25c0 17-11 28-25 28Z', dark(tone), 0.25),
    area(box(21, 6, 58, 8, 4), light(tone)),
    area(star(50, 36, 13, 5.5, 5), dark(tone)),
    area(box(33, 74, 34, 9, 3), main(tone)),
    area(box(26, 81, 48, 14, 4), deep('slate')),
    area(box(40, 86, 20, 4, 2), light(tone)),
    sparkle(86, 62, 7, light(tone)),
  ]);

/**
 * The dark outline lies underneath and shows 5 of its 10 units around the gold, which sets the
 * crown off from what is behind it. The gold stops at 76, under the band from 72 to 84, and the
 * red stone ends at 68, clear of that band.
 */
export const crown = (size = 24): Drawing =>
  square(size, [
    line('M12 32l20 18 18-30 18 30 20-18-8 48H20Z', dark('navy'), 10),
    area('M12 32l20 18 18-30 18 30 20-18-8 44H20Z', lit('gold')),
    area(oval(12, 30, 7) + oval(50, 17, 8) + oval(88, 30, 7), light('gold')),
    area(box(18, 72, 64, 12, 4), dark('gold')),
    area('M50 46l8 11-8 11-8-11Z', main('red')),
  ]);

/** An admission ticket with a stub. */
export const ticket = (name: SymbolName, tone: Tone, width = 48): Drawing => ({
  ...drawing(100, 64, [
    area(
      'M8 0h84a8 8 0 0 1 8 8v15a9 9 0 0 0 0 18v15a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8V41a9 9 0 0 0 0-18V8a8 8 0 0 1 8-8Z',
      deep(tone),
    ),
    line('M72 8v6M72 22v6M72 36v6M72 50v6', light(tone), 3),
    symbol(name, 40, 32, 34, WHITE),
  ]),
  width,
  height: width * 0.64,
});

/** A payment card. The services have no marks here, only a colour and a symbol each. */
export const paymentCard = (name: SymbolName, tone: Tone): Drawing =>
  drawing(40, 26, [
    area(box(0, 0, 40, 26, 4), deep(tone)),
    area(box(4, 6, 8, 6, 1.5), light('gold')),
    line('M5 20h10', grounds.light.card, 2, 0.7),
    symbol(name, 28, 13, 15, WHITE),
  ]);
