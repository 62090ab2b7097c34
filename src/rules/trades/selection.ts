import { sumBy } from '@/utils/numbers';
import { getPickKey, parsePickTrade } from '../league';
import { type BudgetTransfer, formatBudgetTransfer, parseBudgetTransfer } from './budget_transfers';

type ByRoster = Readonly<Partial<Record<string, readonly string[]>>>;

const MAPS = {
  player: { add: 'addMap', drop: 'dropMap' },
  pick: { add: 'addPicksMap', drop: 'dropPicksMap' },
  faab: { add: 'addWaiverMap', drop: 'dropWaiverMap' },
} as const;

export type TradeItemKind = keyof typeof MAPS;
export type TradeSide = 'add' | 'drop';

const KINDS = Object.keys(MAPS) as TradeItemKind[];

/** A trade being put together. All that moves stands under its receiver and under its giver. */
export type TradeSelection = {
  readonly [Name in (typeof MAPS)[TradeItemKind][TradeSide]]?: ByRoster;
};

export interface TradeItem {
  kind: TradeItemKind;
  /** A player's id, or a pick or a transfer as the server writes it. */
  text: string;
  from: number;
  /** A player without a new team is dropped to make room. */
  to?: number;
}

const listRosters = (map: ByRoster = {}) =>
  Object.entries(map).flatMap(([id, texts = []]) =>
    texts.map((text) => [text, Number(id)] as const),
  );

/** Players, then picks, then budget. */
export const listTradeItems = (selection: TradeSelection): TradeItem[] =>
  KINDS.flatMap((kind) => {
    const receivers = new Map(listRosters(selection[MAPS[kind].add]));
    const givers = listRosters(selection[MAPS[kind].drop]);
    return givers.map(([text, from]) => ({ kind, text, from, to: receivers.get(text) }));
  });

export function toTradeSelection(items: readonly TradeItem[]): TradeSelection {
  const selection: Record<string, Record<string, string[]>> = {};
  const file = (map: string, rosterId: number, text: string) => {
    selection[map] = {
      ...selection[map],
      [rosterId]: [...(selection[map]?.[rosterId] ?? []), text],
    };
  };
  for (const { kind, text, from, to } of items) {
    if (to !== undefined) file(MAPS[kind].add, to, text);
    file(MAPS[kind].drop, from, text);
  }
  return selection;
}

/** What one roster receives, or sends. */
export const listSide = (items: readonly TradeItem[], rosterId: number, side: TradeSide) =>
  items.filter((item) => item[side === 'add' ? 'to' : 'from'] === rosterId);

export const takesPart = (items: readonly TradeItem[], rosterId: number) =>
  items.some(({ from, to }) => from === rosterId || to === rosterId);

/** A pick is the same whoever gets it; budget goes once from one roster to another. */
function identify({ kind, text, from, to }: TradeItem): string {
  const pick = kind === 'pick' && parsePickTrade(text);
  if (pick) return `${getPickKey(pick)} from ${from}`;
  return kind === 'faab' ? `$ ${from} to ${to}` : text;
}

export const findTradeItem = (items: readonly TradeItem[], item: TradeItem) =>
  items.find((other) => identify(other) === identify(item));

export const removeTradeItem = (items: readonly TradeItem[], item: TradeItem) =>
  items.filter((other) => identify(other) !== identify(item));

export const addTradeItem = (items: readonly TradeItem[], item: TradeItem) => [
  ...removeTradeItem(items, item),
  item,
];

/** A player or a pick on its way to a roster. A pick's text names its receiver too. */
export function addressTo(item: TradeItem, to: number): TradeItem {
  const fields = item.text.split(',').map((field, index) => (index === 3 ? to : field));
  return { ...item, to, text: fields.join(',') };
}

export const toFaabItem = (transfer: BudgetTransfer): TradeItem => ({
  kind: 'faab',
  text: formatBudgetTransfer(transfer),
  from: transfer.from,
  to: transfer.to,
});

/** To whom a roster sends budget in a trade, and how much in all. */
export function getFaabSent(items: readonly TradeItem[], rosterId: number) {
  const transfers = listSide(items, rosterId, 'drop').flatMap(
    ({ kind, text }) => (kind === 'faab' && parseBudgetTransfer(text)) || [],
  );
  return {
    receivers: transfers.map(({ to }) => to),
    total: sumBy(transfers, ({ amount }) => amount),
  };
}

type RosterByPlayer = Readonly<Record<string, number>>;

interface Goods {
  adds?: RosterByPlayer | null;
  drops?: RosterByPlayer | null;
  draft_picks?: readonly string[] | null;
  waiver_budget?: readonly string[] | null;
}

export function listOfferItems({ adds, drops, draft_picks, waiver_budget }: Goods): TradeItem[] {
  const read = (kind: TradeItemKind, text: string, move?: { from: number; to?: number }) =>
    move ? [{ kind, text, from: move.from, to: move.to }] : [];
  return [
    ...Object.entries(drops ?? {}).flatMap(([id, from]) =>
      read('player', id, { from, to: adds?.[id] }),
    ),
    ...(draft_picks ?? []).flatMap((text) => read('pick', text, parsePickTrade(text))),
    ...(waiver_budget ?? []).flatMap((text) => read('faab', text, parseBudgetTransfer(text))),
  ];
}

/** What an offer moves, to show it or to start another from it. */
export const getTradeSelection = (offer: Goods) => toTradeSelection(listOfferItems(offer));

/** What the server is told. A pick's and a transfer's text names both sides, so it goes once. */
export function toProposal(selection: TradeSelection) {
  const listTexts = (map?: ByRoster) => listRosters(map).map(([text]) => text);
  return {
    adds: Object.fromEntries(listRosters(selection.addMap)),
    drops: Object.fromEntries(listRosters(selection.dropMap)),
    draft_picks: listTexts(selection.addPicksMap),
    waiver_budget: listTexts(selection.addWaiverMap),
  };
}

export function isSameTrade(one: Goods, other: Goods): boolean {
  const describe = (goods: Goods) =>
    listOfferItems(goods)
      .map(({ text, from, to }) => `${text} ${from} ${to}`)
      .sort()
      .join();
  return describe(one) === describe(other);
}

/** A trade's rosters with the viewer's own in front, if it is among them. */
export const putFirst = (rosterIds: readonly number[], own: number | undefined) => [
  ...new Set([...rosterIds.filter((id) => id === own), ...rosterIds]),
];
