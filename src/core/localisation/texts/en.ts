import * as account from './account/en';
import * as chat from './chat/en';
import { common } from './common/en';
import * as draftSettings from './draft_settings/en';
import * as draftboard from './draftboard/en';
import { feedback } from './feedback/en';
import { leagueDetail } from './league_detail/en';
import * as leagueHome from './league_home/en';
import { leagueNav } from './league_nav/en';
import * as leagueOfLegends from './league_of_legends/en';
import * as leagueSettings from './league_settings/en';
import { loginScreen } from './login_screen/en';
import { navigation } from './navigation/en';
import * as newLeague from './new_league/en';
import { roster } from './roster/en';
import * as transactions from './transactions/en';

export const en = {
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
