import type { Translation } from '../types';
import { common } from './common/ko';
import type { en } from './en';
import { feedback } from './feedback/ko';
import { leagueDetail } from './league_detail/ko';
import { leagueNav } from './league_nav/ko';
import { loginScreen } from './login_screen/ko';
import { navigation } from './navigation/ko';
import { roster } from './roster/ko';

export const ko: Translation<typeof en> = {
  common,
  feedback,
  leagueDetail,
  leagueNav,
  loginScreen,
  navigation,
  roster,
};
