/*
 * Lets the user rewrite the title of an existing topic. The stored title is turned into its typed
 * form once, to fill the field; from then on the field's own state leads. Whether it differs from
 * the topic's typed title decides if Save is enabled and if the screen counts as having unsaved
 * changes. Saving dispatches the change through `useSending`, and the screen is left only on
 * success.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { DefaultHeader } from '@/navigation';
import type { ChannelTag } from '@/state/channel';
import { changeTopicTitle, getTypedTitle, type Topic } from '@/state/topic';
import { useSending, useUnsavedChanges } from '@/ui/hooks';
import { AppTextInput } from '@/ui/inputs';
import { AboveKeyboard } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getLabelColor, useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';

/**
 * `tag.color` is expected as hex digits without the "#", which is put in front where the chip is
 * drawn.
 */
interface EditTopicScreenProps {
  topic: Topic;
  tag?: Partial<ChannelTag> | null;
}

/** A topic's title is its whole text: words, a link, or both. */
export function EditTopicScreen({ topic, tag }: EditTopicScreenProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark, secondaryText } = useAppTheme();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Read on the first render only, so an update of the topic from elsewhere doesn't overwrite what
  // is being typed.
  const [title, setTitle] = useState(() => getTypedTitle(topic));
  // Both sides are in typed form. Compared with the raw title, an untouched text with "&" would
  // count as changed. Typing the old words again makes it unchanged.
  const isChanged = title !== getTypedTitle(topic);
  useUnsavedChanges(isChanged);
  const { loading, send } = useSending();

  const save = () =>
    send({
      // Sends the text as it stands in the field; `trim` serves only to keep Save disabled for a
      // title of nothing but blanks.
      request: () => dispatch(changeTopicTitle(topic.topic_id, topic.channel_id, title)),
      onSuccess: () => leaveScreen(navigation),
      // What was typed stays.
    });

  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={
          <DefaultHeader.TextButton
            color={secondaryText}
            onPress={() => navigation.goBack()}
            text="Cancel"
          />
        }
        rightContent={
          <DefaultHeader.TextButton
            disabled={!title.trim() || !isChanged}
            loading={loading}
            onPress={save}
            text="Save"
          />
        }
        title="Edit Topic"
      />
      <AboveKeyboard style={styles.body}>
        {!!tag?.tag && (
          <View style={[styles.chip, { backgroundColor: `#${tag.color}` }]}>
            <AppText color={getLabelColor(`#${tag.color}`)} style={styles.tag}>
              {tag.tag.toUpperCase()}
            </AppText>
          </View>
        )}
        <AppTextInput
          accessibilityLabel="Topic title"
          autoFocus
          keyboardAppearance="dark"
          multiline
          onChangeText={setTitle}
          placeholder="Enter topic title or paste a link"
          placeholderTextColor={secondaryText}
          style={styles.input}
          value={title}
        />
      </AboveKeyboard>
    </View>
  );
}

/**
 * The input fills the rest of the body, so a tap far below the words still lands in it.
 * `textAlignVertical` is for Android, which would otherwise center the text in that tall field.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  body: { flex: 1, paddingHorizontal: 25, paddingVertical: 15 },
  chip: {
    alignSelf: 'flex-start',
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 4,
  },
  tag: { fontFamily: Fonts.INTER_BOLD, fontSize: 12 },
  input: {
    flex: 1,
    fontFamily: Fonts.INTER_REGULAR,
    fontSize: 16,
    textAlignVertical: 'top',
    color: theme.primaryText,
  },
}));
