/*
 * Supplies sample params for the draft screens and sheets, so that each can be opened on existing
 * data. Some samples are fixed values; others get the demo, dispatch a load to the store and take
 * the ids from its result. Two finders serve these: one picks from the user's drafts by a
 * predicate, the other goes through a named league and loads its draft before it returns.
 */
import type { Demo, TourSamples } from '@/navigation';
import type { Draft } from '@/state/draft';
import { getDraft, getUserDrafts } from '@/state/draft';
import { draftSettingsSamples } from '../league_settings/draft/screens.tour';
import type { draftScreens } from './screens';

/** One of the user's drafts that fits. */
const findDraft =
  (fits: (draft: Draft) => boolean) =>
  async ({ dispatch }: Demo) => {
    const { drafts = [] } = await dispatch(getUserDrafts('nfl', 'regular', '2026'));
    // At least one draft must fit: with none, the destructuring throws and the sample gives no
    // params.
    const { draft_id: draftId, sport } = drafts.find(fits)!;
    return { draftId, sport };
  };

/** A league's draft that is to come, with the league's teams. */
async function findLeagueDraft(demo: Demo) {
  const { league, leagueId } = await demo.loadLeague('Back Porch Bowl');
  const { draft_id: draftId, sport } = league;
  await demo.dispatch(getDraft(sport, draftId ?? '', true));
  return { draftId: draftId ?? '', leagueId, sport };
}

/**
 * A draft without a league id counts as a mock here, and `pre_draft` keeps to one that has not
 * begun.
 */
const findMock = findDraft(({ status, league_id }) => status === 'pre_draft' && !league_id);

export const draftSamples = {
  ...draftSettingsSamples,
  DraftboardListScreen: () => ({}),
  NewMockDraftScreen: {
    football: () => ({ sport: 'nfl' }),
    basketball: () => ({ sport: 'nba' }),
    live: () => ({ isLive: true }),
  },
  LeagueMockDraftScreen: findLeagueDraft,
  DraftboardInviteScreen: findMock,
  DraftboardNotificationScreen: findMock,
  live_draft_info: () => ({ onCreateLiveDraftboard: () => undefined }),
  DraftboardScreen: {
    finished: findDraft(({ status, league_id }) => status === 'complete' && !league_id),
    auction: findDraft(({ type }) => type === 'auction'),
    league: findDraft(({ league_id, status }) => !!league_id && status === 'complete'),
    upcoming: findDraft(({ league_id, status }) => !!league_id && status === 'pre_draft'),
    leagueMock: findDraft(({ metadata }) => metadata?.type === 'league_mock'),
  },
  reassign_draft_pick: async (demo: Demo) => {
    // Takes only the two ids and leaves `sport` out, whereas `select_keeper` below spreads all
    // three values.
    const { draftId, leagueId } = await findLeagueDraft(demo);
    return { draftId, leagueId, row: 2, column: 1 };
  },
  select_keeper: async (demo: Demo) => ({
    ...(await findLeagueDraft(demo)),
    slot: 1,
    pickNumber: 1,
  }),
} satisfies TourSamples<typeof draftScreens>;
