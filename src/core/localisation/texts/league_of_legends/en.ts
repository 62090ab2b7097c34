/**
 * Supplies the English League of Legends texts, from scoring settings and introductory slides to
 * player cards, champion choice and score details. Values go in at the names in braces. Two
 * scoring keys are easy to mix up: cs labels the creep score itself, while minions labels the lead
 * in it at 15 minutes. As the best-of-three texts describe it, game scores of 20, 35 and 28 all
 * count under standard, but twoHighestGames leaves out the 20.
 */
export const league = {
  lol: {
    scoring: {
      base: 'base',
      stats: 'Stats',
      individual: 'Individual',
      team: 'Team',
      kills: 'Kills',
      deaths: 'Deaths',
      assists: 'Assists',
      cs: 'Creep Score',
      laneSoloKill: 'Solo Kill in Lane',
      firstBlood: 'First Blood',
      minions: 'CS Lead at 15 Min',
      soulDrake: 'Dragon Soul',
      firstDrake: 'First Dragon',
      firstBaron: 'First Baron',
      firstTurret: 'First Turret',
      elderDrake: 'Elder Dragon',
      pickBonus: 'Pick Bonus',
      banPenalty: 'Ban Penalty',
      pickBanTitle: 'Picks and bans',
      pickBonusForm: 'Multiplier for a picked champion',
      banPenaltyForm: 'Multiplier for a banned champion',
      autoPickBan: {
        title: 'Automatic picks and bans',
        description: 'Champions are chosen for teams that haven’t set their own.',
      },
      bestOfThree: {
        title: 'Best-of-three scoring',
        standard: {
          title: 'Standard',
          description: 'Every game of a series counts',
        },
        twoHighestGames: {
          title: 'Best two games',
          description: 'Only a player’s two highest scores count',
        },
      },
    },
  },
};

/**
 * The slides explain two opposite effects: a correct pick raises your own player's score, and a
 * correct ban lowers that of the opponent's player.
 */
export const onboarding = {
  lol: {
    slides: {
      team: {
        title: 'Five players, five roles',
        body: 'One player for each role plays for you, and every game of the week counts.',
      },
      pick: {
        title: 'Pick a champion',
        body: 'Choose what your player will play. If you are right, he earns more.',
      },
      ban: {
        title: 'Ban a champion',
        body: 'Guess what your opponent’s player will play. If you are right, he earns less.',
      },
      live: {
        title: 'Follow it live',
        body: 'Points come in while the games run. The better team wins the week.',
      },
    },
  },
};

/**
 * Only the averages and best-and-worst headers take a season; noData stands in for the list of
 * last games when a player has none.
 */
export const lolPlayerSummary = {
  analysis: {
    header: 'Analysis',
  },
  avgStats: {
    header: '{season} averages',
  },
  bestWorst: {
    header: 'Best and worst of {season}',
  },
  depthChart: {
    header: 'Depth chart',
  },
  highlights: {
    header: 'Highlights',
  },
  lastPlayed: {
    header: 'Last played',
    noData: 'No games played yet',
  },
  mostPlayed: {
    header: 'Most played',
  },
  news: {
    header: 'Latest news',
  },
};

/**
 * depthTab is shown as "Team", so the key and the visible label differ. heroTab has no header,
 * only labels for champion figures.
 */
export const playerCard = {
  summaryTab: {
    header: 'Summary',
  },
  gameLogTab: {
    header: 'Game Log',
  },
  careerTab: {
    header: 'Career',
  },
  statsTab: {
    header: 'Stats',
  },
  newsTab: {
    header: 'News',
  },
  historyTab: {
    header: 'History',
  },
  depthTab: {
    header: 'Team',
  },
  champsTab: {
    header: 'Champs',
  },
  heroTab: {
    champion: 'Champion',
    fpts: 'FPTS',
    kda: 'KDA',
    rate: 'Win rate',
  },
};

/**
 * The none message tells users that the search matches the start of a name, so it must change if
 * the matching does. For Ahri the buttons read "Pick Ahri" and "Ban Ahri".
 */
export const pickBanModal = {
  pick: {
    header: 'Pick a champion',
    confirm: 'Pick {heroName}',
  },
  ban: {
    header: 'Ban a champion',
    confirm: 'Ban {heroName}',
  },
  playerInfo: {
    header: 'Player info',
  },
  search: {
    placeholder: 'Search champions',
    none: 'No champion begins with that',
    results: 'Results',
    suggestions: 'Suggestions',
  },
};

/**
 * A points row joins a label and a value: "Kills" and 12 give "Kills: 12 pts". The unit has no
 * singular form.
 */
export const scoreBreakdown = {
  header: 'Week {week} breakdown',
  noMatches: 'No games played yet',
  playerPoints: 'Player points',
  teamPoints: 'Team points',
  totalPoints: 'Total points',
  points: '{description}: {value} pts',
};

/**
 * description is the short name of what to enter, not an explanatory sentence.
 */
export const summonerNameScreen = {
  title: 'What’s your summoner name?',
  description: 'Summoner name',
  nameNotFound: 'We couldn’t find that summoner',
};
