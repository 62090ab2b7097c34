export const leagueDetail = {
  gone: 'Esta liga ya no está aquí',
  goneHint: 'Fue eliminada o ya no eres miembro.',
  noTeam: 'No tienes equipo en esta liga',
  noMatchup: 'Esta semana no hay duelo',
  previousWeek: 'Semana anterior',
  nextWeek: 'Semana siguiente',
  standings: 'Clasificación',
  record: 'V-D',
  pointsFor: 'Puntos',
  draftAhead: 'El draft no ha empezado',
  draftRunning: 'El draft está en marcha',
};
