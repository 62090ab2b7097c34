import type { ComponentType } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { saveCustomDailyWaivers } from '@/rules/waivers';
import type { League } from '@/state/league';
import { countUpTo, described } from '../../form/options';
import type { SettingRow, SettingViewProps } from '../../form/setting_row';
import { getZoneLabel, nameHour } from './schedule';

const hasDailyWaivers = ({ settings }: League) => !!settings.daily_waivers;

/** Waivers that clear on any day of the week. `Week` says what each of them allows. */
export const dailyWaiverRows = (
  Week: ComponentType<SettingViewProps<League>>,
): SettingRow<League>[] => [
  {
    key: 'daily_waivers',
    ...described(KEYS.leagueRules.dailyWaivers),
    icon: 'clockDark',
    control: 'switch',
    fallback: 0,
  },
  {
    key: 'daily_waivers_hour',
    title: localize(KEYS.leagueRules.dailyWaivers.hour, { zone: getZoneLabel() }),
    control: 'tiles',
    isSubordinate: true,
    options: () => countUpTo(23).map((value) => ({ value, name: nameHour(value) })),
    fallback: 0,
    isShown: (league, isEditable) => isEditable && hasDailyWaivers(league),
  },
  {
    key: 'daily_waivers_days',
    View: Week,
    // The week as it shows before anybody has changed a day.
    fallback: saveCustomDailyWaivers('', 0).days,
    isShown: hasDailyWaivers,
  },
];
