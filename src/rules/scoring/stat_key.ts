import { StringBuilder } from '@/utils/string_builder';

interface StatLookUp {
  playerId?: string;
  sport?: string;
  seasonType?: string;
  season?: string;
  gameId?: string | null;
  category?: 'stat' | 'proj';
  week?: number | null;
}

/** Where the store holds a player's line: football's by the week, if one is given, else by game. */
export const getPlayerStatLookUpKey = ({ gameId, week, category, ...place }: StatLookUp = {}) =>
  StringBuilder.Store.Player.StatKey({
    ...place,
    roundOrWeekOrGameId: (place.sport === 'nfl' && week) || gameId,
    statType: category,
  });
