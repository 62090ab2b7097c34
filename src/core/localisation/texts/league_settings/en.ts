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
};

export const playoffSettings = {
  header: 'Playoff settings',
};

export const mainSettings = {
  commish: {
    title: 'Tools for running your league',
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
      notifications: {
        title: 'Notifications',
        description: 'Choose what you hear about',
      },
    },
  },
};
