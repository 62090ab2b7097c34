import { stage } from '../art/scenes';
import { area, box, drawing } from '../art/shapes';
import { deep } from '../art/tones';

/** The screen on which a new mascot is revealed. */
export const mascotRevealImages = {
  revealStadiumBackground: stage('purple', 360, 640),
  timerBg: drawing(340, 40, [area(box(0, 0, 340, 40, 20), deep('purple'))]),
} as const;
