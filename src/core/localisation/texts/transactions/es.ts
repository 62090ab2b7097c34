/**
 * Holds the Spanish texts for trades and waiver claims. `tradeOffer.multi` puts `{player}` before
 * `{count}`, the reverse of English, so the placeholders have to be matched by name and not by
 * position. `failed` ends in "Reintentar", worded as an action, not as advice.
 */
export const leagueTransactions = {
  header: 'Movimientos',
  history: {
    header: 'Historial',
  },
  meta: {
    freeAgency: 'Agencia libre',
  },
  view: 'Toca para ver',
  trade: {
    single: 'Intercambio entre {player}',
    multi: 'Intercambio de {count} equipos entre {player}',
  },
  tradeOffer: {
    single: 'Oferta de intercambio de {player}',
    multi: 'Oferta de {player} para un intercambio de {count} equipos',
  },
  proposal: {
    single: 'Propusiste un intercambio a {player}',
    multi: 'Propusiste un intercambio de {count} equipos a {player}',
  },
  waiverClaims: {
    header: 'Solicitudes de waivers',
    edit: 'Editar orden',
    none: 'No tienes solicitudes pendientes',
    failed: 'No se cargaron tus solicitudes. Reintentar',
  },
  waiverPriority: {
    header: 'Orden de solicitudes',
    description:
      'Tus solicitudes se procesan de arriba abajo. Pon primero al jugador que más quieres.',
    faabDescription:
      'Las ofertas más altas se procesan primero. Puedes reordenar las solicitudes con la misma oferta.',
  },
};
