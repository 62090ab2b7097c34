/**
 * Supplies the English wording for the league settings screens as four plain nested objects, with
 * no functions and no state. A caller reaches a text by its key path, so the keys act as the
 * contract and the values can be reworded freely. The Spanish and Korean files repeat the same
 * four exports and key trees, so a key added, renamed or removed here needs the same change there.
 * Words in braces, such as {sportName}, {day}, {time} and {timezone}, are ordinary characters in
 * these strings. Nothing here fills them in, and since they are typed as plain strings, the
 * compiler won't notice a misspelt one.
 */
export const leagueSettings = {
  header: 'League settings',
  readOnly: 'Only a commissioner can change them',
  leagueName: { title: 'League name' },
  validate: {
    leagueName: {
      none: 'Your league needs a name',
      tooLong: 'The name is over 50 characters',
    },
  },
  leagueType: {
    title: 'League type',
    redraft: {
      title: 'Redraft',
      description: 'Every team starts afresh each year, and nobody keeps a player.',
    },
    keeper: {
      title: 'Keeper',
      description: 'Every team keeps a few players for next season. You choose how many.',
    },
    dynasty: {
      title: 'Dynasty',
      description: 'Teams keep their players from year to year and draft rookies.',
    },
  },
  pickBan: {
    header: 'Pick and ban',
    description: 'Before each match both teams pick and ban champions.',
  },
  waiverTypes: {
    title: 'Waiver type',
    tooltip: 'Who gets a player that several teams ask for.',
    rolling: {
      title: 'Rolling',
      description: 'Whoever gets a player goes to the end of the line.',
    },
    reverseStandings: {
      title: 'Reverse standings',
      description: 'The last team in the standings comes first, week by week.',
    },
    faabBidding: {
      title: 'FAAB bidding',
      description: 'The highest bid gets the player. A budget has to last all season.',
    },
    budget: 'Budget',
    bidMin: 'Minimum bid',
  },
  waiverDayOfWeek: {
    title: 'Weekly waiver day',
    tooltip: 'From their kick-off on, players wait for this day before anybody can add them.',
  },
  waiverClearDay: {
    title: 'Waiver clear days',
    tooltip: 'How long a dropped player stays on waivers.',
  },
  tradeReviewDays: {
    title: 'Trade review days',
    tooltip: 'How long the league can look at an accepted trade before it takes effect.',
  },
  tradeDeadline: { title: 'Trade deadline' },
  maxKeepers: 'Max keepers',
  keeperDeadline: {
    title: 'Keeper deadline',
    tooltip: 'How long before the draft the teams must have chosen their keepers.',
  },
  maxTradeableRounds: {
    title: 'Max tradeable rounds',
    tooltip: 'How many rounds of each coming draft can be traded.',
  },
  taxi: {
    title: 'Taxi squad slots',
    tooltip: 'Room for young players beside the roster. They can’t start.',
  },
  taxiDuration: {
    title: 'Taxi duration',
    none: { title: 'No limit', description: 'They can stay as long as their team likes.' },
    oneYear: { title: 'One year', description: 'Up to one year of experience in the {sportName}.' },
    twoYears: {
      title: 'Two years',
      description: 'Up to two years of experience in the {sportName}.',
    },
    threeYears: {
      title: 'Three years',
      description: 'Up to three years of experience in the {sportName}.',
    },
    fourYears: {
      title: 'Four years',
      description: 'Up to four years of experience in the {sportName}.',
    },
  },
  taxiDeadline: {
    title: 'Taxi deadline',
    none: { title: 'No deadline', description: 'Players can join the taxi squad all season.' },
    weekOne: { title: 'Week 1', description: 'Nobody joins the taxi squad after week 1.' },
    weekTwo: { title: 'Week 2', description: 'Nobody joins the taxi squad after week 2.' },
    weekThree: { title: 'Week 3', description: 'Nobody joins the taxi squad after week 3.' },
    weekFour: { title: 'Week 4', description: 'Nobody joins the taxi squad after week 4.' },
  },
  leagueAverageMatch: {
    title: 'League median match',
    tooltip: 'Each week every team also plays against the league’s median score.',
  },
  offseasonAdds: {
    title: 'Offseason adds',
    tooltip: 'Teams can add players between the end of the season and the next draft.',
  },
  disableAdds: { title: 'Disable adds', tooltip: 'Nobody can add players.' },
  capacityOverride: {
    title: 'Capacity override',
    tooltip: 'Teams can hold more players than they have roster slots.',
  },
  playoffsStartWeek: {
    title: 'Playoff start week',
    tooltip: 'The first week of the playoffs. The regular season ends the week before.',
    disabled: 'No playoffs',
  },
  playoffTeams: { title: 'Playoff teams', tooltip: 'How many teams reach the playoffs.' },
  playoffType: {
    title: 'Lower bracket',
    tooltip: 'What the teams play for that miss the playoffs.',
    toiletBowl: {
      name: 'Toilet bowl',
      description: 'Losers move on, and one team ends as the king of the last place.',
    },
    consolationBracket: {
      name: 'Consolation',
      description: 'Winners move on, and play for the best place below the playoffs.',
    },
  },
  continuousWaivers: {
    descriptions: {
      freeAgents: 'Anybody can add players all day.',
      waivers: 'Claims are settled at the waiver hour.',
      locked: 'Nobody can add players.',
      waiverFa: 'Claims first, then anybody can add players.',
    },
    warning: 'Comes before the weekly waivers ({time})',
  },
  continuousWaiversDays: {
    title: 'Daily waiver schedule',
    tooltip: 'What each day of the week allows.',
    header: 'Choose what each day allows',
    modalHeader: 'Waivers',
    FA: { title: '{day}: free agents all day' },
    waiver: { title: '{day}: waivers clear at {time} {timezone}' },
    locked: { title: '{day}: locked' },
    waiverfa: { title: '{day}: waivers until {time} {timezone}, then free agents' },
  },
};

/**
 * Texts for single rules and switches. The entries under reserve are lower-case fragments because
 * they complete alsoFor: with out in place of {players} it reads "Also for players who are out".
 * The waiver hour uses {zone}, while the daily schedule in leagueSettings uses {timezone}, so the
 * two names can't be swapped. Round lengths change how long the playoffs last: three rounds take 3
 * weeks with oneWeek, 1 + 1 + 2 = 4 with twoWeekFinal and 6 with twoWeeks. For Lock-In, games of
 * 20, 35 and 15 points give 35 if the second is locked in, but 15 if none is.
 */
export const leagueRules = {
  pickTrading: {
    title: 'Draft pick trading',
    description: 'Picks of coming drafts can be traded',
  },
  disableTrades: {
    title: 'Disable trades',
    description: 'Teams can’t send each other offers',
  },
  benchLock: {
    title: 'Lock the bench',
    description: 'Players on the bench can’t be dropped once they have played',
  },
  bestBall: {
    title: 'Best ball',
    description: 'The best lineup of each week counts by itself',
  },
  directInvite: {
    title: 'Invite by name only',
    description: 'Friends are asked one by one, and no link is offered',
  },
  vetoes: 'ALLOW TRADE VETOES',
  vetoVotes: 'Votes needed to veto',
  secretVotes: 'Vote anonymously',
  taxiVeterans: {
    title: 'Also for veterans',
    description: 'Without it only rookies can join',
  },
  reserve: {
    title: 'Injured reserve slots',
    alsoFor: 'Also for {players}',
    out: 'players who are out',
    suspended: 'suspended players',
    doubtful: 'doubtful players',
    inactive: 'players who aren’t active',
    unreported: 'players who didn’t report',
    covid: 'players with COVID-19',
    dayToDay: 'day-to-day players',
  },
  dailyWaivers: {
    title: 'Daily waivers',
    description: 'Each day of the week has its own rule',
    hour: 'Waiver hour ({zone})',
    noon: 'Noon',
  },
  afterGameStart: {
    title: 'Waivers after game start',
    description: 'Players who have played today wait until midnight',
  },
  gameMode: {
    title: 'GAME MODE',
    lockIn: {
      title: 'Lock-In',
      description:
        'Lock in fantasy points for your players after their game has played, but before the next one starts.',
      details: 'Lock-In Mode Details',
      explanation:
        'After each of a player’s games you can lock in his points for the week, until his next game starts. If you lock in none, his last game of the week counts.',
    },
    gamePick: {
      title: 'Game Pick',
      description:
        'Pick a game per player before the game starts. Fantasy points lock once your picked-game goes live.',
      details: 'Game Pick Details',
      explanation:
        'For each of your starters you choose one game of the week, and only that one counts. Once it has begun, the choice is final.',
    },
  },
  roundLength: {
    title: 'Length of the rounds',
    oneWeek: {
      title: 'One week',
      description: 'Every round is decided in one week.',
    },
    twoWeekFinal: {
      title: 'Two-week final',
      description: 'The final adds up two weeks, all other rounds take one.',
    },
    twoWeeks: {
      title: 'Two weeks',
      description: 'Every round adds up the points of two weeks.',
    },
  },
  seeds: {
    title: 'Seeding',
    fixed: {
      title: 'Fixed bracket',
      description: 'Who can meet whom is known from the start.',
    },
    reseeded: {
      title: 'Reseeded',
      description: 'In every round the best team left meets the lowest one.',
    },
  },
  pool: {
    mostEntries: 'Max Bracket Entries Per User',
    hideChampions: "Hide everyone's Champion picks until games begin",
    pointsPerPick: 'Points Per Pick',
  },
  copyId: 'COPY LEAGUE ID',
  copied: 'Copied!',
};

/**
 * Holds a single heading, kept as an object so that it is read by key like the larger groups. It
 * is separate from the playoff entry in mainSettings.general.options, which has its own title and
 * description, so changing one wording leaves the other as it was.
 */
export const playoffSettings = {
  header: 'Playoff settings',
};

/**
 * Menu texts, split into commish for running the league and general for the rest. Pool wording is
 * stored in three ways: as cbbTitle beside title, as a sibling such as deleteCbb, and as the
 * separate cbboptions group, so a change of terms has to visit all three. Some entries carry a
 * second wording for a wider feature: editWaiver has faabDescription and navigateFaabTitle for
 * budgets, and roster has tradingTitle and tradingDescription for draft picks. Entries differ in
 * shape. Both delete entries have enterName and confirm, reset has alert instead, and hide and
 * leave have a confirm but no description, so code that loops over them can't expect one.
 */
export const mainSettings = {
  commish: {
    title: 'Your team, the rules and the league',
    cbbTitle: 'Tools for running your pool',
    linear: {
      delete: {
        title: 'Delete league',
        description: 'Remove this league for everybody',
        enterName: 'Enter the league’s name to confirm',
        confirm: 'All teams, messages and history will be gone for good.',
      },
      deleteCbb: {
        title: 'Delete pool',
        description: 'Remove this pool for everybody',
        enterName: 'Enter the pool’s name to confirm',
        confirm: 'All brackets and messages will be gone for good.',
      },
      reset: {
        title: 'Reset league',
        description: 'Empty all rosters and go back to before the draft',
        alert: 'All rosters and results will be cleared. This can’t be undone.',
      },
    },
    options: {
      games: {
        title: 'Edit Selected Games',
        description: 'Edit player selected games for any team for current week',
      },
      scores: {
        title: 'Edit Matchup Scores',
        description: 'Edit matchup scores and recalculate all matchup records for any week',
      },
      lineups: {
        title: 'Edit lineups',
        description: 'Edit weekly lineups for any team',
      },
      editWaiver: {
        title: 'Edit waivers',
        description: 'Change the waiver order',
        faabDescription: 'Change the waiver order and budgets',
        navigateTitle: 'Waiver order',
        navigateFaabTitle: 'Waiver order and budgets',
      },
      roster: {
        title: 'Edit rosters',
        description: 'Add or drop players for any team',
        tradingTitle: 'Rosters and draft picks',
        tradingDescription: 'Move players and draft picks for any team',
      },
      schedule: {
        title: 'Edit schedule',
        description: 'Choose who plays whom each week',
        alert: 'The schedule can only be edited during the regular season.',
      },
      seeding: {
        title: 'Playoff seeding',
        description: 'Change the teams’ seeds',
      },
      updateCommish: {
        title: 'Commissioners',
        description: 'Choose who runs the league',
      },
    },
  },
  general: {
    groups: { team: 'Your team', rules: 'Rules', league: 'League' },
    supplementalDraft: {
      standard: {
        title: 'Supplemental draft',
        description: 'Hold one more draft this season; the teams keep their players',
      },
    },
    options: {
      keepers: {
        title: 'Keepers',
        description: 'Set your keepers for the upcoming draft',
      },
      settings: {
        title: 'League settings',
        description: 'Waivers, trades, deadlines',
      },
      scoring: {
        title: 'Scoring',
        description: 'What each play is worth',
      },
      slots: {
        title: 'Roster slots',
        description: 'Starters, bench and limits',
      },
      draft: {
        title: 'Draft',
        description: 'Time, order and rounds',
      },
      playoffs: {
        title: 'Playoffs',
        description: 'Weeks, teams and seeds',
      },
      divisions: {
        title: 'Divisions',
        description: 'Who plays in which',
      },
      members: {
        title: 'Members',
        description: 'Who runs which team',
      },
      history: {
        title: 'History',
        description: 'Champions and past seasons',
      },
      corrections: {
        title: 'Stat corrections',
        description: 'Points that changed afterwards',
      },
      gamePicks: {
        title: 'How game picks work',
        description: 'A short tour of your basketball league',
      },
      hide: {
        title: 'Hide league',
        cbbTitle: 'Hide pool',
        confirm: 'It moves to your archived leagues. You stay a member.',
      },
      myTeam: {
        title: 'My team',
        description: 'Team name, picture and player nicknames',
      },
      coOwner: {
        title: 'Co-owners',
        description: 'Run your team with a friend',
      },
      leave: {
        title: 'Leave league',
        cbbTitle: 'Leave pool',
        confirm: 'Are you sure? You’ll need an invitation to come back.',
      },
    },
    cbboptions: {
      settings: { title: 'Pool settings', description: 'Name, brackets per member, points' },
      members: { title: 'Members', description: 'Every bracket and its owner' },
      notifications: {
        title: 'Notifications',
        description: 'Choose what you hear about',
      },
    },
  },
};
