/*
 * Runs the made-up company at a very fast pace and checks that topics and messages grow without an
 * error being logged.
 */
import { chatOf } from '../chat/state';
import { createTestWorld } from '../fixtures/world';

/**
 * One act every 2 milliseconds.
 */
const { world, events, stop } = createTestWorld({ feedPace: 0.002 });
afterAll(stop);

const count = (name: string) => events.filter(({ event }) => event === name).length;

it('lets people talk, cheer and post by themselves, as far as they may', async () => {
  const errors = jest.spyOn(console, 'error');
  const topics = world.topics.size;
  const countMessages = () =>
    [...world.topics.keys()].reduce((sum, id) => sum + chatOf(world, id).messages.length, 0);
  const messages = countMessages();
  // Acts are drawn by chance, so this waits until both kinds have been seen, for 200 × 20 ms = 4
  // seconds at most.
  for (let wait = 0; wait < 200 && (!count('topic_created') || !count('signal')); wait += 1)
    await new Promise((done) => setTimeout(done, 20));
  // What was begun is typed to its end.
  await new Promise((done) => setTimeout(done, 3200));
  expect(world.topics.size).toBeGreaterThan(topics);
  expect(countMessages()).toBeGreaterThan(messages);
  expect(errors).not.toHaveBeenCalled();
});
