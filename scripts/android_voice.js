// A step of app.config.ts. Android silences the microphone of an app that has left the screen, and soon
// stops the app, unless a service in sight of the user keeps it going: src/platform/voice_service.ts ends it.
const { writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');
const { addToStart, addToWindow } = require('./android_code');

const describeService = (name) => `package ${name}

import android.app.Notification
import android.app.PendingIntent
import android.content.Intent
import androidx.core.app.NotificationChannelCompat
import androidx.core.app.NotificationCompat
import androidx.core.app.NotificationManagerCompat
import com.facebook.react.HeadlessJsTaskService
import com.facebook.react.bridge.Arguments
import com.facebook.react.jstasks.HeadlessJsTaskConfig

class VoiceChatService : HeadlessJsTaskService() {
  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int {
    try {
      startForeground(1, describe())
      super.onStartCommand(intent, flags, startId)
    } catch (error: Exception) {
      // The user has taken the microphone away, or the app was out of sight already.
      stopSelf()
    }
    return START_NOT_STICKY
  }

  override fun getTaskConfig(intent: Intent?): HeadlessJsTaskConfig? =
    HeadlessJsTaskConfig("voice_chat", Arguments.createMap(), 0, true)

  private fun describe(): Notification {
    val channel =
      NotificationChannelCompat.Builder("voice_chat", NotificationManagerCompat.IMPORTANCE_LOW)
        .setName("Voice Chat")
        .build()
    NotificationManagerCompat.from(this).createNotificationChannel(channel)
    val opening = Intent(this, MainActivity::class.java)
    return NotificationCompat.Builder(this, "voice_chat")
      .setSmallIcon(R.drawable.notification_icon)
      .setContentTitle("Voice chat")
      .setContentText("Goes on until you leave it")
      .setContentIntent(PendingIntent.getActivity(this, 0, opening, PendingIntent.FLAG_IMMUTABLE))
      .setOngoing(true)
      .build()
  }
}
`;

const START_SERVICE = `  override fun onPause() {
    super.onPause()
    // The script leaves this file for as long as its call lasts. Later the service could not begin.
    if (java.io.File(cacheDir, "voice_chat").exists()) {
      runCatching { startService(android.content.Intent(this, VoiceChatService::class.java)) }
    }
  }
`;

const FORGET_OLD_CALL = `    // The file of a call that ended with the app's last process.
    java.io.File(cacheDir, "voice_chat").delete()`;

const withService = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const name = AndroidConfig.Package.getPackage(project);
      const sources = join(project.modRequest.platformProjectRoot, 'app', 'src', 'main', 'java');
      const file = join(sources, ...name.split('.'), 'VoiceChatService.kt');
      writeFileSync(file, describeService(name));
      return project;
    },
  ]);

const withDeclaration = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const others = application.service?.filter(
      ({ $ }) => $['android:name'] !== '.VoiceChatService',
    );
    const attributes = {
      'android:name': '.VoiceChatService',
      'android:exported': 'false',
      'android:foregroundServiceType': 'microphone',
    };
    application.service = [...(others ?? []), { $: attributes }];
    return project;
  });

module.exports = (config) => {
  const declared = withDeclaration(withService(config));
  const started = addToWindow(declared, [{ tag: 'voice-chat', newSrc: START_SERVICE }]);
  return addToStart(started, [{ tag: 'old-voice-chat', newSrc: FORGET_OLD_CALL }]);
};
