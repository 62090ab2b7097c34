/**
 * Holds the English wording of the login screen, with separate failure texts for an unknown name,
 * an unknown number, a refused login and a lost connection. Only the unknown number text suggests
 * creating an account; `validate` nests the prompts for fields left empty.
 */
export const loginScreen = {
  header: 'Log in to your account',
  emailHeader: 'Email or username',
  login: 'Log in',
  password: 'Password',
  emailTitle: 'Login with email or username',
  emailPlaceholder: 'enter email or username',
  unknownAccount: 'There is no account with that name. Check the spelling and try again.',
  unknownNumber: 'There is no account with that number. Check it, or create an account.',
  refused: 'We couldn’t log you in. Please try again.',
  offline: 'You’re offline. Check your connection and try again.',
  validate: {
    email: 'Enter your email or username',
    password: 'Enter your password',
  },
  phoneHeader: 'Phone number',
  forgot: 'Forgot your password?',
  signupButton: 'Create an account',
};
