/*
 * Lays out the attachment commands of a chat as a grid of round buttons that zoom in one after
 * another. Three commands are built here, and those from useLinkCommands follow them. A press on a
 * cell closes the panel and then starts the command, so the commands need not know of the panel.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useLinkCommands } from '@/features/share/links/use_link_commands';
import { useAppNavigation } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { useAppWindowDimensions, useIsWindowLow, useTimeout } from '@/ui/hooks';
import { Icon, type IconName } from '@/ui/icons';
import { useAnimatedTo } from '@/ui/motion';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { ChatPlace } from '../types';

interface Props extends ChatPlace {
  onPressShowGiphy: () => void;
  onPressUploadMedia: () => void;
  onClose: () => void;
  numItemsPerRow?: number;
}

interface Command {
  label: string;
  icon: IconName;
  color: string;
  start: () => void;
}

const ZOOM_DURATION = 80;
/** A league's chat panel is this much narrower than the window. */
const PANEL_BORDERS = 4;
/** Two rows still fit into the keyboard's place on a tablet. */
const LARGEST_CIRCLE = 88;

/** What can be attached to a chat. It stands in the keyboard's place. */
export function ChatCommandPanel({
  chatType,
  parentId,
  channelId,
  onClose,
  numItemsPerRow,
  ...host
}: Props) {
  const navigation = useAppNavigation();
  const styles = themed.useThemedStyles();
  const { width } = useAppWindowDimensions();
  const isLow = useIsWindowLow();
  const perRow = numItemsPerRow ?? (isLow ? 6 : 3);
  const linkCommands = useLinkCommands({ chatType, parentId });
  // Labels serve as React keys as well, so those of the link commands must differ from the three
  // here and from each other.
  const commands: Command[] = [
    { label: 'Upload Media', icon: 'images', color: '#BC67FF', start: host.onPressUploadMedia },
    {
      label: localize(KEYS.chatCommand.gif),
      icon: 'film',
      color: '#FF795A',
      start: host.onPressShowGiphy,
    },
    {
      label: localize(KEYS.chatCommand.createPoll),
      icon: 'stats-chart',
      color: '#FFAD5D',
      start: () => navigation.navigate('CreatePollModal', { chatType, parentId, channelId }),
    },
    ...linkCommands,
  ];

  // The cell width is rounded down so that a full row fits. In a window 375 wide with three in a
  // row, 371 / 3 gives 123, and three cells take 369; rounded up to 124 they would take 372, and
  // the third would wrap.
  return (
    <View style={styles.panel}>
      {commands.map((command, place) => (
        <Cell
          {...command}
          delay={10 + 50 * place}
          key={command.label}
          start={() => {
            onClose();
            command.start();
          }}
          width={Math.floor((width - PANEL_BORDERS) / perRow)}
        />
      ))}
    </View>
  );
}

function Cell({
  label,
  icon,
  color,
  start,
  width,
  delay,
}: Command & Record<'width' | 'delay', number>) {
  const styles = themed.useThemedStyles();
  const [isIn, setIsIn] = useState(false);
  // The delay grows by 50 ms with each place: the third cell starts at 10 + 50 * 2 = 110 ms and
  // has its full size about 80 ms later.
  useTimeout(() => setIsIn(true), delay);
  const scale = useAnimatedTo(isIn ? 1 : 0.01, ZOOM_DURATION);
  // Half the cell, up to the limit: a cell 123 wide gets a circle of 61.5, one 254 wide gets 88
  // and not 127.
  const side = Math.min(width / 2, LARGEST_CIRCLE);

  return (
    <Animated.View style={{ width, transform: [{ scale }] }}>
      <Touchable onPress={start} style={styles.cell}>
        <View style={[styles.circle, { width: side, height: side, backgroundColor: color }]}>
          <Icon color="#ffffff" name={icon} size={32} />
        </View>
        <AppText style={styles.label}>{label}</AppText>
      </Touchable>
    </Animated.View>
  );
}

/**
 * The circle's radius is the largest side it can have, thus more than half of any side, which
 * keeps it round at all sizes.
 */
const themed = createThemedStyleSheet((theme) => ({
  panel: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'space-around',
    justifyContent: 'center',
    backgroundColor: theme.backgroundCard,
  },
  cell: { alignItems: 'center', gap: 8 },
  circle: { borderRadius: LARGEST_CIRCLE, alignItems: 'center', justifyContent: 'center' },
  label: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 11,
    textAlign: 'center',
    color: theme.secondaryText,
  },
}));
