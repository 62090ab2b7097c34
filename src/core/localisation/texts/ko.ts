/*
 * Builds the Korean text table from one module per screen or feature. Modules with one text object
 * come in by name and stay nested under that name, while the namespace imports are spread so that
 * their exports become top-level keys. The English table is imported as a type only, so it adds no
 * runtime import here.
 */
import type { Translation } from '../types';
import * as account from './account/ko';
import * as chat from './chat/ko';
import { common } from './common/ko';
import * as draftSettings from './draft_settings/ko';
import * as draftboard from './draftboard/ko';
import type { en } from './en';
import { feedback } from './feedback/ko';
import { leagueDetail } from './league_detail/ko';
import * as leagueHome from './league_home/ko';
import { leagueNav } from './league_nav/ko';
import * as leagueOfLegends from './league_of_legends/ko';
import * as leagueSettings from './league_settings/ko';
import { loginScreen } from './login_screen/ko';
import { navigation } from './navigation/ko';
import * as newLeague from './new_league/ko';
import { roster } from './roster/ko';
import * as transactions from './transactions/ko';

/**
 * A later spread replaces an earlier key of the same name, so export names must stay distinct
 * across the spread modules.
 */
export const ko: Translation<typeof en> = {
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
