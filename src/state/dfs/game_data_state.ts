/*
 * Keeps what the app holds of games, pick totals, pick percentages, recent outcomes and
 * recommended lines, and how server answers change it. Each handler in gameDataChanges takes the
 * state and a payload and returns only the field that it replaces. The DFS scores answer decides
 * which games are held; the score answers go through followGames, which can update a held game but
 * never add one. Percentages and outcomes lie under joined keys, so whoever reads them must build
 * the key with the same exported function that the handler uses.
 */
import type { Changes } from '@/core/store';
import type { LineGroup, LinePickPercentage } from '@/rules/picks';
import {
  type ById,
  indexBy,
  keepEqual,
  mergeRecord,
  withEntry,
  withEntryAt,
} from '@/utils/records';
import { getLatestScore } from '../score/selectors/latest_score';
import type { Game } from '../score/types';

/** How often the lines of a game have been picked. */
export interface GamePickTotals {
  game_id: string;
  total_picks: number;
}

/** What a player's line ended in, in an earlier game. */
export interface RecentOutcome {
  game_id: string;
  outcome: string;
  outcome_value: number;
}

/** What the board knows of the games and players whose lines it shows. */
export interface GameDataState {
  /** Sport → game id → game. */
  scoresForDfs: ById<ById<Game>>;
  pickTotalsByGameId: ById<GamePickTotals>;
  /** By `getPickPercentageKey`. */
  pickPercentageForLineInGame: ById<LinePickPercentage>;
  /** By `getRecentOutcomesKey`. */
  recentOutcomesByPlayerId: ById<readonly RecentOutcome[]>;
  /** By sport. */
  recommendedLineGroups: ById<readonly LineGroup[]>;
}

/**
 * Declaration merging adds these actions to the store's own interface, so a payload changed here
 * must be changed in its handler below as well.
 */
declare module '@/core/store/types' {
  interface ActionPayloads {
    'dfs/GET_SCORES_FOR_DFS_COMPLETED': { games: readonly Game[]; sports: readonly string[] };
    'dfs/GET_GAME_PICK_TOTALS_COMPLETED': { pickTotals: readonly GamePickTotals[] };
    'dfs/GET_GAME_PICK_TOTALS_BY_WEEK_COMPLETED': { pickTotals: readonly GamePickTotals[] };
    'dfs/GET_PICK_PERCENTAGE_FOR_LINE_BY_GAME_COMPLETED': {
      sport: string;
      season: string;
      seasonType: string;
      gameId: string;
      pickPercentages: readonly LinePickPercentage[];
    };
    'dfs/GET_RECENT_OUTCOMES_BY_PLAYER_COMPLETED': {
      playerId: string;
      sport: string;
      wagerType: string;
      outcomes: readonly RecentOutcome[];
    };
    'dfs/GET_RECOMMENDED_LINES_COMPLETED': {
      lines: readonly LineGroup[];
      /** Forgets those of other sports. */
      overrideCache?: boolean;
    };
  }
}

export const initialGameData: GameDataState = {
  scoresForDfs: {},
  pickTotalsByGameId: {},
  pickPercentageForLineInGame: {},
  recentOutcomesByPlayerId: {},
  recommendedLineGroups: {},
};

type LineName = Record<'sport' | 'season' | 'gameId' | 'wagerType' | 'subjectId', string> & {
  subjectType?: string;
};

/**
 * The order of the parts is fixed, and a missing subjectType counts as "player", so both spellings
 * reach the same entry. For example nfl, 2024, game 401, passing_yards and subject 4034 give
 * "nfl__2024__401__passing_yards__over_under__player__4034".
 */
export const getPickPercentageKey = ({
  sport,
  season,
  gameId,
  wagerType,
  subjectType,
  subjectId,
}: LineName) =>
  [sport, season, gameId, wagerType, 'over_under', subjectType || 'player', subjectId].join('__');

export const getRecentOutcomesKey = (sport: string, wagerType: string, playerId: string) =>
  [sport, wagerType, playerId].join('__');

/**
 * Lays the new totals over the held ones by game id: a game in the answer has its totals replaced,
 * the others keep theirs, and an empty answer removes nothing.
 */
function takeTotals(
  { pickTotalsByGameId }: GameDataState,
  { pickTotals }: { pickTotals: readonly GamePickTotals[] },
) {
  const totals = indexBy(pickTotals, ({ game_id }) => game_id);
  return { pickTotalsByGameId: { ...pickTotalsByGameId, ...totals } };
}

/** What is picked depends on whether a game has begun, and when it will. The clock is of no interest. */
const followGames = ({ scoresForDfs }: GameDataState, { scores }: { scores: readonly Game[] }) => ({
  scoresForDfs: scores.reduce((map, score) => {
    const { sport, game_id: gameId } = score;
    const held: Game | undefined = map[sport]?.[gameId];
    const isKnown = held?.status === score.status && held.start_time === score.start_time;
    // The map stays the same object when the game isn't held, when status and start time are
    // unchanged, or when getLatestScore picks the held game. The last test is by identity, so it
    // relies on getting back the very object that was passed in. A held pre_game that meets a
    // newer in_game is merged; a late pre_game then differs in status but loses to the held game.
    return !held || isKnown || getLatestScore([held, score]) === held
      ? map
      : withEntryAt(map, [sport, gameId], mergeRecord(held, score));
  }, scoresForDfs),
});

export const gameDataChanges: Changes<GameDataState> = {
  'dfs/GET_SCORES_FOR_DFS_COMPLETED': ({ scoresForDfs }, { games, sports }) => ({
    scoresForDfs: sports.reduce((map, sport) => {
      // Each sport asked for is replaced as a whole, so held games that the answer leaves out are
      // dropped. Sports outside the list keep their games, and games of such sports are ignored.
      const ofSport = games.filter((game) => game.sport === sport);
      return withEntry(
        map,
        sport,
        keepEqual(
          map[sport],
          indexBy(ofSport, ({ game_id }) => game_id),
        ),
      );
    }, scoresForDfs),
  }),

  'score/ON_SCORES_UPDATED': (state, { scores }) =>
    followGames(state, { scores: scores.map(({ score }) => score) }),
  // Whoever was away at kick-off hears of it by these.
  'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED': followGames,
  'score/GET_SCORES_BY_WEEK_COMPLETED': followGames,
  'score/GET_SCORES_BY_DATE_COMPLETED': followGames,
  'score/GET_SCORES_BY_DATE_REST_COMPLETED': followGames,
  'score/GET_ALL_SCORES_COMPLETED': followGames,

  'dfs/GET_GAME_PICK_TOTALS_COMPLETED': takeTotals,
  'dfs/GET_GAME_PICK_TOTALS_BY_WEEK_COMPLETED': takeTotals,

  'dfs/GET_PICK_PERCENTAGE_FOR_LINE_BY_GAME_COMPLETED': (
    { pickPercentageForLineInGame: held },
    { sport, season, gameId, pickPercentages },
  ) => {
    // Sport, season and game come from the payload, and only the kind of line and the subject from
    // each share. Shares of other games stay, since the new ones are spread over the held.
    const shares = indexBy(pickPercentages, (share) =>
      getPickPercentageKey({
        sport,
        season,
        gameId,
        wagerType: share.wager_type ?? '',
        subjectType: share.subject_type,
        subjectId: share.subject_id,
      }),
    );
    return { pickPercentageForLineInGame: { ...held, ...shares } };
  },

  'dfs/GET_RECENT_OUTCOMES_BY_PLAYER_COMPLETED': (
    { recentOutcomesByPlayerId },
    { sport, wagerType, playerId, outcomes },
  ) => ({
    recentOutcomesByPlayerId: withEntry(
      recentOutcomesByPlayerId,
      getRecentOutcomesKey(sport, wagerType, playerId),
      outcomes,
    ),
  }),

  'dfs/GET_RECOMMENDED_LINES_COMPLETED': ({ recommendedLineGroups }, { lines, overrideCache }) => {
    // Made afresh in each call, so the pushes below never alter a list that is already in the
    // state.
    const bySport: Record<string, LineGroup[]> = {};
    for (const line of lines) {
      bySport[line.sport] ??= [];
      bySport[line.sport].push(line);
    }
    // A sport in the answer has its whole list replaced, not extended: held nhl [a] and a new nhl
    // [b] end as [b]. Without overrideCache an empty answer changes no list; with it, an empty
    // answer clears them all.
    return {
      recommendedLineGroups: { ...(overrideCache ? {} : recommendedLineGroups), ...bySport },
    };
  },
};
