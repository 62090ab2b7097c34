/**
 * Portuguese strings for chat commands, introductions and message cards, sharing the key tree of
 * the other chat languages.
 */
export const chatCommand = {
  createPoll: 'Criar enquete',
  gif: 'GIF',
  shareDraftboard: 'Compartilhar draft',
  shareRoster: 'Compartilhar elenco',
};

/**
 * header addresses a league and cbbHeader a pool, called "bolão" here. The empty group covers a
 * chat without messages, with cta inviting the first one.
 */
export const chatList = {
  header: 'Este é o chat da sua liga',
  description: 'Mensagens, trocas e resultados dos waivers aparecem aqui.',
  cbbHeader: 'Este é o chat do seu bolão',
  cbbDescription: 'Comparem os palpites e acompanhem o torneio juntos.',
  empty: {
    header: 'Ainda não há mensagens',
    description: 'Está tudo quieto por aqui.',
    cta: 'Puxe o primeiro assunto',
  },
};

export const dmNav = {
  introMessage: 'Diga oi!',
};

export const commentEmbedDraftOrder = {
  header: 'Ordem do draft de {numTeams} times',
};

/**
 * confirmed is the league label for going to the league rather than joining it; channel and draft
 * have no such entry.
 */
export const commentEmbedInvite = {
  channel: {
    title: 'Convite para canal',
    action: 'Entrar no canal',
  },
  draft: {
    title: 'Convite para draft',
    action: 'Entrar no draft',
    header: '{user} convidou você para um draft de {numTeams} times',
  },
  league: {
    title: 'Convite para liga',
    action: 'Entrar na liga',
    confirmed: 'Ir para a liga',
  },
};

export const commentEmbedLeagueTransaction = {
  bids: '{bids} lances',
  waivers: 'Os waivers estão sendo processados',
};
