import { BACKGROUND, TROPHY } from '@/constants/trophies';
import type { TrophyType } from '@/rules/history';

export type TrophyPart = 'trophy' | 'background';

/** Id → label, in the order in which they are offered. Some trophies come only as a default. */
export const TROPHY_CHOICES: Record<TrophyType, Record<TrophyPart, Record<string, string>>> = {
  winner: {
    trophy: {
      [TROPHY.WINNER4]: 'The G.O.A.T',
      [TROPHY.WINNER1]: 'Beast Bowl',
      [TROPHY.WINNER2]: 'Kings Cup',
      [TROPHY.WINNER3]: 'MVP',
    },
    background: { [BACKGROUND.FIREWORKS]: 'Fireworks', [BACKGROUND.SPARKLE]: 'Sparkle' },
  },
  loser: {
    trophy: {
      [TROPHY.LOSER1]: 'Toilet Bowl',
      [TROPHY.LOSER4]: 'Trash',
      [TROPHY.LOSER2]: 'RIP',
      [TROPHY.LOSER3]: '#1 Loser',
      [TROPHY.LOSER5]: 'Broken',
    },
    background: {
      [BACKGROUND.POOP]: 'Poop',
      [BACKGROUND.FLY]: 'Fly',
      [BACKGROUND.BITCOIN]: 'Bitcoin',
      [BACKGROUND.FLAG]: 'Flag',
    },
  },
};

/** What each trophy is called, also those that are not on offer. */
export const TROPHY_LABELS: Partial<Record<string, string>> = {
  ...TROPHY_CHOICES.winner.trophy,
  ...TROPHY_CHOICES.loser.trophy,
  [TROPHY.WINNER5]: 'The Ring',
  [TROPHY.WINNER6]: 'Not bad for a RB',
  [TROPHY.WINNER7]: 'Nothing but Net',
};
