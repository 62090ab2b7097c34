/** The place for a breakpoint. It records nothing: pushes hold what people write to each other. */
export function logNotif(_label: string, ..._values: unknown[]): void {}
