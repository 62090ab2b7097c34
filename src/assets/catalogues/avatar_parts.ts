import { token } from '../art/marks';
import { crown, shield } from '../art/prizes';
import { area, group, oval, place, square, star } from '../art/shapes';
import { deep, type Tone, WHITE } from '../art/tones';

const team = (ground: Tone, tone: Tone) =>
  square(40, [
    area(oval(50, 50, 50), deep(ground)),
    group('translate(17 19) scale(.66)', [...shield(tone), area(star(50, 48, 22, 9.5, 5), WHITE)]),
  ]);

/** What the avatar of a person or a team is put together from. */
export const avatarParts = {
  // Tilted into the lower left of its box, where it leaves the face free.
  champion_crown: square(24, [place(crown(), 40, 62, 70, -15)]),
  default_team_dark: team('slate', 'mint'),
  default_team_light: team('silver', 'mint'),
  top_tier_dark: token('diamond', 'lilac'),
  top_tier_light: token('diamond', 'purple'),
} as const;
