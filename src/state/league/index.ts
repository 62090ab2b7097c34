import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './events';
export * from './operations/history';
export * from './operations/league_detail';
export * from './operations/leagues';
export * from './operations/lineups';
export * from './operations/mascots';
export * from './operations/matchups';
export * from './operations/members';
export * from './operations/rosters';
export * from './selectors';
export type { LeagueState, TransactionCounts, TrendingPlayer } from './state';
export type * from './types';

registerSelectors(selectors);

export { leagueSocketEvents } from './socket_events';
