/*
 * Shows the playoff rules and lets the commissioner edit them. The rows go to `useLeagueEdits`
 * and, with the league it returns, to `SettingRows`; the page around them gets a note once the
 * playoffs can't be changed any more.
 */
import { KEYS, localize } from '@/core/localisation';
import { arePlayoffsFixed } from '@/rules/league';
import { FIRST_PLAYOFF_WEEK } from '@/rules/playoffs';
import { useIsCommish, useLeagueSport, useLeagueValue } from '../../hooks';
import { SettingRows } from '../form/setting_rows';
import { SettingsPage } from '../form/settings_page';
import { useLeagueEdits } from '../form/use_league_edits';
import { listPlayoffRows } from './playoffs';

export function EditPlayoffSettingsScreen({ leagueId }: { leagueId: string }) {
  const isEditable = useIsCommish(leagueId);
  // False while the league isn't held, so no note shows before its status is known.
  const isLate = useLeagueValue(leagueId, (held) => !!held && arePlayoffsFixed(held));
  const sport = useLeagueSport(leagueId) ?? '';
  // A sport without an entry in the table gets no rows, as there is no first week to count from.
  const rows = FIRST_PLAYOFF_WEEK[sport] ? listPlayoffRows() : [];
  const { league, change, ...form } = useLeagueEdits(leagueId, rows);
  return (
    <SettingsPage
      {...form}
      hasDefaults
      isEditable={isEditable}
      lateNote={isLate ? 'The playoffs have begun, so these are fixed' : undefined}
      title={localize(KEYS.playoffSettings.header)}
    >
      {league && (
        <SettingRows change={change} isEditable={isEditable} rows={rows} subject={league} />
      )}
    </SettingsPage>
  );
}
