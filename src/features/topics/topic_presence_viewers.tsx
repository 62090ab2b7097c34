/*
 * Shows up to three of the people who have a topic open, with a bubble for the number of the rest.
 * A hook joins the topic's presence channel while the app is not in the background, and keeps two
 * things: the people by user id, and the server's count of viewers. The component draws the people
 * from the first and uses the second just when too many others are present to count by name.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { presenceSocket } from '@/core/realtime';
import { mergePresences, type PresenceDiff, type Presences } from '@/state/presence';
import { Avatar } from '@/ui/avatars';
import { useAppState } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useGetTheme } from '@/ui/theme';

interface TopicPresenceViewersProps {
  topicId: string;
  vertical?: boolean;
}

const SHOWN = 3;
/** In a larger crowd, only the number is followed. */
const CROWD = 20;
/** Up to so many others are counted by name, more by the server's number. */
const COUNTED = 15;
/**
 * In milliseconds, as it is added to Date.now().
 */
const REPORT_WINDOW = 4000;

interface Person {
  display_name?: string | null;
  avatar?: string | null;
}

/** Who looks on at a topic, while somebody does who could see it. */
function useViewers(topicId: string) {
  const [presences, setPresences] = useState<Presences>({});
  const [viewers, setViewers] = useState(0);
  const isAway = useAppState() === 'background';

  useEffect(() => {
    // Going to the background runs the cleanup of the effect before, which leaves the channel;
    // coming back opens a new one. The people held stay in the state until the new channel
    // reports.
    if (isAway) return;
    const channel = presenceSocket.openChannel(`presence_topic:${topicId}`);
    // True until a full list with fewer than CROWD people arrives, so differences that come before
    // any list are dropped. Once false it stays so for this channel, even if the differences bring
    // the number to 20 or more.
    let isCrowd = true;
    channel.on('presence_state', (present: Presences) => {
      if (Object.keys(present).length < CROWD) isCrowd = false;
      setPresences(present);
    });
    channel.on('presence_diff', (diff: PresenceDiff) => {
      if (!isCrowd) setPresences((held) => mergePresences(held, diff));
    });
    // Zero lets the first report through at once; each one accepted then shuts out the others for
    // the length of the window.
    let nextReport = 0;
    channel.on('presence_viewers', (report: { viewers: number }) => {
      // What comes too soon is dropped: the next one tells the newest number anyway.
      if (Date.now() < nextReport) return;
      nextReport = Date.now() + REPORT_WINDOW;
      setViewers(report.viewers);
    });
    // Comes after the handlers are set, so that the first list finds them in place.
    channel.join();
    return () => channel.leave();
  }, [topicId, isAway]);

  return { presences, viewers };
}

/** The first people who look on at a topic, and how many more there are. */
export function TopicPresenceViewers({ topicId, vertical }: TopicPresenceViewersProps) {
  const styles = themed.useThemedStyles();
  const { presences, viewers } = useViewers(topicId);
  // The id goes last, so that nothing in the spread record can replace the key the person is held
  // under.
  const people = Object.entries(presences).map(([userId, presence]) => ({
    ...(presence?.metas[0] as Person | undefined),
    userId,
  }));
  const others = people.length - SHOWN;
  // With 10 people, 7 others are counted by name. With 25 there are 22, over the limit, so a
  // report of 300 shows +300, while no report yet leaves +22. With 2 people this is -1: no bubble
  // is drawn, and the label adds 0.
  const rest = others <= COUNTED ? others : Math.max(others, viewers);
  if (people.length === 0) return null;
  return (
    <View
      aria-label={`${Math.min(people.length, SHOWN) + Math.max(rest, 0)} looking on`}
      role="img"
      style={[styles.people, vertical && styles.column]}
    >
      {people.slice(0, SHOWN).map(({ userId, avatar, display_name: name }) => (
        <Bubble key={userId}>
          <Avatar avatar={avatar} displayName={name ?? ''} width={30} />
        </Bubble>
      ))}
      {rest > 0 && (
        <Bubble>
          <AppText style={styles.rest}>{`+${rest}`}</AppText>
        </Bubble>
      )}
    </View>
  );
}

function Bubble({ children }: { children: ReactNode }) {
  const styles = themed.useThemedStyles();
  const { selectedBackgroundColor: backgroundColor } = useGetTheme();
  return (
    <Animated.View entering={ZoomIn.duration(500)} style={[styles.bubble, { backgroundColor }]}>
      {children}
      <View style={styles.dot} />
    </Animated.View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  people: { flexDirection: 'row', marginHorizontal: 10, marginVertical: 5 },
  column: { flexDirection: 'column' },
  bubble: {
    minWidth: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 5,
    marginLeft: 7,
    borderRadius: 18,
  },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: theme.green,
  },
  rest: { fontFamily: Fonts.INTER_BOLD, fontSize: 13, color: theme.secondaryText },
}));
