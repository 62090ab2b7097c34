/**
 * Holds the English texts for a league's home cards, schedule, team list and weekly report. Names
 * in braces mark where values go, so their spelling must match across languages. The two countdown
 * branches differ in shape: cbb has a description but no title, lol a title but no description.
 */
export const leagueCountdownCard = {
  cbb: {
    button: 'View bracket',
    description: 'Invite your friends before the games begin.',
  },
  lol: {
    title: 'The season is almost here',
    button: 'Set draft time',
    summerSplit: 'Summer Split',
    winterSplit: 'Winter Split',
  },
};

export const leagueDraftCard = {
  button: {
    practice: 'Practice draft',
  },
};

/**
 * For week 3 the title reads "Week 3 matchups"; currentWeek is a full label of its own, not a
 * suffix added to week.
 */
export const leagueSchedule = {
  header: 'Schedule',
  title: 'Week {week} matchups',
  week: 'Week {week}',
  currentWeek: 'Week {week} (current)',
};

export const leagueScoringCard = {
  header: 'Scoring',
  description: 'Highlighted values differ from standard scoring.',
};

/**
 * Several entries are sentence fragments that read in pairs, such as "Invite" with "friends to
 * join" and "View" with "recruiting post".
 */
export const leagueTeamCard = {
  filled: 'Filled',
  friendsToJoin: 'friends to join',
  fromPublic: 'from the community',
  invite: 'Invite',
  recruit: 'Recruit',
  recruitingPost: 'recruiting post',
  setDraftTimeForRecruit: 'Set a draft time before you recruit',
  view: 'View',
};

/**
 * noPosition is a complete label for a team without a position, so it takes no number.
 */
export const leagueTeamItem = {
  header: 'Team {team}',
  draftPosition: 'Draft position #{position}',
  noPosition: 'No draft position yet',
};

export const postDraft = {
  lol: {
    leagueDetail: {
      header: 'League',
      standings: 'Standings',
      team: 'Team {team}',
      activity: {
        header: 'Activity',
        subheader: 'View all',
      },
    },
    starters: {
      header: 'Starters',
    },
  },
};

/**
 * The last two awards cross score with result: one goes to a high score that still lost, the other
 * to a low score that still won.
 */
export const weeklyReport = {
  header: 'Weekly report',
  bestOfWeek: {
    header: 'Best of the week',
  },
  bestAndWorst: {
    bestHeader: 'Highest score',
    worstHeader: 'Lowest score',
  },
  leagueAwards: {
    header: 'League awards',
    biggestWinner: 'Biggest win',
    narrowestWinner: 'Narrowest win',
    highestPointsInLoss: 'Most points in a loss',
    lowestPointsInWin: 'Fewest points in a win',
  },
  leagueMatchups: {
    header: 'Matchups',
  },
  popularPicksAndBans: {
    popularPicks: {
      header: 'Popular picks',
    },
    popularBans: {
      header: 'Popular bans',
    },
  },
};
