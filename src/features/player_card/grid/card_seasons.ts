import { getPlayerActiveSeasons } from '@/rules/players';
import type { CardValues } from '../card_values';

const SEASONS_OF_A_DEFENSE = 5;

export type SeasonsOfCard = Pick<
  CardValues,
  'sport' | 'isDefense' | 'currentSeason' | 'displaySeason' | 'seasonType'
>;

/** The seasons that a card lists, the newest first, and none after the one that it shows first. */
export function getCardSeasons(card: SeasonsOfCard, yearsExp?: number | null): string[] {
  const latest = Number(card.displaySeason);
  if (card.isDefense)
    return Array.from({ length: SEASONS_OF_A_DEFENSE }, (_, back) => String(latest - back));
  return getPlayerActiveSeasons({ ...card, yearsExp })
    .filter((season) => typeof season === 'string' || season <= latest)
    .map(String);
}

export const getCardPosition = ({ isDefense, player }: CardValues) =>
  isDefense ? 'DEF' : (player.position ?? '');
