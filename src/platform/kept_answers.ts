/** Nothing is pretended on a phone, and a test's answers end with it. */
export const readKeptAnswers = (): object => ({});

export const keepAnswers = (_answers: object): void => {};
