/*
 * Lets the user find teams to follow, either in tabs or by a search across the sports. The text of
 * the search field is the only state held here, and it decides which of the two is mounted: any
 * text replaces the tabs with results, and clearing it brings them back.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SCORE_SPORTS } from '@/constants/sports';
import { DefaultHeader, dismissStack, useAppNavigation } from '@/navigation';
import { SearchField } from '@/ui/search';
import { AppTabView, type TabEntry } from '@/ui/tabs';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { ManageFavoriteTeamsSearchResults } from './manage_favorite_teams_search_results';
import { ManageFavoriteTeamBySportTab, ManageFavoriteTeamsTab } from './manage_favorite_teams_tab';

/**
 * Built once outside the component, so the array stays the same between renders. The sport tabs
 * share one component and differ only in the sport that meta carries; the keys must be unique
 * among the tabs.
 */
const TABS: TabEntry[] = [
  { key: 'favorites', title: 'FAVORITES', component: ManageFavoriteTeamsTab },
  ...SCORE_SPORTS.map((sport) => ({
    key: sport,
    title: sport.toUpperCase(),
    component: ManageFavoriteTeamBySportTab,
    meta: { sport },
  })),
];

interface ManageFavoriteTeamsScreenProps {
  /** The second page of the first hint: the way out need not lead back through the first. */
  isFirstTimeUserExperience?: boolean;
}

/** Which teams the user follows: all of them, sport by sport, and a search. */
export function ManageFavoriteTeamsScreen({
  isFirstTimeUserExperience,
}: ManageFavoriteTeamsScreenProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark: backgroundColor } = useAppTheme();
  const navigation = useAppNavigation();
  // Passed on just as it is typed, without trimming or delay, so a single space already counts as
  // a query and hides the tabs.
  const [query, setQuery] = useState('');
  // The tab view is unmounted during a search, so state kept inside it starts afresh afterwards.
  // The "Done" button appears only in the first-time flow, beside the back button rather than in
  // its place.
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundColor}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        rightContent={
          isFirstTimeUserExperience && (
            <DefaultHeader.TextButton onPress={dismissStack} text="Done" />
          )
        }
        title="Favorite Teams"
      />
      <View style={styles.search}>
        <SearchField
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={setQuery}
          placeholder="Search all teams"
          value={query}
        />
      </View>
      {query ? (
        <ManageFavoriteTeamsSearchResults query={query} sports={SCORE_SPORTS} />
      ) : (
        <AppTabView.TabView
          renderTabBar={(bar) => (
            <AppTabView.NeonTabBar {...bar} scrollable tabBarContainerStyle={{ backgroundColor }} />
          )}
          routes={TABS}
          swipeEnabled={false}
        />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  search: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 8 },
}));
