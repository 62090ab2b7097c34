/*
 * Plays sequences of addresses and spoken texts through the course of a page and checks the ending
 * it reports.
 */
import { getDepositReturnUrl, getWithdrawReturnUrl } from '@/rules/wallet';
import { PAGE_COURSES, type PaymentPageKind } from './page_courses';

const BACK = getDepositReturnUrl(20);
const BANK = 'https://bank.example/pay';

/** What a page asks for, or says in "quotes". */
const follow = (kind: PaymentPageKind, ...steps: string[]) => {
  // A course remembers what was said and the last event, so each run needs its own.
  const course = PAGE_COURSES[kind]();
  let ending: ReturnType<typeof course.readStep>;
  for (const step of steps) {
    // Quoted steps go to hear with their quotes still on, which does no harm because the course
    // searches for words within the text. The others serve as both the requested address and the
    // page's own.
    if (step.startsWith('"')) course.hear(step);
    else ending = course.readStep(step, step);
  }
  // The answer to the last address; a text heard after it would not change it.
  return ending;
};

// In the fault case "Goodbye" fits none of the known words, so the earlier "error" stands.
test.each([
  ['a payment without a word against it', [BANK, BACK], undefined],
  ['an empty account', ['"There are not enough funds here"', BACK], 'not enough funds'],
  ['a fault', ['"Sorry, there was an error"', '"Goodbye"', BACK], 'error'],
  ['a page that no longer holds', ['"Invalid session"', BACK], 'canceled'],
  [
    'somebody who turned back, whatever was said',
    ['"not enough funds"', `${BANK}?_eventId=next`, `${BANK}?_eventId=canceled`, BACK],
    'canceled',
  ],
  [
    'somebody who turned back and thought again',
    [`${BANK}?_eventId=canceled`, `${BANK}?_eventId=next`, BACK],
    undefined,
  ],
])('a bank’s page ends with %s', (_, steps, status) => {
  expect(follow('bank', ...steps)).toEqual({ status, isBankDeposit: true });
});

// The return address sits in the query here, so neither kind of page may take it for the end.
test('a payment goes on while the way back is only mentioned', () => {
  expect(follow('bank', `${BANK}?return=${BACK}`)).toBeUndefined();
  expect(follow('card', 'https://cards.example/pay?back=/nuvei/success')).toBeUndefined();
});

test('a withdrawal ends at its own address, a card’s payment at a callback', () => {
  expect(follow('bank', getWithdrawReturnUrl(20))).toEqual({ isWithdrawal: true });
  expect(follow('card', 'https://a.example/nuvei/pending?x=/nuvei/fail')).toEqual({
    status: 'pending',
  });
});
