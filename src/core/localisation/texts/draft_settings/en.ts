/**
 * Holds the English text for configuring a draft, showing its pick timer and starting a mock
 * draft. The strings state several rules. A budget must at least equal the number of rounds, so 15
 * rounds accept 15 but not 14. Snake reverses each round; with third-round reversal, teams A, B, C
 * pick ABC, CBA, CBA, ABC. noLimit splits one phrase, "No" and "Limit", over two keys. In
 * scoringType.dynasty, {type} takes another scoring name, as in "Dynasty PPR".
 */
export const draftSettings = {
  header: 'Draft Settings',
  budget: {
    title: 'Draft Budget',
    reset: 'RESET BUDGET',
    everybody: 'Each team has {amount}.',
    tooLow: 'Budget must be equal to or higher than the number of draft rounds.',
  },
  timePerNomination: 'Time per nomination',
  noLimit: { title: 'No', description: 'Limit' },
  startTime: {
    title: 'Draft start time',
    none: 'Draft time not set yet',
    edit: 'EDIT DRAFT TIME',
    set: 'SET DRAFT TIME',
    notSaved: 'There was an error saving the draft time',
  },
  autopause: {
    title: 'Slow draft auto-pause',
    description: 'Pause slow drafts within designated timeframe.',
    from: 'PAUSE FROM',
    to: 'TO',
    range: '{from} to {to}',
    pauses: 'Draft will pause daily at designated time ({zone})',
    resumes: 'Draft will resume daily at designated time ({zone})',
  },
  slotsNote: 'What a team drafts. The spots that it has all season are under Roster Settings.',
  done: 'Done!',
  supplementalAdded: 'Supplemental draft added! Please go back into draft settings to make edits.',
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
    auction: {
      title: 'Auction',
      description: 'Salary Cap',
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
    title: 'Scoring type',
    dynasty: 'Dynasty {type}',
    standard: 'Standard',
    ppr: 'PPR',
    halfPpr: 'Half-PPR',
    twoQb: '2QB',
  },
  validate: {
    nameTooLong: 'The name can have 50 characters at most',
  },
};

/**
 * halfMinutes adds ".5" itself, so {minutes} must be the whole part: 90 seconds needs 1 and gives
 * "1.5 Minutes", whereas passing 1.5 would give "1.5.5 Minutes". minSec suits other remainders,
 * with 75 seconds as "1 Min 15 Sec". oneHour exists apart from hours because the plural is fixed
 * in the string.
 */
export const pickTimer = {
  seconds: '{seconds} Seconds',
  minutes: '{minutes} Minutes',
  halfMinutes: '{minutes}.5 Minutes',
  minSec: '{minutes} Min {seconds} Sec',
  oneHour: '1 Hour',
  hours: '{hours} Hours',
  perPick: 'Per Pick',
};

/**
 * description is general, while leagueDescription promises practice under the league's own
 * settings, so the two suit different entry points.
 */
export const mockDraft = {
  header: 'Mock drafts',
  description: 'Practice your draft strategy',
  leagueDescription: 'Practice with your league’s settings',
  start: 'Start a mock draft',
};
