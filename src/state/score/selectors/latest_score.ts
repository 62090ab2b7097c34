import type { RootState } from '@/core/store';
import { CALLED_OFF } from '@/rules/games';
import type { Game } from '../types';

export interface GameReference {
  sport: string;
  gameId: string;
  /** A record of the game that the caller holds, which may be newer than the store's. */
  lineScore?: Game;
}

const STAGES = ['pre_game', 'postponed', 'canceled', 'in_game', 'complete'];

/** A tournament's games bear the same ids every year. Not every record names its season. */
const areOfTwoSeasons = ({ season }: Game, other?: Game) =>
  !!season && !!other?.season && season !== other.season;

/** How much later a record is from than another one. Not every source says when its record is from. */
function compareAges(score: Game, other: Game): number {
  if (areOfTwoSeasons(score, other)) return score.season > other.season ? 1 : -1;
  const progress = STAGES.indexOf(score.status) - STAGES.indexOf(other.status);
  const [time = 0, otherTime = 0] = [score.last_updated, other.last_updated];
  if (!CALLED_OFF[score.status] && !CALLED_OFF[other.status]) return progress || time - otherTime;
  // A game can be called off at any stage, and is ahead once more when it has a new date.
  const isDated = time > 0 && otherTime > 0;
  return (
    (isDated && time - otherTime) || Number(score.start_time) - Number(other.start_time) || progress
  );
}

/** The record of the game's latest stage, and of several the one that was updated last; of equals, the first. */
export const getLatestScore = (scores: readonly (Game | undefined)[]): Game | undefined =>
  scores.reduce(
    (latest, score) => (score && (!latest || compareAges(score, latest) > 0) ? score : latest),
    undefined,
  );

/** Sports number their games independently, so an id alone may lead to another sport's game. */
export function getLatestScoreSelector(
  state: RootState,
  { sport, gameId, lineScore }: GameReference,
) {
  const held = [state.score.scoresMap[gameId], state.dfs.scoresForDfs[sport]?.[gameId]];
  const isMeant = (game?: Game) => game?.sport === sport && !areOfTwoSeasons(game, lineScore);
  return getLatestScore([...held.filter(isMeant), lineScore]);
}
