import type { Demo, TourSamples } from '@/navigation';
import { type Draft, getDraft, getUserDrafts } from '@/state/draft';
import type { draftSettingsScreens } from './screens';

const ofLeague =
  (name: string) =>
  async ({ dispatch, loadLeague }: Demo) => {
    const { league } = await loadLeague(name);
    const draftId = league.draft_id!;
    await dispatch(getDraft(league.sport, draftId));
    return { draftId, sport: league.sport };
  };

const mock =
  (fits: (draft: Draft) => boolean) =>
  async ({ dispatch }: Demo) => {
    const { drafts = [] } = await dispatch(getUserDrafts('nfl', 'regular', '2026'));
    const { draft_id: draftId, sport } = drafts.find((one) => !one.league_id && fits(one))!;
    return { draftId, sport };
  };

export const draftSettingsSamples = {
  DraftboardSettingsScreen: {
    league: ofLeague('Back Porch Bowl'),
    auction: mock(({ type }) => type === 'auction'),
    season: ofLeague('Sunday Supper Club'),
    member: ofLeague('The Long Haul'),
  },
} satisfies TourSamples<typeof draftSettingsScreens>;
