export const leagueNav = {
  status: {
    pre_draft: 'Antes do draft',
    drafting: 'No draft',
    complete: 'Encerrada',
  },
  teamsJoined: '{joined} de {total} times entraram',
  bracketCount: '{count} chaves no bolão',
  bestBracket: 'Sua melhor chave: {place} com {points} pontos',
  final: 'Final',
  projected: 'Proj. {points}',
  unread: 'Mensagens não lidas',
};
