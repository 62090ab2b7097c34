import { basketballScreens } from './basketball/screens';
import { bracketScreens } from './brackets/screens';
import { bracketSettingsScreens } from './brackets/settings/screens';
import { commissionerScreens } from './commissioner/screens';
import { draftScreens } from './drafts/screens';
import { historyScreens } from './history/screens';
import { leagueHomeScreens } from './league_detail/screens';
import { peopleSettingsScreens } from './league_settings/people/screens';
import { leagueSettingsScreens } from './league_settings/screens';
import { lolScreens } from './lol/screens';
import { matchupScreens } from './matchups/screens';
import { reportScreens } from './reports/screens';
import { rosterScreens } from './rosters/screens';
import { standingsScreens } from './standings/screens';
import { swipeTutorialScreens } from './swipe_tutorials/screens';
import { transactionScreens } from './transactions/screens';

/** The fantasy tab's subsystems, each with the table of screens that it keeps in its own folder. */
export const FantasyTabScreensInterface = [
  // One a line, so that additions merge.
  commissionerScreens,
  basketballScreens,
  bracketScreens,
  bracketSettingsScreens,
  draftScreens,
  historyScreens,
  leagueHomeScreens,
  leagueSettingsScreens,
  peopleSettingsScreens,
  lolScreens,
  matchupScreens,
  reportScreens,
  rosterScreens,
  standingsScreens,
  swipeTutorialScreens,
  transactionScreens,
] as const;
