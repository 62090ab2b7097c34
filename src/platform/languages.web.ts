export const getPreferredLanguages = (): string[] => [...navigator.languages];

/** A page runs from left to right unless it says otherwise. */
export const forbidRightToLeft = (): void => {};
