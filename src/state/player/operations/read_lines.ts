import { pathOf, type QueryParams, read } from '@/core/api';
import type { StatCategory } from '../types';

/** Where the API keeps a category's lines. */
export const ROOT_OF = { stat: 'stats', proj: 'projections' } as const;

/** Reads the lines of one player or team. Whoever has not played has none, which is no failure. */
export async function readLinesOf<Body>(
  category: StatCategory,
  sport: string,
  id: string,
  params: QueryParams,
) {
  const answer = await read<Body | null>(
    pathOf`/${ROOT_OF[category]}/${sport}/player/${id}`,
    params,
  );
  return { ...answer, data: answer.data ?? undefined };
}
