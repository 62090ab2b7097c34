/*
 * Supplies the sample props with which the waiver screens can be shown in a demo. Each sample
 * loads a named league first and then picks its data from the store, so the ids and players belong
 * to that league. The type check at the end ties the samples to the declared screens.
 */
import type { Demo, TourSamples } from '@/navigation';
import { getLeagueMembers, getLeagueOwnedPlayers } from '@/state/league';
import { loadPlayerDatabase } from '@/state/player';
import { getOwnClaims } from './own_team';
import type { waiverScreens } from './screens';

const BIDDING = 'The Long Haul';
const ROLLING = 'Third Floor Rivals';

/**
 * Returns a loader and does no work until that loader is called with the demo.
 */
const freePlayer =
  (leagueName: string, position: string, playerStatus: string) =>
  async ({ loadLeague, dispatch, getState }: Demo) => {
    const { leagueId, league } = await loadLeague(leagueName);
    const { sport } = league;
    await dispatch(loadPlayerDatabase(sport));
    const owners = getLeagueOwnedPlayers(getState(), leagueId);
    // Takes the first player of the position who has a team and no owner in this league. The
    // assertion relies on the demo data having one.
    const playerData = Object.values(getState().player.playerInfoMap[sport]).find(
      (player) => player.position === position && player.team && !owners[player.player_id],
    )!;
    return { leagueId, sport, playerData, playerStatus };
  };

async function loadClaim({ loadLeague, getState }: Demo) {
  const { leagueId } = await loadLeague(BIDDING);
  return getOwnClaims(getState(), leagueId)[0];
}

export const waiverSamples = {
  league_add_player: {
    bid: freePlayer(BIDDING, 'WR', 'waiver'),
    limit: freePlayer(ROLLING, 'QB', 'waiver'),
    basketball: freePlayer('Hardwood Social', 'PG', 'free_agent'),
    swap: freePlayer('Back Porch Rift', 'JUN', 'free_agent'),
    swapClaim: freePlayer('Back Porch Rift', 'TOP', 'waiver'),
  },
  EditFaabModal: async (demo) => ({ transaction: await loadClaim(demo) }),
  league_waiver_claims: async (demo) => {
    const { league_id: leagueId, adds, player_map } = await loadClaim(demo);
    const player = player_map![Object.keys(adds!)[0]];
    const users = getLeagueMembers(demo.getState(), leagueId);
    // The index picks the user and the outcome: 0 is the completed claim, and any other index is a
    // failed one.
    const claim = (index: number, bid: number, notes?: string) => ({
      status: index ? 'failed' : 'complete',
      user: users[index],
      adds: [{ ...player, sport: 'nfl', position: player.position! }],
      settings: { waiver_bid: bid },
      metadata: { notes },
    });
    // Against the winning bid of 12 these show three kinds of loss: a higher bid without a note, a
    // higher bid with one, and a lower bid.
    const failed = [claim(1, 15), claim(2, 15, 'There is only $4 left to bid.'), claim(3, 9)];
    return { complete: claim(0, 12), failed, rosterId: '1' };
  },
} satisfies TourSamples<typeof waiverScreens>;
