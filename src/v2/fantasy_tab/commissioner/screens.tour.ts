import type { Demo, TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import { getTeamOwner } from '@/state/league';
import type { commissionerScreens } from './screens';

const BASKETBALL = 'Hardwood Social';

const othersTeam =
  (name?: string) =>
  async ({ loadLeague }: Demo) => {
    const { leagueId, rosterId } = await loadLeague(name);
    return { leagueId, rosterId: rosterId === 1 ? 2 : 1 };
  };

export const commissionerSamples = {
  EditLeagueRostersScreen: inLeague(),
  EditLeagueMatchupsScreen: inLeague(),
  EditLeagueLineupsScreen: inLeague(),
  EditTeamLineupScreen: { football: othersTeam(), basketball: othersTeam(BASKETBALL) },
  EditNbaLeagueSelectedGameRosterScreen: inLeague(BASKETBALL),
  EditNbaLeagueSelectedGamePlayerScreen: othersTeam(BASKETBALL),
  EditNbaLeagueSelectedGamePickScreen: async (demo) => {
    const team = await othersTeam(BASKETBALL)(demo);
    const roster = demo.getState().league.rostersInLeagueMap[team.leagueId][team.rosterId];
    const [playerId] = roster.starters!;
    return { ...team, playerId, player: roster.player_map![playerId] };
  },
  commissioner_edit_roster: async (demo) => {
    const { leagueId, rosterId } = await othersTeam('Finders Keepers')(demo);
    const { leaguesMap, rostersInLeagueMap } = demo.getState().league;
    return {
      leagueId,
      week: leaguesMap[leagueId].settings.leg || 1,
      roster: rostersInLeagueMap[leagueId][rosterId],
      rosterUser: getTeamOwner(demo.getState(), leagueId, rosterId),
    };
  },
} satisfies TourSamples<typeof commissionerScreens>;
