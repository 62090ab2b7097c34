type Require = (name: string) => unknown;

/** What a script offers: each of its modules is evaluated when it is asked for. */
export type ScriptExports = Partial<Record<string, () => unknown>>;

/**
 * Runs a text in the app's own engine, where it can reach all that the app can: hand in only what a
 * checksum or the user vouches for. Errors name the script in their stack.
 */
export function runScript(text: string, name: string, require: Require): ScriptExports {
  const exports: ScriptExports = {};
  new Function('require', 'exports', `${text}\n//# sourceURL=${name}`)(require, exports);
  return exports;
}
