import type { ById } from '@/utils/records';
import type { Player, PlayerStatLine, ScheduledGame } from './types';

export interface PlayerState {
  /** Sport → player → record: the sport's whole database. */
  playerInfoMap: ById<ById<Player>>;
  /** Sport → player → injury report, laid over the database whenever either comes. */
  injuries: ById<ById<Partial<Player>>>;
  /** Players that were asked for one by one. */
  playersMap: ById<Player>;
  /** Player stat key → the line, and → the player's record at that time. */
  scoreAndProjectionMap: ById<PlayerStatLine>;
  scoreAndProjectionPlayersMap: ById<Player>;
  /** "<sport>_<season>_<week>_<stat or proj>" → whether that week's lines are here. */
  scoreAndProjectionDataFetchMap: ById<true>;
  /** Sport → season → season type → team → week − 1 → the game, or all where there are several. */
  scheduleByTeam: ById<ById<ById<ById<readonly (ScheduledGame | ScheduledGame[] | undefined)[]>>>>;
}

export const initialState: PlayerState = {
  playerInfoMap: {},
  injuries: {},
  playersMap: {},
  scoreAndProjectionMap: {},
  scoreAndProjectionPlayersMap: {},
  scoreAndProjectionDataFetchMap: {},
  scheduleByTeam: {},
};

declare module '@/core/store/types' {
  interface RootState {
    player: PlayerState;
  }
}
