import type { Failure } from '@/core/api';
import type { Operation, RootState } from '@/core/store';
import {
  addAndDropPlayers,
  assignRosterDraftPick,
  getLeagueDraftPicks,
  reloadTeams,
} from '@/state/league';
import type { Transfer } from './flows';
import { getLabel } from './holdings';

/** Player → the roster at that end of his transfer. */
const mapTo = (transfers: readonly Transfer[], end: 'from' | 'to') =>
  Object.fromEntries(
    transfers.flatMap(({ chosen, [end]: team }) =>
      team ? chosen.map((playerId) => [playerId, team.rosterId]) : [],
    ),
  );

/** All players go in one transaction, or none does. */
export const sendPlayers =
  (
    leagueId: string,
    week: number,
    transfers: readonly Transfer[],
  ): Operation<Promise<Partial<Failure>>> =>
  async (dispatch) => {
    const [adds, drops] = [mapTo(transfers, 'to'), mapTo(transfers, 'from')];
    const sent = await dispatch(addAndDropPlayers(leagueId, 'commissioner', adds, drops, week));
    if (!sent.errors) dispatch(reloadTeams(leagueId, week));
    // The reason may be a move that this device has not heard of.
    else if (!sent.isLost) await dispatch(reloadTeams(leagueId, week));
    return sent;
  };

/** Each pick goes by itself, so some may have moved although another was refused. */
export const sendPicks =
  (leagueId: string, picks: readonly string[]): Operation<Promise<Partial<Failure>>> =>
  async (dispatch) => {
    const answers = await Promise.all(
      picks.map((pick) => dispatch(assignRosterDraftPick(leagueId, pick))),
    );
    await dispatch(getLeagueDraftPicks(leagueId));
    return { errors: answers.find(({ errors }) => errors)?.errors };
  };

export function getSuccessText(state: RootState, leagueId: string, transfer: Transfer): string {
  if (transfer.from && transfer.to) return 'Done!';
  const name = getLabel(state, leagueId, transfer, transfer.chosen[0]);
  return `${name} ${transfer.to ? 'added' : 'dropped'}!`;
}
