/** Kinds of selection in the main content area. */
export const NAVIGATION_TYPE = {
  DM: 'DM',
  INBOX: 'INBOX',
  MY_FEED: 'MY_FEED',
  FRIENDS: 'FRIENDS',
  LEAGUE: 'LEAGUE',
  ASYNC_SPORT: 'ASYNC_SPORT',
  CREATE_LEAGUE: 'CREATE_LEAGUE',
  LEAGUE_SYNC: 'LEAGUE_SYNC',
  DRAFTBOARDS: 'DRAFTBOARDS',
  SOLO_OVER_UNDER: 'SOLO_OVER_UNDER',
  CHANNEL: 'CHANNEL',
  MANAGE_CHANNELS: 'MANAGE_CHANNELS',
} as const;

/**
 * Built from the keys, which is sound only while each value above equals its key. An entry whose
 * value differs would make the values fall outside this type.
 */
export type NavigationType = keyof typeof NAVIGATION_TYPE;

/** Ids of selections that are no record of their own. */
export const NAVIGATION_ID = {
  DRAFTBOARDS: 1,
  CREATE_DM: 2,
  DM_SCREEN: 3,
  CREATE_LEAGUE: 4,
  MY_FEED: 5,
  MENTIONS: 6,
  FRIENDS: 7,
} as const;

/**
 * Here the values differ from the keys: LEAGUE stands for League. Compare with the values, and do
 * not use a key of this table in their place.
 */
export const NAVIGATION_TAB_TYPE = {
  LEAGUE: 'League',
  CHANNEL: 'Channel',
  SCORE: 'Score',
} as const;

/** Entries of the right drawer's menu. */
export const DRAWER_NAVIGATION_TYPE = {
  TRENDING: 'TRENDING',
  AVAILABLE: 'AVAILABLE',
  LEADER: 'LEADER',
  RANKING: 'RANKING',
  SCORES: 'SCORES',
  STANDINGS: 'STANDINGS',
  WATCHLIST: 'WATCHLIST',
  PODCAST: 'PODCAST',
  VIDEOS: 'VIDEOS',
  BRACKETS: 'BRACKETS',
  BRACKETS_GLOBAL: 'BRACKETS_GLOBAL',
  TRADE: 'TRADE',
  CHAMPS: 'CHAMPS',
  NEWS: 'NEWS',
  MOCK: 'MOCK',
  PLAYERS: 'PLAYERS',
  FANTASY_PROS_ADVICE: 'FANTASY_PROS_ADVICE',
  VUZER: 'VUZER',
  DEVELOPER: 'DEVELOPER',
} as const;

/**
 * As with NavigationType, the keys serve as the type of the values, so a new drawer entry needs a
 * value spelled exactly like its key.
 */
export type DrawerNavigationType = keyof typeof DRAWER_NAVIGATION_TYPE;

export const SQUAD_MENU_ITEMS = { SCORES: 'SCORES' } as const;
