/** Begins every link that leads into the app. */
export const DEEP_LINK_SCHEME_PREFIX = 'vevoreruza://';
