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
  const answerAll = async () => {
    while (waiting.length > 0) {
      waiting.shift()!();
      await new Promise(process.nextTick);
    }
  };
  return { server, state, answerAll };
}

it('loses no quick press, also before the list has come', async () => {
  const { server, state, answerAll } = slowServer(['old']);
  const queue = new DraftQueue(server);
  const saved = ['a', 'b', 'c', 'd', 'e'].map((id) => queue.change('add', id));
  expect(queue.ids).toEqual(['a', 'b', 'c', 'd', 'e']);
  await answerAll();
  expect(await Promise.all(saved)).toEqual([true, true, true, true, true]);
  expect([queue.ids, state.stored]).toEqual(Array(2).fill(['old', 'a', 'b', 'c', 'd', 'e']));
});

it('never saves over a list that it could not load', async () => {
  const { server, state, answerAll } = slowServer(['old']);
  state.refuses = true;
  const queue = new DraftQueue(server);
  const saved = queue.change('add', 'a');
  await answerAll();
  expect([await saved, queue.ids, state.stored]).toEqual([false, [], ['old']]);
});

it('knows the echo of its own lists, and takes those of other devices', async () => {
  const { server, answerAll } = slowServer();
  const queue = new DraftQueue(server);
  queue.change('add', 'a');
  queue.change('add', 'b');
  await answerAll();
  queue.change('remove', 'a');
  await answerAll();
  queue.take(['a', 'b']);
  expect(queue.ids).toEqual(['b']);
  queue.take(['x']);
  expect(queue.ids).toEqual(['x']);
});
