/** Small talk that fits any league and any week: a remark, and what others say to it. */
export const BANTER: string[][] = [
  [
    'My bench outscored my starters again.',
    'Have you tried starting them?',
    'That is what they want me to do.',
  ],
  ['Reminder: set your lineups.', 'Thanks, coach.'],
  [
    'Lost by 0.4 points. I am going for a long walk.',
    'Take a coat.',
    'Stat corrections come on Thursday. Keep the faith.',
  ],
  [
    'Who keeps sending me three bench players for my best starter?',
    'It is called depth.',
    'It is called spam.',
  ],
  ['Bold prediction: I win this week.', 'That is the boldest one yet.'],
  ['I was on the waiver wire at 3 in the morning.', 'And?', 'And I got nobody.', 'Worth it.'],
  ['Is anybody open to a trade?', 'Everybody has a price.', 'Mine is unreasonable.'],
  ['The projections love me.', 'The projections have never met you.'],
  ['Questionable. Again. Every single week.', 'Game-time decision, for you and for him.'],
  [
    'What does last place have to do this year?',
    'Sing at the next draft.',
    'That punishes all of us.',
  ],
  ['Three wins in a row. Just saying.', 'Look at who you played.', 'I do not make the schedule.'],
  ['I changed my lineup at the last minute.', 'Never do that.', 'I know that NOW.'],
  [
    'Who is hosting this weekend?',
    'My place. Bring chairs.',
    'I will bring the dip.',
    'You said that last time.',
  ],
  ['Highest score of the week, thank you very much.', 'Enjoy it while it lasts.'],
  ['I dropped him on Tuesday and he had the game of his life.', 'He needed a change of scenery.'],
  [
    'Do the playoffs take points or record first?',
    'Record, then points.',
    'Then I need a miracle, then points.',
  ],
  ['Does anybody understand my team?', 'It is a bold vision.', 'Of what, we do not know.'],
  [
    'That comeback last night!',
    'I woke up the whole house.',
    'I was asleep and happy until I checked.',
  ],
  ['Good luck this week to everybody except my opponent.', 'Noted.'],
  ['I have a system.', 'Is the system losing?', 'It is a long-term system.'],
];
