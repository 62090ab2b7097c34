import { isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize, type TextKey } from '@/core/localisation';
import { getDefaultAuctionBudget } from '@/rules/draft';
import type { Draft, DraftSettings } from '@/state/draft';
import { explained, listTeamCounts } from '../form/options';
import type { SettingOption, SettingRow } from '../form/setting_row';
import { AutopauseRow } from './autopause_row';

const MINUTE = 60;
const HOUR = 60 * MINUTE;

/** In seconds. The first has no limit. */
const TIMERS = [0, 10, 30, 60, 90, 120, 180, 300, 600, 30 * MINUTE].concat(
  [1, 2, 4, 8, 12, 24].map((hours) => hours * HOUR),
);
const NOT_IN_LOL = [10, 30 * MINUTE, 2 * HOUR];

/** Its teams have time to sleep over a pick. */
export const isSlowDraft = (settings: DraftSettings | null | undefined) =>
  (settings?.pick_timer ?? 0) >= 30 * MINUTE;

function nameTimer(seconds: number): SettingOption {
  const { common, draftSettings } = KEYS;
  if (!seconds) return explained(0, draftSettings.noLimit);
  if (seconds < 90)
    return { value: seconds, name: String(seconds), description: localize(common.Secs) };
  const [count, unit] =
    seconds < HOUR
      ? [seconds / MINUTE, common.Mins]
      : [seconds / HOUR, seconds === HOUR ? common.Hr : common.Hrs];
  return { value: seconds, name: String(count), description: localize(unit) };
}

const listTimers = ({ type, sport }: Draft) =>
  TIMERS.filter(
    (seconds) =>
      (seconds || type !== 'auction') &&
      !(isLeagueOfLegends(sport) && NOT_IN_LOL.includes(seconds)),
  ).map(nameTimer);

/** An auction has an end to every pick and a budget, of which each slot may have one of its own; no other draft keeps any. */
function switchBudget(type: string | number, { type: present, settings }: Draft): DraftSettings {
  if (type === present) return {};
  if (type === 'auction')
    return {
      budget: getDefaultAuctionBudget(),
      pick_timer: settings?.pick_timer || MINUTE,
    };
  const budgets = Object.keys(settings ?? {}).filter((key) => /^budget(_\d+)?$/.test(key));
  return Object.fromEntries(budgets.map((key) => [key, undefined]));
}

function listScoringTypes({ metadata }: Draft): SettingOption[] {
  const { scoringType } = KEYS.draftSettings;
  const nameDynasty = (type: TextKey) => localize(scoringType.dynasty, { type: localize(type) });
  return metadata?.scoring_type?.startsWith('dynasty')
    ? [
        { value: 'dynasty_std', name: nameDynasty(scoringType.standard) },
        { value: 'dynasty_ppr', name: nameDynasty(scoringType.ppr) },
        { value: 'dynasty_half_ppr', name: nameDynasty(scoringType.halfPpr) },
        { value: 'dynasty_2qb', name: nameDynasty(scoringType.twoQb) },
      ]
    : [
        { value: 'std', name: localize(scoringType.standard) },
        { value: 'ppr', name: localize(scoringType.ppr) },
        { value: 'half_ppr', name: localize(scoringType.halfPpr) },
        { value: '2qb', name: localize(scoringType.twoQb) },
        { value: 'idp', name: 'IDP' },
      ];
}

const isAuction = ({ type }: Draft) => type === 'auction';

const describeState = (value: string | number | undefined) =>
  localize(value ? KEYS.common.Enabled : KEYS.common.Disabled);

/** How a draft runs. `hasOwnRounds`: it has as many as one likes, and doesn't make up a whole team. */
export function listDraftRows(hasOwnRounds: boolean): SettingRow<Draft>[] {
  const { common, draftSettings: texts } = KEYS;
  return [
    {
      key: 'teams',
      title: localize(common.Teams),
      icon: 'leagueUserDark',
      control: 'tiles',
      options: ({ sport }) => listTeamCounts(sport),
      // A league's draft has the league's teams.
      isShown: ({ league_id }) => !league_id,
    },
    {
      key: 'type',
      place: 'type',
      title: localize(texts.draftType.title),
      icon: 'leagueCheckDark',
      control: 'cards',
      options: ({ sport }) => [
        explained('snake', texts.draftType.snake),
        explained('linear', texts.draftType.linear),
        ...(isLeagueOfLegends(sport) ? [] : [explained('auction', texts.draftType.auction)]),
      ],
      alsoChanges: switchBudget,
    },
    {
      key: 'reversal_round',
      title: localize(texts.thirdRoundReversal.title),
      description: localize(texts.thirdRoundReversal.description),
      control: 'switch',
      onValue: 3,
      isShown: ({ type }, isEditable) => type === 'snake' && isEditable,
    },
    {
      key: 'budget',
      title: localize(texts.budget.title),
      control: 'number',
      number: { min: 1, refusesPoint: true, prefix: '$' },
      isShown: (draft, isEditable) => isAuction(draft) && isEditable,
    },
    {
      key: 'pick_timer',
      title: localize(texts.timePerPick),
      icon: 'timerDark',
      control: 'tiles',
      options: listTimers,
    },
    {
      key: 'nomination_timer',
      title: localize(texts.timePerNomination),
      icon: 'timerDark',
      control: 'tiles',
      options: listTimers,
      isShown: isAuction,
    },
    {
      key: 'autopause_enabled',
      View: AutopauseRow,
      isShown: ({ settings }) => isSlowDraft(settings),
    },
    {
      key: 'cpu_autopick',
      title: localize(texts.cpuAutopick.title),
      description: localize(texts.cpuAutopick.description),
      icon: 'cpuDark',
      control: 'switch',
      describe: describeState,
      // An auction can't wait for anybody, and a draft without a limit waits for everybody.
      isShown: (draft) => !isAuction(draft) && !!draft.settings?.pick_timer,
    },
    {
      key: 'rounds',
      title: localize(texts.rounds.title),
      icon: 'playerDark',
      control: 'tiles',
      options: ({ settings }) => {
        const most = Math.max(10, settings?.rounds ?? 0);
        return Array.from({ length: most }, (_, index) => ({
          value: index + 1,
          name: String(index + 1),
          description: localize(index ? common.Rounds : common.Round),
        }));
      },
      isShown: () => hasOwnRounds,
    },
    {
      key: 'player_type',
      title: localize(texts.availablePlayers.title),
      icon: 'playerDark',
      control: 'tiles',
      options: () => [
        { value: 0, name: localize(common.All) },
        { value: 1, name: localize(common.Rookies), description: localize(common.Only) },
        { value: 2, name: localize(common.Vets), description: localize(common.Only) },
      ],
      isShown: ({ sport }) => !isLeagueOfLegends(sport),
    },
    {
      key: 'scoring_type',
      place: 'metadata',
      title: localize(texts.scoringType.title),
      icon: 'sortDark',
      control: 'tiles',
      options: listScoringTypes,
      describe: (value, draft) =>
        listScoringTypes(draft).find((type) => type.value === value)?.name ??
        String(value ?? '-').replace(/^./, (letter) => letter.toUpperCase()),
      isShown: ({ sport }) => sport === 'nfl',
    },
    {
      key: 'alpha_sort',
      title: localize(texts.alphaSort.title),
      description: localize(texts.alphaSort.description),
      icon: 'sortDark',
      control: 'switch',
      describe: describeState,
    },
  ];
}
