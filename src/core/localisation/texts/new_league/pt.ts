/**
 * Supplies the Portuguese texts for choosing a game, setting up a league and inviting friends to
 * it. The Portuguese table spreads this module whole, so every export becomes a top-level key
 * there and a helper constant exported here would become one too. `begins` ends in a preposition
 * and needs a value after it; `season` brings its own parentheses.
 */
export const chooseGame = {
  nfl: {
    name: 'Futebol americano',
  },
  nba: {
    name: 'Basquete',
  },
  cbb: {
    name: 'Bracket Rally',
  },
  overUnder: {
    description: 'Escolha mais ou menos por jogador',
  },
  gameItem: {
    begins: 'Começa em',
    play: 'Jogar',
    season: '(temporada)',
  },
};

/**
 * "Isso" stands for the name without repeating it, so the hint makes sense only next to the name
 * being entered.
 */
export const createLeague = {
  lol: {
    nameReminder: 'Você pode mudar isso depois nas configurações.',
  },
};

/**
 * "Liga" is feminine and "bolão" masculine, so the two headers differ in "sua/seu" and
 * "pronta/pronto" too; swapping just the noun would break the agreement.
 */
export const notification = {
  leagueCreated: {
    header: 'Sua liga está pronta',
    description: 'Convide seus amigos e marque o horário do draft.',
    cbbHeader: 'Seu bolão está pronto',
    cbbDescription: 'Convide seus amigos e preencha sua chave.',
  },
};

/**
 * `pickPlayers` speaks to several people in the plural, while the neighbouring lines address a
 * single "você".
 */
export const leagueScreen = {
  onboarding: {
    commish: 'Você é o comissário',
    commishDuty: 'Veja como dar a largada na sua liga',
    fillLeague: 'Preencha todas as vagas da liga',
    liveDraft: 'Faça um draft ao vivo',
    pickPlayers: 'Montem seu time, jogador a jogador',
    seasonBegins: 'A temporada começa',
    gameOn: 'Valendo!',
  },
};

/**
 * Nested under `title`, because the table type takes the shape from English, where this is an
 * object too.
 */
export const leagueInviteFriendsButton = {
  title: 'Convidar amigos',
};

/**
 * Whole sentences per competition keep the grammar right: `cbb` has "para o meu bolão" and "no meu
 * bolão", the leagues "para a minha liga" and "na minha liga". The app's name takes a masculine
 * article, as in "no" and "para o", which a new name would have to fit.
 */
export const inviteFriends = {
  list: {
    contacts: 'Contatos',
    friends: 'Amigos',
    recommended: 'Recomendados',
    search: 'Buscar por nome de usuário',
    users: 'Usuários',
    friendInvite: {
      header: 'Venha para o Tavolen',
      description: 'Ei, me adicione no Tavolen',
    },
    mockDraft: {
      header: 'Convite para um draft simulado no Tavolen',
      description: 'Ei, entre no meu draft simulado no Tavolen',
    },
    leagueInvite: {
      cbb: {
        header: 'Convite para o meu bolão no Tavolen',
        description: 'Ei, entre no meu bolão no Tavolen',
      },
      nfl: {
        header: 'Convite para a minha liga de fantasy de futebol americano no Tavolen',
        description: 'Ei, entre na minha liga de fantasy de futebol americano no Tavolen',
      },
      nba: {
        header: 'Convite para a minha liga de fantasy de basquete no Tavolen',
        description: 'Ei, entre na minha liga de fantasy de basquete no Tavolen',
      },
      lcs: {
        header: 'Convite para a minha liga de fantasy de LCS no Tavolen',
        description: 'Ei, entre na minha liga de fantasy de LCS no Tavolen',
      },
      lec: {
        header: 'Convite para a minha liga de fantasy de LEC no Tavolen',
        description: 'Ei, entre na minha liga de fantasy de LEC no Tavolen',
      },
      lck: {
        header: 'Convite para a minha liga de fantasy de LCK no Tavolen',
        description: 'Ei, entre na minha liga de fantasy de LCK no Tavolen',
      },
      vcs: {
        header: 'Convite para a minha liga de fantasy de VCS no Tavolen',
        description: 'Ei, entre na minha liga de fantasy de VCS no Tavolen',
      },
      cblol: {
        header: 'Convite para a minha liga de fantasy de CBLOL no Tavolen',
        description: 'Ei, entre na minha liga de fantasy de CBLOL no Tavolen',
      },
    },
  },
};
