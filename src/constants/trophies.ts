/*
 * Names the backgrounds and trophies that a league's result can be shown with, and sets the
 * default looks of winners and losers by sport. A look combines a background, a trophy and a
 * banner text. Rows for single seasons are copies of the sport's usual look with some parts
 * replaced.
 */
import type { BySport } from './sports';

export const BACKGROUND = {
  SPARKLE: 'sparkle',
  FIREWORKS: 'fireworks',
  BITCOIN: 'bitcoin',
  FLAG: 'flag',
  POOP: 'poop',
  FLY: 'fly',
} as const;

export const TROPHY = {
  WINNER1: 'winner1',
  WINNER2: 'winner2',
  WINNER3: 'winner3',
  WINNER4: 'winner4',
  WINNER5: 'winner5',
  WINNER6: 'winner6',
  WINNER7: 'winner7',
  LOSER1: 'loser1',
  LOSER2: 'loser2',
  LOSER3: 'loser3',
  LOSER4: 'loser4',
  LOSER5: 'loser5',
} as const;

export interface TrophyLook {
  BACKGROUND: string;
  TROPHY: string;
  BANNER_TEXT: string;
}

/** Only the seasons that differ from their sport's default have a row. */
type TrophyDefaults = BySport<{ default: TrophyLook; [season: string]: TrophyLook | undefined }>;

/**
 * The base for the season rows: nba in 2020 keeps the fireworks and the banner and changes only
 * the trophy, to winner7.
 */
const CHAMPION = {
  BACKGROUND: BACKGROUND.FIREWORKS,
  TROPHY: TROPHY.WINNER4,
  BANNER_TEXT: 'CHAMPION',
};
const LAST_PLACE = {
  BACKGROUND: BACKGROUND.POOP,
  TROPHY: TROPHY.LOSER1,
  BANNER_TEXT: 'LOWER BRACKET',
};

/** The trophies of a finished league whose commissioner has chosen none. */
export const WINNER_DEFAULTS: TrophyDefaults = {
  nfl: {
    default: CHAMPION,
    2017: { ...CHAMPION, BACKGROUND: BACKGROUND.SPARKLE, TROPHY: TROPHY.WINNER1 },
  },
  nba: { default: CHAMPION, 2020: { ...CHAMPION, TROPHY: TROPHY.WINNER7 } },
};

export const LOSER_DEFAULTS: TrophyDefaults = {
  nfl: { default: LAST_PLACE },
  nba: { default: LAST_PLACE },
};
