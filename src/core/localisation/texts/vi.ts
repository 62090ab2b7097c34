import type { Translation } from '../types';
import { common } from './common/vi';
import type { en } from './en';
import { feedback } from './feedback/vi';
import { leagueDetail } from './league_detail/vi';
import { leagueNav } from './league_nav/vi';
import { loginScreen } from './login_screen/vi';
import { navigation } from './navigation/vi';
import { roster } from './roster/vi';

export const vi: Translation<typeof en> = {
  common,
  feedback,
  leagueDetail,
  leagueNav,
  loginScreen,
  navigation,
  roster,
};
