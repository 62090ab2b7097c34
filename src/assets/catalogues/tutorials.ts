import { creature } from '../art/creatures';
import { scene } from '../art/scenes';
import { area, box, drawing, line, oval } from '../art/shapes';
import { symbol } from '../art/symbols';
import { main, WHITE } from '../art/tones';

/** A hand between two arrows. */
const swipe = (width: number, height: number) => {
  const [x, y] = [width / 2, height / 2 - 30];
  return drawing(width, height, [
    line(`M${x - 84} ${y}h168m-14-14 14 14-14 14M${x - 70} ${y - 14}l-14 14 14 14`, WHITE, 4),
    area(oval(x, y, 24), main('mint'), 0.35),
    area(oval(x, y, 13), main('mint')),
    symbol('hand-left', x + 4, y + 52, 88, WHITE),
  ]);
};

export const tutorialImages = {
  menu_light: scene('menu', 'mint', { mark: ['arrow-forward', 'purple'], shade: 'light' }),
  menu_dark: scene('menu', 'mint', { mark: ['arrow-forward', 'purple'] }),
  research_light: scene('analytics', 'purple', { mark: ['arrow-back', 'mint'], shade: 'light' }),
  research_dark: scene('analytics', 'purple', { mark: ['arrow-back', 'mint'] }),
  notifications: scene('notifications', 'mint', { mark: ['flash', 'yellow'] }),
  tab_swipe: swipe(240, 320),
  matchup_swipe: swipe(200, 160),
  edge_swipe: drawing(150, 500, [
    area('M0 0C0 130 56 170 56 250S0 370 0 500Z', main('mint'), 0.3),
    area(box(6, 215, 5, 70, 2.5), WHITE),
    symbol('chevron-forward', 32, 250, 28, WHITE),
  ]),
  mascot: creature('bear', 'mint', 160),
} as const;
