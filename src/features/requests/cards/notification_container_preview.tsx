/*
 * Draws one card that stands for a whole list of requests. useRequests supplies the list for the
 * filter, and getRequestLook turns its first entry into a title, an icon and a colour. The rest
 * only adds to the count and puts a second sheet behind the card. With an empty list, or a first
 * request of a kind without a look, nothing is drawn.
 */
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { FlexFill, Row } from '@/ui/layout';
import { useAnimatedTo } from '@/ui/motion';
import { AppText, RelativeTime } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { useRequests, useRequestsLoad } from '../use_requests';
import { getRequestLook } from './request_looks';

/**
 * The first request is named and not counted, so a list of 25 reads "& 24 more are waiting...".
 */
const MOST_COUNTED = 25;

interface PreviewProps {
  filter: 'inbox' | 'squad';
  visible?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Sums up who is waiting for an answer: the one who asked first, and how many more. */
export function NotificationContainerPreview({ filter, visible = true, ...card }: PreviewProps) {
  // The type already forbids other filters at compile time; this stops a value that gets past the
  // type check at run time.
  if (filter !== 'inbox' && filter !== 'squad') throw new Error('Unsupported preview type');
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  useRequestsLoad();
  const [first, ...others] = useRequests(filter, MOST_COUNTED);
  // While hidden, the card stays mounted and only its opacity changes, so it can fade both ways.
  // That is why the Touchable is also disabled when it is not visible.
  const opacity = useAnimatedTo(visible ? 1 : 0, visible ? 100 : 200);
  const look = first && getRequestLook(first, theme);
  // The hooks all stand above this return. Moving one below it would change the number of hooks
  // between renders, which React does not allow.
  if (!look) return null;

  // The squad filter has a fixed title and colour, while the icon still comes from the look of the
  // first request.
  const [title, color] =
    filter === 'squad' ? ['Squad Invite', theme.lilac] : [look.title, look.accent];
  const glow = `0 2px 10px ${hexToRbgWithOpacity(color, 0.35)}`;

  return (
    <Animated.View style={[card.style, { opacity }]}>
      {others.length > 0 && (
        <View style={styles.stack}>
          <FlexFill style={{ backgroundColor: hexToRbgWithOpacity(color, 0.1) }} />
        </View>
      )}
      <Touchable
        disabled={!visible}
        onPress={card.onPress}
        style={[styles.card, { backgroundColor: color, boxShadow: glow }]}
      >
        <FlexFill>
          <Row style={styles.header}>
            {look.icon && <Icon color={theme.dark} name={look.icon} size={16} />}
            <AppText numberOfLines={1} style={styles.title}>
              {`${title} • `}
              <RelativeTime since={first.created} />
            </AppText>
          </Row>
          <AppText numberOfLines={1} style={styles.body}>
            <AppText style={styles.name}>{first.requester_display_name}</AppText>
            {others.length > 0 ? ` & ${others.length} more are waiting...` : ' is waiting'}
          </AppText>
        </FlexFill>
        <Icon color={theme.primaryText} name="chevron-forward" size={24} />
      </Touchable>
    </Animated.View>
  );
}

/**
 * The sheet behind is 32 high and its margin of -24 pulls the card up over it, so 8 stay in sight
 * above the card. Its opaque gray lies under a tint of the card's colour at 0.1.
 */
const themed = createThemedStyleSheet((theme) => ({
  stack: {
    height: 32,
    marginHorizontal: 16,
    marginBottom: -24,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: theme.gray600,
  },
  card: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: 16,
  },
  header: { gap: 6 },
  title: { ...Fonts.Styles.Menu, flex: 1, color: theme.dark },
  body: { ...Fonts.Styles.Body3, color: theme.dark },
  name: { ...Fonts.Styles.Body3Bold, color: theme.dark },
}));
