import { NotificationSettingDefinitions } from '@/constants/notification_settings';
import { useAppSelector } from '@/core/store';
import { PreferenceSwitch } from '@/features/account/preferences/preference_switch';
import { CollapsingTitleScreen } from '@/navigation';
import { getChannel, getChannelMeta } from '@/state/channel';
import { getUserPreferencesItem } from '@/state/preference';
import { getPermissions } from '@/state/role';
import { useLoadWhenMissing } from '@/ui/hooks';

interface ChannelNotificationsScreenProps {
  channelId: string;
  channelName?: string;
}

const SWITCHES = NotificationSettingDefinitions.filter(({ type }) => type === 'channel');
/** What would come by the dozen on a game night. */
const OFF_AT_FIRST = ['new_topic_pn', 'new_message_pn', 'new_hidden_topic_pn'];

/** Of what one channel may tell the user while they are elsewhere. */
export function ChannelNotificationsScreen(props: ChannelNotificationsScreenProps) {
  const { channelId, channelName } = props;
  const name = useAppSelector((state) => getChannel(state, channelId)?.name) ?? channelName;
  const seesHidden = useAppSelector((state) => getPermissions(state, channelId).topic_view_hidden);
  const isSilent = useAppSelector(
    (state) => getUserPreferencesItem(state, 'allow_pn', channelId)?.value === 'off',
  );
  useLoadWhenMissing(`channel_meta ${channelId}`, (dispatch) =>
    dispatch(getChannelMeta(channelId)),
  );
  const shown = SWITCHES.filter(({ pushTag }) => seesHidden || pushTag !== 'new_hidden_topic_pn');
  return (
    <CollapsingTitleScreen subtitle={name} title="Notifications">
      {shown.map(({ pushTag, ...texts }, index) => (
        <PreferenceSwitch
          description={texts.description}
          disabled={isSilent && pushTag !== 'allow_pn'}
          index={index}
          isOnByDefault={!OFF_AT_FIRST.includes(pushTag)}
          key={pushTag}
          name={texts.name}
          preference={pushTag}
          typeId={channelId}
        />
      ))}
    </CollapsingTitleScreen>
  );
}
