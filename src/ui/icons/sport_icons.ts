import type { PackagedPicture } from '@/assets';
import { sports } from '@/assets/catalogues/general/sports';
import type { BySport } from '@/constants/sports';

const ICONS: BySport<readonly [resting: PackagedPicture, filled: PackagedPicture]> = {
  nfl: [sports.nfl, sports.nfl_filled],
  nba: [sports.nba, sports.nba_filled],
  mlb: [sports.mlb, sports.mlb_filled],
  nhl: [sports.nhl, sports.nhl_filled],
  cfb: [sports.ncaaf, sports.ncaaf_filled],
  cbb: [sports.ncaab, sports.ncaab_filled],
};

/** A sport's symbol, if it has one; the filled form says that the sport is chosen. */
export const getSportIcon = (sport: string, isFilled = false): PackagedPicture | undefined =>
  ICONS[sport]?.[Number(isFilled)];
