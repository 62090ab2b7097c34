/**
 * Holds the Portuguese wording for draft setup, pick times and mock drafts as plain constants
 * without logic. Tokens in braces are left in the text for the displaying code to fill, and they
 * carry the same names as in the Korean and Vietnamese texts. noLimit must be shown title first,
 * since 'Sem' and 'Limite' make sense only together. thirdRoundReversal describes this order for
 * four teams: 1-2-3-4, then 4-3-2-1, again 4-3-2-1 in round 3, and 1-2-3-4 in round 4. The limit
 * of 50 characters is written into nameTooLong and does not follow any constant.
 */
export const draftSettings = {
  header: 'Configurações do draft',
  budget: {
    title: 'Orçamento do draft',
    reset: 'REDEFINIR',
    everybody: 'Cada time tem {amount}.',
    tooLow: 'O orçamento não pode ser menor que o número de rodadas.',
  },
  timePerNomination: 'Tempo por indicação',
  noLimit: { title: 'Sem', description: 'Limite' },
  startTime: {
    title: 'Início do draft',
    none: 'Horário ainda não definido',
    edit: 'ALTERAR HORÁRIO',
    set: 'DEFINIR HORÁRIO',
    notSaved: 'Não foi possível salvar o horário do draft',
  },
  autopause: {
    title: 'Pausa automática do draft lento',
    description: 'Pausa drafts lentos no horário escolhido.',
    from: 'PAUSA DE',
    to: 'ATÉ',
    range: 'Das {from} às {to}',
    pauses: 'O draft pausa todo dia neste horário ({zone})',
    resumes: 'O draft recomeça todo dia neste horário ({zone})',
  },
  slotsNote:
    'O que cada time escolhe. As vagas da temporada toda ficam nas configurações do elenco.',
  done: 'Pronto!',
  supplementalAdded: 'Draft suplementar adicionado! Volte às configurações do draft para editá-lo.',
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
    auction: {
      title: 'Leilão',
      description: 'Teto salarial',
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
    title: 'Tipo de pontuação',
    dynasty: 'Dynasty {type}',
    standard: 'Padrão',
    ppr: 'PPR',
    halfPpr: 'Meio PPR',
    twoQb: '2QB',
  },
  validate: {
    nameTooLong: 'O nome pode ter no máximo 50 caracteres',
  },
};

/**
 * halfMinutes appends ',5' with the Portuguese decimal comma, so {minutes} must be a whole number:
 * 1 gives '1,5 min', while 1.5 would give '1.5,5 min'. oneHour is separate because the noun
 * changes from 'hora' to 'horas'.
 */
export const pickTimer = {
  seconds: '{seconds} segundos',
  minutes: '{minutes} minutos',
  halfMinutes: '{minutes},5 min',
  minSec: '{minutes} min {seconds} s',
  oneHour: '1 hora',
  hours: '{hours} horas',
  perPick: 'por escolha',
};

/**
 * The header is plural, naming mock drafts in general, while start speaks of the single draft
 * about to begin.
 */
export const mockDraft = {
  header: 'Drafts simulados',
  description: 'Treine a sua estratégia de draft',
  leagueDescription: 'Treine com as configurações da sua liga',
  start: 'Iniciar draft simulado',
};
