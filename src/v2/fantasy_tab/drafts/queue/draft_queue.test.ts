import { DraftQueue } from './draft_queue';

/** A server that answers when it is told to. */
function slowServer(stored: string[] = []) {
  const waiting: (() => void)[] = [];
  const state = { stored: stored as readonly string[], refuses: false };
  const later = <Answer>(answer: () => Answer) =>
    new Promise<Answer>((resolve) => waiting.push(() => resolve(answer())));
  const server = {
    load: () => later(() => (state.refuses ? undefined : state.stored)),
    save: (ids: readonly string[]) =>
      later(() => {
        if (state.refuses) return undefined;
        state.stored = ids;
        return ids;
      }),
  };
  const answer = async (most = Number.POSITIVE_INFINITY) => {
    for (let count = 0; count < most && waiting.length > 0; count += 1) {
      waiting.shift()!();
      await new Promise(setImmediate);
    }
  };
  return { server, state, answer };
}

it('loses no quick press, also before the list has come', async () => {
  const { server, state, answer } = slowServer(['old']);
  const queue = new DraftQueue(server);
  const saved = ['a', 'b', 'c', 'd', 'e'].map((id) => queue.change('add', id));
  expect(queue.ids).toEqual(['a', 'b', 'c', 'd', 'e']);
  await answer();
  expect(await Promise.all(saved)).toEqual([true, true, true, true, true]);
  expect([queue.ids, state.stored]).toEqual(Array(2).fill(['old', 'a', 'b', 'c', 'd', 'e']));
});

it('never saves over a list that it could not load', async () => {
  const { server, state, answer } = slowServer(['old']);
  state.refuses = true;
  const queue = new DraftQueue(server);
  const saved = queue.change('add', 'a');
  await answer();
  expect([await saved, queue.ids, state.stored]).toEqual([false, [], ['old']]);
});

it('takes back what is refused, but not what is added meanwhile', async () => {
  const { server, state, answer } = slowServer(['old']);
  const queue = new DraftQueue(server);
  queue.load();
  await answer();
  state.refuses = true;
  const refused = queue.change('add', 'a');
  await answer(1);
  state.refuses = false;
  const added = queue.change('add', 'b');
  await answer();
  expect(await Promise.all([refused, added])).toEqual([false, true]);
  expect([queue.ids, state.stored]).toEqual(Array(2).fill(['old', 'b']));
});

it('knows the echo of its own lists, and takes those of other devices', async () => {
  const { server, answer } = slowServer();
  const queue = new DraftQueue(server);
  queue.change('add', 'a');
  queue.change('add', 'b');
  await answer();
  queue.change('remove', 'a');
  await answer();
  queue.take(['a', 'b']);
  queue.take(['stored before its own']);
  queue.take(['b']);
  expect(queue.ids).toEqual(['b']);
  queue.take(['x']);
  expect(queue.ids).toEqual(['x']);

  // Stored after its own, whose answer is late.
  queue.change('add', 'c');
  queue.take(['x', 'c']);
  queue.take(['y']);
  await answer();
  expect(queue.ids).toEqual(['y']);
});

it('sends the newest list at once when somebody leaves', async () => {
  const { server, state, answer } = slowServer();
  const save = jest.spyOn(server, 'save');
  const queue = new DraftQueue(server);
  queue.load();
  await answer();
  const saved = ['a', 'b', 'c'].map((id) => queue.change('add', id));
  await new Promise(setImmediate);
  queue.sendAtOnce();
  expect(save.mock.calls).toEqual([[['a']], [['a', 'b', 'c']]]);
  await answer();
  expect(await Promise.all(saved)).toEqual([true, true, true]);
  expect([queue.ids, state.stored]).toEqual(Array(2).fill(['a', 'b', 'c']));
  expect(save).toHaveBeenCalledTimes(2);
});
