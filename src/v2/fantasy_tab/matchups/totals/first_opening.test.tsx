/*
 * Watches the scores on a matchup from its first render until loading ends, and fails if a figure
 * showed up on the way that isn't the server's total. The store first gets the legs and the lines
 * of a single position, so the week is held only in part when `RosterMatchup` mounts. Each change
 * of the store then triggers a look at the screen, and what was seen is compared at the end.
 */
import { findLeague as findSandboxLeague } from '@sandbox/leagues/state';
import { screen, waitFor } from '@testing-library/react-native';
import { ApiClient } from '@/core/api';
import { appStore } from '@/core/store';
import { getLegPoints } from '@/rules/matchups';
import { formatPoints } from '@/rules/scoring';
import { getMatchupLegs, getMyRosterId, getRosterMatchup } from '@/state/league';
import { getWeeklyProjectionsByPositions, getWeeklyStatsByPositions } from '@/state/player';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { RosterMatchup } from '../roster_matchup';
import { canAddUpWeek } from './matchup_totals';

const session = liveSession();
const { dispatch, getState, subscribe } = appStore;

/** Each league in a week that no test before it has loaded. */
it.each([
  ['Sunday Supper Club', 0, ['/scores']],
  ['Hardwood Social', 0, []],
  ['Set and Forget', 1, ['/scores']],
  ['Harvest Sprint', 0, []],
])(
  'shows no total of %s that the server lacks, however its week comes in',
  async (name, ago, late) => {
    await session.control('play', { speed: 0 });
    const { league_id: leagueId, settings, sport, season, roster_positions } = findLeague(name);
    const [position] = roster_positions!;
    const week = settings.leg! - ago;
    // Holds back the named answers by 300 ms, so that the players' lines can arrive before the
    // games.
    for (const operation of late) await session.control('delay', { operation, ms: 300 });
    await dispatch(getMatchupLegs(leagueId, week));
    // A row elsewhere has asked for one position.
    const onePosition = [sport, season, week, 'regular', [position]] as const;
    await dispatch(getWeeklyStatsByPositions(...onePosition));
    await dispatch(getWeeklyProjectionsByPositions(...onePosition));
    // The user may be out of the playoffs.
    const legsOfWeek = getState().league.matchupsInLeagueMap[leagueId][week];
    const own = legsOfWeek[getMyRosterId(getState(), leagueId)!] ?? Object.values(legsOfWeek)[0];
    const { leg, opponentLeg } = getRosterMatchup(getState(), leagueId, week, own.roster_id);
    const [rosterId1, rosterId2] = [leg!.roster_id, opponentLeg!.roster_id];

    const { legs } = findSandboxLeague(session.world, leagueId);
    // This league's matchup spans two weeks, so its total takes both: legs of 80 and 95 points
    // make 175.
    const weeks = name === 'Harvest Sprint' ? [week - 1, week] : [week];
    const totals = [rosterId1, rosterId2].map((id) =>
      formatPoints(
        weeks
          .map((one) => getLegPoints(legs.get(one)!.get(id)))
          .reduce((sum, points) => sum + points),
      ),
    );
    // A dash stands for a team that hasn't played, or isn't known to have.
    const shown = new Set<string>();
    let isOver = false;
    const look = () => {
      // `unsubscribe` doesn't cancel timers already set, so a late one must find the flag and
      // leave.
      if (isOver) return;
      for (const [side, { props }] of screen.queryAllByTestId('team-score').entries())
        if (props.children !== '-') shown.add(`${side}: ${props.children}`);
    };
    // Subscribed before the render, to catch the first figures too. The timeout puts the look
    // after the current task, since the store may notify this listener before React has drawn the
    // change.
    const unsubscribe = subscribe(() => setTimeout(look));
    renderScreen(
      <RosterMatchup hideTooltips leagueId={leagueId} rosterId1={rosterId1} week={week} />,
    );
    await waitFor(() => expect(canAddUpWeek(getState(), leagueId, week)).toBe(true));
    await waitFor(() => expect(ApiClient.Client.isFetching()).toBe(0));
    // The other week of a final may come last.
    await waitFor(() => {
      look();
      expect(shown.size).toBeGreaterThan(0);
    });
    isOver = true;
    unsubscribe();
    const held = totals.map((total, side) => `${side}: ${total}`);
    // Everything seen must be among the final totals. If side 0 ends on 90.1 but showed 45 for a
    // moment, "0: 45" stays in the set and fails the test.
    expect(held).toEqual(expect.arrayContaining([...shown]));
  },
);
