/**
 * Supplies the English texts for choosing a game, setting up a league and inviting friends to it.
 * They are split over several exports whose names matter: the Portuguese and Vietnamese tables
 * spread their counterparts of this module whole, so each export name becomes a top-level key
 * there.
 */
export const chooseGame = {
  nfl: {
    name: 'Football',
  },
  nba: {
    name: 'Basketball',
  },
  cbb: {
    name: 'Bracket Rally',
  },
  overUnder: {
    description: 'Pick more or less on player stats',
  },
  gameItem: {
    begins: 'Begins',
    play: 'Play',
    season: 'Season',
  },
};

/**
 * The hint is nested under `lol`, so its path is `createLeague.lol.nameReminder`, not
 * `createLeague.nameReminder`.
 */
export const createLeague = {
  lol: {
    nameReminder: 'You can change this later in your settings.',
  },
};

/**
 * The `cbb` pair is a full second set of texts, since a pool with a bracket to fill out replaces
 * the league and its draft.
 */
export const notification = {
  leagueCreated: {
    header: 'Your league is ready',
    description: 'Invite your friends and set a time for the draft.',
    cbbHeader: 'Your pool is ready',
    cbbDescription: 'Invite your friends and fill out your bracket.',
  },
};

/**
 * After the two lines for the commissioner, the texts follow the course of a league: filling it,
 * drafting, then the season.
 */
export const leagueScreen = {
  onboarding: {
    commish: 'You’re the commissioner',
    commishDuty: 'Here’s how to get your league going',
    fillLeague: 'Fill every spot in your league',
    liveDraft: 'Hold a live draft',
    pickPlayers: 'Put your team together, player by player',
    seasonBegins: 'The season begins',
    gameOn: 'Game on!',
  },
};

export const leagueInviteFriendsButton = {
  title: 'Invite friends',
};

/**
 * Each invitation pairs a `header` with a `description` that speaks in the sender's own voice.
 * League invitations are whole sentences per competition key, not one template with a name put in,
 * so a new competition needs its own pair in each language.
 */
export const inviteFriends = {
  list: {
    contacts: 'Contacts',
    friends: 'Friends',
    recommended: 'Recommended',
    search: 'Search by username',
    users: 'Users',
    friendInvite: {
      header: 'Join me on Tavolen',
      description: 'Hey, add me as a friend on Tavolen',
    },
    mockDraft: {
      header: 'Invitation to a mock draft on Tavolen',
      description: 'Hey, join my mock draft on Tavolen',
    },
    leagueInvite: {
      cbb: {
        header: 'Invitation to my bracket pool on Tavolen',
        description: 'Hey, join my bracket pool on Tavolen',
      },
      nfl: {
        header: 'Invitation to my fantasy football league on Tavolen',
        description: 'Hey, join my fantasy football league on Tavolen',
      },
      nba: {
        header: 'Invitation to my fantasy basketball league on Tavolen',
        description: 'Hey, join my fantasy basketball league on Tavolen',
      },
      lcs: {
        header: 'Invitation to my fantasy LCS league on Tavolen',
        description: 'Hey, join my fantasy LCS league on Tavolen',
      },
      lec: {
        header: 'Invitation to my fantasy LEC league on Tavolen',
        description: 'Hey, join my fantasy LEC league on Tavolen',
      },
      lck: {
        header: 'Invitation to my fantasy LCK league on Tavolen',
        description: 'Hey, join my fantasy LCK league on Tavolen',
      },
      vcs: {
        header: 'Invitation to my fantasy VCS league on Tavolen',
        description: 'Hey, join my fantasy VCS league on Tavolen',
      },
      cblol: {
        header: 'Invitation to my fantasy CBLOL league on Tavolen',
        description: 'Hey, join my fantasy CBLOL league on Tavolen',
      },
    },
  },
};
