import { seedLolLeagues } from '@sandbox/leagues/seeds';
import { seasonOf } from '@sandbox/sport/sports';
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { LeagueAddPlayerModal } from '@/features/waivers/add_player/league_add_player_modal';
import { getOwnClaimsFor } from '@/features/waivers/own_team';
import { getExclusiveKey } from '@/rules/lol';
import { getLeague, getMyRosterId, getUsersAndRostersInLeague } from '@/state/league';
import { getAllPlayers } from '@/state/player';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { press, pressWhenShown, typeInto } from '@/test/user';
import { LolPreDraftContainer } from '@/v2/fantasy_tab/lol/league/lol_pre_draft_container';
import { getListCalendar } from '../list/ranking/list_inputs';
import { loadLines } from '../list/ranking/load_lines';
import { SettingsChoices } from '../list/settings/settings_choices';
import { LolPlayerGridSettings } from './lol_player_grid_settings';
import { LolPlayerList } from './lol_player_list';
import { completeLines } from './use_lol_lines';

const session = liveSession();
const { dispatch, getState } = appStore;

async function openLeague(name = 'Back Porch Rift') {
  seedLolLeagues(session.world);
  const state = [...session.world.leagues.values()].find(({ league }) => league.name === name)!;
  const { league_id: leagueId, sport } = state.league;
  await dispatch(getLeague(leagueId, true));
  await dispatch(getUsersAndRostersInLeague(leagueId));
  await dispatch(getAllPlayers(sport));
  return { state, leagueId, sport };
}

it('lists whoever is active, with or without games', () => {
  const of = { sport: 'lcs', season: '2026-spring' };
  const line = { ...of, player_id: 'gone', season_type: 'regular', stats: { gp: 1 } };
  const players = {
    gone: { player_id: 'gone', active: false },
    new: { player_id: 'new', active: true },
    retired: { player_id: 'retired', active: false },
  };
  const lines = completeLines([line, { ...line, player_id: 'unknown' }], players, of);
  expect(lines.map(({ player_id, stats }) => [player_id, stats])).toEqual([
    ['gone', { gp: 1 }],
    ['new', {}],
  ]);
});

it('ranks a role by a week’s points', async () => {
  const { leagueId } = await openLeague();
  await renderScreen(<LolPlayerList leagueId={leagueId} />);
  await pressWhenShown(/^GAME AVERAGE/);
  press(/^Weekly/, 'radio');
  press('Week 2', 'radio');
  press('DONE');
  await screen.findByText(/^WEEK 2, /);
  press('MID', 'radio');
  await waitFor(() => expect(screen.getAllByText(/^MID · .*KDA/).length).toBeGreaterThan(3));
  expect(screen.queryByText(/^TOP · /)).toBeNull();
});

it('lists a player once among a week’s projections, and names the splits before', async () => {
  const { leagueId, sport } = await openLeague();
  const place = { listType: 'leaders', sport, leagueId } as const;
  const settings = { statType: 'proj', period: 4, season: '2026-spring' } as const;
  const { lines } = await dispatch(loadLines(place, settings));
  expect(new Set(lines.map(({ player_id }) => player_id)).size).toBe(lines.length);

  await renderScreen(
    <SettingsChoices
      calendar={getListCalendar(getState(), place)}
      onChange={jest.fn()}
      settings={settings}
      sport={sport}
    />,
  );
  screen.getByText('2025 (Summer)');
});

it('offers a week of the split when the present one belongs to its playoffs', async () => {
  const onUpdate = jest.fn();
  const season = '2026-spring';
  await renderScreen(
    <LolPlayerGridSettings
      currentSeason={season}
      onSettingsUpdate={onUpdate}
      sport="lcs"
      view={{ type: 'avg', season, week: 99 }}
    />,
  );
  press(/^GAME AVERAGE/);
  press(/^Weekly/, 'radio');
  const week = screen.getByRole('radio', { name: /^Week \d/, checked: true });
  press('DONE');
  const [{ week: chosen }] = onUpdate.mock.calls[0];
  expect(week).toHaveTextContent(`Week ${chosen}`);
});

it('shows the players before a league’s draft too, and invites to turn on pushes', async () => {
  const { leagueId } = await openLeague('Summoned Friends');
  await renderScreen(<LolPreDraftContainer leagueId={leagueId} />);
  await pressWhenShown(/^Turn on Notifications/);
  await waitFor(() => expect(screen.queryByText(/^Turn on Notif/)).not.toBeOnTheScreen());
  await pressWhenShown('PLAYERS', 'tab');
  await waitFor(() => expect(screen.getAllByText(/^TOP · /).length).toBeGreaterThan(3));
});

async function openSwap(playerStatus: string) {
  const { state, leagueId, sport } = await openLeague();
  const season = seasonOf(session.world, state.league)!;
  const team = state.rosters.get(getMyRosterId(getState(), leagueId)!)!;
  const keyOf = (id: string) => getExclusiveKey(season.players.get(id)!);
  const taken = [...state.rosters.values()].flatMap(({ players }) => players.map(keyOf));
  const leavingId = team.players.find((id) => !season.hasPlayed(id, state.league.settings.leg))!;
  const { position } = season.players.get(leavingId)!;
  const playerData = Object.values(getState().player.playerInfoMap[sport]).find(
    (one) => one.position === position && one.team && !taken.includes(keyOf(one.player_id)),
  )!;
  const onClose = jest.fn();
  await renderScreen(
    <LeagueAddPlayerModal
      leagueId={leagueId}
      sport={sport}
      playerData={playerData}
      playerStatus={playerStatus}
      onClose={onClose}
    />,
  );
  return { leagueId, team, leavingId, newId: playerData.player_id, onClose };
}

it('swaps a player for the one who has his role', async () => {
  const { team, leavingId, newId, onClose } = await openSwap('free_agent');
  await pressWhenShown('ADD AND DROP');
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(team.players).toContain(newId);
  expect(team.players).not.toContain(leavingId);
});

it('claims one on waivers for a bid, and lets the other go with it', async () => {
  const { leagueId, team, leavingId, newId, onClose } = await openSwap('waiver');
  typeInto('BID AMOUNT', '12');
  await pressWhenShown('CLAIM FOR $12');
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  const [claim] = getOwnClaimsFor(getState(), leagueId, newId);
  expect(claim).toMatchObject({
    drops: { [leavingId]: team.roster_id },
    settings: { waiver_bid: 12 },
  });
});
