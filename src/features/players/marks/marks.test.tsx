import { act, render, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { GameScheduleScoreByWeek } from '@/features/scores/game_lines/game_schedule_score_by_week';
import { readSide } from '@/rules/games';
import { addLeaguePlayerNote } from '@/state/league';
import { getScheduleBySeason } from '@/state/player';
import { type Game, getAllScores } from '@/state/score';
import { getByeWeek } from '@/state/team';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { wrapper } from '@/test/wrapper';
import { GameWeatherIcon } from './game_weather_icon';
import { NbaOnCourtIndicator } from './nba_on_court_indicator';
import { PlayerOwnedPercentText } from './ownership_texts';
import { PlayerNameByeText } from './player_name_bye_text';
import { PlayerNoteIndicator } from './player_note_indicator';
import { ScheduleVsText } from './schedule_vs_text';

const { dispatch, getState } = appStore;
let demo: DemoSandbox;

beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

it.each([
  [45.2, 40.1, false, '46%(+6%)'],
  [45.2, 40.1, true, '45.2%(+5.1%)'],
  [30, 32.7, false, '30%(-2%)'],
  [30, 30.4, false, '30%(0%)'],
  [100.4, 0, false, '100%'],
  [0, 12, true, '0%'],
])('rostered in %d after %d percent, decimals %s: %s', (now, before, isShowDecimal, expected) => {
  const place = { sport: 'nfl', season: '1999', seasonType: 'regular' };
  for (const [index, owned] of [before, now].entries()) {
    const playersMap = { 1: { owned, started: 0 } };
    dispatch({
      type: 'player/GET_PLAYERS_OWNERSHIP_COMPLETED',
      ...place,
      week: index + 1,
      leagueType: 0,
      playersMap,
    });
  }
  render(
    <PlayerOwnedPercentText
      {...place}
      isDisplayDelta
      isShowDecimal={isShowDecimal}
      playerId="1"
      week={2}
    />,
    { wrapper },
  );
  expect(screen.root).toHaveTextContent(expected);
});

it('says 0% of a player only once the week has come without him', async () => {
  const { season } = findLeague('Sunday Supper Club');
  const place = { sport: 'nfl', season, seasonType: 'regular', week: 1 };
  render(<PlayerOwnedPercentText {...place} playerId="nobody" />, { wrapper });
  expect(screen.root).toHaveTextContent('-');
  await screen.findByText('0%');
});

it('finds an opponent in the schedule, and who is on the court in the score', async () => {
  const { season, settings } = findLeague('Hardwood Social');
  const week = settings.leg!;
  await dispatch(getScheduleBySeason(season, 'nba'));
  const [[team, weeks]] = Object.entries(getState().player.scheduleByTeam.nba[season].regular);
  const { game_id: gameId, home, away } = [weeks[week - 1]!].flat()[1];
  render(
    <ScheduleVsText
      gameId={gameId}
      season={season}
      team={team}
      week={week}
      position="PG"
      showOwnTeam
      sport="nba"
      useDefenseRankColor
    />,
    { wrapper },
  );
  screen.getByText(team === home.team ? `${team} vs ${away.team}` : `${team} @ ${home.team}`);
  // What colours the opponent is fetched by whoever shows it.
  const opponent = team === home.team ? away.team : home.team;
  await waitFor(() =>
    expect(getState().player.defenseRankMap.nba?.[season]?.[opponent].PG).toBeGreaterThan(0),
  );

  const { scores = [] } = await dispatch(getAllScores('nba', 'regular', season, week));
  const running = scores.find(({ status }) => status === 'in_game')!;
  const playing = readSide(running, 'away').on_court![0];
  const countDots = (playerId: string) =>
    render(<NbaOnCourtIndicator gameId={running.game_id} playerId={playerId} sport="nba" />, {
      wrapper,
    }).queryAllByLabelText('On the court').length;
  expect([playing, 'benched'].map(countDots)).toEqual([1, 0]);
});

it.each([
  ['pre_game', 0, 'Clear Sky', 'outdoor', 'Clear sky'],
  ['pre_game', 5, 'Clear Sky', 'outdoor', 'Clear evening'],
  ['pre_game', 0, 'Snow', 'outdoor', 'Snow'],
  ['pre_game', 0, 'Rain', 'retractable_dome', 'Indoors'],
  ['in_game', 0, 'Rain', 'outdoor', undefined],
])('%s at 16:%d, %s, %s: %s', (status, minutes, forecast_description, type, expected) => {
  const start_time = new Date(1999, 9, 3, 16, minutes).getTime();
  const metadata = { forecast_description, venue: { type } };
  const score = { sport: 'nfl', game_id: 'made up', status, start_time, metadata } as Game;
  dispatch({ type: 'score/ON_SCORES_UPDATED', scores: [{ score }] });
  render(<GameWeatherIcon gameId={score.game_id} sport="nfl" />, { wrapper });
  expect(screen.queryByLabelText(/./)?.props['aria-label']).toBe(expected);
});

it('tells a team’s bye week, and marks a player once the league has a note on him', async () => {
  const { league_id: leagueId, season } = findLeague('Sunday Supper Club');
  await dispatch(getScheduleBySeason(season, 'nfl'));
  const week = getByeWeek(getState(), 'nfl', season, 'BUF')!;
  render(
    <>
      <PlayerNameByeText leagueId={leagueId} playerData={{ player_id: 'BUF', team: 'BUF' }} />
      <GameScheduleScoreByWeek season={season} sport="nfl" team="BUF" week={week} />
      <PlayerNoteIndicator leagueId={leagueId} playerId="BUF" />
    </>,
    { wrapper },
  );
  for (const text of [`BYE WEEK (${week})`, 'BYE']) screen.getByText(text);
  expect(screen.queryByLabelText('Has a note')).toBeNull();
  await act(() => dispatch(addLeaguePlayerNote(leagueId, 'BUF', 'Not for trade.')));
  await screen.findByLabelText('Has a note');
});
