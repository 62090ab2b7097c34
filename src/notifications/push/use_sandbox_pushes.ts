/** A phone gets its pushes from the push service. */
export function useSandboxPushes(): void {}
