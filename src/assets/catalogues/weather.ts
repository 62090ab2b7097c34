import { icon } from '../art/marks';
import { area, box, line, square } from '../art/shapes';
import { main } from '../art/tones';

/** The skies over a game, by the names of the forecasts. */
export const weatherImages = {
  sunny: icon('sunny', 'gold', 16),
  night: icon('moon', 'purple', 16),
  cloudy: icon('cloudy', 'gray', 16),
  rain: icon('rainy', 'aqua', 16),
  snow: icon('snow', 'silver', 16),
  windy: square(16, [
    line(
      'M8 36h44a12 12 0 1 0-11-17M8 53h70a13 13 0 1 0-12-18M8 70h50a11 11 0 1 1-10 16',
      main('gray'),
      9,
    ),
  ]),
  dome: square(14, [
    area('M8 58a42 40 0 0 1 84 0Z', main('gray')),
    area(box(2, 66, 96, 20, 5), main('gray')),
  ]),
} as const;
