import { field, query } from '@/core/api';
import type { Player, PlayerNews, PlayerStatLine, StatCategory } from './types';

export type Fields<Record> = readonly (keyof Record & string)[];

/** What a player's card tells of him. */
const BIOGRAPHY =
  'player_id team number position first_name last_name age height injury_status injury_start_date injury_notes injury_body_part weight years_exp college';
const PLAYER = `${BIOGRAPHY} sport fantasy_positions status active metadata`;
const NEWS = 'metadata player_id published source source_key sport';
const STAT_LINE =
  'category company date game_id opponent player player_id season season_type sport stats team week';

interface PlayerName {
  sport: string;
  player_id: string;
}

interface Week {
  sport: string;
  season: string;
  season_type: string;
  week: number;
  category: StatCategory;
}

/** What callers may narrow: the record's own field names are the only ones that compile. */
interface Narrowed<Record> {
  fields?: Fields<Record>;
}

const select = (usual: string, fields?: readonly string[]) =>
  Array.isArray(fields) ? fields.join(' ') : usual;

const PLAYER_NAME = { sport: 'String', player_id: 'String' } as const;

export const getPlayerRequest = query<PlayerName, Player>('get_player', PLAYER_NAME, PLAYER);

export const playerField = (sport: string, playerId: string) =>
  field<Player>(
    'get_player',
    { sport: ['String', sport], player_id: ['String', playerId] },
    BIOGRAPHY,
  );

export const getActivePlayersRequest = ({ fields, sport }: { sport: string } & Narrowed<Player>) =>
  query<{ sport: string }, Player[]>(
    'get_active_players',
    { sport: 'String' },
    select(PLAYER, fields),
  )({ sport });

interface Search {
  sport: string;
  prefix: string;
}

export const searchPlayersRequest = ({ fields, sport, prefix }: Search & Narrowed<Player>) =>
  query<Search, Player[]>(
    'search_players',
    { sport: 'String', prefix: 'String' },
    select(PLAYER, fields),
  )({ sport, prefix });

export const getPlayerNewsRequest = query<PlayerName & { limit: number }, PlayerNews[]>(
  'get_player_news',
  { ...PLAYER_NAME, limit: 'Int' },
  NEWS,
);

export const latestNewsField = (sport: string, playerId: string) =>
  field<PlayerNews[]>(
    'get_player_news',
    { sport: ['String', sport], player_id: ['String', playerId], limit: ['Int', 1] },
    NEWS,
  );

export const getPlayerOutlookRequest = query<PlayerName & { season: string }, PlayerNews>(
  'get_player_outlook',
  { ...PLAYER_NAME, season: 'String' },
  NEWS,
);

export const playerStatsField = (
  playerId: string,
  { sport, season, category, season_type, week, fields }: Week & Narrowed<PlayerStatLine>,
) =>
  field<PlayerStatLine>(
    'get_player_stats',
    {
      player_id: ['String', playerId],
      sport: ['String', sport],
      season: ['String', season],
      category: ['String', category],
      season_type: ['String', season_type],
      week: ['Int', week],
    },
    select(STAT_LINE, fields),
  );

export const getWeeklyStatsRequest = query<
  Week & { order_by: string; positions: readonly string[] },
  PlayerStatLine[]
>(
  'weekly_stats',
  {
    category: 'String',
    sport: 'String',
    season: 'String',
    season_type: 'String',
    week: 'Int',
    order_by: 'String',
    positions: '[String]',
  },
  STAT_LINE,
);
