/*
 * Draws the notices' pictures on import from a few shared builders. `vignette` returns a finished
 * drawing, but `ground` and `squad` return lists of parts, to be spread into one. The ground has
 * to come first, since it covers the full 375 width and would hide whatever preceded it. In
 * `squad` the third friend is drawn last, in the middle and 10 higher, so it overlaps the two
 * beside it: around 275 with size 48, they stand at about 240, 310 and 275.
 */
import { icon, token } from '../art/marks';
import { badge, medal, shield, ticket, trophy } from '../art/prizes';
import { area, box, drawing, letters, line, oval, place, sparkle, square } from '../art/shapes';
import { type SymbolName, symbol } from '../art/symbols';
import { dark, INK, light, main, type Tone, WHITE } from '../art/tones';
import type { Drawing } from '../art/types';

/** A subject in a halo, for a corner of a notice of any colour. */
const vignette = (subject: Drawing, width = 120, height = 88) =>
  drawing(width, height, [
    area(oval(width / 2, height / 2, Math.min(width, height) / 2), WHITE, 0.25),
    place(subject, width / 2, height / 2, Math.min(width, height) * 0.7),
    sparkle(width * 0.1, height * 0.25, 6, WHITE),
    sparkle(width * 0.9, height * 0.7, 5, WHITE),
  ]);

/** A ground for a whole notice, with rings around a point. */
const ground = (height: number, top: string, bottom: string, [x, y]: [number, number]) => [
  area(box(0, 0, 375, height, 0), [top, bottom]),
  ...[150, 110, 70].map((radius) => area(oval(x, y, radius), WHITE, 0.07)),
];

/** Three friends side by side. */
const squad = (x: number, y: number, size: number) =>
  (['pink', 'aqua', 'orange'] as const).map((tone, index) =>
    place(token('person', tone), x + [-0.72, 0.72, 0][index] * size, y - (index >> 1) * 10, size),
  );

/**
 * Keeps the default 120 by 88 of `vignette`, which measures by the shorter side: the halo gets a
 * radius of 44 and the token a size of 61.6. The `bracket` notice calls `vignette` directly to
 * pass 101 by 110, where the width is the shorter side and gives 50.5 and 70.7.
 */
const emblem = (name: SymbolName, tone: Tone) => vignette(token(name, tone));

/** The pictures of the notices that slide down, and of the browser's tray. */
export const noticeImages = {
  push: token('notifications', 'mint', 36),
  channels: emblem('megaphone', 'purple'),
  football: emblem('american-football', 'bronze'),
  basketball: emblem('basketball', 'orange'),
  baseball: emblem('baseball', 'red'),
  baseball_ticket: vignette(ticket('checkmark', 'gold')),
  bracket: vignette(medal('bracket', 'blue'), 101, 110),
  motivation: drawing(250, 190, [
    ...[90, 62].map((radius) => area(oval(205, 92, radius), WHITE, 0.1)),
    place(trophy('gold'), 205, 92, 64, 10),
    sparkle(170, 48, 7, WHITE),
  ]),
  squad_promo: drawing(375, 236, [
    ...ground(236, dark('purple'), main('navy'), [275, 105]),
    ...squad(275, 108, 48),
    sparkle(228, 62, 8, light('gold')),
    sparkle(330, 150, 6, light('mint')),
  ]),
  create_squad: drawing(375, 363, [
    ...ground(363, dark('purple'), main('navy'), [187, 128]),
    ...squad(187, 130, 84),
    sparkle(74, 76, 10, light('gold')),
    sparkle(306, 168, 8, light('mint')),
  ]),
  baseball_banner: drawing(350, 91, [
    letters('BASEBALL IS BACK', 175, 30, 30, INK),
    letters('MAKE PICKS WITH YOUR GROUP', 175, 64, 14, INK),
  ]),
  basketball_court: drawing(375, 260, [
    area(box(0, 0, 375, 260, 0), [light('yellow'), main('yellow')]),
    line(
      `${oval(375, 130, 46)}M375 20H330a110 110 0 0 0 0 220h45${oval(0, 130, 40)}`,
      WHITE,
      3,
      0.45,
    ),
  ]),
  basketball_logo: drawing(241, 57, [
    place(token('basketball', 'orange'), 28, 28, 54),
    letters('FANTASY', 150, 15, 18, INK),
    letters('BASKETBALL', 150, 40, 26, INK),
  ]),
  lol: drawing(375, 240, [
    ...ground(240, dark('blue'), INK, [304, 116]),
    place(badge('swords', 'aqua'), 304, 116, 68),
  ]),
  league_badge: square(47, shield('gold')),
  commissioner: square(22, [
    area(oval(50, 50, 50), main('gold')),
    symbol('whistle', 50, 50, 66, INK),
  ]),
  arrow_down: drawing(36, 72, [line('M6 4c22 12 26 36 14 62M10 54l10 13 12-10', WHITE, 3)]),
  invitation: icon('mail-open', 'white', 36),
  draft: icon('draftboard', 'white', 36),
  season: icon('trophy', 'white', 36),
} as const;
