/*
 * Keeps the reaction picker and the list of a reaction's members in one state. A list that arrives
 * closes the picker, and hiding the list clears both. Starting a request has no case here, so the
 * former list isn't touched until the answer comes.
 */
import type { ReactionType } from '@/constants/reaction_types';
import { createReducer } from '@/core/store';
import type { Reaction } from '../comment/types';

export type ReactionMember = Pick<
  Reaction,
  'reactor_id' | 'reactor_display_name' | 'reactor_avatar'
>;

export interface ReactionPicker {
  position: number;
  options: object | undefined;
  commentId: string;
  parentId: string;
}

/**
 * `members` is null when the server gave no list, and empty once the list has been hidden.
 */
interface ReactionMembers {
  members: readonly ReactionMember[] | null;
  reaction: ReactionType;
  messageId: string;
}

/**
 * Everything but `open` may be missing, as neither a picker nor a list need be there.
 */
export interface ReactionsState extends Partial<ReactionPicker & ReactionMembers> {
  open: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    reactions: ReactionsState;
  }
  interface ActionPayloads {
    'reactions/OPEN': ReactionPicker;
    'reactions/CLOSE': object;
    'reactions/GET_MESSAGE_REACTION_MEMBERS': object;
    'reactions/GET_MESSAGE_REACTION_MEMBERS_COMPLETED': ReactionMembers;
    'reactions/HIDE_MESSAGE_REACTION_MEMBERS': object;
  }
}

/**
 * The fields are named with undefined on purpose: laid over an older state, they erase its values,
 * which leaving them out would not do.
 */
const NO_PICKER = {
  open: false,
  position: undefined,
  options: undefined,
  commentId: undefined,
  parentId: undefined,
};

const initialState: ReactionsState = { open: false };

export const reducer = createReducer(initialState, {
  'reactions/OPEN': (_, { position, options, commentId, parentId }) => ({
    open: true,
    position,
    options,
    commentId,
    parentId,
  }),
  'reactions/CLOSE': () => ({ open: false }),
  'reactions/GET_MESSAGE_REACTION_MEMBERS_COMPLETED': (_, { members, reaction, messageId }) => ({
    ...NO_PICKER,
    members,
    reaction,
    messageId,
  }),
  'reactions/HIDE_MESSAGE_REACTION_MEMBERS': () => ({
    ...NO_PICKER,
    members: [],
    reaction: undefined,
    messageId: undefined,
  }),
});
