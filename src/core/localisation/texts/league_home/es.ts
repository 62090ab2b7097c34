/**
 * Holds the Spanish texts for a league's home cards, schedule, team list and weekly report. The
 * object keys and the names in braces are the same as in English, and only the words around them
 * are translated. "Draft" and "bracket" stay as loanwords, so new texts should keep to them.
 */
export const leagueCountdownCard = {
  cbb: {
    button: 'Ver bracket',
    description: 'Invita a tus amigos antes de que empiecen los partidos.',
  },
  lol: {
    title: 'La temporada ya casi empieza',
    button: 'Fijar hora del draft',
    summerSplit: 'Split de verano',
    winterSplit: 'Split de invierno',
  },
};

export const leagueDraftCard = {
  button: {
    practice: 'Draft de práctica',
  },
};

/**
 * For week 3 the title reads "Duelos de la semana 3"; "duelo" is also the word for a matchup in
 * the weekly report.
 */
export const leagueSchedule = {
  header: 'Calendario',
  title: 'Duelos de la semana {week}',
  week: 'Semana {week}',
  currentWeek: 'Semana {week} (actual)',
};

export const leagueScoringCard = {
  header: 'Puntuación',
  description: 'Los valores resaltados difieren de la puntuación estándar.',
};

/**
 * The fragments are worded to be read together: "Invita" with "a tus amigos", "Recluta" with "en
 * la comunidad". Changing a verb can therefore break the preposition that follows it.
 */
export const leagueTeamCard = {
  filled: 'Ocupados',
  friendsToJoin: 'a tus amigos',
  fromPublic: 'en la comunidad',
  invite: 'Invita',
  recruit: 'Recluta',
  recruitingPost: 'tu convocatoria',
  setDraftTimeForRecruit: 'Fija la hora del draft antes de reclutar',
  view: 'Ver',
};

/**
 * Position 4 reads "Puesto 4 en el draft", with the number inside the phrase rather than at its
 * end.
 */
export const leagueTeamItem = {
  header: 'Equipo {team}',
  draftPosition: 'Puesto {position} en el draft',
  noPosition: 'Aún sin puesto en el draft',
};

export const postDraft = {
  lol: {
    leagueDetail: {
      header: 'Liga',
      standings: 'Clasificación',
      team: 'Equipo {team}',
      activity: {
        header: 'Actividad',
        subheader: 'Ver todo',
      },
    },
    starters: {
      header: 'Titulares',
    },
  },
};

/**
 * "Mayor paliza" and "Victoria más ajustada" are about the winning margin, while the two awards
 * after them are about the points of a single side.
 */
export const weeklyReport = {
  header: 'Informe semanal',
  bestOfWeek: {
    header: 'Lo mejor de la semana',
  },
  bestAndWorst: {
    bestHeader: 'Mejor puntuación',
    worstHeader: 'Peor puntuación',
  },
  leagueAwards: {
    header: 'Premios de la liga',
    biggestWinner: 'Mayor paliza',
    narrowestWinner: 'Victoria más ajustada',
    highestPointsInLoss: 'Más puntos en una derrota',
    lowestPointsInWin: 'Menos puntos en una victoria',
  },
  leagueMatchups: {
    header: 'Duelos',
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
