/**
 * Supplies the Spanish wording under the same exports and key paths as the English file, so a
 * caller can switch language without changing how it looks up a text. Keys and brace placeholders
 * stay in English and must match exactly; the words around them are what gets translated. A
 * placeholder may move within its sentence, but its name may not change. Grammar around it is
 * fixed in the text: "en la {sportName}" expects a name that takes a feminine article, so NBA
 * gives "Hasta un año de experiencia en la NBA". Several game terms, such as waivers, draft,
 * keepers and taxi squad, stay in English throughout, and new texts should follow that.
 */
export const leagueSettings = {
  header: 'Ajustes de la liga',
  readOnly: 'Solo un comisionado puede cambiarlos',
  leagueName: { title: 'Nombre de la liga' },
  validate: {
    leagueName: {
      none: 'Tu liga necesita un nombre',
      tooLong: 'El nombre tiene más de 50 caracteres',
    },
  },
  leagueType: {
    title: 'Tipo de liga',
    redraft: {
      title: 'Redraft',
      description: 'Cada año todos empiezan de cero y nadie conserva jugadores.',
    },
    keeper: {
      title: 'Keeper',
      description: 'Cada equipo conserva algunos jugadores. Tú eliges cuántos.',
    },
    dynasty: {
      title: 'Dynasty',
      description: 'Los equipos conservan a sus jugadores y eligen novatos cada año.',
    },
  },
  pickBan: {
    header: 'Elegir y vetar',
    description: 'Antes de cada duelo ambos equipos eligen y vetan campeones.',
  },
  waiverTypes: {
    title: 'Tipo de waivers',
    tooltip: 'Quién recibe a un jugador que piden varios equipos.',
    rolling: {
      title: 'Rotativo',
      description: 'Quien recibe a un jugador pasa al final de la fila.',
    },
    reverseStandings: {
      title: 'Clasificación inversa',
      description: 'El último de la clasificación va primero, semana a semana.',
    },
    faabBidding: {
      title: 'Subasta FAAB',
      description: 'Gana la oferta más alta. El presupuesto es para toda la temporada.',
    },
    budget: 'Presupuesto',
    bidMin: 'Oferta mínima',
  },
  waiverDayOfWeek: {
    title: 'Día semanal de waivers',
    tooltip: 'Desde que empieza su partido, los jugadores esperan a este día para ser fichados.',
  },
  waiverClearDay: {
    title: 'Días en waivers',
    tooltip: 'Cuánto tiempo queda en waivers un jugador liberado.',
  },
  tradeReviewDays: {
    title: 'Días de revisión',
    tooltip: 'Cuánto tiempo puede revisar la liga un intercambio aceptado.',
  },
  tradeDeadline: { title: 'Límite de intercambios' },
  maxKeepers: 'Máximo de keepers',
  keeperDeadline: {
    title: 'Límite para los keepers',
    tooltip: 'Cuánto antes del draft deben estar elegidos los keepers.',
  },
  maxTradeableRounds: {
    title: 'Rondas intercambiables',
    tooltip: 'Cuántas rondas de cada draft futuro se pueden intercambiar.',
  },
  taxi: {
    title: 'Plazas del taxi squad',
    tooltip: 'Sitio para jugadores jóvenes fuera de la plantilla. No pueden ser titulares.',
  },
  taxiDuration: {
    title: 'Duración del taxi squad',
    none: { title: 'Sin límite', description: 'Se quedan tanto como quiera su equipo.' },
    oneYear: { title: 'Un año', description: 'Hasta un año de experiencia en la {sportName}.' },
    twoYears: {
      title: 'Dos años',
      description: 'Hasta dos años de experiencia en la {sportName}.',
    },
    threeYears: {
      title: 'Tres años',
      description: 'Hasta tres años de experiencia en la {sportName}.',
    },
    fourYears: {
      title: 'Cuatro años',
      description: 'Hasta cuatro años de experiencia en la {sportName}.',
    },
  },
  taxiDeadline: {
    title: 'Límite del taxi squad',
    none: { title: 'Sin límite', description: 'Se puede entrar toda la temporada.' },
    weekOne: { title: 'Semana 1', description: 'Nadie entra después de la semana 1.' },
    weekTwo: { title: 'Semana 2', description: 'Nadie entra después de la semana 2.' },
    weekThree: { title: 'Semana 3', description: 'Nadie entra después de la semana 3.' },
    weekFour: { title: 'Semana 4', description: 'Nadie entra después de la semana 4.' },
  },
  leagueAverageMatch: {
    title: 'Partido contra la mediana',
    tooltip: 'Cada semana todos juegan también contra la puntuación mediana de la liga.',
  },
  offseasonAdds: {
    title: 'Fichajes fuera de temporada',
    tooltip: 'Los equipos pueden fichar entre el final de la temporada y el próximo draft.',
  },
  disableAdds: { title: 'Desactivar fichajes', tooltip: 'Nadie puede fichar jugadores.' },
  capacityOverride: {
    title: 'Exceder la plantilla',
    tooltip: 'Los equipos pueden tener más jugadores que plazas.',
  },
  playoffsStartWeek: {
    title: 'Inicio de los playoffs',
    tooltip: 'La primera semana de los playoffs. La temporada regular acaba la semana anterior.',
    disabled: 'Sin playoffs',
  },
  playoffTeams: {
    title: 'Equipos en los playoffs',
    tooltip: 'Cuántos equipos llegan a los playoffs.',
  },
  playoffType: {
    title: 'Cuadro inferior',
    tooltip: 'Por qué juegan los equipos que no llegan a los playoffs.',
    toiletBowl: {
      name: 'Toilet bowl',
      description: 'Avanzan los que pierden, hasta decidir quién queda último.',
    },
    consolationBracket: {
      name: 'Consolación',
      description: 'Avanzan los que ganan, por el mejor puesto fuera de los playoffs.',
    },
  },
  continuousWaivers: {
    descriptions: {
      freeAgents: 'Se puede fichar todo el día.',
      waivers: 'Las solicitudes se resuelven a la hora fijada.',
      locked: 'Nadie puede fichar.',
      waiverFa: 'Primero las solicitudes, después fichajes libres.',
    },
    warning: 'Es antes de los waivers semanales ({time})',
  },
  continuousWaiversDays: {
    title: 'Calendario diario de waivers',
    tooltip: 'Qué permite cada día de la semana.',
    header: 'Elige qué permite cada día',
    modalHeader: 'Waivers',
    FA: { title: '{day}: agentes libres todo el día' },
    waiver: { title: '{day}: waivers a las {time} {timezone}' },
    locked: { title: '{day}: bloqueado' },
    waiverfa: { title: '{day}: waivers hasta las {time} {timezone}, después agentes libres' },
  },
};

/**
 * The reserve fragments start in lower case and carry no article, because they follow "También
 * para": with suspended in place of {players} the line reads "También para jugadores sancionados".
 * A capital or a full stop in a fragment would end up in the middle of that line. The capitals of
 * vetoes, gameMode.title and copyId are part of the values themselves, so a new heading of that
 * kind has to be typed in capitals too. Lock-In and Game Pick keep their English names in both
 * title and details, which lets a reader match the mode to its explanation. Under reseeded, if
 * seeds 1, 3, 4 and 6 are left, 1 meets 6.
 */
export const leagueRules = {
  pickTrading: {
    title: 'Intercambio de selecciones',
    description: 'Se pueden intercambiar selecciones de drafts futuros',
  },
  disableTrades: {
    title: 'Desactivar intercambios',
    description: 'Los equipos no pueden enviarse ofertas',
  },
  benchLock: {
    title: 'Bloquear el banquillo',
    description: 'Los jugadores del banquillo no se pueden soltar después de haber jugado',
  },
  bestBall: {
    title: 'Best ball',
    description: 'Cada semana cuenta sola la mejor alineación',
  },
  directInvite: {
    title: 'Invitar solo por nombre',
    description: 'Se invita a los amigos uno a uno, sin enlace',
  },
  vetoes: 'PERMITIR VETOS DE INTERCAMBIOS',
  vetoVotes: 'Votos para vetar',
  secretVotes: 'Voto secreto',
  taxiVeterans: {
    title: 'También para veteranos',
    description: 'Si no, solo entran novatos',
  },
  reserve: {
    title: 'Plazas de lesionados',
    alsoFor: 'También para {players}',
    out: 'jugadores que son baja',
    suspended: 'jugadores sancionados',
    doubtful: 'jugadores muy dudosos',
    inactive: 'jugadores inactivos',
    unreported: 'jugadores que no se presentaron',
    covid: 'jugadores con COVID-19',
    dayToDay: 'jugadores con molestias',
  },
  dailyWaivers: {
    title: 'Waivers diarios',
    description: 'Cada día de la semana tiene su regla',
    hour: 'Hora de los waivers ({zone})',
    noon: 'Mediodía',
  },
  afterGameStart: {
    title: 'Waivers tras empezar el partido',
    description: 'Quien ha jugado hoy espera hasta medianoche',
  },
  gameMode: {
    title: 'MODO DE JUEGO',
    lockIn: {
      title: 'Lock-In',
      description:
        'Asegura los puntos de tus jugadores cuando acaba su partido y antes de que empiece el siguiente.',
      details: 'Cómo funciona Lock-In',
      explanation:
        'Después de cada partido de un jugador puedes asegurar sus puntos de la semana hasta que empiece el siguiente. Si no aseguras ninguno, cuenta su último partido de la semana.',
    },
    gamePick: {
      title: 'Game Pick',
      description:
        'Elige un partido por jugador antes de que empiece. Los puntos quedan fijados cuando empieza ese partido.',
      details: 'Cómo funciona Game Pick',
      explanation:
        'Para cada titular eliges un partido de la semana, y solo ese cuenta. Cuando ha empezado, la elección es definitiva.',
    },
  },
  roundLength: {
    title: 'Duración de las rondas',
    oneWeek: {
      title: 'Una semana',
      description: 'Cada ronda se decide en una semana.',
    },
    twoWeekFinal: {
      title: 'Final de dos semanas',
      description: 'La final suma dos semanas; las demás rondas duran una.',
    },
    twoWeeks: {
      title: 'Dos semanas',
      description: 'Cada ronda suma los puntos de dos semanas.',
    },
  },
  seeds: {
    title: 'Siembra',
    fixed: {
      title: 'Cuadro fijo',
      description: 'Los posibles cruces se conocen desde el principio.',
    },
    reseeded: {
      title: 'Nueva siembra',
      description: 'En cada ronda el mejor equipo que queda se mide con el peor.',
    },
  },
  pool: {
    mostEntries: 'Máximo de brackets por usuario',
    hideChampions: 'Ocultar los campeones elegidos hasta que empiecen los partidos',
    pointsPerPick: 'Puntos por acierto',
  },
  copyId: 'COPIAR ID DE LA LIGA',
  copied: '¡Copiado!',
};

/**
 * The heading stands alone here, while the menu entry for playoffs sits in mainSettings with the
 * title "Playoffs". Both use the English loanword, as do the playoff texts in leagueSettings, so a
 * change of term would have to reach all of these.
 */
export const playoffSettings = {
  header: 'Ajustes de playoffs',
};

/**
 * The pool is called "quiniela" in titles, warnings and prompts alike, while a member's entry in
 * it remains a "bracket"; mixing the two would blur what gets deleted, since deleteCbb removes the
 * whole pool with its brackets. The warnings state what is lost and must keep that force: delete
 * names teams, messages and history, whereas reset names rosters and results and says it can't be
 * undone. The key cbboptions is written with a small o, unlike the camel case of its neighbours,
 * and must stay so to match the other languages. Its settings, members and notifications are
 * separate from the league entries of the same name under options.
 */
export const mainSettings = {
  commish: {
    title: 'Tu equipo, las reglas y la liga',
    cbbTitle: 'Herramientas para dirigir tu quiniela',
    linear: {
      delete: {
        title: 'Eliminar liga',
        description: 'Elimina esta liga para todos',
        enterName: 'Escribe el nombre de la liga para confirmar',
        confirm: 'Los equipos, los mensajes y el historial se perderán para siempre.',
      },
      deleteCbb: {
        title: 'Eliminar quiniela',
        description: 'Elimina esta quiniela para todos',
        enterName: 'Escribe el nombre de la quiniela para confirmar',
        confirm: 'Los brackets y los mensajes se perderán para siempre.',
      },
      reset: {
        title: 'Reiniciar liga',
        description: 'Vacía las plantillas y vuelve a antes del draft',
        alert: 'Se borrarán todas las plantillas y los resultados. No se puede deshacer.',
      },
    },
    options: {
      games: {
        title: 'Editar partidos elegidos',
        description: 'Cambia los partidos elegidos de cualquier equipo esta semana',
      },
      scores: {
        title: 'Editar resultados',
        description: 'Cambia los resultados de cualquier semana y recalcula los balances',
      },
      lineups: {
        title: 'Editar alineaciones',
        description: 'Cambia la alineación semanal de cualquier equipo',
      },
      editWaiver: {
        title: 'Editar waivers',
        description: 'Cambia el orden de waivers',
        faabDescription: 'Cambia el orden y los presupuestos de waivers',
        navigateTitle: 'Orden de waivers',
        navigateFaabTitle: 'Orden y presupuestos',
      },
      roster: {
        title: 'Editar plantillas',
        description: 'Ficha o libera jugadores en cualquier equipo',
        tradingTitle: 'Plantillas y selecciones',
        tradingDescription: 'Mueve jugadores y selecciones de cualquier equipo',
      },
      schedule: {
        title: 'Editar calendario',
        description: 'Decide quién juega contra quién cada semana',
        alert: 'El calendario solo se puede editar durante la temporada regular.',
      },
      seeding: {
        title: 'Siembra de playoffs',
        description: 'Cambia la posición de los equipos',
      },
      updateCommish: {
        title: 'Comisionados',
        description: 'Elige quién dirige la liga',
      },
    },
  },
  general: {
    groups: { team: 'Tu equipo', rules: 'Reglas', league: 'Liga' },
    supplementalDraft: {
      standard: {
        title: 'Draft suplementario',
        description: 'Celebra otro draft esta temporada; los equipos conservan a sus jugadores',
      },
    },
    options: {
      keepers: {
        title: 'Keepers',
        description: 'Elige a tus keepers para el próximo draft',
      },
      settings: {
        title: 'Ajustes de la liga',
        description: 'Waivers, intercambios y fechas límite',
      },
      scoring: {
        title: 'Puntuación',
        description: 'Cuánto vale cada jugada',
      },
      slots: {
        title: 'Puestos de la plantilla',
        description: 'Titulares, banquillo y límites',
      },
      draft: {
        title: 'Draft',
        description: 'Hora, orden y rondas',
      },
      playoffs: {
        title: 'Playoffs',
        description: 'Semanas, equipos y siembra',
      },
      divisions: {
        title: 'Divisiones',
        description: 'Quién juega en cada una',
      },
      members: {
        title: 'Miembros',
        description: 'Quién dirige cada equipo',
      },
      history: {
        title: 'Historial',
        description: 'Campeones y temporadas pasadas',
      },
      corrections: {
        title: 'Correcciones de estadísticas',
        description: 'Puntos que cambiaron después',
      },
      gamePicks: {
        title: 'Cómo se eligen los partidos',
        description: 'Un breve recorrido por tu liga de baloncesto',
      },
      hide: {
        title: 'Ocultar liga',
        cbbTitle: 'Ocultar quiniela',
        confirm: 'Pasa a tus ligas archivadas. Sigues siendo miembro.',
      },
      myTeam: {
        title: 'Mi equipo',
        description: 'Nombre, imagen y apodos de jugadores',
      },
      coOwner: {
        title: 'Copropietarios',
        description: 'Dirige tu equipo con un amigo',
      },
      leave: {
        title: 'Salir de la liga',
        cbbTitle: 'Salir de la quiniela',
        confirm: '¿Seguro? Necesitarás una invitación para volver.',
      },
    },
    cbboptions: {
      settings: {
        title: 'Ajustes de la quiniela',
        description: 'Nombre, brackets por miembro, puntos',
      },
      members: { title: 'Miembros', description: 'Todos los brackets y sus dueños' },
      notifications: {
        title: 'Notificaciones',
        description: 'Elige qué avisos recibes',
      },
    },
  },
};
