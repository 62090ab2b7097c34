export const leagueSettings = {
  header: 'League settings',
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
    options: {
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
