import { type BySport, forEachCompetition } from '@/constants/sports';
import { BASKETBALL, BASKETBALL_PICKS, BRACKET_POOL } from './basketball';
import { INDIVIDUAL_DEFENSE, SPECIAL_TEAMS_DEFENSE, TEAM_DEFENSE } from './football_defense';
import {
  BONUS,
  KICKING,
  MISC,
  PASSING,
  RECEIVING,
  RUSHING,
  SPECIAL_TEAMS_PLAYER,
} from './football_offense';
import { getLolScoringSettings } from './league_of_legends';
import { getDefaultsOfRows, type ScoringSettingRow } from './row';

type Scoring = Readonly<Record<string, number>>;

const FOOTBALL = [
  PASSING,
  RUSHING,
  RECEIVING,
  KICKING,
  TEAM_DEFENSE,
  SPECIAL_TEAMS_PLAYER,
  SPECIAL_TEAMS_DEFENSE,
  MISC,
  BONUS,
].flat();

const TABLES = {
  // Points are worked out with the sport's own rows, so those must know the defenders' too.
  nfl: [
    ...FOOTBALL,
    ...INDIVIDUAL_DEFENSE.map((row) => ({ ...row, defaultValue: null, hideFromSettings: true })),
  ],
  nfl_idp: [...FOOTBALL, ...INDIVIDUAL_DEFENSE],
  nba: BASKETBALL,
  nba_dfs: BASKETBALL_PICKS,
  cbb: BRACKET_POOL,
  cbb_pool: BRACKET_POOL,
  ...forEachCompetition(getLolScoringSettings),
};

type Rows = readonly ScoringSettingRow[];

/** The rows of each sport, and of its variants, in the order in which they are listed. */
export const SCORING_SETTINGS: Readonly<Record<keyof typeof TABLES, Rows>> & BySport<Rows> = TABLES;

/** The scoring where there is no league to ask. */
export const DEFAULT_SCORING_SETTINGS: BySport<Scoring> = {
  ...Object.fromEntries(
    Object.entries(TABLES).map(([kind, rows]) => [kind, getDefaultsOfRows(rows)]),
  ),
  nfl: getDefaultsOfRows(TABLES.nfl_idp),
};

/** By scoring type. */
export const POINTS_PER_RECEPTION: Scoring = { std: 0, half_ppr: 0.5, ppr: 1 };

const FOOTBALL_BY_TYPE: Partial<Record<string, Scoring>> = Object.fromEntries(
  Object.entries(POINTS_PER_RECEPTION).map(([type, rec]) => [
    type,
    { ...DEFAULT_SCORING_SETTINGS.nfl, rec },
  ]),
);

const NO_SCORING: Scoring = {};

/** The same record for the same question, so that a selector may return it. */
export function getDefaultScoringSettingsForScoringType(
  sport: string,
  scoringType?: string | null,
  isPicksView = false,
): Scoring {
  // A draft puts the league's kind before its scoring type, as in "dynasty_half_ppr".
  const [type = ''] = scoringType?.match(/(std|half_ppr|ppr)$/) ?? [];
  const kind = sport === 'nba' && isPicksView ? 'nba_dfs' : sport;
  return (
    (sport === 'nfl' && FOOTBALL_BY_TYPE[type]) || DEFAULT_SCORING_SETTINGS[kind] || NO_SCORING
  );
}
