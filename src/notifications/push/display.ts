import { getCurrentMainRouteData } from '@/navigation';
import { getPlatformName } from '@/platform/device_info';
import { type LocalNotification, localNotifications, type PushNotification } from '@/platform/push';
import { NOTIFICATION_TYPE } from '@/state/notification';
import { getImageUrl } from '@/ui/images';
import { CHANNEL_IDS } from './channels';
import { logNotif } from './log_notif';
import { readSubject } from './payload';

const BREAKING_SOUNDS = ['push', 'push.wav', 'push.mp3'];

/** iPhones play no mp3 here, and ask for a file's whole name. */
const nameSound = (sound: string | undefined) =>
  sound && BREAKING_SOUNDS.includes(sound) ? 'push.wav' : sound;

/** With nobody signed in, a push that names nobody is the user's. */
export const isNotificationForUser = ({ data }: PushNotification, userId: string | undefined) =>
  data.target_user_id === userId;

/** Whoever looks at a draft's board needs no push about it. */
export function shouldDisplayInApp(message: PushNotification): boolean {
  const { routeName, params } = getCurrentMainRouteData();
  return !(
    message.data.type === NOTIFICATION_TYPE.DRAFT &&
    routeName === 'DraftboardScreen' &&
    params.draftId === readSubject(message).draft_id
  );
}

const show = (notification: LocalNotification, failure: string) =>
  localNotifications.display(notification).catch((error) => logNotif(failure, error));

/** A chat's talk may give way to newer talk; a mention, a trade or a waiver's result never does. */
function getCollapseKey(message: PushNotification): string | undefined {
  const chatId = readSubject(message).message?.parent_id;
  const isTalk = [NOTIFICATION_TYPE.DM, NOTIFICATION_TYPE.LEAGUE, NOTIFICATION_TYPE.DRAFT].some(
    (type) => type === message.data.type,
  );
  return isTalk && chatId ? `chat ${chatId}` : undefined;
}

async function describeForAndroid(message: PushNotification) {
  const subject = readSubject(message);
  const { dm_id: dmId, league_id: leagueId, author_avatar: avatar } = subject;
  const isBreaking = BREAKING_SOUNDS.includes(message.data.android_sound);
  const channel = await localNotifications
    .getChannel(isBreaking ? CHANNEL_IDS.BREAKING_NEWS : CHANNEL_IDS.DEFAULT)
    .catch(() => undefined);
  return {
    channelId: channel?.id ?? CHANNEL_IDS.DEFAULT,
    sound: channel?.sound,
    subtitle: subject.league_name ?? subject.dm_title ?? (dmId ? 'DM' : leagueId && 'League'),
    largeIcon: avatar && getImageUrl('user', { avatar }),
    groupId: dmId ?? leagueId ?? subject.topic_id ?? subject.draft_id,
    collapseKey: getCollapseKey(message),
  };
}

/** Shows a push, in the group of its conversation, league, topic or draft. It never rejects. */
export async function displayNotification(message: PushNotification): Promise<void> {
  const { data } = message;
  const { title, body } = data;
  if (data.silent === 'true' || !title) return;
  const look =
    getPlatformName() === 'android'
      ? await describeForAndroid(message)
      : { sound: nameSound(data.ios_sound) };
  const notification: LocalNotification = { title, body, data, ...look };
  const { groupId } = notification;
  await Promise.all([
    // Under the group's own id, each summary takes the place of the last.
    groupId &&
      show({ ...notification, id: groupId, isGroupSummary: true }, 'groupNotification error'),
    show(notification, 'displayNotification error'),
  ]);
}
