/*
 * Holds the state of conversations: a list of ids in order, and the records by id, which can stay
 * after an id has left the list. Answers, socket events and read receipts all end here, and
 * several of them may tell of the same thing, so the cases are written to bear repeats and late
 * arrivals. A case returns just the parts that change, or undefined to leave the state alone.
 * `keepEqual` holds on to the old object when the new one says the same.
 */
import { type Change, createReducer } from '@/core/store';
import type { Comment } from '@/state/comment';
import type { TypeData } from '@/state/request';
import { isLessThan, laterId } from '@/utils/ids';
import { type ById, indexBy, keepEqual, withEntry } from '@/utils/records';
import { getServerTime } from '@/utils/server_time';
import type { Dm, DmState } from './types';

export const initialState: DmState = { dms: [], dmsMap: {}, members: {}, membersMap: {} };

/**
 * The given record takes the place of the old one as a whole, so a caller with only a few new
 * fields has to spread the old record first.
 */
const withDm = (dmsMap: ById<Dm>, dm: Dm) =>
  withEntry(dmsMap, dm.dm_id, keepEqual(dmsMap[dm.dm_id], dm));

/**
 * An id that is already listed changes nothing, so an answer and a socket event for the same group
 * add it once. With ['4', '9'], '9' leaves the list as it is and '12' gives ['12', '4', '9'].
 */
const putFirst = ({ dms, dmsMap }: DmState, { dm }: { dm?: Dm }) =>
  dm && !dms.includes(dm.dm_id)
    ? { dms: [dm.dm_id, ...dms], dmsMap: withDm(dmsMap, dm) }
    : undefined;

/**
 * Accepted requests can be of other kinds too; a `dm_id` marks those that brought a conversation.
 */
const takeAccepted = (state: DmState, { typeData }: { typeData?: TypeData }) =>
  typeData && 'dm_id' in typeData ? putFirst(state, { dm: typeData }) : undefined;

/**
 * Touches only a record that is already held, and never the list: a hidden conversation keeps its
 * place, and `getDms` filters it out by `hidden_at`.
 */
const replace: Change<DmState, 'dm/HIDE_DM_COMPLETED'> = ({ dmsMap }, { dm }) =>
  dmsMap[dm.dm_id] && { dmsMap: withDm(dmsMap, dm) };

const quote = ({ text, text_map, attachment }: Comment) => ({
  last_message_text: text,
  last_message_text_map: text_map,
  last_message_attachment: attachment,
});

type ReadMarks = readonly { parentType: string; parentId: string; messageId: string }[];

const moveMarksForward = ({ dmsMap }: DmState, marks: ReadMarks) => ({
  dmsMap: marks.reduce((map, { parentType, parentId, messageId }) => {
    const dm = map[parentId];
    // A mark only moves forward, whatever order the receipts come in. From '5', the marks '8' and
    // '6' end at '8', since '8' is not less than '6'. Other kinds of parent and unknown
    // conversations leave the map as it is.
    const isForward = parentType === 'dm' && dm && isLessThan(dm.last_read_id, messageId);
    return isForward ? withDm(map, { ...dm, last_read_id: messageId }) : map;
  }, dmsMap),
});

export const reducer = createReducer(initialState, {
  'dm/GET_MY_DMS_COMPLETED': (state, { dms, isFetchUnreadOnly }) => {
    // This answer holds only part of the conversations; stored as the list, it would drop those
    // already read.
    if (isFetchUnreadOnly) return undefined;
    // The ids replace the list, but the records are merged, so conversations outside the list keep
    // theirs.
    const fetched = indexBy(dms, (dm) => dm.dm_id);
    const ids = dms.map((dm) => dm.dm_id);
    return {
      dms: keepEqual(state.dms, ids),
      dmsMap: keepEqual(state.dmsMap, { ...state.dmsMap, ...fetched }),
    };
  },
  'dm/CREATE_DM_COMPLETED': putFirst,
  'dm/DM_JOINED_RECEIVED': putFirst,
  'request/ACCEPT_REQUEST_COMPLETED': takeAccepted,
  'request/REQUEST_ACCEPTED_RECEIVED': takeAccepted,
  'dm/HIDE_DM_COMPLETED': replace,
  'dm/CHANGE_DM_TITLE_COMPLETED': replace,
  'dm/DM_UPDATED_RECEIVED': replace,
  'dm/LEAVE_DM_COMPLETED': ({ dms }, { dm }) => ({ dms: dms.filter((id) => id !== dm.dm_id) }),
  'inbox/GET_INBOX_PARENT_DATA_COMPLETED': ({ dmsMap }, { data }) =>
    data && 'dm_id' in data ? { dmsMap: withDm(dmsMap, data) } : undefined,

  'dm/NEW_MESSAGE_RECEIVED_IN_DM_CHANNEL': ({ dmsMap }, { message, isSelfMessage }) => {
    const dm = dmsMap[message.parent_id];
    // An answer may have told of it already, and of what has been read since.
    if (!dm || !isLessThan(dm.last_message_id, message.message_id)) return undefined;
    // The place in the list stays the same. For a message '21' from somebody else, a mark at '20'
    // stays behind and the conversation is unread; for the user's own message the mark becomes
    // '21' too.
    return {
      dmsMap: withDm(dmsMap, {
        ...dm,
        last_author_id: message.author_id,
        last_author_display_name: message.author_display_name,
        last_author_real_name: message.author_real_name,
        last_author_avatar: message.author_avatar,
        last_message_id: message.message_id,
        ...quote(message),
        last_message_time: getServerTime(),
        last_read_id: isSelfMessage ? message.message_id : dm.last_read_id,
      }),
    };
  },
  /** The list must not go on quoting its old text. */
  'comment/UPDATED_COMMENT_RECEIVED': ({ dmsMap }, { parentId, message }) => {
    const dm = dmsMap[parentId];
    // Only the last message is quoted, so an edit of an earlier one changes nothing here.
    if (!dm || dm.last_message_id !== message.message_id) return undefined;
    return { dmsMap: withDm(dmsMap, { ...dm, ...quote(message) }) };
  },

  'dm/CLEAR_UNREAD_DMS_COMPLETED': ({ dms, dmsMap }) => {
    // Ids without a record are skipped, and `laterId` keeps a mark that is already ahead of the
    // last message.
    const read = dms
      .flatMap((id) => dmsMap[id] ?? [])
      .map((dm): Dm => ({ ...dm, last_read_id: laterId(dm.last_read_id, dm.last_message_id) }));
    const records = indexBy(read, (dm) => dm.dm_id);
    return { dms: read.map((dm) => dm.dm_id), dmsMap: keepEqual(dmsMap, records) };
  },
  'readReceipt/SEND_READ_RECEIPT': (state, mark) => moveMarksForward(state, [mark]),
  'readReceipt/UPDATE_CLIENT_READ_RECEIPT': (state, { receipts }) =>
    moveMarksForward(state, receipts),
  'readReceipt/RECEIPT_RECEIVED': (state, { receipts }) =>
    moveMarksForward(
      state,
      receipts.map(({ type, dm_id, last_read_id }) => ({
        parentType: type,
        parentId: dm_id ?? '',
        messageId: last_read_id,
      })),
    ),

  'dm/GET_DM_MEMBERS_COMPLETED': ({ membersMap }, { dmId, members }) => {
    const fetched = indexBy(members, (member) => member.user_id);
    return { membersMap: withEntry(membersMap, dmId, keepEqual(membersMap[dmId], fetched)) };
  },
  'dm/GET_MULTIPLE_DM_MEMBERS_COMPLETED': (state, { members }) => ({
    members: keepEqual(state.members, { ...state.members, ...members }),
  }),
});
