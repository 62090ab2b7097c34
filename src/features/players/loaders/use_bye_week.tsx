import { useAppSelectorShallowEqual } from '@/core/store';
import { ScheduleDataLoader } from '@/features/scores/loaders/schedule_data_loader';
import { getByeWeek } from '@/state/team';

/**
 * The week in which a football team rests. For rows: there are many of them, so only while the
 * schedule is missing has each a `loader` to draw.
 */
export function useByeWeek(
  sport: string | undefined,
  season: string | undefined,
  team: string | null | undefined,
) {
  const { bye, isMissing } = useAppSelectorShallowEqual((state) => ({
    bye: getByeWeek(state, sport, season, team),
    isMissing:
      sport === 'nfl' && !!season && !!team && !state.player.scheduleByTeam.nfl?.[season]?.regular,
  }));
  const loader = isMissing && season && (
    <ScheduleDataLoader season={season} seasonType="regular" sport="nfl" />
  );
  return { bye, loader };
}
