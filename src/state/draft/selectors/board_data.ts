import { createSelector, createStructuredSelector, weakMapMemoize } from 'reselect';
import {
  type Draft,
  type DraftPick,
  getDraftPicksTradedForAndAwayMap,
  getDraftSize,
  getIsLeagueMockDraft,
  getRosterCompletionMap,
  getRoundNumberFromPick,
  getSlotNumberFromPick,
  getSlotsByRoster,
  type PickPlace,
  placePick,
  type RosterCompletionMap,
  type Seating,
  tallyAuction,
} from '@/rules/draft';
import type { RosterDraftPick } from '@/rules/league';
import type { Roster } from '@/state/league';
import { sumBy } from '@/utils/numbers';
import { sameList } from '@/utils/selectors';
import {
  draftField,
  getDraftPickTrades,
  type InLeague,
  NONE,
  type OfDraft,
  selectDraft,
  selectRosters,
  selectSeating,
} from './inputs';

export interface DraftboardData {
  /** Of the user's own picks; `ALL` sums them up against the rounds. */
  draftRosterCompletionMap: RosterCompletionMap;
  /** One entry for each open pick: false for those of others. */
  userUpcomingPicks: readonly ({ round: number; overall: number } | false)[];
  /** 0 without one. */
  userSlot: number;
  /** By slot index: the picks that each team has made, also with picks that it traded for. */
  rosterPlayers: readonly (readonly (DraftPick & PickPlace)[])[];
  numPlayersDraftedBySlot: Readonly<Partial<Record<number, number>>>;
}

type Board = Partial<Pick<Draft, 'type' | 'sport' | 'season' | 'settings' | 'draft_order'>> & {
  picks?: Draft['draftPicks'];
  seating: Seating;
  isLeagueMock: boolean;
};

const selectBoard: (...ofDraft: OfDraft) => Board = createStructuredSelector({
  type: draftField('type'),
  sport: draftField('sport'),
  season: draftField('season'),
  settings: draftField('settings'),
  draft_order: draftField('draft_order'),
  picks: draftField('draftPicks'),
  seating: selectSeating,
  isLeagueMock: (...ofDraft: OfDraft) => getIsLeagueMockDraft(selectDraft(...ofDraft)?.metadata),
});

/** Makes a function that says of a pick in whose column it counts, and whether it is the user's. */
function assignPicks(
  board: Board,
  rosters: readonly Roster[],
  trades: readonly RosterDraftPick[],
  userId: string,
) {
  const { type = 'snake', settings, draft_order: order, isLeagueMock } = board;
  const { teams } = getDraftSize(board);
  const userSlot = order?.[userId];
  const slotByRoster = getSlotsByRoster(board.seating, rosters);
  const { picksTradedForMap } = getDraftPicksTradedForAndAwayMap(
    type,
    teams,
    trades.filter(({ season }) => season === board.season),
    slotByRoster,
    settings,
    isLeagueMock,
  );
  // In a league's mock draft slot n stands for roster n.
  const userRoster = isLeagueMock
    ? userSlot
    : rosters.find(({ owner_id }) => owner_id === userId)?.roster_id;

  return (pickNumber: number, pick: DraftPick | undefined) => {
    if (type === 'auction') {
      const slot = Number(pick?.metadata?.slot);
      return { slot, isOwn: slot ? slot === userSlot : pick?.picked_by === userId };
    }
    const slot = getSlotNumberFromPick(pickNumber, teams, type, settings);
    const holder = picksTradedForMap[pickNumber];
    if (holder === undefined) return { slot, isOwn: slot === userSlot };
    return {
      slot: isLeagueMock ? holder : (slotByRoster[holder] ?? slot),
      isOwn: holder === userRoster,
    };
  };
}

/** One and the same record for the same pick, as the rows of a list show it. */
const placeOwnPick = weakMapMemoize((overall: number, teams: number) => ({
  round: getRoundNumberFromPick(overall, teams),
  overall,
}));

/** Of the same picks always the same record: whoever shows it rests while others pick. */
const completeRoster = weakMapMemoize(
  (sport: string, settings: Board['settings'], own: readonly DraftPick[]): RosterCompletionMap => {
    const completion = getRosterCompletionMap(sport, settings, own);
    const filled = sumBy(Object.values(completion), (slot) => slot?.filled ?? 0);
    return { ...completion, ALL: { filled, slots: getDraftSize({ settings }).rounds } };
  },
);

/** `userId` is the owner's where a co-owner looks; `leagueId` also that of a league's mock draft. */
export const getDraftboardData = createSelector(
  [
    selectBoard,
    selectRosters,
    getDraftPickTrades,
    (...[, , , userId]: [...InLeague, userId: string | undefined]) => userId ?? '',
  ],
  (board, rosters, trades, userId): DraftboardData => {
    const { sport = '', settings, picks = NONE } = board;
    const { teams } = getDraftSize(board);
    const userSlot = board.draft_order?.[userId] ?? 0;
    const assign = assignPicks(board, rosters, trades, userId);
    const places = picks.map((pick, index) => ({
      pick,
      overall: index + 1,
      ...assign(index + 1, pick),
    }));
    const made = places.flatMap(({ pick, overall, ...owner }) =>
      pick ? { ...owner, pick: placePick(pick, overall, teams) } : [],
    );
    const own = made.filter(({ isOwn }) => isOwn).map(({ pick }) => pick);

    return {
      draftRosterCompletionMap: completeRoster(sport, settings, sameList(own)),
      userUpcomingPicks: places
        .filter(({ pick }) => userSlot && !pick)
        .map(({ overall, isOwn }) => isOwn && placeOwnPick(overall, teams)),
      userSlot,
      rosterPlayers: Array.from({ length: teams }, (_, index) =>
        sameList(made.filter(({ slot }) => slot === index + 1).map(({ pick }) => pick)),
      ),
      numPlayersDraftedBySlot: tallyAuction(picks).bought,
    };
  },
);
