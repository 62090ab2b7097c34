import { get } from 'node:http';
import { startSandbox } from '..';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox({
    ports: { api: 0, socket: 0, presence: 0, content: 0 },
    quiet: true,
  });
});
afterAll(() => sandbox.stop());

const statusOf = (path: string) =>
  new Promise((resolve) =>
    get(sandbox.urls.content + path, { agent: false }, (answer) =>
      resolve(answer.resume().statusCode),
    ),
  );

test.each([
  '/avatars/NAME',
  '/avatars/thumbs/NAME',
  '/content/nhl/players/NAME.jpg',
  '/content/nfl/players/thumb/NAME.jpg',
  '/content/lcs/heroes/NAME.png',
  '/content/lcs/heroes/thumb/NAME.png',
  '/images/team_logos/nba/NAME.png',
  '/images/team_logos/nfl_abbr/NAME.png',
  '/images/team_logos/cbb/NAME-l.webp',
])('%s is drawn for any name but a missing one', async (path) => {
  expect(await statusOf(path.replace('NAME', 'abc'))).toBe(200);
  expect(await statusOf(path.replace('NAME', 'missing-1'))).toBe(404);
});
