/*
 * Puts together the rules of these leagues from the shared row builders. Where a rule differs, a
 * spread copies the builder's row and the properties after it replace the builder's own. The
 * playoff rows sit among the others here.
 */
import { LOL_TYPE } from '@/constants/league';
import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import { KEYS, localize } from '@/core/localisation';
import { lowerBracketRow, playoffStartRow, playoffTeamsRow } from './playoffs';
import {
  addRows,
  budgetRow,
  clearDaysRow,
  leagueTypeRow,
  maxKeepersRow,
  medianRow,
  type RuleRow,
  teamCountRow,
  tradeableRoundsRow,
  waiverDayRow,
  waiverTypeRow,
} from './usual_rows';

const { common, leagueSettings: texts } = KEYS;

/**
 * A function, so that the names are localised when the options are asked for and not when the
 * module loads.
 */
const listDays = () => [
  { value: 0, name: localize(common.none) },
  { value: 1, name: localize(common.MON), description: localize(common.After) },
  { value: 2, name: localize(common.TUE), description: localize(common.After) },
];

/**
 * The start week has one choice besides off, the week before the season's last: 9 for a season of
 * 10 weeks.
 */
export const listLolRows = (): RuleRow[] => [
  {
    ...leagueTypeRow(),
    options: () => [
      {
        value: LOL_TYPE.DOUBLE_PICK,
        name: localize(texts.pickBan.header),
        description: localize(texts.pickBan.description),
      },
    ],
  },
  teamCountRow(),
  waiverTypeRow(),
  budgetRow({ isWhole: true }),
  { ...waiverDayRow(), options: listDays, describe: undefined },
  clearDaysRow(),
  playoffStartRow(({ sport, season }) => [(getFantasyNumWeeksForSport(sport, season) ?? 1) - 1]),
  playoffTeamsRow([4]),
  lowerBracketRow(),
  maxKeepersRow(15),
  tradeableRoundsRow(),
  { ...medianRow(), isShown: (_league, isEditable) => isEditable },
  ...addRows(),
];
