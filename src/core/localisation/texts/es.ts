/*
 * Assembles the Spanish texts into one plain object, checked against the English record's type.
 * English is imported as a type alone, so that import vanishes at compile time.
 */
import type { Translation } from '../types';
import * as account from './account/es';
import * as chat from './chat/es';
import { common } from './common/es';
import * as draftSettings from './draft_settings/es';
import * as draftboard from './draftboard/es';
import type { en } from './en';
import { feedback } from './feedback/es';
import { leagueDetail } from './league_detail/es';
import * as leagueHome from './league_home/es';
import { leagueNav } from './league_nav/es';
import * as leagueOfLegends from './league_of_legends/es';
import * as leagueSettings from './league_settings/es';
import { loginScreen } from './login_screen/es';
import { navigation } from './navigation/es';
import * as newLeague from './new_league/es';
import { roster } from './roster/es';
import * as transactions from './transactions/es';

/**
 * Spreading a namespace turns a file's exports into top-level keys, so draftSettings also
 * contributes pickTimer and mockDraft. If names clash, the later spread wins.
 */
export const es: Translation<typeof en> = {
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
