// For steps of app.config.ts: adds code of our own to the generated Android project.
const { CodeGenerator, withMainActivity, withMainApplication } = require('expo/config-plugins');

/** An addition has a `tag` of its own and the code, `newSrc`; by default it stands at the usual place. */
const adderTo = (withFile, usual) => (config, additions) =>
  withFile(config, (project) => {
    for (const addition of additions) {
      const src = project.modResults.contents;
      project.modResults.contents = CodeGenerator.mergeContents({
        src,
        ...usual,
        ...addition,
      }).contents;
    }
    return project;
  });

module.exports = {
  /** Runs at the app's start, also without a window. */
  addToStart: adderTo(withMainApplication, {
    anchor: /loadReactNative\(this\)/,
    offset: 1,
    comment: '    //',
  }),
  /** Stands in the window's class. */
  addToWindow: adderTo(withMainActivity, {
    anchor: /class MainActivity\b/,
    offset: 1,
    comment: '  //',
  }),
};
