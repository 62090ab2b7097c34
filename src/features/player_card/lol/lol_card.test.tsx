/*
 * Tests the player's card and its score breakdown on rendered screens, over seeded leagues and the
 * app's own store. A helper seeds the world, loads one league into the store and returns the ids
 * that the components take, so it has to finish before a test renders or reads state. Expected
 * points come from the store's selectors and not from written-out numbers, which ties what the
 * screen shows to what the matchup counts.
 */
import { seedLolLeagues } from '@sandbox/leagues/seeds';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getTeamsOfGame } from '@/rules/games';
import { formatPoints } from '@/rules/scoring';
import { getLeague, getLeagueDetail, getMyRosterId, getRosterMatchup } from '@/state/league';
import { loadPlayerDatabase } from '@/state/player';
import { getAllScores, getLolSide, getScoresForRound } from '@/state/score';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { sumBy } from '@/utils/numbers';
import { LolStarterCard } from '@/v2/fantasy_tab/lol/matchup/lol_starter_card';
import { PlayerModal } from '../player_modal';
import { LolScoreBreakdownModal } from './lol_score_breakdown_modal';
import { getLolSeasons } from './lol_seasons';

const session = liveSession();
const { dispatch, getState } = appStore;
const { lastPosted, sayYes } = recordBus();

/**
 * Seeding comes before the dispatches, which load from that world, and each dispatch is awaited
 * because the selectors below read the store synchronously. The detail is loaded for `week` alone,
 * so a test can only use the matchup of the week that it asked for.
 */
async function openLeague(name: string, week = 4) {
  seedLolLeagues(session.world);
  // A name that no seeded league has makes `find` return undefined, and the destructuring throws
  // right here.
  const { league } = [...session.world.leagues.values()].find((one) => one.league.name === name)!;
  const { league_id: leagueId, sport } = league;
  await dispatch(getLeague(leagueId, true));
  await dispatch(getLeagueDetail(leagueId, [week], false, sport));
  await dispatch(loadPlayerDatabase(sport));
  const rosterId = getMyRosterId(getState(), leagueId)!;
  const { leg } = getRosterMatchup(getState(), leagueId, week, rosterId);
  return { leagueId, sport, week, rosterId, playerIds: leg!.starters! };
}

/**
 * Reads the printed totals back as numbers and formats their sum, so that both sides of the
 * comparison are rounded alike: totals of `12.5` and `8` add up to 20.5. `Number` must be able to
 * read the printed text; a thousands separator would turn the sum into NaN.
 */
const addUpGames = () =>
  formatPoints(sumBy(screen.getAllByTestId('game-total'), ({ props }) => Number(props.children)));

it.each(['Back Porch Rift', 'Best of Three'])(
  'explains the points of a player’s card in %s game by game',
  async (name) => {
    const { leagueId, week, rosterId, playerIds } = await openLeague(name, 3);
    const props = { leagueId, week, rosterId, onClose: jest.fn() };
    for (const playerId of playerIds) {
      renderScreen(<LolScoreBreakdownModal {...props} playerId={playerId} />);
      await screen.findAllByText('Total');
      // A function, so that each retry of `waitFor` reads the store's current state and not a card
      // kept from before the scores arrived.
      const cardOf = () =>
        Object.values(getLolSide(getState(), leagueId, week, rosterId).cards).find(
          ({ player }) => player?.player_id === playerId,
        )!;
      await waitFor(() => expect(addUpGames()).toBe(formatPoints(cardOf().adjustedPoints)));
      // Keeps one modal mounted at a time, since the loop renders another for the next starter.
      screen.unmount();
    }

    renderScreen(
      <LolStarterCard
        leagueId={leagueId}
        week={week}
        rosterId={rosterId}
        flipped={false}
        position="TOP"
      />,
    );
    const { player, adjustedPoints } = getLolSide(getState(), leagueId, week, rosterId).cards.TOP;
    // The same figure can stand in more than one place on the card, so the first match is pressed.
    fireEvent.press(screen.getAllByText(formatPoints(adjustedPoints))[0]);
    expect(lastPosted('global_modal')).toMatchObject({
      modal: 'lol_score_breakdown',
      modalParams: { leagueId, week, rosterId, playerId: player?.player_id },
    });
  },
);

it('opens one game’s scoring at a time, and lists the champions of both splits', async () => {
  const { leagueId, sport, playerIds } = await openLeague('Back Porch Rift');
  renderScreen(
    <PlayerModal leagueId={leagueId} sport={sport} onClose={jest.fn()} playerId={playerIds[0]} />,
  );
  await screen.findByText('LAST PLAYED');
  // The buttons are collected while every game is closed. A new query for closed ones after the
  // first press would leave out the opened game and shift the indexes.
  const games = screen.getAllByRole('button', { expanded: false });
  expect(games).toHaveLength(7);
  expect(screen.queryByText('Total')).toBeNull();
  fireEvent.press(games[0]);
  fireEvent.press(games[1]);
  // Each open game shows one "Total", so a single match after two presses means that the second
  // press closed the first game.
  expect(screen.getAllByText('Total')).toHaveLength(1);

  fireEvent.press(screen.getByRole('tab', { name: 'Champs' }));
  screen.getByText('WIN RATE');
  await screen.findByText('2025 (Summer)');
});

it('shows the split before alone until a player’s club has played', async () => {
  const { sport } = await openLeague('Back Porch Rift');
  const calendar = getState().sportInfo[sport]!;
  const { season = '', previous_season: before } = calendar;
  await dispatch(getAllScores(sport, 'regular', season));
  // Asks `getLolSeasons` about a copy of the state in which only the season's start differs; the
  // store stays as it is. Without `start` the date is overwritten with undefined, as the key comes
  // after the spread calendar.
  const seasonsOf = (team?: string, start?: string) => {
    const sportInfo = {
      ...getState().sportInfo,
      [sport]: { ...calendar, season_start_date: start },
    };
    return getLolSeasons({ ...getState(), sportInfo }, { sport, team });
  };
  // Taken from a week 1 game in the loaded scores, so this is a team that the season's schedule
  // knows.
  const [club] = getTeamsOfGame(getScoresForRound(getState(), { sport, season, week: 1 })[0]);
  const both = { shown: season, previous: before };
  expect(seasonsOf(club)).toEqual(both);
  expect(seasonsOf('NEW')).toEqual({ shown: before });
  // Without a team the start date decides: one far ahead leaves just the season before, one long
  // past gives both.
  expect(seasonsOf(undefined, '2999-01-20')).toEqual({ shown: before });
  expect(seasonsOf(undefined, '2000-01-20')).toEqual(both);
});

it('says at the card’s top why a press on its buttons had no effect', async () => {
  const { leagueId, sport, playerIds } = await openLeague('Back Porch Rift');
  renderScreen(
    <PlayerModal leagueId={leagueId} sport={sport} onClose={jest.fn()} playerId={playerIds[0]} />,
  );
  const message = 'Not today.';
  // Set up before the press, because it refuses one transaction only, the one that the confirmed
  // drop sends.
  await session.control('refuse', { operation: 'league_create_transaction', times: 1, message });
  fireEvent.press(await screen.findByRole('button', { name: /^DROP/ }));
  await sayYes();
  expect(await screen.findByRole('alert')).toHaveTextContent(message);
});
