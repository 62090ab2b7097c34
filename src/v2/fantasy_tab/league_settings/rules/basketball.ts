import { GAME_MODE } from '@/constants/league';
import type { League } from '@/state/league';
import type { SettingRow } from '../form/setting_row';
import { dailyWaiverRows } from './daily_waivers/daily_waiver_rows';
import { WeekOfSegments } from './daily_waivers/week_of_segments';
import { GameModeLink } from './game_mode_link';
import { reserveRows, taxiRows } from './squad_rows';
import {
  addRows,
  benchLockRow,
  budgetRow,
  clearDaysRow,
  isBeforeDraft,
  keeperDeadlineRow,
  leagueTypeRow,
  maxKeepersRow,
  medianRow,
  optional,
  reviewDaysRow,
  teamCountRow,
  tradeDeadlineRow,
  tradeRows,
  waiverDayRow,
  waiverTypeRow,
} from './usual_rows';

export const listBasketballRows = (): SettingRow<League>[] => [
  teamCountRow(isBeforeDraft),
  {
    key: 'game_mode',
    title: 'GAME MODE',
    icon: 'leagueCheckDark',
    control: 'cards',
    cardWidth: 180,
    options: () => [
      {
        value: GAME_MODE.LOCK_IN,
        name: 'Lock-In',
        description:
          'Lock in fantasy points for your players after their game has played, but before the next one starts.',
      },
      {
        value: GAME_MODE.GAME_PICK,
        name: 'Game Pick',
        description:
          'Pick a game per player before the game starts. Fantasy points lock once your picked-game goes live.',
      },
    ],
    Footer: GameModeLink,
    fallback: GAME_MODE.GAME_PICK,
  },
  leagueTypeRow(),
  waiverTypeRow(),
  budgetRow(),
  clearDaysRow(),
  waiverDayRow(),
  optional({
    key: 'waiver_after_game_start',
    title: 'Waivers after game start',
    description: 'Players who have played today wait until midnight',
    control: 'switch',
    fallback: 0,
  }),
  ...dailyWaiverRows(WeekOfSegments),
  reviewDaysRow(),
  tradeDeadlineRow([16, 17, 18, 19, 20]),
  ...tradeRows(),
  maxKeepersRow(20),
  keeperDeadlineRow(),
  ...taxiRows('NBA'),
  ...reserveRows(['reserve_allow_dtd']),
  ...addRows(),
  benchLockRow(),
  optional(medianRow()),
];
