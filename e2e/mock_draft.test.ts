import { ADA, BEN, button, expect, press, signIn, test } from './fixtures';

test('a mock draft is created, joined by invitation, left and deleted', async ({
  page: ada,
  openAs,
}) => {
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await press(ada, /^Mock Draft/, /^FOOTBALL/, 'CREATE DRAFT', 'INVITE', 'INVITE ben');
  await expect(ada.getByText('SENT')).toBeVisible();
  await press(ada, 'Back');
  const seatOfBen = ada.getByText('ben', { exact: true });
  await expect(seatOfBen).toBeHidden();

  await press(ben, 'Profile', /^Unread ada/);
  await press(ben, 'JOIN DRAFT');
  await button(ben, 'CLAIM').first().click();
  await expect(seatOfBen).toBeVisible();

  await press(ben, 'Draft menu', 'Leave draft');
  await expect(seatOfBen).toBeHidden();

  await press(ben, 'JOIN DRAFT');
  await expect(button(ben, 'CLAIM').first()).toBeVisible();
  await button(ada, 'CLAIM').first().click();
  await expect(ben.getByText('ada', { exact: true }).last()).toBeVisible();
  await press(ada, 'Draft menu', 'Delete draft', 'Confirm');
  await expect(ben.getByText('This draft has been deleted')).toBeVisible();
});
