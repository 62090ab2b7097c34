/*
 * Builds the store operations for what is written and shown about players: news, outlooks and
 * highlights. What concerns one player or a list of ids goes through serverOperation, which gets a
 * request and the actions for its outcomes; news times and highlights are cached reads with a path
 * of their own. One function asks no server at all and just looks into the store.
 */
import { cachedRead, pathOf } from '@/core/api';
import { type Operation, serverOperation } from '@/core/store';
import type { ById } from '@/utils/records';
import { getPlayerNewsRequest, getPlayerOutlookRequest, latestNewsField } from '../requests';
import type { PlayerHighlights, PlayerNews } from '../types';
import { askForEach } from './ask_for_each';

export const getPlayerNews = (sport: string, playerId: string, limit = 10) =>
  serverOperation({
    request: () => getPlayerNewsRequest({ sport, player_id: playerId, limit }),
    // An undefined answer becomes an empty list, so the action carries an array for a player
    // without news too. The default doesn't replace null.
    completed: (news = []) => ({ type: 'player/GET_PLAYER_NEWS_COMPLETED', news, playerId, sport }),
    failed: { type: 'player/GET_PLAYER_NEWS_ERROR' },
  });

/** The latest item about each of the players. */
export const getPlayerNewsByIds = (sport: string, playerIds: readonly string[]) =>
  serverOperation({
    start: { type: 'player/GET_PLAYER_NEWS_FOR_IDS', sport, playerIds },
    // All the ids travel in one request, with one field for each. A player whose field brought no
    // answer is missing from the resulting map, so a reader has to reckon with absent ids.
    request: () =>
      askForEach('get_player_news_for_ids', playerIds, (id) => latestNewsField(sport, id)),
    completed: (newsByPlayerId = {}) => ({
      type: 'player/GET_PLAYER_NEWS_FOR_IDS_COMPLETED',
      sport,
      newsByPlayerId,
    }),
    failed: { type: 'player/GET_PLAYER_NEWS_FOR_IDS_ERROR' },
  });

/** So long does a player's latest news count as recent. */
export const NEWS_HOURS = 36;

/** Who has been in the news within so many hours, and when. */
export const getPlayerNewsUpdated = (sport: string, lookbackHours?: number) =>
  cachedRead({
    type: 'player/GET_PLAYER_NEWS_UPDATED_COMPLETED',
    path: [sport, lookbackHours],
    minutes: 5,
    url: pathOf`/players/${sport}/news_updated`,
    params: { lookback_hours: lookbackHours },
    // The hours asked for are part of the path but not of the action: 24 and 36 are timed apart,
    // yet their answers look alike to the store.
    payload: (data: ById<number>) => ({ sport, data }),
    failed: { type: 'player/GET_PLAYER_NEWS_UPDATED_ERROR' },
  });

export const getPlayerOutlook = (sport: string, playerId: string, season: string) =>
  serverOperation({
    // The season only shapes the request; the completed action names just the player and the
    // sport.
    request: () => getPlayerOutlookRequest({ sport, player_id: playerId, season }),
    // A player without an outlook gets an empty object, so that the store can tell "asked, and
    // there is none" from "not asked yet", which the local getter below shows as undefined.
    completed: (outlook) => ({
      type: 'player/GET_PLAYER_OUTLOOK_COMPLETED',
      data: outlook ?? {},
      playerId,
      sport,
    }),
    failed: { type: 'player/GET_PLAYER_OUTLOOK_ERROR' },
  });

/**
 * Runs at once and without a request. The result is undefined both when the sport has no outlooks
 * yet and when only this player's is missing.
 */
export const getLocalPlayerOutlookData =
  (sport: string, playerId: string): Operation<{ playerOutlook?: Partial<PlayerNews> }> =>
  (_dispatch, getState) => ({ playerOutlook: getState().player.playerOutlook[sport]?.[playerId] });

export const getPlayerHighlights = (sport: string, playerId: string) =>
  cachedRead({
    type: 'player/GET_PLAYER_HIGHLIGHTS_COMPLETED',
    path: [sport, playerId],
    minutes: 5,
    url: pathOf`/players/${sport}/${playerId}/highlights`,
    // The url already names the player, so the answer doesn't have to; sport and playerId are
    // added here to say whose highlights these are.
    payload: (highlights: PlayerHighlights) => ({ highlights, sport, playerId }),
    failed: { type: 'player/GET_PLAYER_HIGHLIGHTS_ERROR' },
  });
