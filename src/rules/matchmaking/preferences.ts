import { isLeagueOfLegends } from '@/constants/sports';
import type { CustomTags, MatchmakingTags } from './custom_tags';
import type { MatchmakingGame } from './games';
import { getLeagueType } from './words';

/** What a user looks for in one game. Dues are in whole dollars. */
export interface MatchmakingPreferences extends MatchmakingGame {
  user_id?: string;
  message?: string | null;
  /** Leagues may invite the user. */
  is_open?: boolean;
  commitment_low?: number | null;
  commitment_high?: number | null;
  /** The end of the sliders; it is never sent. */
  commitment_max?: number;
  player_count?: readonly number[] | null;
  metadata?: Readonly<Record<string, unknown>> | null;
  tags?: MatchmakingTags | null;
  custom_tags?: CustomTags;
}

const TYPE = ['redraft', 'keeper', 'dynasty'];
const DRAFT_TYPE = ['snake', 'linear', 'auction'];

/** The first value of each is the one that a label names. */
const TAGS: Partial<Record<string, MatchmakingTags>> = {
  nfl: {
    draft_type: DRAFT_TYPE,
    scoring_type: ['ppr', 'std', 'half_ppr', '2qb', 'idp'],
    type: TYPE,
    best_ball: ['0', '1'],
  },
  nba: { draft_type: DRAFT_TYPE, type: TYPE, scoring_type: ['std'], game_mode: ['0', '1'] },
  cbb: {
    max_rosters: ['one', 'two', 'three+'],
    hide_final_pick: ['hide', 'show'],
    scoring_type: ['std', 'custom'],
  },
  lounge: {},
};
const ESPORTS_TAGS = { draft_type: ['snake', 'linear'], type: ['redraft'], scoring_type: ['std'] };
const USUAL_TAGS = { draft_type: DRAFT_TYPE, type: TYPE, scoring_type: ['std'] };

const DUES = { commitment_low: 0, commitment_high: 75, commitment_max: 200 };

/** Squads have no dues. */
export const getDefaultMatchmakingPreferences = (
  sport: string,
): Omit<MatchmakingPreferences, keyof MatchmakingGame> => ({
  custom_tags: [],
  player_count: [],
  is_open: true,
  message: '',
  metadata: null,
  tags: { ...(TAGS[sport] ?? (isLeagueOfLegends(sport) ? ESPORTS_TAGS : USUAL_TAGS)) },
  ...(sport !== 'lounge' && DUES),
});

export const LONGEST_NOTE = 120;

/** What a note may say, for whoever doesn't know where to begin. */
export const getDefaultNote = (sport: string) =>
  `What makes your ${getLeagueType(sport)} fun to be in?`;

export function validatePreferences(
  { message }: Pick<MatchmakingPreferences, 'message'>,
  sport: string,
  isNoteRequired = false,
) {
  const note = (message ?? '').trim();
  const errors: string[] = [];
  if (sport === 'lounge' && isNoteRequired && !note) {
    errors.push(
      `Please enter a note. A good description will help other players find and join your ${getLeagueType(sport)}!`,
    );
  }
  if (note.length > LONGEST_NOTE) {
    errors.push(`Note can only be a maximum of ${LONGEST_NOTE} characters.`);
  }
  return { errors, isValid: errors.length === 0 };
}

/** What somebody looks for, as a form or a search starts from it: without a record, everything. */
export function beginPreferences(
  game: MatchmakingGame,
  held?: MatchmakingPreferences,
): MatchmakingPreferences {
  const { commitment_max, ...defaults } = getDefaultMatchmakingPreferences(game.sport);
  return {
    ...defaults,
    ...held,
    ...game,
    ...(commitment_max && {
      commitment_low: held?.commitment_low || defaults.commitment_low,
      commitment_high: held?.commitment_high || defaults.commitment_high,
    }),
  };
}
