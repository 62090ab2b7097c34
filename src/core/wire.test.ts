/*
 * Runs the app's API and realtime modules against a demo server: it signs in, reads the same
 * players twice and waits for a message on a channel. Both modules get a function that reads
 * `token`, so the value assigned after signing in reaches them without another setup.
 */
import { get, getBaseApiUrl, query, setApiHooks } from '@/core/api';
import { mainSocket, setRealtimeToken } from '@/core/realtime';
import { type DemoSandbox, startDemoSandbox } from '@/test/demo_session';

const signIn = query<{ email_or_phone_or_username: string; password: string }, { token: string }>(
  'login',
  { email_or_phone_or_username: 'String!', password: 'String' },
  'token user_id',
);

let demo: DemoSandbox;
let token: string | undefined;

beforeAll(async () => {
  demo = await startDemoSandbox();
  setApiHooks({ getToken: () => token });
  setRealtimeToken(() => token);
});

afterAll(() => demo.stop());

it('signs in, reads by tag and hears of what happens', async () => {
  const { data, errors } = await signIn({
    email_or_phone_or_username: 'ada',
    password: 'touchdown1',
  });
  expect(errors).toBeUndefined();
  token = data?.token;

  const players = `${getBaseApiUrl()}/players/nfl`;
  const first = await get(players, undefined, '');
  expect(first.etag).toBeTruthy();
  // Sending back the tag of the first answer must yield a match.
  expect(await get(players, undefined, first.etag ?? '')).toMatchObject({ etagsMatch: true });

  const channel = mainSocket.openChannel('score:nfl');
  // The listener is in place before joining, so the first message cannot slip by.
  const heard = new Promise((resolve) => channel.on('score_updated', resolve));
  channel.join();
  const scores = { scores: [{ game_id: 'game-1' }] };
  // Only members hear it, and nothing tells from outside when the server has let us in.
  const telling = setInterval(
    () => demo.sandbox.world.publish('score:nfl', 'score_updated', scores),
    20,
  );
  // Publishing repeats every 20 ms until one message has come through.
  expect(await heard).toEqual(scores);
  clearInterval(telling);
});
