import type { field } from '@/core/api';
import type { Matchup } from '../types';

type LegsField = ReturnType<typeof field<Matchup[]>>;
type RoundKey = `round_${number}`;

const keyOf = (round: number): RoundKey => `round_${round}`;

/** A field for each round, to be asked for in one request. */
export function roundFields(
  rounds: readonly number[],
  toField: (round: number) => LegsField,
): Record<RoundKey, LegsField> {
  return Object.fromEntries(rounds.map((round) => [keyOf(round), toField(round)]));
}

/** Round → its legs; rounds that have none are left out. */
export function readRounds(
  answers: { readonly [Key in RoundKey]?: Matchup[] },
  rounds: readonly number[],
): Record<number, Matchup[]> {
  const found = rounds.map((round) => [round, answers[keyOf(round)] ?? []] as const);
  return Object.fromEntries(found.filter(([, legs]) => legs.length > 0));
}
