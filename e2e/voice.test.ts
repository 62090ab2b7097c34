import type { Page } from '@playwright/test';
import { findViolations } from './accessibility';
import { ADA, BEN, button, expect, signIn, test } from './fixtures';

async function joinVoice(page: Page, params: object) {
  await page.context().grantPermissions(['microphone']);
  await page.evaluate(`openScreen('DraftboardScreen', ${JSON.stringify(params)})`);
  // With the players the panel rises, and the button with it.
  await button(page, 'Search Players').waitFor();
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
  const { world } = await platform.start();
  const { draft } = [...world.drafts.values()].find(
    ({ draft: each }) => each.league_id && each.status === 'pre_draft',
  )!;
  const params = { draftId: draft.draft_id, sport: draft.sport };
  await signIn(page, ADA);
  const ben = await openAs(BEN);
  await joinVoice(page, params);
  await joinVoice(ben, params);

  // The browsers' microphones beep by themselves. Ada's is off: only ben's sound can light anybody.
  await page.getByRole('switch', { name: 'Microphone' }).click();
  const expectToHearBen = async (listener: Page) => {
    await expect(listener.getByText('2 Active')).toBeVisible();
    await expect(listener.getByRole('dialog').getByLabel('Muted')).toHaveCount(1);
    const readLights = () =>
      lights(listener).evaluateAll((all) =>
        all.map((light) => getComputedStyle(light).opacity).sort(),
      );
    await expect.poll(readLights).toEqual(['0', '1']);
  };
  await expectToHearBen(page);
  await expectToHearBen(ben);
  expect(await findViolations(page)).toEqual([]);

  await platform.control('cut', { name: 'ben', seconds: 5 });
  await expect(page.getByText('1 Active')).toBeVisible();
  await expectToHearBen(page);

  await button(ben, 'EXIT').click();
  await expect(page.getByText('1 Active')).toBeVisible();
  await expect(ben.getByText('is in the voice chat')).toBeVisible();

  // Ada goes on to another draft, and her microphone doesn't stay behind.
  const other = [...world.drafts.values()].find(
    ({ draft: each }) => each.sport === draft.sport && each.league_id !== draft.league_id,
  )!;
  const next = { draftId: other.draft.draft_id, sport: draft.sport };
  await page.evaluate(`openScreen('DraftboardScreen', ${JSON.stringify(next)})`);
  await expect(ben.getByText('is in the voice chat')).toBeHidden();
});
