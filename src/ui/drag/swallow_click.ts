/** Phones cancel a press by themselves once it has become a drag. */
export function swallowClick(): void {}
