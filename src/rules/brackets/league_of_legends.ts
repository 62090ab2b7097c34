/** Where a side of a match comes from: it has won or lost the match of an earlier slot. */
export type LolFeed = readonly [outcome: 'winner' | 'loser', slot: number];

export interface LolBracketSlot {
  slot: number;
  round: number;
  bracket: 'UPPER' | 'LOWER' | 'FINAL';
  /** Within the round and bracket. The final may bear any number. */
  gameNumber?: number;
  /** A side without a feed is seeded. */
  feeds: readonly LolFeed[];
}

const winnerOf = (slot: number): LolFeed => ['winner', slot];
const loserOf = (slot: number): LolFeed => ['loser', slot];

/** The eight matches of the playoffs; each comes after those that feed it. */
export const LOL_BRACKET: readonly LolBracketSlot[] = [
  { slot: 1, round: 1, bracket: 'UPPER', gameNumber: 1, feeds: [] },
  { slot: 2, round: 1, bracket: 'UPPER', gameNumber: 2, feeds: [] },
  { slot: 3, round: 1, bracket: 'LOWER', gameNumber: 1, feeds: [loserOf(2)] },
  { slot: 4, round: 1, bracket: 'LOWER', gameNumber: 2, feeds: [loserOf(1)] },
  { slot: 5, round: 2, bracket: 'UPPER', gameNumber: 1, feeds: [winnerOf(1), winnerOf(2)] },
  { slot: 6, round: 2, bracket: 'LOWER', gameNumber: 1, feeds: [winnerOf(3), winnerOf(4)] },
  { slot: 7, round: 3, bracket: 'LOWER', gameNumber: 1, feeds: [loserOf(5), winnerOf(6)] },
  { slot: 8, round: 4, bracket: 'FINAL', feeds: [winnerOf(5), winnerOf(7)] },
];

/** The slot of a match, by its `metadata`; some matches have none. */
export const getLolBracketSlot = (match: {
  round?: number;
  bracket?: string;
  game_number?: number;
}) =>
  LOL_BRACKET.find(
    ({ round, bracket, gameNumber = match.game_number }) =>
      round === match.round && bracket === match.bracket && gameNumber === match.game_number,
  )?.slot;

/** A match that is over, and whom an entry had picked to win it. */
export interface LolResult {
  winner?: string;
  loser?: string;
  pick?: string;
}

/** Team → the team that stands in for it, or 0 for nobody. */
export type Substitutions = Record<string, string | 0>;

type Rule = (result: LolResult) => [team: string | undefined, by: string | 0 | undefined][];

const ifMissed =
  (rule: Rule): Rule =>
  (result) =>
    result.pick === result.winner ? [] : rule(result);

const pickByWinner = ifMissed(({ pick, winner }) => [[pick, winner]]);
const winnerByPick = ifMissed(({ pick, winner }) => [[winner, pick]]);
const withoutWinner: Rule = ({ winner }) => [[winner, 0]];
const withoutLoser: Rule = ({ loser }) => [[loser, 0]];

/** Slot → what follows for it from the results of earlier ones, in the order in which it applies. */
// biome-ignore format: a row for each slot
const RULES: Record<number, [slot: number, rule: Rule][]> = {
  3: [[2, pickByWinner]],
  4: [[1, pickByWinner]],
  5: [[1, winnerByPick], [2, winnerByPick]],
  6: [[1, withoutWinner], [2, withoutWinner], [3, winnerByPick], [4, winnerByPick]],
  7: [[3, withoutLoser], [4, withoutLoser], [5, pickByWinner], [5, ifMissed(withoutWinner)], [6, winnerByPick]],
  8: [[3, withoutLoser], [4, withoutLoser], [6, withoutLoser], [5, winnerByPick], [7, winnerByPick]],
};

/** Slot → how the teams that really play there differ from those that an entry's picks sent. */
export function getPickSubstitutions(resultOf: (slot: number) => LolResult | undefined) {
  const bySlot: Partial<Record<number, Substitutions>> = {};
  for (const [target, rules] of Object.entries(RULES)) {
    const entries = rules
      .flatMap(([slot, rule]) => {
        const result = resultOf(slot);
        return result ? rule(result) : [];
      })
      .filter(([team, by]) => team && by !== undefined);
    if (entries.length > 0) bySlot[Number(target)] = Object.fromEntries(entries);
  }
  return bySlot;
}
