/*
 * Describes how roster draft picks are read, by league or by draft, and how one is assigned or
 * unassigned. Both reads use one selection, so their rows have the same shape.
 */
import { field, mutation, query } from '@/core/api';
import type { RosterDraftPick } from '../types';

const PICK_FIELDS = 'roster_id season round owner_id';

export const draftPicksField = (leagueId: string) =>
  field<RosterDraftPick[]>('roster_draft_picks', { league_id: ['String!', leagueId] }, PICK_FIELDS);

export const draftPicksByDraftRequest = query<{ draft_id: string }, RosterDraftPick[]>(
  'roster_draft_picks_by_draft',
  { draft_id: 'String!' },
  PICK_FIELDS,
);

export const assignPickRequest = mutation<{ league_id: string; draft_pick: string }, unknown>(
  'assign_roster_draft_pick',
  { league_id: 'String!', draft_pick: 'String!' },
  'league_id',
);

/**
 * Roster, season and round travel as separate required variables, whereas assigning packs the pick
 * into one string.
 */
export const unassignPickRequest = mutation<
  { league_id: string; roster_id: number; season: string; round: number },
  unknown
>(
  'unassign_roster_draft_pick',
  { league_id: 'String!', roster_id: 'Int!', season: 'String!', round: 'Int!' },
  'league_id',
);
