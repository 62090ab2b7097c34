/*
 * Assembles the Vietnamese table from the texts of each area, checked against the type of the
 * English one, which is not loaded at runtime for this.
 */
import type { Translation } from '../types';
import * as account from './account/vi';
import * as chat from './chat/vi';
import { common } from './common/vi';
import * as draftSettings from './draft_settings/vi';
import * as draftboard from './draftboard/vi';
import type { en } from './en';
import { feedback } from './feedback/vi';
import { leagueDetail } from './league_detail/vi';
import * as leagueHome from './league_home/vi';
import { leagueNav } from './league_nav/vi';
import * as leagueOfLegends from './league_of_legends/vi';
import * as leagueSettings from './league_settings/vi';
import { loginScreen } from './login_screen/vi';
import { navigation } from './navigation/vi';
import * as newLeague from './new_league/vi';
import { roster } from './roster/vi';
import * as transactions from './transactions/vi';

/**
 * Modules imported as a namespace contribute each export as a key, so `chooseGame` from
 * `newLeague` lands at the top level. Where two modules export the same name, the later spread
 * wins, which makes their order matter.
 */
export const vi: Translation<typeof en> = {
  common,
  feedback,
  leagueDetail,
  leagueNav,
  loginScreen,
  navigation,
  roster,
  ...account,
  ...chat,
  ...draftSettings,
  ...draftboard,
  ...newLeague,
  ...leagueHome,
  ...transactions,
  ...leagueSettings,
  ...leagueOfLegends,
};
