import { openingLines, pickedStats, readPicked } from '@sandbox/picks/lines';
import type { SeasonGame } from '@sandbox/sport/game';
import { gameLine } from '@sandbox/sport/lines';
import { toScoreRecords } from '@sandbox/sport/records';
import type { Season } from '@sandbox/sport/season';
import { findSport, presentSeason } from '@sandbox/sport/sports';
import {
  act,
  type RenderResult,
  render,
  renderHook,
  waitFor,
  within,
} from '@testing-library/react-native';
import { View } from 'react-native';
import { isFootball } from '@/constants/sports';
import { appStore, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import {
  getDailyCell,
  getScoredSport,
  listGames,
} from '@/features/player_card/game_log/daily_games';
import { usePlayoffWeeks } from '@/features/player_card/game_log/use_playoff_weeks';
import { useLinesByWeek } from '@/features/player_card/projections/use_weekly_lines';
import { PlayerStats } from '@/features/scores/game/statistics/player_stats_section';
import {
  getSquadSports,
  getStatKeyFromWagerType,
  type LineGroup,
  type Parlay,
  type ParlayLeg,
} from '@/rules/picks';
import { getShortName } from '@/rules/players';
import { defaultLeagueScoringSettings } from '@/rules/scoring';
import { buildPlayerStatsTable, getPlayersOf } from '@/rules/stats';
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
import { ParlayActiveLegItemContainer } from './entries/parlay_active_leg_item_container';
import { PicksService } from './lines/picks_service';
import { useCurrentStat } from './live/carousel/carousel_game';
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

const readValue = ({ options }: LineGroup) => options[0].outcome_value;

const keyOf = ({ sport, wager_type }: LineGroup) =>
  getStatKeyFromWagerType(sport, wager_type) ?? '';

/** The texts of a part of the page, from its start to its end. */
const readTexts = (page: RenderResult, testID: string): string[] =>
  within(page.getByTestId(testID))
    .queryAllByText(/./)
    .map(({ children }) => children.join(''));

/** Not what stands there when it is empty, and below it. */
const isOfBox = (text: string) => !['No stats yet', 'SHOW LESS'].includes(text);

/** What the board says of a line: the game for which it can be picked, and what its player has reached. */
function useBoardFigures(line: LineGroup) {
  const { usePreGameLineGroupsForPlayer } = PicksService.Hooks;
  const { data } = usePreGameLineGroupsForPlayer(line.sport, line.subject_id, line.wager_type);
  return { next: data?.[0]?.game_id, now: useCurrentStat(line) };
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
  const { games } = useRecentGames(sport, playerId, line.wager_type);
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
  const readLog = (key: string) =>
    logged && Number(getDailyCell({ sport, position: '', scoring }, logged, key).text);
  return {
    atHome: homeStats[keyOf(line)],
    log: readLog(keyOf(line)),
    points: readLog('pts_custom'),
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

/** One line each of three players: the highest of the first, of the last and of one between them. */
function chooseLines(lines: LineGroup[]): LineGroup[] {
  const byValue = lines.toSorted((one, other) => readValue(one) - readValue(other));
  const highest = new Map(byValue.map((line) => [line.subject_id, line]));
  const players = [...new Set(lines.map((line) => line.subject_id))];
  return [0, 0.5, 1].map((part) => highest.get(players[Math.round(part * (players.length - 1))])!);
}

/** All that the box score says of a club's players. */
function writeBox(season: Season, game: SeasonGame): string[] {
  const { home: team } = game.fixture;
  const lines = [...game.result.box.keys()].flatMap(
    (playerId) => gameLine(season, game, playerId, 'stat') ?? [],
  );
  const cells = buildPlayerStatsTable(season.sport.key, getPlayersOf(lines, team)).flat();
  return cells.flatMap((cell) => {
    if (cell.type === 'player') return getShortName(cell.line.player ?? {});
    return (cell.type === 'text' ? cell.content : cell.type !== 'empty' && cell.name) || [];
  });
}

it.each(getSquadSports())('tells the same of players of "%s" wherever they show', async (sport) => {
  await session.startOnThursday();
  await appStore.dispatch(getAppInfo());
  await appStore.dispatch(sportInfo(sport));
  const season = presentSeason(session.world, findSport(sport)!);
  const game = findGame(season);
  const { gameId, home } = game.fixture;
  const lines = chooseLines(openingLines(season, game));
  const readWorld = ({ subject_id: playerId, wager_type: wagerType }: LineGroup) =>
    readPicked(pickedStats(season, game, playerId, 'stat') ?? {}, sport, wagerType);

  const [score] = toScoreRecords(season, [game]);
  const legs = lines.map(({ options: [line] }) => ({
    line: { ...line, score },
  })) as unknown as ParlayLeg[];
  const { season: year, season_type: seasonType } = lines[0];
  const page = await renderScreen(
    <>
      <EntryGamesFollower parlays={[{ status: 'lost', legs } as unknown as Parlay]} />
      {legs.map((leg, index) => (
        <View key={index} testID={`entry ${index}`}>
          <ParlayActiveLegItemContainer leg={leg} />
        </View>
      ))}
      <PicksGameStats
        footerOffset={0}
        gameId={gameId}
        headerOffset={0}
        onScroll={() => {}}
        sport={sport}
      />
      <View testID="box score">
        <PlayerStats
          gameId={gameId}
          season={year}
          seasonType={seasonType}
          sport={sport}
          team={home}
        />
      </View>
    </>,
  );
  const readEntry = () => legs.map((_leg, index) => readTexts(page, `entry ${index}`).at(-1));
  const { result: board } = renderHook(() => lines.map(useBoardFigures), { wrapper });
  await waitFor(() =>
    expect(board.current).toEqual(lines.map(() => ({ next: gameId, now: undefined }))),
  );
  expect(readEntry()).toEqual(lines.map(() => expect.stringMatching(/[AP]M$/)));

  const reschedule = (to: string | number) =>
    act(() => session.control('reschedule', { sport, game_id: gameId, to }));
  const startsBefore = readEntry();
  await reschedule('postponed');
  await waitFor(() => expect(readEntry()).toEqual(lines.map(() => 'Postponed')));
  await reschedule(1);
  await waitFor(() =>
    expect(readEntry()).toEqual(lines.map(() => expect.stringMatching(/[AP]M$/))),
  );
  expect(readEntry()).not.toEqual(startsBefore);
  await reschedule(-1);

  for (const to of [0.6, 'final']) {
    await act(() => session.control('game', { sport, to, game_id: gameId }));
    const reached = lines.map((line) => String(readWorld(line)));
    const box = writeBox(season, game).sort();
    await waitFor(() => {
      expect(readEntry()).toEqual(reached);
      if (to !== 'final') expect(board.current.map(({ now }) => now)).toEqual(reached);
      expect(readTexts(page, 'box score').filter(isOfBox).sort()).toEqual(box);
    });
  }

  for (const line of lines) {
    const { subject_id: playerId, wager_type: wagerType } = line;
    const chart = render(
      <View testID="chart">
        <PicksRecentGamesChart playerId={playerId} sport={sport} wagerType={wagerType} />
      </View>,
      { wrapper },
    );
    const { result: card } = renderHook(() => useCardFigures(line), { wrapper });
    const value = readWorld(line);
    // Football's log counts by the league's scoring, and hockey has no fantasy points.
    const hasPoints = !isFootball(sport) && sport !== 'nhl';
    const reached = pickedStats(season, game, playerId, 'stat') ?? {};
    await waitFor(() => {
      const { pairings, atHome, log, points } = card.current;
      expect(pairings.at(-1)).toMatch(`${gameId}: `);
      expect(pairings).toEqual(getPairings(season, pairings));
      const bars = readTexts(chart, 'chart').filter((text) => /^-?[\d.]+$/.test(text));
      expect(bars.at(-1)).toBe(String(Number(value.toFixed(1))));
      expect(log).toBeCloseTo(value);
      if (hasPoints) expect(points).toBeCloseTo(reached.pts_picks ?? 0);
      if (line.season_type === 'regular') expect(atHome).toBeCloseTo(averageAtHome(season, line));
    });
  }
});
