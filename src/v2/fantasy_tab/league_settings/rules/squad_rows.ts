/*
 * Builds the form rows for the reserve and the taxi squad as data, without drawing anything. The
 * functions in a row get the league when they are called, so what is shown follows the settings
 * handed in. In both lists the slot count governs the rest: at 0 the rows that depend on it are
 * hidden.
 */
import { KEYS, localize } from '@/core/localisation';
import { checkIsKeeperOrDynastyLeague } from '@/rules/league';
import type { League } from '@/state/league';
import { countUpTo, described, explained, headed, listNumbers } from '../form/options';
import type { RuleRow } from './usual_rows';

const { leagueRules: rules, leagueSettings: texts } = KEYS;

/** The settings that admit players to the reserve who aren't on the injured list. */
const STATUSES = {
  reserve_allow_out: rules.reserve.out,
  reserve_allow_sus: rules.reserve.suspended,
  reserve_allow_doubtful: rules.reserve.doubtful,
  reserve_allow_na: rules.reserve.inactive,
  reserve_allow_dnr: rules.reserve.unreported,
  reserve_allow_cov: rules.reserve.covid,
  reserve_allow_dtd: rules.reserve.dayToDay,
};

type Status = keyof typeof STATUSES;

/**
 * The reasons each caller of reserveRows gets. reserve_allow_dtd is left out, so it appears only
 * where a caller passes it in `others`.
 */
const EVERYWHERE: Status[] = [
  'reserve_allow_out',
  'reserve_allow_sus',
  'reserve_allow_doubtful',
  'reserve_allow_na',
  'reserve_allow_dnr',
  'reserve_allow_cov',
];

const alsoFor = (statuses: readonly Status[]) =>
  localize(rules.reserve.alsoFor, {
    players: statuses.map((key) => localize(STATUSES[key])).join(', '),
  });

/** Places for those who can't play. `others` is what one sport has beside the usual reasons. */
export function reserveRows(others: readonly Status[] = []): RuleRow[] {
  const statuses = [...EVERYWHERE, ...others];
  return [
    {
      key: 'reserve_slots',
      title: localize(rules.reserve.title),
      icon: 'leagueUserDark',
      control: 'tiles',
      options: () => listNumbers(countUpTo(10)),
      explain: ({ settings }) => {
        // Without reserve slots nobody is admitted, even if switches are still on. An empty result
        // gives undefined instead of a sentence that names no players.
        const admitted = statuses.filter((key) => settings.reserve_slots && settings[key]);
        return admitted.length ? alsoFor(admitted) : undefined;
      },
      fallback: 0,
    },
    ...statuses.map(
      (key): RuleRow => ({
        key,
        title: alsoFor([key]),
        control: 'switch',
        fallback: 0,
        // Those who can't edit get no switches; they read the same facts in the sentence of
        // reserve_slots.
        isShown: ({ settings }, isEditable) => isEditable && !!settings.reserve_slots,
      }),
    ),
  ];
}

const hasTaxi = ({ settings }: League) => !!settings.taxi_slots;

/** Room for young players beside the roster: pointless where nobody keeps any. */
export const taxiRows = (sportName: string): RuleRow[] => [
  {
    key: 'taxi_slots',
    ...headed(texts.taxi),
    control: 'tiles',
    options: () => listNumbers([...countUpTo(10), 15, 20, 25, 30]),
    // Keeps the dependent settings in step. Going from 0 to 3 slots with both at 0 sets deadline 4
    // and years 1, while a deadline of 2 would stay; choosing 0 slots clears both.
    alsoChanges: (count, { settings: { taxi_deadline: deadline, taxi_years: years } }) =>
      count
        ? { taxi_deadline: deadline || 4, taxi_years: years || 1 }
        : { taxi_deadline: 0, taxi_years: 0 },
    fallback: 0,
    // A league of another type that still holds taxi slots keeps the row, so they can be set back
    // to 0.
    isShown: (league) => checkIsKeeperOrDynastyLeague(league) || hasTaxi(league),
  },
  {
    key: 'taxi_years',
    title: localize(texts.taxiDuration.title),
    control: 'cards',
    cardWidth: 180,
    options: () => {
      const { none, oneYear, twoYears, threeYears, fourYears } = texts.taxiDuration;
      // The index is the stored value, so the order must stay: twoYears comes third and is saved
      // as 2.
      return [none, oneYear, twoYears, threeYears, fourYears].map(
        ({ title, description }, value) => ({
          value,
          name: localize(title),
          description: localize(description, { sportName }),
        }),
      );
    },
    fallback: 0,
    isShown: hasTaxi,
  },
  {
    key: 'taxi_allow_vets',
    ...described(rules.taxiVeterans),
    control: 'switch',
    fallback: 0,
    // A limit of years decides by itself.
    isShown: (league) => hasTaxi(league) && !league.settings.taxi_years,
  },
  {
    key: 'taxi_deadline',
    title: localize(texts.taxiDeadline.title),
    control: 'cards',
    cardWidth: 205,
    options: () => {
      const { none, weekOne, weekTwo, weekThree, weekFour } = texts.taxiDeadline;
      // The index is stored here too: weekFour is 4, the deadline that taxi_slots fills in.
      return [none, weekOne, weekTwo, weekThree, weekFour].map((words, value) =>
        explained(value, words),
      );
    },
    fallback: 0,
    isShown: hasTaxi,
  },
];
