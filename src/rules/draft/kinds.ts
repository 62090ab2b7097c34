import type { Draft, DraftMetadata } from './types';

export const getIsLeagueMockDraft = (metadata: DraftMetadata | null | undefined) =>
  metadata?.type === 'league_mock';

/** Its people sit at one table: whoever hosts it enters what they say. */
export const getIsLiveDraft = (metadata: DraftMetadata | null | undefined) =>
  metadata?.type === 'live';

export const getIsDailyDraft = (metadata: DraftMetadata | null | undefined) =>
  metadata?.contest_type === 'daily_draft';

/** The league whose draft it is, or that it is a mock draft of. */
export const getDraftLeagueId = (draft: Pick<Draft, 'league_id' | 'metadata'> | undefined) =>
  draft?.league_id || draft?.metadata?.league_id || undefined;
