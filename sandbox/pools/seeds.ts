/*
 * Fills a world with demo pools from the tables below. For each pool it creates the league, adds
 * the members, gives each entry a roster with predicted picks, and scores the pool once at the
 * end. Predictions use the season's fixtures, so the season has to be found before any bracket is
 * made. Where a pool wants a level top, its first two entries get a matched pair of brackets
 * instead of predictions of their own.
 */
import { BRACKET_RALLY_TYPE } from '@/constants/league';
import { getLastOpenRound, shiftSeason } from '@/rules/league';
import type { Person, World } from '../domain';
import { addMember, addRoster, createLeague } from '../leagues/create';
import { collegeBasketball } from '../sport/college';
import type { Season } from '../sport/season';
import { seasonOf } from '../sport/sports';
import { type Bracket, predict, toPick } from './predictions';
import { scorePool, USUAL_SCORING } from './scoring';

/**
 * The names also go into predict along with the insight, so a new name changes what the brackets
 * are made from.
 */
export const POOL_NAMES = {
  classic: 'Office Pool',
  weekly: 'Upset Alert',
  earlier: 'Net Cutters',
};

interface EntrySeed {
  /** In the order of the pool's members. */
  owner: number;
  /**
   * Without a name the roster gets no bracket_name.
   */
  name?: string;
  /** How likely its owner is to know how a game ends; the rest is luck. */
  insight: number;
  /** Only so many games are picked, and the final's points are not guessed. */
  picked?: number;
  /**
   * Stored only if the entry has picked the final, and then 0 if left out.
   */
  tiebreaker?: number;
}

interface PoolSeed {
  name: string;
  /**
   * Taken off the current season: 1 gives last year's tournament.
   */
  yearsBack: number;
  type: number;
  /**
   * Becomes the league's max_rosters, so no owner should have more entries than this below.
   */
  perUser: number;
  commissioner: 'ada' | 'ben';
  /** Ada's and ben's first entries stay level at the top, whatever the others do. */
  hasLevelTop?: boolean;
  /**
   * The order matters with hasLevelTop: the pair goes to the first two entries, and the insight of
   * the first serves for both.
   */
  entries: EntrySeed[];
}

/**
 * Entries of one owner have to stand next to each other. The weekly pool allows one each and drops
 * an entry whose owner is also that of the entry before, which leaves seven of these eight.
 */
const NEIGHBOURS: EntrySeed[] = [
  { owner: 2, name: 'Chalk and Cheese', insight: 0.55, tiebreaker: 139 },
  { owner: 2, name: 'Every Underdog', insight: 0.1, tiebreaker: 151 },
  { owner: 3, insight: 0.4, tiebreaker: 144 },
  { owner: 4, name: 'Coin Toss Dynasty', insight: 0, tiebreaker: 120 },
  { owner: 5, name: 'My Dog Picked These', insight: 0.3, tiebreaker: 133 },
  { owner: 6, name: 'Sweet Sixteen Candles', insight: 0.5, tiebreaker: 148 },
  { owner: 7, insight: 0.2, tiebreaker: 137 },
  { owner: 8, name: 'Half-Court Heave', insight: 0.35, tiebreaker: 160 },
];

const TOP: EntrySeed[] = [
  { owner: 0, name: 'Glass Slippers', insight: 0.7, tiebreaker: 142 },
  { owner: 1, name: 'Bennett Bracketology', insight: 0.7, tiebreaker: 155 },
];

const POOLS: PoolSeed[] = [
  {
    name: POOL_NAMES.classic,
    yearsBack: 0,
    type: BRACKET_RALLY_TYPE.CLASSIC,
    perUser: 3,
    commissioner: 'ada',
    hasLevelTop: true,
    entries: [...TOP, { owner: 0, insight: 0.3, picked: 20 }, ...NEIGHBOURS],
  },
  {
    name: POOL_NAMES.weekly,
    yearsBack: 0,
    type: BRACKET_RALLY_TYPE.WEEKLY,
    perUser: 1,
    commissioner: 'ben',
    entries: [
      { owner: 0, insight: 0.5, picked: 12 },
      { owner: 1, insight: 0.5 },
      ...NEIGHBOURS.filter(({ owner }, index) => owner !== NEIGHBOURS[index - 1]?.owner),
    ],
  },
  {
    name: POOL_NAMES.earlier,
    yearsBack: 1,
    type: BRACKET_RALLY_TYPE.CLASSIC,
    perUser: 2,
    commissioner: 'ben',
    hasLevelTop: true,
    entries: [...TOP, ...NEIGHBOURS],
  },
];

/** Two brackets of equal worth: each misses a first game that the other has right. */
function makeLevelPair(season: Season, bracket: Bracket): Bracket[] {
  // A first-round game that is called right and whose winner goes no further in this bracket.
  // Turning it round costs just that one pick and leaves no later pick with a team that is already
  // out. The fixture's winner is read whether or not the game has been played.
  const isHarmless = ({ gameId, round, winner }: Bracket[number]) =>
    round === 1 &&
    winner === season.findGame(gameId)!.fixture.winner &&
    !bracket.some((later) => later.round > 1 && later.winner === winner);
  // If the bracket has 24 first games right, each copy has 23, with a different one missing.
  // Should fewer than two games qualify, the entries left over get predictions of their own.
  const missed = bracket.filter(isHarmless).slice(0, 2);
  return missed.map((miss) =>
    bracket.map((game) =>
      game === miss ? { ...game, winner: game.winner === game.home ? game.away : game.home } : game,
    ),
  );
}

/** A classic pool and a weekly one whose tournament begins tomorrow, and one of last year, played out. */
export function seedPools(world: World, people: Person[]): void {
  for (const seed of POOLS) seedPool(world, seed, people);
}

function seedPool(world: World, seed: PoolSeed, people: Person[]): void {
  const { name, type, perUser, entries } = seed;
  const sport = collegeBasketball;
  const state = createLeague(world, {
    name,
    sport: sport.key,
    season: shiftSeason(sport.season, -seed.yearsBack),
    season_type: sport.seasonType,
    roster_positions: [],
    scoring_settings: { ...USUAL_SCORING },
    settings: { num_teams: 10_000, type, max_rosters: perUser, leg: 1 },
  });
  const { league } = state;
  const season = seasonOf(world, league)!;

  // Owners are positions in people, so the slice has to start at 0 and reach the highest one:
  // owner 8 needs nine people.
  const owners = people.slice(0, 1 + Math.max(...entries.map(({ owner }) => owner)));
  const commissioner = owners[seed.commissioner === 'ada' ? 0 : 1];
  for (const person of owners) addMember(state, person, { is_owner: person === commissioner });

  const lastRound = getLastOpenRound(league, season.leg);
  const top = seed.hasLevelTop
    ? makeLevelPair(season, predict(season, entries[0].insight, name))
    : [];
  for (const [index, entry] of entries.entries()) {
    const roster = addRoster(world, state, owners[entry.owner].user_id);
    const bracket = top[index] ?? predict(season, entry.insight, `${name} ${index}`);
    // Play-in games are round 0 and are never picked. The limit counts what is left after the
    // filter, and without one the slice keeps everything.
    const picks = bracket
      .filter(({ round }) => round > 0 && round <= lastRound)
      .slice(0, entry.picked)
      .map((game) => toPick(season, roster, game));
    world.tournamentPicks.set(roster, picks);
    if (entry.name) roster.metadata.bracket_name = entry.name;
    // Entries cut short, or in a pool whose final isn't open yet, have no champion and skip the
    // rest.
    const champion = picks.find(({ round }) => round === 6);
    if (!champion) continue;
    roster.metadata.round_6_winner = champion.team ?? '';
    roster.settings.tiebreaker = entry.tiebreaker ?? 0;
  }
  // Has to follow the loop, as it reads the picks of every roster. It also sets the league's
  // status and leg, which takes last year's pool to complete.
  scorePool(world, state, season);
}
