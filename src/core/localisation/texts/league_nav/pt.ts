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
  start: {
    title: 'Suas ligas ficarão aqui',
    message: 'Assim que entrar em uma liga, você poderá seguir os confrontos e escalar seu time.',
    refresh: 'Verificar de novo',
  },
};
