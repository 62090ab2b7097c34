/*
 * Puts together the list of games from which a person chooses, with season labels and opening
 * times worked out from the world's sport calendars. calendarOf reads a sport's present season and
 * its first proper game; listGamesOnOffer turns these into labels and, for the pools, into a
 * window that ends at that game. Nothing is stored, so each call follows the seasons as they
 * stand.
 */
import type { ChooseGameDataSet } from '@/constants/games_on_offer';
import { Duration } from '@/utils/duration';
import type { World } from '../domain';
import { sportInfo } from '../sport/calendar';
import { findSport, presentSeason } from '../sport/sports';

const ALWAYS_OPEN = { enableDate: null, disableDate: null, disabled: false };
const POOLS_OPEN_BEFORE = Duration.days(30);

/**
 * The key must be that of a known sport, and its present season must have a game in a week above
 * 0; otherwise this throws and there is no list at all.
 */
const calendarOf = (world: World, key: string) => {
  const sport = findSport(key)!;
  const season = presentSeason(world, sport);
  // The games for the last places of a tournament come before it.
  const { fixture } = season.games.find(({ week }) => week > 0)!;
  return { ...sportInfo(season), firstGame: fixture.startTime };
};

/**
 * Fixture times count in the units of Duration, while the dates on offer are whole seconds.
 */
const inSeconds = (time: number) => Math.round(time / Duration.seconds(1));

/** Of a pool: its brackets lock with the first game. */
const openUntil = (firstGame: number) => ({
  enableDate: inSeconds(firstGame - POOLS_OPEN_BEFORE),
  disableDate: inSeconds(firstGame),
  disabled: false,
});

/** The games to choose from, each with the season that new leagues are made for. */
export function listGamesOnOffer(world: World): ChooseGameDataSet {
  // Also labels the lounge and the daily drafts below, which have no calendar of their own here.
  const football = calendarOf(world, 'nfl').league_create_season;
  const basketball = calendarOf(world, 'nba').league_create_season;
  // Keeps what stands before the first hyphen: "2025-summer" would give "2025", and a season
  // without a hyphen stays whole.
  const [champions] = calendarOf(world, 'lcs').league_create_season.split('-');
  const { league_create_season: college, firstGame } = calendarOf(world, 'cbb');
  const { firstGame: firstMatch } = calendarOf(world, 'lec');
  // The second half of a label over two years: "2024" becomes 2025, then "25", for "2024-25".
  // Cutting the text rather than calculating keeps the zero when "2099" leads to "00".
  const nextYear = `${Number(basketball) + 1}`.slice(-2);
  return {
    featured: [
      {
        sportKey: 'nfl',
        labelText: `${football} Season is open`,
        headerText: 'Open 365 days!',
        descriptionText: `${football} Season`,
      },
      {
        sportKey: 'lounge',
        labelText: 'Pick more / less on players',
        headerText: 'Win up to 100x cash',
        descriptionText: 'Get deposit match up to $100*',
        isDfs: true,
      },
    ],
    sortedGames: [
      { sportKey: 'nfl', seasonDescription: football, ...ALWAYS_OPEN },
      { sportKey: 'nba', seasonDescription: `${basketball}-${nextYear}`, ...ALWAYS_OPEN },
      { sportKey: 'lounge', seasonDescription: football, isDfs: true, ...ALWAYS_OPEN },
      {
        sportKey: 'daily_drafts',
        seasonDescription: football,
        featureFlag: 'async_bundle_daily_drafts',
        isDfs: true,
        ...ALWAYS_OPEN,
      },
      { sportKey: 'lol', seasonDescription: champions, ...ALWAYS_OPEN },
      {
        sportKey: 'cbb_pool',
        seasonDescription: college,
        ...openUntil(firstGame),
      },
      { sportKey: 'lol_pool', seasonDescription: `Pick’em ${champions}`, ...openUntil(firstMatch) },
    ],
  };
}
