/**
 * Defines the Spanish wording of the live draft board and of the player queue, with the same keys
 * and tokens as the English. The opening '¿' and '¡' are part of the strings, so a caller must not
 * add punctuation. startButton puts {type} in brackets after the noun, which lets an inserted word
 * stand apart from the Spanish sentence: 'Snake' gives 'Iniciar draft (Snake)'. In playerList,
 * draft is the action 'Elegir' and drafted the state 'Elegido'. projPick takes two different
 * numbers, the round and the position counted over the whole draft.
 */
export const draftboard = {
  box: {
    onTheClock: 'En turno',
  },
  header: {
    auctionTurnTracker: 'Te toca en {turns}',
    confirmEnd: {
      header: '¿Terminar el draft?',
      description: 'Después ya no se podrán hacer selecciones.',
    },
    confirmEndPhase: {
      header: '¿Terminar esta fase?',
      nominatingDescription: 'El tiempo para nominar a un jugador termina ahora.',
      offeringDescription: 'La puja termina ahora y la oferta más alta se lleva al jugador.',
    },
    confirmStart: '¿Iniciar el draft de {leagueName}?',
    confirmStartMessage: 'Está programado para {startTimeText}. ¿Quieres empezar antes?',
    convertToLeague: 'Convertir en liga',
    copyUrl: 'Copiar enlace',
    deleteDraft: 'Eliminar draft',
    duplicate: 'Duplicar draft',
    duplicateComplete: 'Draft duplicado',
    endButton: 'Terminar draft',
    endPhaseButton: 'Terminar fase',
    leaveDraft: 'Salir del draft',
    mute: 'Silenciar',
    unmute: 'Activar sonido',
    notificationSettings: 'Ajustes de notificaciones',
    pauseButton: 'Pausar draft',
    resumeButton: 'Reanudar draft',
    settings: 'Ajustes del draft',
    startButton: 'Iniciar draft ({type})',
    timesUp: 'Se acabó el tiempo',
  },
  main: {
    showPlayer: 'Ver jugador',
    removePick: 'Quitar selección',
    choosePlayer: 'Elegir jugador',
    cpuPick: 'Que elija la computadora',
    setNominator: 'Que nomine este equipo',
    setKeeper: 'Colocar un keeper',
    reassignPick: 'Reasignar selección',
    returnPick: 'Devolver selección',
  },
  message: {
    draftStart: 'El draft ha comenzado. ¡Suerte!',
    draftPause: 'El draft está en pausa.',
    draftResume: 'El draft se ha reanudado.',
    draftEnd: 'El draft ha terminado.',
  },
  playerList: {
    draft: 'Elegir',
    drafted: 'Elegido',
    limit: 'Límite',
    projPick: 'Tu turno: ronda {round}, n.º {overall} global',
  },
  screen: {
    claimButton: 'Ocupar',
    invite: {
      header: 'Invita a tus amigos',
      description: 'El draft es más divertido en compañía',
    },
    keepers: {
      header: 'Keepers por colocar: {totalRemaining}',
    },
    setPlayer: 'Elige un jugador para la selección {number}',
    setPlayerAuction: 'Elige un jugador para {team}',
    shareMockDone: {
      header: 'Draft de práctica terminado',
      description: 'Muéstralo a tus amigos',
    },
  },
  tabPlayer: {
    searchPlayer: 'Buscar jugador',
    searchResult: 'Resultados de búsqueda',
    showDraftedPlayers: 'Ver elegidos',
    sortBy: 'Ordenar por',
  },
  tabQueue: {
    empty: {
      header: 'Tu cola está vacía',
      description: 'Agrega a los jugadores que quieres y los tendrás listos cuando te toque.',
    },
  },
};

/**
 * The name follows the personal 'a' that Spanish needs before a person as object, so {playerName}
 * must be a bare name without article or preposition. The verbs address the user, which avoids any
 * agreement with the player's gender.
 */
export const queue = {
  add: 'Agregaste a {playerName} a tu cola',
  remove: 'Quitaste a {playerName} de tu cola',
  update: 'Se actualizó tu cola',
  saveError: 'No se pudo guardar tu cola',
};
