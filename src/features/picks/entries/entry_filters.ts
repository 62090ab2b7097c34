import type { LegLine, Parlay } from '@/rules/picks';

/** What a list of entries is narrowed to. */
export interface EntryFilters {
  winsOnly: boolean;
  /** At least one pick is decided right now. */
  live: boolean;
  /** None of its games has begun. */
  pregame: boolean;
  /** Those that most have copied come first. */
  popular: boolean;
  /** Without any, all sports. */
  sports: Readonly<Record<string, boolean>>;
  amountMin?: number;
  amountMax?: number;
  hideLosses: boolean;
  /** User ids; without any, all members. */
  members: readonly string[];
}

export const DEFAULT_ENTRY_FILTERS: EntryFilters = {
  winsOnly: false,
  live: false,
  pregame: false,
  popular: false,
  sports: {},
  hideLosses: false,
  members: [],
};

export const isFiltered = (filters: EntryFilters) =>
  Object.values(filters).some((value) =>
    typeof value === 'object' ? Object.keys(value).length > 0 : !!value,
  );

const linesOf = ({ legs }: Parlay): LegLine[] => (legs ?? []).flatMap(({ line }) => line ?? []);

/** What holds in every list. */
function passesCommon(parlay: Parlay, { winsOnly, live, pregame, sports }: EntryFilters): boolean {
  const lines = linesOf(parlay);
  return (
    (!winsOnly || parlay.status === 'won') &&
    (!live || lines.some(({ score }) => score?.status === 'in_game')) &&
    (!pregame || lines.every(({ score }) => score?.status === 'pre_game')) &&
    (Object.keys(sports).length === 0 || lines.some(({ sport }) => sports[sport]))
  );
}

/** Of the user's own entries; with a game, those that have a pick in it, lost or not. */
export const filterOwnEntries = (
  parlays: readonly Parlay[],
  filters: EntryFilters,
  gameId?: string,
): Parlay[] =>
  parlays.filter((parlay) => {
    const { amountMin, amountMax, hideLosses } = filters;
    const { currency_amount: amount, legs } = parlay;
    if (!passesCommon(parlay, filters)) return false;
    if ((amountMin && amount < amountMin) || (amountMax && amount > amountMax)) return false;
    if (gameId) return linesOf(parlay).some(({ game_id }) => game_id === gameId);
    return !hideLosses || !legs?.some(({ status }) => status === 'lost');
  });

/** Of a squad's entries, those of its other members. */
export const filterSquadEntries = (
  parlays: readonly Parlay[],
  filters: EntryFilters,
  { ownId, memberIds }: { ownId?: string; memberIds: readonly string[] },
): Parlay[] =>
  parlays.filter(
    (parlay) =>
      parlay.user_id !== ownId &&
      memberIds.includes(parlay.user_id) &&
      (filters.members.length === 0 || filters.members.includes(parlay.user_id)) &&
      passesCommon(parlay, filters),
  );
