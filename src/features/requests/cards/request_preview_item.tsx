/*
 * Draws one friend request as a card of fixed height: a header row, a picture beside one or two
 * lines of text, and two round buttons that decline or accept. getRequestLook turns the request,
 * the theme and the user's id into whatever differs between requests, and both the card and
 * Answers read from that one look. An answer is dispatched to the store with the request's three
 * identifying fields, and its result goes on to the message bus, which shows a reason if it
 * failed.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { acceptRequest, declineRequest, type FriendRequest } from '@/state/request';
import { GradientBox, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { FlexFill, Row } from '@/ui/layout';
import { AppText, RelativeTime } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { CARD_HEIGHT } from '../panel/sizes';
import { getRequestLook, type RequestLook } from './request_looks';

interface RequestPreviewItemProps {
  item: FriendRequest;
  /** It stands alone, for a panel that is not open, and takes a loud colour. */
  isCollapsed?: boolean;
  /** The request's accent colour, unless given. */
  collapsedBackgroundColor?: string;
}

/** One request with its two answers. It leaves its list by itself once it is answered. */
export function RequestPreviewItem({ item, isCollapsed, ...card }: RequestPreviewItemProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  // The early returns stand below the hooks, so that the hooks run in the same order on every
  // render. A placeholder draws only a flexible filler, without the card's fixed height.
  if (item.type_id === 'placeholder') return <FlexFill />;
  const look = getRequestLook(item, theme, userId);
  // A request without a look still takes a whole card's height, because the panel computes its
  // list height from the number of requests and not from what they draw.
  if (!look) return <View style={styles.card} />;

  const { texts, band } = look;
  const loud = isCollapsed && { backgroundColor: card.collapsedBackgroundColor ?? look.accent };
  // On a collapsed card the header's background may be the accent itself, so its icon and text
  // switch to the dark colour to stay readable.
  const color = isCollapsed ? theme.dark : look.accent;
  // A collapsed card names the requester in any case, an open one only if its look is not
  // personal. When this ends up false or empty, the header shows the title alone, without the dot.
  const name = (isCollapsed || !look.isPersonal) && item.requester_display_name;

  return (
    <View style={styles.card}>
      <Row style={[styles.header, loud]}>
        {look.icon && <Icon color={color} name={look.icon} size={16} />}
        <AppText numberOfLines={1} style={[styles.title, { color }]}>
          {name ? `${look.title} • ${name}` : look.title}
        </AppText>
        <AppText style={[styles.age, isCollapsed && { color }]}>
          <RelativeTime since={item.created} />
        </AppText>
      </Row>
      <Row style={styles.content}>
        <GradientBox
          gradient={[hexToRbgWithOpacity(band, 0.3), hexToRbgWithOpacity(band, 0)]}
          style={styles.band}
        />
        {look.picture}
        <FlexFill>
          <AppText numberOfLines={1} style={styles.first}>
            {texts[0]}
          </AppText>
          {!!texts[1] && (
            <AppText numberOfLines={1} style={styles.second}>
              {texts[1]}
            </AppText>
          )}
        </FlexFill>
        <Answers item={item} look={look} />
      </Row>
    </View>
  );
}

interface AnswersProps extends Pick<RequestPreviewItemProps, 'item'> {
  look: RequestLook;
}

function Answers({ item, look }: AnswersProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const [isAccepting, setIsAccepting] = useState(false);
  // "as const" makes this a tuple of three, which lets it be spread into the parameters of both
  // actions.
  const request = [item.request_type, item.requester_id, item.type_id] as const;

  const decline = () => dispatch(declineRequest(...request)).then(showReasonIfFailed);
  const accept = async () => {
    // A look that brings its own "open" replaces accepting: the button then runs that function,
    // and neither the spinner nor the accept action starts here.
    if (look.open) return look.open();
    // Until the store has answered, this disables both buttons, so that a second press cannot
    // accept twice or decline what is just being accepted.
    setIsAccepting(true);
    showReasonIfFailed(await dispatch(acceptRequest(...request)));
    setIsAccepting(false);
  };

  return (
    <>
      <Touchable
        accessibilityLabel={`Decline ${look.texts[0]}`}
        disabled={isAccepting}
        hitSlop={5}
        onPress={decline}
        style={styles.answer}
      >
        <Icon color={theme.secondaryText} name="close" size={18} />
      </Touchable>
      <Touchable
        accessibilityLabel={`Accept ${look.texts[0]}`}
        disabled={isAccepting}
        hitSlop={5}
        onPress={accept}
        style={[styles.answer, { backgroundColor: look.acceptColor }]}
      >
        {isAccepting ? (
          <ActivityIndicator aria-hidden color={theme.backgroundCard} />
        ) : (
          <Icon color={theme.backgroundCard} name="checkmark" size={18} />
        )}
      </Touchable>
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    height: CARD_HEIGHT,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
  header: { height: 28, gap: 6, paddingHorizontal: 12 },
  title: { ...Fonts.Styles.Menu, flex: 1 },
  age: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  content: { flex: 1, gap: 10, paddingHorizontal: 12 },
  band: { ...StyleSheet.absoluteFill, borderRadius: 0, opacity: 0.8 },
  first: { ...Fonts.Styles.Body2, color: theme.primaryText },
  second: { ...Fonts.Styles.Body3, color: theme.gray200 },
  answer: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRbgWithOpacity(theme.white, 0.1),
  },
}));
