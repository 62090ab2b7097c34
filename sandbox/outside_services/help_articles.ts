/** Name in the address → title and text. Made up, like everything here: no real terms. */
export const HELP_ARTICLES = new Map(
  Object.entries({
    'app-is-crashing': [
      'The app keeps crashing',
      'Restart the app, then look for an update in the store. Your leagues are safe: they live on our servers.',
    ],
    'how-to-play-lol': [
      'How to play League of Legends fantasy',
      'Draft a pro for each role, then pick and ban champions every week to multiply their points.',
    ],
    picks: [
      'Picks',
      'Choose over or under on two or more players. The more picks an entry holds, the higher its multiplier.',
    ],
    'game-rules': [
      'Game rules',
      'An entry wins when all its picks do. A pick whose player does not play is taken out, and the multiplier shrinks with it.',
    ],
    'dynamic-payouts': [
      'Dynamic payouts',
      'Every pick has a multiplier of its own. Those of an entry are multiplied, up to 100x.',
    ],
    'protected-picks': [
      'Protected picks',
      'When a protected pick is the only one that loses, the entry fee comes back as bonus cash.',
    ],
    'who-can-play': [
      'Who can play',
      'Paid contests are for verified adults. Some states ask for a higher age than 18.',
    ],
    'where-can-i-play': [
      'Where can I play?',
      'Paid contests are open in most states. The app checks your location before each entry.',
    ],
    'responsible-play': [
      'Responsible play',
      'Set limits on deposits and entries, or take a break, at any time in your account settings.',
    ],
    'contest-terms': [
      'Contest terms',
      'Contests are settled on the official statistics once all their games are final.',
    ],
    'paid-entry-terms': [
      'Paid entry terms',
      'The fee leaves your balance when you enter, and comes back if you cancel in time.',
    ],
    'bonus-cash-terms': [
      'Bonus cash terms',
      'Bonus cash pays for entries and cannot be withdrawn. What you win with it can.',
    ],
    'deposit-match-terms': [
      'Deposit match terms',
      'We match a deposit with bonus cash, up to the limit that the offer names.',
    ],
    'first-deposit-match-terms': [
      'First deposit match terms',
      'Your first deposit is matched with bonus cash, once for each person.',
    ],
  }),
);
