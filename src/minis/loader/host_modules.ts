import { viewToolkit } from './toolkit_view';

/** What the app keeps to itself. The last four it reaches without a package of that name. */
const WITHHELD = [
  'expo-updates',
  'expo-file-system',
  'expo-local-authentication',
  'expo-notifications',
  'customer-support',
  'location-verification',
  'product-analytics',
  'identity-verification',
];

type Packages = Readonly<Record<string, unknown>>;

/** Puts the packages of the platform where every mini finds them. Whoever comes first decides. */
export function installTavolenShims(): Packages {
  const scope = globalThis as { TavolenShims?: Packages };
  if (scope.TavolenShims) return scope.TavolenShims;
  const packages = Object.freeze({
    'react-native': viewToolkit(require('react-native')),
    ...Object.fromEntries(WITHHELD.map((name) => [name, false])),
  });
  // No mini can put others in their place.
  Object.defineProperty(scope, 'TavolenShims', { value: packages });
  return packages;
}

/** With a React of their own, minis could not draw into the app. */
const shared = new Map<string, () => unknown>([
  ['react', () => require('react')],
  ['react/jsx-runtime', () => require('react/jsx-runtime')],
  ['tavolen-minis', () => require('../sdk')],
]);

/** Answers a mini's `require`: with false for what is withheld from minis. */
export function requireForMini(name: string): unknown {
  const packages = installTavolenShims();
  if (Object.hasOwn(packages, name)) return packages[name];
  const load = shared.get(name);
  if (!load) throw new Error(`Minis can't use "${name}"`);
  return load();
}
