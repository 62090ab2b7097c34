export interface LeagueSeed {
  name: string;
  status: 'in_season' | 'pre_draft';
  slots: string[];
  pointsPerReception: number;
  settings: Record<string, number>;
  commissioner: 'ada' | 'ben';
  /** Where ada and ben stand in this week's list of matchups: 0 and 0 is the same one. */
  matchups: { ada: number; ben: number };
  /** Somebody who looks after the first of the other teams together with its owner. */
  hasCoOwner?: boolean;
  teamNames: Record<'ada' | 'ben', string> & { others: string[] };
}

const BENCH = Array<string>(6).fill('BN');
const USUAL_SLOTS = ['QB', 'RB', 'RB', 'WR', 'WR', 'TE', 'FLEX', 'K', 'DEF', ...BENCH];

export const LEAGUE_SEEDS: LeagueSeed[] = [
  {
    name: 'Sunday Supper Club',
    status: 'in_season',
    slots: USUAL_SLOTS,
    pointsPerReception: 1,
    settings: { type: 0, waiver_type: 2, reserve_slots: 1, reserve_allow_out: 1 },
    commissioner: 'ada',
    matchups: { ada: 0, ben: 0 },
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
    status: 'in_season',
    slots: ['QB', 'RB', 'RB', 'WR', 'WR', 'TE', 'FLEX', 'SUPER_FLEX', ...BENCH],
    pointsPerReception: 0.5,
    settings: {
      type: 2,
      waiver_type: 2,
      reserve_slots: 2,
      reserve_allow_out: 1,
      taxi_slots: 2,
      taxi_years: 2,
      pick_trading: 1,
    },
    commissioner: 'ben',
    matchups: { ada: 0, ben: 1 },
    hasCoOwner: true,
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
    status: 'in_season',
    slots: USUAL_SLOTS,
    pointsPerReception: 0.5,
    settings: { type: 0, waiver_type: 0, reserve_slots: 1 },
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
    status: 'pre_draft',
    slots: USUAL_SLOTS,
    pointsPerReception: 1,
    settings: { type: 0, waiver_type: 2, reserve_slots: 1 },
    commissioner: 'ada',
    matchups: { ada: 0, ben: 1 },
    teamNames: {
      ada: 'Screen Door Slammers',
      ben: 'Rocking Chair Riot',
      others: ['Lemonade Stand', 'Firefly Formation', 'Porch Light Saints', 'Cricket Choir'],
    },
  },
];
