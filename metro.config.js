const { readdirSync } = require('node:fs');
const path = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// What the client never imports: watching it would only slow the bundler down.
config.resolver.blockList = ['dist', 'android', 'ios', 'test-results', 'sandbox', 'e2e'].map(
  (folder) => new RegExp(`^${__dirname.replace(/[/\\]/g, '[/\\\\]')}[/\\\\]${folder}[/\\\\]`),
);

// Browsers take fonts in a much smaller form than phones.
config.resolver.assetExts.push('woff2');

// A module is evaluated when it is first used, not when it is imported. Only the navigators' library
// comes as a whole, so that it can be there before they are drawn (`loadNavigators`).
const navigators = path.join(__dirname, 'node_modules', '@react-navigation');
const whole = readdirSync(navigators, { recursive: true }).map((file) => [
  path.join(navigators, file),
  true,
]);
const inlineRequires = { blockList: Object.fromEntries(whole) };
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires },
});

if (process.env.QUICK_BUILD) {
  config.transformer.minifierPath = path.join(__dirname, 'scripts', 'quick_minifier.js');
}

// Compiled views get their caches from a file that empties them when the language changes.
const localisation = path.join(__dirname, 'src', 'core', 'localisation', path.sep);
const ownRuntime = path.join(localisation, 'compiler_runtime.ts');
config.resolver.resolveRequest = (context, name, platform) => {
  const from = context.originModulePath;
  const isOwnView = from.startsWith(path.join(__dirname, 'src')) && !from.startsWith(localisation);
  if (name === 'react/compiler-runtime' && isOwnView)
    return { type: 'sourceFile', filePath: ownRuntime };
  // An export that only renames one of its hooks would otherwise get a second copy of the library.
  if (name === 'react-redux')
    return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
  return context.resolveRequest(context, name, platform);
};

// While the app is developed, each `import()` would fetch most of it anew: a dozen megabytes, which a
// phone's engine then keeps. Phones get all of it at the start.
const { rewriteRequestUrl } = config.server;
config.server.rewriteRequestUrl = (url) =>
  rewriteRequestUrl(
    /[?&]platform=(android|ios)\b/.test(url) ? url.replace('lazy=true', 'lazy=false') : url,
  );

// A phone knows which app is installed on it; a browser is told by the build.
const { exp: app } = getConfig(__dirname);
process.env.EXPO_PUBLIC_APP_VERSION = app.version;
process.env.EXPO_PUBLIC_BUNDLE_ID = app.android.package;

// Build settings are written into the code, so modules cached under others are of no use.
config.cacheVersion = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort()
  .join();

module.exports = config;
