/*
 * Makes lines, legs and parlays with plausible defaults, of which a test overrides just the fields
 * that it cares about. `sampleLeg` builds on `sampleLine`, so a leg's id has the same form as a
 * line's. The results are plain new objects and touch no store.
 */
import type { LineGroup, LineOption, Parlay, ParlayLeg } from '@/rules/picks';

/** A made-up line of both sides, for tests: `value`, `line_id` and the rest can be chosen. */
export function sampleLine({
  value = 20.5,
  multipliers = [1.85, 1.85],
  ...given
}: Partial<LineGroup> & { value?: number; multipliers?: [number, number] } = {}): LineGroup {
  const subject = {
    sport: 'nba',
    season: '2026',
    season_type: 'regular',
    game_id: 'g1',
    subject_type: 'player',
    subject_id: '1',
    wager_type: 'points',
    ...given,
  };
  // Read back after the merge, so that both options carry the chosen game, player and wager and
  // agree with the group around them.
  const { sport, season, season_type, game_id, subject_type, subject_id, wager_type } = subject;
  // The id is put together from the chosen values: by default the over is `g1:1:points:20.5:over`.
  // Multipliers go by position, so `[1.5, 2.4]` pays 1.5 for the over and 2.4 for the under.
  const buildOption = (outcome: 'over' | 'under', index: number): LineOption => ({
    sport,
    season,
    season_type,
    game_id,
    subject_type,
    subject_id,
    wager_type,
    line_id: [game_id, subject_id, wager_type, value, outcome].join(':'),
    outcome,
    outcome_type: 'over_under',
    outcome_value: value,
    payout_multiplier: multipliers[index],
    subject: { first_name: 'Al', last_name: 'Bow', team: `T${subject_id}`, position: 'C', sport },
    status: 'active',
  });
  return {
    status: 'active',
    updated_at: 1,
    line_type: 'normal',
    game_status: 'pre_game',
    market_type: wager_type,
    options: [buildOption('over', 0), buildOption('under', 1)],
    ...subject,
  };
}

export function sampleLeg({ line, ...given }: Partial<ParlayLeg> = {}): ParlayLeg {
  // The over comes first among the options, so a leg is on the over unless `line` says otherwise.
  // The fields of `line` are laid over the option again below, because some, such as `status`,
  // reach the group but not its options.
  const [option] = sampleLine(line).options;
  return { line_id: option.line_id, status: 'pending', line: { ...option, ...line }, ...given };
}

export const sampleParlay = (given: Partial<Parlay> = {}): Parlay => ({
  parlay_id: 'p1',
  user_id: 'u1',
  status: 'pending',
  created: 0,
  currency_amount: 10,
  currency_type: 'USD',
  legs: [],
  ...given,
});
