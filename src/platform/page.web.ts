export const getPageHost = (): string | undefined => globalThis.location?.host || undefined;

export const getPageProtocol = (): string | undefined => globalThis.location?.protocol;
