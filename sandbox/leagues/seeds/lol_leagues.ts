/*
 * Seeds for demo leagues of League of Legends, given as plain data in the LeagueSeed shape. Each
 * entry spreads a shared base first and then sets its own keys, so a key written after the spread
 * wins: two leagues take the second competition that way, and one goes back to before its draft.
 * Settings have a base of their own, because a spread replaces a nested object whole and does not
 * merge it.
 */
import { PLAYOFF_ROUND_TYPE } from '@/rules/playoffs';
import { LOL_COMPETITIONS } from '../../sport/lol';
import { ROLES } from '../../sport/lol/champions';
import type { LeagueSeed } from './leagues';

/**
 * Taken by position, so the order of LOL_COMPETITIONS decides which competition a league plays in.
 */
const [lcs, lck] = LOL_COMPETITIONS;

/**
 * With satisfies, the keys stay known as present and the spreads below make up a full LeagueSeed;
 * annotated as a Partial, they would count as optional. The arrays are shared between the leagues,
 * so don't change them in place.
 */
const USUAL_LEAGUE = {
  sport: lcs,
  status: 'in_season',
  slots: ROLES,
  bench: [],
  scoring: 'std',
  matchups: { ada: 0, ben: 0 },
  commissioner: 'ada',
  // The client's own picture shows the game.
  lacksPicture: true,
} satisfies Partial<LeagueSeed>;

/**
 * Eight teams are ada's, ben's and six others. Summoned Friends names three others, 2 + 3 = 5,
 * which leaves three teams without an owner.
 */
const USUAL_RULES = { type: 0, num_teams: 8, playoff_teams: 4, waiver_type: 2, disable_trades: 1 };

/** League of Legends: teams of five without a bench, who pick and ban champions against each other. */
export const LOL_LEAGUES: LeagueSeed[] = [
  {
    ...USUAL_LEAGUE,
    name: 'Back Porch Rift',
    settings: { ...USUAL_RULES, playoff_week_start: 8, disable_fast_five: 0 },
    teamNames: {
      ada: 'Ward Games',
      ben: 'Minion Wave',
      others: [
        'Jungle Gym',
        'Baron Minds Want to Know',
        'The Recall Button',
        'Bush League',
        'Nexus Neighbors',
        'Last Hit Wonders',
      ],
    },
  },
  {
    ...USUAL_LEAGUE,
    name: 'Best of Three',
    sport: lck,
    commissioner: 'ben',
    settings: {
      ...USUAL_RULES,
      playoff_week_start: 8,
      disable_fast_five: 1,
      match_balance_type: 1,
    },
    teamNames: {
      ada: 'Two Out of Three',
      ben: 'Reverse Sweepers',
      others: [
        'Game Five Hoarders',
        'The Long Draft',
        'Tower Divers',
        'Flash on Cooldown',
        'Dragon Stackers',
        'Fountain of Youth',
      ],
    },
  },
  {
    ...USUAL_LEAGUE,
    name: 'Semifinal Week',
    settings: {
      ...USUAL_RULES,
      playoff_week_start: 3,
      playoff_round_type: PLAYOFF_ROUND_TYPE.TWO_WEEK_ROUNDS,
      disable_fast_five: 1,
    },
    teamNames: {
      ada: 'Bracket Racket',
      ben: 'Lane Assignments',
      others: [
        'Elder Statesmen',
        'The Smite Squad',
        'Respawn Point',
        'Ping Pongs',
        'Wave Management',
        'Side Laners',
      ],
    },
  },
  {
    ...USUAL_LEAGUE,
    name: 'Spring Sprint',
    sport: lck,
    settings: { ...USUAL_RULES, playoff_week_start: 2, disable_fast_five: 1 },
    teamNames: {
      ada: 'Speed Boots',
      ben: 'Early Surrender',
      others: [
        'Level One Invaders',
        'Short Queue',
        'Quick Recall',
        'First Blood Drive',
        'Rush Hour',
        'Fast Backs',
      ],
    },
  },
  {
    ...USUAL_LEAGUE,
    name: 'Summoned Friends',
    status: 'pre_draft',
    settings: { ...USUAL_RULES, playoff_week_start: 8, disable_fast_five: 0 },
    teamNames: {
      ada: 'Lobby Hosts',
      ben: 'Ready Checkers',
      others: ['The Dodgers', 'Late Locks', 'Fill Mains'],
    },
  },
];
