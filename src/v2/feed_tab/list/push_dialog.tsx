import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { useTopicTag } from '@/features/topics/topic_marks';
import { closeDialog } from '@/state/native_ui';
import { pushTopic, type Topic } from '@/state/topic';
import { AcceptCancelButton } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { ChannelTagPicker } from '../create/channel_tag_picker';

/** Asks under which tag the members are to be notified of a topic, and notifies them. */
export function PushDialog({ topic }: { topic: Topic }) {
  const { topic_id: topicId, channel_id: channelId } = topic;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const ownTag = useTopicTag(topic);
  const [selected, setSelected] = useState(ownTag);
  const { loading, send } = useSending();
  const tag = selected?.tag;
  const close = () => dispatch(closeDialog());

  const push = () =>
    send({
      async request() {
        const outcome = await dispatch(pushTopic(topicId, channelId, tag));
        close();
        showReasonIfFailed(outcome);
        return undefined;
      },
    });

  return (
    <View style={styles.dialog}>
      <View style={styles.head}>
        <AppText role="heading" style={styles.title}>
          SELECT NOTIFICATION TYPE
        </AppText>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.tags}>
        <ChannelTagPicker
          channelId={channelId}
          onSelected={(choice) => choice !== 'default' && setSelected(choice)}
          selected={selected}
        />
      </ScrollView>
      <View style={styles.foot}>
        <AcceptCancelButton
          disabled={loading || !tag}
          loading={loading}
          onPress={push}
          style={[styles.button, !tag && styles.faded]}
          text="Push"
          textStyle={styles.label}
        />
        <AcceptCancelButton
          isCancel
          onPress={close}
          style={styles.button}
          text="Cancel"
          textStyle={styles.label}
        />
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  dialog: { flex: 1, backgroundColor: theme.backgroundDark },
  head: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: theme.gray300,
  },
  title: { fontFamily: Fonts.INTER_BOLD, fontSize: 11, color: theme.primaryText },
  tags: { flex: 1 },
  foot: { flexDirection: 'row', height: 40, borderTopWidth: 1, borderColor: theme.gray300 },
  button: { flex: 1, height: 39, margin: 0, borderRadius: 0 },
  faded: { opacity: 0.4 },
  label: { fontSize: 16 },
}));
