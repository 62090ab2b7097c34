import type { Page, WebSocketRoute } from '@playwright/test';
import { makePick, setStatus } from '../sandbox/drafts/course';
import { choosePlayer } from '../sandbox/drafts/players';
import { currentPickOf, holderOf } from '../sandbox/drafts/state';
import { ADA, button, expect, signIn, test } from './fixtures';
import type { Platform } from './platform';

const HOUR = 3_600_000;

/** The demo league whose draft is still to come. */
async function startDraft(platform: Platform) {
  const { world } = await platform.start();
  const state = [...world.drafts.values()].find(
    ({ draft }) => draft.league_id && draft.status === 'pre_draft',
  )!;
  // Longer than the page takes to open.
  state.draft.settings.pick_timer = 600;
  setStatus(world, state, 'drafting');
  return {
    picks: state.picks,
    params: { draftId: state.draft.draft_id, sport: state.draft.sport },
    /** Whoever is on the clock takes the best player. */
    pick() {
      const pickNo = currentPickOf(state)!;
      const slot = holderOf(world, state, pickNo);
      const pick = makePick(world, state, {
        pickNo,
        slot,
        player: choosePlayer(world, state, slot),
      });
      return pick.metadata.last_name;
    },
  };
}

/** The page's sockets: cut, they are closed, and every try to come back is refused. */
async function holdSockets(page: Page) {
  const open = new Set<WebSocketRoute>();
  let isCut = false;
  let refused = 0;
  await page.routeWebSocket(/./, (line) => {
    if (isCut) {
      refused += 1;
      line.close();
      return;
    }
    open.add(line).add(line.connectToServer());
  });
  return {
    cut() {
      isCut = true;
      for (const line of open) line.close();
      open.clear();
    },
    restore() {
      isCut = false;
    },
    countRefused: () => refused,
  };
}

test('the board is up to date soon after a break, and its clock goes by the server', async ({
  page,
  platform,
}) => {
  await page.clock.setSystemTime(Date.now() + HOUR);
  const sockets = await holdSockets(page);
  const draft = await startDraft(platform);
  await signIn(page, ADA);
  await page.evaluate(`openScreen('DraftboardScreen', ${JSON.stringify(draft.params)})`);
  // The players’ list names them by more than the last name.
  const onBoard = (name: string) => page.getByText(name, { exact: true }).first();
  await expect(page.getByText(/^0[1-9]:\d\d$/)).toBeVisible();
  await expect(onBoard(draft.pick())).toBeVisible();

  sockets.cut();
  const missed = [draft.pick(), draft.pick(), draft.pick()];
  // By then the pauses between the tries are as long as they get.
  await expect.poll(sockets.countRefused).toBeGreaterThan(14);
  await expect(onBoard(missed[0])).toBeHidden();
  sockets.restore();
  // That many tries prove the pauses short; how long the rest takes depends on the machine.
  for (const name of missed) await expect(onBoard(name)).toBeVisible();
});

test('whoever is drafted right after a press on a position plays there', async ({
  page,
  platform,
}) => {
  const draft = await startDraft(platform);
  await signIn(page, ADA);
  await page.evaluate(`openScreen('DraftboardScreen', ${JSON.stringify(draft.params)})`);
  await button(page, /^DRAFT (?!ROOM)/)
    .first()
    .waitFor();
  // No person is as quick, but a slow phone makes up for it.
  await page.evaluate(async () => {
    document.querySelector<HTMLElement>('[aria-label="K filter"]')!.click();
    await Promise.resolve();
    const all = [...document.querySelectorAll<HTMLElement>('[role="button"]')];
    all.find(({ textContent }) => textContent === 'DRAFT')!.click();
  });
  await expect.poll(() => draft.picks.get(1)?.metadata.position).toBe('K');
});
