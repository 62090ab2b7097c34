import type { SEEDED, SeededTag } from '../../channels/seeds';

/** People by their places among all. */
const [ADA, BEN, CARLA, DMITRI, ELENA, FELIX, GRETA, HASSAN, IMOGEN, JONAS, KEIKO, LENA, MARCO] =
  Array(13).keys();

export interface Post {
  hoursAgo: number;
  /** The platform itself if missing. */
  author?: number;
  /** "{player}" stands for one of the channel's sport, who is tagged; "{content}" for the content host. */
  title: string;
  tag?: SeededTag;
  is?: 'pinned' | 'hidden' | 'shadowed';
  pushedBy?: number;
  talk?: [author: number, text: string, fate?: 'pinned' | 'hot'][];
  /** Somebody has passed it on to a league's chat. */
  isShared?: boolean;
}

export const POSTS: Record<keyof typeof SEEDED, Post[]> = {
  football: [
    {
      hoursAgo: 700,
      author: CARLA,
      title: 'Welcome! Argue about players, be kind to people, and keep spoilers out of titles.',
      is: 'pinned',
    },
    {
      hoursAgo: 50,
      author: ADA,
      title: 'Is anybody else quietly building a whole season around {player}?',
      tag: 'question',
      talk: [
        [DMITRI, 'Quietly? I have told everybody I know'],
        [ADA, 'Fair. The schedule from here on is lovely'],
        [GRETA, '@ada you called this in the summer, I remember'],
      ],
    },
    {
      hoursAgo: 33,
      author: HASSAN,
      title: 'Every Sunday should begin like this {content}/videos/highlight.mp4',
      talk: [[JONAS, 'I have watched it nine times']],
    },
    {
      hoursAgo: 30,
      author: CARLA,
      title: 'Moderators: shall we try one game thread per kickoff slot?',
      is: 'hidden',
      talk: [[ADA, 'Yes. Sundays are a flood otherwise']],
    },
    {
      hoursAgo: 26,
      author: KEIKO,
      title: 'GUARANTEED winning lineups, write to me, first week free',
      is: 'shadowed',
    },
    {
      hoursAgo: 20,
      author: ELENA,
      title: 'https://news.tavolen.example/why-targets-tell-more-than-touchdowns',
      tag: 'analysis',
      talk: [
        [FELIX, 'Touchdowns are weather, targets are climate'],
        [BEN, 'And yet the weather wins my matchups'],
      ],
    },
    {
      hoursAgo: 7,
      author: GRETA,
      title: 'Best seat I have ever had {content}/photos/watch-party.jpg',
      talk: [[IMOGEN, 'Save me one next time']],
    },
    {
      hoursAgo: 2,
      author: DMITRI,
      title: '{player} is on a tear. Sell high, or enjoy the ride?',
      isShared: true,
      tag: 'question',
      talk: [
        [HASSAN, 'Ride. Nobody pays what he is worth', 'hot'],
        [BEN, 'Sell. To me, ideally', 'hot'],
        [JONAS, 'Look at the next three defences first', 'pinned'],
        [CARLA, '@ada what would you do? You always sell at the right time'],
      ],
    },
  ],
  trades: [
    {
      hoursAgo: 400,
      author: ADA,
      title: 'When you ask about a trade, name your scoring and the size of your league.',
      is: 'pinned',
    },
    {
      hoursAgo: 28,
      author: BEN,
      title: 'Dynasty, 12 teams: {player} for two first-round picks. Too much?',
      tag: 'question',
      talk: [
        [ADA, 'For a contender it is about right. Are you one?'],
        [BEN, 'In spirit'],
        [DMITRI, '@ben keep the picks. Spirit scores no points'],
      ],
    },
    {
      hoursAgo: 5,
      author: FELIX,
      title: 'https://news.tavolen.example/how-to-write-an-offer-that-gets-an-answer',
      tag: 'analysis',
    },
  ],
  sundays: [
    {
      hoursAgo: 9,
      author: ELENA,
      title: 'What is your one superstition before kickoff?',
      talk: [
        [BEN, 'I never look at projections after breakfast'],
        [ADA, 'Same mug, every week, unwashed during a streak'],
        [ELENA, '@ben that explains a few of your lineups'],
      ],
    },
  ],
  news: [
    { hoursAgo: 45, title: '{player} has signed a two-year extension.', tag: 'breaking' },
    {
      hoursAgo: 18,
      title: '{player} was given a day of rest, and is expected to play.',
      tag: 'injury',
      pushedBy: FELIX,
      talk: [[JONAS, 'My heart stopped at the name']],
    },
    {
      hoursAgo: 1,
      title: '{player} is in line for a bigger role this week, his coach says.',
      tag: 'breaking',
      pushedBy: FELIX,
      talk: [
        [KEIKO, 'Coaches say many things'],
        [HASSAN, 'Starting him anyway'],
      ],
    },
  ],
  advice: [
    {
      hoursAgo: 12,
      author: IMOGEN,
      title: 'First season. How much of my waiver budget should be left by now?',
      tag: 'question',
      talk: [[HASSAN, 'About a third. It buys nothing after the final']],
    },
  ],
  basketball: [
    {
      hoursAgo: 22,
      author: JONAS,
      title: 'https://news.tavolen.example/the-minutes-nobody-is-talking-about',
      tag: 'analysis',
    },
    {
      hoursAgo: 3,
      author: KEIKO,
      title: 'Lock in a good early game from {player}, or wait for a great one?',
      talk: [
        [BEN, 'I always wait, and I always regret it'],
        [JONAS, 'Above his average: lock it'],
      ],
    },
  ],
  baseball: [
    {
      hoursAgo: 14,
      author: LENA,
      title: 'Which stadium food is worth the trip on its own?',
      talk: [[MARCO, 'Anything eaten in the seventh inning']],
    },
  ],
  hockey: [
    {
      hoursAgo: 26,
      author: CARLA,
      title: 'Explain offside to a friend in one sentence',
      talk: [[DMITRI, 'The puck goes first, like a guest']],
    },
  ],
  backRoom: [
    {
      hoursAgo: 15,
      author: BEN,
      title: 'How do you deal with a team that has not set a lineup in three weeks?',
      talk: [[CARLA, 'One friendly message, then a co-owner']],
    },
  ],
};

/** A thread a day, which gives the busiest channel several pages. */
export const DAILY_THREADS = [
  'Start or sit? Bring your hardest call',
  'Waiver wire: who is worth a bid?',
  'Brag or vent: how did it go?',
  'Buy low, sell high: name one of each',
  'Which defence are you streaming?',
  'One bold prediction each',
  'Who is the best player on your bench?',
];
