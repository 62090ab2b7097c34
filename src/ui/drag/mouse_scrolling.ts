/** A finger drags whatever scrolls by itself. */
export function letMouseScrollSideways(): void {}
