/** The help centre's articles that the app links to: a title, and paragraphs. */
const ARTICLES: Partial<Record<string, readonly string[]>> = {
  '/help/postponed-games-in-game-pick-mode': [
    'Postponed games in Game Pick',
    'A postponed game scores nothing, and a pick of it lapses. You may then pick any game of that player that is still to come in the week.',
    'If you pick no other, the last game that he plays in the week counts.',
  ],
  '/help/privacy-policy': [
    'Privacy policy',
    'This sandbox keeps what you enter until it is started again, and sends nothing anywhere.',
  ],
  '/help/terms-of-use': [
    'Terms of use',
    'All money in this sandbox is made up. Nobody is charged, and nobody is paid.',
  ],
  '/help/delete-account': [
    'Delete your account',
    'Open your profile, then Account & Settings, and hold "Log Out". Withdraw your balance first.',
  ],
  '/help/play-council': [
    'The National Council on Gaming',
    'Stands in for the site of an organisation that helps people who worry about their play.',
  ],
  '/help/play-chat': ['Chat', 'Stands in for a conversation with a counsellor.'],
  '/help/play-forum': ['Gamtalk', 'Stands in for a moderated forum.'],
  '/help/play-guide': ['HelpGuide', 'Stands in for an article on compulsive gaming.'],
  '/help/play-blocker': ['BetBlocker', 'Stands in for a tool that blocks sites and apps.'],
};

/**
 * Stands in an attribute with double quotes, so it must hold none itself.
 */
const STYLE = 'margin:24px;font:16px/1.5 sans-serif;color:#18202f;background:#fff';

/**
 * Looks the path up exactly as given, so one with a slash added at its end finds nothing. The
 * first text of an article is its title and the rest are paragraphs; an article with a title alone
 * makes a page without any.
 */
export function findHelpPage(path: string) {
  const [title, ...paragraphs] = ARTICLES[path] ?? [];
  if (!title) return undefined;
  // The texts go in as they stand, so a "<" in an article would begin a tag. The closing tags of
  // body and html may be left out in HTML.
  const content = `<!doctype html><html lang="en"><title>${title}</title>
<meta name="viewport" content="width=device-width,initial-scale=1">
<body style="${STYLE}"><h2>${title}</h2>${paragraphs.map((text) => `<p>${text}</p>`).join('')}`;
  // The charset has to be named here, as the page itself declares none.
  return { type: 'text/html; charset=utf-8', content };
}
