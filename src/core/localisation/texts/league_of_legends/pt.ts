/**
 * Supplies the Portuguese League of Legends texts, from scoring settings and introductory slides
 * to player cards, champion choice and score details. Two words for team are in use: "equipe"
 * labels team scoring and the player's team tab, while "time" is the team a user runs. cs counts
 * "tropas abatidas", and minions is the lead in them at 15 minutes. By the best-of-three texts,
 * scores of 20, 35 and 28 all count under standard, and twoHighestGames drops the 20.
 */
export const league = {
  lol: {
    scoring: {
      base: 'base',
      stats: 'Estatísticas',
      individual: 'Individual',
      team: 'Equipe',
      kills: 'Abates',
      deaths: 'Mortes',
      assists: 'Assistências',
      cs: 'Tropas abatidas',
      laneSoloKill: 'Abate solo na rota',
      firstBlood: 'Primeiro abate',
      minions: 'Vantagem de tropas aos 15 min',
      soulDrake: 'Alma do Dragão',
      firstDrake: 'Primeiro dragão',
      firstBaron: 'Primeiro Barão',
      firstTurret: 'Primeira torre',
      elderDrake: 'Dragão Ancião',
      pickBonus: 'Bônus de pick',
      banPenalty: 'Penalidade de ban',
      pickBanTitle: 'Picks e bans',
      pickBonusForm: 'Multiplicador do campeão escolhido',
      banPenaltyForm: 'Multiplicador do campeão banido',
      autoPickBan: {
        title: 'Picks e bans automáticos',
        description: 'Os campeões são escolhidos para os times que não definirem os seus.',
      },
      bestOfThree: {
        title: 'Pontuação em melhor de três',
        standard: {
          title: 'Padrão',
          description: 'Todos os jogos da série contam',
        },
        twoHighestGames: {
          title: 'Dois melhores jogos',
          description: 'Só as duas maiores pontuações do jogador contam',
        },
      },
    },
  },
};

/**
 * "Ele" refers to your own player on the pick slide and to the rival on the ban slide, so
 * rewording the first sentence can reverse the meaning.
 */
export const onboarding = {
  lol: {
    slides: {
      team: {
        title: 'Cinco jogadores, cinco funções',
        body: 'Um jogador de cada função joga por você, e todas as partidas da semana contam.',
      },
      pick: {
        title: 'Escolha um campeão',
        body: 'Escolha com quem seu jogador vai jogar. Se acertar, ele pontua mais.',
      },
      ban: {
        title: 'Bana um campeão',
        body: 'Adivinhe com quem o rival vai jogar. Se acertar, ele pontua menos.',
      },
      live: {
        title: 'Acompanhe ao vivo',
        body: 'Os pontos chegam durante as partidas. O melhor time vence a semana.',
      },
    },
  },
};

/**
 * "Mais jogados" agrees with champions, whereas "Últimos jogos" is about games; the two headers
 * are close in wording but cover different lists.
 */
export const lolPlayerSummary = {
  analysis: {
    header: 'Análise',
  },
  avgStats: {
    header: 'Médias de {season}',
  },
  bestWorst: {
    header: 'Melhor e pior de {season}',
  },
  depthChart: {
    header: 'Elenco por posição',
  },
  highlights: {
    header: 'Melhores momentos',
  },
  lastPlayed: {
    header: 'Últimos jogos',
    noData: 'Ainda não jogou',
  },
  mostPlayed: {
    header: 'Mais jogados',
  },
  news: {
    header: 'Últimas notícias',
  },
};

/**
 * "AMA" is the translated KDA: it takes the initials of "Abates", "Mortes" and "Assistências", the
 * scoring labels used above. Changing those words would leave the short form without its source.
 */
export const playerCard = {
  summaryTab: {
    header: 'Resumo',
  },
  gameLogTab: {
    header: 'Jogos',
  },
  careerTab: {
    header: 'Carreira',
  },
  statsTab: {
    header: 'Estatísticas',
  },
  newsTab: {
    header: 'Notícias',
  },
  historyTab: {
    header: 'Histórico',
  },
  depthTab: {
    header: 'Equipe',
  },
  champsTab: {
    header: 'Campeões',
  },
  heroTab: {
    champion: 'Campeão',
    fpts: 'PTS',
    kda: 'AMA',
    rate: '% vitórias',
  },
};

/**
 * Headers use the imperative and buttons the infinitive, so Ahri gives "Escolher Ahri" and "Banir
 * Ahri", with no preposition before the name. The none text promises a match on the start of the
 * name.
 */
export const pickBanModal = {
  pick: {
    header: 'Escolha um campeão',
    confirm: 'Escolher {heroName}',
  },
  ban: {
    header: 'Bana um campeão',
    confirm: 'Banir {heroName}',
  },
  playerInfo: {
    header: 'Dados do jogador',
  },
  search: {
    placeholder: 'Buscar campeões',
    none: 'Nenhum campeão começa assim',
    results: 'Resultados',
    suggestions: 'Sugestões',
  },
};

/**
 * teamPoints uses "equipe", as scoring.team does, and so keeps these points apart from the user's
 * own "time".
 */
export const scoreBreakdown = {
  header: 'Detalhes da semana {week}',
  noMatches: 'Ainda não jogou',
  playerPoints: 'Pontos do jogador',
  teamPoints: 'Pontos da equipe',
  totalPoints: 'Total de pontos',
  points: '{description}: {value} pts',
};

/**
 * nameNotFound is worded as a failed lookup, not as a badly formed name.
 */
export const summonerNameScreen = {
  title: 'Qual é o seu nome de invocador?',
  description: 'Nome de invocador',
  nameNotFound: 'Não encontramos esse invocador',
};
