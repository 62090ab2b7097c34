import { createSelector } from 'reselect';
import { isLeagueOfLegends } from '@/constants/sports';
import type { RootState } from '@/core/store';
import {
  convertDraftSettingsToRosterPositions,
  type Draftboard,
  type DraftPick,
  getDraftKeepersData,
  getDraftSlotKinds,
  getIsDailyDraft,
  getIsLeagueMockDraft,
  getPositionalLimitAllowed,
  getStartingSlots,
  layOutDraftboard,
  type RosterCompletionMap,
  tallyAuction,
} from '@/rules/draft';
import { getIsKeeperDraft } from '@/state/league';
import { generateMap } from '@/utils/lists';
import {
  draftField,
  type InLeague,
  NONE,
  type OfDraft,
  selectDraft,
  selectRosters,
  selectSeating,
} from './inputs';

export const getDraftboard = createSelector(
  [draftField('type'), draftField('sport'), draftField('settings'), draftField('draftPicks')],
  (type, sport, settings, draftPicks): Draftboard =>
    type && sport && draftPicks ? layOutDraftboard({ type, sport, settings, draftPicks }) : NONE,
);

export const getDraftKeepersDataForDraftboard = createSelector(
  [
    selectSeating,
    selectRosters,
    draftField('draftPicks'),
    (...[state, , leagueId]: InLeague) => getIsKeeperDraft(state, leagueId ?? ''),
  ],
  (seating, rosters, picks, isForKeepers) =>
    getDraftKeepersData(seating, isForKeepers ? rosters : NONE, generateMap(picks, 'player_id')),
);

/** What each slot has spent, and how many it has bought. */
export const getAuctionTally = createSelector([draftField('draftPicks')], (picks = NONE) =>
  tallyAuction(picks),
);

/** Whether a team of an auction has all its players: it neither nominates nor offers any more. */
export const getIsTeamFull = (...[state, draftId, slot]: [...OfDraft, slot: number]) =>
  (getAuctionTally(state, draftId).bought[slot] ?? 0) >=
  (selectDraft(state, draftId)?.settings?.rounds ?? 0);

export const getAuctionBudgetSpentBySlotMap = (...ofDraft: OfDraft) =>
  getAuctionTally(...ofDraft).spent;

type Taken = Omit<DraftPick, 'pick_no'>;

/** League of Legends: player id → all who share his role in his club, as far as their charts are held. */
const selectRoleMates = (...ofDraft: OfDraft) => {
  const sport = selectDraft(...ofDraft)?.sport ?? '';
  return isLeagueOfLegends(sport) ? ofDraft[0].player.depthCharts[sport]?.subMap : undefined;
};

/** Player id → the pick that took him or one who shares his role, or who has him from before. */
export const getDraftedPlayers = createSelector(
  [
    (...ofDraft: OfDraft) => selectRosters(...ofDraft, selectDraft(...ofDraft)?.league_id),
    (...ofDraft: OfDraft) => getIsKeeperDraft(ofDraft[0], selectDraft(...ofDraft)?.league_id ?? ''),
    draftField('draftPicks'),
    selectRoleMates,
  ],
  (teams, isForKeepers, picks = NONE, mates = {}) => {
    const held = teams.flatMap(({ players, keepers, owner_id }) =>
      ((isForKeepers ? keepers : players) ?? []).map(
        (id): Taken => ({ player_id: id, picked_by: owner_id }),
      ),
    );
    const taken = [...held, ...picks];
    const alongWith = taken.flatMap((one) =>
      one ? (mates[one.player_id] ?? []).map((id) => ({ ...one, player_id: id })) : [],
    );
    return generateMap<Taken>([...alongWith, ...taken], 'player_id');
  },
);

/** Lower-case position → true where the user's team may draft no more of it. */
export const getOverPositionalLimitMap = createSelector(
  [
    draftField('settings'),
    (...[, , completion]: [...OfDraft, completion: RosterCompletionMap]) => completion,
  ],
  (settings, completion): Readonly<Partial<Record<string, true>>> => {
    const reached = Object.keys(completion).filter((position) => {
      const limit = getPositionalLimitAllowed(position, settings);
      return limit && (completion[position]?.drafted ?? 0) >= limit;
    });
    return Object.fromEntries(reached.map((position) => [position.toLowerCase(), true]));
  },
);

/** The draft's slots and the positions that they admit, in display order. */
export const getDraftPositionFilters = createSelector(
  [draftField('sport'), draftField('settings')],
  (sport = '', settings) => {
    const offered = [
      ...getDraftSlotKinds(sport, settings),
      ...convertDraftSettingsToRosterPositions(sport, settings),
    ];
    return getStartingSlots(sport).filter((slot) => offered.includes(slot));
  },
);

/** The user's mock drafts, newest first. */
export const getSortedMockDrafts = createSelector(
  [
    ({ draft }: RootState) => draft.drafts,
    ({ draft }: RootState) => draft.draftsMap,
    (_state: RootState, withoutLeagueMocks: boolean) => withoutLeagueMocks,
  ],
  (ids, draftsMap, withoutLeagueMocks) =>
    ids
      .flatMap((id) => draftsMap[id] ?? [])
      .filter(({ league_id, metadata }) => !league_id && !getIsDailyDraft(metadata))
      .filter(({ metadata }) => !(withoutLeagueMocks && getIsLeagueMockDraft(metadata)))
      .sort((a, b) => (b.created ?? 0) - (a.created ?? 0)),
);
