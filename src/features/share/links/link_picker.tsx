/*
 * Holds what the modals for sharing a link into a chat have in common: the lookup of the chat's
 * sport and season, the full-page picker and the text styles for its rows. A modal turns its own
 * data into choices, each a link with a ready-made row, and hands them to the picker. Pressing a
 * row sends the link as the text of a message to the chat named by `chatType` and `parentId`, and
 * closes the modal.
 */
import type { ReactNode } from 'react';
import { FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { ChatPlace } from '@/features/chat/types';
import { createMessage } from '@/state/comment';
import { getParentDataForChat, getTopicParentData } from '@/state/inbox';
import { Touchable } from '@/ui/buttons';
import { EmptyView } from '@/ui/feedback';
import type { IconName } from '@/ui/icons';
import { CenteredLoader } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

export interface LinkModalProps extends Pick<ChatPlace, 'chatType' | 'parentId'> {
  onClose: () => void;
}

/** The sport that a chat is about, and the season that its leagues are in. */
export function useChatSeason({ chatType, parentId }: LinkModalProps) {
  const parent = useAppSelector((state) => getParentDataForChat(state, chatType, parentId));
  // The `in` test is needed because not every kind of parent has a `sport` field. Without one the
  // sport is empty text, and the season falls back the same way when the store has no entry for
  // the sport.
  const sport = ('sport' in parent && parent.sport) || '';
  const season = useAppSelector((state) => state.sportInfo[sport]?.league_season ?? '');
  return { sport, season };
}

/**
 * The link is both the message text and the key of the row in the list, so it must be unique among
 * the choices.
 */
export interface LinkChoice {
  link: string;
  row: ReactNode;
}

interface LinkPickerProps extends LinkModalProps {
  title: string;
  choices: LinkChoice[];
  /**
   * Matters only while `choices` is empty, since the loader takes the place of the empty view.
   * Choices already in the store are shown even during loading.
   */
  isLoading: boolean;
  empty: { title: string; icon: IconName };
}

/** A list of things with a web address. The one that is pressed goes into the chat as a message. */
export function LinkPicker({ chatType, parentId, onClose, ...list }: LinkPickerProps) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { top: paddingTop, bottom: paddingBottom } = useSafeAreaInsets();
  // Supplies the channel and the shard range that the new message is addressed with.
  const topic = useAppSelector((state) => getTopicParentData(state, parentId));

  // Closes without waiting for the message to be sent. The outcome goes to the toast helper, which
  // can still report a failure after the modal has gone.
  function post(text: string) {
    const { channel_id: channelId, shard_min: shardMin, shard_max: shardMax } = topic;
    const chat = { parentId, parentType: chatType, channelId, shardMin, shardMax };
    dispatch(createMessage({ text, clientId: '', ...chat })).then(
      showNetworkActionFailureToastIfNeeded,
    );
    onClose();
  }

  return (
    <View style={[styles.page, { paddingTop, paddingBottom }]}>
      <AppText role="heading" style={styles.title}>
        {list.title}
      </AppText>
      <FlatList
        contentContainerStyle={styles.list}
        data={list.choices}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ link }) => link}
        ListEmptyComponent={list.isLoading ? <CenteredLoader /> : <EmptyView {...list.empty} />}
        renderItem={({ item }) => (
          <Touchable onPress={() => post(item.link)} style={styles.card}>
            {item.row}
          </Touchable>
        )}
      />
      <Touchable onPress={onClose} style={styles.cancel}>
        <AppText style={styles.cancelText}>CANCEL</AppText>
      </Touchable>
    </View>
  );
}

/**
 * Exported for the rows, which the calling modals build, so that their names and notes look alike
 * from one picker to the next.
 */
export const rowTexts = createThemedStyleSheet((theme) => ({
  name: { ...Fonts.Styles.Body1Bold, lineHeight: 22, color: theme.primaryText },
  note: { ...Fonts.Styles.Body3, lineHeight: 18, color: theme.secondaryText },
  label: { ...Fonts.Styles.Body3Bold, lineHeight: 18, color: theme.gray200 },
}));

/**
 * `flexGrow` on the list's content lets the loader or the empty view fill the height when there
 * are no rows.
 */
const themed = createThemedStyleSheet((theme) => ({
  page: { flex: 1, backgroundColor: theme.backgroundDark },
  title: { ...Fonts.Styles.Title, padding: 20, textAlign: 'center', color: theme.primaryText },
  list: { flexGrow: 1, gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  cancel: {
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: theme.backgroundCard,
  },
  cancelText: { ...Fonts.Styles.ButtonLarge, color: theme.mint },
}));
