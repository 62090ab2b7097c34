/*
 * Builds the rows for when the playoffs start, how many teams enter, and how rounds, seeds and the
 * lower bracket work. The start week leads: 0 switches the playoffs off, and the other rows then
 * hide by `hasPlayoffs`. `arePlayoffsFixed` marks the rows as fixed, and the same test keeps weeks
 * that have come out of the choices. `listPlayoffRows` joins them into a full page, while the
 * exported builders can also be used one by one.
 */
import {
  GET_DEFAULT_LEAGUE_SETTINGS_BY_SPORT,
  type LeagueSettingName,
} from '@/constants/league_defaults';
import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import { KEYS, localize } from '@/core/localisation';
import { arePlayoffsFixed } from '@/rules/league';
import {
  FIRST_PLAYOFF_WEEK,
  PLAYOFF_ROUND_TYPE,
  PLAYOFF_SEED_TYPE,
  PLAYOFF_TYPE,
} from '@/rules/playoffs';
import type { League } from '@/state/league';
import { countUpTo, explained, headed } from '../form/options';
import { PlayoffWeeks } from './playoff_weeks';
import type { RuleRow } from './usual_rows';

const { common, leagueRules: rules, leagueSettings: texts } = KEYS;

/** A playoff week that has come can't be the first any more. */
const isToCome = (week: number, { status, settings }: League) =>
  !arePlayoffsFixed({ status, settings: { ...settings, playoff_week_start: week } });

const hasPlayoffs = ({ settings }: League) => !!settings.playoff_week_start;

/**
 * `listWeeks` is called with the league each time the options are listed, so the weeks can depend
 * on its sport and season.
 */
export const playoffStartRow = (listWeeks: (league: League) => readonly number[]): RuleRow => ({
  key: 'playoff_week_start',
  ...headed(texts.playoffsStartWeek),
  icon: 'calendarPlayoff',
  control: 'tiles',
  flip: true,
  // Off comes last and skips the filter, so it is offered even when no week is left.
  options: (league) => [
    ...listWeeks(league)
      .filter((week) => isToCome(week, league))
      .map((value) => ({
        value,
        name: String(value),
        description: localize(common.week),
      })),
    { value: 0, name: localize(common.OFF), description: localize(common.Playoffs) },
  ],
  // 0 is falsy and so is described as disabled, not as week 0.
  describe: (week) =>
    week
      ? localize(common.weekNumber, { week: Number(week) })
      : localize(texts.playoffsStartWeek.disabled),
  fallback: 0,
  isFixed: arePlayoffsFixed,
});

export const playoffTeamsRow = (counts: readonly number[]): RuleRow => ({
  key: 'playoff_teams',
  ...headed(texts.playoffTeams),
  icon: 'team',
  control: 'tiles',
  // A held count outside `counts` is added, so the present value stays among the choices: with
  // `[4]`, 6 held and 8 teams, they are 4 and 6. Counts above the number of teams are left out,
  // the held one too; without `num_teams` nothing remains. `concat` and `filter` make new arrays,
  // so sorting doesn't touch the caller's.
  options: ({ settings: { num_teams: most = 0, playoff_teams: held } }) =>
    counts
      .concat(held && !counts.includes(held) ? held : [])
      .filter((value) => value <= most)
      .sort((one, other) => one - other)
      .map((value) => ({ value, name: String(value), description: localize(common.teams) })),
  describe: (count) => String(count),
  fallback: 4,
  isFixed: arePlayoffsFixed,
  isShown: hasPlayoffs,
});

export const lowerBracketRow = (): RuleRow => ({
  key: 'playoff_type',
  ...headed(texts.playoffType),
  icon: 'calendarWaiver',
  control: 'cards',
  options: () => {
    const { toiletBowl, consolationBracket } = texts.playoffType;
    return [
      { value: PLAYOFF_TYPE.TOILET_BOWL, ...toiletBowl },
      { value: PLAYOFF_TYPE.CONSOLATION, ...consolationBracket },
    ].map(({ value, name, description }) => ({
      value,
      name: localize(name),
      description: localize(description),
    }));
  },
  fallback: PLAYOFF_TYPE.TOILET_BOWL,
  isFixed: arePlayoffsFixed,
  isShown: hasPlayoffs,
});

/** Marks what a new league of the sport starts with. */
const markUsual = (row: RuleRow): RuleRow => ({
  ...row,
  // Looks the value up by the row's own key, for the league's sport, season and type. The cast
  // holds only while each key here is also a name among the league defaults.
  defaultValue: ({ sport, season, season_type: seasonType, settings }) =>
    GET_DEFAULT_LEAGUE_SETTINGS_BY_SPORT(sport, season, seasonType, settings.type)[
      row.key as LeagueSettingName
    ],
});

/**
 * Runs from the sport's first allowed week to the one before the season's last: a first week of 14
 * and a season of 18 weeks give 14 to 17.
 */
const listStartWeeks = ({ sport, season }: League) =>
  countUpTo((getFantasyNumWeeksForSport(sport, season) ?? 0) - 1, FIRST_PLAYOFF_WEEK[sport]);

/** The playoffs of a football or a basketball league; others have theirs among their rules. */
export const listPlayoffRows = (): RuleRow[] =>
  [
    { ...playoffStartRow(listStartWeeks), Footer: PlayoffWeeks },
    playoffTeamsRow([2, 4, 6, 8]),
    {
      key: 'playoff_round_type',
      title: localize(rules.roundLength.title),
      icon: 'timerDark',
      control: 'cards',
      options: () => [
        explained(PLAYOFF_ROUND_TYPE.ONE_WEEK, rules.roundLength.oneWeek),
        explained(PLAYOFF_ROUND_TYPE.TWO_WEEK_FINAL, rules.roundLength.twoWeekFinal),
        explained(PLAYOFF_ROUND_TYPE.TWO_WEEK_ROUNDS, rules.roundLength.twoWeeks),
      ],
      fallback: PLAYOFF_ROUND_TYPE.ONE_WEEK,
      isFixed: arePlayoffsFixed,
      isShown: hasPlayoffs,
    } satisfies RuleRow,
    {
      key: 'playoff_seed_type',
      title: localize(rules.seeds.title),
      icon: 'sortDark',
      control: 'cards',
      options: () => [
        explained(PLAYOFF_SEED_TYPE.FIXED, rules.seeds.fixed),
        explained(PLAYOFF_SEED_TYPE.RESEEDED, rules.seeds.reseeded),
      ],
      fallback: PLAYOFF_SEED_TYPE.FIXED,
      isFixed: arePlayoffsFixed,
      isShown: hasPlayoffs,
    } satisfies RuleRow,
    lowerBracketRow(),
  ].map(markUsual);
