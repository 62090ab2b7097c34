/*
 * Draws a friend request or a chat request as a card with the people, a phrase and the two
 * answers. describe brings both kinds into the same shape, so the drawing depends on the number of
 * people and not on the kind. An accept shows as ADDED right away and is taken back if the outcome
 * is a failure.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { Failure } from '@/core/api';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import type { FriendRequest } from '@/state/request';
import { Avatar, AvatarGroup } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { FlexFill, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { truncateArrayOfStrings } from '@/utils/shorten_lists';
import { getOtherMembers } from './request_looks';

const NAMES_BUDGET = 36;

interface RequestListItemProps {
  requestType: 'dm' | 'friend';
  item: FriendRequest;
  /** Resolves to the outcome: after a failure the buttons come back. */
  onAccept: (item: FriendRequest) => Promise<Partial<Failure>>;
  /**
   * Nothing is awaited here, so the card looks the same after a decline and stays until the parent
   * stops rendering it.
   */
  onDecline: (item: FriendRequest) => void;
}

/**
 * A friend request carries its one person in the requester fields, while a chat request carries
 * its members in type_metadata. The user is left out of the members, so a chat with one other
 * person gives one entry.
 */
function describe({ requestType, item }: RequestListItemProps, userId?: string) {
  if (requestType === 'friend') {
    const { requester_id, requester_display_name, requester_avatar: avatar } = item;
    // The fields take the names that chat members have, so the avatars and the names below can
    // read both kinds alike.
    const people = [{ user_id: requester_id, display_name: requester_display_name, avatar }];
    return { people, phrase: 'wants to be your friend' };
  }
  const people = getOtherMembers(item, userId);
  // The user and one other give a list of one and "invites you to chat"; the user and two others
  // give a list of two and the phrase for a group.
  const phrase = people.length === 1 ? 'invites you to chat' : 'invite you to the group';
  return { people, phrase };
}

/** An invitation as a card of a strip that scrolls sideways. */
export function RequestListItem(props: RequestListItemProps) {
  const { item, onAccept, onDecline } = props;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const [isAccepted, setIsAccepted] = useState(false);
  const { people, phrase } = describe(props, userId);
  // It is undefined when there are no people, and is read only where the list has exactly one.
  const [first] = people;
  // The shortened text also goes into the accessibility labels, so a screen reader tells the
  // cards' buttons apart by the same names that are shown.
  const names = truncateArrayOfStrings(
    people.map((person) => person.display_name),
    NAMES_BUDGET,
  );

  // The flag is set before the wait, which takes both buttons away and so prevents a second answer
  // while the first is under way. After a success it stays set.
  const accept = async () => {
    setIsAccepted(true);
    if (showReasonIfFailed(await onAccept(item))) setIsAccepted(false);
  };

  return (
    <View style={styles.card}>
      <Row style={styles.people}>
        {people.length === 1 ? (
          <Avatar
            avatar={first.avatar}
            displayName={first.display_name}
            openProfile
            userId={first.user_id}
            width={48}
          />
        ) : (
          <AvatarGroup users={people} width={48} />
        )}
        <FlexFill>
          <AppText numberOfLines={1} style={styles.names}>
            {names}
          </AppText>
          <AppText numberOfLines={1} style={styles.phrase}>
            {phrase}
          </AppText>
        </FlexFill>
      </Row>
      {isAccepted ? (
        <Row style={styles.answers}>
          <Icon color={theme.mint} name="checkmark" size={18} />
          <AppText style={styles.added}>ADDED</AppText>
        </Row>
      ) : (
        <Row style={styles.answers}>
          <Touchable
            accessibilityLabel={`Decline ${names}`}
            onPress={() => onDecline(item)}
            style={styles.button}
          >
            <Icon color={theme.primaryText} name="close" size={18} />
          </Touchable>
          <Touchable
            accessibilityLabel={`Accept ${names}`}
            onPress={accept}
            style={[styles.button, { backgroundColor: theme.mint }]}
          >
            <Icon color={theme.dark} name="checkmark" size={18} />
          </Touchable>
        </Row>
      )}
    </View>
  );
}

/**
 * The padding of 12 leaves 92 of the height of 116; the people take 50 and the answers 32, with 10
 * between them. The ADDED row uses the same answers style as the buttons, so nothing shifts when
 * it replaces them.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    width: 260,
    height: 116,
    padding: 12,
    justifyContent: 'space-between',
    borderRadius: 8,
    borderLeftWidth: 6,
    borderLeftColor: theme.mint,
    backgroundColor: theme.backgroundCard,
  },
  people: { height: 50, gap: 12 },
  names: { ...Fonts.Styles.Body1Bold, color: theme.primaryText },
  phrase: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  answers: { height: 32, gap: 8, alignSelf: 'flex-end' },
  added: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 12, color: theme.mint },
  button: {
    width: 48,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.gray500,
  },
}));
