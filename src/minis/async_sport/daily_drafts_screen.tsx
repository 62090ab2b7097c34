/*
 * Draws the daily drafts from their bundle while the store has it enabled, and the notice of a
 * closed game otherwise. The selector follows the store, so the switch takes effect on a screen
 * that is already open.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { isBundleEnabled } from '@/state/mini';
import { createThemedStyleSheet } from '@/ui/theme';
import { AsyncLoader } from '../bundles/async_loader';
import ClosedGame from '../bundles/closed_game';
import { DAILY_DRAFTS } from './async_sport_interface';

interface DailyDraftsScreenProps {
  sport?: string;
  fromAppLaunch?: boolean;
}

/** Any screen of the daily drafts: their own code knows by the route which one. */
export function DailyDraftsScreen(_: DailyDraftsScreenProps) {
  const styles = themed.useThemedStyles();
  const navigation = useNavigation();
  // The loaded code gets the whole route, which is why the screen's own props are not read.
  const route = useRoute();
  const isEnabled = useAppSelector((state) => isBundleEnabled(DAILY_DRAFTS, state));
  return (
    <View style={styles.screen}>
      {isEnabled ? (
        <AsyncLoader bundle={DAILY_DRAFTS} navigation={navigation} route={route} />
      ) : (
        <ClosedGame />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
}));
