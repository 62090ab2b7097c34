/*
 * Builds the scoring rows of League of Legends once, when the module loads, and hands out one of
 * two shared tables by competition. Labels are the exception: they are read in the current
 * language each time.
 */
import { KEYS, localize, type TextKey } from '@/core/localisation';
import { FAST_FIVE_GOALS } from '../lol/fast_five';
import { pointsPerUnit, rowsOf, type ScoringSettingRow } from './row';

type Line = [
  key: string,
  text: TextKey,
  grouping: string,
  defaultValue: number,
  more?: Partial<ScoringSettingRow>,
];

/** Picks and bans multiply a player's points; they are no statistics of his. */
const MULTIPLIER = { calcFn: undefined };

const texts = KEYS.league.lol.scoring;

/**
 * The first two values are factors, not points: 1.5 raises a player's score by half and 0.5 halves
 * it.
 */
const LINES: Line[] = [
  ['pick_bonus', texts.pickBonus, 'PickAndBan', 1.5, MULTIPLIER],
  ['ban_penalty', texts.banPenalty, 'PickAndBan', 0.5, MULTIPLIER],
  ['kill', texts.kills, 'Stats', 3],
  ['death', texts.deaths, 'Stats', -1, { penalty: true }],
  ['assist', texts.assists, 'Stats', 2],
  ['cs', texts.cs, 'Stats', 0.01, { roundPrecision: 2 }],
  ['lsk', texts.laneSoloKill, 'Individual', 1],
  ['fb', texts.firstBlood, 'Individual', 1],
  ['cs15', texts.minions, 'Individual', 2],
  ['sdb', texts.soulDrake, 'Team', 3],
  ['fdk', texts.firstDrake, 'Team', 2],
  ['fbk', texts.firstBaron, 'Team', 3],
  ['ft', texts.firstTurret, 'Team', 2],
  ['fed', texts.elderDrake, 'Team', 4],
];

function createRow([key, text, grouping, defaultValue, more]: Line): ScoringSettingRow {
  // The options come last so that a multiplier's undefined calcFn replaces the usual one. Score
  // and breakdown skip rows without a function.
  const row = { key, grouping, defaultValue, description: '', calcFn: pointsPerUnit(key), ...more };
  // Looked up at each reading, since the table outlives a change of language.
  const get = () => localize(text);
  // Spreading a row into a new object reads the getter once and fixes the text in that language.
  return Object.defineProperty(row, 'description', { get });
}

const ROWS = LINES.map(createRow);

/**
 * One row for each position's goal, worth 5 points by default, after the same row objects as in
 * the plain table.
 */
const WITH_FAST_FIVE = [
  ...ROWS,
  ...rowsOf(
    'Bonus',
    Object.entries(FAST_FIVE_GOALS).map(([position, { key, description }]) => [
      key,
      description,
      5,
      { position },
    ]),
  ),
];

export const getLolScoringSettings = (competition?: string): readonly ScoringSettingRow[] =>
  competition === 'lcs' ? WITH_FAST_FIVE : ROWS;
