/**
 * Supplies the English loading, failure and password-toggle texts, where answerLost and
 * answerLostReloaded report an unknown outcome rather than a failure, so neither may claim that
 * the change was or wasn't saved.
 */
export const feedback = {
  loading: 'Loading',
  failedTitle: 'That didn’t load',
  failedMessage: 'Check your connection and try again.',
  tryAgain: 'Try again',
  unexplained: 'Sorry, something went wrong.',
  answerLost: 'No answer came from the server, so we can’t tell yet whether this was saved.',
  answerLostReloaded:
    'No answer came from the server, so we’ve reloaded what it has saved. If your change is missing, it may still go through.',
  longWait: 'This is taking longer than usual. It goes on, even if you leave this page.',
  otherTab: 'Another tab is at the same step. Finish there first.',
  showPassword: 'Show password',
  hidePassword: 'Hide password',
};
