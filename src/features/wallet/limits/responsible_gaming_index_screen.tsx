/*
 * Offers the limits on play, the self-exclusion and the help article as a menu. The first two lead
 * to screens of the app, the third opens support content. Where the self-exclusion entry leads
 * depends on the store.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { IntercomArticles, presentIntercomContent } from '@/core/support';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { getIsSelfExclusionActive } from '@/state/responsible_gaming';
import { SettingsMenuItem } from '@/ui/settings';

/** The ways to play less, or not at all. */
export function ResponsibleGamingIndexScreen() {
  const { navigate } = useAppNavigation();
  // Read through a selector, so the menu follows a change while it is mounted. Once an exclusion
  // is confirmed, the same entry leads to its status and no longer to the introduction.
  const isExcluded = useAppSelector(getIsSelfExclusionActive);
  return (
    <CollapsingTitleScreen title="Responsible Play">
      <View>
        <SettingsMenuItem
          description="Manage the amount you play with alerts and set up limits"
          icon="speedometer-outline"
          onPress={() => navigate('LimitsOnPlaySettingsScreen')}
          title="LIMITS ON PLAY"
        />
        <SettingsMenuItem
          description="Exclude yourself from paid-entry contests"
          icon="hand-left-outline"
          index={1}
          onPress={() =>
            navigate(isExcluded ? 'SelfExclusionStatusScreen' : 'SelfExclusionIntroScreen')
          }
          title="SELF EXCLUSION"
        />
        <SettingsMenuItem
          description="Helpful links and Tavolen's policy on responsible play"
          icon="book-outline"
          index={2}
          onPress={() => presentIntercomContent(IntercomArticles.RESPONSIBLE_PLAY)}
          title="RESOURCES"
        />
      </View>
    </CollapsingTitleScreen>
  );
}
