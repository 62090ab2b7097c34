/**
 * Spanish texts for league status, pool brackets and scores. A tie is marked after the place, so a
 * shared 3 reads "3 (empate)".
 */
export const leagueNav = {
  status: {
    pre_draft: 'Antes del draft',
    drafting: 'En el draft',
    complete: 'Finalizada',
  },
  teamsJoined: '{joined} de {total} equipos dentro',
  bracketCount: {
    one: '1 bracket en el grupo',
    many: '{count} brackets en el grupo',
  },
  bestBracket: {
    one: 'Tu mejor bracket: {place} con 1 punto',
    many: 'Tu mejor bracket: {place} con {points} puntos',
  },
  sharedPlace: '{place} (empate)',
  final: 'Final',
  projected: 'Proy. {points}',
  unread: 'Mensajes sin leer',
};
