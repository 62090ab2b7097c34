import type { World } from '@sandbox/domain';
import { afterThursday } from '@sandbox/fixtures/thursday';
import { objectToChampion } from '@sandbox/leagues/champions';
import { rosterMutations } from '@sandbox/leagues/roster_mutations';
import { seedLolLeagues } from '@sandbox/leagues/seeds';
import { matchupOf } from '@sandbox/leagues/state';
import type { LeagueState, Transaction } from '@sandbox/leagues/types';
import { seasonOf } from '@sandbox/sport/sports';
import { objectToPickup } from '@sandbox/transactions/free_agents';
import { draftTransaction } from '@sandbox/transactions/records';
import { objectToOffer } from '@sandbox/transactions/trades/objections';
import { waitOf } from '@sandbox/transactions/waiver_times';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { clearQueryCache } from '@/core/api';
import { appStore } from '@/core/store';
import { LeagueAddPlayerModal } from '@/features/waivers/add_player/league_add_player_modal';
import { getRosterRoom } from '@/features/waivers/add_player/roster_room';
import { decideRosterAction } from '@/features/waivers/roster_action/decide_roster_action';
import { objectToAdd } from '@/features/waivers/roster_action/objections';
import { useWaiverFacts } from '@/features/waivers/waiver_status';
import {
  checkIsBeforeSeason,
  checkIsKeeperOrDynastyLeague,
  EMPTY_SLOT,
  TAXI,
} from '@/rules/league';
import {
  getIsAllowPickupPlayers,
  getIsShowLeagueTrade,
  getLeague,
  getLeagueDetail,
  getMyRosterId,
  getPicksAvailableToTradeForRoster,
} from '@/state/league';
import { loadPlayerDatabase, type Player } from '@/state/player';
import { findLeague, loadApp } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { wrapper } from '@/test/wrapper';
import { loadFuturePicks } from '../hooks';
import { LolStarterCard } from '../lol/matchup/lol_starter_card';
import { loadWeek } from '../matchups/weeks/use_league_week';
import { LeagueSelectableRosterDrop } from '../rosters/pickers/league_selectable_roster_drop';
import { createRosterSectionsSelector } from '../rosters/roster_sections';
import { getMoveTargets } from '../rosters/slot_move/move_targets';
import { type ListChange, type Place, planMove } from '../rosters/slot_move/plan_move';
import { withoutUnmovable } from '../rosters/slot_move/played_players';
import type { EditedTeam } from '../rosters/slot_move/save_move';
import { useLineupEditing } from '../rosters/use_lineup_editing';

const session = liveSession();
const { dispatch, getState } = appStore;

interface Team {
  leagueId: string;
  rosterId: number;
  week: number;
}

const isTaken = (send: () => unknown) => {
  try {
    return !send();
  } catch {
    return false;
  }
};

/** Whether the server takes all the steps of a move. Afterwards the team is as it was, and nobody has heard. */
function isMoveTaken(team: EditedTeam, state: LeagueState, places: Place[]) {
  const { leagueId, rosterId, week, isCommishForceUpdate: force } = team;
  const roster = state.rosters.get(rosterId)!;
  const leg = state.legs.get(week)?.get(rosterId);
  const held = { roster: { ...roster }, leg: { ...leg } };
  const silent = { publish: () => {}, tell: () => {} };
  const world: World = Object.assign(Object.create(session.world), silent);
  const save = ({ list, ids }: ListChange) => {
    const args = { league_id: leagueId, roster_id: rosterId, round: week, [list]: ids, force };
    const updateLeg = force ? 'force_update_matchup_leg' : 'update_matchup_leg';
    const operation = list === 'starters' && leg ? updateLeg : `roster_update_${list}`;
    rosterMutations[operation](undefined, args, { world, person: session.person('ada') });
  };
  const lists = { ...roster, starters: leg?.starters ?? roster.starters };
  const changes = planMove(lists, places[0], places[1])!;
  const isAllowed = isTaken(() => changes.forEach(save));
  Object.assign(roster, held.roster);
  if (leg) Object.assign(leg, held.leg);
  return isAllowed;
}

/** Each exchange of two places of a team that the app and the server judge differently. */
function listMoveFaults(team: EditedTeam, state: LeagueState): string[] {
  // Nobody sets a lineup there.
  if (state.league.settings.best_ball) return [];
  state.members.get(session.idOf('ada'))!.is_owner = !!team.isCommishForceUpdate;
  const { permission } = renderHook(() => useLineupEditing(team), { wrapper }).result.current;
  const league = getState().league.leaguesMap[team.leagueId];
  const sections = createRosterSectionsSelector()(getState(), team)!;
  const moves = new Map<string, { places: Place[]; isOffered: boolean }>();
  for (const name of ['starters', 'bench', 'reserve', 'taxi'] as const) {
    for (const [slotIndex, row] of sections[name].entries()) {
      const from = { ...row, slotIndex };
      const targets = getMoveTargets(sections, from, league, team.isCommishForceUpdate);
      const { movable } = withoutUnmovable(getState(), team, from, targets);
      for (const to of targets) {
        const places = [from, to];
        // It can be begun at either end.
        const key = places
          .map((place) => `${place.slotPosition} ${place.slotIndex} ${place.playerId}`)
          .sort()
          .join(', ');
        const isOpen = movable.some(
          (one) =>
            one.slotPosition === to.slotPosition && one.slotIndex === to.slotIndex && !one.isSpent,
        );
        const isOffered = (permission[name] && isOpen) || !!moves.get(key)?.isOffered;
        moves.set(key, { places, isOffered });
      }
    }
  }
  // After the season such an exchange is made in two moves, each begun at the taxi squad.
  const isInTwoMoves = (places: Place[]) =>
    !permission.bench &&
    places.some(({ slotPosition }) => slotPosition === TAXI) &&
    places.every(({ playerId }) => playerId !== EMPTY_SLOT);
  return [...moves].flatMap(([key, { places, isOffered }]) =>
    isOffered === isMoveTaken(team, state, places) || isInTwoMoves(places)
      ? []
      : [`move ${key} ${isOffered}`],
  );
}

async function listDropFaults(team: Team, state: LeagueState): Promise<string[]> {
  // Without adds and trades of players, nobody has to be chosen to go.
  if (checkIsBeforeSeason(state.league) && !checkIsKeeperOrDynastyLeague(state.league)) return [];
  const onChange = jest.fn();
  const userId = session.idOf('ada');
  renderScreen(
    <LeagueSelectableRosterDrop
      {...team}
      disablePlayedPlayers
      onChange={onChange}
      userId={userId}
    />,
  );
  const { players } = state.rosters.get(team.rosterId)!;
  await waitFor(() => expect(screen.getAllByRole('checkbox')).toHaveLength(players.length));
  for (const row of screen.getAllByRole('checkbox')) fireEvent.press(row);
  const offered: string[] = onChange.mock.lastCall?.[0] ?? [];
  screen.unmount();
  return players.flatMap((id) => {
    const drop = makeTransaction(state, { type: 'free_agent', drops: { [id]: team.rosterId } });
    const isAllowed = isTaken(() => objectToPickup(session.world, state, drop));
    return offered.includes(id) === isAllowed ? [] : [`drop ${id} ${!isAllowed}`];
  });
}

const makeTransaction = (
  state: LeagueState,
  details: Pick<Transaction, 'type'> & Partial<Transaction>,
) =>
  draftTransaction(
    { world: session.world, state, person: session.person('ada') },
    { status: 'pending', ...details },
  );

function listTradeFaults({ leagueId, rosterId }: Team, state: LeagueState): string[] {
  const partner = [...state.rosters.values()].find(
    ({ roster_id, owner_id }) => owner_id && roster_id !== rosterId,
  )!;
  const roster_ids = [rosterId, partner.roster_id];
  const isAllowed = (details: Partial<Transaction>) =>
    isTaken(() =>
      objectToOffer(
        session.world,
        state,
        makeTransaction(state, { type: 'trade', roster_ids, ...details }),
      ),
    );
  const isOffered = getIsShowLeagueTrade(getState(), leagueId);
  const [given] = partner.players;
  const ofPlayer = { adds: { [given]: rosterId }, drops: { [given]: partner.roster_id } };
  const picks = state.league.settings.pick_trading
    ? getPicksAvailableToTradeForRoster(getState(), leagueId, rosterId, partner.roster_id)
    : [];
  return [
    ...(given && isOffered !== isAllowed(ofPlayer) ? [`trade ${isOffered}`] : []),
    ...picks
      .flatMap((season) => season.picks)
      .filter((pick) => isOffered && !isAllowed({ draft_picks: [pick.pickTradeFormat] }))
      .map((pick) => `pick ${pick.pickTradeFormat}`),
  ];
}

/** Of every team and every position somebody without an owner: to be had at once, by a claim, or not. */
async function listAddFaults({ leagueId, rosterId }: Team, state: LeagueState): Promise<string[]> {
  const { unmount } = renderHook(() => useWaiverFacts(leagueId), { wrapper });
  await waitFor(() =>
    expect(getState().league.leaguePlayersWaiverStatusMap[leagueId]).toBeDefined(),
  );
  unmount();
  const held = [...state.rosters.values()].flatMap(({ players }) => players);
  const free = [...seasonOf(session.world, state.league)!.players.values()].filter(
    ({ player_id }) => !held.includes(player_id),
  );
  const samples = new Set([
    ...new Map(free.map((player) => [player.team, player])).values(),
    ...new Map(free.map((player) => [player.position, player])).values(),
  ]);
  const { leaguesMap, rostersInLeagueMap } = getState().league;
  const [league, roster] = [leaguesMap[leagueId], rostersInLeagueMap[leagueId]?.[rosterId]];

  return [...samples].flatMap((player) => {
    const { player_id: id, team, position } = player;
    const { action, isAllowed } = decideRosterAction(getState(), leagueId, id, team)!;
    const room = getRosterRoom(league, roster, position, []);
    const hasRoom = !room.reachedLimit && (room.isBoundless || room.openSlots > 0);
    const isUseful = !dispatch(objectToAdd(leagueId, player as Player));
    const offered = isAllowed && isUseful && hasRoom ? action : 'none';

    const { until } = waitOf(session.world, state, id);
    const pickup = makeTransaction(state, {
      type: until ? 'waiver' : 'free_agent',
      adds: { [id]: rosterId },
    });
    const isTakenNow = isTaken(() => objectToPickup(session.world, state, pickup));
    const allowed = isTakenNow ? (until ? 'claim' : 'add') : 'none';
    return offered === allowed ? [] : [`add ${id} ${position} ${team}: ${offered}, ${allowed}`];
  });
}

/** In League of Legends a newcomer takes the place of whoever has his role. */
async function listSwapFaults({ leagueId, rosterId }: Team, state: LeagueState): Promise<string[]> {
  const { sport } = state.league;
  const season = seasonOf(session.world, state.league)!;
  const held = [...state.rosters.values()].flatMap(({ players }) => players);
  const faults: string[] = [];
  for (const leavingId of state.rosters.get(rosterId)!.players) {
    const { position } = season.players.get(leavingId)!;
    const newcomer = [...season.players.values()].find(
      (one) => one.position === position && one.team && !held.includes(one.player_id),
    )!;
    renderScreen(
      <LeagueAddPlayerModal
        leagueId={leagueId}
        onClose={jest.fn()}
        playerData={newcomer as Player}
        playerStatus="free_agent"
        sport={sport}
      />,
    );
    const button = await screen.findByRole('button', { name: 'ADD AND DROP' });
    const isOffered =
      getIsAllowPickupPlayers(getState(), leagueId) &&
      !dispatch(objectToAdd(leagueId, newcomer as Player)) &&
      !button.props.accessibilityState?.disabled;
    screen.unmount();
    const swap = makeTransaction(state, {
      type: 'free_agent',
      adds: { [newcomer.player_id]: rosterId },
      drops: { [leavingId]: rosterId },
    });
    const isAllowed = isTaken(() => objectToPickup(session.world, state, swap));
    if (isOffered !== isAllowed) faults.push(`swap ${leavingId} ${isOffered}`);
  }
  return faults;
}

function listChampionFaults({ leagueId, rosterId, week }: Team, state: LeagueState): string[] {
  const [leg, opponent] = matchupOf(state, week, rosterId);
  return state.league.roster_positions.flatMap((position) =>
    (
      [
        ['Pick', 'picks', leg],
        ['Ban', 'bans', opponent],
      ] as const
    ).flatMap(([kind, choice, concerned]) => {
      const card = { leagueId, week, position, rosterId: concerned?.roster_id, flipped: false };
      renderScreen(<LolStarterCard {...card} />);
      const name = new RegExp(`^${kind}: `);
      const isOffered = screen.queryAllByRole('button', { name }).length > 0;
      screen.unmount();
      const isAllowed =
        !!concerned && isTaken(() => objectToChampion(session.world, state, leg, choice, position));
      return isOffered === isAllowed ? [] : [`${choice} ${position} ${isOffered}`];
    }),
  );
}

const LEAGUES = [
  'Sunday Supper Club',
  'The Long Haul',
  'Finders Keepers',
  'Hardwood Social',
  'Paint Job',
  'Back Porch Rift',
  'Semifinal Week',
  'Set and Forget',
  'Third Floor Rivals',
];

it.each([
  ['on a Thursday', {}, 0],
  ['at the end of a week', {}, 3],
  ['before one more draft', {}, 0],
  ['in the playoffs', { nfl: 'playoffs', nba: 'playoffs' }, 1],
  ['after the season', { nfl: 'over', nba: 'over', lcs: 'over' }, 0],
] as const)(
  '%s, the server takes what the app offers, and nothing else',
  async (when, phases, days) => {
    await session.startOnThursday(phases);
    if (days) {
      await act(() => session.control('clock', { now: afterThursday(days, 22) }));
    }
    seedLolLeagues(session.world);
    clearQueryCache();
    await loadApp();
    const faults: string[] = [];
    for (const name of LEAGUES) {
      const { league_id: leagueId, settings, sport } = findLeague(name);
      const state = session.world.leagues.get(leagueId)!;
      const week = settings.leg!;
      const isLol = isLeagueOfLegends(sport);
      if (when === 'before one more draft') {
        state.members.get(session.idOf('ada'))!.is_owner = true;
        const add = `mutation { create_supplemental_draft(league_id: "${leagueId}") { name } }`;
        await session.askAs('ada', add);
      }
      for (const isBenchLocked of isLol ? [0] : [0, 1]) {
        Object.assign(state.league.settings, {
          bench_lock: isBenchLocked,
          capacity_override: isBenchLocked,
        });
        await dispatch(getLeague(leagueId, true));
        await dispatch(getLeagueDetail(leagueId, [week], false, sport));
        await dispatch(loadFuturePicks(leagueId));
        await dispatch(loadPlayerDatabase(sport));
        await dispatch(loadWeek(leagueId, week));
        const team = { leagueId, week, rosterId: getMyRosterId(getState(), leagueId)! };
        const others = { ...team, rosterId: (team.rosterId % state.rosters.size) + 1 };
        const found = [
          ...listMoveFaults({ ...others, isCommishForceUpdate: true }, state),
          ...listMoveFaults(team, state),
          ...listTradeFaults(team, state),
          ...(await listAddFaults(team, state)),
          ...(isLol
            ? [...(await listSwapFaults(team, state)), ...listChampionFaults(team, state)]
            : await listDropFaults(team, state)),
        ];
        faults.push(...found.map((fault) => `${name}, ${isBenchLocked}: ${fault}`));
      }
    }
    expect(faults).toEqual([]);
  },
);

it('takes each pick of a first draft that is offered, and offers nothing to whoever is alone', async () => {
  await session.startOnThursday();
  const { league_id: leagueId, draft_id: draftId, sport } = findLeague('Back Porch Bowl');
  const state = session.world.leagues.get(leagueId)!;
  const rounds = state.league.roster_positions.length + 1;
  state.league.settings.pick_trading = 1;
  session.world.drafts.get(draftId!)!.draft.settings.rounds = rounds;
  const load = async () => {
    await dispatch(getLeague(leagueId, true));
    await dispatch(getLeagueDetail(leagueId, [], false, sport));
    await dispatch(loadFuturePicks(leagueId));
  };
  await load();
  const rosterId = getMyRosterId(getState(), leagueId)!;
  const [season] = getPicksAvailableToTradeForRoster(getState(), leagueId, rosterId, 2);
  expect(season.picks).toHaveLength(rounds);
  expect(getIsShowLeagueTrade(getState(), leagueId)).toBe(true);
  expect(listTradeFaults({ leagueId, rosterId, week: 1 }, state)).toEqual([]);

  for (const roster of state.rosters.values())
    if (roster.roster_id !== rosterId) roster.owner_id = null;
  await load();
  expect(getIsShowLeagueTrade(getState(), leagueId)).toBe(false);
});

it('offers nothing more to whom a renewed dynasty has left behind', async () => {
  await session.startOnThursday({ nfl: 'over' });
  const { league_id: id } = findLeague('The Long Haul');
  session.world.leagues.get(id)!.league.settings.trade_deadline = 0;
  await dispatch(getLeague(id, true));
  expect(getIsShowLeagueTrade(getState(), id)).toBe(true);
  const renew = `mutation { continue_league(league_id: "${id}", type: 2, owner_ids: []) { name } }`;
  await session.askAs('ben', renew);
  await dispatch(getLeague(id, true));
  expect(getState().league.leagues).toContain(id);
  expect(getIsShowLeagueTrade(getState(), id)).toBe(false);
  expect(getIsAllowPickupPlayers(getState(), id)).toBe(false);
});
