import type { LEAGUE_OF_LEGENDS_SPORTS } from '@/constants/sports';
import type { CollegeTournament } from '@/rules/brackets';
import type { WeekDayGame } from '@/rules/games';
import type { ById } from '@/utils/records';
import type { Game, Pairing, TeamStanding } from './types';

type Sport =
  'nfl' | 'cfb' | 'nba' | 'cbb' | 'mlb' | 'nhl' | (typeof LEAGUE_OF_LEGENDS_SPORTS)[number];

/** Week key → the ids of its games, in the order in which they came. */
type WeekLists = ById<readonly string[]>;

/** Each sport has its lists under its own code. The keys of several values come from `keys.ts`. */
export interface ScoreState extends Partial<Record<Sport, WeekLists>> {
  /** Each college tournament has the same ids: it holds the newest. */
  scoresMap: ById<Game>;
  /** "<sport>_<week key>" of the weeks that came whole. Live news brings single games of others. */
  heldWeeks: ById<true>;
  /** Sport → "<season>_<season type>_<week>_<team>" → the team's game. */
  teamScoreMap: ById<ById<string>>;
  /**
   * Sport → week key, or the same with a date for the week → team → status. Basketball's weeks and
   * the playoffs of League of Legends have games in the place of teams.
   */
  scoreStatusMap: ById<ById<ById<string>>>;
  /** Sport → the first of the held games that has not begun. */
  nextGameMap: ById<string | undefined>;

  /** Basketball's week key → team → its games in the order of play, and the same laid on the seven days. */
  nbaScoreIdsForTeam: ById<ById<readonly string[]>>;
  nbaScoreIdsByWeekForTeam: ById<ById<readonly WeekDayGame[]>>;

  /** By season: all years' games bear the same ids. */
  collegeTournaments: ById<CollegeTournament>;
  /** Season → team → its row. */
  cbbTeamStandings: ById<ById<TeamStanding>>;
  /** Sport → season → the table. */
  teamStandings: ById<ById<readonly TeamStanding[]>>;

  /** Sport → slot "1" to "8" → match, and match → slot. */
  lolBracketGameMap: ById<ById<string>>;
  /** Sport → match → who plays, and → team → the games that it has won. */
  lolBracketMatchTeamsMap: ById<ById<Pairing>>;
  lolBracketMatchScoreMap: ById<ById<ById<number>>>;

  /** Game → the player stat keys of its statistics, and of its projections. */
  gameStatMap: ById<readonly string[]>;
  gameStatProjectionMap: ById<readonly string[]>;
}

export const initialState: ScoreState = {
  scoresMap: {},
  heldWeeks: {},
  teamScoreMap: {},
  scoreStatusMap: {},
  nextGameMap: {},
  nbaScoreIdsForTeam: {},
  nbaScoreIdsByWeekForTeam: {},
  collegeTournaments: {},
  cbbTeamStandings: {},
  teamStandings: {},
  lolBracketGameMap: {},
  lolBracketMatchTeamsMap: {},
  lolBracketMatchScoreMap: {},
  gameStatMap: {},
  gameStatProjectionMap: {},
};

const NO_LISTS: WeekLists = {};

export const getWeekLists = (state: ScoreState, sport: string) => state[sport as Sport] ?? NO_LISTS;

declare module '@/core/store/types' {
  interface RootState {
    score: ScoreState;
  }
}
