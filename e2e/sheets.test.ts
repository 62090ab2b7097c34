/*
 * Tries the app's sheets, pickers and dialogs on its sample screens, with finger, mouse and
 * keyboard. Each test signs in, opens one page of samples and presses a sample by name. What is
 * checked is who gets a gesture, the list, the wheel or the sheet around them, and that closing
 * something neither chooses nor confirms anything.
 */
import type { Page } from '@playwright/test';
import { ADA, expect, signIn, test } from './fixtures';
import { dragByFinger, dragByMouse } from './gestures';

// Playwright's touchscreen.tap, used on the minute wheel below, throws in a context without touch.
test.use({ hasTouch: true });

async function openSamples(page: Page, name: string) {
  await signIn(page, ADA);
  // The text is run inside the page, where openScreen is a global. The name goes into the script
  // unescaped, so it must not contain a quote.
  await page.evaluate(`openScreen('KitGallery', { page: '${name}' })`);
}

const press = (page: Page, name: string) => page.getByRole('button', { name }).first().click();

test('a finger scrolls the list in a sheet, and pulls the sheet only from its top', async ({
  page,
}) => {
  await openSamples(page, 'sheets');
  await press(page, 'Long');
  const sheet = page.getByRole('dialog', { name: /^A title/ });
  const line = (number: number) => sheet.getByText(`Line ${number}`, { exact: true });
  // Ancestors are counted from the inside out, so [1] is the nearest element around the line that
  // sets a touch-action of its own.
  const list = line(1).locator('xpath=ancestor::*[contains(@style, "touch-action")][1]');

  await dragByFinger(line(14), -100);
  await expect(line(1)).not.toBeInViewport();
  // No finger is back before the browser has heard which touches are the list's now.
  await expect(list).toHaveCSS('touch-action', 'pan-y');
  await dragByFinger(list, 700);
  // Back at its top, the list leaves the browser only the scroll towards later lines. A finger
  // pulling down is now free to move the sheet, which the next drag does. Away from the top it was
  // pan-y, which gives the browser both directions.
  await expect(list).toHaveCSS('touch-action', 'pan-down');
  await dragByFinger(line(1), 600);
  await expect(sheet).toBeHidden();
});

test('sheets close from the top one down, by Escape and the back button', async ({ page }) => {
  await openSamples(page, 'sheets');
  await press(page, 'Fixed');
  await press(page, 'Another above it');
  const upper = page.getByRole('dialog', { name: 'Waiver order' });
  await expect(upper).toBeFocused();
  await page.keyboard.press('Tab');
  // The sheet itself has the focus first, so one Tab has to reach a button inside it and not one
  // in the sheet below.
  await expect(upper.getByRole('button', { name: 'Close' })).toBeFocused();

  await page.keyboard.press('Escape');
  // Closing a sheet gives the focus back to the button that opened it. That shows here that the
  // lower sheet is still open, and after going back that it has closed too.
  await expect(page.getByRole('button', { name: 'Another above it' })).toBeFocused();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Fixed' })).toBeFocused();
});

test('a drag by the mouse presses nothing, and wheels and markers take it first', async ({
  page,
}) => {
  await openSamples(page, 'pickers');
  await press(page, 'Season');
  await dragByMouse(page.getByRole('radio', { name: '2026' }), 0, 170);
  await expect(page.getByRole('dialog')).toBeHidden();
  // The drag began on an option, and letting go must not count as pressing it.
  await expect(page.getByText('Chosen')).toBeHidden();

  await press(page, 'Time');
  // The same kind of drag on a wheel turns the wheel, and the dialog stays open for the steps that
  // follow.
  await dragByMouse(page.getByRole('slider', { name: 'AM or PM' }), 0, 70);
  const minute = page.getByRole('slider', { name: 'Minute' });
  await minute.press('ArrowUp');
  // Each quick tap on the row below turns it by one.
  const { x, y, height } = (await minute.boundingBox())!;
  for (const value of ['32', '33', '34']) {
    // At 0.7 of its height the tap lands below the middle of the wheel. The arrow key has left it
    // at 31, so three taps give 32, 33 and 34.
    await page.touchscreen.tap(x + 10, y + height * 0.7);
    await expect(minute).toHaveAttribute('aria-valuetext', value);
  }
  await press(page, 'SELECT');
  await expect(page.getByText('Chosen: 10:34')).toBeVisible();

  await press(page, 'Range');
  await dragByMouse(page.getByRole('slider', { name: 'From' }), 360, 0);
  await press(page, 'APPLY');
  await expect(page.getByText('Chosen: 150,500')).toBeVisible();
});

test('a confirmation acts only by its button', async ({ page }) => {
  await openSamples(page, 'dialogs');
  const question = page.getByRole('dialog', { name: 'Leave this squad?' });
  await press(page, 'Ask');
  // More than half of the screen: a slow finger closes it, too.
  await dragByFinger(question.getByRole('heading'), 500);
  await expect(question).toBeHidden();
  await press(page, 'Ask');
  await question.getByRole('button', { name: 'BACK' }).click();
  await press(page, 'Ask');
  await question.getByRole('button', { name: 'CONFIRM' }).click();
  // The count is 1 after three questions: neither the drag nor BACK has confirmed anything.
  await expect(page.getByText('confirmed: 1')).toBeVisible();
  await expect(question).toBeHidden();
});
