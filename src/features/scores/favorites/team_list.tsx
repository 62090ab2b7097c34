import { FlashList } from '@shopify/flash-list';
import type { ComponentProps, ReactElement } from 'react';
import { View } from 'react-native';
import { isSportWithLeagueGroups } from '@/constants/league_groups';
import type { Team } from '@/core/services';
import { getTeamKey } from '@/rules/teams';
import { useKeyboardHeight } from '@/ui/hooks';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { ManageFavoriteTeamItem, TEAM_ROW_HEIGHT } from './manage_favorite_team_item';

interface TeamListProps
  extends Pick<ComponentProps<typeof ManageFavoriteTeamItem>, 'optimisticallyRemoveOnUnfavorite'> {
  teams: readonly Team[];
  /** College teams share their towns and names with others, so their sport stands beside them. */
  hasSeveralSports?: boolean;
  header?: ReactElement;
  /** Stands in place of the teams. */
  ListEmptyComponent?: ReactElement;
}

/** Teams, each with its star. Its end can be scrolled out from under the keyboard. */
export function TeamList({
  teams,
  hasSeveralSports,
  header,
  ListEmptyComponent,
  ...item
}: TeamListProps) {
  const { keyboardHeight } = useKeyboardHeight();
  return (
    <FlashList
      data={teams}
      estimatedItemSize={TEAM_ROW_HEIGHT}
      keyboardShouldPersistTaps="handled"
      keyExtractor={getTeamKey}
      ListEmptyComponent={ListEmptyComponent}
      ListFooterComponent={
        <View style={{ paddingBottom: keyboardHeight }}>
          <SafeAreaBottomContainer />
        </View>
      }
      ListHeaderComponent={header}
      renderItem={({ item: team }) => (
        // Its star is its own, and must not go over to the next team that the row shows.
        <ManageFavoriteTeamItem
          {...item}
          key={getTeamKey(team)}
          showSportIcon={hasSeveralSports && isSportWithLeagueGroups(team.sport)}
          team={team}
        />
      )}
    />
  );
}
