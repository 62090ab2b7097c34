/**
 * Gives the Spanish wording for draft configuration, the pick timer and practice drafts, under the
 * same keys as the English texts. Phrases split over keys stay split: noLimit yields "Sin" and
 * "Límite". slotsNote quotes the heading «Puestos de la plantilla», so renaming that heading means
 * editing this sentence too. autopause.range supplies both prepositions, so {from} and {to} should
 * be bare times, as in "De 22:00 a 08:00". validate.nameTooLong allows exactly 50 characters and
 * rules out 51.
 */
export const draftSettings = {
  header: 'Ajustes del draft',
  budget: {
    title: 'Presupuesto del draft',
    reset: 'RESTABLECER',
    everybody: 'Cada equipo tiene {amount}.',
    tooLow: 'El presupuesto no puede ser menor que el número de rondas.',
  },
  timePerNomination: 'Tiempo por nominación',
  noLimit: { title: 'Sin', description: 'Límite' },
  startTime: {
    title: 'Inicio del draft',
    none: 'Aún sin hora',
    edit: 'CAMBIAR LA HORA',
    set: 'FIJAR LA HORA',
    notSaved: 'No se pudo guardar la hora del draft',
  },
  autopause: {
    title: 'Pausa automática del draft lento',
    description: 'Pausa los drafts lentos durante el horario elegido.',
    from: 'PAUSA DESDE',
    to: 'HASTA',
    range: 'De {from} a {to}',
    pauses: 'El draft se pausa cada día a esta hora ({zone})',
    resumes: 'El draft se reanuda cada día a esta hora ({zone})',
  },
  slotsNote:
    'Lo que elige cada equipo. Las plazas de toda la temporada están en «Puestos de la plantilla».',
  done: '¡Hecho!',
  supplementalAdded: '¡Draft suplementario añadido! Vuelve a los ajustes del draft para editarlo.',
  draftName: {
    title: 'Nombre del draft',
  },
  rounds: {
    title: 'Rondas',
  },
  timePerPick: 'Tiempo por selección',
  selectTeam: 'Elige un equipo',
  availablePlayers: {
    title: 'Jugadores disponibles',
  },
  alphaSort: {
    title: 'Orden alfabético',
    description: 'Ordena a los jugadores por nombre y no por ranking',
  },
  cpuAutopick: {
    title: 'Selección automática',
    description: 'El sistema elige por el equipo al que se le acabe el tiempo',
  },
  draftOrder: {
    title: 'Orden del draft',
    description: 'Coloca tú a cada equipo o déjalo a la suerte',
  },
  draftType: {
    title: 'Tipo de draft',
    snake: {
      title: 'Serpiente',
      description: 'El orden se invierte en cada ronda',
    },
    linear: {
      title: 'Lineal',
      description: 'El mismo orden en cada ronda',
    },
    auction: {
      title: 'Subasta',
      description: 'Presupuesto limitado',
    },
  },
  thirdRoundReversal: {
    title: 'Inversión en la tercera ronda',
    description: 'La ronda 3 repite el orden de la 2 y luego sigue la serpiente',
  },
  randomize: {
    title: '¿Sortear el orden del draft?',
    button: 'Sortear',
    confirm: 'Toda la liga verá el nuevo orden.',
    complete: 'Se sorteó el orden del draft',
  },
  reset: {
    title: 'Reiniciar el draft',
    description: 'Borra todas las selecciones y empieza de nuevo',
    confirm: 'Se borrarán todas las selecciones. No se puede deshacer.',
  },
  scoringType: {
    title: 'Tipo de puntuación',
    dynasty: 'Dynasty {type}',
    standard: 'Estándar',
    ppr: 'PPR',
    halfPpr: 'Medio PPR',
    twoQb: '2QB',
  },
  validate: {
    nameTooLong: 'El nombre puede tener 50 caracteres como máximo',
  },
};

/**
 * halfMinutes spells the half out in words, so {minutes} is again the whole part: 90 seconds
 * passes 1 and reads "1 min y medio". A decimal would count the half twice. For 75 seconds, minSec
 * takes 1 and 15 and gives "1 min 15 s". perPick is in lower case, ready to follow a duration.
 */
export const pickTimer = {
  seconds: '{seconds} segundos',
  minutes: '{minutes} minutos',
  halfMinutes: '{minutes} min y medio',
  minSec: '{minutes} min {seconds} s',
  oneHour: '1 hora',
  hours: '{hours} horas',
  perPick: 'por selección',
};

/**
 * start labels the action and header the section, so the singular and plural wording is deliberate
 * in effect: one draft is started at a time from a section about many.
 */
export const mockDraft = {
  header: 'Drafts de práctica',
  description: 'Practica tu estrategia de draft',
  leagueDescription: 'Practica con los ajustes de tu liga',
  start: 'Iniciar draft de práctica',
};
