import { useAppSelector } from '@/core/store';
import { ForecastIcon, type ForecastIconLook } from '@/features/scores/game_lines/forecast_icon';
import { batchGetScoresByWeek, getLatestScoreSelector } from '@/state/score';
import { useLoadWhenMissing } from '@/ui/hooks';

interface GameWeatherIconProps extends ForecastIconLook {
  sport: string;
  gameId: string;
}

/** The weather of a football game to come. For a game that is not held, it loads the present week. */
export function GameWeatherIcon({ sport, gameId, ...look }: GameWeatherIconProps) {
  const game = useAppSelector((state) => getLatestScoreSelector(state, { sport, gameId }));
  const calendar = useAppSelector((state) => state.sportInfo[sport]);
  const { season_type: type, season, week } = calendar ?? {};
  useLoadWhenMissing(
    `games ${sport} ${type} ${season} ${week}`,
    (dispatch) => dispatch(batchGetScoresByWeek(sport, type, season, week)),
    !game && !!calendar,
  );
  return sport === 'nfl' && game ? <ForecastIcon game={game} {...look} /> : null;
}
