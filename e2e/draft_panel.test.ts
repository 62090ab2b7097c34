/*
 * Drags and taps the panel of a draft at two window sizes and measures how high it stands. It
 * rests at 80 pixels, at a usual height, or at a full one that leaves 65 free above it. openDraft
 * brings Ada into a draft that has not begun and returns a way to post to its chat as Ben.
 */
import type { Page } from '@playwright/test';
import { findPerson } from '../sandbox/accounts/contacts';
import { postMessage } from '../sandbox/chat/post';
import { ADA, button, expect, signIn, tab, test } from './fixtures';
import { dragByFinger } from './gestures';
import type { Platform } from './platform';

test.use({ hasTouch: true });

/** The demo league whose draft is still to come; its panel shows the chat last. */
async function openDraft(page: Page, platform: Platform) {
  const { world } = await platform.start();
  const { draft } = [...world.drafts.values()].find(
    ({ draft: each }) => each.league_id && each.status === 'pre_draft',
  )!;
  await signIn(page, ADA);
  const params = { draftId: draft.draft_id, sport: draft.sport };
  await page.evaluate(`openScreen('DraftboardScreen', ${JSON.stringify(params)})`);
  await tab(page, 'PLAYERS').waitFor();
  return {
    benWrites: (text: string) =>
      postMessage(
        world,
        { type: 'draft', id: draft.draft_id },
        { author: findPerson(world, 'ben'), text },
      ),
  };
}

for (const size of [
  { width: 360, height: 640 },
  { width: 820, height: 1180 },
]) {
  test.describe(`at ${size.width} × ${size.height}`, () => {
    test.use({ viewport: size });

    test('the draft’s panel stands at three heights', async ({ page, platform }) => {
      const draft = await openDraft(page, platform);
      const players = tab(page, 'PLAYERS');
      await expect(page.getByRole('group', { name: 'Players' })).toBeFocused();
      const GRIP = 12;
      // The panel's edge is taken to lie 12 above the tabs: in a window of 640, tabs at 364 mean a
      // height of 288.
      const expectHeight = (height: number) =>
        expect
          .poll(async () => Math.round(size.height - (await players.boundingBox())!.y + GRIP))
          .toBe(height);
      // At 640 high the share of 0.45 gives 288. At 1180 it would give 531, so 294 applies.
      const usual = Math.min(294, 0.45 * size.height);
      const full = size.height - 65;

      // It rises by itself as soon as there are players.
      await expectHeight(usual);
      // Negative is upwards. At 640 this is 40 - 575 + 288 = -247, which is 40 short of full, so
      // the panel has to go the rest by itself.
      await dragByFinger(players, 40 - full + usual);
      await expectHeight(full);
      await page.keyboard.press('Escape');
      await expectHeight(usual);
      await dragByFinger(players, 200);
      await expectHeight(80);
      await tab(page, 'QUEUE').tap();
      await expectHeight(usual);

      // Whoever is quick does not wait until it has come to rest.
      for (let pull = 0; pull < 3; pull++) {
        await dragByFinger(players, 200);
        // With force, Playwright does not wait for the tab to stand still, so the tap can land
        // while the panel moves.
        await tab(page, 'QUEUE').tap({ force: true });
        await expectHeight(usual);
      }

      draft.benWrites('Who is first?');
      await page.getByRole('button', { name: 'ben Who is first?' }).tap();
      await expectHeight(full);
      await expect(tab(page, 'CHAT')).toHaveAttribute('aria-selected', 'true');
      // Only its upper edge is free.
      await button(page, 'Minimize').tap({ position: { x: 20, y: 55 } });
      await expectHeight(usual);
      await page.getByPlaceholder('Start chatting').tap();
      await expectHeight(full);
    });
  });
}
