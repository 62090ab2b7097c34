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
 * always the newest, so that quick presses don't undo each other; and none before the first load,
 * or a failed one would cost the list that the server holds.
 */
export class DraftQueue {
  ids: Ids = [];
  private readonly listeners = new Set<() => void>();
  private hasLoaded = false;
  private loading?: Promise<boolean>;
  private saving?: Promise<boolean>;
  /** Changes made before the list had come. */
  private early: ((ids: Ids) => Ids)[] = [];
  /** Own lists whose live event is still to come. */
  private sent: Ids[] = [];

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

  readonly load = (): Promise<boolean> => {
    this.loading ??= this.server.load().then((ids) => {
      this.loading = undefined;
      if (!ids) return false;
      this.show(this.early.reduce((list, change) => change(list), ids));
      this.early = [];
      this.hasLoaded = true;
      return true;
    });
    return this.loading;
  };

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
    if (!this.hasLoaded) this.early.push(apply);
    this.show(apply(this.ids));
    if (!this.hasLoaded && !(await this.load())) {
      this.early = [];
      this.show([]);
      return false;
    }
    this.saving ??= this.saveNewest();
    return this.saving;
  }

  private async saveNewest(): Promise<boolean> {
    let saved: Ids | undefined;
    do {
      saved = this.ids;
      this.sent.push(saved);
      if (!(await this.server.save(saved))) {
        this.sent = [];
        this.saving = undefined;
        await this.load();
        return false;
      }
    } while (!isSame(saved, this.ids));
    this.saving = undefined;
    return true;
  }

  /** Hears of a list that was stored, by this device or another. */
  take(ids: Ids): void {
    const own = this.sent.findIndex((list) => isSame(list, ids));
    if (own >= 0) this.sent.splice(0, own + 1);
    else if (!this.saving) this.show(ids);
  }
}
