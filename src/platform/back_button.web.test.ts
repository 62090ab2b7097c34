/** @jest-environment jsdom */
import { followBackButton, interceptBackButton, keepBackButton } from './back_button.web';

const pressBack = () =>
  new Promise((resolve) => {
    window.addEventListener('popstate', resolve, { once: true });
    window.history.back();
  });

it('leaves what was opened last before it leaves the screen', async () => {
  const left: string[] = [];
  const app = { canGoBack: () => !left.includes('screen'), goBack: () => left.push('screen') };
  followBackButton(app);
  keepBackButton(app);
  const release = ['sheet', 'question'].map((name) => interceptBackButton(() => left.push(name)));

  await pressBack();
  release[1]();
  await pressBack();
  release[0]();
  await pressBack();
  expect(left).toEqual(['question', 'sheet', 'screen']);
});
