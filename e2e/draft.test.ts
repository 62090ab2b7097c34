/*
 * Plays drafts in two browsers, Ada's and Ben's, against a server whose state the test can read
 * and change directly. findDraft hands out that live state, enter opens its board in a page, and
 * platform.control moves the draft along. At the end the picks read from each page must equal
 * those the server holds, so readBoard and readServer write them as the same kind of text.
 */
import type { Page } from '@playwright/test';
import { findPerson } from '../sandbox/accounts/contacts';
import { rankPlayers } from '../sandbox/drafts/players';
import { currentPickOf } from '../sandbox/drafts/state';
import { getPickPlace } from '../src/rules/draft/board';
import { ADA, BEN, button, expect, leagueCard, press, signIn, tab, test } from './fixtures';
import type { Platform } from './platform';

const LEAGUE = 'Back Porch Bowl';
/** The rest of a draft comes within a second, and each pick is drawn. */
const PATIENCE = { timeout: 60_000 };

test.slow();

/** Its clocks leave a slow page the time to press. */
async function findDraft(platform: Platform, isOurs: (name: string) => boolean) {
  const { world } = await platform.start();
  const state = [...world.drafts.values()].find(({ draft }) => {
    // The league's name comes first, and a draft for which no league is found goes by the name in
    // its own metadata.
    const league = world.leagues.get(draft.league_id ?? '')?.league.name;
    return isOurs(league ?? draft.metadata.name);
  })!;
  Object.assign(state.draft.settings, { pick_timer: 3600, nomination_timer: 3600 });
  return state;
}

type DraftState = Awaited<ReturnType<typeof findDraft>>;

async function enter(page: Page, { draft }: DraftState) {
  const params = { draftId: draft.draft_id, sport: draft.sport };
  await page.evaluate(`openScreen('DraftboardScreen', ${JSON.stringify(params)})`);
  await tab(page, 'PLAYERS').waitFor();
}

/**
 * Finds a place whether it is empty or taken. The place must open the label or follow a player's
 * part, and end at a space or the end, so 1.2 matches neither 11.2 nor 1.20. The dot is escaped
 * because it would otherwise stand for any character.
 */
const cell = (page: Page, place: string) =>
  button(page, new RegExp(`^(.* - .* )?${place.replace('.', '\\.')}( |$)`));

/** The same place, once a player stands there. */
const pickAt = (page: Page, place: string) =>
  button(page, new RegExp(` - .* ${place.replace('.', '\\.')} `));

/** The board as a screen reader has it, one text a pick, in any order. */
async function readBoard(page: Page) {
  // A label like "J. Doe - WR (7) 1.2 Jane Doe" gives "1.2 Jane Doe", and in an auction the price
  // stands where the place was. Cells without a player do not match and drop out.
  const named = /button "[^"]* - [A-Z]+(?: \(\d+\))? (\d+\.\d+|\$\d+) ([^"]+)"/g;
  const picks = (await page.locator('body').ariaSnapshot()).matchAll(named);
  // Sorted as text, which puts 1.10 before 1.2. That does no harm, since readServer sorts the same
  // way and only equality counts.
  return [...picks].map(([, place, name]) => `${place} ${name}`).sort();
}

const readServer = ({ draft, picks }: DraftState) =>
  [...picks.values()]
    .map(({ pick_no: pickNumber, metadata }) => {
      const { amount, position, team, first_name: first, last_name: last } = metadata;
      const { pickRound, pickInRound } = getPickPlace(pickNumber, draft.settings.teams);
      if (!amount) return `${pickRound}.${pickInRound} ${first} ${last}`;
      // A defense goes by its team: an amount of 6 and the team ABC give "$6 ABC Defense".
      return `$${amount} ${position === 'DEF' ? `${team} Defense` : `${first} ${last}`}`;
    })
    .sort();

test('a league drafts to its end: late, cut off, by queue, by the commissioner and by itself', async ({
  page,
  openAs,
  platform,
}) => {
  const state = await findDraft(platform, (name) => name === LEAGUE);
  const { world } = await platform.start();
  world.leagues.get(state.draft.league_id!)!.league.settings.pick_trading = 1;
  const ben = await openAs(BEN);
  await signIn(page, ADA);
  await enter(page, state);
  await enter(ben, state);
  // The number in "to" is the pick that comes next: 5 leaves four picks made, and 181 ends a draft
  // of 180.
  const steer = (order: object) => platform.control('draft', { league: LEAGUE, ...order });

  await press(page, 'START LEAGUE DRAFT', 'Confirm');
  await tab(page, 'PLAYERS').click();
  // The lookahead passes over a button named DRAFT ROOM, which begins with the same word.
  await button(page, /^DRAFT (?!ROOM)/)
    .first()
    .click();
  await expect(pickAt(ben, '1.1')).toBeVisible();

  // The commissioner picks for somebody, and takes it back.
  await cell(page, '1.2').click();
  await page.getByText('Let the computer pick').click();
  await expect(pickAt(ben, '1.2')).toBeVisible();
  await cell(page, '1.2').click();
  await page.getByText('Remove pick').click();
  await expect(pickAt(ben, '1.2')).toBeHidden();

  // Five presses as fast as one can, and all five stay.
  await tab(ben, 'PLAYERS').click();
  const toggles = ben.getByRole('checkbox', { name: /^Queue / });
  await toggles.nth(6).waitFor();
  // All five clicks happen in one run of script, so no answer from the server can come between
  // them. Separate Playwright clicks would each take a round trip. The wait for nth(6) ensures
  // seven boxes, of which slice(1, 6) takes the second to the sixth.
  await ben.evaluate(() => {
    const all = [
      ...document.querySelectorAll<HTMLElement>('[role="checkbox"][aria-label^="Queue "]'),
    ];
    for (const one of all.slice(1, 6)) one.click();
  });
  // One queue with five entries: a lost press would leave [4].
  await expect.poll(() => [...state.queues.values()].map(({ length }) => length)).toEqual([5]);

  // Cut off for three picks, ben has them soon after he is back.
  await platform.control('cut', { name: 'ben', seconds: 1 });
  await steer({ to: 5 });
  await expect(pickAt(ben, '1.4')).toBeVisible();

  // The pick on the clock goes to ben, who makes it.
  await cell(page, '1.5').click();
  await page.getByText('Re-assign pick').click();
  await page.getByRole('radio', { name: 'ben' }).click();
  await press(page, 'ASSIGN PICK');
  const benId = findPerson(world, 'ben')!.user_id;
  const picksOfBen = () => [...state.picks.values()].filter(({ picked_by }) => picked_by === benId);
  const before = picksOfBen().length;
  await button(ben, /^DRAFT (?!ROOM)/)
    .first()
    .click();
  await expect(pickAt(page, '1.5')).toBeVisible();
  // This needs no polling, since Ada's page already shows the pick and the server must have it.
  expect(picksOfBen()).toHaveLength(before + 1);

  // A pause holds both up, and only the commissioner ends it.
  await press(page, 'Draft menu', 'Pause draft');
  await expect(ben.getByText('Draft paused by commish')).toBeVisible();
  await expect(button(ben, 'RESUME')).toBeHidden();
  await press(page, 'RESUME');
  await expect(ben.getByText('Draft paused by commish')).toBeHidden();

  // Ben leaves the app, and the computer goes by his queue until he takes over again.
  await tab(ben, 'QUEUE').click();
  await ben.getByRole('switch', { name: 'Autopick' }).click();
  await expect.poll(() => [...state.autopickers]).toEqual([benId]);
  await ben.goto('about:blank');
  // Nobody else would take him so early.
  const wanted = rankPlayers(world, state)[150].player_id;
  // Replaces the five queued before with a single player, so finding him among Ben's picks shows
  // that the queue was followed.
  state.queues.set(benId, [wanted]);
  const { teams } = state.draft.settings;
  await steer({ pace: 0.05 });
  // The last pick of the second round, which is 24 with 12 teams.
  const adasTurn = 2 * teams;
  await expect.poll(() => currentPickOf(state), PATIENCE).toBe(adasTurn);
  expect(picksOfBen().map(({ player_id }) => player_id)).toContain(wanted);
  await ben.goto('/');
  await leagueCard(ben).waitFor();
  await enter(ben, state);
  await press(ben, 'TURN OFF AUTO-PICK');
  await expect.poll(() => state.autopickers.size).toBe(0);
  await steer({ to: adasTurn + 2 });
  // Counted after the computer's picks for Ben, so that his own press must add exactly one.
  const byComputer = picksOfBen().length;
  await tab(ben, 'PLAYERS').click();
  await button(ben, /^DRAFT (?!ROOM)/)
    .first()
    .click(PATIENCE);
  await expect.poll(() => picksOfBen().length).toBe(byComputer + 1);

  await steer({ to: 181 });
  expect([state.draft.status, state.picks.size]).toEqual(['complete', 180]);
  for (const one of [page, ben]) {
    await expect.poll(() => readBoard(one), PATIENCE).toEqual(readServer(state));
  }
});

test('an auction is bid for in two browsers, and ends with the same boards', async ({
  page,
  openAs,
  platform,
}) => {
  const state = await findDraft(platform, (name) => name === 'Bidding practice');
  const ben = await openAs(BEN);
  await signIn(page, ADA);
  await enter(page, state);
  await enter(ben, state);

  await press(page, 'START MOCK DRAFT');
  await tab(page, 'PLAYERS').click();
  await page.getByRole('radio', { name: 'Select' }).first().click();
  // The bids add up: 5 to open, 1 more from Ben makes 6, and 5 more from Ada make 11. After Ben
  // passes, the first pick must cost that much.
  await press(page, '+5', 'NOMINATE $5');
  await expect(page.getByText(/HIGHEST OFFER/)).toBeVisible();
  await press(ben, '+1', 'OFFER $6');
  await expect(page.getByText('ben leads')).toBeVisible();
  await press(page, '+5', 'OFFER $11');
  await press(ben, 'PASS');
  await expect.poll(() => state.picks.get(1)?.metadata.amount).toBe('11');
  await expect(ben.getByText('$11', { exact: true }).first()).toBeVisible();

  const { teams, rounds } = state.draft.settings;
  // One past the last pick, so that the auction runs out: 10 teams and 15 rounds would give 151.
  await platform.control('draft', { draft: state.draft.draft_id, pace: 1, to: teams * rounds + 1 });
  expect(state.draft.status).toBe('complete');
  for (const one of [page, ben]) {
    // Each page starts anew here, and openScreen is called only once the league card shows that
    // the app is up.
    await one.reload();
    await leagueCard(one).waitFor();
    await enter(one, state);
    await expect.poll(() => readBoard(one), PATIENCE).toEqual(readServer(state));
  }
});
