import { common } from './common/en';
import { feedback } from './feedback/en';
import { leagueDetail } from './league_detail/en';
import { leagueNav } from './league_nav/en';
import { loginScreen } from './login_screen/en';
import { navigation } from './navigation/en';
import { roster } from './roster/en';

export const en = { common, feedback, leagueDetail, leagueNav, loginScreen, navigation, roster };
