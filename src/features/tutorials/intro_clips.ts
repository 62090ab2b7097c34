import { AnalyticsTracker } from '@/core/analytics';

export const FOOTBALL_CLIP = '/videos/onboarding/tutorial_nfl_intro.mp4';
const GENERAL_CLIP = '/videos/onboarding/tutorial_lol_intro_small.mp4';

const CLIPS: Partial<Record<string, { tall: string; other: string }>> = {
  nba: {
    tall: '/uploads/709a3edfb3918f2ce220a56280d40851.mp4',
    other: '/uploads/ed17efe827c037158142ef784efb0045.mp4',
  },
  lcs: {
    tall: '/uploads/da597550fa8e2eb0713a8c3ed69b0f45.mp4',
    other: '/videos/onboarding/tutorial_lcs_intro_small.mp4',
  },
};

/** Where the content host keeps a sport's intro for a screen of this shape. */
export const getIntroClip = (sport: string, screen: { width: number; height: number }): string =>
  CLIPS[sport]?.[screen.width / screen.height < 0.5 ? 'tall' : 'other'] ?? GENERAL_CLIP;

/** From which share of the clip on each quarter counts as watched. */
const QUARTERS = [0.25, 0.5, 0.75, 0.95];

/** Tells of each quarter once while the app runs, whichever of its clips reached it. */
export function createWatchTracker(event: string) {
  const toldQuarters = new Set<number>();
  return (currentTime: number, duration: number): void => {
    const quarter = QUARTERS.findLastIndex((share) => currentTime / (duration || 1) >= share) + 1;
    if (quarter === 0 || toldQuarters.has(quarter)) return;
    toldQuarters.add(quarter);
    AnalyticsTracker.trackEventName(`${event}_${quarter}q`);
  };
}
