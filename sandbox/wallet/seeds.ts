import { accountOf } from '../accounts/people';
import { DAY, HOUR } from '../clock';
import type { World } from '../domain';
import { describeIdentity } from './identity';
import { type Booking, book } from './ledger';
import { findNewMethod, saveMethod } from './payment_methods';
import { playReferrals } from './played_referrals';
import { announceDepositMatch } from './promo_codes';

const CHECKING = { label: '****6789', name: 'Maple Street Bank', provider: 'mazooma', type: 'PC' };
const CARD = { label: '****4021', name: 'Everyday Card', provider: 'nuvei', type: 'credit' };

/** Days ago → what happened. In all: $287.50 to withdraw, $25 to play with, and $100 to clear. */
const HISTORY: [days: number, booking: Omit<Booking, 'id'>][] = [
  [45, { action: 'deposit', type: 'nuvei', cents: 30_000, details: { payment_method: CARD } }],
  [45, { action: 'promo', type: 'deposit_match', cents: 5000, bonusCents: 5000 }],
  [40, { action: 'create', type: 'parlay', cents: -2000, bonusCents: -2000 }],
  [39, { action: 'won', type: 'parlay', cents: 6000 }],
  [33, { action: 'create', type: 'daily_draft_$5_8', cents: -500, bonusCents: -500 }],
  [32, { action: 'won', type: 'daily_draft_$5_8', cents: 2750, details: { standing: 2 } }],
  [1, { action: 'withdrawal', type: 'nuvei', cents: -10_000, details: { payment_method: CARD } }],
  [2, { action: 'deposit', type: 'mazooma', cents: 10_000, details: { payment_method: CHECKING } }],
];

/** How long money takes that goes out, or comes from a bank. */
const getDuration = ({ action, type }: Omit<Booking, 'id'>) =>
  action === 'withdrawal' ? 2 * DAY : type === 'mazooma' ? 5 * DAY : 0;

/** ada has played for a while, ben is known and has no money yet, and all others are new to it. */
export function seedWallets(world: World) {
  announceDepositMatch(world);
  const [ada, ben] = world.people.values();
  for (const person of [ada, ben]) {
    world.identities.set(person.user_id, describeIdentity(person));
  }
  for (const method of [CHECKING, CARD, findNewMethod('credit')]) {
    saveMethod(world, ada.user_id, method);
  }
  accountOf(world, ada).metadata.dps = true;
  for (const [index, [days, booking]] of HISTORY.entries()) {
    // Of two entries of one day, the first is the older one.
    const created = world.setup.now - days * DAY - HOUR + index;
    const pendingUntil = created + getDuration(booking);
    book(world, ada.user_id, { ...booking, id: world.nextId(), created, pendingUntil });
  }
  // Tests count her money.
  if (world.setup.marketPace) playReferrals(world, ada, 6);
}
