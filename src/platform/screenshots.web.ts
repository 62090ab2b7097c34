/** Browsers never tell a page of a screenshot. */
export const subscribeToScreenshots = (_listener: () => void) => () => {};
