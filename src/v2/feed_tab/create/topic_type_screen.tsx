/*
 * Lets the user pick a tag for a new topic before it is written. The choice lives in this screen's
 * state, and NEXT passes it with the channel's id to the screen that creates the topic. Nothing is
 * saved here, so going back simply drops the choice.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import type { ChannelTag } from '@/state/channel';
import { FlatButton } from '@/ui/buttons';
import { READING_COLUMN } from '@/ui/hooks';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ChannelTagPicker } from './channel_tag_picker';

/**
 * Both may be missing; the screen then works with an empty id and no tags.
 */
interface TopicTypeScreenProps {
  channelId?: string;
  channelTags?: readonly ChannelTag[];
}

/** The first step of a new topic, in a channel with tags. */
export function TopicTypeScreen({ channelId = '', channelTags = [] }: TopicTypeScreenProps) {
  const styles = themed.useThemedStyles();
  const { aqua, backgroundDark } = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  const back = useNavigation();
  const navigation = useAppNavigation();
  // Starts with the channel's first tag. 'default' is the picker's option for no tag, and
  // undefined occurs when the channel has no tags to start with.
  const [selectedTag, setSelectedTag] = useState<ChannelTag | 'default' | undefined>(
    channelTags[0],
  );
  // The next screen takes a list, which holds one tag or none: 'default' and undefined both become
  // an empty one, so the marker 'default' never leaves this screen.
  const chosen = selectedTag && selectedTag !== 'default' ? [selectedTag] : [];
  // The foot keeps at least 42 points below the button and more where the device's inset asks for
  // it: an inset of 34 gives 42, one of 50 gives 50.
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={back} />}
        title="Create Post"
      />
      <ScrollView
        contentContainerStyle={READING_COLUMN}
        keyboardShouldPersistTaps="handled"
        style={styles.tags}
      >
        <ChannelTagPicker
          channelId={channelId}
          onSelected={setSelectedTag}
          selected={selectedTag}
          showDefaultOption
        />
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: Math.max(42, bottom) }]}>
        <FlatButton
          backgroundColor={aqua}
          borderRadius={24}
          height={48}
          onPress={() =>
            navigation.navigate('CreateTopicScreen', { channelId, channelTags: chosen })
          }
          text="NEXT"
          textSize={16}
          textStyle={styles.next}
        />
      </View>
    </View>
  );
}

/**
 * `READING_COLUMN` is spread first, so the row direction and paddings written after it win over
 * its own.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  tags: { flex: 1 },
  foot: { ...READING_COLUMN, flexDirection: 'row', paddingHorizontal: 16, paddingTop: 10 },
  next: { fontFamily: Fonts.POPPINS_SEMIBOLD },
}));
