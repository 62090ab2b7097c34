import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getChannel } from '@/state/channel';
import { AvatarChannel } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface PictureButtonProps {
  caption: string;
  picture: ReactNode;
  onPress: () => void;
}

/** A picture above its caption, in a row that scrolls sideways. */
export function PictureButton({ caption, picture, onPress }: PictureButtonProps) {
  const styles = themed.useThemedStyles();
  return (
    <Touchable onPress={onPress} style={styles.button}>
      <View style={styles.picture}>{picture}</View>
      <AppText mayEnd numberOfLines={1} style={styles.caption}>
        {caption}
      </AppText>
    </Touchable>
  );
}

/** Opens a channel. One that no list holds is left out. */
export function ChannelButton({ channelId }: { channelId: string }) {
  const navigation = useAppNavigation();
  const channel = useAppSelector((state) => getChannel(state, channelId));
  if (!channel) return null;
  const { avatar, name } = channel;
  return (
    <PictureButton
      caption={name}
      onPress={() => navigation.navigate('ChannelScreen', { channelId })}
      picture={<AvatarChannel avatar={avatar} hideSportsIcon name={name} width={48} />}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  button: { width: 64, alignItems: 'center', gap: 4 },
  picture: { borderRadius: 16, overflow: 'hidden' },
  caption: {
    ...Fonts.Styles.Caption1Bold,
    maxWidth: 56,
    textAlign: 'center',
    color: theme.gray300,
  },
}));
