/*
 * Lists the channels the user is in and leads from each to its ChannelNotificationsScreen. The
 * screen itself selects only the ids, and each row then selects its own record, so a change to one
 * channel's name or picture doesn't need the whole list to be drawn again. With no ids, an empty
 * view takes the list's place.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { AvatarChannel } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { EmptyView } from '@/ui/feedback';
import { READING_COLUMN } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/** Leads to what each of the user's channels may tell them. */
export function AllChannelNotificationsScreen() {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  // Added to the list's own 16, so that the last row can be scrolled clear of the system's bar: an
  // inset of 34 gives a padding of 50.
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  // Rows appear in the order of this array; nothing sorts them here.
  const ids = useAppSelector((state) => state.channel.channels);
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        title="Channel Notifications"
      />
      {ids.length === 0 ? (
        <EmptyView icon="notifications-outline" title="You haven’t joined a channel yet" />
      ) : (
        <ScrollView
          contentContainerStyle={[styles.rows, { paddingBottom: 16 + bottom }]}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          {ids.map((id) => (
            <ChannelRow channelId={id} key={id} />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Finds its channel by id and copes with a missing record: the avatar gets an empty name, the
 * description is left out, and a press still works, since the id comes from the props and only the
 * name would be undefined.
 */
function ChannelRow({ channelId }: { channelId: string }) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const channel = useAppSelector((state) => state.channel.channelsMap[channelId]);
  return (
    <Touchable
      onPress={() =>
        navigation.navigate('ChannelNotificationsScreen', { channelId, channelName: channel?.name })
      }
      style={styles.row}
    >
      <View style={styles.picture}>
        <AvatarChannel
          avatar={channel?.avatar}
          hideSportsIcon
          name={channel?.name ?? ''}
          width={32}
        />
      </View>
      <View style={styles.texts}>
        <AppText mayEnd numberOfLines={1} style={styles.name}>
          {channel?.name}
        </AppText>
        {!!channel?.description && (
          <AppText mayEnd numberOfLines={1} style={styles.description}>
            {channel.description}
          </AppText>
        )}
      </View>
    </Touchable>
  );
}

/**
 * A row without a description keeps the minimum height of 44, and the margin of 18 follows it, so
 * such rows begin 62 apart. In rows, the padding comes after READING_COLUMN and so wins over one
 * set there.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  rows: { ...READING_COLUMN, padding: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    marginBottom: 18,
    paddingLeft: 8,
  },
  picture: { borderRadius: 8, overflow: 'hidden', backgroundColor: theme.gray400 },
  texts: { flex: 1, gap: 2 },
  name: { ...Fonts.Styles.Body1, color: theme.white },
  description: { ...Fonts.Styles.Body3, color: theme.white },
}));
