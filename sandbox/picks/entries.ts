import {
  findSelectionFault,
  getBettingAmountMaximum,
  getBettingAmountMinimum,
  getCancelContestEntryData,
  indexPromotions,
  isLineGroupDisabledInArea,
  type LineGroup,
  type LineOption,
  PARLAY_TYPES,
  type Parlay,
  priceEntry,
  type SelectionFault,
} from '@/rules/picks';
import { toCents } from '@/rules/wallet/money';
import { type Person, Refusal, refuseIf, type World } from '../domain';
import { findOwnLeague } from '../leagues/state';
import { payEntryFee, refundEntryFee } from '../wallet/entry_fees';
import { postCard, tellEntry } from './entry_news';
import { describeEntry, feeOf, findOwnEntry } from './entry_records';
import { findOfferedLine } from './market';
import { promotedPairs, promotionsOf } from './promoted_lines';
import { protect } from './protection';

interface Place {
  region: string;
  country: string;
}

export interface ParlayInput {
  amount: number;
  currency_type: string;
  line_ids: string[];
  location: Place;
  expected_payout: number;
  copy_parlay_id?: string | null;
  entry_name?: string | null;
  client_id: string;
  promo_id?: string | null;
}

const FAULTS: Record<SelectionFault, string> = {
  too_few: 'An entry needs at least two players.',
  too_many: 'An entry can have eight players at most.',
  same_player: 'Each player can be picked once.',
  one_team: 'Players must come from two or more teams.',
};

function findLine(world: World, lineId: string) {
  const better = promotedPairs(world).map((pair) => pair.better);
  const promoted = better.find(({ options }) => options.some(({ line_id }) => line_id === lineId));
  const option = promoted?.options.find(({ line_id }) => line_id === lineId);
  const line = promoted && option ? { group: promoted, option } : findOfferedLine(world, lineId);
  if (!line) throw new Refusal('A line is no longer available.', 'parlay_line_expired');
  if (line.group.status === 'suspended') {
    throw new Refusal('A line is suspended. Try again in a moment.', 'parlay_line_suspended');
  }
  return line;
}

function requirePlace(world: World, { region, country }: Place, groups: readonly LineGroup[]) {
  const regions = world.appInfo.dfs_regions as Record<string, string[]>;
  const isOpen = regions[country]?.includes(region);
  refuseIf(!isOpen && 'Picks are not offered where you are.', 'ineligible_location');
  const isBarred = groups.some((group) => isLineGroupDisabledInArea(group, { state: region }));
  refuseIf(isBarred && 'A line is not offered where you are.', 'ineligible_location');
}

interface EntryDetails extends Pick<Partial<ParlayInput>, 'client_id' | 'entry_name' | 'promo_id'> {
  amount: number;
  created: number;
}

/** An entry at the present price of its lines, before anybody has paid for it. */
export function buildEntry(
  world: World,
  { user_id }: Person,
  lines: readonly LineOption[],
  { amount, created, client_id, entry_name, promo_id }: EntryDetails,
): Parlay {
  const prices = lines.map(({ payout_multiplier }) => payout_multiplier);
  const { multiplier, payout } = priceEntry(prices, amount);
  return {
    parlay_id: world.idAt(created),
    client_id,
    user_id,
    league_id: null,
    status: 'pending',
    created,
    legs: lines.map((line) => ({ line_id: line.line_id, status: 'pending', line })),
    currency_amount: amount,
    currency_type: 'USD',
    multiplier: Math.round(10 * (multiplier - 1)) / 10,
    max_multiplier: multiplier,
    max_payout: payout,
    display_data: { type: PARLAY_TYPES.ALL_IN, entry_name, promo_id },
  };
}

/** Under one `client_id` there is one entry: whoever has lost the answer may ask again. */
export function placeEntry(world: World, person: Person, input: ParlayInput): Parlay {
  const known = [...world.parlays.values()].find(
    (parlay) => parlay.user_id === person.user_id && parlay.client_id === input.client_id,
  );
  if (known) return known;

  const lines = input.line_ids.map((lineId) => findLine(world, lineId));
  const groups = lines.map(({ group }) => group);
  const options = lines.map(({ option }) => option);
  const fault = findSelectionFault(options);
  refuseIf(fault && FAULTS[fault], 'parlay_invalid');
  requirePlace(world, input.location, groups);

  const { amount } = input;
  const tier = world.accounts.get(person.user_id)?.metadata?.betting_tier;
  const least = getBettingAmountMinimum(tier ? String(tier) : undefined);
  const most = getBettingAmountMaximum(
    PARLAY_TYPES.ALL_IN,
    groups,
    indexPromotions(promotionsOf(world)),
  );
  refuseIf(!(amount >= least) && `Minimum entry amount: $${least}`, 'invalid_amount');
  refuseIf(amount > most && `Maximum entry amount: $${most}`, 'invalid_amount');
  const parlay = buildEntry(world, person, options, { ...input, created: world.now() });
  const hasFallen = (parlay.max_payout ?? 0) < input.expected_payout;
  refuseIf(hasFallen && 'The payout has changed.', 'parlay_price_changed');

  const details = input.promo_id ? protect(world, person, input.promo_id, amount) : undefined;
  payEntryFee(world, person, { ...feeOf(parlay.parlay_id), details }, toCents(amount));
  world.parlays.set(parlay.parlay_id, parlay);
  noteCopy(world, person, input.copy_parlay_id);
  world.publish(`user:${person.user_id}`, 'parlay_created', describeEntry(world, parlay));
  return parlay;
}

function noteCopy(world: World, person: Person, copiedId: string | null | undefined) {
  const copied = world.parlays.get(copiedId ?? '');
  if (!copied) return;
  const ids: string[] = JSON.parse(copied.display_data?.copying_users ?? '[]');
  copied.display_data = {
    ...copied.display_data,
    copying_users: JSON.stringify([...new Set([...ids, person.user_id])]),
    copies_count: (copied.display_data?.copies_count ?? 0) + 1,
  };
  tellEntry(world, copied);
}

export function cancelEntry(world: World, person: Person, parlayId: string): Parlay {
  const parlay = findOwnEntry(world, person, parlayId);
  if (parlay.status === 'canceled') return parlay;
  const { isAllowCancel } = getCancelContestEntryData(describeEntry(world, parlay), world.now());
  const isOpen = parlay.status === 'pending' && isAllowCancel;
  refuseIf(!isOpen && 'This entry can no longer be canceled.', 'parlay_not_cancelable');
  // Or money could be made withdrawable by entering and leaving.
  refundEntryFee(world, person.user_id, feeOf(parlayId), { asCredit: true });
  parlay.status = 'canceled';
  parlay.display_data = { ...parlay.display_data, user_canceled: 'true' };
  tellEntry(world, parlay);
  return parlay;
}

export function shareEntry(world: World, person: Person, parlayId: string, leagueId: string) {
  const parlay = findOwnEntry(world, person, parlayId);
  findOwnLeague(world, leagueId, person);
  const isNew = parlay.league_id !== leagueId;
  parlay.league_id = leagueId;
  world.publish(`league:${leagueId}`, 'parlay_created', describeEntry(world, parlay));
  if (isNew) postCard(world, parlay);
  return parlay;
}
