import { findPerson } from '../sandbox/accounts/contacts';
import { ADA, expect, leagueCard, press, signIn, tab, test } from './fixtures';

test('players queued in a hurry all stay, in the order that the user gives them', async ({
  page,
  platform,
}) => {
  const { world } = await platform.start();
  const state = [...world.drafts.values()].find(
    ({ draft }) => draft.league_id && draft.status === 'pre_draft',
  )!;
  const { draft_id: draftId, sport } = state.draft;
  const stored = () => state.queues.get(findPerson(world, 'ada')!.user_id);
  await signIn(page, ADA);
  const openRoom = () =>
    page.evaluate(`openScreen('DraftboardScreen', ${JSON.stringify({ draftId, sport })})`);
  await openRoom();

  const toggles = page.getByRole('checkbox', { name: /^Queue / });
  await toggles.nth(4).waitFor();
  const queueFive = () =>
    toggles.evaluateAll((all) => {
      for (const toggle of all.slice(0, 5)) (toggle as HTMLElement).click();
    });
  await queueFive();
  await expect(tab(page, 'QUEUE (5)')).toBeVisible();
  await expect.poll(() => stored()?.length).toBe(5);
  const [first, second, ...others] = stored()!;

  // A page that is loaded anew sends on its way out what still waits for an earlier answer.
  state.queues.clear();
  await page.reload();
  await leagueCard(page).waitFor();
  await openRoom();
  await toggles.nth(4).waitFor();
  const browser = await page.context().newCDPSession(page);
  const setLatency = (latency: number) => {
    const unlimited = { offline: false, downloadThroughput: -1, uploadThroughput: -1 };
    return browser.send('Network.emulateNetworkConditions', { ...unlimited, latency });
  };
  await setLatency(2000);
  await queueFive();
  await expect.poll(() => stored()?.length).toBe(1);
  await page.reload({ waitUntil: 'commit' });
  await setLatency(0);
  await leagueCard(page).waitFor();
  await openRoom();
  await expect(tab(page, 'QUEUE (5)')).toBeVisible();
  expect(stored()).toEqual([first, second, ...others]);

  await tab(page, 'QUEUE (5)').click();
  await page
    .getByRole('button', { name: /^Move / })
    .first()
    .click();
  await press(page, 'Move down');
  await expect.poll(stored).toEqual([second, first, ...others]);
  await press(page, 'Remove from queue');
  await expect.poll(stored).toEqual([second, ...others]);
  const done = page.getByRole('button', { name: 'DONE' });
  await expect(done).toBeHidden();

  // The back button ends the move, and only then lowers the panel.
  await page
    .getByRole('button', { name: /^Move / })
    .first()
    .click();
  await expect(done).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(done).toBeHidden();
  await expect(page.getByRole('button', { name: 'Minimize' })).toBeVisible();
});
