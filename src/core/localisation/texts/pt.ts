import type { Translation } from '../types';
import { common } from './common/pt';
import type { en } from './en';
import { feedback } from './feedback/pt';
import { leagueDetail } from './league_detail/pt';
import { leagueNav } from './league_nav/pt';
import { loginScreen } from './login_screen/pt';
import { navigation } from './navigation/pt';
import { roster } from './roster/pt';

export const pt: Translation<typeof en> = {
  common,
  feedback,
  leagueDetail,
  leagueNav,
  loginScreen,
  navigation,
  roster,
};
