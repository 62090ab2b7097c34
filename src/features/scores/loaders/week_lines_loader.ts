import type { AppDispatch, GetState, Operation, RootState } from '@/core/store';
import { isLimitedConnection } from '@/state/network';
import {
  getWeeklyProjectionsByPositions,
  getWeeklyStatsByPositionsRetryable,
  type Player,
  type PlayerWeekRequest,
} from '@/state/player';
import { type GameWeek, getHasActiveGamesForSport, getWeekKey } from '@/state/score';
import { Duration } from '@/utils/duration';
import type { ById } from '@/utils/records';

/** The server's lists lag behind the games: after a break they are read until one is newer. */
const POLLING = { retries: 3, delay: Duration.seconds(5), backoff: 2 };

function getCurrentWeek({ sportInfo }: RootState, sport: string) {
  const {
    league_season: season,
    season_type: seasonType,
    display_week: week,
  } = sportInfo[sport] ?? {};
  return { season, seasonType, week };
}

function isBeingPlayed(state: RootState, asked: GameWeek): boolean {
  const { season, seasonType, week } = getCurrentWeek(state, asked.sport);
  return (
    getWeekKey({ season, seasonType, week }) === getWeekKey(asked) &&
    getHasActiveGamesForSport(state, asked.sport, season, seasonType, week)
  );
}

/** Week by week, the positions of the active players among those asked for. */
function groupByWeek(players: ById<Player>, requests: readonly PlayerWeekRequest[]) {
  const groups = new Map<string, { week: GameWeek; positions: Set<string> }>();
  for (const { playerId, ...week } of requests.filter(Boolean)) {
    const { active, fantasy_positions } = players[playerId] ?? {};
    const group = groups.get(getWeekKey(week)) ?? { week, positions: new Set() };
    for (const position of (active && fantasy_positions) || []) group.positions.add(position);
    groups.set(getWeekKey(week), group);
  }
  return [...groups.values()];
}

/** Week key → the positions that were asked for. */
type Memory = Map<string, Set<string>>;

/** Remembers the positions, and returns those that it did not know. */
function remember(memory: Memory, week: GameWeek, positions: Set<string>): string[] {
  const known = memory.get(getWeekKey(week)) ?? new Set();
  memory.set(getWeekKey(week), new Set([...known, ...positions]));
  return [...positions].filter((position) => !known.has(position));
}

const loadStats =
  (asked: GameWeek, positions: string[], isReconnecting: boolean) =>
  (dispatch: AppDispatch, getState: GetState) => {
    const { sport, season, seasonType, week } = asked;
    const fetchStats = getWeeklyStatsByPositionsRetryable({
      ...(isReconnecting && !isLimitedConnection(getState()) && POLLING),
      gate: (retry, last, state) =>
        isBeingPlayed(state, asked) && (retry === 1 || ('etagsMatch' in last && !!last.etagsMatch)),
    });
    return fetchStats(dispatch, getState)(sport, season, week, seasonType, positions, true);
  };

const loadProjections = ({ sport, season, seasonType, week }: GameWeek, positions: string[]) =>
  getWeeklyProjectionsByPositions(sport, season, week, seasonType, positions, 'ppr');

const hasEntries = (players?: ById<Player>) => Object.keys(players ?? {}).length > 0;

/** Turns the wishes of single rows into one request a week, for the positions not yet fetched. */
export class WeekLinesLoader {
  private readonly stats: Memory = new Map();
  private readonly projections: Memory = new Map();
  private readonly waiting: PlayerWeekRequest[] = [];
  private isReconnecting = false;

  constructor(private readonly sport: string) {}

  /** Until the database of players is here, nobody's position is known: the requests wait. */
  load(requests: readonly PlayerWeekRequest[]): Operation<void> {
    return (dispatch, getState) => {
      this.waiting.push(...requests);
      const players = getState().player.playerInfoMap[this.sport];
      if (this.waiting.length === 0 || !hasEntries(players)) return;
      const { isReconnecting } = this;
      for (const { week, positions } of groupByWeek(players, this.waiting.splice(0))) {
        const unknown = remember(this.stats, week, positions);
        const wanted = isReconnecting ? [...positions] : unknown;
        if (wanted.length > 0) dispatch(loadStats(week, wanted, isReconnecting));

        const toProject = remember(this.projections, week, positions);
        if (toProject.length === 0) continue;
        dispatch(loadProjections(week, toProject));
        this.isReconnecting = false;
      }
    };
  }

  /** Only the present week's statistics can have moved on meanwhile. */
  onForeground(): Operation<void> {
    return (_dispatch, getState) => {
      this.isReconnecting = true;
      this.stats.delete(getWeekKey(getCurrentWeek(getState(), this.sport)));
    };
  }

  /** Whatever was asked for without a network has not come. */
  onNetwork(): void {
    this.isReconnecting = true;
    this.stats.clear();
    this.projections.clear();
  }
}
