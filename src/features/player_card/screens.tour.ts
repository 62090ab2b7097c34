import type { Demo, TourSamples } from '@/navigation';
import { getLeagueOwnedPlayers } from '@/state/league';
import {
  setHasSeenPlayerCardInterestTooltip,
  setHasSeenPlayerCardTradeBlockTooltip,
} from '@/state/native_popup';
import { loadPlayerDatabase } from '@/state/player';
import type { playerCardScreens } from './screens';

const playerOf =
  (team: 'own' | 'rival' | 'none', position: string, leagueName?: string) =>
  async ({ loadLeague, dispatch, getState }: Demo) => {
    const { leagueId, league, rosterId } = await loadLeague(leagueName);
    const { sport } = league;
    await dispatch(loadPlayerDatabase(sport));
    // A hint that is still fading in would count as too faint to read.
    dispatch(setHasSeenPlayerCardInterestTooltip());
    dispatch(setHasSeenPlayerCardTradeBlockTooltip());
    const owners = getLeagueOwnedPlayers(getState(), leagueId);
    const whose = (id: string) =>
      owners[id] ? (owners[id].roster_id === rosterId ? 'own' : 'rival') : 'none';
    const { player_id: playerId } = Object.values(getState().player.playerInfoMap[sport]).find(
      (player) => player.position === position && whose(player.player_id) === team,
    )!;
    return { playerId, sport, leagueId };
  };

export const playerCardSamples = {
  player: {
    own: playerOf('own', 'RB'),
    defense: playerOf('none', 'DEF'),
    basketball: playerOf('rival', 'PG', 'Hardwood Social'),
    outside: async (demo) => ({ ...(await playerOf('rival', 'WR')(demo)), leagueId: undefined }),
  },
} satisfies TourSamples<typeof playerCardScreens>;
