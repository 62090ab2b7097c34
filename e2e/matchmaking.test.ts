import type { Page } from '@playwright/test';
import { removeMember } from '../sandbox/leagues/member_mutations';
import { ADA, BEN, button, expect, press, signIn, test } from './fixtures';
import type { Platform } from './platform';

const OWN_LEAGUE = 'Back Porch Bowl';

/** Ada's league is open to strangers, and ben becomes one. */
async function partTheirWays(platform: Platform) {
  const { world } = await platform.start();
  const [, ben] = world.people.values();
  const state = [...world.leagues.values()].find(({ league }) => league.name === OWN_LEAGUE)!;
  removeMember(world, state, ben.user_id);
}

async function openRequest(page: Page) {
  await button(page, /^Notifications/).click();
  await button(page, `Accept ${OWN_LEAGUE}`).first().click();
}

test('a stranger asks to join, and is in as soon as the commissioner says yes', async ({
  page: ada,
  openAs,
  platform,
}) => {
  await partTheirWays(platform);
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await press(ben, 'Create a league');
  await button(ben, /football/i)
    .first()
    .click();
  await press(ben, 'FIND A LEAGUE TO JOIN', `REQUEST ${OWN_LEAGUE}`, 'Confirm');
  await expect(button(ben, `CANCEL ${OWN_LEAGUE}`)).toBeVisible();

  await openRequest(ada);
  await press(ada, 'ACCEPT ben', 'Confirm');
  // A push says so, too.
  await expect(ada.getByText('ben has joined the league!').first()).toBeVisible();
  await expect(button(ben, `CANCEL ${OWN_LEAGUE}`)).toBeHidden();
});

test('a commissioner invites a stranger, who joins and then stops looking', async ({
  page: ada,
  openAs,
  platform,
}) => {
  await partTheirWays(platform);
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await openRequest(ada);
  await press(ada, 'INVITE ben', 'Confirm');
  await expect(button(ada, 'CANCEL ben')).toBeVisible();

  await openRequest(ben);
  await press(ben, 'JOIN', 'Confirm');
  const matching = ben.getByRole('switch', { name: /^Fantasy Football/ });
  await expect(matching).toBeChecked();
  await matching.click();
  await expect(matching).not.toBeChecked();
  await press(ben, 'GOT IT');
  await expect(ben.getByText('Team ben')).toBeVisible();
  await expect(button(ada, 'CANCEL ben')).toBeHidden();
});
