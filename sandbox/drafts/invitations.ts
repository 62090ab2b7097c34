import { refuseIf } from '../domain';
import type { InviteKind } from '../invites/kinds';
import { joinDraft } from './seats';
import { findDraft } from './state';

export const draftLink: InviteKind = {
  describe(world, draftId, creator) {
    const { draft, userIds } = findDraft(world, draftId);
    refuseIf(!userIds.has(creator.user_id) && 'Join the draft first.', 'forbidden');
    refuseIf(draft.league_id && 'Invite people to the league, and they are in its draft.');
    const { teams, rounds, pick_timer } = draft.settings;
    return {
      draft_id: draftId,
      sport: draft.sport,
      description: draft.metadata.name || `${teams}-team ${draft.type} draft`,
      teams,
      rounds,
      pick_timer,
      creator_display_name: creator.display_name,
      creator_avatar: creator.avatar,
    };
  },
  hasJoined: (world, draftId, person) => findDraft(world, draftId).userIds.has(person.user_id),
  join(world, draftId, person) {
    const state = findDraft(world, draftId);
    // The mock draft may have become a league's since the link was made.
    refuseIf(state.draft.league_id && 'You are not a member of this league.', 'forbidden');
    joinDraft({ world, state, person });
  },
};
