import { getDefaultAuctionBudget } from '@/rules/draft/auction';
import { getIsLeagueMockDraft } from '@/rules/draft/kinds';
import type { DraftStatus, DraftType } from '@/rules/draft/types';
import { type Person, Refusal, type Resolver, refuseIf, requireUser, type World } from '../domain';
import { mapOf } from '../leagues/key_value_lists';
import { findManagedLeague, findOwnLeague } from '../leagues/state';
import { AUCTION_KEYS, setStatus, withoutAuction } from './course';
import { copyLeagueSeats, setUpLeagueDraft } from './league_drafts';
import {
  addDraft,
  announce,
  announceDraft,
  byHost,
  byViewer,
  currentPickOf,
  type DraftPlan,
  followLeague,
  setOrder,
  usersBySlot,
} from './state';
import type { Call } from './types';

const MOST = { teams: 32, rounds: 60 };
const TYPES: readonly string[] = ['snake', 'linear', 'auction'] satisfies DraftType[];

const NEXT_STATUSES: Record<DraftStatus, DraftStatus[]> = {
  pre_draft: ['drafting'],
  drafting: ['paused', 'complete'],
  paused: ['drafting', 'complete'],
  complete: [],
};

/** What kind of draft it is, and where its auction stands, is not for the settings to change. */
const FIXED_KEYS = ['type', 'league_id', 'mock_traded_picks', 'is_autopaused', ...AUCTION_KEYS];

type SettingLists = { k_settings?: string[]; v_settings?: number[] };
type MetadataLists = { k_metadata?: string[]; v_metadata?: string[] };

const checkType = (type: string) =>
  refuseIf(!TYPES.includes(type) && 'There is no such type of draft.', 'invalid_request');

function checkSettings(type: string, settings: Record<string, number>) {
  for (const [key, most] of Object.entries(MOST)) {
    const isSound = Number.isInteger(settings[key]) && settings[key] >= 1 && settings[key] <= most;
    refuseIf(!isSound && `A draft has 1 to ${most} ${key}.`, 'invalid_request');
  }
  if (type !== 'auction') return settings;
  const budget = settings.budget ?? getDefaultAuctionBudget();
  refuseIf(
    budget < settings.rounds && 'The budget must be at least $1 a round.',
    'invalid_request',
  );
  return { ...settings, budget };
}

export const refuseIfBegun = ({ state }: Call) =>
  refuseIf(state.draft.status !== 'pre_draft' && 'The draft has already started.');

function addMock(world: World, person: Person, plan: DraftPlan) {
  const { metadata = {} } = plan;
  const league = getIsLeagueMockDraft(metadata)
    ? findOwnLeague(world, metadata.league_id, person)
    : undefined;
  const state = addDraft(world, { ...plan, creators: [person.user_id] });
  if (league) copyLeagueSeats(world, league, state, person);
  return state.draft;
}

/** A change by somebody who runs the draft, of which everybody is told. */
const change = <Args>(apply: (call: Call, args: Args) => void) =>
  byHost<Args>((call, args) => {
    apply(call, args);
    return announceDraft(call.world, followLeague(call.world, call.state));
  });

export const setupMutations: Record<string, Resolver> = {
  create_draft(_parent, args, context) {
    const { world } = context;
    const person = requireUser(context);
    const { sport, season, season_type, type } = args;
    checkType(type);
    const plan = {
      sport,
      season,
      season_type,
      type,
      settings: checkSettings(type, mapOf(args.k_settings, args.v_settings)),
      metadata: withoutAuction(mapOf(args.k_metadata, args.v_metadata)),
    };
    if (!args.league_id) return addMock(world, person, plan);
    const league = findManagedLeague(world, args.league_id, person);
    return setUpLeagueDraft(world, league, plan, args.reset_league_draft);
  },

  clone_draft: byViewer(({ world, person, state: { draft } }) => {
    const { sport, season, season_type, type, settings, metadata } = draft;
    const copies = { settings: { ...settings }, metadata: withoutAuction(metadata) };
    return addMock(world, person, { sport, season, season_type, type, ...copies });
  }),

  delete_draft: byHost(({ world, state }) => {
    refuseIf(state.draft.league_id && 'A league’s draft can be reset, but not deleted.');
    // Nobody may listen to a draft that is gone.
    announce(world, state, 'draft_deleted', state.draft);
    world.drafts.delete(state.draft.draft_id);
    return state.draft;
  }),

  update_draft_settings: change<SettingLists>(({ world, state }, args) => {
    const { draft, picks } = state;
    const settings = checkSettings(draft.type, mapOf(args.k_settings, args.v_settings));
    const movesPicks = ['teams', 'reversal_round'].some(
      (key) => (settings[key] ?? 0) !== (draft.settings[key] ?? 0),
    );
    const isFixed = draft.status !== 'pre_draft' || picks.size > 0;
    refuseIf(movesPicks && isFixed && 'Teams and order are fixed once picks are being made.');
    const isCutOff = Math.max(...picks.keys()) > settings.teams * settings.rounds;
    refuseIf(isCutOff && 'Picks have been made in the rounds that would go.');
    draft.settings = settings;
    setOrder(draft, usersBySlot(draft));
    const isRunning = draft.status === 'drafting' || draft.status === 'paused';
    if (isRunning && !currentPickOf(state)) setStatus(world, state, 'complete');
  }),

  update_draft_metadata: change<MetadataLists>(({ state: { draft } }, args) => {
    const given = Object.entries(mapOf(args.k_metadata, args.v_metadata));
    const free = given.filter(([key]) => !FIXED_KEYS.includes(key));
    draft.metadata = { ...draft.metadata, ...Object.fromEntries(free) };
  }),

  update_draft_type: change<{ type: DraftType }>((call, { type }) => {
    const { draft, picks } = call.state;
    if (type === draft.type) return;
    checkType(type);
    refuseIfBegun(call);
    refuseIf(picks.size > 0 && 'Take the keepers off the board first.');
    draft.settings = checkSettings(type, draft.settings);
    draft.type = type;
  }),

  update_draft_start_time: change<{ start_time?: number | null }>((call, args) => {
    refuseIfBegun(call);
    call.state.draft.start_time = args.start_time || null;
  }),

  update_draft_status: byHost<{ status: DraftStatus }>(({ world, state, person }, { status }) => {
    const { draft } = state;
    if (status === draft.status) return draft;
    if (!NEXT_STATUSES[draft.status].includes(status)) {
      const isOver = draft.status === 'complete';
      throw new Refusal(isOver ? 'The draft is over.' : 'The draft cannot do this now.');
    }
    setStatus(world, state, status, person.user_id);
    return draft;
  }),
};
