export const getUserAgent = (): string => navigator.userAgent;
