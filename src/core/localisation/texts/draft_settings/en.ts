export const draftSettings = {
  draftName: {
    title: 'Draft name',
  },
  rounds: {
    title: 'Rounds',
  },
  timePerPick: 'Time per pick',
  selectTeam: 'Select a team',
  availablePlayers: {
    title: 'Available players',
  },
  alphaSort: {
    title: 'Alphabetical order',
    description: 'List players by name instead of by ranking',
  },
  cpuAutopick: {
    title: 'CPU auto-pick',
    description: 'The computer picks for a team whose time runs out',
  },
  draftOrder: {
    title: 'Draft order',
    description: 'Place each team yourself, or leave it to chance',
  },
  draftType: {
    title: 'Draft type',
    snake: {
      title: 'Snake',
      description: 'The order reverses every round',
    },
    linear: {
      title: 'Linear',
      description: 'The same order every round',
    },
  },
  thirdRoundReversal: {
    title: 'Third-round reversal',
    description: 'Round 3 repeats the order of round 2, then the snake goes on',
  },
  randomize: {
    title: 'Randomize the draft order?',
    button: 'Randomize',
    confirm: 'Everybody in the league will see the new order.',
    complete: 'The draft order has been randomized',
  },
  reset: {
    title: 'Reset draft',
    description: 'Clear all picks and start over',
    confirm: 'All picks will be cleared. This can’t be undone.',
  },
  scoringType: {
    standard: 'Standard',
    ppr: 'PPR',
    halfPpr: 'Half-PPR',
    twoQb: '2QB',
  },
  validate: {
    nameTooLong: 'The name can have 50 characters at most',
  },
};

export const pickTimer = {
  seconds: '{seconds} Seconds',
  minutes: '{minutes} Minutes',
  halfMinutes: '{minutes}.5 Minutes',
  minSec: '{minutes} Min {seconds} Sec',
  oneHour: '1 Hour',
  hours: '{hours} Hours',
  perPick: 'Per Pick',
};

export const mockDraft = {
  header: 'Mock drafts',
  description: 'Practice your draft strategy',
  leagueDescription: 'Practice with your league’s settings',
  start: 'Start a mock draft',
};
