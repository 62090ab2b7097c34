/*
 * Maps kinds of request to functions that fetch the record concerned, each answering with data and
 * errors side by side. A kind without an entry, such as "channel", has no loader, so callers must
 * allow for undefined.
 */
import { type Answered, sendQuery } from '@/core/api';
import { dmField } from '@/state/dm/requests';
import { friendRequest } from '@/state/friend/requests';
import { getLeagueRequest } from '@/state/league/requests/leagues';
import type { RequestKind, TypeData } from './types';

type Loader = (typeId: string, otherUserId: string) => Promise<Answered<TypeData>>;

/**
 * The answer is keyed by the `dm` of the query, which is lifted out here to fit `Loader`.
 */
const loadDm: Loader = async (dmId) => {
  const { data, errors } = await sendQuery('type_data', { dm: dmField(dmId) });
  return { data: data?.dm, errors };
};

const loadLeague: Loader = (leagueId) => getLeagueRequest({ league_id: leagueId });

/** Loads what a request is about. The server tells it to whoever is asked, even before the yes. */
export const TYPE_DATA_LOADERS: Partial<Record<RequestKind, Loader>> = {
  // The `type_id` is ignored, since it names the sender, who may be the user himself.
  friend: (_, friendId) => friendRequest({ friend_id: friendId }),
  dm_single: loadDm,
  dm_group: loadDm,
  league: loadLeague,
  co_owner: loadLeague,
  matchmaking_invite: loadLeague,
  matchmaking_request: loadLeague,
};
