import type { DraftOffer, DraftPick, DraftStatus, DraftType } from '@/rules/draft/types';
import type { RosterDraftPick } from '@/rules/league/future_picks';
import type { Person, World } from '../domain';

export interface Draft {
  draft_id: string;
  type: DraftType;
  status: DraftStatus;
  sport: string;
  season: string;
  season_type: string;
  league_id: string | null;
  created: number;
  start_time: number | null;
  last_picked: number | null;
  creators: string[];
  /** User id → slot; null until somebody has one. */
  draft_order: Record<string, number> | null;
  settings: Record<string, number>;
  metadata: Record<string, string>;
}

export interface MadePick extends DraftPick {
  draft_id: string;
  metadata: Record<string, string>;
  /** The slot whose team has the player: with a traded pick not that of its column. */
  slot: number;
}

export interface PushSettings {
  allow_pn: boolean;
  mention_pn: boolean;
}

/** A draft with everything that belongs to it. */
export interface DraftState {
  draft: Draft;
  userIds: Set<string>;
  /** By pick number. */
  picks: Map<number, MadePick>;
  offers: DraftOffer[];
  autopickers: Set<string>;
  /** By user id. */
  queues: Map<string, string[]>;
  pushSettings: Map<string, PushSettings>;
  /** Whose turn was told last: a pick, or in an auction a nomination. */
  toldTurn?: string;
  /** Who has been in the room; until then a made-up manager drafts for them. */
  visitors: Set<string>;
  /** Seconds between two moves of made-up managers, where it isn't the world's `draftPace`. */
  pace?: number;
  /** Calls off what would happen next by itself. */
  cancelNext?: () => void;
  /** A league's roster ids by slot index, from the start on. */
  rosterIds?: number[];
  /** The traded picks, once they no longer follow the league: at the end, and in a mock draft. */
  trades?: RosterDraftPick[];
}

/** Somebody at work in a draft. */
export interface Call {
  world: World;
  person: Person;
  state: DraftState;
}

declare module '../domain' {
  interface WorldRecords {
    drafts: Map<string, DraftState>;
  }
  interface Setup {
    /** Seconds that made-up managers take for a move in a draft; without it they make none. */
    draftPace?: number;
  }
  interface Happenings {
    /** Its time has come, and it waits for a commissioner to start it. */
    draft_due: { state: DraftState };
    draft_begun: { state: DraftState; actorId?: string };
    draft_changed: { state: DraftState };
  }
}
