/** @jest-environment jsdom */
import { waitFor } from '@testing-library/react-native';
import {
  followBackButton,
  interceptBackButton,
  interceptEscapeKey,
  keepBackButton,
} from './back_button.web';

const press = (button: 'back' | 'forward') =>
  new Promise((resolve) => {
    window.addEventListener('popstate', resolve, { once: true });
    window.history[button]();
  });

const findPlace = (place: number) => waitFor(() => expect(window.history.state.place).toBe(place));

const left: string[] = [];
const screens: string[] = [];
const open = (name: string) => {
  screens.push(name);
  keepBackButton();
};
const goBack = () => {
  left.push(screens.pop()!);
  keepBackButton();
};
const countStepsBack = () => screens.length;

beforeAll(() => followBackButton({ canGoBack: () => screens.length > 0, countStepsBack, goBack }));
afterEach(() => left.splice(0));

it('leaves what was opened last before it leaves the screen', async () => {
  open('screen');
  const release = ['sheet', 'question'].map((name) => interceptBackButton(() => left.push(name)));

  await press('back');
  release[1]();
  await findPlace(1);
  await press('back');
  release[0]();
  await findPlace(1);
  await press('back');
  expect(left).toEqual(['question', 'sheet', 'screen']);

  const leavePage = jest.spyOn(window.history, 'go');
  await press('forward');
  expect(leavePage).not.toHaveBeenCalled();
  await press('back');
  expect(leavePage).toHaveBeenCalledWith(-1);
});

// Browsers pass over what is added without a press, and would leave the app.
it('has an entry for each step before the button is used', async () => {
  window.dispatchEvent(new Event('pointerup'));
  for (const name of ['league', 'chat', 'thread']) open(name);
  const addEntry = jest.spyOn(window.history, 'pushState');
  await press('back');
  // What asks whether to leave comes in between, and may take the button for no answer.
  const release = interceptBackButton(() => left.push('question'));
  for (let uses = 0; uses < 4; uses++) {
    await findPlace(3);
    await press('back');
  }
  release();
  expect(addEntry).not.toHaveBeenCalled();

  window.dispatchEvent(new Event('pointerup'));
  addEntry.mockClear();
  await press('back');
  await press('back');
  expect([...new Set(left)]).toEqual(['thread', 'question', 'chat', 'league']);
  expect(addEntry).not.toHaveBeenCalled();
});

it('closes by key what the back button only leads a step back in', async () => {
  const pressEscape = () => document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
  const release = [
    interceptBackButton(() => left.push('search')),
    interceptEscapeKey(() => left.push('page')),
  ];
  await findPlace(1);
  await press('back');
  pressEscape();
  release[1]();
  pressEscape();
  release[0]();
  expect(left).toEqual(['search', 'page', 'search']);
});
