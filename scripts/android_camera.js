// A step of app.config.ts. Up to Android 9 the library's camera demands the right to write files, which
// no later version needs.
const { withAndroidManifest } = require('expo/config-plugins');

const RIGHT = 'android.permission.WRITE_EXTERNAL_STORAGE';
const ANDROID_9 = '28';

module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const others = manifest['uses-permission'].filter(({ $ }) => $['android:name'] !== RIGHT);
    const own = { 'android:name': RIGHT, 'android:maxSdkVersion': ANDROID_9 };
    // The library itself names a later version.
    const attributes = { ...own, 'tools:replace': 'android:maxSdkVersion' };
    manifest['uses-permission'] = [...others, { $: attributes }];
    return project;
  });
