import { seedLolLeagues } from '@sandbox/leagues/seeds';
import { seasonOf } from '@sandbox/sport/sports';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import {
  getLeague,
  getMatchupLegs,
  getMyRosterId,
  getRosterMatchup,
  getUsersAndRostersInLeague,
} from '@/state/league';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, pressFirst, typeInto } from '@/test/user';
import { LolPickBanSelector } from './lol_pick_ban_selector';

const session = liveSession();
const { toasts } = recordBus();
const { dispatch, getState } = appStore;

async function openSheet(isPick: boolean, hasStarted: boolean) {
  seedLolLeagues(session.world);
  const state = [...session.world.leagues.values()].find(
    ({ league }) => league.name === 'Back Porch Rift',
  )!;
  const { league_id: leagueId, settings } = state.league;
  const round = settings.leg;
  await dispatch(getLeague(leagueId, true));
  await dispatch(getUsersAndRostersInLeague(leagueId));
  await dispatch(getMatchupLegs(leagueId, round));
  const rosterId = getMyRosterId(getState(), leagueId)!;
  const { leg, opponentLeg } = getRosterMatchup(getState(), leagueId, round, rosterId);
  const season = seasonOf(session.world, state.league)!;
  const players = Object.values((isPick ? leg : opponentLeg)!.player_map ?? {});
  const { player_id: playerId, position } = players.find(
    ({ player_id: id }) => season.hasPlayed(id, round) === hasStarted,
  )!;
  const place = { leagueId, playerId, round, position: position!, isPick };
  await renderScreen(<LolPickBanSelector {...place} onClose={() => {}} />);
  await screen.findByText('Player info');
  const own = state.legs.get(round)!.get(rosterId)!;
  return { readSaved: () => own[isPick ? 'picks' : 'bans']?.[position!] };
}

it('bans a champion that was searched for', async () => {
  const { readSaved } = await openSheet(false, false);
  press('Search');
  typeInto('Search champions', 'PI');
  screen.getByText('RESULTS');
  const [found] = screen.getAllByRole('radio', { name: /^Pi/ });
  expect(found).not.toBeChecked();
  pressFirst(/^Pi/, 'radio');
  await waitFor(() => expect(readSaved()).toMatch(/^pi/));
  await screen.findByRole('heading', { name: /^Ban Pi/ });
});

it('takes a late choice back, and says why', async () => {
  const { readSaved } = await openSheet(true, true);
  const before = readSaved();
  const title = () => screen.getByRole('heading', { name: /^Pick / });
  const shown = title().props.children;
  const other = screen.getAllByRole('radio', { checked: false })[0];
  fireEvent.press(other);
  expect(other).toBeChecked();
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/first match has begun/)]));
  expect(other).not.toBeChecked();
  expect(title().props.children).toBe(shown);
  expect(readSaved()).toBe(before);
});
