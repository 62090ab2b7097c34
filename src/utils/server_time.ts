import { Duration } from '@/utils/duration';

/** An answer's date has no fractions. */
const PRECISION = Duration.seconds(1);

/**
 * How far the device's clock is from the server's. Each answer gives bounds; together they soon
 * leave less than a request takes. A clock within the bounds is taken as right.
 */
export class ServerClock {
  private least = Number.NEGATIVE_INFINITY;
  private most = Number.POSITIVE_INFINITY;

  readonly now = (): number => {
    const now = Date.now();
    if (this.least <= 0 && this.most >= 0) return now;
    return now + Math.round((this.least + this.most) / 2);
  };

  /** `date` is the time that the server wrote on its answer. */
  note(date: string | undefined, sentAt: number): void {
    const time = Date.parse(date ?? '');
    if (Number.isNaN(time)) return;
    const least = time - Date.now();
    const most = time + PRECISION - sentAt;
    // One of the two clocks has been set.
    const isOutdated = least > this.most || most < this.least;
    this.least = isOutdated ? least : Math.max(least, this.least);
    this.most = isOutdated ? most : Math.min(most, this.most);
  }
}

export const serverClock = new ServerClock();

/** The time by which drafts and deadlines go, whatever the device's clock says. */
export const getServerTime = serverClock.now;
