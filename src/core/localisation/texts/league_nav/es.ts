export const leagueNav = {
  status: {
    pre_draft: 'Antes del draft',
    drafting: 'En el draft',
    complete: 'Finalizada',
  },
  teamsJoined: '{joined} de {total} equipos dentro',
  bracketCount: '{count} brackets en el grupo',
  bestBracket: 'Tu mejor bracket: {place} con {points} puntos',
  final: 'Final',
  projected: 'Proy. {points}',
  unread: 'Mensajes sin leer',
};
