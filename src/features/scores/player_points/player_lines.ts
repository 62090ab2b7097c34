import type { RootState } from '@/core/store';
import { gameTimeRemaining } from '@/rules/games';
import { calcScore, dynamicProjection, type StatMap } from '@/rules/scoring';
import { areWeekLinesHeld, type PlayerStatLine, type StatCategory } from '@/state/player';
import type { Game } from '@/state/score';
import { StringBuilder } from '@/utils/string_builder';

/** Leagues are played in the regular season, whatever the calendar says. */
export const REGULAR_SEASON = 'regular';

export const NO_SCORING: StatMap = {};

interface LinePlace {
  playerId?: string;
  sport: string;
  season: string;
  seasonType?: string;
  /** A basketball player's lines are filed by game, a football player's by week. */
  roundOrWeekOrGameId?: number | string;
}

/** A player's statistics or projection of one week or game, if the store holds them. */
export const findLine = (
  { player }: RootState,
  place: LinePlace,
  statType: StatCategory,
): PlayerStatLine | undefined =>
  player.scoreAndProjectionMap[
    StringBuilder.Store.Player.StatKey({
      ...place,
      seasonType: place.seasonType ?? REGULAR_SEASON,
      statType,
    })
  ];

/** Whether all projections of a player's week are here, so that one who has none is expected to score 0. */
export function isProjected(
  { player }: RootState,
  { playerId = '', sport, season }: LinePlace,
  week = 0,
): boolean {
  const { position, fantasy_positions } = player.playerInfoMap[sport]?.[playerId] ?? {};
  const positions = fantasy_positions ?? (position ? [position] : []);
  const place = { sport, season, seasonType: REGULAR_SEASON, week };
  return positions.length > 0 && areWeekLinesHeld({ player }, place, 'proj', positions);
}

/** How far the live estimate may be from the projection without being marked. */
const ON_TRACK = 0.5;

export interface Estimate {
  value: number;
  trend?: 'over' | 'under';
}

interface EstimateInputs {
  sport: string;
  week?: number;
  scoring: StatMap;
  projection: PlayerStatLine;
  points: number;
  /** With a running game, the estimate follows the player's pace. */
  game?: Game;
}

/** What a player will end with. */
export function estimatePoints(inputs: EstimateInputs): Estimate {
  const { sport, week, scoring, projection, points, game } = inputs;
  const projected = calcScore(sport, projection.stats, scoring, true, week);
  if (game?.status !== 'in_game') return { value: projected };

  const isDefense = projection.player?.position === 'DEF';
  const secondsLeft = gameTimeRemaining(sport, game.metadata);
  const value = dynamicProjection(points, projected, secondsLeft, sport, isDefense);
  if (Math.abs(value - projected) <= ON_TRACK) return { value };
  return { value, trend: value > projected ? 'over' : 'under' };
}
