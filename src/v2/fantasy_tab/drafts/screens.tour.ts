import type { Demo, TourSamples } from '@/navigation';
import type { Draft } from '@/state/draft';
import { getUserDrafts } from '@/state/draft';
import { draftSettingsSamples } from '../league_settings/draft/screens.tour';
import type { draftScreens } from './screens';

/** One of the user's drafts that fits. */
const findDraft =
  (fits: (draft: Draft) => boolean) =>
  async ({ dispatch }: Demo) => {
    const { drafts = [] } = await dispatch(getUserDrafts('nfl', 'regular', '2026'));
    const { draft_id: draftId, sport } = drafts.find(fits)!;
    return { draftId, sport };
  };

export const draftSamples = {
  ...draftSettingsSamples,
  DraftboardScreen: {
    finished: findDraft(({ status, league_id }) => status === 'complete' && !league_id),
    auction: findDraft(({ type }) => type === 'auction'),
    league: findDraft(({ league_id, status }) => !!league_id && status === 'complete'),
    upcoming: findDraft(({ league_id, status }) => !!league_id && status === 'pre_draft'),
  },
} satisfies TourSamples<typeof draftScreens>;
