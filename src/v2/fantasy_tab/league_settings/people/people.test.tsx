/*
 * Runs the people screens against a live test session and checks both what the user sees and what
 * the session's world holds afterwards. The store is filled by open, the screens are rendered and
 * pressed, and alerts and toasts are read from the recorded message bus. A change made directly in
 * the world reaches the store only after a reload, which is why some tests reload before they
 * render.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getUsersWithoutRoster, reloadTeams } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, typeInto } from '@/test/user';
import { EditLeagueCoOwnersScreen } from './edit_league_co_owners_screen';
import { EditLeagueCommissionerScreen } from './edit_league_commissioner_screen';
import { EditLeagueMembersRemoveScreen } from './edit_league_members_remove_screen';
import { LeagueMemberEditModal } from './league_member_edit_modal';

/**
 * Shared by all the tests below: session.world is the other side of the requests, and appStore is
 * the app's own store.
 */
const session = liveSession();
const { lastPosted, sayYes, toasts } = recordBus();
const { dispatch, getState } = appStore;

/**
 * Returns the league as the world holds it, next to its id. Assertions on held therefore prove
 * that a change was really sent and not merely drawn.
 */
async function open(name: string) {
  const { league_id: leagueId } = findLeague(name);
  await dispatch(reloadTeams(leagueId));
  return { leagueId, held: session.world.leagues.get(leagueId)! };
}

it('a league is run by those who are chosen, at least one of them a person', async () => {
  const { leagueId, held } = await open('Sunday Supper Club');
  // Turns a member into a bot that is a commissioner too, to prove that it is hidden, doesn't
  // count as a person and yet keeps its role.
  const bot = held.members.get(session.idOf('carlawinslow'))!;
  Object.assign(bot, { is_bot: true, is_owner: true });
  // The store was filled before the bot was made, so it has to be loaded again.
  await act(() => dispatch(reloadTeams(leagueId)));
  renderScreen(<EditLeagueCommissionerScreen leagueId={leagueId} />);
  expect(screen.queryByText('carlawinslow')).not.toBeOnTheScreen();

  // Unticks ada, the one person chosen. The bot is still a commissioner at this point, and the
  // save is refused all the same.
  press('ada', 'checkbox');
  press('SAVE');
  expect(lastPosted('alert')!.message).toBe('Please select at least one commissioner');
  press('ben', 'checkbox');
  press('SAVE');
  await waitFor(() => expect(toasts()).toEqual(['Saved!']));
  // The bot is among the expected names though nobody could tick it: the save sends it along with
  // ben.
  const commissioners = [...held.members.values()].filter((member) => member.is_owner);
  expect(commissioners.map(({ display_name }) => display_name).sort()).toEqual([
    'ben',
    'carlawinslow',
  ]);
});

it('an owner asks somebody from outside, takes it back, and parts from a co-owner', async () => {
  const { leagueId, held } = await open('Sunday Supper Club');
  await session.followLeague(leagueId);
  const { people } = session.world;
  // Anybody in the world who isn't yet a member of this league will do.
  const name = [...people.values()].find(({ user_id }) => !held.members.has(user_id))!.display_name;
  renderScreen(<EditLeagueCoOwnersScreen leagueId={leagueId} />);
  expect(screen.getByText('No co-owners')).toBeOnTheScreen();

  // Used twice, since the request is first cancelled and then made anew. It ends only when the
  // request is shown as sent, so what follows can rely on that.
  async function ask() {
    fireEvent(screen.getByLabelText('Search usernames'), 'focus');
    typeInto('Search usernames', name);
    await screen.findByRole('button', { name: `Send Request: ${name}` });
    press(`Send Request: ${name}`);
    expect(lastPosted('alert')!.message).toContain(`co-owner request to ${name}`);
    await sayYes();
    await screen.findByText('REQUEST SENT');
  }
  await ask();
  press(`Cancel: ${name}`);
  await waitFor(() => expect(screen.queryByText('REQUEST SENT')).not.toBeOnTheScreen());
  await ask();

  // Plays the part of the person asked, who accepts; the button to remove him shows that he has
  // become a co-owner.
  await act(() => session.control('answer', { step: 'accept' }));
  await screen.findByRole('button', { name: `Remove: ${name}` });
  press(`Remove: ${name}`);
  await sayYes();
  expect(await screen.findByText('No co-owners')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByText('REQUEST SENT')).not.toBeOnTheScreen());
});

it('a team loses its owner, who then can be given one', async () => {
  const { leagueId } = await open('Sunday Supper Club');
  const modal = { leagueId, rosterIdSelected: 2, onClose: jest.fn() };
  // A function, so that each call reads the present state and not the one before the change.
  const readOwner = () => getState().league.rostersInLeagueMap[leagueId][2].owner_id;
  // Has to be read before the press, as the team's owner can't be looked up afterwards.
  const user = getState().league.usersInLeagueMap[leagueId][readOwner()!];
  renderScreen(<LeagueMemberEditModal {...modal} user={user} usersWithoutRoster={[]} />);
  press('Unassign From Roster');
  expect(modal.onClose).toHaveBeenCalled();
  await waitFor(() => expect(toasts()).toEqual(['Saved!']));
  expect(readOwner()).toBeFalsy();
  // Just the former owner is expected, so everybody else in this league has a team.
  const free = getUsersWithoutRoster(getState(), leagueId);
  expect(free.map(({ user_id }) => user_id)).toEqual([user.user_id]);
});

it('a member is removed once that is confirmed, and a refusal is told', async () => {
  const { leagueId, held } = await open('Sunday Supper Club');
  renderScreen(<EditLeagueMembersRemoveScreen leagueId={leagueId} />);
  // ada is the signed-in commissioner, and one's own row has no button to remove it.
  expect(screen.queryByRole('button', { name: 'REMOVE: ada' })).not.toBeOnTheScreen();
  // Holds for the first attempt only: the same steps are told "Not now." in the first round of the
  // loop and "Done!" in the second.
  await session.control('refuse', { operation: 'league_remove_user', message: 'Not now.' });
  for (const toast of ['Not now.', 'Done!']) {
    press('REMOVE: ben');
    expect(lastPosted('alert')!.title).toBe('Remove ben from the league');
    await sayYes();
    await waitFor(() => expect(toasts()).toContain(toast));
  }
  expect(held.members.has(session.idOf('ben'))).toBe(false);
});
