import type { Score } from '@/core/services';
import type { ById } from '@/utils/records';
import type { BracketRegionMap } from './college';

/** A play-in game: who fights for a place of the first round, and who has won it. */
export interface FirstFourGame {
  homeTeam: string;
  awayTeam: string;
  winner?: string;
}

/** One side of a game. Until its play-in game is over, a place has a seed and a region, and no team. */
export interface BracketSide {
  team?: string;
  seed?: number;
  /** Its region, in upper case. */
  bracket?: string;
  points?: number;
  /** The undecided play-in game that fills this place, which can be picked as it is. */
  slot?: FirstFourGame;
  /** From the entry's own picks, not from the tournament. */
  isPredicted?: true;
}

/** A season's tournament, as far as its games tell it. */
export interface CollegeTournament {
  games: ById<Score>;
  /** Region → seed → the play-in game for that place. */
  firstFour: ById<ById<FirstFourGame>>;
  /** Team → the round in which it lost. */
  eliminated: ById<number>;
  regionMap: BracketRegionMap;
}

/** What an entry expects of a game. */
export interface PickedSide {
  team?: string | null;
  team_seed?: number | null;
  team_bracket?: string | null;
}
