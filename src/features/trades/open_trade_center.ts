import { closeGlobalModal, showToast } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { navigateMain } from '@/navigation';
import { hasPassedTradeDeadline } from '@/rules/league';
import { addressTo, type TradeItem, toTradeSelection } from '@/rules/trades';
import { getIsShowLeagueTrade, getMyRosterId } from '@/state/league';

/** Whether a new trade can still be proposed; if not, the user is told. */
export function checkTradeDeadline(leagueId: string): boolean {
  const state = appStore.getState();
  const isLate = hasPassedTradeDeadline(state.league.leaguesMap[leagueId]);
  const hasTeam = getMyRosterId(state, leagueId) !== undefined;
  if (!isLate && (!hasTeam || getIsShowLeagueTrade(state, leagueId))) return true;
  showToast({
    text: isLate
      ? "It's past your league's trade deadline. You may not propose any new trades."
      : 'Trades are closed in this league.',
  });
  return false;
}

/** Begins an empty trade with a team, or with the choice of partners. */
export function startTrade(leagueId: string, partnerId?: number): void {
  if (!checkTradeDeadline(leagueId)) return;
  const myRosterId = getMyRosterId(appStore.getState(), leagueId);
  if (partnerId === undefined || myRosterId === undefined) {
    navigateMain('TradeCenterPartnersScreen', { leagueId });
  } else navigateMain('TradeCenterPlayersScreen', { leagueId, myRosterId, rosterIds: [partnerId] });
}

/** Begins a trade in which a player or a pick goes to or from the user's team. */
export function openTradeFor(
  item: TradeItem,
  to: number,
  params: { leagueId: string; myRosterId: number; onClose?: () => void },
): void {
  navigateMain('TradeCenterPlayersScreen', {
    ...params,
    rosterIds: [to === params.myRosterId ? item.from : to],
    ...toTradeSelection([addressTo(item, to)]),
  });
  closeGlobalModal();
}

export const openOffer = (leagueId: string, transactionId: string) =>
  navigateMain('TradeCenterTransactionScreen', { leagueId, transactionId });
