/**
 * Supplies the Spanish League of Legends texts, from scoring settings and introductory slides to
 * player cards, champion choice and score details. Bonus and penalty labels keep the loanwords
 * "pick" and "ban", while full phrases use "elegir" and "bloquear". Both cs and minions speak of
 * "súbditos", but the first is a count and the second a lead at minute 15. In the best-of-three
 * texts "partidas" are the single games of a series, so scores of 20, 35 and 28 lose the 20 under
 * twoHighestGames.
 */
export const league = {
  lol: {
    scoring: {
      base: 'base',
      stats: 'Estadísticas',
      individual: 'Individual',
      team: 'Equipo',
      kills: 'Asesinatos',
      deaths: 'Muertes',
      assists: 'Asistencias',
      cs: 'Súbditos',
      laneSoloKill: 'Asesinato en solitario en línea',
      firstBlood: 'Primera sangre',
      minions: 'Ventaja de súbditos al min 15',
      soulDrake: 'Alma de dragón',
      firstDrake: 'Primer dragón',
      firstBaron: 'Primer Barón',
      firstTurret: 'Primera torreta',
      elderDrake: 'Dragón anciano',
      pickBonus: 'Bono por pick',
      banPenalty: 'Penalización por ban',
      pickBanTitle: 'Picks y bans',
      pickBonusForm: 'Multiplicador por campeón elegido',
      banPenaltyForm: 'Multiplicador por campeón bloqueado',
      autoPickBan: {
        title: 'Picks y bans automáticos',
        description: 'Se eligen campeones para los equipos que no lo hayan hecho.',
      },
      bestOfThree: {
        title: 'Puntuación al mejor de tres',
        standard: {
          title: 'Estándar',
          description: 'Cuentan todas las partidas de la serie',
        },
        twoHighestGames: {
          title: 'Las dos mejores',
          description: 'Solo cuentan las dos mejores puntuaciones del jugador',
        },
      },
    },
  },
};

/**
 * "Suma más" has your own player as its subject and "suma menos" has the rival, so the sentence
 * before each must keep naming the right one.
 */
export const onboarding = {
  lol: {
    slides: {
      team: {
        title: 'Cinco jugadores, cinco roles',
        body: 'Un jugador por cada rol juega para ti, y cuentan todas las partidas de la semana.',
      },
      pick: {
        title: 'Elige un campeón',
        body: 'Elige con qué jugará tu jugador. Si aciertas, suma más.',
      },
      ban: {
        title: 'Bloquea un campeón',
        body: 'Adivina con qué jugará el rival. Si aciertas, suma menos.',
      },
      live: {
        title: 'Síguelo en vivo',
        body: 'Los puntos llegan durante las partidas. El mejor equipo gana la semana.',
      },
    },
  },
};

/**
 * "Más jugados" is masculine plural because it refers to champions, not to "partidas". The season
 * goes at the end of the two headers that take one.
 */
export const lolPlayerSummary = {
  analysis: {
    header: 'Análisis',
  },
  avgStats: {
    header: 'Promedios de {season}',
  },
  bestWorst: {
    header: 'Lo mejor y lo peor de {season}',
  },
  depthChart: {
    header: 'Plantilla por posición',
  },
  highlights: {
    header: 'Mejores jugadas',
  },
  lastPlayed: {
    header: 'Últimas partidas',
    noData: 'Aún no ha jugado',
  },
  mostPlayed: {
    header: 'Más jugados',
  },
  news: {
    header: 'Últimas noticias',
  },
};

/**
 * depthTab is labelled "Equipo" and so says nothing of depth. The heroTab labels are kept short,
 * with "PTS" for points and "% victorias" for the win rate.
 */
export const playerCard = {
  summaryTab: {
    header: 'Resumen',
  },
  gameLogTab: {
    header: 'Partidos',
  },
  careerTab: {
    header: 'Carrera',
  },
  statsTab: {
    header: 'Estadísticas',
  },
  newsTab: {
    header: 'Noticias',
  },
  historyTab: {
    header: 'Historial',
  },
  depthTab: {
    header: 'Equipo',
  },
  champsTab: {
    header: 'Campeones',
  },
  heroTab: {
    champion: 'Campeón',
    fpts: 'PTS',
    kda: 'KDA',
    rate: '% victorias',
  },
};

/**
 * Headers address the user with "Elige" and "Bloquea", while the buttons use the infinitive: Ahri
 * gives "Elegir a Ahri". The empty result text says that no champion starts that way, which
 * describes a match on the beginning of the name.
 */
export const pickBanModal = {
  pick: {
    header: 'Elige un campeón',
    confirm: 'Elegir a {heroName}',
  },
  ban: {
    header: 'Bloquea un campeón',
    confirm: 'Bloquear a {heroName}',
  },
  playerInfo: {
    header: 'Datos del jugador',
  },
  search: {
    placeholder: 'Buscar campeones',
    none: 'Ningún campeón empieza así',
    results: 'Resultados',
    suggestions: 'Sugerencias',
  },
};

/**
 * noMatches has the same words as lastPlayed.noData but is its own string. A row for "Muertes"
 * with -2 reads "Muertes: -2 pts".
 */
export const scoreBreakdown = {
  header: 'Desglose de la semana {week}',
  noMatches: 'Aún no ha jugado',
  playerPoints: 'Puntos del jugador',
  teamPoints: 'Puntos del equipo',
  totalPoints: 'Puntos totales',
  points: '{description}: {value} pts',
};

/**
 * nameNotFound answers a name that was entered but matched no summoner.
 */
export const summonerNameScreen = {
  title: '¿Cuál es tu nombre de invocador?',
  description: 'Nombre de invocador',
  nameNotFound: 'No encontramos a ese invocador',
};
