/*
 * Serves the minis' version map and code bundles by request path, and draws their icons. The table
 * of manifests feeds `publish`, which builds the code of each mini that is not built in and
 * derives its version and checksum from the text. `findMiniFile` calls it on the first matching
 * request and keeps the result, so the map and the bundles come from the same build and agree.
 */
import { createHash } from 'node:crypto';
import { MiniCategory, type MiniManifest } from '@/core/services/mini_manifest';
import { hashText } from '../random';
import { drawSign, type Sign } from '../server/channel_drawings';
import { buildMini } from './build';

/**
 * `icon` and `isBuiltIn` stay in the sandbox: `publish` takes them off before a manifest is
 * listed.
 */
interface Mini extends MiniManifest {
  icon: Sign;
  /** The app has its view already. */
  isBuiltIn?: boolean;
}

const MAKER = 'minis@tavolen.example';

/** In the order in which they are listed. */
const MINIS: Partial<Record<string, Mini>> = {
  lineup_check: {
    name: 'Lineup check',
    description: 'Tells you before kickoff who sits out',
    category: MiniCategory.FEATURED,
    notificationVersion: 1,
    headerOptions: { useLeagueSelector: true },
    entitlements: ['action:push_notification'],
    email: MAKER,
    icon: ['M3.5 12.5l4 4M9.5 12.5l4 4 7-9M12.5 10.8l3-3.8', '#5fe6ad', '#1fa56c'],
  },
  'tavolen-players': {
    name: 'Players',
    description: 'Search, compare and follow players',
    category: MiniCategory.SPORTUTILITY,
    version: 1,
    notificationVersion: 1,
    headerOptions: { useLeagueSelector: true },
    email: MAKER,
    isBuiltIn: true,
    icon: [
      'M9 11.5a3 3 0 1 0 0-6 3 3 0 0 0 0 6ZM3.5 18.5a5.5 5.5 0 0 1 11 0ZM15.5 11.5a3 3 0 0 0 0-6M17.5 13.8a5.5 5.5 0 0 1 3 4.7',
      '#1fd1bd',
      '#00958f',
    ],
  },
  coin_toss: {
    name: 'Coin toss',
    description: 'Heads or tails: who begins?',
    category: MiniCategory.GAMES,
    headerOptions: { useLeagueSelector: true },
    email: MAKER,
    icon: [
      'M4.5 10.5a7.7 7.7 0 0 1 14.2-2.6M19.5 13.5a7.7 7.7 0 0 1-14.2 2.6M19 3.8v4.2h-4.2M5 20.2V16h4.2',
      '#ffc54d',
      '#e08f0c',
    ],
  },
  league_records: {
    name: 'Season records',
    description: 'Best weeks, widest wins, streaks',
    category: MiniCategory.SPORTUTILITY,
    notificationVersion: 1,
    headerOptions: { useLeagueSelector: true },
    email: MAKER,
    icon: ['M4 19.5v-7h4.6v7ZM9.7 19.5v-14h4.6v14ZM15.4 19.5v-9.5H20v9.5Z', '#38c6f7', '#1583d8'],
  },
  punishment_wheel: {
    name: 'Punishment wheel',
    description: 'What the last place has to do',
    category: MiniCategory.COMING_SOON,
    version: 1,
    isBuiltIn: true,
    icon: [
      'M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17ZM12 3.5v17M3.5 12h17M6 6l12 12M18 6 6 18',
      '#a56be8',
      '#6a35b5',
    ],
  },
};

export const drawMini = (id: string) => {
  const mini = MINIS[id];
  return mini && drawSign(mini.icon);
};

/** Their code by file name, and the map that lists them. A change of a mini changes its version. */
function publish() {
  const files = new Map<string, string>();
  const manifests = Object.entries(MINIS).map(([id, mini]) => {
    const { icon: _, isBuiltIn, ...manifest } = mini!;
    // A built-in mini keeps the version written in the table and gets neither file nor checksum.
    if (isBuiltIn) return [id, manifest];
    const file = `${id}.container.bundle`;
    const text = buildMini(id);
    files.set(file, text);
    // Hashes the same UTF-8 bytes that `findMiniFile` sends, so a change of encoding there must be
    // made here too.
    const checksums = { [file]: createHash('sha256').update(text).digest('hex') };
    return [id, { ...manifest, version: hashText(text), checksums }];
  });
  return { files, versionMap: JSON.stringify(Object.fromEntries(manifests)) };
}

/**
 * Kept as long as the module is loaded, so an edited mini shows only after a restart. If a build
 * throws, this stays unset and the next request tries again.
 */
let published: ReturnType<typeof publish> | undefined;

/** Where the content host and its test twin have them; the sandbox plays both. */
const VERSION_MAP = /^\/minis\/(?:version_maps\/\d+|\d+\/version_map)\.json$/;
/**
 * The backreference demands that folder and file name the same mini:
 * `coin_toss/ios/coin_toss.container.bundle` fits and yields the file name as group 2. Numbers and
 * platform are matched but not used, so Android and iOS get the same text.
 */
const CODE = /^\/minis\/(?:data\/\d+\/v\d+|\d+)\/(\w+)\/(?:android|ios)\/(\1\.container\.bundle)$/;

/** Built when somebody first asks. */
export function findMiniFile(path: string) {
  const isMap = VERSION_MAP.test(path);
  const file = CODE.exec(path)?.[2];
  // Leaves before `publish`, so unrelated paths don't set off a build.
  if (!isMap && !file) return undefined;
  published ??= publish();
  if (isMap) return { type: 'application/json', content: Buffer.from(published.versionMap) };
  const text = published.files.get(file!);
  return text ? { type: 'text/javascript', content: Buffer.from(text) } : undefined;
}
