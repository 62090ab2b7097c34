/*
 * Sets what a league member's mascot shows in a given week: the mascot itself, its emotion or its
 * message. The three server changes share one helper, which derives the action types from a name
 * and reloads the league's teams afterwards. The emotion picked for a message is a store action
 * alone and involves no request.
 */
import type { Answered } from '@/core/api';
import { serverOperation, storeAction } from '@/core/store';
import * as requests from '../requests/members';
import type { LeagueUser } from '../types';
import { reloadTeams } from './reloads';

/**
 * Each name is the middle of two action types: 'UPDATE_LEAGUE_MASCOT' becomes
 * 'league/UPDATE_LEAGUE_MASCOT_COMPLETED' or 'league/UPDATE_LEAGUE_MASCOT_ERROR'. Renaming one
 * here changes what the store must listen for.
 */
type MascotChange =
  'UPDATE_LEAGUE_MASCOT' | 'UPDATE_LEAGUE_MASCOT_EMOTION' | 'UPDATE_LEAGUE_MASCOT_MESSAGE';

/** Changes what a member's mascot shows in one week. */
const changeMascot = (
  name: MascotChange,
  leagueId: string,
  leg: number,
  request: () => Promise<Answered<LeagueUser>>,
) =>
  serverOperation({
    request,
    completed: (leagueUser) => ({ type: `league/${name}_COMPLETED`, leagueUser, leagueId, leg }),
    failed: { type: `league/${name}_ERROR` as const, leagueId, leg },
    reload: reloadTeams(leagueId),
  });

/**
 * Empty texts are turned into undefined, so an unset item, emotion or item type isn't sent as an
 * empty value.
 */
export const updateLeagueMascot = (
  leagueId: string,
  leg: number,
  itemId?: string,
  emotion?: string,
  itemTypeId?: string,
) =>
  changeMascot('UPDATE_LEAGUE_MASCOT', leagueId, leg, () =>
    requests.setMascotRequest({
      league_id: leagueId,
      leg,
      mascot_item_id: itemId || undefined,
      emotion: emotion || undefined,
      mascot_item_type_id: itemTypeId || undefined,
    }),
  );

export const updateLeagueMascotEmotion = (leagueId: string, leg: number, emotion?: string) =>
  changeMascot('UPDATE_LEAGUE_MASCOT_EMOTION', leagueId, leg, () =>
    requests.setMascotEmotionRequest({ league_id: leagueId, leg, emotion }),
  );

/**
 * Blanks around the message are cut off, so ' Go! ' goes out as 'Go!'. The emotion is passed on as
 * given.
 */
export const updateLeagueMascotMessage = (
  leagueId: string,
  leg: number,
  message: string,
  emotion?: string,
) =>
  changeMascot('UPDATE_LEAGUE_MASCOT_MESSAGE', leagueId, leg, () =>
    requests.setMascotMessageRequest({
      league_id: leagueId,
      leg,
      message: message.trim(),
      emotion,
    }),
  );

export const setMascotMessageEmotion = (emotion: string) =>
  storeAction({
    type: 'league/SET_MASCOT_MESSAGE_EMOTION',
    emotion,
  });
