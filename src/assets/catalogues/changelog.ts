/*
 * Builds fixed drawings once, when the module loads, and exports them as three tables of pictures.
 * In `changelogImages` all but `big_winner` come from `poster`, which lists its parts from back to
 * front: the ground, two faint circles, the badge, the word and two sparkles. The circles and the
 * badge scale with the height, so a 56-high strip gets a badge of about 35 and a 193-high one a
 * badge of about 120.
 */
import { token } from '../art/marks';
import { badge, ticket, trophy } from '../art/prizes';
import { area, box, drawing, letters, oval, place, sparkle } from '../art/shapes';
import type { SymbolName } from '../art/symbols';
import { dark, INK, light, main, type Tone, WHITE } from '../art/tones';

/**
 * The horizontal places in `poster` are shares of this width, while each picture brings its own
 * height.
 */
const WIDTH = 343;

/** A wide picture: a game's badge in its light, and perhaps a word. */
function poster(name: SymbolName | undefined, tone: Tone, height: number, word = '') {
  // A word moves badge and circles to 0.8 of the width, 274.4, to make room for text centred near
  // 117; without one they sit at 171.5. Any non-empty string counts, so the single space of
  // `baseball_groups` also moves the badge.
  const [x, y] = [word ? 0.8 * WIDTH : WIDTH / 2, height / 2];
  return drawing(WIDTH, height, [
    area(box(0, 0, WIDTH, height, 0), [dark(tone), INK]),
    area(oval(x, y, 0.7 * height), main(tone), 0.2),
    area(oval(x, y, 0.5 * height), main(tone), 0.25),
    ...(name ? [place(badge(name, tone), x, y, 0.62 * height)] : []),
    letters(word, 0.34 * WIDTH, y, 24, WHITE),
    sparkle(0.94 * WIDTH, 0.2 * height, 7, light('gold')),
    sparkle(0.06 * WIDTH, 0.8 * height, 6, light(tone)),
  ]);
}

/** The pictures of the current release's notes. */
export const changelogImages = {
  big_winner: drawing(175, 228, [
    area(box(0, 0, 175, 228, 12), [dark('lilac'), INK]),
    letters('BIG WINNER', 87.5, 28, 18, WHITE),
    area(oval(87.5, 102, 52), main('lilac'), 0.25),
    place(ticket('checkmark', 'gold'), 87.5, 102, 90, -8),
    sparkle(30, 68, 8, light('gold')),
    sparkle(146, 132, 6, light('mint')),
    letters('20x', 87.5, 180, 34, main('gold')),
    letters('5 OF 5 PICKS', 87.5, 208, 11, light('lilac')),
  ]),
  best_ball: poster('american-football', 'mint', 137),
  dynasty: poster('infinite', 'purple', 193),
  basketball: poster('basketball', 'orange', 193),
  lock_in: poster('basketball', 'orange', 183),
  daily_drafts: poster(undefined, 'purple', 193),
  baseball_groups: poster('baseball', 'purple', 137, ' '),
  baseball: poster('baseball', 'red', 120, 'PLAY BALL'),
  bracket_rally: poster('trophy', 'orange', 192),
  dynamic_payouts: poster('flame', 'lilac', 120, 'UP TO 100X'),
  hockey: poster('snow', 'aqua', 193),
  picks: poster('flash', 'lilac', 56, 'PLAY VUZER'),
} as const;

/** The steps to a league's prizes. */
export const commissionerImages = {
  league: token('american-football', 'mint', 36),
  people: token('people', 'purple', 36),
  trophy: trophy('gold', 36),
  prize: token('cash', 'green', 36),
} as const;

/**
 * Nothing here measures the text, so a longer label needs a larger `width` from the caller.
 */
const title = (text: string, width: number) =>
  drawing(width, 32, [
    area(box(0, 0, width, 32, 16), main('purple')),
    letters(text, width / 2, 16, 16, INK),
  ]);

/** One game's promotion. */
export const playoffImages = {
  top: poster('tv', 'purple', 203),
  ground: drawing(320, 390, [
    area(oval(160, 390, 260, 200), dark('purple'), 0.35),
    area(oval(160, 390, 180, 130), main('purple'), 0.25),
  ]),
  enter: title('ENTER A CONTEST', 214),
  win: title('WATCH & WIN', 153),
} as const;
