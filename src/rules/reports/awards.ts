/**
 * Gives weekly report awards their headings and gathers them by roster. Both directions rely on
 * the same prefixes: a part with an award for each position is spread into keys such as
 * `stars_QB`, which the heading lookup takes apart again.
 */
const HEADERS: Partial<Record<string, string>> = {
  best_manager: 'BEST MANAGER 🔥',
  worst_manager: 'WORST MANAGER 🤔',
  blowout: 'BIGGEST BLOWOUT 😂',
  nailbiter: 'NARROW VICTORY 😱',
  highest_scorer: 'HIGHEST SCORER 😎',
  lowest_scorer: 'LOWEST SCORER 💩',
  overachiever: 'OVERACHIEVER 🤓',
  underachiever: 'BELOW EXPECTATION 💀',
};

/** The parts of a report that hold one award for each position. */
const BY_POSITION = [
  { part: 'bench', prefix: 'bench_stars_', title: 'BENCHWARMER OF THE WEEK 👀' },
  { part: 'stars', prefix: 'stars_', title: 'OF THE WEEK ⭐' },
];

const POSITIONS = ['QB', 'RB', 'WR', 'TE', 'K', 'DEF', 'DL', 'DB', 'LB'];

/** Empty for an award that has no heading. */
export function getWeeklyReportHeaderFromKey(key: string): string {
  // The order of `BY_POSITION` matters: `bench_stars_QB` also contains `stars_`, so the bench must
  // be tried first to give "QB BENCHWARMER OF THE WEEK 👀".
  const kind = BY_POSITION.find(({ prefix }) => key.includes(prefix));
  return kind
    ? `${key.replace(kind.prefix, '').toUpperCase()} ${kind.title}`
    : (HEADERS[key] ?? '');
}

/**
 * `Reflect.get` throws on anything but an object, hence the check before it.
 */
const readField = (record: unknown, field: string): unknown =>
  record && typeof record === 'object' ? Reflect.get(record, field) : undefined;

/** Roster id → the keys of its awards, in the report's order. */
export function getWeeklyReportAwardsByRoster(report?: object | null): Record<string, string[]> {
  const awards = Object.entries(report ?? {}).flatMap(([key, value]): [string, unknown][] => {
    const kind = BY_POSITION.find(({ part }) => part === key);
    if (!kind) return [[key, value]];
    return POSITIONS.map((position) => [kind.prefix + position, readField(value, position)]);
  });
  const byRoster: Record<string, string[]> = {};
  for (const [key, award] of awards) {
    // Positions without an award, and entries that name no roster, drop out here.
    const rosterId = readField(award, 'roster_id');
    if (rosterId) byRoster[`${rosterId}`] = [...(byRoster[`${rosterId}`] ?? []), key];
  }
  return byRoster;
}
