/*
 * Changes one part of a league's setup on the server per call: name, picture, metadata, settings,
 * scoring or roster positions. Calling a function here only describes the work as a server
 * operation, with a request, an action for the answer, an action for a failure and a reload of
 * that same league. The request is a closure, so building the operation sends nothing by itself.
 * Key-value maps pass through `encodeKeyValueLists` under the name of their field, while texts and
 * lists go out unchanged.
 */
import { serverOperation } from '@/core/store';
import { encodeKeyValueLists } from '@/utils/key_value_lists';
import * as requests from '../requests/leagues';
import type { LeagueSettings, NumberMap } from '../types';
import { reloadLeague } from './reloads';

export const updateLeagueName = (leagueId: string, name: string) =>
  serverOperation({
    request: () => requests.updateNameRequest({ league_id: leagueId, name }),
    // The name in the action is the one that was asked for; only the id is read from the answer.
    completed: (league) => ({
      type: 'league/UPDATE_LEAGUE_NAME_COMPLETED',
      league_id: league?.league_id,
      name,
    }),
    failed: { type: 'league/UPDATE_LEAGUE_NAME_ERROR' },
    reload: reloadLeague(leagueId),
  });

export const updateLeagueAvatar = (leagueId: string, avatarUrl: string) =>
  serverOperation({
    request: () => requests.updateAvatarRequest({ league_id: leagueId, avatar_url: avatarUrl }),
    // Here the answer counts: the store gets the server's `avatar`, not the `avatarUrl` that was
    // sent.
    completed: (league) => ({
      type: 'league/UPDATE_LEAGUE_AVATAR_COMPLETED',
      league_id: league?.league_id,
      avatar: league?.avatar,
    }),
    failed: { type: 'league/UPDATE_LEAGUE_AVATAR_ERROR' },
    reload: reloadLeague(leagueId),
  });

/** Replaces the whole map: keys that it leaves out are gone afterwards. */
export const updateLeagueMetadata = (
  leagueId: string,
  metadata: Readonly<Partial<Record<string, string>>>,
) =>
  serverOperation({
    request: () =>
      requests.updateMetadataRequest({
        league_id: leagueId,
        ...encodeKeyValueLists('metadata', metadata),
      }),
    // The id is the caller's and so is there even when the answer holds no league; `metadata` is
    // then undefined.
    completed: (league) => ({
      type: 'league/UPDATE_LEAGUE_METADATA_COMPLETED',
      league_id: leagueId,
      metadata: league?.metadata,
    }),
    failed: { type: 'league/UPDATE_LEAGUE_METADATA_ERROR' },
    reload: reloadLeague(leagueId),
  });

export const updateLeagueSettings = (leagueId: string, settings: LeagueSettings) =>
  serverOperation({
    request: () =>
      requests.updateSettingsRequest({
        league_id: leagueId,
        ...encodeKeyValueLists('settings', settings),
      }),
    // Carries the whole league of the answer, not the settings that were sent, and is made even if
    // that league is undefined.
    completed: (league) => ({ type: 'league/UPDATE_LEAGUE_SETTINGS_COMPLETED', league }),
    failed: { type: 'league/UPDATE_LEAGUE_SETTINGS_ERROR' },
    reload: reloadLeague(leagueId),
  });

export const updateScoringSettings = (leagueId: string, scoring: NumberMap) =>
  serverOperation({
    request: () =>
      requests.updateScoringRequest({
        league_id: leagueId,
        ...encodeKeyValueLists('scoring_settings', scoring),
      }),
    completed: (league) => ({ type: 'league/UPDATE_SCORING_SETTINGS_COMPLETED', league }),
    failed: { type: 'league/UPDATE_SCORING_SETTINGS_ERROR' },
    reload: reloadLeague(leagueId),
  });

export const updateRosterPositions = (leagueId: string, rosterPositions: readonly string[]) =>
  serverOperation({
    // The positions go out as one list, with the order and the repeats that the caller gave.
    request: () =>
      requests.updateRosterPositionsRequest({
        league_id: leagueId,
        roster_positions: rosterPositions,
      }),
    completed: (league) => ({ type: 'league/UPDATE_LEAGUE_ROSTER_POSITIONS_COMPLETED', league }),
    failed: { type: 'league/UPDATE_LEAGUE_ROSTER_POSITIONS_ERROR' },
    reload: reloadLeague(leagueId),
  });
