/** A phone's caret goes with its field. */
export function dropLostCaret(): void {}
