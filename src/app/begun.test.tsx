import { act, cleanup, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { CreationStep } from '@/features/league_creation/steps/creation_step';
import { entrySlip } from '@/features/picks/slip/entry_slip';
import { SoloOverUnderProvider } from '@/features/picks/slip/slip_context';
import { Step } from '@/features/sign_in/form/step';
import type { LineGroup } from '@/rules/picks';
import { renderScreen } from '@/test/render_screen';
import { typeInto } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import { AppTextInput } from '@/ui/inputs';
import { SearchField } from '@/ui/search';
import { Duration } from '@/utils/duration';
import { isOccupied, isWindowTaken } from '@/utils/occupations';
import '@/test/whole_store';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  cleanup();
  settle();
  jest.useRealTimers();
});

/** Each occupation lasts on for a moment. */
const settle = () => act(() => jest.advanceTimersByTime(1000));
const show = (content: ReactElement) => render(content, { wrapper });

it('starts no update while somebody waits for a code, which he may fetch from another app', () => {
  renderScreen(<Step title="Verify Code" />);
  expect([isOccupied(), isWindowTaken()]).toEqual([true, false]);
  screen.unmount();
  settle();
  expect(isOccupied()).toBe(false);
});

it('leaves a league alone that is being made', () => {
  renderScreen(
    <CreationStep league={{ sport: 'nfl' }} onNext={jest.fn()} title="Choose League Size">
      {null}
    </CreationStep>,
  );
  expect(isWindowTaken()).toBe(true);
});

it('keeps what is typed until it is sent or taken back, but no search', () => {
  show(<SearchField onChangeText={jest.fn()} placeholder="Search" value="ada" />);
  typeInto('Search', 'ada l');
  expect(isOccupied()).toBe(false);

  const field = (value: string) => <AppTextInput aria-label="Name" value={value} />;
  show(field('Club'));
  expect(isOccupied()).toBe(false);
  typeInto('Name', 'Clubs');
  expect(isOccupied()).toBe(true);
  act(() => jest.advanceTimersByTime(Duration.minutes(20)));
  typeInto('Name', 'Clubs of');
  act(() => jest.advanceTimersByTime(Duration.minutes(20)));
  expect(isOccupied()).toBe(true);
  screen.rerender(field(''));
  settle();
  expect(isOccupied()).toBe(false);
});

it('no longer waits for a text that was left in its field', () => {
  show(<AppTextInput aria-label="Name" />);
  typeInto('Name', 'Clubs');
  act(() => jest.advanceTimersByTime(Duration.minutes(31)));
  expect(isOccupied()).toBe(false);
});

it('keeps the picks on the slip until it is empty', () => {
  renderHook(() => null, {
    wrapper: ({ children }) =>
      wrapper({ children: <SoloOverUnderProvider>{children}</SoloOverUnderProvider> }),
  });
  const pick = { sport: 'nfl', subject_id: '1', options: [] } as unknown as LineGroup;
  const { setSlipState, resetStateContext } = entrySlip.read();
  act(() => setSlipState({ lineGroupsMap: { a: pick }, lineIdsMap: { a: '1' } }));
  expect(isOccupied()).toBe(true);
  act(() => resetStateContext());
  settle();
  expect(isOccupied()).toBe(false);
});
