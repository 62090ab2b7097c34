export const leagueDetail = {
  gone: 'Esta liga não está mais aqui',
  goneHint: 'Ela foi excluída ou você não é mais membro.',
  noTeam: 'Você não tem time nesta liga',
  noMatchup: 'Nenhum confronto nesta semana',
  previousWeek: 'Semana anterior',
  nextWeek: 'Próxima semana',
  standings: 'Classificação',
  record: 'V-D',
  pointsFor: 'Pontos',
  draftAhead: 'O draft ainda não começou',
  draftRunning: 'O draft está em andamento',
};
