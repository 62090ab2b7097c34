import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './events';
export * from './operations/champions';
export * from './operations/draft_picks';
export * from './operations/history';
export * from './operations/league_detail';
export * from './operations/league_settings';
export * from './operations/leagues';
export * from './operations/lineups';
export * from './operations/mascots';
export * from './operations/matchups';
export * from './operations/members';
export * from './operations/player_statuses';
export * from './operations/pool_entries';
export * from './operations/rosters';
export * from './operations/tournaments';
export * from './operations/trades';
export * from './operations/transaction_lists';
export * from './operations/waivers';
export { getTournamentKey } from './pool_changes';
export * from './selectors';
export type { LeagueState, LiveUpdates, TransactionCounts, TrendingPlayer } from './state';
export type * from './types';

registerSelectors(selectors);

export { leagueSocketEvents } from './socket_events';
