/*
 * Tests the roster screens and sheets against sandbox leagues, with the app's real store. A test
 * usually loads a league by name, renders a component, and checks the texts and buttons on the
 * screen. Modals, alerts and toasts are read from the recorded message bus instead, where a test
 * can also answer an alert. Where a sandbox league lacks the needed state, the test patches it in
 * the store after loading.
 */
import { afterThursday } from '@sandbox/fixtures/thursday';
import { findLeague as findSandboxLeague } from '@sandbox/leagues/state';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getPlayerName, getShortName } from '@/rules/players';
import {
  getLeagueDetail,
  getMyRosterId,
  onLeagueMatchupLegUpdated,
  onLeagueUpdated,
} from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { LeagueUserRoster } from './league_user_roster';
import { LeagueRosterFilterModal } from './pickers/league_roster_filter_modal';
import { LeagueSelectableRosterDrop } from './pickers/league_selectable_roster_drop';
import { RosterOwnerNames } from './roster_owner_names';
import { createRosterSectionsSelector, type TeamView } from './roster_sections';
import { LeagueRosterPlayerSwitchModal } from './slot_move/league_roster_player_switch_modal';
import { NoTargets } from './slot_move/no_targets';
import { getPlayedPlayers } from './slot_move/played_players';
import type { EditedTeam } from './slot_move/save_move';
import { showSwitchPlayerModal } from './slot_move/show_switch_player_modal';
import { LeagueRosterScreen } from './team/league_roster_screen';

const session = liveSession();
const { dispatch, getState } = appStore;
const { lastPosted } = recordBus();

/**
 * The league is loaded before the roster id is looked up, because `getMyRosterId` reads the store.
 * The result can be spread into a component or passed on as a team.
 */
async function openLeague(name: string) {
  const { league_id: leagueId, settings, sport } = findLeague(name);
  const week = settings.leg!;
  await dispatch(getLeagueDetail(leagueId, [week], false, sport));
  return { leagueId, week, rosterId: getMyRosterId(getState(), leagueId)! };
}

/** The user's team once its week's games are here. */
async function showTeam(name: string) {
  // Waiting for a final score matters beyond the rendering: tests go on to call
  // `getPlayedPlayers`, which reads the store and needs the week's games to be there.
  const team = await openLeague(name);
  renderScreen(<LeagueUserRoster {...team} />);
  await screen.findAllByText(/^Final [WL] /);
  return team;
}

/**
 * Reads the store's present state through a new selector on each call, so calling it again after a
 * move gives the lineup as it is then.
 */
const sectionsOf = (team: TeamView) => createRosterSectionsSelector()(getState(), team)!;
/**
 * The `query` form returns an empty list where `get` would throw, so tests can assert that no move
 * is offered.
 */
const moveButtons = () => screen.queryAllByRole('button', { name: /^Move / });

/**
 * Goes the way of a real press: the dispatched action works out the options and posts the modal,
 * and the posted parameters are rendered as the sheet. The earlier screen is unmounted first, so
 * later queries find only the sheet. `offered` holds the ids of the players who may take the
 * place.
 */
function startMove(team: EditedTeam, section: 'starters' | 'bench' | 'reserve', index: number) {
  const { player, slotPosition } = sectionsOf(team)[section][index];
  dispatch(showSwitchPlayerModal(team, player, slotPosition, index));
  const onClose = jest.fn();
  const { modalParams } = lastPosted('global_modal')!;
  screen.unmount();
  renderScreen(<LeagueRosterPlayerSwitchModal {...modalParams} onClose={onClose} />);
  return { onClose, offered: modalParams.options.map(({ playerId }: never) => playerId) };
}

describe('the move sheet', () => {
  it('keeps whoever has played in his place, but for a commissioner', async () => {
    const team = await showTeam('Third Floor Rivals');
    const played = getPlayedPlayers(getState(), team);
    const { starters } = sectionsOf(team);
    // Finds a WR starter who has played, or one who has not. The league must have both: with
    // neither, `findIndex` gives -1 and `startMove` fails on a missing row.
    const receiver = (hasPlayed: boolean) =>
      starters.findIndex(
        (row) => row.slotPosition === 'WR' && !!played[row.playerId] === hasPlayed,
      );
    const hasPlayed = (id: string) => !!played[id];

    // The list is first shown to be filled, since an empty one would pass the next check without
    // proving anything.
    const { offered } = startMove(team, 'starters', receiver(false));
    expect(offered).not.toHaveLength(0);
    expect(offered.filter(hasPlayed)).toEqual([]);
    // The same slot is opened with the commissioner's flag, and now somebody who has played must
    // be among the options.
    const forced = startMove({ ...team, isCommishForceUpdate: true }, 'starters', receiver(false));
    expect(forced.offered.some(hasPlayed)).toBe(true);

    // A starter who has played gets no options himself, and the sheet gives the reason.
    expect(startMove(team, 'starters', receiver(true)).offered).toEqual([]);
    screen.getByText(/game has begun/);
  });

  it('says what an empty reserve slot is for', async () => {
    startMove(await showTeam('Sunday Supper Club'), 'reserve', 0);
    screen.getByText('No player can move into this slot');
    screen.getByText(/^Only injured players/);
  });

  it.each([
    ['Sunday Supper Club', /^Find a free player/],
    ['Back Porch Bowl', 'They arrive with the draft.'],
  ])('says where players for an empty slot of %s come from', async (name, source) => {
    const { league_id: leagueId } = findLeague(name);
    // The message is rendered alone, without opening a sheet, because only the league decides
    // where players come from.
    renderScreen(<NoTargets hasPlayer={false} leagueId={leagueId} slotPosition="WR" />);
    screen.getByText(source);
  });

  it('in lock-in mode blocks who has no game left, and asks before a game is given up', async () => {
    // The session and its clock are set before the team is loaded, so the games that arrive belong
    // to the later time.
    await session.startOnThursday();
    // By Saturday some have played their last game.
    await session.control('clock', { now: afterThursday(2, 12) });
    const team = await showTeam('Hardwood Social');
    const league = findLeague('Hardwood Social');
    // Settings and matchup are changed in the store only after the load, which could otherwise
    // write over them. Spreading the old objects keeps their other fields.
    dispatch(onLeagueUpdated({ ...league, settings: { ...league.settings, game_mode: 1 } }));
    const leg = getState().league.matchupsInLeagueMap[team.leagueId][team.week][team.rosterId];
    dispatch(onLeagueMatchupLegUpdated(team.leagueId, { ...leg, starters_games: {} }));
    // Kept from before the move, to be compared with the lineup after the first alert is declined.
    const { starters } = sectionsOf(team);
    const { onClose } = startMove(
      team,
      'starters',
      starters.findIndex((row) => row.slotPosition === 'UTIL'),
    );

    // `getAllByRole` throws when it finds nothing, so the test needs at least one open and one
    // blocked bench row. The number of "No remaining games" texts must equal the number of blocked
    // rows.
    const [open] = screen.getAllByRole('button', { name: /^BN/, disabled: false });
    const blocked = screen.getAllByRole('button', { name: /^BN/, disabled: true });
    expect(screen.queryAllByText('No remaining games')).toHaveLength(blocked.length);

    // Answering 0 declines: the sheet asks to be closed and the starters stay as they were.
    fireEvent.press(open);
    await act(async () => lastPosted('alert')!.resolve(0));
    expect(onClose).toHaveBeenCalled();
    expect(sectionsOf(team).starters).toEqual(starters);

    // `onClose` is a mock, so the sheet is still mounted and the same row can be pressed again.
    // Answering 1 goes ahead, and the second call of `onClose` comes once the update is through.
    fireEvent.press(open);
    await act(async () => lastPosted('alert')!.resolve(1));
    screen.getByText('Updating...');
    await waitFor(() => expect(onClose).toHaveBeenCalledTimes(2));
  });
});

describe('a team’s page', () => {
  it('is found by its owner, opens on the week asked for, and is only to be looked at', async () => {
    const { leagueId, rosterId } = await openLeague('Sunday Supper Club');
    // The neighbouring roster stands for another team and must have an owner, since the screen is
    // given only that owner's id and has to find the roster from it.
    const other = getState().league.rostersInLeagueMap[leagueId][rosterId + 1];
    renderScreen(<LeagueRosterScreen leagueId={leagueId} userId={other.owner_id} week={2} />);
    await screen.findAllByText(/^Final /);
    screen.getByText('WEEK 2');
    screen.getByRole('button', { name: 'Message' });
    expect(moveButtons()).toEqual([]);
  });

  it('has nobody to write to where the team has no owner', async () => {
    const { leagueId } = await openLeague('Finders Keepers');
    const { roster_id } = getState().league.rostersInLeague[leagueId].find((one) => !one.owner_id)!;
    renderScreen(<LeagueRosterScreen leagueId={leagueId} rosterId={roster_id} />);
    // The name is expected twice, in the screen's header and on the team's card.
    expect(await screen.findAllByText(`Team ${roster_id}`)).toHaveLength(2);
    expect(screen.queryByText('Message')).toBeNull();
  });

  it('lists the picks that a team holds, and opens its players’ cards', async () => {
    renderScreen(<LeagueRosterScreen {...(await openLeague('The Long Haul'))} />);
    // Matches a pick's year, its round as "1st" or "4th", and the name in brackets.
    await screen.findByText(/^\d{4} \d\w\w Rd \(ben\)$/);
    fireEvent.press(screen.getByRole('button', { name: /\(The Future\)/ }));
    expect(lastPosted('global_modal')!.modal).toBe('player');
  });

  it('starts in best ball those whom the league counted, and offers no move', async () => {
    const { leagueId, rosterId } = await openLeague('Set and Forget');
    renderScreen(<LeagueRosterScreen leagueId={leagueId} rosterId={rosterId} week={1} />);
    // The expected starters are read from the sandbox's own world rather than the app's store, so
    // the screen is held against what the league counted.
    const { starters } = findSandboxLeague(session.world, leagueId).legs.get(1)!.get(rosterId)!;
    const players = getState().league.rostersInLeagueMap[leagueId][rosterId].player_map!;
    const namesOf = (ids: string[]) => ids.map((id) => getPlayerName(players[id]));
    // The pattern is anchored at both ends and matches any full name on the roster. The names
    // found then come in screen order, and the first ones must be the starters. Both sides are
    // sorted because the order among the starters is not under test.
    const anyName = new RegExp(`^(${namesOf(Object.keys(players)).join('|')})$`);
    await waitFor(() => {
      const shown = screen.getAllByText(anyName).map((text) => text.props.children);
      expect(shown.slice(0, starters.length).sort()).toEqual(namesOf(starters).sort());
    });
    expect(moveButtons()).toEqual([]);
    expect(screen.queryByText('Draft Picks')).toBeNull();
  });

  it('refuses a trade once the deadline has passed', async () => {
    const { leagueId, rosterId } = await openLeague('Sunday Supper Club');
    const league = findLeague('Sunday Supper Club');
    // A deadline equal to the last scored week has already passed, whichever week the sandbox is
    // in.
    const settings = { ...league.settings, trade_deadline: league.settings.last_scored_leg };
    dispatch(onLeagueUpdated({ ...league, settings }));
    renderScreen(<LeagueRosterScreen leagueId={leagueId} rosterId={rosterId + 1} />);
    // The button is still there after the deadline; pressing it posts the refusal as a toast.
    fireEvent.press(await screen.findByRole('button', { name: 'Trade' }));
    expect(lastPosted('toast')!.text).toMatch(/past your league's trade deadline/);
  });

  it('says why the lineup of a team over its size is closed', async () => {
    const team = await openLeague('Third Floor Rivals');
    const league = findLeague('Third Floor Rivals');
    // Takes the last three slots away while the players stay. A league of 15 slots drops to 12,
    // and a full roster of 15 is then three over.
    const roster_positions = league.roster_positions.slice(0, -3);
    dispatch(onLeagueUpdated({ ...league, roster_positions }));
    renderScreen(<LeagueUserRoster {...team} />);
    await screen.findByText(/over its size/);
    expect(screen.queryByRole('button', { name: /^Move .*, (QB|BN)$/ })).toBeNull();
  });
});

it('drops a starter who has played for a claim, but not for a free agent', async () => {
  const team = await showTeam('Sunday Supper Club');
  const played = getPlayedPlayers(getState(), team);
  const starter = sectionsOf(team).starters.find((row) => played[row.playerId])!;
  const onChange = jest.fn();
  // Each call renders the picker afresh with the other setting and ticks the same starter, found
  // by his first initial and last name.
  const choose = async (disablePlayedPlayers: boolean) => {
    screen.unmount();
    const userId = getState().auth.user!.user_id;
    renderScreen(
      <LeagueSelectableRosterDrop
        {...team}
        userId={userId}
        onChange={onChange}
        disablePlayedPlayers={disablePlayedPlayers}
      />,
    );
    const name = new RegExp(`${starter.player!.first_name![0]}. ${starter.player!.last_name}`);
    fireEvent.press(await screen.findByRole('checkbox', { name }));
  };
  // The refusal has to be tested first: both rounds share `onChange`, and it can only be shown
  // unused before the second round calls it.
  await choose(true);
  expect(lastPosted('toast')!.text).toBe('You may not drop a starter who has already played');
  expect(onChange).not.toHaveBeenCalled();
  await choose(false);
  expect(onChange).toHaveBeenCalledWith([starter.playerId], [starter.player]);

  const { starters, player_map: players } =
    getState().league.rostersInLeagueMap[team.leagueId][team.rosterId];
  // The names are taken in lineup order, as the picker should list them. With nine starters, the
  // first eleven texts must be the heading, the nine names and the bench's heading.
  const names = starters!.map((id) => getShortName(players![id]));
  const parts = screen.getAllByText(new RegExp(`^(STARTERS|BENCH|${names.join('|')})$`));
  // Somebody on the bench may have the same name.
  expect(parts.slice(0, names.length + 2).map((text) => text.props.children)).toEqual([
    'STARTERS',
    ...names,
    'BENCH',
  ]);
});

it('offers the teams that have an owner, the user’s own first', async () => {
  const { leagueId, rosterId } = await openLeague('Finders Keepers');
  const [onPress, onClose] = [jest.fn(), jest.fn()];
  renderScreen(<LeagueRosterFilterModal leagueId={leagueId} onPress={onPress} onClose={onClose} />);
  const rows = screen.getAllByRole('radio');
  // One team of this league has no owner, so there is one row fewer than there are rosters.
  expect(rows).toHaveLength(getState().league.rostersInLeague[leagueId].length - 1);
  // The user's own team should be on top, so pressing the first row has to report his roster id.
  fireEvent.press(rows[0]);
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(onPress).toHaveBeenCalledWith(rosterId);
});

it('names a team’s co-owners after its owner', async () => {
  const { leagueId } = await openLeague('The Long Haul');
  const { rostersInLeague, usersInLeagueMap } = getState().league;
  const { roster_id, co_owners } = rostersInLeague[leagueId].find((one) => one.co_owners?.length)!;
  // `owner` is a plain text that the component puts first, so any word will do. The co-owner's
  // name has to be looked up from his id in the league's users.
  renderScreen(<RosterOwnerNames leagueId={leagueId} owner="first" rosterId={roster_id} />);
  screen.getByText(`first, ${usersInLeagueMap[leagueId][co_owners![0]].display_name}`);
});
