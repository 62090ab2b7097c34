/*
 * Draws the settings rows, the scoring form and the waiver schedule from hand-made objects. The
 * builders for rules, draft and scoring pass a fixture through `edited`, whose SampleOwner holds
 * the current subject, so a change made in a form is merged over the held values and drawn again.
 * Their `isEditable` flag lets one fixture serve both the editable view and the member's.
 */
import type { ReactNode } from 'react';
import { defaultLeagueScoringSettings } from '@/rules/scoring';
import type { Draft } from '@/state/draft';
import type { League } from '@/state/league';
import { SampleOwner, type Samples } from '@/ui/samples';
import { listDraftRows } from './draft/draft_rows';
import type { SettingsEdit, SettingsSubject } from './form/setting_row';
import { SettingRows } from './form/setting_rows';
import { DailyWaiverSchedule } from './rules/daily_waivers/daily_waiver_schedule';
import { listLolRows } from './rules/league_of_legends';
import { LolLeagueScoringSettingsForm } from './scoring/lol_league_scoring_settings_form';

/**
 * Cast through unknown because only these fields are filled in; a row that reads another field of
 * the league finds it undefined.
 */
const league = {
  league_id: '1',
  sport: 'lck',
  season: '2026',
  status: 'pre_draft',
  settings: { waiver_type: 2, num_teams: 8, playoff_week_start: 9, playoff_teams: 4 },
} as unknown as League;
/**
 * Keeps the settings of the league above, replaces its sport and adds the scoring values which
 * that league lacks.
 */
const lcs = {
  ...league,
  sport: 'lcs',
  scoring_settings: defaultLeagueScoringSettings('', 'lcs'),
} as League;
const draft = {
  draft_id: '2',
  sport: 'vcs',
  type: 'snake',
  settings: { teams: 8, rounds: 10, pick_timer: 90 },
} as unknown as Draft;

/** Takes the changes as a league or a draft would. */
const edited = <Subject extends SettingsSubject>(
  initial: Subject,
  render: (subject: Subject, change: (edit: SettingsEdit) => void) => ReactNode,
) => (
  <SampleOwner initial={initial}>
    {(held, setHeld) =>
      render(held, ({ type = held.type, settings, scoring }) =>
        setHeld({
          ...held,
          type,
          settings: { ...held.settings, ...settings },
          scoring_settings: { ...held.scoring_settings, ...scoring },
        }),
      )
    }
  </SampleOwner>
);

/**
 * An edit holds changed keys only and is spread over the held league: setting num_teams from 8 to
 * 10 leaves playoff_teams at 4.
 */
const rules = (isEditable: boolean) =>
  edited(league, (subject, change) => (
    <SettingRows change={change} isEditable={isEditable} rows={listLolRows()} subject={subject} />
  ));

const draftRules = (isEditable: boolean) =>
  edited(draft, (subject, change) => (
    <SettingRows
      change={change}
      isEditable={isEditable}
      rows={listDraftRows(false)}
      subject={subject}
    />
  ));

/**
 * `group` names the tab to start on. Left out, defaultTab is undefined and the choice stays with
 * the form.
 */
const scoring = (isEditable: boolean, group?: string) =>
  edited(lcs, (subject, change) => (
    <LolLeagueScoringSettingsForm
      change={change}
      defaultTab={group}
      isEditable={isEditable}
      league={subject}
    />
  ));

export const samples: Samples = {
  Rules: () => rules(true),
  'Rules, for a member': () => rules(false),
  Draft: () => draftRules(true),
  'Draft, for a member': () => draftRules(false),
  'Picks and bans': () => scoring(true),
  'Fast Five': () => scoring(true, 'Bonus'),
  'Fast Five, for a member': () => scoring(false, 'Bonus'),
  // Takes fixed settings and no change handler, so it needs no `edited` around it.
  DailyWaiverSchedule: () => (
    <DailyWaiverSchedule
      settings={{ daily_waivers: 1, daily_waivers_hour: 15, daily_waivers_days: 0x1e59 }}
    />
  ),
};
