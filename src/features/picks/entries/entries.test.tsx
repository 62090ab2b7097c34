import '@/test/measured_lists';
import { buildEntry, shareEntry } from '@sandbox/picks/entries';
import { describeEntry } from '@sandbox/picks/entry_records';
import { openingLines } from '@sandbox/picks/lines';
import type { Season } from '@sandbox/sport/season';
import { findSport, presentSeason } from '@sandbox/sport/sports';
import { act, screen, waitFor, within } from '@testing-library/react-native';
import { View } from 'react-native';
import { appStore } from '@/core/store';
import { CommentEmbedParlay } from '@/features/chat/cards/picks/entry_card';
import type { LineGroup } from '@/rules/picks';
import { myParlays } from '@/state/dfs';
import { getUsersInLeague } from '@/state/league';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { PicksHeaderEntriesButton } from '../board/picks_header_entries_button';
import { MyOverUnderEntriesList } from './my_over_under_entries_list';
import { PicksSquadEntriesList } from './picks_squad_entries_list';

const session = liveSession();

/** Of two players of different clubs, whose game is about to begin. */
function findLines(season: Season) {
  const game = season.games.find(({ status }) => status === 'pre_game')!;
  const points = openingLines(season, game).filter(({ wager_type }) => wager_type === 'points');
  const teamOf = ({ options }: LineGroup) => options[0].subject?.team;
  const [first] = points;
  return { game, lines: [first, points.find((line) => teamOf(line) !== teamOf(first))!] };
}

it('follows entries through their games until one is won, in the list and in a chat', async () => {
  await session.startOnThursday();
  await session.followOwnTopic();
  const { world } = session;
  const season = presentSeason(world, findSport('nba')!);
  const { game, lines } = findLines(season);
  // However the game ends, one of these wins, unless a player sits out.
  const ways = lines[0].options.flatMap((one) => lines[1].options.map((other) => [one, other]));
  const entries = ways.map((picks, index) => {
    const created = world.now() - 60_000 * (index + 1);
    const entry = buildEntry(world, session.person('ada'), picks, { amount: 10, created });
    world.parlays.set(entry.parlay_id, entry);
    return entry;
  });
  await act(() => appStore.dispatch(myParlays()));
  const shared = describeEntry(world, entries[0]);

  await renderScreen(
    <>
      <PicksHeaderEntriesButton />
      <View testID="active">
        <MyOverUnderEntriesList hideFilters type="active" />
      </View>
      <View testID="completed">
        <MyOverUnderEntriesList hideFilters type="completed" />
      </View>
      <View testID="chat">
        <CommentEmbedParlay comment={{} as never} data={shared} />
      </View>
    </>,
  );
  const active = within(screen.getByTestId('active'));
  await active.findByText('Upcoming');
  screen.getByRole('button', { name: 'My picks, 4 open' });

  const minutes = (game.fixture.startTime - world.now()) / 60_000 + 60;
  await act(() => session.control('clock', { minutes }));
  await active.findByText('Live');
  const reached = () => `${season.statsIn(game, lines[0].subject_id, 'stat')?.pts ?? 0}`;
  await waitFor(() => expect(active.getAllByText(reached()).length).toBeGreaterThan(0));

  await act(() => session.control('clock', { minutes: 240 }));
  const completed = within(screen.getByTestId('completed'));
  await completed.findByText('WON');
  expect(entries.filter(({ status }) => status === 'won')).toHaveLength(1);
  await screen.findByRole('button', { name: 'My picks' });
  const chat = within(screen.getByTestId('chat'));
  await chat.findByText(`${reached()} PTS`);
});

it('shows what a member has just shared', async () => {
  const { world } = session;
  const ben = session.person('ben');
  const common = [session.idOf('ada'), ben.user_id];
  const { league } = [...world.leagues.values()].find(({ members }) =>
    common.every((id) => members.has(id)),
  )!;
  await session.followLeague(league.league_id);
  await appStore.dispatch(getUsersInLeague(league.league_id));
  await renderScreen(<PicksSquadEntriesList currentLeagueId={league.league_id} />);
  await screen.findByText('No contests yet');

  const { lines } = findLines(presentSeason(world, findSport('nba')!));
  const picks = lines.map(({ options }) => options[0]);
  const entry = buildEntry(world, ben, picks, { amount: 10, created: world.now() });
  entry.display_data = { ...entry.display_data, promo_id: 'SAFEPICK' };
  world.parlays.set(entry.parlay_id, entry);
  shareEntry(world, ben, entry.parlay_id, league.league_id);
  await screen.findByText('ben');
  // What he has staked stays his own business.
  screen.getByText('Protected Pick');
  expect(screen.queryByText(/\$10/)).toBeNull();
});
