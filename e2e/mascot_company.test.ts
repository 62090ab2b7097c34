/*
 * Puts ada and ben on the same matchup and checks that what she sends shows up on his page: a
 * mood, a taunt, a sticker and a gift. The way back is checked at the end, when his claim appears
 * in her chat.
 */
import {
  ADA,
  BEN,
  button,
  expect,
  LEAGUE,
  leagueCard,
  press,
  pressTwice,
  signIn,
  test,
} from './fixtures';

test('an opponent sees the mood and the taunt, gets a sticker and claims a gift', async ({
  page: ada,
  openAs,
}) => {
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await Promise.all([ada, ben].map((page) => leagueCard(page, LEAGUE).click()));
  // The old taunt is seen first, so that its disappearance below means it was replaced.
  await expect(ada.getByText('Loser brings dessert.')).toBeVisible();

  await press(ada, 'Your mascot');
  const sheet = ada.getByRole('dialog', { name: 'Your mascot' });
  await sheet.getByRole('radio', { name: 'Happy' }).first().click();
  await expect(ben.locator('img[src*="/mascots/fox/dancing"]')).toBeVisible();
  await sheet.getByRole('textbox').fill('Bring two desserts');
  await press(ada, 'SEND');
  await expect(sheet).toBeHidden();
  for (const page of [ada, ben]) {
    await expect(page.getByText('Bring two desserts').first()).toBeVisible();
    await expect(page.getByText('Loser brings dessert.')).toBeHidden();
  }

  // Both open the chat before anything is sent, so the sticker has to reach a chat that is already
  // open.
  await Promise.all([press(ada, 'Chat'), press(ben, 'Chat')]);
  await press(ada, 'Stickers');
  await button(ada, 'Winning sticker').first().click();
  const sticker = ben.locator('img[src*="/fox/stickers/animations/victory"]');
  await expect(sticker).toBeVisible();
  await ada.getByRole('tab', { name: 'Recent' }).click();
  // One sticker was sent, so exactly one may be listed as recent.
  await expect(button(ada, 'Recent sticker')).toHaveCount(1);

  await press(ada, 'Attach');
  await press(ada, 'Gift a mascot', '20 cookies for Ollie the Otter', 'Yep');
  await expect(ada.getByText('Gift has been sent!')).toBeVisible();
  await press(ada, 'OK');
  await pressTwice(button(ben, 'CLAIM GIFT'));
  await expect(ben.getByText('The gift is yours!')).toBeVisible();
  await expect(ben.getByRole('dialog')).toBeHidden();
  await expect(ada.getByText('Claimed by ben')).toBeVisible();
});
