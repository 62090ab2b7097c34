import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ForecastIcon, type ForecastIconLook } from '@/features/scores/game_lines/forecast_icon';
import { batchGetScoresByWeek, getLatestScoreSelector } from '@/state/score';

interface GameWeatherIconProps extends ForecastIconLook {
  sport: string;
  gameId: string;
}

/** The weather of a football game to come. For a game that is not held, it loads the present week. */
export function GameWeatherIcon({ sport, gameId, ...look }: GameWeatherIconProps) {
  const dispatch = useAppDispatch();
  const game = useAppSelector((state) => getLatestScoreSelector(state, { sport, gameId }));
  const calendar = useAppSelector((state) => state.sportInfo[sport]);
  const loadIfMissing = useEffectEvent(() => {
    if (game || !calendar) return;
    dispatch(batchGetScoresByWeek(sport, calendar.season_type, calendar.season, calendar.week));
  });
  useEffect(() => loadIfMissing(), []);
  return sport === 'nfl' && game ? <ForecastIcon game={game} {...look} /> : null;
}
