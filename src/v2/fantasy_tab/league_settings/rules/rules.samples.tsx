/*
 * Offers samples of the rules: one league as its commissioner and as a member see it, and the
 * waiver schedule. `LolRules` plays the part of the edit hook, keeping the league in local state.
 */
import { useState } from 'react';
import type { League } from '@/state/league';
import type { Samples } from '@/ui/samples';
import type { SettingsEdit } from '../form/setting_row';
import { SettingRows } from '../form/setting_rows';
import { DailyWaiverSchedule } from './daily_waivers/daily_waiver_schedule';
import { listLolRows } from './league_of_legends';

/**
 * The cast hides the missing fields from the type checker, so a row that reads one of them gets
 * undefined.
 */
const league = {
  league_id: '1',
  sport: 'lck',
  season: '2026',
  status: 'pre_draft',
  settings: { waiver_type: 2, num_teams: 8, playoff_week_start: 9, playoff_teams: 4 },
} as unknown as League;

function LolRules({ isEditable }: { isEditable: boolean }) {
  const [subject, setSubject] = useState(league);
  // Takes only `settings` from an edit and merges it, so fields that the edit doesn't name are
  // kept.
  const change = ({ settings }: SettingsEdit) =>
    setSubject((held) => ({ ...held, settings: { ...held.settings, ...settings } }));
  return (
    <SettingRows change={change} isEditable={isEditable} rows={listLolRows()} subject={subject} />
  );
}

export const samples: Samples = {
  'League of Legends': () => <LolRules isEditable />,
  'League of Legends, for a member': () => <LolRules isEditable={false} />,
  DailyWaiverSchedule: () => (
    <DailyWaiverSchedule
      settings={{ daily_waivers: 1, daily_waivers_hour: 15, daily_waivers_days: 0x1e59 }}
    />
  ),
};
