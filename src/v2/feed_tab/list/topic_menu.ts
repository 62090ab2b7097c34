/*
 * Holds the table of what can be done to a topic and turns it into a pop-up menu. listActions
 * filters the table by the user's permissions in the topic's channel and by authorship;
 * hasTopicMenu asks whether anything is left, and openTopicMenu makes menu options of it. Each
 * option keeps the topic as it was when the menu opened, and its run dispatches an operation,
 * opens a dialog or leads to another screen.
 */
import { createElement } from 'react';
import { showReasonIfFailed, showToast } from '@/core/message_bus';
import type { AppDispatch, Operation, RootState } from '@/core/store';
import { navigateMain } from '@/navigation';
import { getChannel, getChannelTag } from '@/state/channel';
import { type MenuOption, openDialog, openPopUpMenu } from '@/state/native_ui';
import { getPermissions, type PermissionKey } from '@/state/role';
import { deleteTopic, pinTopic, shadowTopic, type Topic, unpinTopic } from '@/state/topic';
import { ColorsV2 } from '@/ui/theme';
import { PushDialog } from './push_dialog';
import { readTopic } from './read_topic';

interface TopicAction extends Pick<MenuOption, 'icon'> {
  /**
   * A function, because pushed and pinned topics word their entries differently.
   */
  title: (topic: Topic) => string;
  permission: PermissionKey;
  /** Its author needs no permission. */
  isAuthorsOwn?: boolean;
  isDestructive?: boolean;
  /**
   * Nothing waits for what this returns, so each action has to report its own failure.
   */
  run: (dispatch: AppDispatch, topic: Topic) => void;
}

/**
 * The order here is the order in the menu, as filtering keeps it.
 */
const ACTIONS: TopicAction[] = [
  {
    title: ({ pushed_by: pusher }) =>
      pusher ? `Already pushed by ${pusher.display_name}` : 'Push Topic',
    icon: 'notifications-outline',
    permission: 'topic_push',
    // A topic already pushed keeps its entry, which names the pusher, but pressing it opens no
    // dialog.
    run(dispatch, topic) {
      if (!topic.pushed_by) dispatch(openDialog(createElement(PushDialog, { topic })));
    },
  },
  {
    title: () => 'Edit player tags',
    icon: 'pricetag-outline',
    permission: 'topic_edit',
    // Wrapped in an operation to reach the state at the time of the press. The sport is undefined
    // if the channel is not in the store.
    run: (dispatch, { topic_id: topicId, channel_id: channelId }) =>
      dispatch((_, getState) =>
        navigateMain('TagPlayerScreen', {
          topicId,
          channelId,
          sport: getChannel(getState(), channelId)?.sport,
        }),
      ),
  },
  {
    title: ({ pinned }) => (pinned ? 'Unpin from channel' : 'Pin to top'),
    icon: 'pin',
    permission: 'topic_pin',
    // The same pinned value chooses the label and the operation, so the entry does what it says
    // even if the topic has changed since the menu opened.
    run: (dispatch, { topic_id: id, channel_id: channelId, pinned }) =>
      dispatch((pinned ? unpinTopic : pinTopic)(id, channelId)).then(showReasonIfFailed),
  },
  {
    title: () => 'Edit topic',
    icon: 'create-outline',
    permission: 'topic_edit',
    isAuthorsOwn: true,
    run: (dispatch, topic) =>
      dispatch((_, getState) => {
        // Only the first of the topic's tags goes along to the editor; a topic without tags passes
        // undefined to the lookup.
        const tag = getChannelTag(getState(), topic.channel_id, topic.channel_tags?.[0]);
        navigateMain('EditTopicScreen', { topic, tag });
      }),
  },
  {
    title: () => 'Shadow topic',
    icon: 'eye-off-outline',
    permission: 'topic_delete',
    isDestructive: true,
    // Reports success as well as failure, unlike pinning and deleting, which hand their result to
    // showReasonIfFailed.
    async run(dispatch, { topic_id: id, channel_id: channelId }) {
      const { isSuccess } = await dispatch(shadowTopic(id, channelId));
      showToast(
        isSuccess
          ? { icon: 'success', text: 'Topic shadowed' }
          : { icon: 'error', text: 'There was an error' },
      );
    },
  },
  {
    title: () => 'Delete from channel',
    icon: 'trash-outline',
    permission: 'topic_delete',
    isAuthorsOwn: true,
    isDestructive: true,
    run: (dispatch, { topic_id: id, channel_id: channelId }) =>
      dispatch(deleteTopic(id, channelId)).then(showReasonIfFailed),
  },
];

function listActions(state: RootState, topic: Topic): TopicAction[] {
  const permissions = getPermissions(state, topic.channel_id);
  const isAuthor = topic.author_id === state.auth.user?.user_id;
  // Either ground is enough. An author without any permissions keeps 'Edit topic' and 'Delete from
  // channel'; a user with only topic_pin, who did not write the topic, gets the pin entry alone.
  return ACTIONS.filter(
    ({ permission, isAuthorsOwn }) => permissions[permission] || (isAuthorsOwn && isAuthor),
  );
}

/** Whether the user may do anything about a topic. */
export const hasTopicMenu = (state: RootState, topic: Topic) =>
  listActions(state, topic).length > 0;

/** What the user's roles or authorship allow. Without anything, nothing opens. */
export const openTopicMenu =
  (topic: Topic): Operation<void> =>
  (dispatch, getState) => {
    // The index is counted after filtering, so the heading with the topic's words sits on
    // whichever action comes first for this user.
    const options = listActions(getState(), topic).map(
      ({ title, icon, isDestructive, run }, index): MenuOption => ({
        title: title(topic),
        icon,
        titleColor: isDestructive ? ColorsV2.ERROR_RED : undefined,
        menuTitle: index === 0 ? `Topic: ${readTopic(topic).parsedText}` : undefined,
        onPress: () => run(dispatch, topic),
      }),
    );
    if (options.length > 0) dispatch(openPopUpMenu(options));
  };
