/*
 * Lists the games for which the user has visible matchmaking preferences, with a toggle for each,
 * and leads to the preferences of the one pressed. The list is read from the store, and the load
 * hook supplies only the progress and the retry. When the list is empty, a loading, failure or
 * empty view stands in its place.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { getGameKey } from '@/rules/matchmaking';
import { getUserMatchmakingPreferences, getVisibleUserPreferences } from '@/state/matchmaking';
import { GradientButton } from '@/ui/buttons';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { MatchmakingToggle } from '@/ui/matchmaking';

/** The games in which the user has looked for a league. */
export function MatchmakingToggleScreen() {
  const { navigate } = useAppNavigation();
  const preferences = useAppSelector(getVisibleUserPreferences);
  // The answer is not read here: whatever the load puts into the store reaches the list through
  // the selector above.
  const { loading, hasFailed, retry } = useLoadWhenMissing('matchmaking_preferences', (dispatch) =>
    dispatch(getUserMatchmakingPreferences()),
  );

  // Called only for an empty list, so games already in the store stay visible while a load runs or
  // after it has failed. The order matters: the invitation to find a league must wait until
  // neither loading nor failure explains the empty list.
  const renderNone = () => {
    if (loading) return <LoadingView />;
    if (hasFailed) return <FailedView onRetry={retry} />;
    return (
      <EmptyView
        icon="search"
        message="Once you have looked for a league, you decide here whether leagues may invite you."
        title="You aren't looking for a league"
      >
        <GradientButton
          onPress={() => navigate('MatchmakingLobbyScreen', { sport: 'nfl' })}
          style={{ marginTop: 16, minWidth: 180 }}
          text="FIND A LEAGUE"
        />
      </EmptyView>
    );
  };

  return (
    <CollapsingTitleScreen
      subtitle="Turn on matching to allow leagues with desired preferences to send you invites"
      title="Matching"
    >
      <View style={{ flex: 1, paddingHorizontal: 16, paddingBottom: 100 }}>
        {preferences.length === 0 && renderNone()}
        {preferences.map(({ sport, season, season_type: seasonType }) => (
          <MatchmakingToggle
            key={getGameKey({ sport, season, season_type: seasonType })}
            onPress={() => navigate('MatchmakingPreferencesScreen', { sport, season, seasonType })}
            season={season}
            seasonType={seasonType}
            sport={sport}
          />
        ))}
      </View>
    </CollapsingTitleScreen>
  );
}
