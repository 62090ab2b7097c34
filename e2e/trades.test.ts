/*
 * Plays a trade between two people from the first offer to the changed rosters: ada offers, ben
 * counters, ada accepts, and the review runs out. The players are picked from the benches in the
 * sandbox's world, so the test names none itself. Each step waits for something on the screen of
 * the person who acts next, which keeps the two browsers in order.
 */
import type { Page } from '@playwright/test';
import { teamOf } from '../sandbox/fixtures/world';
import { benchOf } from '../sandbox/leagues/seeds/transactions';
import { playerName } from '../sandbox/leagues/state';
import { ADA, BEN, button, expect, LEAGUE, leagueCard, signIn, tab, test } from './fixtures';

const choose = (page: Page, name: RegExp) => page.getByRole('checkbox', { name }).first().click();

async function confirm(page: Page, name: string) {
  await button(page, name).click();
  await button(page, 'Confirm').click();
}

async function send(page: Page, title: string) {
  await button(page, /^YOU GET/).click();
  await confirm(page, title);
  await expect(page.getByText('Trade proposal has been sent. Good luck!')).toBeVisible();
}

/** From the open chat, which leaves only the top of the league uncovered. */
async function showTeam(page: Page) {
  // Clicked near its upper left corner, because the chat covers the middle of this button and
  // would take the click.
  await button(page, 'Close chat').click({ position: { x: 100, y: 20 } });
  await tab(page, 'TEAM').click();
}

/**
 * Takes the pattern's text to put it behind Move, so that one expression finds a player both in
 * the trade and in the lineup.
 */
const onTeam = (page: Page, { source }: RegExp) => button(page, new RegExp(`^Move ${source}`));

test('an offer is countered, accepted and reviewed, and both teams change', async ({
  page: ada,
  openAs,
  platform,
}) => {
  const { world } = await platform.start();
  const state = [...world.leagues.values()].find(({ league }) => league.name === LEAGUE)!;
  // From ada's bench the second player is given; from ben's the second is wanted and the third
  // takes his place in the counter-offer. A first name is cut to its initial and anything after
  // it: Wendell Whitlock becomes W\S* Whitlock, which also finds W. Whitlock.
  const [[, given], [, wanted, instead]] = [...world.people.values()]
    .slice(0, 2)
    .map((person) =>
      benchOf(teamOf(state, person)).map(
        (id) => new RegExp(playerName(world, id).replace(/^(.)\S*/, '$1\\S*')),
      ),
    );
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await button(ben, 'Profile').click();
  await button(ben, /lemon tart/).click();

  await leagueCard(ada).click();
  await tab(ada, 'LEAGUE').click();
  await button(ada, /Second Helpings/)
    .filter({ hasNotText: 'Gravy Train' })
    .first()
    .click();
  await button(ada, 'Trade').click();
  await choose(ada, given);
  await choose(ada, wanted);
  await send(ada, 'SEND TRADE PROPOSAL');

  await button(ben, 'VIEW TRADE').click();
  await button(ben, 'COUNTER').click();
  // The counter starts from ada's offer, where this player is already checked, so the press takes
  // him out. The next one puts the other in.
  await choose(ben, wanted);
  await choose(ben, instead);
  await send(ben, 'SEND COUNTER TRADE');

  await button(ada, /^Notification tray/).click();
  await ada
    .getByRole('group')
    .getByRole('button', { name: 'ben sent you a counter-offer.' })
    .click();
  await confirm(ada, 'ACCEPT');
  await expect(ada.getByText('You have accepted the trade proposal.')).toBeVisible();

  // The league's chat tells ben of the review, and the clock ends it.
  await showTeam(ada);
  await button(ben, 'Back').last().click();
  const vote = ben.getByText('0 of 4 votes needed to veto');
  await expect(vote).toBeVisible();
  await expect(onTeam(ada, given)).toBeVisible();
  // Moves the sandbox's clock on by a day, which ends the review without waiting. The players must
  // not change teams before that, as the line above has checked.
  await platform.control('clock', { days: 1 });
  await expect(ben.getByText('REVIEW HAS ENDED').first()).toBeVisible();

  await showTeam(ben);
  // Ada gets the player of the counter-offer and not the one she first asked for. Each team is
  // checked for both, since a player who came without the other leaving would be half a trade.
  for (const [page, come, gone] of [
    [ada, instead, given],
    [ben, given, instead],
  ] as const) {
    await expect(onTeam(page, come)).toBeVisible();
    await expect(onTeam(page, gone)).toBeHidden();
  }
});
