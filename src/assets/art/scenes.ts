// Large pictures: illustrations, banners and backgrounds.
import { tile, token } from './marks';
import { badge } from './prizes';
import { area, box, drawing, group, line, oval, place, sparkle } from './shapes';
import { type SymbolName, symbol } from './symbols';
import { dark, deep, grounds, light, main, type Shade, type Tone, WHITE } from './tones';
import type { Drawing } from './types';

/** A card with the lines of a list, around the origin. */
function listCard(shade: Shade) {
  const { card, trim } = grounds[shade];
  const frame = box(-30, -38, 60, 76, 9);
  return [
    area(frame, card),
    line(frame, trim, 1.5),
    line('M-19-22h0M-19-4h0M-19 14h0', trim, 9),
    line('M-8-22h27M-8-4h20M-8 14h24', trim, 4),
  ];
}

/** An illustration: its subject between two cards, and perhaps a mark of how things stand. */
export function scene(
  subject: SymbolName | Drawing,
  tone: Tone,
  { mark, shade = 'dark' }: { mark?: [SymbolName, Tone]; shade?: Shade } = {},
): Drawing {
  const isSymbol = typeof subject === 'string';
  return drawing(200, 150, [
    area(oval(100, 75, 72), main(tone), 0.1),
    area(oval(100, 75, 54), main(tone), 0.12),
    group('translate(56 80) rotate(-12)', listCard(shade)),
    group('translate(144 80) rotate(12)', listCard(shade)),
    isSymbol ? place(tile(subject, tone), 100, 74, 76) : place(subject, 100, 74, 98),
    ...(mark
      ? [area(oval(135, 109, 19), grounds[shade].card), place(token(...mark), 135, 109, 32)]
      : []),
    sparkle(36, 24, 8, main('gold')),
    sparkle(168, 22, 6, light(tone)),
    sparkle(52, 136, 5, light(tone)),
    area(oval(184, 128, 2.5) + oval(146, 10, 2) + oval(12, 104, 2), main(tone)),
  ]);
}

/** A wide picture with a badge at its right; the screen writes its own words at the left. */
export const banner = (name: SymbolName, tone: Tone, shade: Shade = 'dark'): Drawing =>
  drawing(340, 110, [
    area(box(0, 0, 340, 110, 14), grounds[shade].card),
    area('M232 0h94a14 14 0 0 1 14 14v82a14 14 0 0 1-14 14H188Z', deep(tone), 0.55),
    area('M208 0h14l-44 110h-14Z', main(tone), 0.25),
    place(badge(name, tone, shade), 276, 55, 84),
    sparkle(322, 20, 7, light('gold')),
    sparkle(222, 88, 5, WHITE),
  ]);

/** A wide ground for white words, with a faint symbol at its right. */
export const backdrop = (name: SymbolName, tone: Tone): Drawing => {
  const all = box(0, 0, 343, 146, 0);
  return drawing(343, 146, [
    area(all, grounds.dark.card),
    area(all, deep(tone), 0.45),
    group('rotate(0)', [symbol(name, 275, 73, 170, light(tone))], 0.2),
  ]);
};

/** An upright card with a symbol in a halo, over two lines that stand for its text. */
export const poster = (name: SymbolName, tone: Tone, shade: Shade): Drawing =>
  drawing(120, 160, [
    area(box(0, 0, 120, 160, 12), grounds[shade].card),
    area(oval(60, 62, 46), main(tone), 0.16),
    place(token(name, tone), 60, 62, 64),
    sparkle(100, 22, 7, light(tone)),
    line('M26 124h68M38 139h44', grounds[shade].trim, 7),
  ]);

interface StageLook {
  /** Where its light stands, as a share of the width. */
  center?: number;
  corner?: number;
}

/** An empty stage under a spotlight, for a figure to stand on. */
export const stage = (
  tone: Tone,
  width: number,
  height: number,
  { center = 0.5, corner = 12 }: StageLook = {},
): Drawing => {
  const middle = width * center;
  // On a wide stage the light is as wide as that of a square one.
  const reach = Math.min(width, height * 1.25);
  const floor = height * 0.85;
  return drawing(width, height, [
    area(box(0, 0, width, height, corner), [dark('navy'), dark(tone)]),
    area(
      `M${middle - reach * 0.14} 0h${reach * 0.28}L${middle + reach * 0.36} ${floor}H${middle - reach * 0.36}Z`,
      light(tone),
      0.2,
    ),
    area(oval(middle, floor, reach * 0.38, reach * 0.06), main(tone)),
    area(oval(middle, floor - reach * 0.008, reach * 0.34, reach * 0.045), light(tone), 0.6),
  ]);
};

/** A bubble that points down at its left or right end. */
export function bubble(paint: string, side: 'left' | 'right', mark?: SymbolName): Drawing {
  const tip = side === 'left' ? 14 : 50;
  return drawing(64, 48, [
    area(box(0, 0, 64, 40, 10), paint),
    area(`M${tip - 7} 39h14l-7 9Z`, paint),
    ...(mark ? [symbol(mark, 32, 20, 24, WHITE)] : []),
  ]);
}
