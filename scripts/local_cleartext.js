// A step of app.config.ts. Android refuses unencrypted requests in a release build, and the sandbox
// speaks no others: a build for "localhost" may send them there, and no other build anywhere.
const { mkdirSync, rmSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** Of the release build only: debug builds must go on reaching the bundler, wherever it is. */
const RELEASE_FILES = {
  'AndroidManifest.xml': `<manifest xmlns:android="http://schemas.android.com/apk/res/android">
  <application android:networkSecurityConfig="@xml/local_cleartext" />
</manifest>
`,
  'res/xml/local_cleartext.xml': `<network-security-config>
  <domain-config cleartextTrafficPermitted="true">
    <domain includeSubdomains="false">localhost</domain>
  </domain-config>
</network-security-config>
`,
};

module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      for (const [name, text] of Object.entries(RELEASE_FILES)) {
        const file = join(project.modRequest.platformProjectRoot, 'app', 'src', 'release', name);
        // The project may have been generated for another environment before.
        rmSync(file, { force: true });
        if (process.env.EXPO_PUBLIC_ENVIRONMENT !== 'localhost') continue;
        mkdirSync(dirname(file), { recursive: true });
        writeFileSync(file, text);
      }
      return project;
    },
  ]);
