/*
 * Adds and removes player tags on an existing topic, saving at each press. The tags come from the
 * store and go down to the picker; a press comes back to `toggle`, which queues the change by tag,
 * decides its direction when its turn comes, and dispatches it. The header shows a loading sign
 * while changes are under way.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { showToast } from '@/core/message_bus';
import { type RootState, useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { DefaultHeader } from '@/navigation';
import { addPlayerTag, removePlayerTag } from '@/state/topic';
import { AboveKeyboard } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { takeTurns } from '@/utils/take_turns';
import { getPlayerTag, PlayerTagger, type TaggedPlayer } from './player_tagger';

interface TagPlayerScreenProps {
  topicId: string;
  channelId: string;
  sport?: string | null;
}

/**
 * One shared array, so a topic without tags doesn't hand the picker a new list at every render.
 */
const NO_TAGS: readonly string[] = [];

/** For moderators: the players whom a topic is about. */
export function TagPlayerScreen({ topicId, channelId, sport }: TagPlayerScreenProps) {
  const styles = themed.useThemedStyles();
  const { aqua, backgroundDark } = useAppTheme();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  // Serves both as the selector for rendering and for a direct read of the store in `toggle`.
  const readTags = ({ topic }: RootState) => topic.topicsMap[topicId]?.player_tags;
  const tags = useAppSelector(readTags) ?? NO_TAGS;
  // `takeTurns` is passed uncalled: React calls it once and keeps the result, so the turns survive
  // renders.
  const [takeTurn] = useState(takeTurns);
  // A count, not a flag: with two changes under way, the end of the first leaves 1, and the
  // loading sign stays.
  const [underWay, setUnderWay] = useState(0);

  async function toggle(player: TaggedPlayer) {
    const tag = getPlayerTag(player);
    setUnderWay((count) => count + 1);
    // A second press takes back what the first one does, once that is done.
    const { errors } = await takeTurn(tag, () => {
      // Has to be read inside the turn and from the store. `tags` is that of the render in which
      // the press was made, so a quick second press would see the tag still missing and add it
      // again.
      const change = readTags(store.getState())?.includes(tag) ? removePlayerTag : addPlayerTag;
      return dispatch(change(player.player_id, player.sport, topicId, channelId));
    });
    if (errors) showToast({ icon: 'error', text: 'Failed to tag player' });
    setUnderWay((count) => count - 1);
  }

  return (
    <AboveKeyboard style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.BackButton navigation={navigation} />}
        rightContent={underWay > 0 && <DefaultHeader.LoadingIcon color={aqua} />}
        title="Tag Player"
      />
      <PlayerTagger onPress={toggle} sport={sport} tags={tags} />
    </AboveKeyboard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
}));
