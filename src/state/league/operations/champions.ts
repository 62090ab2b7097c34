import { serverOperation } from '@/core/store';
import { banChampionRequest, pickChampionRequest } from '../requests/matchups';
import { reloadTeams } from './reloads';

const chooseChampion =
  (name: 'PICK_CHAMPION' | 'BAN_CHAMPION', request: typeof pickChampionRequest) =>
  (
    leagueId: string,
    round: number,
    leg: number,
    rosterId: number,
    position: string,
    heroId: string,
  ) =>
    serverOperation({
      request: () =>
        request({
          league_id: leagueId,
          round,
          leg,
          roster_id: rosterId,
          position,
          hero_id: heroId,
        }),
      completed: (matchupLeg = {}) => ({
        type: `league/${name}_COMPLETED`,
        matchupLeg,
        leg,
        rosterId,
        round,
        leagueId,
      }),
      failed: { type: `league/${name}_ERROR` },
      reload: reloadTeams(leagueId, round),
    });

/** The champion that a roster expects its own player of a position to play. */
export const pickChampion = chooseChampion('PICK_CHAMPION', pickChampionRequest);

/** The champion that is to cost the opponent's player of a position points. */
export const banChampion = chooseChampion('BAN_CHAMPION', banChampionRequest);
