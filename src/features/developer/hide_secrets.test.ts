/*
 * Runs a nested state through JSON.stringify with hideSecrets and compares the whole result. The
 * number 21000021 is hidden like a string, while hasPassword stays because its value is true, and
 * country_code because that part of the pattern is anchored.
 */
import { hideSecrets } from './hide_secrets';

it('leaves out secrets at any depth and under any name, and nothing else', () => {
  const state = {
    error: { answer: { data: { token: 'abc' }, text: 'refused eyJhbGci.eyJ1c2Vy.c2ln today' } },
    forms: [{ password: 'touchdown1', routingNumber: 21000021, code: '1234', country_code: 'US' }],
    hasPassword: true,
  };
  expect(JSON.parse(JSON.stringify(state, hideSecrets))).toEqual({
    error: { answer: { data: { token: '[hidden]' }, text: 'refused [hidden] today' } },
    forms: [
      { password: '[hidden]', routingNumber: '[hidden]', code: '[hidden]', country_code: 'US' },
    ],
    hasPassword: true,
  });
});
