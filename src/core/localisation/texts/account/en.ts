export const introScreen = {
  sessionEnded: 'Your session has ended. Please log in again.',
  slideOne: {
    header: 'Welcome to Tavolen',
  },
  slideTwo: {
    body: 'Draft a team, set your lineup and take on your friends every week.',
  },
  slideFour: {
    body: 'Talk trades, share the big plays and rub in every win.',
  },
  loginButton: 'Log in',
  signupButton: 'Get started',
  lol: {
    createLeague: 'Create a league',
    findLeague: 'Find a league',
    howTo: {
      button: 'How to play',
    },
    video: 'Watch the video',
  },
};

export const createAccount = {
  header: 'Pick a username',
  description: 'This is how your friends will find you. You can change it later.',
  username: 'Username',
  alreadyTaken: 'That username is taken.',
  cantVerify: 'We couldn’t verify that you’re human. Please try again.',
  invalid: 'We couldn’t create your account. Please try again.',
  validate: {
    alphanumeric: 'Use only letters and numbers',
    badLength: 'Use 3 to 20 characters',
    badUsername: 'Enter a username',
  },
};

export const validate = {
  mobileHeader: 'Enter your phone number',
  numbers: 'Use only digits',
  badMobile: 'We couldn’t send a code to that number',
  emailHeader: 'Enter your email',
  badEmail: 'That doesn’t look like an email address',
  userExists: 'There is already an account with that email',
};

export const verifyCodeScreen = {
  description: 'Enter the code we sent to {target}',
  field: 'Verification code',
  invalid: 'That code is not right. Please try again.',
  missing: 'Didn’t get a code?',
  resending: 'Sending',
  resendWait: 'You can ask for a new code in {timeout}s',
};

export const forgotScreen = {
  header: 'Reset your password',
  description: 'We’ll send you a code so you can choose a new one.',
  field: 'Email or phone number',
  button: 'Send code',
  validate: 'Enter your email or phone number',
};

export const newPasswordScreen = {
  header: 'New password',
  validate: {
    password: 'Enter a password',
    cantVerify: 'That code is not right. Please try again.',
    errorMessage: 'We couldn’t change your password. Please try again.',
  },
};

export const pushNotification = {
  enableTitle: 'Don’t miss a thing',
  enableDescription: 'Hear about trade offers, injuries and your turn in the draft as they happen.',
  enableAction: 'Turn on notifications',
};
