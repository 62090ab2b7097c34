import { format } from 'node:util';

/** What libraries say of their own doing, and the app can't change. */
const KNOWN = [
  // The stack navigator's own, until it lets go of it.
  /^InteractionManager has been deprecated/,
  // The stand-ins for native views can't be followed.
  /^\[Reanimated\] animatedRef is not initialized in useScrollOffset/,
  // Nothing restores the navigation's state, so params may hold functions.
  /^Non-serializable values were found in the navigation state/,
];

const { log } = console;

/** The app's own record is no result. What is logged to find a fault, without a bracket, shows. */
console.log = (...given: unknown[]) => {
  if (!String(given[0]).startsWith('[')) log(...given);
};

const complaints: string[] = [];

for (const level of ['error', 'warn'] as const) {
  console[level] = (...given: unknown[]) => {
    const text = format(...given);
    if (!KNOWN.some((pattern) => pattern.test(text))) complaints.push(text);
  };
}

/** Where React takes what a view throws by itself, outside of a test's own steps. */
globalThis.reportError = (error) => complaints.push(format(error));

/**
 * Whatever is complained of fails its test. One that brings a complaint about on purpose takes it
 * in: `jest.spyOn(console, 'error').mockImplementation()`.
 */
afterEach(() => {
  const heard = complaints.splice(0);
  if (heard.length > 0) throw new Error(`Unexpected on the console:\n${heard.join('\n\n')}`);
});
