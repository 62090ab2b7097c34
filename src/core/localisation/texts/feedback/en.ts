export const feedback = {
  loading: 'Loading',
  failedTitle: 'That didn’t load',
  failedMessage: 'Check your connection and try again.',
  tryAgain: 'Try again',
  showPassword: 'Show password',
  hidePassword: 'Hide password',
};
