import type { Page } from '@playwright/test';
import { ADA, BEN, button, expect, signIn, test } from './fixtures';

async function joinVoice(page: Page, params: object) {
  await page.context().grantPermissions(['microphone']);
  await page.evaluate(`openScreen('DraftboardScreen', ${JSON.stringify(params)})`);
  await button(page, /^Voice chat/).click();
  await button(page, 'JOIN').click();
}

/** The avatars in the panel that are lit, of those who can be heard there. */
const lights = (page: Page) => page.getByRole('dialog').getByTestId('voice_light');

test('two people in a draft’s voice room light up when the other hears them', async ({
  page,
  platform,
  openAs,
}) => {
  test.slow();
  const { world } = await platform.start();
  const { draft } = [...world.drafts.values()].find(
    ({ draft: each }) => each.league_id && each.status === 'pre_draft',
  )!;
  const params = { draftId: draft.draft_id, sport: draft.sport };
  await signIn(page, ADA);
  const ben = await openAs(BEN);
  await joinVoice(page, params);
  await joinVoice(ben, params);

  // The browsers' own microphone beeps: muted, ada can only be lit by nobody, and ben by his sound.
  await page.getByRole('switch', { name: 'Microphone' }).click();
  for (const each of [page, ben]) {
    await expect(each.getByText('2 Active')).toBeVisible();
    await expect(each.getByRole('dialog').getByLabel('Muted')).toHaveCount(1);
    await expect(lights(each)).toHaveCount(2);
    const opacities = () =>
      lights(each).evaluateAll((all) => all.map((light) => getComputedStyle(light).opacity).sort());
    await expect.poll(opacities).toEqual(['0', '1']);
  }

  await button(ben, 'EXIT').click();
  await expect(page.getByText('1 Active')).toBeVisible();
  await expect(ben.getByText('is in the voice chat')).toBeVisible();
});
