import { isOfferExpired } from '@/rules/league';
import { refuseIf, type World } from '../../domain';
import { findLeague, findRoster } from '../../leagues/state';
import type { Transaction } from '../../leagues/types';
import { tradesIn } from '../records';
import { agree, awaitedIn, type Dealing, expire, reject, settle } from './course';
import { objectToAgreement } from './objections';

/** Plays the made-up managers who have yet to answer. ada and ben, the first people, answer for themselves. */
const asOthers = (answer: (dealing: Dealing, rosterId: number) => void) => (dealing: Dealing) => {
  const { world, state, trade } = dealing;
  const demoIds = [...world.people.keys()].slice(0, 2);
  for (const rosterId of awaitedIn(trade)) {
    const actorId = findRoster(state, rosterId).owner_id ?? '';
    if (!demoIds.includes(actorId)) answer({ ...dealing, actorId }, rosterId);
  }
};

function acceptIfSound(dealing: Dealing, rosterId: number): void {
  const { world, state, trade } = dealing;
  if (!objectToAgreement(world, state, trade, rosterId)) agree(dealing, rosterId);
}

/** Which trades a step concerns, and what it does to each. */
const STEPS: Record<string, [Transaction['status'], (dealing: Dealing) => void]> = {
  accept: ['proposed', asOthers(acceptIfSound)],
  decline: ['proposed', asOthers((dealing) => reject(dealing, 'declined'))],
  expire: ['proposed', expire],
  veto: ['pending', (dealing) => reject(dealing, 'vetoed')],
  complete: ['pending', settle],
};

/** Moves the open trades of one league, or of all, a step on. */
export const moveTrades = (
  world: World,
  { step = 'complete', league_id: leagueId }: { step?: string; league_id?: string },
) => {
  refuseIf(!Object.hasOwn(STEPS, step) && `The steps are ${Object.keys(STEPS).join(', ')}.`);
  const [status, take] = STEPS[step];
  for (const state of leagueId ? [findLeague(world, leagueId)] : world.leagues.values()) {
    for (const trade of tradesIn(state, status)) {
      if (!isOfferExpired(trade, world.now())) take({ world, state, trade });
    }
  }
};
