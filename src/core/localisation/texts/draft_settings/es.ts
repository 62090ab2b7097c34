export const draftSettings = {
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
    standard: 'Estándar',
    ppr: 'PPR',
    halfPpr: 'Medio PPR',
    twoQb: '2QB',
  },
  validate: {
    nameTooLong: 'El nombre puede tener 50 caracteres como máximo',
  },
};

export const pickTimer = {
  seconds: '{seconds} segundos',
  minutes: '{minutes} minutos',
  halfMinutes: '{minutes} min y medio',
  minSec: '{minutes} min {seconds} s',
  oneHour: '1 hora',
  hours: '{hours} horas',
  perPick: 'por selección',
};

export const mockDraft = {
  header: 'Drafts de práctica',
  description: 'Practica tu estrategia de draft',
  leagueDescription: 'Practica con los ajustes de tu liga',
  start: 'Iniciar draft de práctica',
};
