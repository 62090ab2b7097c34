export interface RecommendedChannel {
  channel_id: string;
  name: string;
  sport?: string;
  [field: string]: unknown;
}

/** A group of channels; its `channels` are ids. */
export interface ChannelSection {
  channels: string[];
  prereq?: string[] | null;
  [field: string]: unknown;
}

export interface ChannelCategory extends RecommendedChannel {
  channelSections: ChannelSection[];
}

export interface InstallParams {
  defaultTab?: string;
  [parameter: string]: unknown;
}

export interface OnboardingState {
  /** A new account has still to pass the screens that invite its friends. */
  isShowInviteContactsOnboading: boolean;
  isShowManageChannelsBanner: boolean;
  categories: string[];
  categoriesMap: Record<string, ChannelCategory>;
  channelsMap: Record<string, RecommendedChannel>;
  /** The channels of all sections, by name. */
  sortedChannels: string[];
  hasViewedNbaOnboarding: boolean;
  /** By season, as in the two after it; the preferences by sport first. */
  hasViewedLcsTutorial: Record<string, true>;
  hasClosedLcsPromo: Record<string, true>;
  hasViewedLcsUserPreferences: Record<string, Record<string, true>>;
  /** By sport. */
  hasCompletedDemoDraft: Record<string, true>;
  hasCompletedLolPostDraftOnboarding: boolean;
  scoreTutorialStep: number;
  nbaScoreTutorialStep: number;
  /** What the link said that the app was installed through. */
  onboardingInstallParams: InstallParams | null;
  onboardingInstallDefaultTab: string | null;
}

declare module '@/core/store/types' {
  interface RootState {
    onboarding: OnboardingState;
  }
}
