/*
 * Puts together the rules of a football league as an ordered list, from shared row builders and
 * its own rows for vetoes. Rows depend on each other through the settings: having no review days
 * hides the veto rows, and setting the days to 0 also resets the poll and `veto_show_votes`, so
 * neither stays on unseen.
 */
import { KEYS, localize } from '@/core/localisation';
import type { League } from '@/state/league';
import { countUpTo, described, listNumbers } from '../form/options';
import type { SettingRow } from '../form/setting_row';
import { dailyWaiverRows } from './daily_waivers/daily_waiver_rows';
import { WeekOfSheets } from './daily_waivers/week_of_sheets';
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
  minimumBidRow,
  optional,
  reviewDaysRow,
  teamCountRow,
  tradeDeadlineRow,
  tradeRows,
  waiverDayRow,
  waiverTypeRow,
} from './usual_rows';
import { VoteAnonymously } from './vote_anonymously';

const { leagueRules: texts } = KEYS;

/**
 * A missing count and 0 both mean no review.
 */
const hasReview = ({ settings }: League) => !!settings.trade_review_days;

const listVetoRows = (): SettingRow<League>[] => [
  {
    key: 'veto_auto_poll',
    title: localize(texts.vetoes),
    icon: 'tradeCircle',
    control: 'switch',
    // Pressing the switch either way resets the votes to half of the teams: with 12 teams, 6.
    // Without `num_teams` it comes to 0.
    alsoChanges: (_isOn, { settings }) => ({ veto_votes_needed: (settings.num_teams ?? 0) / 2 }),
    fallback: 0,
    isShown: hasReview,
  },
  {
    key: 'veto_votes_needed',
    title: localize(texts.vetoVotes),
    icon: 'tradeCircle',
    control: 'tiles',
    isSubordinate: true,
    // Starts at 1, so 12 rosters give the choices 1 to 12 and a veto by no votes isn't offered.
    options: ({ total_rosters: teams }) => listNumbers(countUpTo(teams, 1)),
    // A member sees the votes whenever trades are reviewed; the commissioner, who can change them,
    // only while the poll is on.
    isShown: (league, isEditable) =>
      hasReview(league) && (!isEditable || league.settings.veto_auto_poll === 1),
  },
  {
    key: 'veto_show_votes',
    View: VoteAnonymously,
    fallback: 0,
    // Members don't get this row at all, whatever the poll says.
    isShown: (league, isEditable) =>
      isEditable && hasReview(league) && league.settings.veto_auto_poll === 1,
  },
];

/** The rules of a football league, and of every other one without a table of its own. */
export const listFootballRows = (): SettingRow<League>[] => [
  teamCountRow(isBeforeDraft),
  leagueTypeRow(),
  waiverTypeRow(),
  budgetRow(),
  minimumBidRow(),
  waiverDayRow(),
  clearDaysRow(),
  ...dailyWaiverRows(WeekOfSheets),
  reviewDaysRow((days) => (days ? {} : { veto_auto_poll: 0, veto_show_votes: 0 })),
  ...listVetoRows(),
  tradeDeadlineRow([9, 10, 11, 12, 13, 14]),
  ...tradeRows(),
  maxKeepersRow(20),
  keeperDeadlineRow(),
  ...taxiRows('NFL'),
  ...reserveRows(),
  ...addRows(),
  benchLockRow(),
  optional({
    key: 'best_ball',
    ...described(texts.bestBall),
    control: 'switch',
    fallback: 0,
  }),
  optional(medianRow()),
  optional({
    key: 'commissioner_direct_invite',
    ...described(texts.directInvite),
    control: 'switch',
    fallback: 0,
  }),
];
