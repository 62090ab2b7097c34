/*
 * Holds what the app itself knows about each game the server can offer: its words, pictures and
 * colours, whether it can be played now and how to open it. The server's entries carry a key, and
 * `findGame` turns that into a row of the table. The chooser reads looks from the row and calls
 * `open` on a press, and `isGameReady` filters its lists.
 */
import type { IconName, PackagedPicture } from '@/assets';
import { artwork } from '@/assets/catalogues/general/artwork';
import { leagueTypeImages } from '@/assets/catalogues/league_types';
import { LEAGUE_OF_LEGENDS_SPORTS } from '@/constants/sports';
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import type { RootState } from '@/core/store';
import { DAILY_DRAFTS, onAsyncSportOpen } from '@/minis/async_sport/async_sport_interface';
import { isDeclared, navigateMain } from '@/navigation';
import { isPlayable } from '@/v2/fantasy_tab/league_detail/playable_sports';

interface Game {
  /**
   * A function, so that the text is looked up when drawn and not once while the module loads.
   */
  title: () => string;
  /** Where it says more than the season. */
  subtitle?: () => string;
  icon: PackagedPicture;
  /**
   * The larger picture for a banner; `icon` is the one for a row.
   */
  badge: PackagedPicture;
  /** Large behind the words of its banner. */
  emblem: IconName;
  /** Whose colours it has. */
  sport: string;
  /**
   * Asked on each render of the chooser. False hides the game altogether, unlike the server's
   * `disabled`, which leaves a faded row.
   */
  isReady: () => boolean;
  /**
   * Gets the state at the time of the press, for a game whose route depends on it.
   */
  open: (state: RootState) => void;
}

/**
 * Serves three purposes: the plain football game, the base of the bestball and dynasty rows, and
 * the fallback for unknown keys. A change here reaches all of them.
 */
const FOOTBALL: Game = {
  title: () => localize(KEYS.chooseGame.nfl.name),
  icon: leagueTypeImages.fantasy_football_icon,
  badge: leagueTypeImages.badge_fantasy_football_dark,
  emblem: 'american-football',
  sport: 'nfl',
  isReady: () => isPlayable('nfl'),
  open: () => navigateMain('CreateFootballLeagueScreen', {}),
};

/**
 * Has no `open`, so it isn't a whole `Game`; the two rows that spread it add their own.
 */
const LEAGUE_OF_LEGENDS = {
  title: () => 'Redavur AVA',
  icon: leagueTypeImages.fantasy_lol_icon,
  badge: leagueTypeImages.badge_fantasy_lol_dark,
  emblem: 'game-controller',
  sport: 'lol',
  isReady: () => isPlayable('lcs'),
} as const;

/** A pool is about the playoffs that are on, or the first competition's while there are none. */
const findPoolSport = ({ sportInfo }: RootState) =>
  LEAGUE_OF_LEGENDS_SPORTS.find((sport) => sportInfo[sport]?.season_type === 'post') ?? 'lcs';

/**
 * `Partial` makes a lookup possibly undefined, which is what obliges `findGame` to have a
 * fallback. There is no `nfl` row: that key reaches football by the same fallback. Where a row
 * spreads another, its own `open` must come after the spread or it would be overwritten.
 */
const GAMES: Partial<Record<string, Game>> = {
  nfl_bestball: {
    ...FOOTBALL,
    open: () => navigateMain('CreateLeagueNameScreen', { sport: 'nfl', isBestball: true }),
  },
  nfl_dynasty: {
    ...FOOTBALL,
    open: () => navigateMain('CreateLeagueNameScreen', { sport: 'nfl', isDynasty: true }),
  },
  nba: {
    title: () => localize(KEYS.chooseGame.nba.name),
    icon: leagueTypeImages.fantasy_basketball_icon,
    badge: leagueTypeImages.badge_fantasy_basketball_dark,
    emblem: 'basketball',
    sport: 'nba',
    isReady: () => isPlayable('nba'),
    open: () => navigateMain('CreateNbaLeagueScreen', {}),
  },
  cbb_pool: {
    title: () => localize(KEYS.chooseGame.cbb.name),
    icon: leagueTypeImages.bracket_rally_icon,
    badge: leagueTypeImages.badge_bracket_rally_dark,
    emblem: 'trophy',
    sport: 'cbb',
    isReady: () => isPlayable('cbb'),
    open: () => navigateMain('CreateCbbScreen', {}),
  },
  lol: {
    ...LEAGUE_OF_LEGENDS,
    open: () => navigateMain('CreateLolIntroScreen', { sport: 'lcs' }),
  },
  lol_pool: {
    ...LEAGUE_OF_LEGENDS,
    // With the playoffs on in 'lec' and in no competition listed before it, the pool opens with
    // sport 'lec'. With none on it opens with 'lcs', and the season type is 'post' either way.
    open: (state) =>
      navigateMain('CreateLeagueNameScreen', { sport: findPoolSport(state), seasonType: 'post' }),
  },
  daily_drafts: {
    title: () => 'VADOZ URORID',
    subtitle: () => 'Draft lineups for cash',
    icon: leagueTypeImages.daily_drafts_icon,
    badge: leagueTypeImages.daily_drafts_icon,
    emblem: 'today',
    sport: 'daily_drafts',
    // Holds nothing back here, so whether the game appears is up to the list that the store hands
    // to the chooser.
    isReady: () => true,
    open: () => onAsyncSportOpen(DAILY_DRAFTS, 'nfl'),
  },
  mock: {
    title: () => 'Mock Draft',
    subtitle: () => localize(KEYS.mockDraft.description),
    icon: artwork.Demo_Draft,
    badge: leagueTypeImages.badge_mock_dark,
    emblem: 'grid',
    sport: 'nfl',
    isReady: () => true,
    open: () => navigateMain('DraftboardListScreen'),
  },
  lounge: {
    title: () => 'VUZER',
    subtitle: () => localize(KEYS.chooseGame.overUnder.description),
    icon: leagueTypeImages.over_under_icon,
    badge: leagueTypeImages.badge_squads_dark,
    emblem: 'swap-vertical',
    sport: 'lounge',
    // The game lives in a tab, so it is ready when that tab exists in the running app.
    isReady: () => isDeclared('PicksTab'),
    open: () => {
      AnalyticsTracker.trackEventName('dfs_choose_game_banner_pressed');
      navigateMain('PicksTab');
    },
  },
};

/** A game that the server adds later is one of football's, until it gets a row. */
export const findGame = (key: string) => GAMES[key] ?? FOOTBALL;

export const isGameReady = (key: string) => findGame(key).isReady();
