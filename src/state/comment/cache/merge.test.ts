import type { Comment, UnsentComment } from '../types';
import { type ChatCacheEntry, ChatEdit, createEntry } from './entry';
import { mergeDeletion, mergeMessage, mergeReaction, mergeUnsent } from './merge_message';
import { mergePage, type Page } from './merge_page';

const MINUTE = 60_000;

const message = (id: number, details?: Partial<Comment>): Comment => ({
  message_id: `${id}`,
  parent_id: '1',
  parent_type: 'league',
  text: `Text ${id}`,
  author_id: 'ada',
  author_display_name: 'ada',
  created: 0,
  ...details,
});

const UNSENT: UnsentComment = {
  client_id: 'mine',
  text: 'Hello',
  author_id: 'ada',
  author_display_name: 'ada',
  created: 0,
};

type Step = (edit: ChatEdit) => void;

/** `more` names the ends beyond which the server says there are further messages. */
const page =
  (ids: number[], more: string, facts?: Partial<Page>): Step =>
  (edit) =>
    mergePage(edit, {
      messages: ids.map((id) => message(id)),
      canPaginateOlder: more.includes('older'),
      canPaginateNewer: more.includes('newer'),
      ...facts,
    });

const before = (id: number) => ({ cursor: `${id}`, isPagination: true });
const after = (id: number) => ({ cursor: `${id}` });
const jump = (id: number) => ({ cursor: `${id}`, replaceCache: true });

const live =
  (id: number, details?: Partial<Comment>): Step =>
  (edit) =>
    mergeMessage(edit, message(id, details));

const unsent: Step = (edit) => mergeUnsent(edit, '1', UNSENT);

const play = (steps: Step[], start = createEntry()): ChatCacheEntry =>
  steps.reduce((entry, step) => {
    const edit = new ChatEdit(entry);
    step(edit);
    return edit.entry;
  }, start);

const BOTH = 'older newer';
const LATEST = page([90, 100, 110], 'older');
const MIDDLE = page([50, 60], BOTH, jump(50));

// biome-ignore format: a table
const CASES: [string, Step[], ids: string, more: string][] = [
  ['an older page joins the run', [LATEST, page([70, 80], 'newer', before(90))], '70 80 90 100 110', ''],
  ['what the server no longer has drops out', [LATEST, page([90, 110], 'older')], '90 110', 'older'],
  ['a latest page keeps what lies before it', [LATEST, page([110, 120], 'older')], '90 100 110 120', 'older'],
  ['a latest page beyond a gap replaces the run', [page([10, 20], 'newer', jump(1)), LATEST], '90 100 110', 'older'],
  ['a live message does not bridge that gap', [MIDDLE, live(90), LATEST], '90 100 110', 'older'],
  ['nor does one that follows a silence', [LATEST, live(200), page([200, 210], 'older')], '200 210', 'older'],
  ['a slow latest page does not reach across one', [page([200, 210], 'older'), page([100, 110], 'older', { newestIdWhenAsked: '' })], '200 210', 'older'],
  ['a chat whose messages were all deleted is empty', [page([10], ''), page([], '', { newestIdWhenAsked: '10' })], '', ''],
  ['but for one that overtook the empty page', [page([10], ''), live(20), page([], '', { newestIdWhenAsked: '10' })], '20', ''],
  ['a message that turns out to have arrived long ago is no longer unsent', [LATEST, unsent, live(20, { client_id: 'mine' })], '90 100 110', 'older'],
  ['a jump replaces the run', [LATEST, MIDDLE], '50 60', BOTH],
  ['the last newer page keeps what was read', [MIDDLE, page([70], 'older', after(60))], '50 60 70', 'older'],
  ['a page that ends at the cached end clears the flag', [MIDDLE, page([60], 'older', after(60))], '50 60', 'older'],
  ['so does an empty one', [LATEST, page([], 'newer', before(90))], '90 100 110', ''],
  ['an empty jump changes nothing', [MIDDLE, page([], 'older', jump(500))], '50 60', BOTH],
  ['the start stays known', [page([10], 'newer', jump(1)), page([10, 20], BOTH, after(10))], '10 20', 'newer'],
  ['a late page of the run before a jump is dropped', [LATEST, MIDDLE, page([80], BOTH, before(90))], '50 60', BOTH],
  ['a message that overtook the page stays', [LATEST, live(120), page([100], 'older', { newestIdWhenAsked: '110' })], '90 100 120', 'older'],
  ['an edit from before the run waits for its page', [LATEST, live(20)], '90 100 110', 'older'],
  ['an unsent message follows the newest, once', [LATEST, unsent, unsent], '90 100 110 111', 'older'],
  ['no page drops it', [LATEST, unsent, LATEST, MIDDLE], '50 60 111', BOTH],
  ['a page of later messages does not bury it', [MIDDLE, unsent, LATEST], '90 100 110 111', 'older'],
  ['nor does the first page', [unsent, LATEST], '90 100 110 111', 'older'],
  ['a live message leaves it in its place', [LATEST, unsent, live(120), page([110, 120], 'older')], '90 100 110 111 120', 'older'],
  ['it may be the first of its chat', [page([], ''), unsent], '2', ''],
  ['the sent copy takes its place for good', [LATEST, unsent, live(150, { client_id: 'mine' }), unsent], '90 100 110 150', 'older'],
];

it.each(CASES)('%s', (_name, steps, ids, more) => {
  const entry = play(steps);
  expect(entry.ids.join(' ')).toBe(ids);
  expect(Object.keys(entry.comments).sort()).toEqual([...entry.ids].sort());
  const ends = [entry.canPaginateOlder && 'older', entry.canPaginateNewer && 'newer'];
  expect(ends.filter(Boolean).join(' ')).toBe(more);
});

it('groups by author and five minutes, and again when a message comes between', () => {
  const at = (id: number, minutes: number, author = 'ada') =>
    live(id, { created: minutes * MINUTE, author_id: author });
  const openers = ({ ids, comments }: ChatCacheEntry) =>
    ids.filter((id) => comments[id].isFirstOfCommentGroup);

  const entry = play([at(10, 0), at(20, 4), at(30, 10), at(40, 11)]);
  expect(openers(entry)).toEqual(['10', '30']);
  const untouched = entry.comments[20];
  expect(openers(play([at(35, 10, 'ben')], entry))).toEqual(['10', '30', '35', '40']);
  expect(entry.comments[20]).toBe(untouched);

  // The platform's sign stands above a member's trade offer, and not his name.
  const offer = live(45, {
    author_id: 'ada',
    attachment: { type: 'trade_dm' },
    created: 11 * MINUTE,
  });
  expect(openers(play([at(40, 11), offer, at(50, 11)]))).toEqual(['40', '45', '50']);
});

it("counts reactions, never below 0, and keeps one's own through an edit", () => {
  const react =
    (reactorId: string, step: 1 | -1, reaction: 'fire' | 'like' = 'fire'): Step =>
    (edit) => {
      const names = { message_id: '90', parent_id: '1', reactor_display_name: reactorId };
      mergeReaction(
        edit,
        { ...names, reaction, reactor_id: reactorId, currentUserId: 'ada' },
        step,
      );
    };
  const own = [{ reaction: 'fire', reactor_id: 'ada' }];

  const entry = play([LATEST, react('ada', 1), react('ben', 1), react('ben', -1, 'like')]);
  expect(entry.comments[90]).toMatchObject({
    reactions: { fire: 2, like: 0 },
    user_reactions: own,
  });
  expect(play([live(90, { edited: true })], entry).comments[90].user_reactions).toEqual(own);
  expect(play([react('ada', -1)], entry).comments[90].user_reactions).toEqual([]);
});

it('keeps the place of a deleted message', () => {
  const entry = play([LATEST, (edit) => mergeDeletion(edit, message(100, { text: null }))]);
  expect(entry.ids.map((id) => entry.comments[id].text)).toEqual([
    'Text 90',
    '[Deleted]',
    'Text 110',
  ]);
});
