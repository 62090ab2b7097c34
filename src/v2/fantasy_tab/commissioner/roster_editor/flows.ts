/** The team that is edited, a second one that is chosen on the way, or nobody's. */
export type Party = 'edited' | 'other' | 'freeAgency';

export interface Move {
  goods: 'players' | 'picks';
  from: Party;
  to: Party;
}

/** Its steps follow from its moves: the other team if there is one, a list for each, a confirmation. */
export interface Flow {
  title: string;
  description: string;
  moves: readonly Move[];
}

export const FLOWS: readonly Flow[] = [
  {
    title: 'Add Player',
    description: 'Add a player from waivers/FA.',
    moves: [{ goods: 'players', from: 'freeAgency', to: 'edited' }],
  },
  {
    title: 'Drop Player',
    description: 'Drop a player without adding another player.',
    moves: [{ goods: 'players', from: 'edited', to: 'freeAgency' }],
  },
  {
    title: 'Send Players To Another Roster',
    description: 'Send players from this roster to another.',
    moves: [{ goods: 'players', from: 'edited', to: 'other' }],
  },
  {
    title: 'Add Players From Another Roster',
    description: 'Add players from another roster to this one.',
    moves: [{ goods: 'players', from: 'other', to: 'edited' }],
  },
  {
    title: 'Switch Players With Another Roster',
    description: 'Switch players with another roster.',
    moves: [
      { goods: 'players', from: 'edited', to: 'other' },
      { goods: 'players', from: 'other', to: 'edited' },
    ],
  },
  {
    title: 'Send Draft Picks To Another Roster',
    description: 'Send draft picks from this roster to another.',
    moves: [{ goods: 'picks', from: 'edited', to: 'other' }],
  },
  {
    title: 'Add Draft Picks From Another Roster',
    description: 'Add draft picks from another roster to this one.',
    moves: [{ goods: 'picks', from: 'other', to: 'edited' }],
  },
];

export const movesPicks = ({ moves }: Flow) => moves.some(({ goods }) => goods === 'picks');

export const isBetweenTeams = ({ from, to }: Move) => from === 'other' || to === 'other';

export interface Team {
  rosterId: number;
  name: string;
}

/** A move with its teams filled in, and the ids of the players or the texts of the picks chosen so far. */
export interface Transfer {
  goods: Move['goods'];
  /** Missing for free agency. */
  from?: Team;
  to?: Team;
  chosen: readonly string[];
}
