/*
 * Checks what a mini may say of itself, and then how often the user is asked about it.
 */
import { waitFor } from '@testing-library/react-native';
import { recordBus } from '@/test/record_bus';
import { createConsent, isHello } from './consent';

const { postedAs } = recordBus();

it.each([
  [{ _ip: '192.168.1.20' }, true],
  [{ _description: null, _entitlements: ['user:email'] }, true],
  [{ _ip: '10.0.0.256' }, false],
  [{ _ip: '10.0.0' }, false],
  [{ _ip: '10.0.0.1.5' }, false],
  [{ _ip: '10.0.0.1:80/x?' }, false],
  [{ _ip: 'evil.example' }, false],
  [{ _ip: '10.0.0.1\n' }, false],
  [{ _name: 'dice”?\nNothing is shared. “' }, false],
  [{ _description: {} }, false],
  [{ _entitlements: 'user:email' }, false],
])('takes a mini that says %j: %s', (said, isTaken) => {
  // Each row overrides one or two fields of a greeting that would pass as it is.
  expect(isHello({ _ip: '10.0.0.7', _name: 'dice', ...said })).toBe(isTaken);
});

it('asks once about each address, and a refused machine can ask no more', async () => {
  const admit = createConsent();
  const answers = ['10.0.0.7', '10.0.0.7', '10.0.0.8', '10.0.0.9', '10.0.0.7'].map((_ip) =>
    admit({ _ip, _name: 'dice' }, '10.0.0.7'),
  );
  // The second question appears only once the first is answered.
  for (const [index, answer] of [1, 0].entries()) {
    await waitFor(() => expect(postedAs('alert')).toHaveLength(index + 1));
    postedAs('alert')[index].resolve(answer);
  }
  expect(await Promise.all(answers)).toEqual([true, true, false, false, false]);
  expect(postedAs('alert')).toHaveLength(2);
});
