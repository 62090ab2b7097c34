import { ChunkedStorage } from '@/core/storage';

const WRITE_DELAY = 1000;

/** A record on the device that is written a while after the last of a burst of changes. */
export class StoredRecord<State extends object> {
  private timer?: ReturnType<typeof setTimeout>;
  private unwritten?: State;

  constructor(
    private readonly key: string,
    /** The fields that are kept; without it, all. */
    private readonly whitelist?: readonly (keyof State)[],
    /** `accountCache` for what belongs to the signed-in person. */
    private readonly storage: Pick<typeof ChunkedStorage, 'getItem' | 'setItem'> = ChunkedStorage,
  ) {}

  /** What was stored; nothing when that can't be read. */
  async read(): Promise<Partial<State>> {
    try {
      return JSON.parse((await this.storage.getItem(this.key)) ?? '{}') ?? {};
    } catch {
      return {};
    }
  }

  schedule(state: State): void {
    this.unwritten = state;
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.flush(), WRITE_DELAY);
  }

  flush(): void {
    clearTimeout(this.timer);
    if (!this.unwritten) return;
    const kept = Object.entries(this.unwritten).filter(
      ([name]) => this.whitelist?.includes(name as keyof State) ?? true,
    );
    this.unwritten = undefined;
    this.storage.setItem(this.key, JSON.stringify(Object.fromEntries(kept))).catch(() => {});
  }

  /** What waits to be written isn't wanted any more. */
  drop(): void {
    clearTimeout(this.timer);
    this.unwritten = undefined;
  }
}
