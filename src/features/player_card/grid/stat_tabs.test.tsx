/*
 * Renders the card's tabs against a simulated sports world, with the real store and loaders
 * between them. A helper prepares a player with one earlier season and opens his card; the tests
 * then press through the tabs as a user would. They find grid rows by accessible name, so they
 * depend on how the grid joins its corner and label.
 */
import { seasonOf } from '@sandbox/sport/sports';
import { standings } from '@sandbox/sport/standings';
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { loadPlayerDatabase } from '@/state/player';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { PlayerSeasonStatsTable } from '../career/player_season_stats_table';
import { PlayerModal } from '../player_modal';

const session = liveSession();

/**
 * Takes the first match where several rows share a label.
 */
const row = (label: string) => within(screen.getAllByLabelText(label)[0]);

/** Outside any league, somebody in his second year who played for last season's best club. */
async function showSecondYear() {
  const season = seasonOf(session.world, { sport: 'nfl', season: '2025' })!;
  const [{ team }] = standings(season);
  // Looked up in last season's squad, since the team he played for then decides which playoffs he
  // has.
  const { player_id: playerId } = [...season.players.values()].find(
    (one) => one.team === team && one.position === 'WR',
  )!;
  // Must come before the database is loaded into the store, because the card takes his years of
  // experience from there to list his seasons.
  seasonOf(session.world, { sport: 'nfl' })!.players.get(playerId)!.years_exp = 1;
  await appStore.dispatch(loadPlayerDatabase('nfl'));
  renderScreen(<PlayerModal onClose={jest.fn()} playerId={playerId} sport="nfl" />);
  return { playerId, team };
}

it('opens an earlier season with its playoffs, after a failure too', async () => {
  const { playerId } = await showSecondYear();
  await pressWhenShown('Game Log', 'tab');
  await screen.findByText('SNP%');
  // The season under way is open alone at this point, so no playoffs may show yet.
  expect(screen.queryByText('PLAYOFFS')).not.toBeOnTheScreen();

  // Both parts of the season fail. One press tries again what has failed by then, so it may take two.
  await session.control('refuse', { operation: `/stats/nfl/player/${playerId}`, times: 2 });
  // The refusals have to be in place before this press, which opens the log and starts its
  // requests.
  await pressWhenShown('2025 (VIEW)');
  await pressWhenShown(/try again/i);
  // Runs again until the bye is found, pressing whichever retry button is still there.
  await waitFor(() => {
    const again = screen.queryByRole('button', { name: /try again/i });
    if (again) fireEvent.press(again);
    row('WK WC').getByText('BYE');
  });
  screen.getByText('REGULAR SEASON');
  // The round after the bye was played, so its row has plain numbers and not only dashes.
  row('WK DIV').getAllByText(/^\d+$/);
  // He has a single earlier season, so once it is open no closed row is left.
  expect(screen.queryByText(/VIEW/)).not.toBeOnTheScreen();
});

it('has a career outside a league, under one header', async () => {
  const { team } = await showSecondYear();
  await pressWhenShown('Career', 'tab');
  await waitFor(() => row('2025').getByText(team));
  row('2025').getAllByText('17');
  // A single match shows that the seasons share one table and do not each repeat the header.
  expect(screen.getAllByText('GM')).toHaveLength(1);
  expect(screen.queryByText('TRANSACTION HISTORY')).not.toBeOnTheScreen();
});

it('says that a rookie has no career before his first season', async () => {
  // Rendered without the card, as an empty list of seasons is all that this case needs.
  renderScreen(<PlayerSeasonStatsTable playerId="1" position="QB" seasons={[]} sport="nfl" />);
  screen.getByText('No seasons yet');
  expect(screen.queryByText('GM')).not.toBeOnTheScreen();
});
