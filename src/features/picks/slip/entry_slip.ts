import type { BusEvent } from '@/core/message_bus';
import { accountCache } from '@/core/storage';
import type { ContestLocation, LineGroup } from '@/rules/picks';
import { StoredRecord } from '@/ui/hooks/stored_record';
import { type ById, withoutEntry } from '@/utils/records';

/** The entry that the user is building. The two maps always have the same keys. */
export interface EntrySlip {
  /** In dollars, as it was typed. */
  wagerAmount: string;
  /** The latest first. */
  recentWagerAmounts: readonly number[];
  promoId: string | null;
  /** Key of a line group → the `line_id` of its chosen side. */
  lineIdsMap: ById<string>;
  /** The same keys → the groups as they were when the user picked them. */
  lineGroupsMap: ById<LineGroup>;
  warningMessage: string | null;
  /** The entry that this one was copied from. */
  copyParlayId: string | null;
  /** The squad with which the next entry is shared. */
  lastSharedLeagueId: string | null;
  contestAnalytics: ContestLocation | null;
  customEntryName: string | null;
}

export interface Slip extends EntrySlip {
  /** Two lines of a player count once. */
  numPlayers: number;
  setSlipState: (changes: Partial<EntrySlip>) => void;
  addRecentWagerAmount: (amount: number) => void;
  /** Empties it. The amounts and the squad stay. */
  resetStateContext: () => void;
}

const STORAGE_KEY = 'solo-over-under-context-v1';
const KEPT = ['wagerAmount', 'recentWagerAmounts', 'lastSharedLeagueId'] as const;
const MOST_RECENT_AMOUNTS = 5;

const NO_ENTRY = {
  promoId: null,
  lineIdsMap: {},
  lineGroupsMap: {},
  warningMessage: null,
  copyParlayId: null,
  contestAnalytics: null,
  customEntryName: null,
} satisfies Partial<EntrySlip>;

const INITIAL: EntrySlip = {
  ...NO_ENTRY,
  wagerAmount: '1',
  recentWagerAmounts: [],
  lastSharedLeagueId: null,
};

const countPlayers = ({ lineGroupsMap }: EntrySlip) =>
  new Set(
    Object.values(lineGroupsMap).map(
      ({ sport, subject_id, options }) => `${sport} ${subject_id || options[0]?.subject_id}`,
    ),
  ).size;

const countLines = ({ lineGroupsMap }: EntrySlip) => Object.keys(lineGroupsMap).length;

/** A copy's id, a warning and a name tell of the lines that they came with. */
function forgetOrigin(before: EntrySlip, after: EntrySlip): EntrySlip {
  if (countLines(before) === countLines(after)) return after;
  return {
    ...after,
    ...((before.copyParlayId || before.warningMessage) && {
      copyParlayId: null,
      warningMessage: null,
    }),
    ...(before.customEntryName && { customEntryName: null }),
  };
}

type SlipLines = Pick<EntrySlip, 'lineGroupsMap' | 'lineIdsMap'>;

/** What the slip holds besides the lines under these keys. */
export const withoutLines = (
  { lineGroupsMap, lineIdsMap }: SlipLines,
  keys: readonly string[],
): SlipLines => ({
  lineGroupsMap: keys.reduce((map, key) => withoutEntry(map, key), lineGroupsMap),
  lineIdsMap: keys.reduce((map, key) => withoutEntry(map, key), lineIdsMap),
});

/** How far the slip has come on its way to the platform. */
export interface Attempt {
  /** Stays until the slip is emptied. */
  slipId: string;
  /** Under one id, one entry is placed at most: another content gets another one. */
  clientId: string;
  /**
   * `checking`: no answer has come, and the entry is looked for among the user's own. `placed`: it is
   * paid, and the slip about to be emptied.
   */
  phase: 'idle' | 'placing' | 'checking' | 'placed';
  /** It may have been placed: the last answer was lost, and the look-up as well. */
  isUnanswered?: boolean;
  /** What stopped it. */
  error?: string;
  isWithoutPermission?: boolean;
}

const createId = () => `${Date.now()}-${Math.random().toString(36).slice(2)}`;

const createAttempt = (): Attempt => ({ slipId: createId(), clientId: createId(), phase: 'idle' });

/** Something that the picks' container has yet to hear. */
export type PicksEvent = BusEvent<'solo_over_under_container'>;

class EntrySlipStore {
  /** A new one begins when the slip is emptied. */
  attempt = createAttempt();
  /** There as long as no container is. */
  waiting: PicksEvent[] | undefined = [];

  private readonly listeners = new Set<() => void>();
  private record?: StoredRecord<EntrySlip>;
  private isRestored = false;

  private readonly operations = {
    setSlipState: (changes: Partial<EntrySlip>) => {
      if (changes.lineIdsMap || changes.wagerAmount) {
        const { isUnanswered, error } = this.attempt;
        // What was wrong with the last try may not be wrong with the next; a lost answer stays lost.
        const lasting = isUnanswered ? error : undefined;
        this.attempt = { ...this.attempt, clientId: createId(), error: lasting };
      }
      this.show(forgetOrigin(this.slip, { ...this.slip, ...changes }));
      if (this.isRestored) this.record?.schedule(this.slip);
    },
    addRecentWagerAmount: (amount: number) => {
      const amounts = [Math.round(amount), ...this.slip.recentWagerAmounts];
      const recentWagerAmounts = [...new Set(amounts)].slice(0, MOST_RECENT_AMOUNTS);
      this.operations.setSlipState({ recentWagerAmounts });
    },
    resetStateContext: () => {
      this.attempt = createAttempt();
      this.operations.setSlipState(NO_ENTRY);
    },
  };

  private slip: Slip = { ...INITIAL, numPlayers: 0, ...this.operations };

  readonly read = () => this.slip;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  /** Nothing when the slip has been emptied since the attempt set out. */
  changeAttempt(slipId: string, changes: Partial<Attempt>): void {
    if (this.attempt.slipId !== slipId) return;
    this.attempt = { ...this.attempt, ...changes };
    this.tell();
  }

  /** An empty slip for whoever is signed in now, with the amounts that he has left on the device. */
  begin(isStored = true): () => void {
    const record = new StoredRecord<EntrySlip>(STORAGE_KEY, KEPT, accountCache);
    this.attempt = createAttempt();
    this.waiting &&= [];
    this.isRestored = false;
    this.record = isStored ? record : undefined;
    this.show(INITIAL);
    if (isStored) this.restore(record);
    return () => {
      record.drop();
      if (this.record === record) this.record = undefined;
    };
  }

  private async restore(record: StoredRecord<EntrySlip>): Promise<void> {
    const stored = await record.read();
    if (this.record !== record) return;
    const kept = KEPT.filter((field) => stored[field] !== undefined);
    this.isRestored = true;
    if (kept.length === 0) return;
    this.show({ ...this.slip, ...Object.fromEntries(kept.map((field) => [field, stored[field]])) });
  }

  private show(slip: EntrySlip): void {
    this.slip = { ...slip, numPlayers: countPlayers(slip), ...this.operations };
    this.tell();
  }

  private tell(): void {
    for (const listener of [...this.listeners]) listener();
  }
}

/** The one slip of the app. Views read it through `useSlip`. */
export const entrySlip = new EntrySlipStore();
