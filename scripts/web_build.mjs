// Builds the browser app into dist/web, unless what it is made of has not changed.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { fail, packageProgram, ports, root, run } from './machine.mjs';

/**
 * Both the build and its mark live here, and the web server and the stage serve from it.
 */
export const webFolder = join(root, 'dist', 'web');

const OUTSIDE = `http://localhost:${ports.api}/outside`;

/** The sandbox stands in for these: their name in settings → their name in addresses. */
const SERVICES = {
  AMPLITUDE: 'amplitude',
  FIREBASE: 'firebase',
  FACEBOOK: 'facebook',
  BRANCH: 'branch',
  SINGULAR: 'singular',
  BRAZE: 'braze',
  LOG_ROCKET: 'logRocket',
};

/**
 * Three settings come of each service. LOG_ROCKET, for one, gives EXPO_PUBLIC_LOG_ROCKET_ADDRESS,
 * which ends in /outside/logRocket, and two keys that are both "sandbox".
 */
const serviceSettings = Object.entries(SERVICES).flatMap(([setting, service]) => [
  [`EXPO_PUBLIC_${setting}_ADDRESS`, `${OUTSIDE}/${service}`],
  [`EXPO_PUBLIC_${setting}_KEY`, 'sandbox'],
  [`EXPO_PUBLIC_TEST_${setting}_KEY`, 'sandbox'],
]);

/**
 * These go into the environment of the export and into the fingerprint, so a changed value or port
 * leads to a new build. So does a new year, through the opening day of the brackets.
 */
export const localSettings = {
  ...Object.fromEntries(serviceSettings),
  EXPO_PUBLIC_INTERCOM_ADDRESS: `${OUTSIDE}/intercom`,
  EXPO_PUBLIC_INTERCOM_APP_ID: 'sandbox',
  EXPO_PUBLIC_PLACES_URL: `${OUTSIDE}/places`,
  EXPO_PUBLIC_GOOGLE_PLACES_KEY: 'sandbox',
  EXPO_PUBLIC_RECAPTCHA_SCRIPT_URL: `http://localhost:${ports.api}/recaptcha/api.js`,
  EXPO_PUBLIC_TEST_RECAPTCHA_KEY_1: 'sandbox-score',
  EXPO_PUBLIC_TEST_RECAPTCHA_KEY_2: 'sandbox-checkbox',
  EXPO_PUBLIC_GEOCODE_URL: `${OUTSIDE}/geocode/json`,
  EXPO_PUBLIC_GEOLOCATE_URL: `${OUTSIDE}/geolocate`,
  EXPO_PUBLIC_ADDRESS_ECHO_1: `${OUTSIDE}/address?format=json`,
  EXPO_PUBLIC_ADDRESS_ECHO_2: `${OUTSIDE}/address/json`,
  EXPO_PUBLIC_ADDRESS_ECHO_3: `${OUTSIDE}/address/text`,
  EXPO_PUBLIC_LOCATION_VERIFICATION_URL: `${OUTSIDE}/location/verify`,
  EXPO_PUBLIC_LOCATION_VERIFICATION_KEY: 'sandbox',
  EXPO_PUBLIC_DOCUMENT_SCAN_URL: `${OUTSIDE}/document_scan`,
  EXPO_PUBLIC_SOCURE_KEY: 'sandbox',
  EXPO_PUBLIC_TEST_SOCURE_KEY: 'sandbox',
  EXPO_PUBLIC_TEXT_DETECTION_URL: `${OUTSIDE}/text_detection/annotate`,
  EXPO_PUBLIC_TEXT_DETECTION_KEY: 'sandbox',
  EXPO_PUBLIC_TEXT_DETECTION_IOS_KEY: 'sandbox',
  EXPO_PUBLIC_CRASH_REPORTS_ADDRESS: `http://sandbox@localhost:${ports.api}/1`,
  // A day that is always to come, and stays the same all year.
  EXPO_PUBLIC_BRACKETS_OPEN_AT: `${new Date().getFullYear() + 1}/03/14 21:00:00`,
  EXPO_PUBLIC_ENVIRONMENT: 'localhost',
  EXPO_PUBLIC_ALL_ENVIRONMENTS_LOCAL: 'true',
  EXPO_PUBLIC_DEVELOPER_CODE: '159357',
  EXPO_PUBLIC_STORE_LOOKUP_URL: `${OUTSIDE}/store`,
  EXPO_PUBLIC_KIT_GALLERY: 'on',
  EXPO_PUBLIC_HELP_CENTER_URL: `http://localhost:${ports.content}`,
  EXPO_PUBLIC_TEST_ASSET_URL: `http://localhost:${ports.content}`,
  EXPO_PUBLIC_ASSET_URL: `http://localhost:${ports.content}`,
};

/**
 * Walks down through the folders and leaves out files such as a.test.ts and b.test.tsx, so that
 * editing a test does not cause a build.
 */
function* filesBelow(path) {
  for (const entry of readdirSync(path, { withFileTypes: true })) {
    const inner = join(path, entry.name);
    if (entry.isDirectory()) yield* filesBelow(inner);
    else if (!/\.test\.tsx?$/.test(entry.name)) yield inner;
  }
}

/**
 * One hash over the settings, the configuration, the locked packages and the sources. Whatever
 * else comes to shape the build must be added here, or a change to it would leave the old build in
 * place.
 */
function fingerprint() {
  const hash = createHash('sha256').update(JSON.stringify(localSettings));
  const single = ['index.ts', 'app.config.ts', 'babel.config.js', 'metro.config.js'];
  for (const file of [...single, 'package-lock.json'].map((name) => join(root, name))) {
    hash.update(readFileSync(file));
  }
  for (const folder of ['patches', 'public', 'src']) {
    // The path counts as well as the content: a renamed file changes the hash though its bytes are
    // the same.
    for (const file of filesBelow(join(root, folder))) hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex');
}

/** Exports an app for browsers. What the folder holds stays until the new build is whole. */
export async function exportWeb(folder, { cwd = root, env = {} } = {}) {
  // Both lie beside the folder, so a rename is enough to swap them. The process id, as in
  // web.fresh-4242, keeps two builds at the same time out of each other's output.
  const [fresh, former] = ['fresh', 'former'].map((age) => `${folder}.${age}-${process.pid}`);
  // Later entries win: a caller's env may replace local settings and QUICK_BUILD, but not CI.
  const { code, output } = await run(
    packageProgram('expo'),
    ['export', '--platform', 'web', '--output-dir', fresh],
    { shown: false, cwd, env: { ...localSettings, QUICK_BUILD: '1', ...env, CI: '1' } },
  );
  if (code !== 0) {
    // The folder itself has not been touched yet, so only the unfinished output has to go.
    rmSync(fresh, { recursive: true, force: true });
    fail(`The browser app could not be built.\n${output.trim()}`);
  }
  // A folder that has files in it can't be renamed over, so the old one steps aside first. On a
  // first build there is none, which the forced removal below accepts.
  if (existsSync(folder)) renameSync(folder, former);
  renameSync(fresh, folder);
  rmSync(former, { recursive: true, force: true });
}

export async function buildWeb() {
  const mark = join(webFolder, '.built-from');
  // Taken before the export: a file that is edited while it runs no longer fits this mark, and the
  // next call builds again.
  const wanted = fingerprint();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return;
  const isFirst = !existsSync(mark);
  console.log(
    isFirst
      ? 'Building the browser app. This takes about a minute; later only what has changed is built.'
      : 'Building what has changed of the browser app…',
  );
  await exportWeb(webFolder);
  // Written last, into a folder that the export has just replaced. A build that fails or is
  // interrupted thus leaves no mark that claims it is current.
  writeFileSync(mark, wanted);
}

// Builds only when run as a script; importing the settings or the folder's path starts nothing.
if (import.meta.url === pathToFileURL(process.argv[1]).href) await buildWeb();
