// What a league plays for, first place and last, and the grounds on which it is shown.
import { crown, trophy } from './prizes';
import { area, bothSides, box, letters, line, oval, place, sparkle, square, star } from './shapes';
import { dark, deep, INK, light, lit, main, type Tone, WHITE } from './tones';
import type { Paint, Shape } from './types';

/** Each stands on the same plinth, with a plate in its own metal. */
const onPlinth = (plate: Tone, shapes: Shape[]) =>
  square(88, [
    ...shapes,
    area(box(31, 77, 38, 7, 2), main('slate')),
    area(box(25, 82, 50, 15, 3), deep('navy')),
    line(box(25, 82, 50, 15, 3), main('slate'), 1),
    area(box(38, 87, 24, 5, 1.5), lit(plate)),
  ]);

/**
 * The foot stays at y 78, one unit below the top of the plinth, whatever the top: from 56 the
 * sides fall by 78 - 56 = 22. The top may be 70 at most, since the path writes a minus before 70 -
 * top, and a negative result would put two in a row. It is drawn first, so that what it carries
 * hides its upper end.
 */
const stem = (tone: Tone, top: number) =>
  area(
    `M45 ${top}h10c-1 8 1 ${72 - top} 9 ${78 - top}H36c8-6 10-${70 - top} 9-${78 - top}Z`,
    deep(tone),
  );

export const beastBowl = () =>
  onPlinth('silver', [
    stem('silver', 56),
    ...bothSides(area('M24 40C8 36 4 20 12 6c1 14 8 19 18 21Z', lit('yellow'))),
    area('M20 26h60c0 22-12 34-30 34S20 48 20 26Z', deep('silver')),
    area(box(17, 21, 66, 7, 3.5), WHITE),
    line('M43 35l-4 14M52 34l-4 18M61 35l-4 14', main('red'), 3),
  ]);

/**
 * The translucent dark half, from x 50 to 72, shades one side only and so stays out of bothSides.
 * The crown has a grid of 100, so a width of 42 scales it by 0.42; its band ends at 18 + (84 - 50)
 * * 0.42 = 32.3, just over the rim at 30.
 */
export const kingsCup = () =>
  onPlinth('gold', [
    stem('gold', 58),
    ...bothSides(line('M30 36H17c0 12 7 18 18 19', dark('gold'), 4)),
    area('M28 30h44v10c0 14-9 22-22 22s-22-8-22-22Z', lit('gold')),
    area('M50 30h22v10c0 14-9 22-22 22Z', dark('gold'), 0.25),
    place(crown(), 50, 18, 42),
    area(oval(50, 45, 5, 6), deep('purple')),
    ...bothSides(area(oval(38, 43, 3), main('mint'))),
  ]);

/**
 * The filled star covers the inner half of the outline beneath it, which leaves 2 of its 4 units
 * to be seen.
 */
export const starAward = () =>
  onPlinth('gold', [
    stem('gold', 50),
    line(star(50, 38, 33, 18, 5), dark('gold'), 4),
    area(star(50, 38, 33, 18, 5), lit('gold')),
    letters('MVP', 50, 38, 14, INK),
    sparkle(84, 12, 6, WHITE),
  ]);

/**
 * The neck runs down to 78 itself, in place of a stem. The face comes after horns, ears and beard
 * to cover where they begin: it ends at 65, and the beard starts at 60.
 */
export const goat = () =>
  onPlinth('gold', [
    area('M39 48h22l6 30H33Z', dark('gold')),
    ...bothSides(
      area('M47 24C45 6 27-2 17 8c-6 7-3 16 2 19-1-8 2-13 8-13s10 6 11 14Z', deep('bronze')),
      area('M37 30c-8-2-16 1-21 8 8 3 16 2 22-2Z', deep('gold')),
    ),
    area('M44 60h12c0 7-2 12-6 16-4-4-6-9-6-16Z', light('gold')),
    area(
      'M50 19c10 0 16 6 16 15 0 8-5 14-6 22-1 6-4 9-10 9s-9-3-10-9c-1-8-6-14-6-22 0-9 6-15 16-15Z',
      lit('gold'),
    ),
    ...bothSides(area('M35 33h13v5c0 4-3 6-6 6s-7-3-7-7Z', INK), line('M38 36l3 3', WHITE, 1, 0.7)),
    line('M47 35h6M47 53l3 3 3-3M50 56v3M46 60q4 2 8 0', INK, 1.5),
  ]);

/**
 * Two strokes on one oval make the band: the dark one of 10 shows 2 units on each side of the one
 * of 6. Its outer edge reaches 52 + 21 + 5 = 78 and so meets the plinth.
 */
export const ring = () =>
  onPlinth('gold', [
    line(oval(50, 52, 21), dark('gold'), 10),
    line(oval(50, 52, 21), main('gold'), 6),
    area('M33 26h34l-5 13H38Z', lit('gold')),
    area('M39 6h22l9 10-20 18-20-18Z', lit('aqua')),
    line('M31 16h38M44 7l-3 9 9 17 9-17-3-9', WHITE, 1, 0.8),
    sparkle(77, 10, 6, WHITE),
  ]);

/**
 * The lace lies on the line x + y = 82, and each stitch has its middle there: the first runs from
 * 41 35 to 47 41, through 44 38.
 */
export const goldenFootball = () =>
  onPlinth('gold', [
    stem('silver', 52),
    area('M27 56C21 26 41 5 73 8c6 30-14 51-46 48Z', lit('gold')),
    line('M40 42l20-20M41 35l6 6M47 29l6 6M53 23l6 6M28 42l13 13M59 9l13 13', dark('bronze'), 2),
  ]);

/**
 * The curved seams start 17 across and 17 up from the centre, 24.04 away, and so on the edge of a
 * ball with radius 24.
 */
export const goldenBasketball = () =>
  onPlinth('gold', [
    area('M32 48h36L58 78H42Z', deep('gold')),
    line('M36 54l19 23M64 54 45 77M50 54l10 12M50 54 40 66', light('gold'), 1.2),
    area(oval(50, 29, 24), lit('gold')),
    line('M26 29h48M50 5v48M33 12q13 17 0 34M67 12q-13 17 0 34', dark('bronze'), 1.6),
  ]);

export const toiletBowl = () =>
  onPlinth('bronze', [
    area(box(31, 12, 38, 32, 4), deep('silver')),
    area(box(28, 7, 44, 8, 3), WHITE),
    line('M36 21h7', dark('gold'), 2.5),
    area('M25 48h50c0 11-6 17-15 20l3 10H37l3-10c-9-3-15-9-15-20Z', lit('silver')),
    area(oval(50, 47, 27, 10), lit('gold')),
    area(oval(50, 47, 18, 5.5), deep('aqua')),
  ]);

/**
 * The radius of 23 is half the width of 46, which makes the head a half circle with its top at 32
 * - 23 = 9. Change both together.
 */
export const tombstone = () =>
  onPlinth('bronze', [
    area('M27 78V32a23 23 0 0 1 46 0v46Z', lit('gray')),
    letters('RIP', 50, 37, 17, dark('slate')),
    line('M39 53h22M43 60h14M62 13l-4 7 4 4', main('slate'), 2),
    ...bothSides(area('M24 78l1-11 4 7 3-9 3 9 4-5 1 9Z', deep('green'))),
  ]);

export const foamHand = () =>
  onPlinth('bronze', [
    area(box(28, 4, 14, 46, 7) + box(50, 46, 38, 13, 6.5), main('red')),
    area(box(28, 32, 38, 38, 9), main('red')),
    line('M43 33v8M51 33v8M59 34v7', dark('red'), 1.5),
    letters('#1', 47, 55, 17, WHITE),
    area(box(34, 68, 28, 10, 2), dark('red')),
  ]);

export const trashCan = () =>
  onPlinth('bronze', [
    area(oval(42, 29, 9, 7) + oval(58, 27, 11, 9), deep('green')),
    area('M28 32h44l-5 46H33Z', deep('gray')),
    line('M39 42l2 28M50 42v28M61 42l-2 28', dark('slate'), 2.5, 0.6),
    area(box(25, 29, 50, 6, 3), light('gray')),
    area('M22 26c6-10 34-20 48-16l1 4-48 15Z', lit('gray')),
    line('M39 14l-1-5 10-3 2 5', light('gray'), 2.5),
  ]);

/**
 * The trophy is turned by 14 degrees, but the crack and the shards are drawn in the outer grid and
 * don't turn with it.
 */
export const brokenCup = () =>
  onPlinth('bronze', [
    place(trophy('bronze'), 52, 43, 76, 14),
    line('M58 12l-7 12 8 6-10 9 3 9', INK, 2.5),
    area('M14 66l9-5 2 9Z M76 72l8-7 3 10Z', main('bronze')),
  ]);

type Spot = [x: number, y: number, size: number];

/** Around the edges, clear of the trophy and its banner. */
const SPOTS: Spot[] = [
  [11, 33, 8],
  [88, 29, 7],
  [21, 55, 5],
  [85, 57, 9],
  [8, 74, 6],
  [93, 80, 5],
  [7, 8, 5],
  [93, 7, 5],
];

/** Rays of light from behind the trophy, with one motif strewn over them. */
const ground = (paint: Paint, motif: (spot: Spot, index: number) => Shape[]) =>
  square(88, [
    area('M0 0h100v100H0Z', paint),
    area(star(50, 50, 120, 14, 12), WHITE, 0.06),
    area(oval(50, 50, 30), WHITE, 0.07),
    ...SPOTS.flatMap(motif),
  ]);

/**
 * Five tones for eight spots: the index wraps, so the sixth spot is pink again.
 */
const BURSTS: Tone[] = ['pink', 'gold', 'mint', 'aqua', 'orange'];

/**
 * Rays of 1.3 times the size just fit: at the spot 8 74 6 they reach 7.8 to the left, to x 0.2.
 */
export const fireworks = () =>
  ground([dark('purple'), INK], ([x, y, size], index) => [
    area(star(x, y, size * 1.3, size * 0.3, 12), main(BURSTS[index % BURSTS.length])),
    area(oval(x, y, size * 0.16), WHITE),
  ]);

export const sparkles = () =>
  ground([dark('aqua'), INK], ([x, y, size]) => [
    sparkle(x, y, size * 0.8, light('gold')),
    sparkle(x + size * 0.7, y - size * 0.9, size * 0.3, WHITE),
  ]);

/**
 * Three layers, widest first, each lying over the one below. A size of 8 puts them 3.2 below, 0.16
 * below and 2.88 above the centre, with half widths of 6.4, 4.6 and 2.7.
 */
export const droppings = () =>
  ground([dark('bronze'), INK], ([x, y, size]) => [
    ...[1, 0.72, 0.42].map((share, layer) =>
      area(
        oval(x, y + size * (0.4 - layer * 0.38), size * share * 0.8, size * 0.28),
        deep('bronze'),
      ),
    ),
    area(oval(x - size * 0.22, y, size * 0.11) + oval(x + size * 0.22, y, size * 0.11), WHITE),
  ]);

export const flies = () =>
  ground([dark('green'), dark('slate')], ([x, y, size]) => [
    ...[-0.4, 0.4].map((side) =>
      area(oval(x + side * size, y - size * 0.25, size * 0.38, size * 0.24), WHITE, 0.75),
    ),
    area(oval(x, y, size * 0.24, size * 0.38) + oval(x, y - size * 0.5, size * 0.18), INK),
  ]);

/**
 * The streak ends half a size above the centre, inside the coin's radius of 0.7, so the coin drawn
 * after it leaves no gap.
 */
export const fallingCoins = () =>
  ground([dark('red'), INK], ([x, y, size]) => [
    line(`M${x} ${y - size * 1.5}v${size}`, light('red'), size * 0.5, 0.35),
    area(oval(x, y, size * 0.7), deep('gold')),
    letters('B', x, y, size * 0.9, WHITE),
  ]);

/**
 * Each "t" mirrors the bend before it, so the cloth waves up and then down, and the lower edge
 * runs parallel to the upper. The bend of 2 doesn't grow with the size: small flags look wavier.
 */
export const whiteFlags = () =>
  ground([main('slate'), INK], ([x, y, size]) => [
    line(`M${x - size / 2} ${y - size * 0.7}v${size * 1.6}`, light('bronze'), 0.8),
    area(
      `M${x - size / 2} ${y - size * 0.7}q${size * 0.3} -2 ${size * 0.6} 0t${size * 0.6} 0v${size * 0.8}q${-size * 0.3} 2 ${-size * 0.6} 0t${-size * 0.6} 0Z`,
      WHITE,
    ),
  ]);
