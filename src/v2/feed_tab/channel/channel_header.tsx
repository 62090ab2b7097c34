import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { DefaultHeader } from '@/navigation';
import { getChannel } from '@/state/channel';
import { AvatarChannel } from '@/ui/avatars';
import { type FeedFilter, LatestTrendingToggle } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ChannelMenu } from './channel_menu';

interface ChannelHeaderProps {
  channelId: string;
  order: FeedFilter;
  onSort: (order: FeedFilter) => void;
  /** Left out while they are shown. */
  onShowHidden?: () => void;
}

export function ChannelHeader({ channelId, order, onSort, onShowHidden }: ChannelHeaderProps) {
  const styles = themed.useThemedStyles();
  const navigation = useNavigation();
  const { yellow } = useAppTheme();
  const channel = useAppSelector((state) => getChannel(state, channelId));
  const name = channel?.name ?? '';
  return (
    <DefaultHeader.Component
      centerContent={
        <View style={styles.title}>
          <AvatarChannel avatar={channel?.avatar} hideSportsIcon name={name} width={28} />
          <AppText accessibilityRole="header" numberOfLines={1} style={styles.name}>
            {name}
          </AppText>
          {channel?.is_favorite && (
            <View aria-label="Favorite" role="img">
              <Icon color={yellow} name="star" size={16} />
            </View>
          )}
        </View>
      }
      leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
      leftContentStyle={styles.side}
      rightContent={
        <>
          <LatestTrendingToggle initialFilter={order} onPressFilter={onSort} />
          <ChannelMenu channelId={channelId} onShowHidden={onShowHidden} />
        </>
      }
      rightContentStyle={[styles.side, styles.right]}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  // As wide as the other, so that the name stands in the middle.
  side: { width: 80 },
  right: { justifyContent: 'flex-end' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  name: { ...Fonts.Styles.Subhead, flexShrink: 1, color: theme.white },
}));
