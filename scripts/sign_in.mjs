// Who can sign in to the sandbox, and the way through the sign-in screens of an open page.
export const people = {
  ada: { name: 'ada', password: 'touchdown1' },
  ben: { name: 'ben', password: 'touchdown2' },
  felix: { name: 'felixtamblyn', password: 'touchdown3' },
  cyrus: { name: 'cyrusnetherby', password: 'touchdown4' },
  delia: { name: 'deliamarchbanks', password: 'touchdown5' },
};

/**
 * @param {import('@playwright/test').Page} page
 * @param {{ name: string, password: string }} person
 */
export async function fillSignIn(page, { name, password }) {
  await page.getByTestId('btn-login').click();
  await page.getByRole('button', { name: 'Email or username' }).click();
  await page.getByRole('textbox', { name: 'Email or username' }).fill(name);
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Log in' }).click();
}
