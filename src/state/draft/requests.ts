import { field, mutation, query } from '@/core/api';
import type { Draft, DraftOffer, DraftPick, DraftUser, UserDraftSettings } from '@/rules/draft';
import type { PlayerStatLine } from '@/state/player';

const SHORT_DRAFT =
  'created draft_id last_picked metadata season season_type settings sport status start_time type league_id';
const FULL_DRAFT = `${SHORT_DRAFT} creators draft_order last_message_time last_message_id`;
const PICK = 'draft_id pick_no picked_by player_id is_keeper metadata';
const OFFER = 'draft_id pick_no player_id user_id amount metadata time slot';
const PARTICIPANT = 'user_id user_display_name user_avatar user_is_bot metadata';
const PUSH_SETTINGS = 'draft_id allow_pn mention_pn';
const STAT_LINE =
  'category company date game_id opponent player player_id season season_type sport stats team week';

const BY_ID = { draft_id: 'String!' } as const;
const IN_DRAFT = { sport: 'String!', ...BY_ID } as const;
const AT_PICK = { ...IN_DRAFT, pick_no: 'Int!' } as const;
const FOR_PLAYER = { ...AT_PICK, player_id: 'String!' } as const;
const OFFERING = { ...FOR_PLAYER, slot: 'Int!', amount: 'Int!' } as const;
const OF_SEASON = { sport: 'String!', season_type: 'String!', season: 'String!' } as const;
const SETTINGS = { k_settings: '[String]', v_settings: '[Float]' } as const;
const METADATA = { k_metadata: '[String]', v_metadata: '[String]' } as const;

type ById = { draft_id: string };
export type InDraft = ById & { sport: string };
type AtPick = InDraft & { pick_no: number };
type ForPlayer = AtPick & { player_id: string };
type Offering = ForPlayer & { slot: number; amount: number };
type OfSeason = { sport: string; season_type: string; season: string };
type Settings = { k_settings?: string[]; v_settings?: number[] };
type Metadata = { k_metadata?: string[]; v_metadata?: string[] };
type Watched = { sport: string; player_id: string };

export const draftFields = (sport: string, draftId: string, withPicks: boolean) => {
  const args = { draft_id: ['String!', draftId] } as const;
  return {
    draft: field<Draft>('get_draft', { sport: ['String!', sport], ...args }, FULL_DRAFT),
    users: field<DraftUser[]>('user_drafts_by_draft', args, PARTICIPANT),
    ...(withPicks && { picks: field<DraftPick[]>('draft_picks', args, PICK) }),
  };
};

export const leagueDraftsField = (leagueId: string) =>
  field<Draft[]>('drafts_by_league_id', { league_id: ['String!', leagueId] }, FULL_DRAFT);

export const draftsOfStatusField = ({ sport, season_type, season }: OfSeason, status: string) =>
  field<Draft[]>(
    'user_drafts_by_status',
    {
      sport: ['String!', sport],
      season_type: ['String!', season_type],
      season: ['String!', season],
      status: ['String!', status],
    },
    SHORT_DRAFT,
  );

export const userDraftsRequest = query<OfSeason, Draft[]>('user_drafts', OF_SEASON, SHORT_DRAFT);

export const leagueMocksRequest = query<{ league_id: string }, Draft[]>(
  'user_drafts_by_league_mock',
  { league_id: 'String!' },
  SHORT_DRAFT,
);

export type NewDraftArgs = OfSeason &
  Settings &
  Metadata & { type: string; league_id?: string; reset_league_draft?: boolean };

export const createDraftRequest = mutation<NewDraftArgs, Draft>(
  'create_draft',
  {
    ...OF_SEASON,
    ...SETTINGS,
    ...METADATA,
    type: 'String!',
    league_id: 'String!',
    reset_league_draft: 'Boolean!',
  },
  FULL_DRAFT,
  { needsMakeOnce: true },
);

/** A change that is answered with the whole draft. */
const draftChange = <More extends object = object>(
  name: string,
  more: Parameters<typeof mutation<More, Draft>>[1],
  settings?: { needsMakeOnce: true },
) => mutation<InDraft & More, Draft>(name, { ...IN_DRAFT, ...more } as never, FULL_DRAFT, settings);

export const cloneRequest = draftChange('clone_draft', {}, { needsMakeOnce: true });
export const deleteRequest = draftChange('delete_draft', {});
export const settingsRequest = draftChange<Settings>('update_draft_settings', SETTINGS);
export const metadataRequest = draftChange<Metadata>('update_draft_metadata', METADATA);
export const typeRequest = draftChange<{ type: string }>('update_draft_type', { type: 'String!' });
export const statusRequest = draftChange<{ status: string }>('update_draft_status', {
  status: 'String!',
});
export const startTimeRequest = draftChange<{ start_time: number | null }>(
  'update_draft_start_time',
  { start_time: 'Float' },
);
export const orderRequest = draftChange<{ draft_order: readonly string[] }>('update_draft_order', {
  draft_order: '[String]',
});
export const randomizeRequest = draftChange('randomize_draft_order', {});
export const joinRequest = draftChange('join_draft', {});
export const leaveRequest = draftChange('leave_draft', {});
export const claimRequest = draftChange<{ slot: number }>('claim_draft_slot', { slot: 'Int!' });

/** Who wants a player still after the clock has taken another waits for no answer to the earlier pick. */
export const pickRequest = mutation<ForPlayer, DraftPick>('draft_pick_player', FOR_PLAYER, PICK, {
  record: ({ draft_id, pick_no }) => `pick/${draft_id}/${pick_no}`,
});
export const cpuPickRequest = mutation<AtPick, DraftPick>('draft_cpu_pick_player', AT_PICK, PICK);
export const removePickRequest = mutation<AtPick, DraftPick>('draft_remove_pick', AT_PICK, PICK);
export const keeperRequest = mutation<ForPlayer, DraftPick>(
  'draft_set_keeper',
  FOR_PLAYER,
  'draft_id player_id pick_no',
);

export const nominateRequest = mutation<Offering, DraftOffer>(
  'draft_nominate_player',
  OFFERING,
  OFFER,
);
/** The clock of an auction doesn't wait for the answer to an earlier bid; the highest one counts. */
export const bidRequest = mutation<Offering, DraftOffer>('draft_make_offer', OFFERING, OFFER, {
  record: () => undefined,
});
export const offersRequest = query<AtPick, DraftOffer[]>('draft_offers', AT_PICK, OFFER);
export const hoverRequest = mutation<ForPlayer & { slot: number }, unknown>('draft_hover_player', {
  ...FOR_PLAYER,
  slot: 'Int!',
});
export const passRequest = draftChange('draft_pass_offering', {});
export const resumeRequest = draftChange('draft_resume_offering', {});
export const nominatorRequest = draftChange<{ slot: number }>('draft_set_nominator', {
  slot: 'Int!',
});
export const endPhaseRequest = draftChange<{ phase: string }>('draft_end_phase', {
  phase: 'String!',
});
export const forcePickRequest = mutation<
  Omit<Offering, 'pick_no'> & { is_keeper: boolean },
  DraftPick
>(
  'draft_force_auction_pick',
  { ...IN_DRAFT, player_id: 'String!', slot: 'Int!', amount: 'Int!', is_keeper: 'Boolean!' },
  PICK,
);

export const autopickersRequest = query<InDraft, string[]>('draft_autopickers', IN_DRAFT);
const switchAutopick = (name: string) =>
  mutation<ById, boolean>(name, BY_ID, undefined, {
    record: ({ draft_id }) => `autopick/${draft_id}`,
  });
export const autopickOnRequest = switchAutopick('put_user_on_autopick');
export const autopickOffRequest = switchAutopick('remove_user_from_autopick');
export const queueRequest = query<ById, string[]>('draft_queue', BY_ID);
/** The queue itself sees to the order: whoever leaves the room can't wait for an earlier answer. */
export const updateQueueRequest = mutation<ById & { player_ids: readonly string[] }, string[]>(
  'update_draft_queue',
  { ...BY_ID, player_ids: '[String]' },
  undefined,
  { record: () => undefined },
);

export const pushSettingsRequest = query<ById, UserDraftSettings>(
  'get_user_draft_settings',
  BY_ID,
  PUSH_SETTINGS,
);
export const updatePushSettingsRequest = mutation<UserDraftSettings, UserDraftSettings>(
  'update_user_draft_settings',
  { ...BY_ID, allow_pn: 'Boolean!', mention_pn: 'Boolean!' },
  PUSH_SETTINGS,
);

const OF_SPORT = { sport: 'String!' } as const;
const WATCHED = { ...OF_SPORT, player_id: 'String!' } as const;

export const watchedRequest = query<{ sport: string }, { player_id: string }[]>(
  'watched_players',
  OF_SPORT,
  'player_id',
);
export const watchRequest = mutation<Watched, unknown>('watch_player', WATCHED, 'player_id');
export const unwatchRequest = mutation<Watched, unknown>('unwatch_player', WATCHED);
export const unwatchAllRequest = mutation<{ sport: string }, unknown>(
  'unwatch_all_players',
  OF_SPORT,
);

export const weeklyStatsRequest = query<
  OfSeason & { category: string; week: number; order_by: string; positions: readonly string[] },
  PlayerStatLine[]
>(
  'weekly_stats',
  { ...OF_SEASON, category: 'String!', week: 'Int!', order_by: 'String!', positions: '[String]' },
  STAT_LINE,
);
