import { mutation, query } from '@/core/api';

export const favoriteTeamsRequest = query<{ sport: string }, { team: string }[]>(
  'get_favorite_teams',
  { sport: 'String!' },
  'team',
);

export const setFavoriteTeamsRequest = mutation<
  { sport: string; teams: readonly string[] },
  unknown
>('set_favorite_teams', { sport: 'String!', teams: '[String]' });
