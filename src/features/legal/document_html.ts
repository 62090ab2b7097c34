import { randomText } from '@/platform/random_text';
import type { Theme } from '@/ui/theme';

/** What the page tells the app: this, or the address of a link that was tapped after the prefix. */
export const BOTTOM_REACHED = 'bottom';
export const LINK_PREFIX = 'link:';

export const SCROLL_TO_BOTTOM =
  'scrollTo({ top: document.documentElement.scrollHeight, behavior: "smooth" }); true;';

// A page so short that it cannot be scrolled is at its bottom from the start. But before all of it is
// there and drawn, every page can seem to be no longer than its window.
const SCRIPT = `
const tell = (text) => window.ReactNativeWebView.postMessage(text);
const lookForBottom = () => {
  const isDrawn = document.readyState === 'complete' && innerHeight > 0;
  const isAtBottom = scrollY + innerHeight >= document.documentElement.scrollHeight - 1;
  if (isDrawn && isAtBottom) tell('${BOTTOM_REACHED}');
};
for (const name of ['scroll', 'resize', 'load'])
  addEventListener(name, () => requestAnimationFrame(lookForBottom));
addEventListener('click', (event) => {
  const link = event.target.closest('a[href]');
  if (!link) return;
  event.preventDefault();
  if (link.getAttribute('href').startsWith('#')) document.getElementById(link.hash.slice(1))?.scrollIntoView();
  else tell('${LINK_PREFIX}' + link.href);
});`;

/** A page around a document's text, in which only our own script runs. */
export function toDocumentHtml(theme: Theme, body: string): string {
  const nonce = randomText(16);
  // In browsers the app's commands reach the page by way of eval.
  const policy = `default-src 'none'; form-action 'none'; img-src https: data:; style-src 'unsafe-inline'; script-src 'nonce-${nonce}' 'unsafe-eval'`;
  // No policy keeps a meta tag from leading the page elsewhere.
  const text = body.replace(/<(?=meta\b)/gi, '<x-');
  return `<html lang="en"><head>
<meta http-equiv="Content-Security-Policy" content="${policy}">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
html { background: ${theme.backgroundDark}; scrollbar-color: ${theme.gray600} transparent; }
body { margin: 0; color: ${theme.gray200}; font: 15px/1.55 system-ui, sans-serif; overflow-wrap: break-word; }
h1, h2, h3, strong { color: ${theme.primaryText}; }
h1, h2, h3 { margin: 24px 0 -6px; font-size: 17px; }
ul, ol { padding-left: 22px; }
img, table { max-width: 100%; }
a { color: ${theme.mint}; }
</style>
<script nonce="${nonce}">${SCRIPT}</script>
</head><body>${text}</body></html>`;
}
