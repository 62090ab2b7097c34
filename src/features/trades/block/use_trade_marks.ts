/*
 * Gives a box or sheet the trade block and interest marks of one player or pick, with the handlers
 * that change them. The subject is turned into a league key, under which the stored marks are read
 * and the changes dispatched. Both marks go through the same toggle, which differs only in the
 * stored value and the action it saves with.
 */
import { openGlobalModal, type Question } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { triggerHaptic } from '@/platform/haptics';
import { getPickKey, parsePickTrade } from '@/rules/league';
import { getPlayerName } from '@/rules/players';
import {
  addPlayerOrPickTradeBlock,
  getPlayerStatusLikesData,
  likePlayerOrPick,
  removePlayerOrPickTradeBlock,
  unlikePlayerOrPick,
} from '@/state/league';
import type { Player } from '@/state/player';
import { useSavedValue, useSending } from '@/ui/hooks';
import { useMyRosterId } from '@/v2/fantasy_tab/hooks';
import { type Team, useManager } from '../manager';

/**
 * The undefined counterpart in each branch lets code destructure both fields without checking the
 * type first, and makes passing both a type error.
 */
export type PlayerOrPick =
  | { type: 'player'; player: Player; pickTradeFormat?: undefined }
  | { type: 'pick'; pickTradeFormat: string; player?: undefined };

/** The id under which the league keeps its marks. */
export function getTradeBlockKey({ player, pickTradeFormat = '' }: PlayerOrPick): string {
  // A format that parses as a pick decides the key; otherwise the player's id is used. Reads and
  // writes must both use this key, or a change would land on a different mark from the one shown.
  const pick = parsePickTrade(pickTradeFormat);
  return pick ? getPickKey(pick) : (player?.player_id ?? '');
}

/** A mark that turns at once, one press at a time, and turns back when the server refuses. */
function useMark(stored: boolean, save: Parameters<typeof useSavedValue<boolean>>[1]) {
  const [isOn, choose] = useSavedValue(stored, save);
  const { send } = useSending();
  // The question is optional: with one, the request gives a haptic tap before saving; without one,
  // it goes straight to the save. The new value is the opposite of what is shown at that render.
  const toggle = (ask?: Question) =>
    send({
      ask,
      async request() {
        if (ask) triggerHaptic('impactMedium');
        await choose(!isOn);
        return undefined;
      },
    });
  return [isOn, toggle] as const;
}

/** Whether a team's player or pick is on the block, who is interested, and the way to change both. */
export function useTradeMarks({ leagueId, rosterId }: Team, subject: PlayerOrPick) {
  const dispatch = useAppDispatch();
  const key = getTradeBlockKey(subject);
  const myRosterId = useMyRosterId(leagueId);
  const ownerName = useManager(leagueId, rosterId).name;
  const likes = useAppSelector((state) =>
    getPlayerStatusLikesData(state, leagueId, key, rosterId, myRosterId),
  );
  // It names the team that set it, so it is void after a trade.
  const isListed = useAppSelector(
    ({ league }) => league.leaguePlayersStatusMap[leagueId]?.[key]?.settings?.otb === rosterId,
  );
  // The callback receives the value being switched to, so true adds the mark and false removes it.
  const [isOnTradeBlock, toggleBlock] = useMark(isListed, (isOn) =>
    isOn
      ? dispatch(addPlayerOrPickTradeBlock(leagueId, key))
      : dispatch(removePlayerOrPickTradeBlock(leagueId, key)),
  );
  const [isInterested, toggleInterest] = useMark(likes.isInterested, (isOn) =>
    dispatch((isOn ? likePlayerOrPick : unlikePlayerOrPick)(leagueId, key)),
  );
  const isOwnRoster = rosterId === myRosterId;
  const name = subject.player ? getPlayerName(subject.player) : 'draft pick';

  return {
    hasTeam: myRosterId !== undefined,
    isOwnRoster,
    isOnTradeBlock,
    isInterested,
    numInterested: likes.numInterested,
    // The wording follows the state before the press: a listed player is offered for removal, an
    // unlisted one for adding.
    pressTradeBlock: () =>
      toggleBlock({
        title: isOnTradeBlock ? `Remove ${name} from trade block` : `Add ${name} to trade block`,
        message: 'Please confirm',
      }),
    // On the user's own roster this opens the list of interested teams and changes no mark. On
    // another team's, showing interest asks first, while withdrawing it passes no question and so
    // goes through without a confirmation.
    pressInterest() {
      const message = `Let @${ownerName} know you are interested in this ${subject.player ? 'player' : 'draft pick'}`;
      if (isOwnRoster)
        openGlobalModal({ modal: 'trade_interest', modalParams: { leagueId, ...subject } });
      else toggleInterest(isInterested ? undefined : { title: 'Indicate Interest', message });
    },
  };
}

export type TradeMarks = ReturnType<typeof useTradeMarks>;
