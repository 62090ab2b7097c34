import { openGlobalModal } from '@/core/message_bus';
import type { Player } from '@/state/player';

/** It is always about the user's own team. */
export interface PickGameParams {
  player: Player;
  leagueId: string;
  week: number;
}

export const openPickSheet = (modalParams: PickGameParams): void =>
  openGlobalModal({ modal: 'nba_player_pick_game', modalPosition: 'bottom', modalParams });
