import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { chooseFromLibrary } from '@/features/chat/media/use_media_upload';
import { TopicMarks } from '@/features/topics/topic_marks';
import { DefaultHeader, navigateMain, offerBack, pushMain, useDiscardQuestion } from '@/navigation';
import type { MediaType } from '@/platform/media_picker';
import { type ChannelTag, getChannel, getChannelMeta } from '@/state/channel';
import { getPermissions } from '@/state/role';
import type { Topic } from '@/state/topic';
import { Avatar, AvatarChannel } from '@/ui/avatars';
import { GradientButton, IconButton } from '@/ui/buttons';
import { FOOT_BUTTON_HEIGHT, useToastClearance } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import type { IconName } from '@/ui/icons';
import { AppTextInput } from '@/ui/inputs';
import { AboveKeyboard, GivesWay, SafeAreaBottomContainer } from '@/ui/layout';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { SheetCard, SwipeModal } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ChannelTagList } from './channel_tag_picker';
import { DraftLink, DraftMedia, DraftPlayer } from './draft_parts';
import { getPlayerTag, PlayerTagger } from './player_tagger';
import { type BegunTopic, type TopicDraft, useTopicDraft } from './use_topic_draft';

interface CreateTopicScreenProps {
  channelId: string;
  /** The one that was chosen, if any. */
  channelTags?: readonly ChannelTag[];
  /** One that was written here before, and could not be posted. */
  begun?: BegunTopic;
}

const LONGEST_TITLE = 1000;

/** The composer of a new topic. All that can be added to the words stands in one bar. */
export function CreateTopicScreen({ channelId, channelTags, begun }: CreateTopicScreenProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark, mint, secondaryText } = useAppTheme();
  const navigation = useNavigation();
  const [posted, setPosted] = useState<Topic>();
  const draft = useTopicDraft(channelId, begun ?? { tag: channelTags?.[0] }, {
    onPosted: setPosted,
    onFailed: (failure, topic) =>
      offerBack(failure, { thing: 'topic', done: 'posted' }, () =>
        pushMain('CreateTopicScreen', { channelId, begun: topic }),
      ),
  });
  const { text, link, media, players, loading, errors } = draft;

  useDiscardQuestion(!draft.isEmpty && !loading && !posted, { title: 'Discard this topic?' });
  const close = useEffectEvent((topicId: string) => {
    const isInSight = navigation.isFocused();
    const stack = navigation.getParent();
    // By name, since a chat may have been opened over it while the topic was on its way.
    stack?.dispatch({ ...CommonActions.goBack(), target: stack.getState().key });
    // In the channel it may stand far below those that trend.
    if (isInSight) navigateMain('ChatScreen', { chatType: 'topic', parentId: topicId, channelId });
  });
  useEffect(() => {
    if (posted) close(posted.topic_id);
  }, [posted]);

  // Whether anything may be attached. A link may lead here past the channel's own page.
  useLoadWhenMissing(`channel_meta ${channelId}`, (dispatch) =>
    dispatch(getChannelMeta(channelId)),
  );

  const isPlain = !media && !link && players.length === 0;
  const whileIdle = (remove: () => void) => (loading ? undefined : remove);
  return (
    <AboveKeyboard style={styles.screen}>
      <GivesWay>
        <DefaultHeader.Component
          backgroundColor={backgroundDark}
          leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
          title="New topic"
        />
      </GivesWay>
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        style={styles.page}
      >
        <ValidationMessageBlock
          messages={errors.length > 0 ? [...errors, 'Your topic is still here.'] : []}
          type={ValidationMessageBlockConstants.MessageType.Error}
        />
        <Sender channelId={channelId} tag={draft.tag} />
        <AppTextInput
          accessibilityLabel="Topic"
          autoFocus
          editable={!loading}
          maxLength={LONGEST_TITLE - (link ? link.length + 1 : 0)}
          multiline
          onChangeText={draft.write}
          placeholder="What do you want to talk about?"
          placeholderTextColor={secondaryText}
          scrollEnabled={false}
          selectionColor={mint}
          style={[styles.input, isPlain && styles.plainInput]}
          value={text}
        />
        {players.length > 0 && (
          <View style={styles.players}>
            {players.map((player) => (
              <DraftPlayer
                key={getPlayerTag(player)}
                onRemove={whileIdle(() => draft.togglePlayer(player))}
                player={player}
              />
            ))}
          </View>
        )}
        {media && (
          <DraftMedia
            media={media}
            onRemove={draft.removeMedia}
            progress={loading ? draft.progress : undefined}
          />
        )}
        {!!link && <DraftLink onRemove={whileIdle(draft.dropLink)} url={link} />}
      </ScrollView>
      <AddingBar channelId={channelId} draft={draft} />
    </AboveKeyboard>
  );
}

/** Who speaks, and where. */
function Sender({ channelId, tag }: { channelId: string; tag?: ChannelTag }) {
  const styles = themed.useThemedStyles();
  const user = useAppSelector(({ auth }) => auth.user);
  const channel = useAppSelector((state) => getChannel(state, channelId));
  return (
    <View style={styles.sender}>
      <Avatar avatar={user?.avatar} displayName={user?.display_name} width={40} />
      <View style={styles.names}>
        <AppText numberOfLines={1} style={styles.name}>
          {user?.display_name}
        </AppText>
        <View style={styles.place}>
          <AvatarChannel
            avatar={channel?.avatar}
            hideSportsIcon
            name={channel?.name ?? ''}
            width={16}
          />
          <AppText numberOfLines={1} style={styles.channel}>
            {channel?.name}
          </AppText>
          <TopicMarks tag={tag} topic={{}} />
        </View>
      </View>
    </View>
  );
}

function AddingBar({ channelId, draft }: { channelId: string; draft: TopicDraft }) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  useToastClearance(useIsFocused() ? FOOT_BUTTON_HEIGHT : 0);
  const [sheet, setSheet] = useState<'players' | 'tags'>();
  const close = () => setSheet(undefined);
  const mayAttach = useAppSelector((state) => getPermissions(state, channelId).message_attach);
  const hasTags = useAppSelector(({ channel }) => !!channel.channelTags[channelId]?.length);
  const sport = useAppSelector((state) => getChannel(state, channelId)?.sport);

  const choose = (type: MediaType) => () => chooseFromLibrary(draft.setMedia, [type]);
  const buttons: [label: string, icon: IconName, press: () => void, isOffered: boolean][] = [
    ['Add a picture', 'image-outline', choose('images'), !!mayAttach],
    ['Add a video', 'videocam-outline', choose('videos'), !!mayAttach],
    ['Tag players', 'person-add-outline', () => setSheet('players'), true],
    ['Choose the kind of topic', 'pricetag-outline', () => setSheet('tags'), hasTags],
  ];
  return (
    <SafeAreaBottomContainer style={styles.bar}>
      {buttons.map(
        ([label, name, press, isOffered]) =>
          isOffered && (
            <IconButton
              color={primaryText}
              disabled={draft.loading}
              key={label}
              label={label}
              name={name}
              onPress={press}
              size={26}
            />
          ),
      )}
      <View style={styles.gap} />
      <GradientButton
        disable={!draft.canPost}
        height={40}
        loading={draft.loading}
        onPress={draft.post}
        shadowHeight={4}
        style={styles.post}
        text="POST"
      />
      <SwipeModal isBottomAlign label="Tag players" onClose={close} visible={sheet === 'players'}>
        <SheetCard onClose={close} title="Tag players">
          <PlayerTagger
            onPress={draft.togglePlayer}
            sport={sport}
            tags={draft.players.map(getPlayerTag)}
          />
        </SheetCard>
      </SwipeModal>
      <SwipeModal
        isBottomAlign
        isFluidHeight
        label="Kind of topic"
        onClose={close}
        visible={sheet === 'tags'}
      >
        <SheetCard onClose={close} title="Kind of topic">
          <ChannelTagList
            channelId={channelId}
            onSelected={(choice) => {
              draft.setTag(choice === 'default' ? undefined : choice);
              close();
            }}
            selected={draft.tag ?? 'default'}
            showDefaultOption
          />
        </SheetCard>
      </SwipeModal>
    </SafeAreaBottomContainer>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  page: { flex: 1 },
  content: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  sender: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 2 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  place: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  channel: { ...Fonts.Styles.Body3, flexShrink: 1, color: theme.gray200 },
  input: {
    minHeight: 26,
    padding: 0,
    fontFamily: Fonts.INTER_MEDIUM,
    fontSize: 18,
    lineHeight: 26,
    textAlignVertical: 'top',
    color: theme.primaryText,
  },
  plainInput: { minHeight: 104 },
  players: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderColor: theme.backgroundCard,
  },
  gap: { flex: 1 },
  post: { width: 104, marginRight: 8 },
}));
