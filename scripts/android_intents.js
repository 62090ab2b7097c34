// A step of app.config.ts. Android brings a window back with the intent that first opened it, and the
// toolkit drops one that comes while it loads: a pressed link would be lost, or an old one followed again.
const { addToWindow } = require('./android_code');

const ADDITIONS = [
  {
    tag: 'followed-intent',
    anchor: /super\.onCreate\(/,
    offset: 0,
    newSrc: `    // Restored, or opened from the list of recent apps: its link or push has been followed before.
    val isFromHistory =
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }`,
  },
  {
    tag: 'new-intent',
    newSrc: `  override fun onNewIntent(intent: android.content.Intent) {
    // Whoever asks later what opened the app hears of this one.
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
];

module.exports = (config) => addToWindow(config, ADDITIONS);
