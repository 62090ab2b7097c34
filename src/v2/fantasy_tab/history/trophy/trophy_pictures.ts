import { findPicture } from '@/assets';
import { trophyBackgrounds, trophyImages } from '@/assets/catalogues/trophies';
import type { TrophyType } from '@/rules/history';
import { TROPHY_CHOICES, type TrophyPart } from './trophy_choices';

const CATALOGUES = { trophy: trophyImages, background: trophyBackgrounds };

/** An id that is missing or unknown gets the picture of the first choice. */
export function getTrophyPicture(type: TrophyType, part: TrophyPart, id = '') {
  const [first] = Object.keys(TROPHY_CHOICES[type][part]);
  return findPicture(CATALOGUES[part], id) ?? findPicture(CATALOGUES[part], first);
}
