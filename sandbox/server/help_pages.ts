/** The help centre's articles that the app links to: a title, and paragraphs. */
const ARTICLES: Partial<Record<string, readonly string[]>> = {
  '/help/postponed-games-in-game-pick-mode': [
    'Postponed games in Game Pick',
    'A postponed game scores nothing, and a pick of it lapses. You may then pick any game of that player that is still to come in the week.',
    'If you pick no other, the last game that he plays in the week counts.',
  ],
};

const STYLE = 'margin:24px;font:16px/1.5 sans-serif;color:#18202f;background:#fff';

export function findHelpPage(path: string) {
  const [title, ...paragraphs] = ARTICLES[path] ?? [];
  if (!title) return undefined;
  const content = `<!doctype html><html lang="en"><title>${title}</title>
<meta name="viewport" content="width=device-width,initial-scale=1">
<body style="${STYLE}"><h2>${title}</h2>${paragraphs.map((text) => `<p>${text}</p>`).join('')}`;
  return { type: 'text/html; charset=utf-8', content };
}
