export interface PredraftReward {
  name: string;
  description: string;
  colors: readonly [from: string, to: string];
}

const REWARDS: Partial<Record<string, PredraftReward>> = {
  learn: {
    name: 'Learn fantasy',
    description: 'See how it works in 5 mins',
    colors: ['#82B4F0', '#80B2ED'],
  },
  invite_friends: {
    name: 'Invite a friend',
    description: 'Fill your league up with friends',
    colors: ['#8BDCD5', '#8ADAD3'],
  },
  mock_draft: {
    name: 'Mock Draft',
    description: 'Complete a mock draft',
    colors: ['#A0A8FE', '#b4baff'],
  },
  create_league: {
    name: 'Create league',
    description: 'Create and fill a new league',
    colors: ['#F99356', '#ffc29d'],
  },
};

/** A card of the checklist that a league shows before its draft. */
export const getPredraftRewardData = (kind: string) => REWARDS[kind];
