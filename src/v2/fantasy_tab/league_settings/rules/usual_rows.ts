/*
 * Supplies the rule rows that the forms of different sports can share, mostly as functions that
 * return a fresh row. A row names its setting and control and carries functions that take the
 * league, so options, visibility and side effects are worked out at the time of the call. Callers
 * vary a row through parameters, such as a condition or number limits, or wrap it in `optional`.
 * Nothing is saved here: alsoChanges returns further settings that are to change along with the
 * row's own.
 */
import { LEAGUE_STATUS, LEAGUE_TYPE, WAIVER_TYPE } from '@/constants/league';
import type { LeagueSettingName } from '@/constants/league_defaults';
import { KEYS, localize, type TextKey } from '@/core/localisation';
import {
  checkIsDynastyLeague,
  checkIsKeeperLeague,
  checkIsKeeperOrDynastyLeague,
  findBudgetFault,
} from '@/rules/league';
import { getWeeklyWaiverRun, isFaabLeague } from '@/rules/waivers';
import type { League } from '@/state/league';
import { getTimeInTimezone, US_EASTERN } from '@/utils/time_zones';
import {
  countUpTo,
  described,
  explained,
  headed,
  listNumbers,
  listTeamCounts,
} from '../form/options';
import { type ControlRow, readSetting, type SettingOption } from '../form/setting_row';
import { nameWeekday } from './weekdays';

const { common, leagueRules: rules, leagueSettings: texts } = KEYS;

export type RuleRow = ControlRow<League>;

/**
 * `isShown` may be left undefined, which sets no condition; `optional` likewise takes a missing
 * one as true.
 */
export const toggle = (
  key: LeagueSettingName,
  words: { title: TextKey; tooltip: TextKey },
  isShown?: RuleRow['isShown'],
): RuleRow => ({ key, ...headed(words), control: 'switch', fallback: 0, isShown });

/** What most leagues do without: members read of it only where it is on. */
export const optional = (row: RuleRow): RuleRow => ({
  ...row,
  // Replaces the row's own condition but still asks it. With bench_lock at 0 a member sees no row
  // while the commissioner does; at 1 both do, unless the row's own condition says no.
  isShown: (league, isEditable) =>
    (isEditable || !!readSetting(row, league)) && (row.isShown?.(league, isEditable) ?? true),
});

/**
 * Shared by the clear days and the review days. The values are numbers here, unlike the strings of
 * keeperDeadlineRow.
 */
export const listDays = (): SettingOption[] => [
  { value: 0, name: localize(common.none) },
  { value: 1, name: '1', description: localize(common.day) },
  { value: 2, name: '2', description: localize(common.days) },
  { value: 3, name: '3', description: localize(common.days) },
];

/** A league can go back to a draft in mid-season. */
const isNew = ({ status, settings }: League) =>
  status === LEAGUE_STATUS.PRE_DRAFT && !settings.last_scored_leg;

/** Members read the number beside the league's name. */
export const teamCountRow = (isShown?: RuleRow['isShown']): RuleRow => ({
  key: 'num_teams',
  title: localize(common.Teams),
  icon: 'leagueUserDark',
  control: 'tiles',
  // A league may hold a size that its sport no longer offers. If the usual list had 10 and 12 and
  // the league held 11, the tiles would be 11, 10, 12, so the current choice can still be seen. A
  // missing or zero count adds nothing.
  options: ({ sport, settings: { num_teams: held } }) => {
    const usual = listTeamCounts(sport);
    const isUsual = !held || usual.some(({ value }) => value === held);
    return isUsual ? usual : [...listNumbers([held]), ...usual];
  },
  // There can't be more playoff teams than teams. Going down to 6 teams with 8 in the playoffs
  // also sets playoff_teams to 6; with 4 in the playoffs nothing else changes. The count may come
  // as text, hence Number.
  alsoChanges: (count, { settings: { playoff_teams: most = 0 } }) =>
    most > Number(count) ? { playoff_teams: Number(count) } : {},
  // The size is fixed once the draft has begun or a leg has been scored. A league back in
  // PRE_DRAFT with last_scored_leg at 5 is therefore still fixed.
  isFixed: (league) => !isNew(league),
  isShown,
});

/**
 * A ready condition for rows that make sense only to an editor and only while the league is new;
 * it can be passed as the `isShown` of teamCountRow or toggle.
 */
export const isBeforeDraft: RuleRow['isShown'] = (league, isEditable) =>
  isEditable && isNew(league);

export const leagueTypeRow = (): RuleRow => ({
  key: 'type',
  title: localize(texts.leagueType.title),
  icon: 'leagueCheckDark',
  control: 'cards',
  options: () => [
    explained(LEAGUE_TYPE.REDRAFT, texts.leagueType.redraft),
    explained(LEAGUE_TYPE.KEEPER, texts.leagueType.keeper),
    explained(LEAGUE_TYPE.DYNASTY, texts.leagueType.dynasty),
  ],
  fallback: LEAGUE_TYPE.REDRAFT,
});

/**
 * `describe` looks the value up among two types and falls back to the rolling title, so an unknown
 * or missing value reads as rolling, in line with the fallback.
 */
export const waiverTypeRow = (): RuleRow => ({
  key: 'waiver_type',
  ...headed(texts.waiverTypes),
  icon: 'rosterDark',
  control: 'cards',
  options: () => [
    explained(WAIVER_TYPE.ROLLING, texts.waiverTypes.rolling),
    explained(WAIVER_TYPE.REVERSE_STANDINGS, texts.waiverTypes.reverseStandings),
    explained(WAIVER_TYPE.FAAB, texts.waiverTypes.faabBidding),
  ],
  // A member reads the name alone.
  describe: (value) =>
    localize(
      {
        [WAIVER_TYPE.REVERSE_STANDINGS]: texts.waiverTypes.reverseStandings.title,
        [WAIVER_TYPE.FAAB]: texts.waiverTypes.faabBidding.title,
      }[Number(value)] ?? texts.waiverTypes.rolling.title,
    ),
  fallback: WAIVER_TYPE.ROLLING,
});

/**
 * Both money rows use this: the league must bid for waivers, and the reader must be able to edit.
 */
const asksForMoney: RuleRow['isShown'] = ({ settings }, isEditable) =>
  isEditable && isFaabLeague(settings);

/**
 * Inside this function `rules` means the caller's number limits and hides the text keys of the
 * same name above. They are spread last, so they can override the minimum of 0 and the dollar
 * sign.
 */
export const budgetRow = (rules?: RuleRow['number']): RuleRow => ({
  key: 'waiver_budget',
  title: localize(texts.waiverTypes.budget),
  control: 'number',
  number: { min: 0, prefix: '$', ...rules },
  fallback: 100,
  isShown: asksForMoney,
});

export const minimumBidRow = (): RuleRow => ({
  key: 'waiver_bid_min',
  title: localize(texts.waiverTypes.bidMin),
  control: 'number',
  number: { min: 0, isWhole: true, prefix: '$' },
  // Puts the typed bid into a copy of the settings, so that the check sees it together with the
  // other settings the league holds, and the league itself stays untouched.
  findFault: (least, { settings }) =>
    findBudgetFault({ settings: { ...settings, waiver_bid_min: least } }),
  fallback: 0,
  isShown: asksForMoney,
});

/**
 * Turns a stored day into the moment of its waiver run in US Eastern time, or undefined if that
 * day has no run. The weekday and the hour must both be read from this result, because another
 * time zone could shift either.
 */
const getRun = (day: unknown) => {
  const run = getWeeklyWaiverRun(Number(day));
  return run === undefined ? undefined : getTimeInTimezone(run, US_EASTERN);
};

export const waiverDayRow = (): RuleRow => ({
  key: 'waiver_day_of_week',
  ...headed(texts.waiverDayOfWeek),
  icon: 'playerWaiver',
  control: 'tiles',
  flip: true,
  options: () => [
    { value: 0, name: localize(common.none) },
    ...[1, 2, 3].map((value) => {
      // Relies on days 1 to 3 each having a run; without one the next line would throw. The
      // weekday shown comes from the run, not from the stored number.
      const run = getRun(value)!;
      return { value, name: nameWeekday(run.isoWeekday, true), description: run.format('h A') };
    }),
  ],
  // Text for those who only read: the full weekday and the hour with its time zone, which the
  // tiles leave out. A day without a run reads as none.
  describe: (day) => {
    const run = getRun(day);
    return run ? `${nameWeekday(run.isoWeekday)} (${run.format('h A z')})` : localize(common.none);
  },
  fallback: 0,
});

export const clearDaysRow = (): RuleRow => ({
  key: 'waiver_clear_days',
  ...headed(texts.waiverClearDay),
  icon: 'calendarWaiver',
  control: 'tiles',
  options: listDays,
  fallback: 0,
});

export const reviewDaysRow = (alsoChanges?: RuleRow['alsoChanges']): RuleRow => ({
  key: 'trade_review_days',
  ...headed(texts.tradeReviewDays),
  icon: 'calendarWaiver',
  control: 'tiles',
  options: listDays,
  alsoChanges,
  fallback: 0,
});

/** Stands for no deadline at all. */
const NEVER = 99;

/**
 * The caller decides which weeks can be chosen. NEVER is added in front of them and is also the
 * fallback, so a league without the setting has no deadline.
 */
export const tradeDeadlineRow = (weeks: readonly number[]): RuleRow => ({
  key: 'trade_deadline',
  title: localize(texts.tradeDeadline.title),
  icon: 'calendarDark',
  control: 'tiles',
  options: () => [
    { value: NEVER, name: localize(common.none) },
    ...weeks.map((value) => ({
      value,
      name: String(value),
      description: localize(common.week),
    })),
  ],
  // Without this case NEVER would read as week 99.
  describe: (week) =>
    week === NEVER ? localize(common.none) : localize(common.weekNumber, { week: Number(week) }),
  fallback: NEVER,
});

export const tradeableRoundsRow = (): RuleRow => ({
  key: 'draft_rounds',
  ...headed(texts.maxTradeableRounds),
  control: 'tiles',
  options: () => listNumbers(countUpTo(10, 1)),
  fallback: 3,
  // Three conditions must hold: the reader can edit, the league is dynasty, and pick trading is
  // on.
  isShown: (league, isEditable) =>
    isEditable && checkIsDynastyLeague(league) && !!league.settings.pick_trading,
});

/**
 * The rounds come right after pick_trading because that switch decides whether they are shown.
 */
export const tradeRows = (): RuleRow[] => [
  optional({
    key: 'pick_trading',
    ...described(rules.pickTrading),
    control: 'switch',
    fallback: 0,
  }),
  tradeableRoundsRow(),
  optional({
    key: 'disable_trades',
    ...described(rules.disableTrades),
    control: 'switch',
    fallback: 0,
  }),
];

/**
 * `most` is the highest number of keepers offered; the row is there for keeper leagues and not for
 * dynasty ones.
 */
export const maxKeepersRow = (most: number): RuleRow => ({
  key: 'max_keepers',
  title: localize(texts.maxKeepers),
  icon: 'playerDark',
  control: 'tiles',
  options: () => listNumbers(countUpTo(most, 1)),
  fallback: 1,
  isShown: checkIsKeeperLeague,
});

/**
 * This setting lives in the league's metadata rather than its settings, and its values are
 * strings. New options and the fallback must be strings too, or a comparison with the held value
 * could miss.
 */
export const keeperDeadlineRow = (): RuleRow => ({
  key: 'keeper_deadline',
  place: 'metadata',
  ...headed(texts.keeperDeadline),
  icon: 'playerDark',
  control: 'tiles',
  // Each value counts days while the tile shows a larger unit where one fits: '14' is shown as 2
  // weeks and '30' as 1 month.
  options: () => [
    { value: '0', name: localize(common.none) },
    { value: '1', name: '1', description: localize(common.day) },
    { value: '2', name: '2', description: localize(common.days) },
    { value: '3', name: '3', description: localize(common.days) },
    { value: '7', name: '1', description: localize(common.week) },
    { value: '14', name: '2', description: localize(common.weeks) },
    { value: '30', name: '1', description: localize(common.month) },
  ],
  fallback: '0',
  isShown: checkIsKeeperLeague,
});

/**
 * Passes no condition, so members see this row as well, whether it is on or off.
 */
export const medianRow = () => toggle('league_average_match', texts.leagueAverageMatch);

/** Who may add players, and when. */
export const addRows = (): RuleRow[] => [
  toggle(
    'offseason_adds',
    texts.offseasonAdds,
    (league) => checkIsKeeperOrDynastyLeague(league) && !!league.previous_league_id,
  ),
  toggle('disable_adds', texts.disableAdds),
  toggle('capacity_override', texts.capacityOverride),
];

export const benchLockRow = () =>
  optional({
    key: 'bench_lock',
    ...described(rules.benchLock),
    control: 'switch',
    fallback: 0,
  });
