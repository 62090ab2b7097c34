/** The host, with its port, of the page that the app runs in. Phones have none. */
export const getPageHost = (): string | undefined => undefined;

/** The protocol of that page, such as "https:". */
export const getPageProtocol = (): string | undefined => undefined;

/** The operating system under the browser; the empty text without a browser. */
export const getOSWeb = (): string | undefined => '';
