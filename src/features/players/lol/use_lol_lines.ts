import { useMemo } from 'react';
import { type Operation, useAppSelector } from '@/core/store';
import { useLolScoring } from '@/features/player_card/lol/lol_scoring';
import { getLolPositions } from '@/rules/lol';
import { getLeaguePlayersStatus } from '@/state/league';
import {
  getAllPlayers,
  getSeasonStatsByPositions,
  getWeeklyStatsByPositions,
  type Player,
  type PlayerStatLine,
} from '@/state/player';
import { getAllScores, getChampionsPlayerMapFromScore } from '@/state/score';
import { useLoadWhenMissing } from '@/ui/hooks';
import type { ById } from '@/utils/records';
import { sumGames } from '../list/ranking/lol_lines';
import { sortLines, valueLines } from '../list/ranking/rank_lines';
import type { LolView } from './lol_view';

const REGULAR = 'regular';

type Lines = readonly PlayerStatLine[];

/** Every player with a line, and whoever is active without one. */
export function completeLines(
  lines: Lines,
  players: ById<Player>,
  { sport, season }: Pick<PlayerStatLine, 'sport' | 'season'>,
): Lines {
  const held = new Map(lines.map((line) => [line.player_id, line]));
  return Object.values(players).flatMap((player): Lines => {
    const { player_id } = player;
    const line = held.get(player_id);
    if (line) return [{ ...line, player: { ...player, ...line.player } }];
    const empty = { sport, season, season_type: REGULAR, player_id, stats: {}, player };
    return player.active ? [empty] : [];
  });
}

const loadLines =
  (leagueId: string, sport: string, { type, season, week }: LolView): Operation<Promise<Loaded>> =>
  async (dispatch) => {
    const positions = getLolPositions();
    const [answer, players, scores] = await Promise.all([
      type === 'weekly'
        ? dispatch(getWeeklyStatsByPositions(sport, season, week, REGULAR, positions, true))
        : dispatch(getSeasonStatsByPositions(sport, season, REGULAR, positions)),
      dispatch(getAllPlayers(sport)),
      dispatch(getAllScores(sport, REGULAR, season)),
      dispatch(getLeaguePlayersStatus(leagueId)),
    ]);
    const errors = [answer, players, scores].flatMap((one) => Object(one).errors ?? []);
    if (errors.length > 0) return { lines: [], errors };
    const lines = answer.data ?? [];
    const own = type === 'weekly' ? sumGames(lines) : lines;
    return { lines: completeLines(own, players as ById<Player>, { sport, season }) };
  };

interface Loaded {
  lines: Lines;
  errors?: readonly string[];
}

const NONE: Lines = [];

/** A competition's players by their points in a view, and the champions that each has played in it. */
export function useLolLines(leagueId: string, sport: string, view: LolView) {
  const { type, season, week } = view;
  const scoringSettings = useLolScoring(leagueId);
  const { result, ...status } = useLoadWhenMissing(
    `players of ${leagueId} ${type} ${season} ${type === 'weekly' && week}`,
    (dispatch) => dispatch(loadLines(leagueId, sport, view)),
    season !== '',
  );
  const loaded = result?.lines ?? NONE;
  const lines = useMemo(() => {
    const period = type === 'avg' ? 'season_average' : 'season_total';
    const settings = { statType: 'stats', period, season } as const;
    return sortLines(valueLines(loaded, { sport, settings, scoringType: 'std', scoringSettings }));
  }, [loaded, sport, type, season, scoringSettings]);

  const playerChampionMap = useAppSelector((state) => {
    const maps = getChampionsPlayerMapFromScore(state, { sport, season, week });
    return type === 'weekly' ? maps.weeklyPlayerChampionMap : maps.seasonPlayerChampionMap;
  });
  return { lines, playerChampionMap, ...status };
}
