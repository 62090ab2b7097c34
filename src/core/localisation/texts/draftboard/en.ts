/**
 * Defines the English wording of the live draft board and of the player queue. Tokens in braces
 * mark what the displaying code must supply, such as {leagueName} and {startTimeText} in the two
 * start confirmations. Ending a phase has one header but two descriptions, because stopping a
 * nomination just cuts off its time, while stopping the bidding awards the player to the highest
 * bid. Likewise setPlayer identifies its target by pick number, and setPlayerAuction by team.
 * Contractions use the typographic apostrophe, which does not close a single-quoted string.
 */
export const draftboard = {
  box: {
    onTheClock: 'On the clock',
  },
  header: {
    auctionTurnTracker: 'Your turn in {turns}',
    confirmEnd: {
      header: 'End the draft?',
      description: 'No more picks can be made afterwards.',
    },
    confirmEndPhase: {
      header: 'End this phase?',
      nominatingDescription: 'The time to nominate a player ends now.',
      offeringDescription: 'Bidding ends now, and the highest bid wins the player.',
    },
    confirmStart: 'Start the draft of {leagueName}?',
    confirmStartMessage: 'It is scheduled for {startTimeText}. Do you want to start early?',
    convertToLeague: 'Turn into a league',
    copyUrl: 'Copy link',
    deleteDraft: 'Delete draft',
    duplicate: 'Duplicate draft',
    duplicateComplete: 'Draft duplicated',
    endButton: 'End draft',
    endPhaseButton: 'End phase',
    leaveDraft: 'Leave draft',
    mute: 'Mute sounds',
    unmute: 'Unmute sounds',
    notificationSettings: 'Notification settings',
    pauseButton: 'Pause draft',
    resumeButton: 'Resume draft',
    settings: 'Draft settings',
    startButton: 'Start {type} Draft',
    timesUp: 'Time’s up',
  },
  main: {
    showPlayer: 'Show player',
    removePick: 'Remove pick',
    choosePlayer: 'Choose a player',
    cpuPick: 'Let the computer pick',
    setNominator: 'Let this team nominate',
    setKeeper: 'Place a keeper',
    reassignPick: 'Re-assign pick',
    returnPick: 'Return pick',
  },
  message: {
    draftStart: 'The draft has started. Good luck!',
    draftPause: 'The draft has been paused.',
    draftResume: 'The draft has resumed.',
    draftEnd: 'The draft is complete.',
  },
  playerList: {
    draft: 'Draft',
    drafted: 'Drafted',
    limit: 'Limit',
    projPick: 'Your pick: round {round}, #{overall} overall',
  },
  screen: {
    claimButton: 'Claim',
    invite: {
      header: 'Invite your friends',
      description: 'Drafting is more fun together',
    },
    keepers: {
      header: 'Keepers still to place: {totalRemaining}',
    },
    setPlayer: 'Choose a player for pick {number}',
    setPlayerAuction: 'Choose a player for {team}',
    shareMockDone: {
      header: 'Mock draft complete',
      description: 'Show your friends how you did',
    },
  },
  tabPlayer: {
    searchPlayer: 'Find a player',
    searchResult: 'Search results',
    showDraftedPlayers: 'Show drafted',
    sortBy: 'Sort by',
  },
  tabQueue: {
    empty: {
      header: 'Your queue is empty',
      description: 'Add the players you want, and they’ll be ready when it’s your turn.',
    },
  },
};

/**
 * add and remove need {playerName}, whereas update and saveError have no token and so fit changes
 * that concern no single player. A name put in as 'Kim' gives 'Kim was added to your queue'.
 */
export const queue = {
  add: '{playerName} was added to your queue',
  remove: '{playerName} was removed from your queue',
  update: 'Your queue was updated',
  saveError: 'Your queue couldn’t be saved',
};
