import { query } from '@/core/api';
import type { Player } from './types';

const PLAYER_FIELDS =
  'player_id sport team number position fantasy_positions first_name last_name age height weight years_exp college status active injury_status injury_start_date injury_notes injury_body_part metadata';

export const getPlayerRequest = query<{ sport: string; player_id: string }, Player>(
  'get_player',
  { sport: 'String', player_id: 'String' },
  PLAYER_FIELDS,
);
