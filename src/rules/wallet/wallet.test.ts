import * as wallet from '.';

const titleOf = (action: string, type: string, display_data = {}, id = '1') =>
  wallet.getTransactionTitle({
    created: 0,
    currency_amount: 1,
    currency_type: 'USD',
    reference_action: action,
    reference_type: type,
    reference_id: id,
    display_data,
  });

it.each([
  [25, 'ifAny', '$25'],
  [25.5, 'ifAny', '$25.50'],
  [-10, 'ifAny', '-$10'],
  [1234567.8, 'always', '$1,234,567.80'],
  [undefined, 'always', '$0.00'],
] as const)('writes %s (%s) as %s', (amount, decimals, text) => {
  expect(wallet.formatMoney(amount, { decimals })).toBe(text);
});

it('counts in whole cents, where fractions would be off', () => {
  expect(wallet.toCents(0.14) + wallet.toCents('1')).toBe(wallet.toCents(1.14));
  expect(['', 'abc', null, 8.115].map(wallet.toCents)).toEqual([0, 0, 0, 812]);
  expect(['$1,250.50', '1,5', '1,50', '1,000', '0,99', '1,2,3'].map(wallet.toCents)).toEqual([
    125050, 150, 150, 100000, 99, 0,
  ]);
});

it.each([
  ['deposit', 'mazooma', {}, 'Deposit - Bank Transfer'],
  ['deposit', 'nuvei', { payment_method: { type: 'venmo' } }, 'Deposit - Venmo'],
  ['deposit', 'nuvei', { payment_method: { type: 'debit' } }, 'Deposit - Nuvei'],
  ['withdrawal', 'offline', { withdrawal_type: 'paper_check' }, 'Withdrawal - Paper Check'],
  ['create', 'daily_draft', {}, 'Enter Daily Draft'],
  ['won', 'daily_draft', { standing: 3 }, 'Won Daily Draft - 3rd Place'],
  ['won', 'daily_draft_$5_2', { standing: 1 }, 'Won Daily Draft Bonus (H2H)'],
  [
    'cancel',
    'daily_draft',
    { reason: 'canceled_not_enough_teams' },
    'Canceled Daily Draft - Not Enough Teams',
  ],
  ['cancel', 'daily_draft', { reason: 'rained_off' }, 'Canceled Daily Draft - Rained Off'],
  ['won', 'daily_draft_odd', {}, 'Won Daily_draft_odd'],
  ['create', 'parlay', {}, 'Join Contest'],
  ['won', 'parlay', {}, 'Won VUZER Contest'],
  ['promo', 'give_get', {}, 'GIVE/GET Referral'],
  ['promo', 'spring_sale', {}, 'Promo Spring Sale'],
  ['marketing', 'sandbox_gift', {}, 'Sandbox Gift'],
])('calls %s %s %j "%s"', (action, type, details, title) => {
  expect(titleOf(action, type, details)).toBe(title);
});

it('knows only its own return addresses, wherever else they are mentioned', () => {
  const address = wallet.getDepositReturnUrl(25);
  expect(address).toMatch(/^https:.*\/r\/deposit_return\?amt=25$/);
  expect(wallet.isUrlDepositReturnUrl(`${address}&x=1#end`)).toBe(true);
  // Some banks write every path with a slash at its end.
  expect(wallet.isUrlDepositReturnUrl(address.replace('?', '/?'))).toBe(true);
  expect(wallet.isUrlDepositReturnUrl(`https://bank.example/?then=${address}`)).toBe(false);
  expect(wallet.isUrlWithdrawReturnUrl(address)).toBe(false);
});

it('reads the end of a payment and the values of its address', () => {
  const callback = 'https://cards.example/nuvei/back?next=/nuvei/success&a=1&a=2';
  expect(wallet.getNuveiCallbackStatus(callback)).toBe('canceled');
  expect(wallet.getNuveiCallbackStatus('https://cards.example/?/nuvei/success')).toBe('');
  expect(wallet.getQuerystringValue(callback, 'a')).toBe('1');
  expect(wallet.getQuerystringValue('https://cards.example/', 'a')).toBeUndefined();
});

it('knows regions by their names, and the least offer that is enough', () => {
  expect(
    ['New York ', 'Washington, D.C.', ' Atlantis '].map(wallet.stateNameToAbbreviation),
  ).toEqual(['NY', 'DC', ' Atlantis ']);
  expect([20, 20.5, 1000, 1001].map(wallet.getDepositIncrementForAmount)).toEqual([
    20,
    50,
    1000,
    undefined,
  ]);
});
