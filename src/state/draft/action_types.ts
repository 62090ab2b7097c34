/*
 * Declares what each draft action carries, by adding keys to the store's `ActionPayloads`. The key
 * is the action's type and the value holds the fields that travel with it. It consists of types
 * alone and does nothing at run time. A few small shapes are combined for the payloads: some name
 * the draft by its id, others bring the whole record. Keys that end in `_ERROR` include `Failure`,
 * often along with the fields needed to tell what failed.
 */
import type { Failure } from '@/core/api';
import type { Draft, DraftOffer, DraftPick, DraftUser, UserDraftSettings } from '@/rules/draft';
import type { RosterDraftPick } from '@/rules/league';
import type { PlayerStatLine } from '@/state/player';
import type { DraftPresences } from './state';

/**
 * For payloads that name the draft by id. `More` adds fields beside it: `InDraft<{ userId: string
 * }>` has `draftId` and `userId`, while plain `InDraft` has the id alone.
 */
type InDraft<More = object> = { draftId: string } & More;
/**
 * Brings the whole record, so a handler can store it without looking anything up; the id is inside
 * it.
 */
type AboutDraft = { draft: Draft };
/**
 * Here the whole draft is under `data` and not `draft`, with its id beside it, so a handler
 * written for `AboutDraft` does not fit these actions.
 */
type AuctionStep = InDraft<{ data: Draft }>;
/**
 * Says whose autopick it is. The lists of autopickers carry `userIds` instead.
 */
type Autopick = InDraft<{ userId: string }>;
/**
 * Also part of the autopick actions without a suffix, so whoever dispatches those has to give
 * `isSuccess` as well, not just on completion.
 */
type Answer = { isSuccess: boolean };
/**
 * The same pair travels with the start, the completion and the failure, so a handler can tell
 * which player is meant without remembering the earlier action.
 */
type Watch = { playerId: string; sport: string };
/**
 * `wasWatched` tells how things stood before. A handler that put back the mere opposite would go
 * wrong for a player who was already watched when watching him again failed: he has to stay
 * watched.
 */
type FailedWatch = Failure & Watch & { wasWatched: boolean };

/**
 * Only `stats` is certain. A handler has to cope without the league, the draft and the category,
 * since each may be left out.
 */
type Stats = {
  stats: readonly PlayerStatLine[];
  leagueId?: string;
  draftId?: string;
  category?: string;
};

/**
 * The imports above make this a module, so the block adds to the existing interface instead of
 * declaring a new module. The path has to name the module that holds `ActionPayloads`, and a key
 * declared twice with different types does not compile.
 */
declare module '@/core/store/types' {
  interface ActionPayloads {
    /** Unless `withPicks`, its empty places say nothing. */
    'draft/GET_DRAFT_COMPLETED': AboutDraft & { withPicks: boolean };
    'draft/GET_DRAFTS_BY_LEAGUE_COMPLETED': { leagueId: string; drafts: readonly Draft[] };
    'draft/GET_USER_DRAFTS_COMPLETED': { sport: string; drafts: readonly Draft[] };
    'draft/GET_USER_LEAGUE_MOCKS': { drafts: readonly Draft[] };
    'draft/GET_USER_LEAGUE_MOCKS_ERROR': Failure;

    'draft/NEW_DRAFT_COMPLETED': AboutDraft;
    'draft/CLONE_DRAFT': InDraft;
    'draft/CLONE_DRAFT_COMPLETED': AboutDraft;
    'draft/DELETE_DRAFT': InDraft;
    'draft/DELETE_DRAFT_COMPLETED': AboutDraft;
    'draft/UPDATE_DRAFT_SETTINGS_COMPLETED': AboutDraft;
    'draft/UPDATE_DRAFT_METADATA_COMPLETED': AboutDraft;
    'draft/UPDATE_DRAFT_TYPE_COMPLETED': AboutDraft;
    'draft/UPDATE_DRAFT_STATUS_COMPLETED': AboutDraft;
    'draft/UPDATE_DRAFT_TIME_COMPLETED': AboutDraft;
    'draft/UPDATE_DRAFT_ORDER': InDraft;
    'draft/UPDATE_DRAFT_ORDER_COMPLETED': AboutDraft;
    'draft/RANDOMIZE_DRAFT_ORDER': InDraft;
    'draft/RANDOMIZE_DRAFT_ORDER_COMPLETED': AboutDraft;

    'draft/JOIN_DRAFT': InDraft;
    'draft/JOIN_DRAFT_COMPLETED': AboutDraft & { user: DraftUser };
    'draft/LEAVE_DRAFT': InDraft<{ userId: string }>;
    'draft/LEAVE_DRAFT_COMPLETED': AboutDraft & { userId: string };
    'draft/CLAIM_DRAFT_SLOT_COMPLETED': AboutDraft;

    /** The user's pick, nomination or bid has been taken: nobody is being looked at any more. */
    'draft/FOLLOW_UP_PICK': InDraft;
    'draft/DRAFT_PLAYER_COMPLETED': InDraft<{ pick: DraftPick }>;
    'draft/DRAFT_CPU_PICK_COMPLETED': InDraft<{ pick: DraftPick }>;
    'draft/UNDO_PICK': InDraft<{ pickNumber: number; playerId?: string }>;
    'draft/UNDO_PICK_ERROR': Failure;
    'draft/SET_DRAFT_KEEPER_COMPLETED': object;

    'draft/NOMINATE_PLAYER_COMPLETED': InDraft<{ offer: DraftOffer }>;
    'draft/BID_PLAYER_COMPLETED': InDraft<{ offer: DraftOffer }>;
    'draft/GET_PLAYER_BIDS_COMPLETED': InDraft<{ bids: readonly DraftOffer[] }>;
    'draft/HOVER_PLAYER_COMPLETED': InDraft<{ playerId: string; isOutOfOrderPick?: boolean }>;
    'draft/DRAFT_PASS_OFFERING_COMPLETE': AuctionStep;
    'draft/DRAFT_PASS_OFFERING_ERROR': Failure;
    'draft/DRAFT_RESUME_OFFERING_COMPLETE': AuctionStep;
    'draft/DRAFT_RESUME_OFFERING_ERROR': Failure;
    /** `playerId` is he who was nominated until then. */
    'draft/DRAFT_SET_NOMINATOR_COMPLETED': AuctionStep & { playerId?: string };
    'draft/DRAFT_END_PHASE_COMPLETED': AuctionStep;
    'draft/FORCE_AUCTION_PICK_COMPLETED': InDraft<{ offer: DraftPick }>;

    'draft/GET_AUTOPICKERS': InDraft<{ userIds: readonly string[] }>;
    'draft/GET_AUTOPICKERS_ERROR': InDraft<Failure>;
    'draft/PUT_USER_ON_AUTOPICK': Autopick & Answer;
    'draft/PUT_USER_ON_AUTOPICK_COMPLETED': Autopick & Answer;
    'draft/PUT_USER_ON_AUTOPICK_ERROR': Autopick & Failure;
    'draft/REMOVE_USER_FROM_AUTOPICK': Autopick & Answer;
    'draft/REMOVE_USER_FROM_AUTOPICK_COMPLETED': Autopick & Answer;
    'draft/REMOVE_USER_FROM_AUTOPICK_ERROR': Autopick & Failure;
    'draft/GET_DRAFT_QUEUE_COMPLETED': InDraft<{ draftQueue: readonly string[] }>;
    'draft/UPDATE_DRAFT_QUEUE_COMPLETED': { draftQueue: readonly string[] };
    'draft/GET_USER_DRAFT_NOTIFICATION_SETTINGS_COMPLETED': {
      /**
       * What was fetched may lack some settings, so a reader needs a fallback for each; the answer
       * to an update, below, has them all.
       */
      user_settings: Partial<UserDraftSettings>;
    };
    'draft/UPDATE_USER_DRAFT_NOTIFICATION_SETTINGS_COMPLETED': { user_settings: UserDraftSettings };

    'draft/GET_WATCHED_PLAYERS_COMPLETED': {
      /**
       * An entry may be null, and so may its id, or the id may be absent. Of [{ player_id: '7' },
       * null, {}] only '7' is usable.
       */
      players: readonly ({ player_id?: string | null } | null)[];
      /**
       * The answer speaks for this one sport. Together with `heldIds` it lets a handler spot
       * changes made while the request was under way: if '1' was held, '1' and '5' are watched now
       * and the answer has only '1', then '5' was added in the meantime and was not dropped by the
       * server.
       */
      sport: string;
      /** Who was watched here when the list was asked for. */
      heldIds: readonly string[];
    };
    'draft/WATCH_PLAYER': Watch;
    'draft/WATCH_PLAYER_COMPLETED': Watch;
    'draft/WATCH_PLAYER_ERROR': FailedWatch;
    'draft/UNWATCH_PLAYER': Watch;
    'draft/UNWATCH_PLAYER_COMPLETED': Watch;
    'draft/UNWATCH_PLAYER_ERROR': FailedWatch;
    'draft/UNWATCH_ALL_PLAYERS': { sport: string };
    'draft/UNWATCH_ALL_PLAYERS_COMPLETED': { sport: string };

    'draft/GET_SEASON_STATS_COMPLETED': Stats;
    'draft/GET_SEASON_STATS_TEAMS_COMPLETED': Stats & { sport: string; season: string };
    'draft/GET_WEEKLY_STATS_COMPLETED': Stats;
    'draft/GET_DAILY_DRAFT_PLAYER_POOL_TEAMS_COMPLETED': { playerPool: readonly string[] };

    'draft/ON_DRAFT_UPDATED': AboutDraft;
    'draft/ON_DRAFT_DELETED': AboutDraft;
    'draft/ON_DRAFT_UPDATED_BY_PICK': AboutDraft & { pick: DraftPick };
    'draft/ON_DRAFT_UPDATED_BY_NOMINATION': AboutDraft & { offer: DraftOffer };
    'draft/ON_DRAFT_UPDATED_BY_OFFER': AboutDraft & { offer: DraftOffer };
    'draft/ON_PLAYER_PICKED': InDraft<{ pick: DraftPick }>;
    'draft/ON_PICK_REMOVED': InDraft<{ pickNumber: number }>;
    'draft/ON_USER_JOINED': InDraft<{ user: DraftUser }>;
    'draft/ON_USER_LEFT': InDraft<{ userId: string }>;
    'draft/ON_AUTOPICKERS_UPDATED': InDraft<{ userIds: readonly string[] }>;
    'draft/ON_ROSTER_DRAFT_PICK_MOVED': { leagueId: string; pick: RosterDraftPick };
    'draft/ON_PRESENCE_STATE': InDraft<{ presences: DraftPresences }>;
    'draft/ON_PRESENCE_DIFF': InDraft<{ joins: DraftPresences; leaves: DraftPresences }>;
  }
}
