import { CollapsingTitleScreen, navigateMain } from '@/navigation';
import { SettingsMenuItem } from '@/ui/settings';

/** What a commissioner can do about the members. */
export const EditLeagueMembersScreen = ({ leagueId }: { leagueId: string }) => (
  <CollapsingTitleScreen title="Member Settings">
    <SettingsMenuItem
      icon="shirt-outline"
      onPress={() => navigateMain('EditLeagueMembersAssignScreen', { leagueId })}
      title="Assign Members to Rosters"
    />
    <SettingsMenuItem
      icon="person-remove-outline"
      index={1}
      onPress={() => navigateMain('EditLeagueMembersRemoveScreen', { leagueId })}
      title="Remove Members from League"
    />
  </CollapsingTitleScreen>
);
