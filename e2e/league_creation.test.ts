/*
 * Founds leagues through the screens and then reads the sandbox's world to see what came of it.
 * The first test adds its own person to the world, creates an auction league and a basketball
 * league, and copies the first one under a new name; a draft with the right teams and rounds is
 * the proof each time. The second carries a finished league into a new season and compares the
 * two. Steps back and forth in between check that earlier choices are kept.
 */
import type { Page } from '@playwright/test';
import { accountOf, addPerson, settleIn } from '../sandbox/accounts/people';
import { ADA, button, expect, fillSignIn, leagueCard, press, signIn, tab, test } from './fixtures';

const NEWCOMER = { name: 'newcomer', password: 'touchdown9' };

const choose = (page: Page, name: string | RegExp) => page.getByRole('radio', { name }).click();
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/**
 * Returns only when the heading of the next step is there, so a caller can choose at once. The
 * step after the name isn't the same in each case, hence the parameter.
 */
async function nameLeague(page: Page, name: string, nextStep = 'Choose League Type') {
  await page.getByLabel('League name').fill(name);
  await press(page, 'NEXT');
  await heading(page, nextStep).waitFor();
}

test('a newcomer founds a league of each sport and copies one, and their drafts fill the teams', async ({
  page,
  platform,
}) => {
  // Triples the time limit, as three leagues are founded in one go.
  test.slow();
  const { world } = await platform.start();
  const { name: displayName, password } = NEWCOMER;
  // The demo's leagues are seeded when they are first read, with everybody who is there.
  expect(world.leagues.size).toBeGreaterThan(0);
  const person = addPerson(world, { displayName, password, created: world.now() });
  settleIn(accountOf(world, person), world.now());
  // Finds the league by name afresh at each call. One that isn't there yet doesn't make the lookup
  // throw, so the polls below can keep asking until the draft appears.
  const draftOf = (name: string) => {
    const state = [...world.leagues.values()].find(({ league }) => league.name === name);
    return world.drafts.get(state?.league.draft_id ?? '')?.draft;
  };

  await page.goto('/');
  await fillSignIn(page, NEWCOMER);
  await heading(page, 'Start a league').waitFor();
  await button(page, /Fantasy Football/).click();
  await press(page, 'CREATE LEAGUE');
  await nameLeague(page, 'Porch Light');
  await choose(page, 'DYNASTY');
  await press(page, 'NEXT');
  await choose(page, '12 teams');
  await press(page, 'NEXT');
  await choose(page, 'AUCTION');
  await press(page, 'DONE');
  await expect(page.getByText('Congrats!')).toBeVisible();
  await press(page, 'Next', 'Done');
  await platform.control('fill', { league: 'Porch Light' });
  await expect(page.getByText('12 of 12 teams joined')).toBeVisible();
  await expect
    .poll(() => draftOf('Porch Light'))
    .toMatchObject({
      type: 'auction',
      settings: { teams: 12, rounds: 25 },
    });

  await press(page, 'Back', 'Create a league');
  await button(page, /Basketball/).click();
  await press(page, 'CREATE LEAGUE', 'NEXT');
  await page.getByLabel('League name').fill('Driveway Hoops');
  // It is still there after a look back at the game modes.
  await press(page, 'Back', 'NEXT', 'NEXT');
  await choose(page, 'DYNASTY');
  await press(page, 'NEXT');
  // The pattern is tied to the start of the label, because "14 teams" also contains "4 teams".
  await choose(page, /^4 teams/);
  // So are the later choices after a look back at the name.
  await press(page, 'Back', 'Back', 'NEXT', 'NEXT', 'NEXT', 'DONE');
  await press(page, 'GOT IT');
  await expect
    .poll(() => draftOf('Driveway Hoops'))
    .toMatchObject({
      type: 'snake',
      settings: { teams: 4, rounds: 20 },
    });

  await press(page, 'Back', 'Create a league');
  await button(page, /Football/)
    .last()
    .click();
  await press(page, 'CREATE LEAGUE');
  // This time the name is followed by the choice of a league to copy, so the default heading would
  // never come.
  await nameLeague(page, 'Back Yard', 'Set Up Your League');
  await choose(page, /^Porch Light/);
  await press(page, 'Back', 'NEXT', 'NEXT', 'GOT IT');
  // The copy takes over the 12 teams and 25 rounds of Porch Light but not its auction: the draft
  // is a snake.
  await expect
    .poll(() => draftOf('Back Yard'))
    .toMatchObject({
      type: 'snake',
      settings: { teams: 12, rounds: 25 },
    });
});

test('a finished league goes on in the next season, with those who are brought along', async ({
  page,
  platform,
}) => {
  const { world } = await platform.start();
  await signIn(page, ADA);
  await leagueCard(page, 'Harvest Sprint').click();
  await tab(page, 'LEAGUE').click();
  await press(page, 'NEXT');
  await choose(page, /^Keeper/);
  await press(page, 'NEXT');
  // One click on ben leaves him out, which is why the new season ends up with one member fewer.
  await page.getByRole('checkbox', { name: 'ben' }).click();
  await press(page, 'Back', 'NEXT', 'DONE');
  await expect(page.getByText('Teams', { exact: true })).toBeVisible();
  // Both seasons bear the same name. They come in the order in which they were added, so the
  // finished one is first and the new one second.
  const seasons = [...world.leagues.values()].filter(
    ({ league }) => league.name === 'Harvest Sprint',
  );
  expect(seasons.map(({ league }) => league.settings.type)).toEqual([0, 1]);
  expect(seasons[1].members.size).toBe(seasons[0].members.size - 1);
});
