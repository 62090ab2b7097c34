/*
 * Supplies gallery samples with real data of one demo league. The league is looked up in the store
 * by name, its season and week decide what is requested, and the outcome is handed to `children`
 * as a function of the week. Until the stat lines have come, a loading view is drawn in their
 * place.
 */
import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/store';
import { getLeaguePlayersStatus, type League } from '@/state/league';
import {
  getDefensePointsAgainstStats,
  getScheduleBySeason,
  getTrendingPlayers,
  getWeeklyProjectionsByPositions,
  getWeeklyStatsByPositions,
  loadPlayerDatabase,
  type PlayerStatLine,
} from '@/state/player';
import { type Game, getAllScores, getScoresForRound } from '@/state/score';
import { LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';

export interface DemoWeek {
  leagueId: string;
  sport: string;
  season: string;
  week: number;
  games: readonly Game[];
  /** Of one position, the best first. */
  lines: readonly PlayerStatLine[];
}

interface SampleWeekProps {
  sport?: 'nfl' | 'nba';
  children: (week: DemoWeek) => ReactNode;
}

/**
 * The name has to equal that of a league in the store; the position limits both the stats and the
 * projections that are requested.
 */
const DEMO = {
  nfl: { name: 'Sunday Supper Club', position: 'QB' },
  nba: { name: 'Hardwood Social', position: 'C' },
};

/** For the gallery: draws its content once the present week of a demo league is in the store. */
export function SampleWeek({ sport = 'nfl', children }: SampleWeekProps) {
  const { name, position } = DEMO[sport];
  const league = useAppSelector((state) =>
    Object.values(state.league.leaguesMap).find((one: League) => one.name === name),
  );
  // Placeholders keep the hooks below callable before the league is found, which is why the loader
  // is also told whether there is one.
  const { league_id: leagueId = '', season = '' } = league ?? {};
  const week = league?.settings.leg ?? 1;
  const games = useAppSelector((state) => getScoresForRound(state, { sport, season, week }));
  const { result } = useLoadWhenMissing(
    `sample week ${sport}`,
    (dispatch) =>
      Promise.all([
        dispatch(getWeeklyStatsByPositions(sport, season, week, 'regular', [position])),
        dispatch(getWeeklyProjectionsByPositions(sport, season, week, 'regular', [position])),
        dispatch(getAllScores(sport, 'regular', season, week)),
        dispatch(getScheduleBySeason(season, sport)),
        dispatch(getDefensePointsAgainstStats(sport, season)),
        dispatch(getTrendingPlayers(sport)),
        dispatch(getLeaguePlayersStatus(leagueId)),
        dispatch(loadPlayerDatabase(sport)),
      ]),
    !!league,
  );
  // The weekly stats are the first request in the list above and have to stay there, as the answer
  // is picked by position. An empty list is truthy and still draws the children.
  const lines = result?.[0].data;
  return lines ? children({ leagueId, sport, season, week, games, lines }) : <LoadingView />;
}
