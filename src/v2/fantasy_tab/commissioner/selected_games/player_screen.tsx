import { useAppSelector } from '@/core/store';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { useLeagueRound } from '../../hooks';
import { MissingWeek } from '../../matchups/weeks/missing_week';
import { useLeagueWeek } from '../../matchups/weeks/use_league_week';
import { StarterRow } from './starter_row';

export function EditNbaLeagueSelectedGamePlayerScreen(props: {
  leagueId: string;
  rosterId: number;
}) {
  const { leagueId, rosterId } = props;
  const navigation = useAppNavigation();
  const week = useLeagueRound(leagueId);
  const load = useLeagueWeek(leagueId, week);
  const leg = useAppSelector(
    ({ league }) => league.matchupsInLeagueMap[leagueId]?.[week]?.[rosterId],
  );
  const starters = leg?.starters?.flatMap((id) => leg.player_map?.[id] ?? []) ?? [];

  return (
    <CollapsingTitleScreen subtitle={`Week ${week}`} title="Select Player">
      {starters.map((player, index) => (
        <StarterRow
          index={index}
          key={player.player_id}
          onPress={() =>
            navigation.navigate('EditNbaLeagueSelectedGamePickScreen', {
              leagueId,
              rosterId,
              playerId: player.player_id,
              player,
            })
          }
          player={player}
        />
      ))}
      {starters.length === 0 && (
        <MissingWeek
          {...load}
          icon="basketball-outline"
          title="This team has no starters this week"
        />
      )}
    </CollapsingTitleScreen>
  );
}
