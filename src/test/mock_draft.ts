import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import * as drafts from '@/state/draft';
import type { liveSession } from './live_session';

const { dispatch, getState } = appStore;
const SPORT = 'nfl';

/** The ids of the best players. */
export async function findBestPlayers() {
  const { stats = [] } = await dispatch(
    drafts.getSeasonStats('proj', SPORT, 'regular', '2026', 'adp_std', ['RB', 'WR']),
  );
  return stats.map(({ player_id }) => player_id);
}

/** Mock drafts of two rounds, with ada in slot 1 and ben in slot 2. */
export function mockDrafts(live: ReturnType<typeof liveSession>) {
  /** Resolves to the reason of a refusal. */
  const asBen = async (id: string, name: string, args = '', selection = '{ draft_id }') => {
    const call = `${name}(sport: "${SPORT}", draft_id: "${id}" ${args}) ${selection}`;
    return (await live.askAs('ben', `mutation { ${call} }`)).errors?.[0].message;
  };

  return {
    asBen,
    benPicks: (id: string, pickNo: number, player: string) =>
      asBen(id, 'draft_pick_player', `pick_no: ${pickNo} player_id: "${player}"`),

    /** `enter` runs before anybody has a slot. */
    async openMock(
      details: Partial<drafts.NewDraft> = {},
      enter: (id: string) => Promise<unknown> = (id) => dispatch(drafts.getDraft(SPORT, id, true)),
    ) {
      const { draft } = await dispatch(
        drafts.newDraft({
          sport: SPORT,
          type: 'snake',
          teams: 2,
          rounds: 2,
          seasonType: 'regular',
          season: '2026',
          ...details,
        }),
      );
      const id = draft!.draft_id;
      await enter(id);
      await dispatch(drafts.claimDraftSlot(SPORT, id, 1));
      await asBen(id, 'join_draft');
      await asBen(id, 'claim_draft_slot', 'slot: 2');
      return id;
    },
  };
}

/** Waits until ben is known to sit in his slot. */
export const waitForBen = (id: string) =>
  waitFor(() => expect(drafts.getDraftSlots(getState(), id)[1].userDisplayName).toBe('ben'));
