/*
 * Opens the trade center with a one-player offer already filled in, then closes the global modal
 * it was started from.
 */
import { closeGlobalModal } from '@/core/message_bus';
import { isDeclared, navigateFromOutside } from '@/navigation';

const SCREEN = 'TradeCenterPlayersScreen';
const TRADE_CENTER = 'TradeCenterModal';

export const hasTradeCenter = () => isDeclared(SCREEN, TRADE_CENTER);

interface WantedPlayer {
  leagueId: string;
  playerId: string;
  myRosterId: number;
  partnerId: number;
  onClose: () => void;
}

/** Starts an offer that asks for the player. */
export function openTradeFor({ playerId, partnerId, ...params }: WantedPlayer): void {
  const addMap = { [params.myRosterId]: [playerId] };
  // The same player stands in both maps: if roster 3 wants 'p' from roster 7, addMap is { 3: ['p']
  // } and dropMap is { 7: ['p'] }.
  const dropMap = { [partnerId]: [playerId] };
  navigateFromOutside(SCREEN, { ...params, rosterIds: [partnerId], addMap, dropMap }, TRADE_CENTER);
  closeGlobalModal();
}
