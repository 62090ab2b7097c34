import { openGlobalModal } from '@/core/message_bus';

export interface PlayerCardParams {
  /** For a team's defence, the team's code. */
  playerId: string;
  /** The league's, unless given. */
  sport?: string;
  /** With it the card knows who has him, and offers what can be done about him. */
  leagueId?: string;
  /** What the caller shows beside him holds over his record. */
  team?: string | null;
  playerInjuryStatus?: string | null;
  /** How points are counted where no league says it, as in a mock draft. */
  scoringType?: string;
  /** A draft's card leaves the user's other leagues out, unless they are allowed. */
  draftType?: string;
  allowCrossLeagueOwnership?: boolean;
  /** Opens the card of the picks game, whatever the league. */
  usePicksPlayerCard?: boolean;
  /** The game and the kind of line for which that card is opened. */
  gameId?: string;
  wagerType?: string;
  /** Leaves his lines out of it. */
  hidePicksPlayerCardPicksContent?: boolean;
  /** His own sport, where `sport` is a squad's. */
  playerSport?: string;
  /** Words points as the picks game does: "FPTS", and no half-PPR. */
  isPicks?: boolean;
}

/** Replaces the sheet that is open. A view inside one that must stay uses `PlayerMultipleModal`. */
export const openPlayerCard = (modalParams: PlayerCardParams): void =>
  openGlobalModal({ modal: 'player', modalPosition: 'bottom', modalParams });
