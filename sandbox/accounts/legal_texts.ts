/*
 * Holds the legal texts as ready HTML and serves them by slug. The texts are built once, when the
 * module loads, from plain lists of sections that article numbers and joins. The settings use the
 * same map to decide which agreements can be accepted.
 */
import type { Route } from '../domain';

/**
 * The heading carries no number, as article adds it; points become a bulleted list below the text.
 */
type Section = [heading: string, text: string, points?: string[]];

const NOTICE = '<p><em>A sample text: this platform is for trying things out.</em></p>';

/**
 * Starts from the notice, so every article opens with it, even one without sections. Numbers
 * follow the order of the list: index 0 becomes "1.", and moving a section renumbers the rest.
 * Headings, texts and points go in unescaped, which lets them hold tags such as strong, so a
 * literal "<" or "&" has to be written as HTML.
 */
const article = (title: string, sections: Section[]) => ({
  title,
  body: sections.reduce(
    (html, [heading, text, points], index) =>
      `${html}<h2>${index + 1}. ${heading}</h2><p>${text}</p>${
        points ? `<ul>${points.map((point) => `<li>${point}</li>`).join('')}</ul>` : ''
      }`,
    NOTICE,
  ),
});

const WRITE_TO_US = '<a href="mailto:support@tavolen.example">support@tavolen.example</a>';

/**
 * The keys do double duty: they are slugs in the route and agreement types in
 * accept_legal_agreement, which stamps the account under the same name. general_terms and
 * privacy_policy also appear in the app's information and in settleIn, so a new name has to be
 * given in all these places.
 */
export const LEGAL_TEXTS = new Map(
  Object.entries({
    general_terms: article('General Terms of Use', [
      [
        'Your account',
        'You must be at least 13 years old. One person has one account, and keeps its password to themselves.',
      ],
      [
        'Leagues',
        'A commissioner sets the rules of a league and settles its disputes. Dues are a matter between its members.',
      ],
      [
        'Fair play',
        'Banter is welcome. We may close the account of anybody who:',
        [
          'harasses or threatens other people,',
          'runs several teams in one league in secret,',
          'posts what they have no right to share.',
        ],
      ],
      [
        'Cookies and mascots',
        'They are for fun. They have <strong>no cash value</strong> and cannot be sold.',
      ],
      [
        'Changes',
        `When these terms change, we ask you to accept them again. Questions go to ${WRITE_TO_US}.`,
      ],
    ]),
    privacy_policy: article('Privacy Policy', [
      [
        'What we keep',
        'Only what the game needs:',
        [
          'your name, picture and the address you sign in with,',
          'your leagues, teams and messages,',
          'your region, if you enter paid contests.',
        ],
      ],
      [
        'Who sees it',
        'League mates see your name, picture and team. We <strong>never sell</strong> your data.',
      ],
      [
        'Your contacts',
        'If you look for friends, your address book is compared with our members and then forgotten.',
      ],
      [
        'Leaving',
        `You can delete your account in the settings at any time, or write to ${WRITE_TO_US}.`,
      ],
    ]),
    paid_entry_contests_of_skill: article('Paid-Entry Contests of Skill', [
      [
        'Who may enter',
        'To enter a paid contest you must:',
        [
          'be of age where you live,',
          'have verified your identity,',
          'be in a region where such contests are offered.',
        ],
      ],
      ['Results', 'Entries are settled by the official statistics once all their games are final.'],
      [
        'Playing responsibly',
        'You can set limits on deposits and entries, or exclude yourself. An exclusion <strong>cannot be shortened</strong>.',
      ],
    ]),
  }),
);

/**
 * An unknown slug yields undefined. Since this is a Map, even a slug like "constructor" finds
 * nothing.
 */
export const legalArticle: Route = ({ params: { slug } }) => LEGAL_TEXTS.get(slug);
