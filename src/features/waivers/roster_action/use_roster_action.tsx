/*
 * Joins the decision about a player with the means to carry it out. The store yields the player,
 * the decision, the week and the user's roster; `perform` then runs the handler that matches the
 * decided action. Drops are sent from here, trades go to the trade center, and adds and claims go
 * to a sheet, either the caller's or the one returned in `modals`. A thinner hook adapts all this
 * for lists of leagues.
 */
import { useState } from 'react';
import { alertReason } from '@/core/message_bus';
import { useAppDispatch, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { openTradeFor } from '@/features/trades/open_trade_center';
import { getPlayerName } from '@/rules/players';
import { addAndDropPlayers, getLeagueOwnedPlayers, getMyRosterId } from '@/state/league';
import type { Player } from '@/state/player';
import { useSending } from '@/ui/hooks';
import { LeagueAddPlayerMultipleModal } from '../add_player/league_add_player_modal';
import { getLeagueWeek, useWaiverFacts } from '../waiver_status';
import { decideRosterAction } from './decide_roster_action';
import { objectToAdd, objectToDrop } from './objections';

export interface RosterActionOptions {
  /** Both are looked up when they are missing. */
  player?: Player;
  /**
   * Null counts as missing too, and the team of the player's record is then used.
   */
  team?: string | null;
  /** Opens the add sheet in the caller's own way. */
  onPressAddPlayer?: (player: Player, status: string) => void;
  onCloseTradeCenter?: (player: Player) => void;
  /** Without it the first error is told in an alert. */
  onErrors?: (errors: string[]) => void;
}

function usePlayerRecord(leagueId: string, playerId: string, given?: Player): Player {
  // The caller's player comes first, then the sport's player map, then the copy held by the roster
  // that owns him.
  const held = useAppSelector((state) => {
    if (given) return given;
    const { leaguesMap, rostersInLeagueMap } = state.league;
    const rosterId = getLeagueOwnedPlayers(state, leagueId)[playerId]?.roster_id;
    return (
      state.player.playerInfoMap[leaguesMap[leagueId]?.sport]?.[playerId] ??
      rostersInLeagueMap[leagueId]?.[rosterId]?.player_map?.[playerId]
    );
  });
  // With no record anywhere, a bare object with the id stands in, so callers get a player even
  // before the data is loaded.
  return held ?? { player_id: playerId };
}

/** What fits a player and the user, and how it is done: behind both of the buttons that offer it. */
export function useRosterAction(leagueId: string, playerId: string, options: RosterActionOptions) {
  const { onPressAddPlayer, onCloseTradeCenter, onErrors = alertReason } = options;
  const dispatch = useAppDispatch();
  const player = usePlayerRecord(leagueId, playerId, options.player);
  const team = options.team ?? player.team;
  // The decision is compared field by field, so an equal one built anew does not render the row
  // again.
  const decision = useAppSelectorShallowEqual((state) =>
    decideRosterAction(state, leagueId, playerId, team),
  );
  const { sport, week } = useAppSelectorShallowEqual((state) => getLeagueWeek(state, leagueId));
  const myRosterId = useAppSelector((state) => getMyRosterId(state, leagueId) ?? 0);
  // It keeps his status, which changes when he is added.
  const [sheet, setSheet] = useState<{
    /**
     * Closing sets this to false and keeps the other fields, so the sheet stays mounted with the
     * same player while it is hidden.
     */
    visible: boolean;
    playerData: Player;
    playerStatus: string;
  }>();
  const { loading, send } = useSending();
  useWaiverFacts(leagueId);

  // The defaults cover the time when there is no decision; `action` stays undefined then, and
  // `perform` does nothing.
  const { action, rosterId = 0, status = 'free_agent' } = decision ?? {};

  // An objection ends the drop before the user is asked to confirm anything.
  const drop = () => {
    const objection = dispatch(objectToDrop(leagueId, playerId));
    if (objection) return onErrors([objection]);
    send({
      ask: {
        title: 'Are you sure?',
        message: 'Please confirm you want to drop this player',
        confirm: 'Drop',
        isDestructive: true,
      },
      // Nothing is added, hence the empty map; the drop map pairs the player with the roster he
      // leaves, such as { '42': 3 }.
      request: () =>
        dispatch(addAndDropPlayers(leagueId, 'free_agent', {}, { [playerId]: rosterId }, week)),
      toast: { icon: 'success', text: `${getPlayerName(player)} has been released!` },
      onErrors,
    });
  };

  // Here `rosterId` is the roster that holds the player, the partner in the trade, and
  // `myRosterId` is the side that asks for him.
  const trade = () => {
    const onClose = () => onCloseTradeCenter?.(player);
    openTradeFor({ kind: 'player', text: playerId, from: rosterId }, myRosterId, {
      leagueId,
      myRosterId,
      onClose,
    });
  };

  const add = () => {
    const objection = dispatch(objectToAdd(leagueId, player));
    if (objection) return onErrors([objection]);
    // A caller with its own sheet gets the player and status, and the local sheet is not opened.
    if (onPressAddPlayer) return onPressAddPlayer(player, status);
    setSheet({ visible: true, playerData: player, playerStatus: status });
  };

  // A free agent, a new claim and a claim already placed all lead to the same sheet; the status
  // passed along tells it which kind of pickup this is.
  const handlers = { drop, trade, add, claim: add, claimed: add };
  return {
    decision,
    player,
    loading,
    perform: () => {
      if (action && decision?.isAllowed) handlers[action]();
    },
    modals: sheet && (
      <LeagueAddPlayerMultipleModal
        {...sheet}
        leagueId={leagueId}
        onClose={() => setSheet({ ...sheet, visible: false })}
        sport={sport}
      />
    ),
  };
}

/** For a list of leagues: there, a claim that has been placed only says so. */
export function usePlayerRosterActions(
  leagueId: string,
  playerId: string,
  options: Pick<RosterActionOptions, 'onCloseTradeCenter'> = {},
) {
  const { decision, loading, perform, modals } = useRosterAction(leagueId, playerId, options);
  // Without a decision the row shows a disabled 'add', because `disabled` below is true for an
  // undefined decision as well.
  const action = decision?.action ?? 'add';
  const onAction = () => {
    if (action !== 'claimed') perform();
  };
  return { action, disabled: !decision?.isAllowed, loading, onAction, modals };
}
