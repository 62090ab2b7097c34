import type { Translation } from '../types';
import { common } from './common/es';
import type { en } from './en';
import { feedback } from './feedback/es';
import { leagueDetail } from './league_detail/es';
import { leagueNav } from './league_nav/es';
import { loginScreen } from './login_screen/es';
import { navigation } from './navigation/es';
import { roster } from './roster/es';

export const es: Translation<typeof en> = {
  common,
  feedback,
  leagueDetail,
  leagueNav,
  loginScreen,
  navigation,
  roster,
};
