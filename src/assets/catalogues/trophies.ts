/*
 * Draws the league trophies and their backgrounds once, at import, so every user of an id shares
 * one drawing. Renaming a trophy's key would cut off the leagues that have stored it.
 */
import * as art from '../art/league_trophies';

/** By the ids that a league's metadata holds. */
export const trophyImages = {
  winner1: art.beastBowl(),
  winner2: art.kingsCup(),
  winner3: art.starAward(),
  winner4: art.goat(),
  winner5: art.ring(),
  winner6: art.goldenFootball(),
  winner7: art.goldenBasketball(),
  loser1: art.toiletBowl(),
  loser2: art.tombstone(),
  loser3: art.foamHand(),
  loser4: art.trashCan(),
  loser5: art.brokenCup(),
} as const;

export const trophyBackgrounds = {
  sparkle: art.sparkles(),
  fireworks: art.fireworks(),
  bitcoin: art.fallingCoins(),
  flag: art.whiteFlags(),
  poop: art.droppings(),
  fly: art.flies(),
} as const;
