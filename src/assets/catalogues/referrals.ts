/*
 * Draws the pictures for referral bonuses: shields for set amounts in three looks, and a ticket.
 * The shields are drawn at import and found later by a key made of look and amount.
 */
import { SHIELD } from '../art/prizes';
import { area, drawing, group, letters, line, oval, place } from '../art/shapes';
import { symbol } from '../art/symbols';
import { deep, grounds, INK, light, lit, main, WHITE } from '../art/tones';
import type { Drawing } from '../art/types';

type Look = 'claimed' | 'next' | 'later';

const { card, trim } = grounds.dark;

const LOOKS = {
  claimed: { fill: lit('lilac'), rim: light('lilac'), text: INK },
  next: { fill: card, rim: main('lilac'), text: WHITE },
  later: { fill: card, rim: trim, text: main('gray') },
} as const;

/** A bonus for friends: its dollars on a shield, with a check mark once it has been earned. */
function drawShield(amount: number, look: Look): Drawing {
  const { fill, rim, text } = LOOKS[look];
  // The rim is drawn after the fill so that its whole width shows.
  return drawing(136, 152, [
    group('translate(-9 -1) scale(1.54)', [
      area(SHIELD, fill),
      line(SHIELD, rim, look === 'later' ? 1.5 : 3),
    ]),
    letters(`$${amount}`, 68, 62, 36, text),
    ...(look === 'claimed'
      ? [area(oval(68, 100, 14), INK), symbol('checkmark', 68, 100, 20, WHITE)]
      : [letters('BONUS', 68, 94, 15, look === 'next' ? light('lilac') : text)]),
  ]);
}

/**
 * Both the shield table and the `lock` picture follow this list. In `lock` the shields stand at x
 * 66, 160, 254 and 348; a fifth would land at 442, beyond the width of 412.
 */
const AMOUNTS = [25, 75, 125, 175];

/**
 * Four amounts in three looks give 12 drawings, under keys such as `claimed_25`.
 */
const shields = Object.fromEntries(
  AMOUNTS.flatMap((amount) =>
    (['claimed', 'next', 'later'] as const).map((look) => [
      `${look}_${amount}`,
      drawShield(amount, look),
    ]),
  ),
);

/**
 * An amount that is not in `AMOUNTS` yields undefined.
 */
export const findReferralShield = (amount: number, look: Look) => shields[`${look}_${amount}`];

/**
 * A ticket's outline, 100 by 64, with a notch in either side from y 23 to 41.
 */
const NOTCHED =
  'M8 0h84a8 8 0 0 1 8 8v15a9 9 0 0 0 0 18v15a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8V41a9 9 0 0 0 0-18V8a8 8 0 0 1 8-8Z';

const creditTicket = drawing(100, 64, [
  area(NOTCHED, WHITE),
  line('M72 8v6M72 22v6M72 36v6M72 50v6', main('lilac'), 3),
  letters('$25', 38, 32, 22, deep('lilac')[1]),
]);

/** The offer for friends. */
export const referralImages = {
  tickets: drawing(132, 120, [
    group('translate(18 -2) rotate(-14 60 40)', [area(NOTCHED, WHITE, 0.4)]),
    place(creditTicket, 76, 66, 104, 6),
  ]),
  lock: drawing(
    412,
    300,
    AMOUNTS.map((amount, index) => place(drawShield(amount, 'later'), 66 + index * 94, 120, 88)),
  ),
};
