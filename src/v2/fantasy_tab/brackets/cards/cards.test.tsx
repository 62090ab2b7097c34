import { act, render, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import {
  cloneTournamentPicks,
  createBracket,
  getBracketStandingsData,
  getLeagueDetail,
  getTournamentPicks,
  updateTiebreaker,
} from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, pressWhenShown } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import { BracketCardCarousel } from './bracket_card_carousel';
import { BracketImportModal } from './bracket_import_modal';
import { CloneBracketModal } from './clone_bracket_modal';

const { dispatch, getState } = appStore;
const bus = recordBus();
const session = liveSession();
let leagueId: string;

const listOwn = () =>
  getBracketStandingsData(getState(), leagueId, getState().auth.user?.user_id).own.map(
    ({ rosterId }) => rosterId,
  );
const picksOf = (rosterId: number) =>
  Object.values(getState().league.tournamentPicksInLeague[leagueId]?.[rosterId] ?? {}).map(
    ({ game_id, team, team_seed }) => `${game_id} ${team} ${team_seed}`,
  );
const REASON = 'The pool is taking a break.';
const refuse = (operation: string) => session.control('refuse', { operation, message: REASON });
const waitForReason = () =>
  waitFor(() => expect(bus.postedAs('toast')).toMatchObject([{ icon: 'error', text: REASON }]));

beforeEach(async () => {
  leagueId = findLeague('Office Pool').league_id;
  await dispatch(getLeagueDetail(leagueId, [], false, 'cbb'));
});

it('asks again for a tournament or picks that didn’t load', async () => {
  await session.control('refuse', { operation: '/scores' });
  // The first two entries ask side by side, and only one of them is in sight.
  await session.control('refuse', { operation: 'tournament_picks', times: 2 });
  renderScreen(<BracketCardCarousel leagueId={leagueId} />);
  // A press before then could meet the refusal that is meant for the other one.
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  await pressWhenShown(/^The picks .* Try again/);
  await pressWhenShown(/^The bracket .* Try again/);
  await screen.findByRole('button', { name: 'Open Glass Slippers' });
});

it('makes a new entry until the pool’s limit, and says why one was refused', async () => {
  renderScreen(<BracketCardCarousel leagueId={leagueId} />);
  press('ADD');
  await refuse('create_roster');
  press('CREATE');
  await waitForReason();
  screen.getByText('2 of 3 max created so far');

  press('CREATE');
  // The new one is in front.
  await screen.findByText(/^Bracket \d+$/);
  press('ADD');
  screen.getByText('3 of 3 max created so far');
  expect(screen.getByRole('button', { name: 'CREATE' })).toBeDisabled();
});

it('clones into the entry that it has made, also after the picks were refused once', async () => {
  const [source, ...others] = listOwn();
  const onClose = jest.fn();
  const items = listOwn().map((rosterId) => ({ rosterId }));
  render(<CloneBracketModal items={items} leagueId={leagueId} onClose={onClose} />, { wrapper });
  // No card has asked for them.
  await screen.findByText('63 picks');
  await refuse('clone_tournament_picks');
  press('Glass Slippers');
  await waitForReason();
  expect(onClose).not.toHaveBeenCalled();

  press('Glass Slippers');
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  const [clone, ...more] = listOwn().filter((id) => id !== source && !others.includes(id));
  expect(more).toEqual([]);
  expect(picksOf(clone)).toEqual(picksOf(source));
  expect(picksOf(clone)).toHaveLength(63);
});

it('keeps an entry in front wherever the table puts it', async () => {
  renderScreen(<BracketCardCarousel leagueId={leagueId} />);
  await screen.findByText('Glass Slippers');
  const [first, second] = listOwn();
  await act(() => dispatch(updateTiebreaker(leagueId, second, 200)));
  expect(listOwn()).toEqual([second, first]);
  screen.getByText('Glass Slippers');
});

it('puts no second clone into the entry that is on its way for the first', async () => {
  const [source, other] = listOwn();
  await session.control('hang', { operation: 'create_roster' });
  const first = dispatch(createBracket(leagueId, source));
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  const second = await bus.answering(0, () => dispatch(createBracket(leagueId, other)));
  await session.control('release', {});
  expect([(await first).roster, second.roster]).toEqual([expect.anything(), undefined]);
});

it('takes the picks of another pool in place of those that are there, once that is confirmed', async () => {
  const [rosterId] = listOwn();
  await dispatch(getTournamentPicks(leagueId, rosterId));
  const onClose = jest.fn();
  const { sport, season } = findLeague('Office Pool');
  render(
    <BracketImportModal
      leagueId={leagueId}
      rosterId={rosterId}
      sport={sport}
      season={season}
      onClose={onClose}
      seasonType="post"
    />,
    { wrapper },
  );
  const choose = async () => {
    await screen.findByRole('button', { name: /My Bracket/ });
    press(/My Bracket/);
    await bus.sayYes();
  };
  await refuse('clone_tournament_picks');
  await choose();
  await waitForReason();
  expect(picksOf(rosterId)).toHaveLength(63);

  await choose();
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(picksOf(rosterId)).toHaveLength(12);
});

it('gives a weekly pool only the picks of the rounds that it has opened', async () => {
  const { league_id: weekly } = findLeague('Upset Alert');
  const { picks } = await dispatch(cloneTournamentPicks(leagueId, listOwn()[0], 1, weekly));
  expect(picks).toHaveLength(48);
});
