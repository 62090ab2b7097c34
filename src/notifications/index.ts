export { CHANNEL_IDS } from './push/channels';
export { initialize } from './push/initialize';
export { logNotif } from './push/log_notif';
export { NotificationManager } from './push/notification_manager';
export { PushTokenSyncHandler, syncRefreshedToken } from './push/token_sync';
export { useNotificationDeepLinking } from './routing/use_notification_deep_linking';
export { NotificationClearTool } from './tools/notification_clear_tool';
export { NotificationDiagnosisScreen } from './tools/notification_diagnosis_screen';
export { PushTray } from './tray/push_tray';
