import { StyleSheet } from 'react-native';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DefaultHeader, navigateMainNested, useAppNavigation } from '@/navigation';
import { type Channel, leaveChannel, updateChannelFavorite } from '@/state/channel';
import { getPermissions } from '@/state/role';
import { useSending } from '@/ui/hooks';
import { Icon, type IconName } from '@/ui/icons';
import { ContextMenuDefault } from '@/ui/menus';
import { useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';

export const openChannelNotifications = ({ channel_id: channelId, name }: Channel) =>
  navigateMainNested('ChannelManagementStack', 'ChannelNotificationsScreen', {
    channelId,
    channelName: name,
  });

interface ChannelMenuProps {
  channelId: string;
  onShowHidden?: () => void;
}

interface Entry {
  text: string;
  icon: IconName;
  run: () => void;
  selected?: boolean;
  isHarmful?: boolean;
}

/** What a member can do about a channel, each entry only for those who may. */
export function ChannelMenu({ channelId, onShowHidden }: ChannelMenuProps) {
  const { primaryText, salmon } = useAppTheme();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { send } = useSending();
  const channel = useAppSelector((state) => state.channel.channelsMap[channelId]);
  const permissions = useAppSelector((state) => getPermissions(state, channelId));
  if (!channel) return <DefaultHeader.ContentPlaceholder />;

  const isFavorite = !!channel.is_favorite;
  const { is_private: isPrivate, name } = channel;
  const leave = () =>
    send({
      // Nobody finds it again by himself.
      ask: isPrivate
        ? {
            title: `Leave ${name}?`,
            message: 'This channel is private: you can’t join it again by yourself.',
            confirm: 'Leave',
            isDestructive: true,
          }
        : undefined,
      request: () => dispatch(leaveChannel(channelId)),
      onSuccess: () => isPrivate && leaveScreen(navigation),
    });
  const entries: (Entry | false | undefined)[] = [
    {
      text: 'Notifications',
      icon: 'notifications-outline',
      run: () => openChannelNotifications(channel),
    },
    {
      text: 'Favorite',
      icon: isFavorite ? 'star' : 'star-outline',
      selected: isFavorite,
      run: () => dispatch(updateChannelFavorite(channelId, !isFavorite)).then(showReasonIfFailed),
    },
    !!permissions.topic_view_hidden &&
      onShowHidden && { text: 'Hidden topics', icon: 'eye-off-outline', run: onShowHidden },
    !!permissions.channel_edit && {
      text: 'Edit channel',
      icon: 'create-outline',
      run: () => navigateMainNested('ChannelManagementStack', 'ChannelEditScreen', { channelId }),
    },
    {
      text: 'Leave channel',
      icon: 'exit-outline',
      isHarmful: true,
      run: leave,
    },
  ];
  const shown = entries.filter((entry) => !!entry);
  return (
    <ContextMenuDefault
      accessibilityLabel="Channel menu"
      contentContainerStyle={styles.button}
      onSelect={(chosen) => shown.find(({ text }) => text === chosen)?.run()}
      options={shown.map(({ text, icon, selected, isHarmful }) => ({
        value: text,
        text,
        selected,
        textColor: isHarmful ? salmon : undefined,
        iconComponent: <Icon color={isHarmful ? salmon : primaryText} name={icon} size={18} />,
      }))}
    >
      <Icon color={primaryText} name="ellipsis-vertical" size={22} />
    </ContextMenuDefault>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
