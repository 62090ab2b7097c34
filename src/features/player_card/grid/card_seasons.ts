import { isLeagueOfLegends } from '@/constants/sports';
import { getPreviousLolSeasons } from '@/rules/lol';
import { getPlayerActiveSeasons } from '@/rules/players';
import type { CardValues } from '../card_values';

const SEASONS_OF_A_DEFENSE = 5;

export type SeasonsOfCard = Pick<
  CardValues,
  'sport' | 'isDefense' | 'currentSeason' | 'displaySeason' | 'seasonType'
>;

/** The seasons that a card lists, the newest first, and none after the one that it shows first. */
export function getCardSeasons(card: SeasonsOfCard, yearsExp?: number | null): string[] {
  const { sport, isDefense, displaySeason } = card;
  if (isDefense) {
    return isLeagueOfLegends(sport)
      ? getPreviousLolSeasons(displaySeason, SEASONS_OF_A_DEFENSE)
      : Array.from({ length: SEASONS_OF_A_DEFENSE }, (_, back) =>
          String(Number(displaySeason) - back),
        );
  }
  // Years and splits ("2026-spring") both compare as texts.
  return getPlayerActiveSeasons({ ...card, yearsExp })
    .map(String)
    .filter((season) => season <= displaySeason);
}

export const getCardPosition = ({ isDefense, player }: CardValues) =>
  isDefense ? 'DEF' : (player.position ?? '');
