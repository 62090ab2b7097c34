import { DEEP_LINK_SCHEME_PREFIX } from '@/constants/links';
import { formatMoney } from '@/rules/wallet/money';
import { Page, Refusal, type Route, type World } from '../domain';
import { parseBody } from '../outside_services/recorder';
import { escapeText } from '../server/markup';
import { completeDeposit } from './deposits';
import { ENDINGS, type Ending, findPayment, type Payment } from './payments';
import { completeWithdrawal } from './withdrawals';

/**
 * The buttons of a payment page. None may say what a failed bank's page says: the app reads every
 * page for those words.
 */
const BUTTONS: Record<Ending, string> = {
  done: 'PAY',
  no_funds: 'The account is empty',
  error: 'Something breaks',
  canceled: 'I change my mind',
  left: 'Leave the page',
};

/** By these words a bank tells what went wrong. */
const LAST_WORDS: Record<Ending, string> = {
  done: 'Thank you. You can go back to the app.',
  no_funds: 'There are not enough funds in this account.',
  error: 'Sorry, there was an error.',
  canceled: 'Transaction canceled',
  left: 'Goodbye.',
};

const CARD_CALLBACKS: Record<Ending, string> = {
  done: 'success',
  no_funds: 'fail',
  error: 'fail',
  canceled: 'back',
  left: 'back',
};

/**
 * On phones the app sees where its web view goes. A browser's frame can't be watched from outside,
 * so there the page tells the app each address, and its words, before it goes on.
 */
const SCRIPT = `
const isFramed = parent !== window;
const tell = (address) => isFramed && parent.postMessage(
  JSON.stringify({ address, text: document.body.innerText }), '*');
const goTo = (address) => {
  tell(address);
  if (!isFramed || new URL(address).origin === location.origin) location.href = address;
};
addEventListener('load', () => tell(location.href));
for (const button of document.querySelectorAll('[data-ending]')) button.onclick = async () => {
  const answer = await fetch(location.pathname, {
    method: 'POST', body: JSON.stringify({ ending: button.dataset.ending }),
  });
  goTo((await answer.json()).next);
};
for (const button of document.querySelectorAll('[data-next]')) button.onclick = () => {
  goTo(button.dataset.next);
  // A computer's browser can't follow the app's own links, but there the app waits behind this window.
  if (!isFramed) setTimeout(close, 500);
};`;

const STYLE = `
:root { font: 16px/1.5 system-ui, sans-serif; color: #18202f; background: #fff }
:root.dark { color: #fff; background: #14172b }
body { max-width: 420px; margin: 0 auto; padding: 32px 20px }
h1 { margin: 0 0 4px; font-size: 22px } h2 { margin: 24px 0; font-size: 40px }
button { display: block; width: 100%; min-height: 48px; margin: 12px 0; border: 1px solid #8a94a8; border-radius: 24px;
  font: inherit; color: inherit; background: none; cursor: pointer }
button.main { border: 0; font-weight: 700; color: #14172b; background: #00ceb8 }`;

export const writePage = (title: string, body: string, className = '') =>
  new Page(`<!doctype html><html lang="en" class="${className}"><title>${escapeText(title)}</title>
<meta name="viewport" content="width=device-width,initial-scale=1"><style>${STYLE}</style>
<body>${body}`);

const isBank = ({ method }: Payment) => method.provider === 'mazooma';

/** Those who pay outside of the app come back to it by a link. */
const isOutside = ({ method }: Payment) => method.type === 'paypal';

const getReturnLink = ({ id }: Payment) =>
  `${DEEP_LINK_SCHEME_PREFIX}wallet/deposit_return_redirect?PPP_TransactionID=${id}`;

function getNextAddress({ apiUrl }: World, payment: Payment): string {
  const { id, ending = 'left', returnUrl = '' } = payment;
  if (isOutside(payment)) return `${apiUrl}/pay/${id}?step=end`;
  if (!isBank(payment)) return `${apiUrl}/nuvei/${CARD_CALLBACKS[ending]}?payment=${id}`;
  if (ending === 'done') return returnUrl;
  return `${apiUrl}/pay/${id}?step=end${ending === 'left' ? '&_eventId=canceled' : ''}`;
}

function showEnd(payment: Payment): Page {
  const next = isOutside(payment) ? getReturnLink(payment) : payment.returnUrl;
  const button = next && `<button class="main" data-next="${escapeText(next)}">GO BACK</button>`;
  const words = LAST_WORDS[payment.ending ?? 'left'];
  return writePage('Payment', `<h1>${words}</h1>${button ?? ''}<script>${SCRIPT}</script>`);
}

function showPayment(payment: Payment): Page {
  const { method, cents, action, isLight } = payment;
  const buttons = ENDINGS.map(
    (ending) =>
      `<button ${ending === 'done' ? 'class="main" ' : ''}data-ending="${ending}">${BUTTONS[ending]}</button>`,
  );
  const heading = action === 'deposit' ? 'You pay' : 'You receive';
  const body = `<h1>${escapeText(method.name)}</h1>${escapeText(method.label)}
<p>${heading}</p><h2>${formatMoney(cents / 100)}</h2>${buttons.join('')}<script>${SCRIPT}</script>`;
  return writePage('Payment', body, isBank(payment) || isLight ? '' : 'dark');
}

function settle(world: World, payment: Payment, ending: Ending) {
  if (payment.ending) return;
  payment.ending = ending;
  if (ending !== 'done') return;
  try {
    (payment.action === 'deposit' ? completeDeposit : completeWithdrawal)(world, payment);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    payment.ending = 'error';
  }
}

export const pageRoutes: Record<string, Route> = {
  '/pay/:id'({ params }, { world }) {
    const payment = findPayment(world, params.id);
    return payment.ending ? showEnd(payment) : showPayment(payment);
  },
  '/nuvei/:ending': () => writePage('Payment', '<h1>You can go back to the app.</h1>'),
};

export const pagePosts: Record<string, Route> = {
  '/pay/:id'({ params, body }, { world }) {
    const payment = findPayment(world, params.id);
    const { ending } = parseBody<{ ending: Ending }>(body);
    if (!ENDINGS.includes(ending)) {
      throw new Refusal(`The ending is one of: ${ENDINGS.join(', ')}.`, 'invalid_request');
    }
    settle(world, payment, ending);
    return { ending: payment.ending, next: getNextAddress(world, payment) };
  },
};
