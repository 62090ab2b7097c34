import { Page, type Route } from '../domain';
import { escapeText } from '../server/markup';
import { HELP_ARTICLES } from './help_articles';
import { listCalls, recordCall, requireKey } from './recorder';

const STYLE = `
body { margin: 0; padding: 8px 20px 24px; background: #18202f; color: #d8e2ed; font: 16px/1.5 system-ui, sans-serif }
h1 { font-size: 22px; line-height: 1.3; color: #fff }
a { display: block; padding: 12px 0; border-bottom: 1px solid #2b374d; color: #00ceb8; text-decoration: none }
.theirs, .mine { width: fit-content; max-width: 80%; padding: 10px 14px; border-radius: 16px; background: #2b374d; overflow-wrap: anywhere }
.mine { margin-left: auto; background: #00ceb8; color: #022047 }
form { display: flex; gap: 8px; margin-top: 24px }
input, button { min-width: 0; padding: 10px 16px; border: 0; border-radius: 22px; font: inherit }
input { flex: 1; background: #2b374d; color: #fff }
button { background: #00ceb8; color: #022047; font-weight: 600 }`;

const page = (title: string, body: string) =>
  new Page(`<!doctype html><html lang="en"><title>${title}</title>
<meta name="viewport" content="width=device-width, initial-scale=1"><style>${STYLE}</style>
<main><h1>${title}</h1>${body}</main></html>`);

const HELP = '/outside/intercom/help';

export const supportRoutes: Record<string, Route> = {
  [HELP]: () =>
    page(
      'How can we help?',
      [...HELP_ARTICLES]
        .map(([name, [title]]) => `<a href="${HELP}/${name}">${title}</a>`)
        .join(''),
    ),

  [`${HELP}/:name`]({ params }) {
    const [title, text] = HELP_ARTICLES.get(params.name) ?? [];
    return title && page(title, `<p>${text}</p><a href="${HELP}">All articles</a>`);
  },

  /** The page's form comes back here, with the message. */
  '/outside/intercom/conversation'({ query }, { world }) {
    requireKey(query);
    const { key, visitor, source, message } = Object.fromEntries(query);
    if (message) {
      const properties = { visitor, source, message };
      recordCall(world, { service: 'intercom', event: 'message', properties });
    }
    const messages = listCalls(world, 'intercom')
      .filter(({ event, properties }) => event === 'message' && properties.visitor === visitor)
      .map(({ properties }) => `<p class="mine">${escapeText(properties.message)}</p>`);
    const kept = Object.entries({ key, visitor, source }).map(
      ([name, value]) => `<input type="hidden" name="${name}" value="${escapeText(value)}">`,
    );
    return page(
      'Talk to us',
      `<p class="theirs">Hi! What can we do for you?</p>${messages.join('')}<form>${kept.join('')}
<input name="message" aria-label="Message" placeholder="Write a message" autocomplete="off" required><button>Send</button></form>`,
    );
  },
};
