import type { World } from '../../domain';
import type { LeagueState } from '../../leagues/types';
import { postMessage } from '../post';
import type { News } from './news';

export const postNews = (
  world: World,
  { league }: LeagueState,
  news?: Pick<News, 'text'> & Partial<News>,
  created?: number,
) =>
  news &&
  // A copy: the message says how things were, whatever becomes of them.
  postMessage(
    world,
    { type: 'league', id: league.league_id },
    { ...structuredClone(news), created },
  );
