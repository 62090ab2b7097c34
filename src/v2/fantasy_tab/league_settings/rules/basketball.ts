/*
 * Puts together the settings rows of a basketball league, mostly from builders shared through
 * usual_rows, with the sport's own choices passed in as arguments. Only the game mode and the
 * waivers after game start are spelled out here. Builders that give several rows are spread into
 * the list, the others add one row each.
 */
import { GAME_MODE } from '@/constants/league';
import { KEYS, localize } from '@/core/localisation';
import type { League } from '@/state/league';
import { described, explained } from '../form/options';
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

const { leagueRules: texts } = KEYS;

/**
 * A function and not a constant, so the texts are localized when the rows are asked for and not
 * when the module loads.
 */
export const listBasketballRows = (): SettingRow<League>[] => [
  teamCountRow(isBeforeDraft),
  {
    key: 'game_mode',
    title: localize(texts.gameMode.title),
    icon: 'leagueCheckDark',
    control: 'cards',
    // The fallback below has to be one of these two modes, or a league without a stored mode would
    // show no card as chosen.
    options: () => [
      explained(GAME_MODE.LOCK_IN, texts.gameMode.lockIn),
      explained(GAME_MODE.GAME_PICK, texts.gameMode.gamePick),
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
    ...described(texts.afterGameStart),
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
