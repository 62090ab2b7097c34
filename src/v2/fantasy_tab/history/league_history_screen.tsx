/*
 * Frames one league's history with a themed background and a header that has a back button.
 * Whether the user is a commissioner is worked out here and handed down. The league's id is also
 * the view's key, so a different league starts with fresh state instead of keeping the year picked
 * before.
 */
import { View } from 'react-native';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useIsCommish } from '../hooks';
import { LeagueHistoryView } from './league_history_view';

export function LeagueHistoryScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={useAppTheme().backgroundDark}
        leftContent={<DefaultHeader.BackButton navigation={useAppNavigation()} />}
        title="League History"
      />
      <LeagueHistoryView isCommish={useIsCommish(leagueId)} key={leagueId} leagueId={leagueId} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
}));
