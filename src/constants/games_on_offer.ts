/** Who is offered a game. */
export interface GameConditions {
  /** A paid contest. */
  isDfs?: boolean;
  featureFlag?: string;
  /** The flag counts as off while the server does not list it. */
  featureFlagFlipped?: boolean;
}

export interface FeaturedGame extends GameConditions {
  sportKey: string;
  descriptionText: string;
  labelText: string;
  headerText: string;
}

export interface OfferedGame extends GameConditions {
  sportKey: string;
  seasonDescription: string;
  /** When the game can be joined, in seconds since 1970; null without such a window. */
  enableDate: number | null;
  disableDate: number | null;
  disabled: boolean;
}

export interface ChooseGameDataSet {
  featured: readonly Readonly<FeaturedGame>[];
  sortedGames: readonly Readonly<OfferedGame>[];
}

const ALWAYS_OPEN = { enableDate: null, disableDate: null, disabled: false };

const BUILT_IN_GAMES: ChooseGameDataSet = {
  featured: [
    {
      sportKey: 'nfl',
      descriptionText: '2023 Season',
      isDfs: false,
      labelText: '2023 Season is open',
      headerText: 'Open 365 days!',
    },
    {
      sportKey: 'lounge',
      descriptionText: 'Get deposit match up to $100*',
      isDfs: true,
      labelText: 'Pick more / less on players',
      headerText: 'Win up to 100x cash',
    },
  ],
  sortedGames: [
    {
      sportKey: 'cbb_pool',
      seasonDescription: '2023',
      enableDate: 1676407200,
      disableDate: 1679025600,
      disabled: false,
    },
    { sportKey: 'nfl', seasonDescription: '2023', ...ALWAYS_OPEN },
    { sportKey: 'nba', seasonDescription: '2023-24', ...ALWAYS_OPEN },
    {
      sportKey: 'daily_drafts',
      seasonDescription: '2023',
      ...ALWAYS_OPEN,
      featureFlag: 'async_bundle_daily_drafts',
      isDfs: true,
    },
    { sportKey: 'lounge', seasonDescription: '2022', ...ALWAYS_OPEN, isDfs: true },
  ],
};

/** The games to choose from while the server names none of its own. */
export const getClientChooseGameDataSet = () => BUILT_IN_GAMES;

const CHANNEL_PROMOTIONS = {
  dailyDraftsBannerSchedule: [{ startDate: new Date(2023, 8, 2), endDate: new Date(2024, 0, 8) }],
} as const;

/** When the channel list shows a banner, by the device's own clock. */
export const getChannelPromoBannerData = () => CHANNEL_PROMOTIONS;
