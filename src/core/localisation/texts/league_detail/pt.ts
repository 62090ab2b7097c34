/**
 * Portuguese texts for viewing a league; draftAhead and draftRunning separate a draft not yet
 * begun from one in progress.
 */
export const leagueDetail = {
  gone: 'Esta liga não está mais aqui',
  goneHint: 'Ela foi excluída ou você não é mais membro.',
  noMatchup: 'Nenhum confronto nesta semana',
  previousWeek: 'Semana anterior',
  nextWeek: 'Próxima semana',
  draftAhead: 'O draft ainda não começou',
  draftRunning: 'O draft está em andamento',
};
