/** @jest-environment jsdom */
import { followBackButton, interceptBackButton, keepBackButton } from './back_button.web';

const press = (button: 'back' | 'forward') =>
  new Promise((resolve) => {
    window.addEventListener('popstate', resolve, { once: true });
    window.history[button]();
  });

it('leaves what was opened last before it leaves the screen', async () => {
  const left: string[] = [];
  const app = { canGoBack: () => !left.includes('screen'), goBack: () => left.push('screen') };
  followBackButton(app);
  keepBackButton(app);
  const release = ['sheet', 'question'].map((name) => interceptBackButton(() => left.push(name)));

  await press('back');
  release[1]();
  await press('back');
  release[0]();
  await press('back');
  expect(left).toEqual(['question', 'sheet', 'screen']);

  const leavePage = jest.spyOn(window.history, 'back');
  await press('forward');
  expect(leavePage).not.toHaveBeenCalled();
});
