export const draftSettings = {
  draftName: {
    title: 'Nome do draft',
  },
  rounds: {
    title: 'Rodadas',
  },
  timePerPick: 'Tempo por escolha',
  selectTeam: 'Escolha um time',
  availablePlayers: {
    title: 'Jogadores disponíveis',
  },
  alphaSort: {
    title: 'Ordem alfabética',
    description: 'Lista os jogadores por nome, e não por ranking',
  },
  cpuAutopick: {
    title: 'Escolha automática',
    description: 'O sistema escolhe pelo time cujo tempo acabar',
  },
  draftOrder: {
    title: 'Ordem do draft',
    description: 'Posicione cada time ou deixe por conta da sorte',
  },
  draftType: {
    title: 'Tipo de draft',
    snake: {
      title: 'Snake',
      description: 'A ordem se inverte a cada rodada',
    },
    linear: {
      title: 'Linear',
      description: 'A mesma ordem em todas as rodadas',
    },
  },
  thirdRoundReversal: {
    title: 'Inversão na terceira rodada',
    description: 'A rodada 3 repete a ordem da 2, e depois a alternância continua',
  },
  randomize: {
    title: 'Sortear a ordem do draft?',
    button: 'Sortear',
    confirm: 'Toda a liga verá a nova ordem.',
    complete: 'A ordem do draft foi sorteada',
  },
  reset: {
    title: 'Reiniciar o draft',
    description: 'Apaga todas as escolhas e recomeça',
    confirm: 'Todas as escolhas serão apagadas. Não dá para desfazer.',
  },
  scoringType: {
    standard: 'Padrão',
    ppr: 'PPR',
    halfPpr: 'Meio PPR',
    twoQb: '2QB',
  },
  validate: {
    nameTooLong: 'O nome pode ter no máximo 50 caracteres',
  },
};

export const pickTimer = {
  seconds: '{seconds} segundos',
  minutes: '{minutes} minutos',
  halfMinutes: '{minutes},5 min',
  minSec: '{minutes} min {seconds} s',
  oneHour: '1 hora',
  hours: '{hours} horas',
  perPick: 'por escolha',
};

export const mockDraft = {
  header: 'Drafts simulados',
  description: 'Treine a sua estratégia de draft',
  leagueDescription: 'Treine com as configurações da sua liga',
  start: 'Iniciar draft simulado',
};
