/**
 * Tells a view's own smooth scroll from its user's, however long it takes on a busy device: the own one
 * only comes nearer to its end.
 */
export class OwnScroll {
  private end?: number;
  private distance = 0;

  begin(end: number): void {
    this.end = end;
    this.distance = Number.POSITIVE_INFINITY;
  }

  /** To be asked at each of the view's scroll events. */
  reaches(offset: number): boolean {
    if (this.end === undefined) return false;
    const distance = Math.abs(offset - this.end);
    // Browsers round what they scroll by.
    if (distance > this.distance + 1) this.end = undefined;
    this.distance = Math.min(this.distance, distance);
    return this.end !== undefined;
  }
}
