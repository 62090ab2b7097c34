const METHODS = `assert clear count countReset debug dir dirxml error group groupCollapsed groupEnd
  info log profile profileEnd table time timeEnd timeLog timeStamp trace warn`.split(/\s+/);

/** From now on only crash reports and their breadcrumbs tell what went on. */
export function silenceConsole(): void {
  const nothing = () => undefined;
  Object.assign(console, Object.fromEntries(METHODS.map((method) => [method, nothing])));
}
