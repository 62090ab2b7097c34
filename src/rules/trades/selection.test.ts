import { generateMap } from '@/utils/lists';
import {
  addressTo,
  addTradeItem,
  createTradeDmAttachment,
  EXPIRY_CHOICES,
  getExpiresAt,
  getFaabSent,
  getTradeSelection,
  listOfferItems,
  listTradeItems,
  removeTradeItem,
  type TradeItem,
  toFaabItem,
  toProposal,
} from '.';

const offer = {
  adds: { P: 2 },
  // Q is dropped to make room.
  drops: { P: 1, Q: 2 },
  draft_picks: ['3,2025,2,2,1'],
  waiver_budget: ['2,1,20'],
};

it('lists what an offer moves under both sides, and makes the same offer of it again', () => {
  const selection = getTradeSelection(offer);
  expect(selection).toEqual({
    addMap: { 2: ['P'] },
    dropMap: { 1: ['P'], 2: ['Q'] },
    addPicksMap: { 2: ['3,2025,2,2,1'] },
    dropPicksMap: { 1: ['3,2025,2,2,1'] },
    addWaiverMap: { 1: ['2,1,20'] },
    dropWaiverMap: { 2: ['2,1,20'] },
  });
  expect(listTradeItems(selection)).toEqual(listOfferItems(offer));
  expect(toProposal(selection)).toEqual(offer);
});

it('knows a pick whoever receives it', () => {
  const pick: TradeItem = { kind: 'pick', text: '3,2025,2,forRosterId,1', from: 1 };
  const items = [2, 4].map((to) => addressTo(pick, to)).reduce(addTradeItem, []);
  expect(items).toEqual([{ ...pick, text: '3,2025,2,4,1', to: 4 }]);
  expect(removeTradeItem(items, { ...pick, text: '1,2025,2,forRosterId,1' })).toEqual(items);
  expect(removeTradeItem(items, pick)).toEqual([]);
});

it('keeps one transfer from a team to another, and adds up what a team sends', () => {
  const transfers = [
    { from: 1, to: 2, amount: 10 },
    { from: 1, to: 3, amount: 10 },
    { from: 2, to: 1, amount: 7 },
    { from: 1, to: 2, amount: 15 },
  ];
  const items = transfers.map(toFaabItem).reduce(addTradeItem, []);
  expect(getFaabSent(items, 1)).toEqual({ receivers: [3, 2], total: 25 });
});

it.each([
  ['', undefined],
  ['1hour', new Date(2026, 0, 5, 11, 0, 30)],
  ['today', new Date(2026, 0, 5, 23, 59, 59)],
  ['2weeks', new Date(2026, 0, 19, 10, 0, 30)],
])('reckons the expiry "%s" in whole seconds', (value, end) => {
  const choice = EXPIRY_CHOICES.find((one) => one.value === value)!;
  const now = new Date(2026, 0, 5, 10, 0, 30, 700).getTime();
  expect(getExpiresAt(choice, now)).toBe(end && end.getTime() / 1000);
});

it('announces what teams give only when there are more than two', () => {
  const announce = (rosterIds: number[]) => {
    const { data } = createTradeDmAttachment({
      leagueId: '7',
      transactionId: '8',
      rosterIds,
      items: listOfferItems(offer),
      rosters: generateMap(
        ['a', 'b', 'c'].map((owner_id, index) => ({ roster_id: index + 1, owner_id })),
        'roster_id',
      ),
      members: {},
      playersMap: { P: { player_id: 'P' } },
    });
    return JSON.parse(data.transactions_by_roster);
  };
  const owners = { owner_id: 'b', previous_owner_id: 'a', original_owner_id: 'c' };
  const picks = [{ roster_id: '3', season: '2025', round: '2', ...owners }];
  expect(announce([1, 2])).toMatchObject({
    1: { adds: [], drops: [], dropped_picks: [], added_budget: [{ amount: '20' }] },
    2: { adds: [{ player_id: 'P' }], added_picks: picks, dropped_budget: [] },
  });
  expect(announce([1, 2, 3])).toMatchObject({
    1: { drops: [{ player_id: 'P' }], dropped_picks: picks },
    2: { dropped_budget: [{ amount: '20' }] },
  });
});
