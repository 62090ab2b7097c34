// `e2e/fixtures.ts` writes this entry before the app starts.
const ENTRY = 'pretended';

/** Pretended answers outlast a reload of their page, in builds for the sandbox alone. */
export const readKeptAnswers = (): object =>
  process.env.EXPO_PUBLIC_ENVIRONMENT === 'localhost'
    ? JSON.parse(sessionStorage.getItem(ENTRY) ?? '{}')
    : {};

export const keepAnswers = (answers: object): void =>
  sessionStorage.setItem(ENTRY, JSON.stringify(answers));
