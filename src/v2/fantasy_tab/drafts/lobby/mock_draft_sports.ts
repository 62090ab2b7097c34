import type { PackagedPicture } from '@/assets';
import { AppImages } from '@/assets/catalogues/general';
import { DEFAULT_ROSTER_POSITIONS } from '@/constants/league_defaults';
import { type BySport, forEachCompetition, LEAGUE_OF_LEGENDS_SPORTS } from '@/constants/sports';

interface MockDraftSport {
  name: string;
  /** A draft board in the sport's colour. */
  board: PackagedPicture;
  icon: PackagedPicture;
}

const FOOTBALL: MockDraftSport = {
  name: 'Football',
  board: AppImages.draftboard_football,
  icon: AppImages.nfl_filled,
};

const LOOKS: BySport<MockDraftSport> = {
  nfl: FOOTBALL,
  nba: {
    name: 'Basketball',
    board: AppImages.draftboard_basketball,
    icon: AppImages.nba_filled,
  },
  ...forEachCompetition((sport) => ({
    name: sport.toUpperCase(),
    board: AppImages.draftboard_lol,
    icon: AppImages.icon_lol,
  })),
};

/** Those that can be drafted for practice. */
export const SPORTS = ['nfl', 'nba', ...LEAGUE_OF_LEGENDS_SPORTS];

/** How a sport shows in the lobby. One without pictures of its own takes football's. */
export const getMockDraftSport = (sport: string) => LOOKS[sport] ?? FOOTBALL;

/** A mock draft fills the usual roster. */
export const countRounds = (sport: string) => DEFAULT_ROSTER_POSITIONS[sport]?.length ?? 0;
