// A step of app.config.ts. Android brings a window back with the intent that first opened it, and the
// toolkit drops one that comes while it loads: a pressed link would be lost, or an old one followed again.
const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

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
    anchor: /class MainActivity\b/,
    offset: 1,
    newSrc: `  override fun onNewIntent(intent: android.content.Intent) {
    // Whoever asks later what opened the app hears of this one.
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
];

module.exports = (config) =>
  withMainActivity(config, (project) => {
    for (const addition of ADDITIONS) {
      const src = project.modResults.contents;
      const { contents } = CodeGenerator.mergeContents({ src, comment: '  //', ...addition });
      project.modResults.contents = contents;
    }
    return project;
  });
