/** Phones cancel a press by themselves once it has become a drag. */
export function swallowClick(): void {}

/** Nor does it press what a finger only passes. */
export function swallowStrayClicks(): void {}
