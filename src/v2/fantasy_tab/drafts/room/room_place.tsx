import { createContext, type ReactNode, use } from 'react';
import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import {
  type DraftType,
  getDraftLeagueId,
  getIsDailyDraft,
  getIsLeagueMockDraft,
  getRosterUserIdForCurrentUserOrCoOwner,
} from '@/rules/draft';
import { getIsCommish, selectDraft } from '@/state/draft';

export interface RoomProps {
  draftId: string;
  sport: string;
}

/** Which draft it is, and as whom the user is in it. It stays as it is while picks are made. */
export interface RoomPlace extends RoomProps {
  /** The first load is through: until then there is no board. */
  isReady: boolean;
  season: string;
  type: DraftType;
  /** Empty without one. */
  scoringType: string;
  /** The league whose draft it is, or that it is a mock draft of. */
  leagueId?: string;
  isLeagueMock: boolean;
  /** In whose name the user drafts: a co-owner's is the team's owner. */
  ownerId: string;
  /** Counted from 1; 0 without one. */
  slot: number;
  isCommish: boolean;
  /** Only a daily draft has one. */
  week?: number;
}

export function getRoomPlace(state: RootState, { draftId, sport }: RoomProps) {
  const draft = selectDraft(state, draftId);
  const userId = state.auth.user?.user_id ?? '';
  const { metadata } = draft ?? {};
  const ownerId = getRosterUserIdForCurrentUserOrCoOwner(state, draft?.league_id, userId);
  return {
    draftId,
    sport,
    season: draft?.season ?? '',
    type: draft?.type ?? 'snake',
    scoringType: metadata?.scoring_type ?? '',
    leagueId: getDraftLeagueId(draft),
    isLeagueMock: getIsLeagueMockDraft(metadata),
    ownerId,
    slot: draft?.draft_order?.[ownerId] ?? 0,
    isCommish: getIsCommish(state, draftId, userId),
    // Its period reads like "nfl_regular_2026_9".
    week: getIsDailyDraft(metadata) ? Number(metadata?.period?.split('_')[3]) : undefined,
  };
}

const Room = createContext<RoomPlace | undefined>(undefined);

export function useRoom(): RoomPlace {
  const room = use(Room);
  if (!room) throw new Error('This view stands in no draft room.');
  return room;
}

interface RoomPlaceProviderProps extends RoomProps {
  isReady: boolean;
  children: ReactNode;
}

export function RoomPlaceProvider({ isReady, children, ...room }: RoomPlaceProviderProps) {
  const place = useAppSelectorShallowEqual((state) => ({ ...getRoomPlace(state, room), isReady }));
  return <Room value={place}>{children}</Room>;
}
