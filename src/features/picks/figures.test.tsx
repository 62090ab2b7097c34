import { openingLines, pickedStats, readPicked } from '@sandbox/picks/lines';
import type { Season } from '@sandbox/sport/season';
import { findSport, presentSeason } from '@sandbox/sport/sports';
import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import { isFootball } from '@/constants/sports';
import { StatService } from '@/core/services';
import { appStore, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import {
  getDailyCell,
  getScoredSport,
  listGames,
} from '@/features/player_card/game_log/daily_games';
import { usePlayoffWeeks } from '@/features/player_card/game_log/use_playoff_weeks';
import { useLinesByWeek } from '@/features/player_card/projections/use_weekly_lines';
import {
  getSquadSports,
  getStatKeyFromWagerType,
  type LineGroup,
  type Parlay,
} from '@/rules/picks';
import { defaultLeagueScoringSettings } from '@/rules/scoring';
import { getAverageStatsForSeason } from '@/state/player';
import { getAppInfo } from '@/state/preference';
import { getPairing } from '@/state/score';
import { sportInfo } from '@/state/sport_info';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { wrapper } from '@/test/wrapper';
import { sumOf } from '@/utils/numbers';
import { PicksGameStats } from './board/picks_game_stats';
import { EntryGamesFollower } from './entries/follow_entries';
import { useLegNow } from './entries/leg_now';
import { PicksService } from './lines/picks_service';
import { PicksRecentGamesChart } from './player/picks_recent_games_chart';
import { useRecentGames } from './player/recent_games';

const session = liveSession();

/** The next game with lines; where clubs play several a week, not the first of its week. */
const findGame = (season: Season) =>
  season.games.find(
    (game) =>
      game.status === 'pre_game' &&
      openingLines(season, game).length > 0 &&
      (!season.sport.hasSeveralGamesAWeek ||
        season.gamesOfClub(game.fixture.home, game.week).indexOf(game) > 0),
  )!;

const keyOf = ({ sport, wager_type }: LineGroup) =>
  getStatKeyFromWagerType(sport, wager_type) ?? '';

/** What is followed live: the board, an entry, and the game's own page. */
function useLiveFigures(line: LineGroup) {
  const { sport, season, season_type: seasonType, game_id: gameId, subject_id: playerId } = line;
  const { usePreGameLineGroupsForPlayer } = PicksService.Hooks;
  const [next] = usePreGameLineGroupsForPlayer(sport, playerId, line.wager_type).data ?? [];
  const { data } = StatService.Hooks.useStatsByGameId(sport, 'stats', seasonType, season, gameId);
  const { reached } = useLegNow({ line_id: '', status: 'pending', line: line.options[0] });
  return {
    next: next?.game_id,
    entry: reached,
    box: data?.data.find(({ player_id }) => player_id === playerId)?.stats[keyOf(line)] ?? 0,
  };
}

/** What his card tells of his last games: in its log, and under its chart. */
function useCardFigures(line: LineGroup) {
  const { sport, season, game_id: gameId, subject_id: playerId } = line;
  const { weeks } = useLinesByWeek({ sport, playerId, season }, 'stat');
  const { weeks: playoffs } = usePlayoffWeeks(
    { sport, playerId, season },
    line.season_type === 'post',
  );
  const logged = [...listGames(weeks), ...listGames(playoffs)].find(
    ({ game }) => game.game_id === gameId,
  )?.game;
  const { games, values } = useRecentGames(sport, playerId, line.wager_type);
  const pairings = useAppSelectorShallowEqual((state) =>
    games.map((game) => {
      const { homeTeam, awayTeam } = getPairing(state, {
        ...{ sport, season, team: game.team, seasonType: game.season_type },
        ...{ gameId: game.game_id ?? '', week: game.week ?? 0 },
      });
      return `${game.game_id}: ${awayTeam} @ ${homeTeam}`;
    }),
  );
  const scoring = defaultLeagueScoringSettings('std', getScoredSport(sport), true);
  const { homeStats } = useAppSelector((state) =>
    getAverageStatsForSeason(state, { sport, playerId, season }),
  );
  return {
    atHome: homeStats[keyOf(line)],
    log: logged?.stats[keyOf(line)] ?? 0,
    points: logged && getDailyCell({ sport, position: '', scoring }, logged, 'pts_custom').text,
    recent: values.at(-1),
    pairings,
  };
}

/** What a player does of a line in an average game at home. */
function averageAtHome(season: Season, { sport, subject_id: playerId, wager_type }: LineGroup) {
  const values = season.games
    .filter((game) => season.teamIn(game, season.players.get(playerId)!) === game.fixture.home)
    .flatMap((game) => {
      const stats = pickedStats(season, game, playerId, 'stat');
      return stats ? [readPicked(stats, sport, wager_type)] : [];
    });
  return sumOf(values) / values.length;
}

const getPairings = (season: Season, pairings: readonly string[]) =>
  pairings.map((text) => {
    const { gameId, home, away } = season.findGame(text.split(':')[0])!.fixture;
    return `${gameId}: ${away} @ ${home}`;
  });

/** One line each of three players: the first, the last and one between them. */
function chooseLines(lines: LineGroup[]): LineGroup[] {
  const byPlayer = [...new Map(lines.map((line) => [line.subject_id, line])).values()];
  return [0, 0.5, 1].map((part) => byPlayer[Math.round(part * (byPlayer.length - 1))]);
}

it.each(getSquadSports())('tells the same of players of "%s" wherever they show', async (sport) => {
  await session.startOnThursday();
  await appStore.dispatch(getAppInfo());
  await appStore.dispatch(sportInfo(sport));
  const season = presentSeason(session.world, findSport(sport)!);
  const game = findGame(season);
  const { gameId } = game.fixture;
  const lines = chooseLines(openingLines(season, game));
  const readWorld = ({ subject_id: playerId, wager_type: wagerType }: LineGroup) =>
    readPicked(pickedStats(season, game, playerId, 'stat') ?? {}, sport, wagerType);

  const legs = lines.map(({ options: [line] }) => ({ line }));
  await renderScreen(
    <>
      <EntryGamesFollower parlays={[{ status: 'pending', legs } as unknown as Parlay]} />
      <PicksGameStats
        footerOffset={0}
        gameId={gameId}
        headerOffset={0}
        onScroll={() => {}}
        sport={sport}
      />
    </>,
  );
  const { result: live } = renderHook(() => lines.map(useLiveFigures), { wrapper });
  await waitFor(() =>
    expect(live.current.map(({ next }) => next)).toEqual(lines.map(() => gameId)),
  );
  expect(live.current.map(({ entry }) => entry)).toEqual(lines.map(() => undefined));

  for (const to of [0.6, 'final']) {
    await act(() => session.control('game', { sport, to, game_id: gameId }));
    const reached = lines.map(readWorld);
    await waitFor(() =>
      expect(live.current).toMatchObject(reached.map((value) => ({ entry: value, box: value }))),
    );
  }

  for (const line of lines) {
    const { subject_id: playerId, wager_type: wagerType } = line;
    render(<PicksRecentGamesChart playerId={playerId} sport={sport} wagerType={wagerType} />, {
      wrapper,
    });
    const { result: card } = renderHook(() => useCardFigures(line), { wrapper });
    await waitFor(() => {
      const { pairings } = card.current;
      expect(pairings.at(-1)).toMatch(`${gameId}: `);
      expect(card.current).toMatchObject({
        log: readWorld(line),
        recent: readWorld(line),
        pairings: getPairings(season, pairings),
      });
    });
    if (line.season_type === 'regular')
      expect(card.current.atHome).toBeCloseTo(averageAtHome(season, line));
    // Football's log counts by the league's scoring, and hockey has no fantasy points.
    if (isFootball(sport) || sport === 'nhl') continue;
    const points = pickedStats(season, game, playerId, 'stat')?.pts_picks ?? 0;
    expect(Number(card.current.points)).toBeCloseTo(points);
  }
});
