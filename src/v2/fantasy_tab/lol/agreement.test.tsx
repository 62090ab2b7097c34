import { championGamesOf } from '@sandbox/leagues/champions';
import { scoreLeg } from '@sandbox/leagues/scoring';
import { seedLolLeagues } from '@sandbox/leagues/seeds';
import type { LeagueState, MatchupLeg } from '@sandbox/leagues/types';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { useScoreListener } from '@/features/scores/live/use_score_listener';
import { formatPoints } from '@/rules/scoring';
import { getLeague, getUsersAndRostersInLeague, getWeeklyAdjustedScores } from '@/state/league';
import { loadPlayerDatabase } from '@/state/player';
import { getLolSide } from '@/state/score';
import { liveSession } from '@/test/live_session';
import { wrapper } from '@/test/wrapper';
import { sumBy } from '@/utils/numbers';
import { useLeagueWeek } from '../matchups/weeks/use_league_week';

const session = liveSession();
const { dispatch, getState } = appStore;

const findState = (name: string) =>
  [...session.world.leagues.values()].find(({ league }) => league.name === name)!;

/** Loads a week and gives the teams' points: those of the app, and those of the server. */
async function openWeek(state: LeagueState, week: number) {
  const { league_id: leagueId } = state.league;
  const legs = [...state.legs.get(week)!.values()];
  await dispatch(getLeague(leagueId, true));
  await dispatch(getUsersAndRostersInLeague(leagueId));
  await dispatch(loadPlayerDatabase(state.league.sport));
  const { result } = renderHook(() => useLeagueWeek(leagueId, week), { wrapper });
  await waitFor(() => expect(result.current.status).toBe('ready'));
  const sideOf = ({ roster_id }: MatchupLeg) => getLolSide(getState(), leagueId, week, roster_id);
  return {
    legs,
    sideOf,
    async reload() {
      await dispatch(getLeague(leagueId, true));
      act(() => result.current.reload());
    },
    readApp: () => legs.map((leg) => formatPoints(sideOf(leg).adjustedPoints)),
    readServer: () => legs.map(({ points }) => formatPoints(points)),
  };
}

it('gives every team the server’s points, while a match runs and after it', async () => {
  seedLolLeagues(session.world);
  // Between the app's look and the server's no match may go on.
  await session.control('play', { speed: 0 });
  const substitutes: object[] = [];
  for (const name of ['Back Porch Rift', 'Best of Three', 'Semifinal Week']) {
    const state = findState(name);
    for (const week of [state.league.settings.leg, state.league.settings.leg - 1]) {
      const { legs, sideOf, readApp, readServer } = await openWeek(state, week);
      expect([name, week, readApp()]).toEqual([name, week, readServer()]);
      const cards = legs.flatMap((leg) => Object.values(sideOf(leg).cards));
      const isPresent = week === state.league.settings.leg;
      expect(cards.some(({ liveMatchId }) => liveMatchId)).toBe(isPresent);
      substitutes.push(...cards.flatMap(({ substitute }) => substitute ?? []));
    }
  }
  expect(substitutes).not.toEqual([]);
});

it('follows running matches, and those that begin while somebody looks on', async () => {
  seedLolLeagues(session.world);
  const state = findState('Back Porch Rift');
  renderHook(() => useScoreListener('lcs', { dispatchToStore: true }), { wrapper });
  const { readApp, readServer } = await openWeek(state, state.league.settings.leg);
  for (const minutes of [8, 60, 60]) {
    const before = readServer();
    await act(() => session.control('clock', { minutes }));
    expect(readServer()).not.toEqual(before);
    await waitFor(() => expect([minutes, readApp()]).toEqual([minutes, readServer()]));
  }
});

type Change = (state: LeagueState, legs: MatchupLeg[]) => void;

/** Every team picks, or bans, what has been played. */
const chooseWell =
  (...choices: ('picks' | 'bans')[]): Change =>
  (state, legs) => {
    for (const leg of legs) {
      const opponent = legs.find((one) => one !== leg && one.matchup_id === leg.matchup_id)!;
      for (const [index, position] of state.league.roster_positions.entries()) {
        const [game] = championGamesOf(session.world, state, leg)(leg.starters[index]);
        if (choices.includes('picks')) leg.picks = { ...leg.picks, [position]: game.heroId };
        if (choices.includes('bans')) opponent.bans = { ...opponent.bans, [position]: game.heroId };
      }
    }
  };

const setRules =
  (settings: object, scoring: object = {}): Change =>
  ({ league }) => {
    Object.assign(league.settings, settings);
    Object.assign(league.scoring_settings, scoring);
  };

const CASES: [name: string, change: Change][] = [
  ['right picks', chooseWell('picks')],
  ['right bans', chooseWell('bans')],
  ['picks that are banned', chooseWell('picks', 'bans')],
  ['points below zero', setRules({}, { kill: -9, assist: -9 })],
  ['no champions for those who chose none', setRules({ disable_auto_picks: 1 })],
  ['no Fast Five', setRules({ disable_fast_five: 1 })],
  [
    'players who wait for next week',
    (_state, legs) => {
      const all = legs.flatMap(({ starters }) => starters);
      for (const leg of legs) leg.players = all;
    },
  ],
  ['the best two games', setRules({ match_balance_type: 1 })],
];

it('agrees with the server under every rule, down to a player’s games', async () => {
  seedLolLeagues(session.world);
  for (const name of ['Back Porch Rift', 'Best of Three']) {
    const state = findState(name);
    const week = state.league.settings.leg - 1;
    const { legs, reload, sideOf, readApp, readServer } = await openWeek(state, week);
    const { settings, scoring_settings } = state.league;
    for (const [label, change] of CASES) {
      Object.assign(state.league, structuredClone({ settings, scoring_settings }));
      change(state, legs);
      for (const leg of legs) scoreLeg(session.world, state, leg);
      await reload();
      await waitFor(() => expect([label, readApp()]).toEqual([label, readServer()]));
    }

    const [leg] = legs;
    const { adjustedPoints, cards } = sideOf(leg);
    const lines = Object.values(cards).flatMap(({ player }) =>
      getWeeklyAdjustedScores(getState(), {
        leagueId: state.league.league_id,
        week,
        playerId: player!.player_id,
        rosterId: leg.roster_id,
      }),
    );
    expect(sumBy(lines, ({ stats }) => stats.adjustedPts)).toBeCloseTo(adjustedPoints);
  }
});
