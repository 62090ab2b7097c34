/** Where the content host and its test twin list their minis; the sandbox plays both. */
const ADDRESS = /^\/minis\/(?:version_maps\/\d+|\d+\/version_map)\.json$/;

const VERSION_MAP = {
  'tavolen-players': {
    name: 'Players',
    description: 'Search, compare and follow the players of your leagues.',
    category: 'Sports',
    version: 1,
    notificationVersion: 1,
    headerOptions: { useLeagueSelector: true },
  },
};

export const findVersionMap = (path: string) =>
  ADDRESS.test(path)
    ? { type: 'application/json', content: Buffer.from(JSON.stringify(VERSION_MAP)) }
    : undefined;
