/**
 * Holds the English texts for trades and waiver claims, with `{player}` and `{count}` as
 * placeholders that translations must keep verbatim. Only the `multi` texts have `{count}`. "Trade
 * between {player}" has one slot, so its value has to name all the sides.
 */
export const leagueTransactions = {
  header: 'Transactions',
  history: {
    header: 'History',
  },
  meta: {
    freeAgency: 'Free agency',
  },
  view: 'Tap to view',
  trade: {
    single: 'Trade between {player}',
    multi: '{count}-team trade between {player}',
  },
  tradeOffer: {
    single: 'Trade offer from {player}',
    multi: '{count}-team trade offer from {player}',
  },
  proposal: {
    single: 'You proposed a trade to {player}',
    multi: 'You proposed a {count}-team trade to {player}',
  },
  waiverClaims: {
    header: 'Waiver claims',
    edit: 'Edit order',
    none: 'You have no pending claims',
    failed: 'Your claims didn’t load. Try again',
  },
  waiverPriority: {
    header: 'Claim order',
    description:
      'Your claims are processed from top to bottom. Put the player you want most first.',
    faabDescription: 'Higher bids are processed first. You can reorder claims with the same bid.',
  },
};
