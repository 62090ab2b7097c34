class Way {
  private distance = Number.POSITIVE_INFINITY;

  constructor(private readonly end: number) {}

  get hasBegun(): boolean {
    return this.distance < Number.POSITIVE_INFINITY;
  }

  /** Whether no offset before this one was nearer to the end. */
  leadsTo(offset: number): boolean {
    const distance = Math.abs(offset - this.end);
    // Browsers round what they scroll by.
    if (distance > this.distance + 1) return false;
    this.distance = Math.min(this.distance, distance);
    return true;
  }
}

/**
 * Tells a view's own smooth scroll from its user's, however long it takes on a busy device: the own one
 * only comes nearer to its end.
 */
export class OwnScroll {
  private way?: Way;
  /** Browsers follow it for another moment before they turn round. */
  private lastWay?: Way;

  begin(end: number): void {
    if (this.way?.hasBegun) this.lastWay = this.way;
    this.way = new Way(end);
  }

  /** To be asked at each of the view's scroll events. */
  reaches(offset: number): boolean {
    if (this.lastWay?.leadsTo(offset)) return true;
    this.lastWay = undefined;
    if (!this.way?.leadsTo(offset)) this.way = undefined;
    return this.way !== undefined;
  }
}
