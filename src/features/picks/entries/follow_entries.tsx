/*
 * Brings entries up to date with the game scores in the store and mounts what follows those games.
 * Both exports start from the same lines: picks not yet graded, in entries that aren't canceled.
 * The hook only reads the store and fetches nothing, so it relies on the scores being loaded
 * elsewhere, for which the follower mounts a listener per sport and a stats loader per started
 * game.
 */
import { useAppSelectorDeepEqual, useAppSelectorShallowEqual } from '@/core/store';
import { ScoreChannelListener } from '@/features/scores/live/score_channel_listener';
import { hasStarted } from '@/rules/games';
import type { LegLine, Parlay } from '@/rules/picks';
import { getGameStatsRest } from '@/state/score';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';
import { indexBy } from '@/utils/records';
import { getGameOfLine } from './leg_now';

/** Also in entries that one pick has lost: the others are still played. */
const listOpenLines = (parlays: readonly Parlay[]): LegLine[] =>
  parlays
    .filter(({ status }) => status !== 'canceled')
    .flatMap(({ legs }) => legs ?? [])
    .flatMap(({ line, graded_at: isGraded }) => (line && !isGraded ? line : []));

/** The same entries, with the state in which their games are by now, and their dates. */
export function useEntriesNow(parlays: readonly Parlay[]): readonly Parlay[] {
  // The selector builds new nested objects on every run; without the deep comparison, each store
  // update would count as a change.
  const games = useAppSelectorDeepEqual((state) =>
    Object.fromEntries(
      listOpenLines(parlays).flatMap((line) => {
        const { status, start_time } = getGameOfLine(state, line) ?? {};
        // A game without a status is left out, so its lines keep the score they came with.
        return status ? [[line.game_id, { status, start_time }]] : [];
      }),
    ),
  );
  return parlays.map((parlay) => {
    const isBehind = ({ game_id: gameId, score }: LegLine) => {
      const game = games[gameId];
      return game && (game.status !== score?.status || game.start_time !== score.start_time);
    };
    // An entry that is already current is returned as the same object; only entries with an
    // outdated line are copied, and the input is never mutated.
    if (!parlay.legs?.some(({ line }) => line && isBehind(line))) return parlay;
    const legs = parlay.legs.map((leg) => {
      const { line } = leg;
      if (!line || !isBehind(line)) return leg;
      return {
        ...leg,
        line: { ...line, score: { ...line.score, ...games[line.game_id] } },
      };
    });
    return { ...parlay, legs };
  });
}

/** Draws nothing. Keeps the games of open picks live, with what their players do in them. */
export function EntryGamesFollower({ parlays }: { parlays: readonly Parlay[] }) {
  const lines = listOpenLines(parlays);
  // Each game id is listed once, however many picks share it, so one loader is mounted per game.
  const running = useAppSelectorShallowEqual((state) =>
    [...new Set(lines.map(({ game_id: gameId }) => gameId))].filter((gameId) => {
      const line = lines.find(({ game_id }) => game_id === gameId);
      return line && hasStarted(getGameOfLine(state, line));
    }),
  );
  const byGame = indexBy(lines, ({ game_id }) => game_id);
  return (
    <>
      {[...new Set(lines.map(({ sport }) => sport))].map((sport) => (
        <ScoreChannelListener key={sport} sport={sport} />
      ))}
      {running.map((gameId) => (
        <GameStatsLoader key={gameId} line={byGame[gameId]} />
      ))}
    </>
  );
}

function GameStatsLoader({ line }: { line: LegLine }) {
  const { sport, season, season_type: seasonType, game_id: gameId } = line;
  // The value of useReturns is part of the key, so the key changes whenever that value does.
  useLoadWhenMissing(`stats of game ${sport} ${gameId} ${useReturns()}`, (dispatch) =>
    dispatch(getGameStatsRest(sport, seasonType, season, 'stats', gameId)),
  );
  return null;
}
