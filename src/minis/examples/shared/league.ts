import type { MiniContext } from 'tavolen-minis';

/** The league that is chosen above the mini, or else the user's first. */
export const findLeague = ({ league, leaguesMap, userLeagueList }: MiniContext) =>
  league ?? (userLeagueList.length > 0 ? leaguesMap[userLeagueList[0]] : undefined);
