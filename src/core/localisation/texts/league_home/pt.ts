/**
 * Holds the Portuguese texts for a league's home cards, schedule, team list and weekly report.
 * Names in braces are left untranslated because they identify the value to insert. A tournament
 * bracket is called "chave" here, while "draft", "picks" and "bans" stay in English.
 */
export const leagueCountdownCard = {
  cbb: {
    button: 'Ver chave',
    description: 'Convide seus amigos antes de os jogos começarem.',
  },
  lol: {
    title: 'A temporada está chegando',
    button: 'Marcar o draft',
    summerSplit: 'Etapa de verão',
    winterSplit: 'Etapa de inverno',
  },
};

export const leagueDraftCard = {
  button: {
    practice: 'Treinar o draft',
  },
};

/**
 * For week 3 the title reads "Confrontos da semana 3", and currentWeek gives "Semana 3 (atual)".
 */
export const leagueSchedule = {
  header: 'Calendário',
  title: 'Confrontos da semana {week}',
  week: 'Semana {week}',
  currentWeek: 'Semana {week} (atual)',
};

export const leagueScoringCard = {
  header: 'Pontuação',
  description: 'Os valores em destaque diferem da pontuação padrão.',
};

/**
 * "Convide" goes with "seus amigos" and "Recrute" with "na comunidade", so verb and fragment have
 * to be changed together. "Preenchidas" is feminine plural, in agreement with the "vagas" of
 * recruitingPost.
 */
export const leagueTeamCard = {
  filled: 'Preenchidas',
  friendsToJoin: 'seus amigos',
  fromPublic: 'na comunidade',
  invite: 'Convide',
  recruit: 'Recrute',
  recruitingPost: 'anúncio de vagas',
  setDraftTimeForRecruit: 'Marque o horário do draft antes de recrutar',
  view: 'Ver',
};

/**
 * "Time" is the Portuguese word for team here, not a leftover English word; postDraft uses the
 * same pattern.
 */
export const leagueTeamItem = {
  header: 'Time {team}',
  draftPosition: 'Posição {position} no draft',
  noPosition: 'Ainda sem posição no draft',
};

export const postDraft = {
  lol: {
    leagueDetail: {
      header: 'Liga',
      standings: 'Classificação',
      team: 'Time {team}',
      activity: {
        header: 'Atividade',
        subheader: 'Ver tudo',
      },
    },
    starters: {
      header: 'Titulares',
    },
  },
};

/**
 * The first two awards compare winning margins; the last two compare one side's points, the most
 * in a defeat and the fewest in a victory.
 */
export const weeklyReport = {
  header: 'Relatório semanal',
  bestOfWeek: {
    header: 'Melhores da semana',
  },
  bestAndWorst: {
    bestHeader: 'Maior pontuação',
    worstHeader: 'Menor pontuação',
  },
  leagueAwards: {
    header: 'Prêmios da liga',
    biggestWinner: 'Maior goleada',
    narrowestWinner: 'Vitória mais apertada',
    highestPointsInLoss: 'Mais pontos em uma derrota',
    lowestPointsInWin: 'Menos pontos em uma vitória',
  },
  leagueMatchups: {
    header: 'Confrontos',
  },
  popularPicksAndBans: {
    popularPicks: {
      header: 'Picks populares',
    },
    popularBans: {
      header: 'Bans populares',
    },
  },
};
