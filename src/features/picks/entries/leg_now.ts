import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { describeGameMoment, getGameTimeElapsedPercentage, hasStarted } from '@/rules/games';
import { getStatKeyFromWagerType, type LegLine, type ParlayLeg } from '@/rules/picks';
import { getPlayerStatLookUpKey } from '@/rules/scoring';
import { type Game, type GameReference, getLatestScoreSelector } from '@/state/score';
import type { Theme } from '@/ui/theme';
import { clamp } from '@/utils/numbers';
import { getOverUnderOutcomeColor } from '../outcome_color';

/** How a pick stands at the moment. */
export interface LegNow {
  /** "pre_game", "in_game", "complete", "postponed" or "canceled". */
  gameStatus?: string;
  /** When its game will begin, in words. */
  start?: string;
  /** The share of the game that has been played, from 0 to 1. */
  progress: number;
  /** What the player has reached; nothing before his game, and while that isn't known. */
  reached?: number;
  /** It would come true if the game ended now. */
  isHitting: boolean;
  /** It doesn't count any more. */
  isVoid: boolean;
}

export const isVoidLeg = ({ status }: ParlayLeg) => status === 'canceled' || status === 'pushed';

/** A pick's game, with the record that came with the entry. */
export const referToGame = ({ sport, game_id: gameId, score }: LegLine): GameReference => ({
  sport,
  gameId,
  lineScore: score?.status ? (score as Game) : undefined,
});

export const getGameOfLine = (state: RootState, line: LegLine) =>
  getLatestScoreSelector(state, referToGame(line));

function readReached({ player, score }: RootState, line: LegLine, game?: Game): number | undefined {
  const recorded = Number.parseFloat(line.metadata?.recorded_result ?? '');
  if (!Number.isNaN(recorded)) return recorded;
  if (!game || !hasStarted(game)) return undefined;
  const { subject_id: playerId, sport, season, season_type: seasonType, game_id: gameId } = line;
  const place = { playerId, sport, season, seasonType, gameId, week: game.week };
  const stats =
    player.scoreAndProjectionMap[getPlayerStatLookUpKey({ ...place, category: 'stat' })]?.stats;
  // Whoever has done nothing yet has no line of his own among those of his game.
  if (!stats && !score.gameStatMap[gameId]) return undefined;
  return stats?.[getStatKeyFromWagerType(sport, line.wager_type) ?? ''] ?? 0;
}

function readLegNow(state: RootState, leg: ParlayLeg): LegNow {
  const { line } = leg;
  const isVoid = isVoidLeg(leg);
  if (!line) return { progress: 0, isHitting: false, isVoid };
  const game = getGameOfLine(state, line);
  const gameStatus = leg.graded_at ? 'complete' : game?.status;
  const reached = readReached(state, line, game);
  const { outcome, outcome_value: value } = line;
  const played = getGameTimeElapsedPercentage(line.sport, game?.metadata);
  return {
    gameStatus,
    start: game && gameStatus === 'pre_game' ? describeGameMoment(game) : undefined,
    progress: gameStatus === 'complete' ? 1 : clamp(played, 0, 1),
    reached,
    isHitting: reached !== undefined && (outcome === 'over' ? reached > value : reached < value),
    isVoid,
  };
}

/** Draws its view again only when the pick itself has moved. */
export const useLegNow = (leg: ParlayLeg): LegNow =>
  useAppSelectorShallowEqual((state) => readLegNow(state, leg));

/** A pick that is decided has the colour of its result, any other that of how it stands. */
export function getLegColor(theme: Theme, { status }: ParlayLeg, now: LegNow): string {
  if (status === 'won') return theme.mint;
  if (status === 'lost') return theme.salmon;
  return getOverUnderOutcomeColor(theme, now.isHitting, now.gameStatus, now.isVoid);
}
