import { useState } from 'react';
import { View } from 'react-native';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DataInitializer } from '@/features/data_initializer';
import { SelfExclusionWrapper } from '@/features/wallet/limits/self_exclusion_wrapper';
import { openWalletHome } from '@/features/wallet/open_wallet_home';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { myParlays } from '@/state/dfs';
import { IconButton } from '@/ui/buttons';
import { FailedView } from '@/ui/feedback';
import { useHasBeen, useLoadWhenMissing, useReturns } from '@/ui/hooks';
import { AppTabControl } from '@/ui/options';
import { GLOW_ROOM } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { MyOverUnderEntriesList } from './my_over_under_entries_list';

const TABS = [
  { name: 'ACTIVE', value: 0 },
  { name: 'COMPLETED', value: 1 },
] as const;

/** All that the user has played, open and settled. */
export function PicksEntriesScreen() {
  const styles = themed.useThemedStyles();
  const { backgroundDark, lilac, white } = useAppTheme();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [tab, setTab] = useState<number>(0);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const hasEntries = useAppSelector(({ dfs }) => dfs.myParlayIds.length > 0);
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `the user’s entries ${useReturns()}`,
    () => dispatch(myParlays()),
  );
  const isLoaded = useHasBeen(!loading && !hasFailed);

  async function refresh() {
    setIsRefreshing(true);
    showReasonIfFailed(await dispatch(myParlays()));
  }

  return (
    <View style={styles.page}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        rightContent={
          <IconButton color={white} label="Wallet" name="wallet-outline" onPress={openWalletHome} />
        }
        title="My Picks"
      />
      <SelfExclusionWrapper renderPlaceholder>
        <AppTabControl
          activeTabTextStyle={styles.glowing}
          barStyle={styles.bar}
          containerStyle={styles.tabs}
          controlStyle={styles.tab}
          controls={TABS}
          onSelect={setTab}
          selected={tab}
          selectedColor={white}
          activeBarStyle={{ backgroundColor: lilac }}
          textStyle={styles.tabText}
        />
        {hasFailed && !hasEntries ? (
          <FailedView onRetry={retry} />
        ) : (
          <MyOverUnderEntriesList
            isLoading={!isLoaded && !hasEntries}
            isRefreshing={isRefreshing}
            key={tab}
            onRefresh={refresh}
            type={tab === 0 ? 'active' : 'completed'}
          />
        )}
      </SelfExclusionWrapper>
      <DataInitializer
        excludePlayerInitializers
        excludeScoreListeners
        isRefreshing={isRefreshing}
        onRefreshComplete={() => setIsRefreshing(false)}
        requests={['ScoresForDFS', 'LiveScores', 'Teams']}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  page: { flex: 1, backgroundColor: theme.backgroundDark },
  tabs: { height: 44, marginHorizontal: 16 },
  tab: { flex: 1 },
  tabText: { ...Fonts.Styles.Menu },
  glowing: { ...GLOW_ROOM, textShadowColor: theme.lilac, textShadowRadius: 5 },
  bar: { height: 5 },
}));
