/** Begins every link that leads into the app. */
export const DEEP_LINK_SCHEME_PREFIX = 'vevoreruza://';

/** Begins the links to their picks that people copy for each other. They lead to the same places. */
export const COPIED_LINK_PREFIX = 'tavolen://';
