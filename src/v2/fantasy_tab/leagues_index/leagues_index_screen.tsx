import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { LeagueRequestsPanel, NotificationsBell } from '@/features/requests';
import { IndexScreenHeader, withTabIndexScreenControls } from '@/navigation';
import { createThemedStyleSheet } from '@/ui/theme';
import { LeaguesIndexList } from './leagues_index_list';

/** Where the fantasy tab starts: all of the user's leagues. */
export const LeaguesIndexScreen = withTabIndexScreenControls(
  function LeaguesIndexScreen() {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const styles = themed.useThemedStyles();
    return (
      <View style={styles.screen}>
        <IndexScreenHeader.Component
          navigation={navigation}
          rightContent={<NotificationsBell />}
          title={localize(KEYS.navigation.fantasy)}
        />
        <LeaguesIndexList />
        <LeagueRequestsPanel />
      </View>
    );
  },
  { tabName: 'FantasyTab' },
);

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
}));
