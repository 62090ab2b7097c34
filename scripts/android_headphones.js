// A step of app.config.ts. Android lets a sound go on aloud when its headphones are pulled out; no
// library tells of it, so the app itself does: see src/platform/headphones.ts.
const { addToStart } = require('./android_code');

const TELL_THE_SCRIPT = `    registerReceiver(
      object : android.content.BroadcastReceiver() {
        override fun onReceive(context: android.content.Context, intent: android.content.Intent) {
          reactHost.currentReactContext?.emitDeviceEvent("headphonesRemoved")
        }
      },
      android.content.IntentFilter(android.media.AudioManager.ACTION_AUDIO_BECOMING_NOISY)
    )`;

module.exports = (config) => addToStart(config, [{ tag: 'headphones', newSrc: TELL_THE_SCRIPT }]);
