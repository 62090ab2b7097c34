export const leagueNav = {
  status: {
    pre_draft: 'Antes do draft',
    drafting: 'No draft',
    complete: 'Encerrada',
  },
  teamsJoined: '{joined} de {total} times entraram',
  final: 'Final',
  projected: 'Proj. {points}',
  unread: 'Mensagens não lidas',
};
