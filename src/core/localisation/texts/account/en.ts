/**
 * Holds the English wording of the screens for signing up, logging in, resetting a password and
 * changing system settings. The objects are plain nested tables with strings at the ends, the
 * shape that `localize` walks by dotted path. Names are therefore part of the interface: renaming
 * or moving one changes its path, and the other languages need the same paths. Words in braces are
 * filled in at display time and must keep their names in translation.
 */
export const introScreen = {
  welcomeText: 'Play with friends and enjoy multiple sports on Tavolen!',
  fantasyTitle: 'Play fantasy sports',
  liveTitle: 'Live cast & stats',
  liveText: 'Get pumped up to experience the thrill of every live game like never before.',
  chatTitle: 'Chat with friends',
  picksTitle: 'Win up to 100x $$',
  picksText: 'Play VUZER and share contests and research with friends!',
  feedTitle: 'Real-time feed',
  feedText: 'Get the latest news and alerts and stay up to date with your favorite sports!',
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

/**
 * The wording repeats limits that are not enforced here: if the accepted length of a username
 * changes, `Use 3 to 20 characters` has to change with it. The texts for phone and email come in
 * pairs, so an edit to one usually concerns its twin.
 */
export const createAccount = {
  phoneTitle: 'Sign up with your mobile #',
  emailTitle: 'Sign up with your email',
  orEmail: 'Or sign up with email',
  orPhone: 'Or sign up with mobile #',
  enterPhone: 'enter mobile #',
  enterEmail: 'enter email',
  codeAgain: 'Enter the code again',
  alreadyMade: 'It looks like your account was created. Please log in.',
  passwordTitle: 'Create password',
  avatarTitle: 'Select your avatar',
  orAvatar: 'Or choose an avatar',
  codeText: 'We’ll send you a code to make sure it’s you.',
  email: 'Email',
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

/**
 * `numbers` complains about what was typed, whereas `badMobile` reports that no code could be sent
 * to the number.
 */
export const validate = {
  mobileHeader: 'Enter your phone number',
  numbers: 'Use only digits',
  badMobile: 'We couldn’t send a code to that number',
  emailHeader: 'Enter your email',
  badEmail: 'That doesn’t look like an email address',
  userExists: 'There is already an account with that email',
};

/**
 * `{target}` and `{timeout}` are replaced by the values passed under those names; a value that is
 * not passed leaves the braces visible. The `s` stands outside the braces, so `timeout` is a bare
 * number: 30 gives `You can ask for a new code in 30s`.
 */
export const verifyCodeScreen = {
  title: 'Verify it’s you',
  verify: 'VERIFY',
  resend: 'Resend the code',
  description: 'Enter the code we sent to {target}',
  field: 'Verification code',
  invalid: 'That code is not right. Please try again.',
  missing: 'Didn’t get a code?',
  resending: 'Sending',
  resendWait: 'You can ask for a new code in {timeout}s',
};

/**
 * One field takes either an email address or a phone number, so these texts have to fit both.
 */
export const forgotScreen = {
  header: 'Reset your password',
  description: 'We’ll send you a code so you can choose a new one.',
  field: 'Email or phone number',
  placeholder: 'enter email or mobile #',
  button: 'Send code',
  validate: 'Enter your email or phone number',
};

/**
 * The entries of `rules` read as one list: `minUniqueCharacters` ends in a colon and introduces
 * `letter`, `number` and `special`, of which two are asked for. Their bullets belong to the texts.
 * The 8 and the 2 are only wording here and must agree with the check that is applied.
 */
export const newPasswordScreen = {
  text: 'Create a strong password including all the following criteria below.',
  placeholder: 'enter your password',
  rules: {
    noEmail: 'must not contain your email',
    minLength: 'have at least 8 characters',
    minUniqueCharacters: 'have 2 of the following:',
    letter: '• 1 letter (case sensitive)',
    number: '• 1 number',
    special: '• 1 special character (i.e. ! @ # $ % ^ & *)',
    met: 'Met',
    notMet: 'Not met',
  },
  title: 'Create new password',
  done: 'Your password has been set!',
  backToLogin: 'BACK TO LOGIN',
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

/**
 * A setting's label shares its name with the explanation, which adds `Text`; the two that clear
 * something also have a `Done` message, as in `pictures`, `picturesText` and `picturesDone`.
 * `languageText` and `dataText` are in double quotes because they contain straight apostrophes.
 */
export const systemSettings = {
  title: 'System Settings',
  language: 'USE SYSTEM LANGUAGE',
  languageText:
    "If selected the app will use your device's region to determine language. Otherwise, the app will use English.",
  fontSize: 'USE SYSTEM FONT SIZE',
  fontSizeText:
    'Determines whether text displayed in the app will scale based on your device settings.',
  fontSizeSaved: 'Font updated. Restart app for best results.',
  draftStats: 'SHOW DAILY DRAFT STATS',
  draftStatsText:
    'If toggled on, we will show additional Daily Draft stats in your fantasy leagues.',
  pictures: 'CLEAR CACHED IMAGE DATA',
  picturesText:
    'Clears all old mascot image data from your device. The latest files will be downloaded in their place.',
  picturesDone: 'The image cache has been cleared.',
  data: 'INVALIDATE DATA CACHE',
  dataText: "Invalidates your app's data cache and allows updated data to take its place.",
  dataDone: 'The data cache has been invalidated.',
};
