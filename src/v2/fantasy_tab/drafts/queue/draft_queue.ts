export type QueueChange = 'add' | 'remove' | 'moveUp' | 'moveDown';

type Ids = readonly string[];

/** Both resolve to the list that the server holds, or to nothing when they have failed. */
interface QueueServer {
  load(): Promise<Ids | undefined>;
  save(ids: Ids): Promise<Ids | undefined>;
}

const isSame = (one: Ids, other: Ids) =>
  one.length === other.length && one.every((id, index) => id === other[index]);

const CHANGES: Record<QueueChange, (ids: Ids, id: string) => Ids> = {
  add: (ids, id) => (ids.includes(id) ? ids : [...ids, id]),
  remove: (ids, id) => ids.filter((other) => other !== id),
  moveUp: (ids, id) => swap(ids, ids.indexOf(id) - 1),
  moveDown: (ids, id) => swap(ids, ids.indexOf(id)),
};

function swap(ids: Ids, first: number): Ids {
  if (first < 0 || first + 1 >= ids.length) return ids;
  return [...ids.slice(0, first), ids[first + 1], ids[first], ...ids.slice(first + 2)];
}

/**
 * The players whom somebody wants, in order. Each change shows at once. One list at a time is sent,
 * always the newest, so that quick presses don't undo each other; and none while the list that the
 * server holds is unknown, or a failed load would cost it.
 */
export class DraftQueue {
  ids: Ids = [];
  private readonly listeners = new Set<() => void>();
  /** The list as the server last had it: what a change that can't be saved goes back to. */
  private stored: Ids = [];
  private isKnown = false;
  private loading?: Promise<boolean>;
  private saving?: Promise<boolean>;
  /** Changes made while the stored list isn't known. */
  private early: ((ids: Ids) => Ids)[] = [];
  /** Own lists whose live event is still to come. */
  private sent: Ids[] = [];
  private newest?: { ids: Ids; isSaved: Promise<boolean> };

  constructor(private readonly server: QueueServer) {}

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  readonly getIds = () => this.ids;

  private show(ids: Ids): void {
    if (isSame(ids, this.ids)) return;
    this.ids = ids;
    for (const listener of this.listeners) listener();
  }

  /** Also for whoever may have missed a change that another device made. */
  readonly load = (): Promise<boolean> => {
    this.loading ??= this.loadStored().finally(() => {
      this.loading = undefined;
    });
    return this.loading;
  };

  private async loadStored(): Promise<boolean> {
    while (this.saving) await this.saving;
    this.isKnown = false;
    const ids = await this.server.load();
    const changes = ids ? this.early : [];
    this.sent = [];
    this.early = [];
    if (ids) {
      this.stored = ids;
      this.isKnown = true;
    }
    this.show(changes.reduce((list, change) => change(list), this.stored));
    return this.isKnown;
  }

  /** Resolves to whether the server has it. `isGone` names the players whom a move passes over. */
  async change(
    kind: QueueChange,
    playerId: string,
    isGone: (id: string) => boolean = () => false,
  ): Promise<boolean> {
    const apply = (ids: Ids) => {
      const isMove = kind === 'moveUp' || kind === 'moveDown';
      return CHANGES[kind](isMove ? ids.filter((id) => !isGone(id)) : ids, playerId);
    };
    if (!this.isKnown) this.early.push(apply);
    this.show(apply(this.ids));
    if (!this.isKnown && !(await this.load())) return false;
    this.saving ??= this.saveNewest().finally(() => {
      this.saving = undefined;
    });
    if (await this.saving) return true;
    // Only the answer may have been lost.
    const wanted = this.ids;
    return (await this.load()) && isSame(wanted, this.stored);
  }

  private async saveNewest(): Promise<boolean> {
    while (this.stored !== this.ids) {
      const { ids, stored } = this;
      this.isKnown = await this.send(ids);
      if (!this.isKnown) {
        this.sent = [];
        this.newest = undefined;
        return false;
      }
      // Another device's list may have taken its place.
      if (this.stored === stored) this.stored = ids;
    }
    return true;
  }

  private send(ids: Ids): Promise<boolean> {
    if (this.newest?.ids !== ids) {
      this.sent.push(ids);
      this.newest = { ids, isSaved: this.server.save(ids).then(Boolean) };
    }
    return this.newest.isSaved;
  }

  /** Whoever leaves can't wait for the answer to an earlier list. */
  readonly sendAtOnce = (): void => {
    if (this.saving && this.isKnown) this.send(this.ids);
  };

  /** Hears of a list that was stored, by this device or another. */
  take(ids: Ids): void {
    const own = this.sent.findIndex((list) => isSame(list, ids));
    // The events come in the order in which the lists were stored.
    const isNewerToCome = this.sent.length > 0 || (this.saving && this.newest?.ids !== this.ids);
    if (own >= 0) this.sent.splice(0, own + 1);
    else if (!isNewerToCome) {
      this.show(ids);
      this.stored = this.ids;
    }
  }
}
