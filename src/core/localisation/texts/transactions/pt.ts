/**
 * Holds the Portuguese texts for trades and waiver claims. In `tradeOffer.multi` the player
 * precedes the count, while `trade.multi` and `proposal.multi` keep the English order. Just as in
 * English, claims can be reordered by hand only among equal bids, as `faabDescription` explains.
 */
export const leagueTransactions = {
  header: 'Transações',
  history: {
    header: 'Histórico',
  },
  meta: {
    freeAgency: 'Agência livre',
  },
  view: 'Toque para ver',
  trade: {
    single: 'Troca entre {player}',
    multi: 'Troca de {count} times entre {player}',
  },
  tradeOffer: {
    single: 'Proposta de troca de {player}',
    multi: 'Proposta de {player} para uma troca de {count} times',
  },
  proposal: {
    single: 'Você propôs uma troca a {player}',
    multi: 'Você propôs uma troca de {count} times a {player}',
  },
  waiverClaims: {
    header: 'Pedidos de waiver',
    edit: 'Editar ordem',
    none: 'Você não tem pedidos pendentes',
    failed: 'Seus pedidos não carregaram. Tentar de novo',
  },
  waiverPriority: {
    header: 'Ordem dos pedidos',
    description:
      'Seus pedidos são processados de cima para baixo. Coloque primeiro o jogador que você mais quer.',
    faabDescription:
      'Lances maiores são processados primeiro. Você pode reordenar pedidos com o mesmo lance.',
  },
};
