/**
 * Portuguese texts for league status, pool brackets and scores. The singular strings write the 1
 * out, so they have no count or points placeholder.
 */
export const leagueNav = {
  status: {
    pre_draft: 'Antes do draft',
    drafting: 'No draft',
    complete: 'Encerrada',
  },
  teamsJoined: '{joined} de {total} times entraram',
  bracketCount: {
    one: '1 chave no bolão',
    many: '{count} chaves no bolão',
  },
  bestBracket: {
    one: 'Sua melhor chave: {place} com 1 ponto',
    many: 'Sua melhor chave: {place} com {points} pontos',
  },
  sharedPlace: '{place} (empate)',
  final: 'Final',
  projected: 'Proj. {points}',
  unread: 'Mensagens não lidas',
};
