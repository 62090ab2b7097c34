import { leagueHomeScreens } from './league_detail/screens';
import { matchupScreens } from './matchups/screens';
import { rosterScreens } from './rosters/screens';
import { swipeTutorialScreens } from './swipe_tutorials/screens';

/** The fantasy tab's subsystems, each with the table of screens that it keeps in its own folder. */
export const FantasyTabScreensInterface = [
  // One a line, so that additions merge.
  leagueHomeScreens,
  matchupScreens,
  rosterScreens,
  swipeTutorialScreens,
] as const;
