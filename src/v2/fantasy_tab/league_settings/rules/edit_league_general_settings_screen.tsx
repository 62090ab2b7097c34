import { KEYS, localize } from '@/core/localisation';
import { useIsCommish } from '../../hooks';
import { LeagueIdentity } from '../form/league_identity';
import { SettingsPage } from '../form/settings_page';
import { useLeagueEdits } from '../form/use_league_edits';

interface EditLeagueGeneralSettingsScreenProps {
  leagueId: string;
}

export function EditLeagueGeneralSettingsScreen({
  leagueId,
}: EditLeagueGeneralSettingsScreenProps) {
  const isEditable = useIsCommish(leagueId);
  const { league, change, ...form } = useLeagueEdits(leagueId);
  return (
    <SettingsPage {...form} isEditable={isEditable} title={localize(KEYS.leagueSettings.header)}>
      {league && <LeagueIdentity change={change} isEditable={isEditable} league={league} />}
    </SettingsPage>
  );
}
