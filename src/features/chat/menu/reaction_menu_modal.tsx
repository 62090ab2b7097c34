import type { ReactNode } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ReactionType } from '@/constants/reaction_types';
import { KEYS, localize } from '@/core/localisation';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getChannel } from '@/state/channel';
import { createReaction, deleteReaction } from '@/state/comment';
import { getIsCommish } from '@/state/league';
import { getPermissions } from '@/state/role';
import { BarePressable, Touchable } from '@/ui/buttons';
import { useAppFullWindowDimensions } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { FlexFill, Row, SafeAreaBottomContainer } from '@/ui/layout';
import { useAnimatedFromZero } from '@/ui/motion';
import { AppText } from '@/ui/text';
import { useGetTheme } from '@/ui/theme';
import { clamp } from '@/utils/numbers';
import { useBannedUntil } from '../channel_ban';
import { useClosure } from '../closed_composer';
import { ReactionIcon } from '../reactions/reaction_icon';
import { PICKER_ROWS } from '../reactions/reaction_orders';
import { getMenuEntries, type MenuEntry } from './menu_entries';
import type { MenuSubject } from './open_menu';
import { ReactorStrip } from './reactor_strip';
import { useReactionMembers } from './use_reaction_members';

const MENU_WIDTH = 400;
const GAP = 8;
const PICKER_ABOVE_PRESS = Platform.OS === 'ios' ? 130 : 180;

interface RisingProps {
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

function Rising({ duration, style, children }: RisingProps) {
  const opacity = useAnimatedFromZero(1, duration);
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <Animated.View style={[style, { opacity, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

/** A large window has all of the menu together, above or below the press. */
function useBeside(position: number, across: number): ViewStyle {
  const { width, height } = useAppFullWindowDimensions();
  const isAbove = position > height / 2;
  const middle = clamp(across, MENU_WIDTH / 2 + GAP, width - MENU_WIDTH / 2 - GAP);
  return {
    width: MENU_WIDTH,
    alignSelf: 'center',
    gap: GAP,
    justifyContent: isAbove ? 'flex-end' : 'flex-start',
    paddingTop: isAbove ? 0 : position + GAP,
    paddingBottom: isAbove ? height - position + GAP : 0,
    transform: [{ translateX: middle - width / 2 }],
  };
}

interface ReactionMenuModalProps extends MenuSubject {
  /** How far down the window the message was pressed. */
  position: number;
  /** How far from its left edge. */
  across: number;
  onClose: () => void;
}

/** Over a chat: the reactions to give, who has given which, and what else can be done. */
export function ReactionMenuModal(props: ReactionMenuModalProps) {
  const { position, across, onClose, ...subject } = props;
  const { comment, chatType, parentId, channelId } = subject;
  const dispatch = useAppDispatch();
  const theme = useGetTheme();
  const insets = useSafeAreaInsets();
  const currentUserId = useAppSelector((state) => state.auth.user?.user_id);
  const permissions = useAppSelector((state) => getPermissions(state, channelId));
  const isCommish = useAppSelector(
    (state) => chatType === 'league' && getIsCommish(state, parentId, currentUserId),
  );
  const topic = useAppSelector((state) => state.topic.topicsMap[parentId]);
  const channel = useAppSelector((state) => getChannel(state, channelId ?? ''));
  const isClosed = !!useClosure(subject);
  const isBanned = !!useBannedUntil(channelId);
  const reactors = useReactionMembers(comment);
  const entries = getMenuEntries(subject, {
    currentUserId,
    isCommish,
    isClosed,
    isBanned,
    permissions,
    topic,
    channel,
  });
  const ground = { backgroundColor: theme.reactionBackgroundColor, borderColor: theme.borderColor };
  const top = Math.max(position - PICKER_ABOVE_PRESS, insets.top + 8);
  const isSplit = useAppSelector((state) => state.device.isSplit);
  const beside = useBeside(position, across);
  const messageId = comment.message_id;

  async function react(id: string, kind: ReactionType) {
    onClose();
    const isGiven = reactors.some(
      ({ reaction, reactor_id }) => reaction === kind && reactor_id === currentUserId,
    );
    showReasonIfFailed(
      isGiven
        ? await dispatch(deleteReaction(id, parentId, kind))
        : await dispatch(createReaction(id, parentId, kind)),
    );
  }

  function choose({ delay, onPress }: MenuEntry) {
    onClose();
    // A browser lets only a press itself write to the clipboard.
    if (delay) setTimeout(onPress, delay, dispatch);
    else onPress(dispatch);
  }

  return (
    <FlexFill style={[styles.screen, isSplit && beside]}>
      <BarePressable
        aria-label={localize(KEYS.common.Close)}
        onPress={onClose}
        role="button"
        style={styles.outside}
      />
      {!!messageId && (
        <Rising duration={300} style={[styles.picker, ground, isSplit ? styles.inGroup : { top }]}>
          {PICKER_ROWS.map((kinds) => (
            <Row key={kinds[0]}>
              {kinds.map((kind) => (
                <Touchable
                  accessibilityLabel={kind}
                  activeOpacity={0.5}
                  key={kind}
                  onPress={() => react(messageId, kind)}
                  style={styles.choice}
                >
                  <ReactionIcon style={styles.reaction} type={kind} />
                </Touchable>
              ))}
            </Row>
          ))}
        </Rising>
      )}
      {reactors.length > 0 && (
        <Rising duration={200}>
          <ReactorStrip parentId={parentId} reactors={reactors} />
        </Rising>
      )}
      <Rising duration={200}>
        <SafeAreaBottomContainer style={[styles.entries, ground, isSplit && styles.rounded]}>
          <View style={styles.entryRow}>
            {entries.map((entry) => (
              <Touchable key={entry.title} onPress={() => choose(entry)} style={styles.entry}>
                <Icon color={theme.secondaryTextColor} name={entry.icon} size={26} />
                <AppText color={theme.primaryTextColor} style={styles.title}>
                  {entry.title}
                </AppText>
              </Touchable>
            ))}
          </View>
        </SafeAreaBottomContainer>
      </Rising>
    </FlexFill>
  );
}

const raised = { borderWidth: 1, boxShadow: '0 4px 24px #000000AA' };

const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-end' },
  outside: { position: 'absolute', inset: 0, cursor: 'auto' },
  picker: {
    ...raised,
    position: 'absolute',
    alignSelf: 'center',
    width: 310,
    padding: 6,
    borderRadius: 20,
  },
  choice: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  reaction: { width: 28, height: 28 },
  inGroup: { position: 'relative' },
  entries: { ...raised, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  rounded: { borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  entryRow: { flexDirection: 'row', justifyContent: 'space-evenly', paddingHorizontal: 8 },
  entry: { flex: 1, maxWidth: 96, alignItems: 'center', gap: 6, paddingVertical: 16 },
  title: { fontSize: 11 },
});
