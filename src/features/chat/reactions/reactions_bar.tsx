/*
 * Draws the reaction counts under a message as chips that toggle the viewer's own reaction,
 * followed by a button that opens the menu. The bar derives the counts and the viewer's own kinds
 * from the comment. A press runs from the chip to the bar's toggle, which creates or deletes the
 * reaction on the server and answers whether that worked. Meanwhile the chip keeps a mark of its
 * own, so its number can move before the comment does.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import type { ReactionType } from '@/constants/reaction_types';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { type CachedComment, createReaction, deleteReaction } from '@/state/comment';
import { Touchable } from '@/ui/buttons';
import { useLocalCopy } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts, useGetTheme } from '@/ui/theme';
import type { OpenMenu } from '../menu/open_menu';
import { ReactionIcon } from './reaction_icon';
import { CHIP_ORDER } from './reaction_orders';

interface ReactionChipProps {
  type: ReactionType;
  count: number;
  isActive: boolean;
  /** Answers whether the server took it. */
  onPress: (type: ReactionType) => Promise<boolean>;
}

/** It turns over under the finger, ahead of the server, and back when that refuses. */
function ReactionChip({ type, count, isActive, onPress }: ReactionChipProps) {
  const theme = useGetTheme();
  const [isMarked, setIsMarked] = useLocalCopy(isActive, `${isActive} ${count}`);
  // The count from the comment already includes the viewer when isActive, so only the difference
  // is added. With 2 and no own reaction, a press shows 2 + 1 - 0 = 3; once the comment says 3 and
  // active, it is 3 + 1 - 1 = 3 still.
  const shownCount = count + Number(isMarked) - Number(isActive);
  // Taking back the only reaction gives 1 + 0 - 1 = 0, and the chip goes at once.
  if (shownCount <= 0) return null;
  const [backgroundColor, color] = isMarked
    ? [theme.reactionActiveBackgroundColor, theme.reactionActiveCountTextColor]
    : [theme.reactionEmojiBackgroundColor, theme.reactionCountTextColor];

  async function flip() {
    setIsMarked(!isMarked);
    // Here isActive is still the value from the render in which the press happened, so a refusal
    // restores what was shown before it.
    if (!(await onPress(type))) setIsMarked(isActive);
  }

  return (
    <Touchable
      accessibilityLabel={`${type} ${shownCount}`}
      aria-checked={isMarked}
      accessibilityRole="checkbox"
      hitSlop={4}
      onPress={flip}
      style={[styles.chip, { backgroundColor, borderColor: isMarked ? color : backgroundColor }]}
    >
      <ReactionIcon style={styles.icon} type={type} />
      <AppText color={color} style={styles.count}>
        {shownCount}
      </AppText>
    </Touchable>
  );
}

interface ReactionsBarProps {
  comment: CachedComment;
  onPressShowCommentReactionMenu?: OpenMenu;
  style?: StyleProp<ViewStyle>;
}

/** The counts under a message, the highest first. A message without reactions has no bar. */
export function ReactionsBar({
  comment,
  onPressShowCommentReactionMenu,
  style,
}: ReactionsBarProps) {
  const dispatch = useAppDispatch();
  const theme = useGetTheme();
  const { message_id: messageId, parent_id: parentId, reactions } = comment;
  if (!messageId || !parentId || !reactions || Object.keys(reactions).length === 0) return null;
  // Without user_reactions the set is empty, and no chip starts out marked.
  const own = new Set(comment.user_reactions?.map(({ reaction }) => reaction));
  // The sort is stable, so kinds with equal counts stay in the order of CHIP_ORDER.
  const counts = CHIP_ORDER.map((type) => ({ type, count: reactions[type] ?? 0 }))
    .filter(({ count }) => count > 0)
    .sort((one, other) => other.count - one.count);
  const toggle = async (type: ReactionType) => {
    const outcome = own.has(type)
      ? await dispatch(deleteReaction(messageId, parentId, type))
      : await dispatch(createReaction(messageId, parentId, type));
    // The helper answers true when it had a failure to show, while the chip wants to know of
    // success.
    return !showReasonIfFailed(outcome);
  };
  return (
    <Row key={messageId} style={[styles.bar, style]}>
      {counts.map((chip) => (
        <ReactionChip {...chip} isActive={own.has(chip.type)} key={chip.type} onPress={toggle} />
      ))}
      <Touchable
        accessibilityLabel="More reactions"
        hitSlop={4}
        onPress={onPressShowCommentReactionMenu}
        style={[styles.more, { backgroundColor: theme.reactionEmojiBackgroundColor }]}
      >
        <Picture size={20} source={AppImages.add_reaction} tintColor={theme.secondaryTextColor} />
      </Touchable>
    </Row>
  );
}

const pill = { height: 28, borderRadius: 16, alignItems: 'center' } as const;

const styles = StyleSheet.create({
  bar: { flexWrap: 'wrap', columnGap: 8, rowGap: 4, marginVertical: 4 },
  chip: { ...pill, flexDirection: 'row', gap: 4, paddingLeft: 4, paddingRight: 9, borderWidth: 1 },
  icon: { width: 23, height: 23 },
  count: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 11 },
  more: { ...pill, width: 44, justifyContent: 'center' },
});
