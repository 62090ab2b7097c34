/**
 * Spanish wording for chat commands, chat introductions and embedded cards, under the same keys as
 * the English chat texts. Only the values differ, so one lookup path works in both.
 */
export const chatCommand = {
  createPoll: 'Crear encuesta',
  gif: 'GIF',
  shareDraftboard: 'Compartir draft',
  shareRoster: 'Compartir plantilla',
};

export const chatList = {
  header: 'Este es el chat de tu liga',
  description: 'Aquí aparecen los mensajes, los intercambios y los resultados de waivers.',
  cbbHeader: 'Este es el chat de tu quiniela',
  cbbDescription: 'Comparen sus pronósticos y sigan juntos el torneo.',
  empty: {
    header: 'Aún no hay mensajes',
    description: 'Esto está muy tranquilo.',
    cta: 'Rompe el hielo',
  },
};

export const dmNav = {
  introMessage: '¡Saluda!',
};

export const commentEmbedDraftOrder = {
  header: 'Orden del draft de {numTeams} equipos',
};

/**
 * The draft header places {numTeams} after the noun, unlike the English. With Ana and 12 it reads
 * "Ana te invitó a un draft de 12 equipos".
 */
export const commentEmbedInvite = {
  channel: {
    title: 'Invitación a un canal',
    action: 'Unirme al canal',
  },
  draft: {
    title: 'Invitación a un draft',
    action: 'Unirme al draft',
    header: '{user} te invitó a un draft de {numTeams} equipos',
  },
  league: {
    title: 'Invitación a una liga',
    action: 'Unirme a la liga',
    confirmed: 'Ir a la liga',
  },
};

export const commentEmbedLeagueTransaction = {
  bids: '{bids} ofertas',
  waivers: 'Se están procesando los waivers',
};
