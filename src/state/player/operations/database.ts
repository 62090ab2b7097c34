import { cachedRead, type Failure, pathOf, read } from '@/core/api';
import { logException } from '@/core/crash';
import { LocalCache } from '@/core/storage';
import { buildFailedAction, type Operation, type Outcome, storeAction } from '@/core/store';
import { localDatabase } from '@/platform/local_database';
import { Duration } from '@/utils/duration';
import { isRecent } from '@/utils/is_recent';
import { type ById, indexBy } from '@/utils/records';
import { shareRuns } from '@/utils/take_turns';
import type { Player } from '../types';

interface PlayersOptions {
  excludeInjury?: boolean;
}

/** A sport's whole player database. Resolves to the bare answer when the given tag still holds. */
export function getPlayersBySport(
  sport = 'nfl',
  { excludeInjury }: PlayersOptions = {},
  etag = '',
): Operation<
  Promise<
    Partial<Outcome<'player/GET_PLAYERS_BY_SPORT_COMPLETED'>> & {
      etagsMatch?: boolean;
      etag?: string;
    }
  >
> {
  return async (dispatch) => {
    const params = { exclude_injury: excludeInjury || undefined };
    const answer = await read(pathOf`/players/${sport}`, params, etag);
    if (answer.etagsMatch) return answer;
    if (answer.errors || !answer.data) {
      return dispatch(buildFailedAction({ type: 'player/GET_PLAYERS_BY_SPORT_ERROR' }, answer));
    }
    return dispatch({
      type: 'player/GET_PLAYERS_BY_SPORT_COMPLETED',
      players: answer.data,
      sport,
      etag: answer.etag,
    });
  };
}

/** Puts a sport's player database, by player id or as a list, in the place of the held one. */
export const initializePlayerInfoBySport = (
  sport: string,
  players: ById<Player> | readonly Player[],
) =>
  storeAction({
    type: 'player/INITIALIZE_PLAYER_INFO_BY_SPORT',
    sport,
    players: Array.isArray(players)
      ? indexBy<Player>(players, ({ player_id }) => player_id)
      : (players as ById<Player>),
  });

/** The tag has an entry of its own, so that asking with it doesn't take reading all the players. */
const keysOfCopy = (sport: string) => ({
  playersKey: `playerInfoBySport_${sport}`,
  tagKey: `playerInfoBySport_${sport}_etag`,
});

/** A copy that can't be read counts as none: the server has the original. */
async function readCopy<Value>(key: string): Promise<Value | undefined> {
  try {
    return JSON.parse((await LocalCache.get(key)) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

const shared = shareRuns();

/** When the server last said that a sport's players are the newest, or sent them. */
const checkedAt = new Map<string, number>();

/**
 * Brings a sport's player database into the store: from the device's copy at once, and from the
 * server if that has changed. Resolves to the failure, if there is one; what is held stays. Views
 * that ask for it together share one download.
 */
export const loadPlayerDatabase =
  (sport: string, options = { ignoreTag: false }): Operation<Promise<Partial<Failure>>> =>
  (dispatch, getState) =>
    // A session that has ended gives its downloads up: the next one has to begin its own.
    shared(`${getState().auth?.user?.user_id} ${sport} ${options.ignoreTag}`, () =>
      dispatch(downloadPlayers(sport, options)),
    );

const downloadPlayers =
  (sport: string, { ignoreTag }: { ignoreTag: boolean }): Operation<Promise<Partial<Failure>>> =>
  async (dispatch, getState) => {
    const { playersKey, tagKey } = keysOfCopy(sport);
    const isLoaded = () => sport in getState().player.playerInfoMap;
    const copy = isLoaded() ? undefined : await readCopy<ById<Player>>(playersKey);
    if (copy && !isLoaded()) dispatch(initializePlayerInfoBySport(sport, copy));

    const heldTag = isLoaded() && !ignoreTag ? await readCopy<string>(tagKey) : undefined;
    // Football's injuries change by the hour, and come on their own.
    const options = { excludeInjury: sport === 'nfl' };
    const { players, etag, errors } = await dispatch(getPlayersBySport(sport, options, heldTag));
    if (errors) return { errors };
    if (players && Object.keys(players).length === 0) return { errors: [] };
    checkedAt.set(sport, Date.now());
    if (!players) return {};

    dispatch(initializePlayerInfoBySport(sport, players));
    // Both or neither: a new tag beside older players would pass them off as the newest for good.
    const put = { [playersKey]: JSON.stringify(players), [tagKey]: JSON.stringify(etag ?? '') };
    await localDatabase.write({ put }).catch(logException);
    return {};
  };

const LASTING = Duration.hours(1);

/** Sees to it that who has changed his team shows there, also in an app that stays open for days. */
export const keepPlayerDatabase =
  (sport: string): Operation<Promise<Partial<Failure>>> =>
  async (dispatch, getState) =>
    sport in getState().player.playerInfoMap && isRecent(checkedAt.get(sport) ?? 0, LASTING)
      ? {}
      : dispatch(loadPlayerDatabase(sport));

/** All of a sport's players by id; the server is asked only while the store has none. */
export const getAllPlayers =
  (sport: string): Operation<Promise<ById<Player> | Failure>> =>
  async (dispatch, getState) => {
    const getHeld = (): ById<Player> | undefined => getState().player.playerInfoMap[sport];
    const { errors } = getHeld()
      ? { errors: undefined }
      : await dispatch(loadPlayerDatabase(sport));
    return getHeld() ?? (errors?.length ? { errors } : {});
  };

export const getLocalPlayerInfoMapData =
  (sport: string): Operation<{ playerInfoMap: ById<Player> }> =>
  (_dispatch, getState) => ({ playerInfoMap: getState().player.playerInfoMap[sport] ?? {} });

export const getInjuryStatuses = (sport = 'nfl') =>
  cachedRead({
    type: 'player/GET_INJURY_STATUSES_COMPLETED',
    path: [sport],
    minutes: 5,
    url: pathOf`/players/${sport}/injuries`,
    payload: (players: Record<string, Partial<Player>>) => ({ players, sport }),
    failed: { type: 'player/GET_INJURY_STATUSES_ERROR' },
  });
