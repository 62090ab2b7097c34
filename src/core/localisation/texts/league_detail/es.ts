/**
 * Spanish texts for viewing a league; goneHint names deletion and lost membership as alternative
 * causes.
 */
export const leagueDetail = {
  gone: 'Esta liga ya no está aquí',
  goneHint: 'Fue eliminada o ya no eres miembro.',
  noMatchup: 'Esta semana no hay duelo',
  previousWeek: 'Semana anterior',
  nextWeek: 'Semana siguiente',
  draftAhead: 'El draft no ha empezado',
  draftRunning: 'El draft está en marcha',
};
