import type { LeagueSettings } from '@/constants/league_defaults';
import { PLAYOFF_ROUND_TYPE, PLAYOFF_SEED_TYPE, PLAYOFF_TYPE } from '@/rules/playoffs';
import { basketball } from '../../sport/basketball';
import { football } from '../../sport/football';
import type { Sport } from '../../sport/sport';

export interface LeagueSeed {
  name: string;
  sport: Sport;
  status: 'in_season' | 'pre_draft';
  slots: string[];
  /** The positions that every team fills its bench with, in this order. */
  bench: string[];
  /** Every team has one more place than it has filled, so that an uneven trade fits. */
  hasFreePlace?: boolean;
  /** One of the sport's ways of scoring. */
  scoring: string;
  settings: LeagueSettings;
  commissioner: 'ada' | 'ben';
  /** Where ada and ben stand in this week's list of matchups: 0 and 0 is the same one. */
  matchups: { ada: number; ben: number };
  /** Somebody who looks after the first of the other teams together with its owner. */
  hasCoOwner?: boolean;
  /** Somebody who waits for a team. */
  hasMemberWithoutTeam?: boolean;
  /** The owner of the first of the other teams also runs the first that is left without a name. */
  hasOwnerOfTwo?: boolean;
  /** Ada's starter in the first slot and his substitute, whom tests and journeys know by name. */
  knownPlayers?: [string, string];
  /** What ada calls her third starter. */
  nickname?: string;
  /** It was played in earlier seasons too, and ben won the last. */
  hasPast?: boolean;
  /** Players wait on waivers, and ada and others have claimed them. */
  hasClaims?: boolean;
  /** Beyond ben's offer to ada: a trade of others under review, or hers in every state. */
  trades?: 'review' | 'haggling';
  /** The names of its divisions. */
  divisions?: string[];
  /** Nobody has chosen a picture, so that the client draws its own. */
  lacksPicture?: boolean;
  /** What ben's mascot says this week. */
  taunt?: string;
  /** Teams beyond these have no owner. */
  teamNames: Record<'ada' | 'ben', string> & { others: string[] };
}

const USUAL_BENCH = ['RB', 'WR', 'QB', 'WR', 'TE', 'RB'];
const USUAL_SLOTS = ['QB', 'RB', 'RB', 'WR', 'WR', 'TE', 'FLEX', 'K', 'DEF'];

export const LEAGUE_SEEDS: LeagueSeed[] = [
  {
    name: 'Sunday Supper Club',
    taunt: 'Loser brings dessert. I like lemon tart.',
    sport: football,
    status: 'in_season',
    slots: USUAL_SLOTS,
    bench: USUAL_BENCH,
    scoring: 'ppr',
    settings: {
      type: 0,
      waiver_type: 2,
      reserve_slots: 1,
      reserve_allow_out: 1,
      veto_auto_poll: 1,
      veto_votes_needed: 4,
      veto_show_votes: 1,
    },
    trades: 'review',
    hasClaims: true,
    commissioner: 'ada',
    matchups: { ada: 0, ben: 0 },
    nickname: 'Wheels',
    knownPlayers: ['Wendell Whitlock', 'Jalen Vale'],
    teamNames: {
      ada: 'Gravy Train Express',
      ben: 'Second Helpings',
      others: [
        'The Burnt Biscuits',
        'Mashed Potentials',
        'Roast Beefs',
        'Pickle Deal',
        'Soup or Bowl',
        'Butter Fingers',
        'Casserole Models',
        'The Leftovers',
        'Dessert Storm',
        'Whisk Takers',
      ],
    },
  },
  {
    name: 'The Long Haul',
    sport: football,
    status: 'in_season',
    slots: ['QB', 'RB', 'RB', 'WR', 'WR', 'TE', 'FLEX', 'SUPER_FLEX'],
    bench: USUAL_BENCH,
    scoring: 'half_ppr',
    settings: {
      type: 2,
      waiver_type: 2,
      waiver_bid_min: 1,
      waiver_day_of_week: 2,
      reserve_slots: 2,
      reserve_allow_out: 1,
      taxi_slots: 2,
      taxi_years: 2,
      playoff_teams: 4,
      playoff_round_type: PLAYOFF_ROUND_TYPE.TWO_WEEK_FINAL,
      pick_trading: 1,
      trade_review_days: 2,
      veto_auto_poll: 1,
      veto_votes_needed: 6,
    },
    trades: 'haggling',
    hasFreePlace: true,
    commissioner: 'ben',
    matchups: { ada: 0, ben: 1 },
    hasCoOwner: true,
    nickname: 'The Future',
    hasClaims: true,
    teamNames: {
      ada: 'Patience & Picks',
      ben: 'Rebuild Number Nine',
      others: [
        'Two Captains',
        'Future Considerations',
        'Old Growth',
        'The Slow Burners',
        'Rookie Fever',
        'Next Year’s Champs',
        'Gold Watch Society',
        'Compound Interest',
        'Evergreen Terrors',
        'Marathon Monsters',
      ],
    },
  },
  {
    name: 'Third Floor Rivals',
    sport: football,
    status: 'in_season',
    slots: USUAL_SLOTS,
    bench: USUAL_BENCH,
    scoring: 'half_ppr',
    settings: {
      type: 0,
      waiver_type: 0,
      daily_waivers: 1,
      daily_waivers_hour: 9,
      position_limit_qb: 2,
      playoff_type: PLAYOFF_TYPE.CONSOLATION,
      playoff_seed_type: PLAYOFF_SEED_TYPE.RESEEDED,
      trade_review_days: 0,
      reserve_slots: 1,
    },
    hasClaims: true,
    hasFreePlace: true,
    commissioner: 'ben',
    matchups: { ada: 2, ben: 4 },
    teamNames: {
      ada: 'Reply All Stars',
      ben: 'Out of Office',
      others: [
        'Paper Jammers',
        'Coffee Run Defense',
        'The Spreadsheets',
        'Per My Last Pass',
        'Meeting Adjourned',
        'Printer Whisperers',
        'Casual Fridays',
        'Lunch Thieves',
        'The Interns',
        'Quarterly Backs',
      ],
    },
  },
  {
    name: 'Back Porch Bowl',
    sport: football,
    status: 'pre_draft',
    slots: USUAL_SLOTS,
    bench: USUAL_BENCH,
    scoring: 'ppr',
    settings: { type: 0, waiver_type: 2, reserve_slots: 1 },
    commissioner: 'ada',
    matchups: { ada: 0, ben: 1 },
    teamNames: {
      ada: 'Screen Door Slammers',
      ben: 'Rocking Chair Riot',
      others: ['Lemonade Stand', 'Firefly Formation', 'Porch Light Saints', 'Cricket Choir'],
    },
  },
  {
    name: 'Hardwood Social',
    sport: basketball,
    status: 'in_season',
    slots: ['PG', 'SG', 'G', 'SF', 'PF', 'F', 'C', 'UTIL', 'UTIL'],
    bench: ['G', 'F', 'UTIL', 'UTIL'],
    scoring: 'std',
    settings: {
      type: 0,
      num_teams: 10,
      game_mode: 0,
      waiver_type: 1,
      waiver_after_game_start: 1,
      reserve_slots: 1,
    },
    commissioner: 'ada',
    matchups: { ada: 0, ben: 0 },
    lacksPicture: true,
    nickname: 'Buckets',
    teamNames: {
      ada: 'Backboard Meeting',
      ben: 'Net Income',
      others: [
        'The Bank Shots',
        'Pick and Dinner Roll',
        'Rim Rattlers',
        'Squeaky Sneakers',
        'Full Court Pressed',
        'Travel Agents',
        'The Sixth Sense',
        'Buzzer Beekeepers',
      ],
    },
  },
  {
    name: 'Finders Keepers',
    sport: football,
    status: 'in_season',
    slots: USUAL_SLOTS,
    bench: USUAL_BENCH,
    scoring: 'std',
    settings: {
      type: 1,
      num_teams: 8,
      max_keepers: 2,
      league_average_match: 1,
      playoff_teams: 4,
      playoff_week_start: football.usualWeek + 2,
      playoff_round_type: PLAYOFF_ROUND_TYPE.TWO_WEEK_ROUNDS,
      trade_deadline: football.usualWeek + 1,
      waiver_type: 1,
      reserve_slots: 1,
      pick_trading: 1,
      trade_review_days: 3,
    },
    trades: 'review',
    hasFreePlace: true,
    commissioner: 'ada',
    matchups: { ada: 0, ben: 2 },
    divisions: ['Attic', 'Cellar'],
    hasOwnerOfTwo: true,
    hasMemberWithoutTeam: true,
    hasPast: true,
    teamNames: {
      ada: 'Lost and Foundry',
      ben: 'Heirloom Tomatoes',
      others: ['The Hoarders', 'Spare Keys', 'Mothball Wizards', 'Hand-Me-Touchdowns'],
    },
  },
  {
    name: 'Set and Forget',
    sport: football,
    status: 'in_season',
    slots: ['QB', 'RB', 'RB', 'WR', 'WR', 'WR', 'TE', 'FLEX'],
    bench: USUAL_BENCH,
    scoring: 'half_ppr',
    settings: {
      type: 0,
      num_teams: 6,
      playoff_teams: 4,
      best_ball: 1,
      disable_adds: 1,
      disable_trades: 1,
    },
    commissioner: 'ben',
    matchups: { ada: 0, ben: 1 },
    teamNames: {
      ada: 'Cruise Control',
      ben: 'Slow Cookers',
      others: ['Autopilots', 'Snooze Button', 'Hammock Offense', 'Gone Fishing'],
    },
  },
  {
    // A short season, which is over when the world usually begins: its games are played anyway.
    name: 'Harvest Sprint',
    sport: football,
    status: 'in_season',
    slots: USUAL_SLOTS,
    bench: USUAL_BENCH,
    scoring: 'ppr',
    settings: {
      type: 0,
      num_teams: 10,
      playoff_week_start: football.usualWeek - 4,
      playoff_round_type: PLAYOFF_ROUND_TYPE.TWO_WEEK_FINAL,
      trade_deadline: 4,
    },
    commissioner: 'ada',
    matchups: { ada: 0, ben: 1 },
    teamNames: {
      ada: 'Gourd of Honor',
      ben: 'Cider Pressure',
      others: [
        'The Scarecrows',
        'Hay Marys',
        'Corn Maze Runners',
        'Bushel League',
        'Squash Goals',
        'Apple Bobbers',
        'Barn Burners',
        'Cream of the Crop',
      ],
    },
  },
  {
    name: 'Paint Job',
    sport: basketball,
    status: 'in_season',
    slots: ['PG', 'SG', 'SF', 'PF', 'C', 'UTIL'],
    bench: ['G', 'F', 'UTIL'],
    scoring: 'std',
    settings: { type: 0, num_teams: 6, playoff_teams: 4, game_mode: 1, waiver_type: 0 },
    commissioner: 'ben',
    matchups: { ada: 0, ben: 0 },
    lacksPicture: true,
    teamNames: {
      ada: 'Lock, Stock & Dribble',
      ben: 'Key Holders',
      others: ['Second Coat', 'Primer Time', 'The Deadbolts', 'Glass Cleaners'],
    },
  },
];
