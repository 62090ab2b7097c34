import { useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { isBundleEnabled } from '@/state/mini';
import { GradientButton } from '@/ui/buttons';
import { EmptyView } from '@/ui/feedback';
import { createThemedStyleSheet } from '@/ui/theme';
import { AsyncLoader } from '../bundles/async_loader';
import { DAILY_DRAFTS } from './async_sport_interface';

interface DailyDraftsScreenProps {
  sport?: string;
  fromAppLaunch?: boolean;
}

/** Any screen of the daily drafts: their own code knows by the route which one. */
export function DailyDraftsScreen(_: DailyDraftsScreenProps) {
  const styles = themed.useThemedStyles();
  const navigation = useNavigation();
  const route = useRoute();
  const isEnabled = useAppSelector((state) => isBundleEnabled(DAILY_DRAFTS, state));
  return (
    <View style={styles.screen}>
      {isEnabled ? (
        <AsyncLoader bundle={DAILY_DRAFTS} navigation={navigation} route={route} />
      ) : (
        <EmptyView icon="today" title="Daily drafts aren’t open right now">
          <GradientButton
            onPress={() => navigation.goBack()}
            style={styles.back}
            text={localize(KEYS.navigation.back)}
          />
        </EmptyView>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  back: { marginTop: 16, minWidth: 180 },
}));
