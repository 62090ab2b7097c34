/*
 * Draws one channel as a row whose press opens its ChannelScreen. It shows the channel as it is
 * passed in and reads nothing from the store, so the caller has to supply a current one. The
 * caller's style wins over the row's own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppNavigation } from '@/navigation';
import type { Channel } from '@/state/channel';
import { AvatarChannel } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/**
 * The children stand at the right end, inside the pressable row. A control that should keep its
 * own press area goes beside the line instead, as in ChannelCard.
 */
interface ChannelLineProps {
  channel: Channel;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A channel's picture, name and description. A press opens it. */
export function ChannelLine({ channel, style, children }: ChannelLineProps) {
  const styles = themed.useThemedStyles();
  const { gray600 } = useAppTheme();
  const navigation = useAppNavigation();
  const { channel_id: channelId, avatar, name, description } = channel;
  return (
    <Touchable
      onPress={() => navigation.navigate('ChannelScreen', { channelId })}
      style={[styles.line, style]}
    >
      <AvatarChannel
        avatar={avatar}
        backgroundColor={gray600}
        hideSportsIcon
        name={name}
        width={32}
      />
      <View style={styles.texts}>
        <AppText mayEnd numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        {!!description && (
          <AppText mayEnd numberOfLines={2} style={styles.description}>
            {description}
          </AppText>
        )}
      </View>
      {children}
    </Touchable>
  );
}

/**
 * The texts take the width that is left and no more, so a long name is cut instead of pushing the
 * children out.
 */
const themed = createThemedStyleSheet((theme) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  name: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  description: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
