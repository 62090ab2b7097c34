/*
 * Supplies the parameters with which a tour opens the matchup screens. Each sample loads a demo
 * league and takes the week from its settings, and the two modals also need the opponent, which
 * loadPairing finds.
 */
import type { Demo, TourSamples } from '@/navigation';
import { getMatchupLegs, getRosterMatchup } from '@/state/league';
import { getPlayByPlayParams } from './play_by_play/matchup_params';
import type { matchupScreens } from './screens';

/**
 * Returns a function, so a sample can fix the league and week now and load later.
 */
const ownMatchup =
  (leagueName?: string, weeksAhead = 0) =>
  async ({ loadLeague }: Demo) => {
    const { league, leagueId, rosterId } = await loadLeague(leagueName);
    // In leg 6, a `weeksAhead` of -1 gives week 5. A league without a leg counts as being in week
    // 1.
    return { leagueId, rosterId1: rosterId, week: (league.settings.leg ?? 1) + weeksAhead };
  };

async function loadPairing(demo: Demo) {
  const own = await ownMatchup()(demo);
  // Must be awaited before the state is read, as the opponent is looked up among these legs.
  await demo.dispatch(getMatchupLegs(own.leagueId, own.week));
  const { opponentLeg } = getRosterMatchup(demo.getState(), own.leagueId, own.week, own.rosterId1);
  // Without an opponent the team is paired with itself, so `rosterId2` is always set.
  return { ...own, rosterId2: opponentLeg?.roster_id ?? own.rosterId1 };
}

export const matchupSamples = {
  LeagueMatchupScreen: {
    live: ownMatchup(),
    past: ownMatchup('Finders Keepers', -1),
    ahead: ownMatchup(undefined, 1),
    playoffs: ownMatchup('Harvest Sprint'),
    bestBall: ownMatchup('Set and Forget'),
    basketball: ownMatchup('Hardwood Social'),
    lockIn: ownMatchup('Paint Job'),
  },
  MatchupOverviewModal: async (demo) => {
    const { leagueId, week, rosterId1, rosterId2 } = await loadPairing(demo);
    return { leagueId, week, rosterId1, rosterId2 };
  },
  PlayByPlayMatchupModal: async (demo) => {
    const pairing = await loadPairing(demo);
    return getPlayByPlayParams(demo.getState(), pairing);
  },
  select_week_with_schedule: async ({ loadLeague }) => {
    const { league, leagueId } = await loadLeague();
    const selected = league.settings.leg ?? 1;
    return { leagueId, sport: league.sport, type: 'matchup', selected, isAllowPlayoffWeeks: true };
  },
} satisfies TourSamples<typeof matchupScreens>;
