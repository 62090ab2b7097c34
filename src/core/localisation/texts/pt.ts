/*
 * Assembles the Portuguese table from the texts of each area, in the shape of the English one.
 * English is imported as a type only, so it adds no runtime dependency.
 */
import type { Translation } from '../types';
import * as account from './account/pt';
import * as chat from './chat/pt';
import { common } from './common/pt';
import * as draftSettings from './draft_settings/pt';
import * as draftboard from './draftboard/pt';
import type { en } from './en';
import { feedback } from './feedback/pt';
import { leagueDetail } from './league_detail/pt';
import * as leagueHome from './league_home/pt';
import { leagueNav } from './league_nav/pt';
import * as leagueOfLegends from './league_of_legends/pt';
import * as leagueSettings from './league_settings/pt';
import { loginScreen } from './login_screen/pt';
import { navigation } from './navigation/pt';
import * as newLeague from './new_league/pt';
import { roster } from './roster/pt';
import * as transactions from './transactions/pt';

/**
 * Spreads come after the named keys, and the later of two equal names replaces the earlier one
 * whole, without merging. The type reports a missing key but not an extra one that comes in
 * through a spread.
 */
export const pt: Translation<typeof en> = {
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
