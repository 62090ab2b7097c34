/** What people say under any topic. */
export const ANSWERS = [
  'I have been saying this for weeks',
  'Bold. I like it',
  'No chance. Look at the schedule',
  'Somebody screenshot this',
  'My whole league disagrees, and my whole league is wrong',
  'Same here, and I am not even sorry',
  'Ask me again after the weekend',
  'That is the best take I have read today',
  'You can’t be serious',
  'I did the opposite and regret everything',
  'Reading this on the bus, nodding',
  'Finally somebody says it',
  'Depends on who is healthy',
  'I would need a week to think about that',
  'Counterpoint: vibes',
  'Wrote it down. See you in a month',
];

/** What they begin topics with. */
export const OPENERS = [
  'What is the one move you would take back?',
  'Who on your bench deserves more?',
  'Tell me about a trade that nobody saw coming',
  'Is it too early to panic?',
  'Which rookie are you telling everybody about?',
  'Worst bad luck of the week goes to …',
  'Who is watching tonight, and where?',
  'Name a player you will never drop',
  'One word for your season so far',
  'What would you ask your league’s champion?',
];
