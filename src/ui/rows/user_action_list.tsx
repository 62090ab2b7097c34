/*
 * Shows users as rows with a picture, a name and one action, singly or as a scrolling list under
 * an optional heading. The list hands the same action to each row, and the row calls it with its
 * own user. Each row holds its own busy flag, so one working action leaves the buttons of the
 * other rows usable.
 */
import { useState } from 'react';
import { ActivityIndicator, FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import { Avatar, type PicturedUser } from '../avatars';
import { Touchable } from '../buttons';
import { Row } from '../layout';
import { AppText } from '../text';
import { ColorsV2, createThemedStyleSheet, Fonts } from '../theme';
import { SectionHeaderRow } from './section_header_row';

interface Action<User> {
  actionText: string;
  /**
   * Colours the spinner as well as the text, so the button keeps its colour while it works.
   */
  actionTextColor?: string;
  /** Until what it gives has settled, the row shows that it works. */
  onPressAction: (user: User) => unknown;
}

/**
 * The action is optional for a single row, though the list requires it. Without `actionText` there
 * is no button, and `onPressAction` is then never called.
 */
interface UserActionRowProps<User> extends Partial<Action<User>> {
  user: User;
  /** Stands before the picture: the row's number. */
  place?: string;
  /** Of the name: a free place's is quiet. */
  nameColor?: string;
  /** One quiet line under the name. */
  detail?: string;
  /** For a press on the user, not on the action. */
  onPress?: (user: User) => void;
}

/** A user, and one thing to do with them. */
export function UserActionRow<User extends PicturedUser>({
  user,
  place,
  nameColor,
  detail,
  onPress,
  actionText,
  actionTextColor = ColorsV2.APP_MINT,
  onPressAction,
}: UserActionRowProps<User>) {
  const styles = themed.useThemedStyles();
  // A missing name becomes an empty string, which the avatar and both accessibility labels use
  // too.
  const name = user.display_name ?? '';
  const [isBusy, setIsBusy] = useState(false);
  // The flag goes up before the call, which swaps the text for a spinner and disables the button
  // until the returned promise resolves. `await` takes a plain value too, so an action that
  // returns nothing goes through the same steps.
  const act = async () => {
    setIsBusy(true);
    await onPressAction?.(user);
    setIsBusy(false);
  };
  // Built once and placed in a Touchable or a plain View, so the row looks the same with and
  // without `onPress`. The action button stays beside it, not inside, which keeps the two presses
  // apart.
  const body = (
    <>
      {!!place && <AppText style={styles.place}>{place}</AppText>}
      <Avatar avatar={user.avatar} displayName={name} noBorder width={40} />
      <View style={styles.texts}>
        <AppText color={nameColor} numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        {!!detail && <AppText style={styles.detail}>{detail}</AppText>}
      </View>
    </>
  );
  return (
    <Row style={styles.row}>
      {onPress ? (
        <Touchable accessibilityLabel={name} onPress={() => onPress(user)} style={styles.body}>
          {body}
        </Touchable>
      ) : (
        <View style={styles.body}>{body}</View>
      )}
      {!!actionText && (
        <Touchable
          accessibilityLabel={`${actionText}: ${name}`}
          aria-busy={isBusy}
          disabled={isBusy}
          hitSlop={14}
          onPress={act}
        >
          {isBusy ? (
            <ActivityIndicator aria-hidden color={actionTextColor} />
          ) : (
            <AppText color={actionTextColor} style={styles.action}>
              {actionText}
            </AppText>
          )}
        </Touchable>
      )}
    </Row>
  );
}

interface UserActionListProps<User> extends Action<User> {
  /**
   * The `user_id` values must be unique, since they are the list's keys and a row's busy flag
   * stays with its key.
   */
  users: readonly User[];
  sectionTitle?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Whatever remains after the three named props is the action, spread onto each row.
 * `keyboardShouldPersistTaps` lets a tap reach a button while the keyboard is open, where it would
 * otherwise only close the keyboard.
 */
export function UserActionList<User extends PicturedUser & { user_id: string }>({
  users,
  sectionTitle,
  contentContainerStyle,
  ...action
}: UserActionListProps<User>) {
  return (
    <FlatList
      contentContainerStyle={contentContainerStyle}
      data={users}
      initialNumToRender={20}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(user) => user.user_id}
      ListHeaderComponent={sectionTitle ? <SectionHeaderRow title={sectionTitle} /> : null}
      renderItem={({ item }) => <UserActionRow user={item} {...action} />}
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * Digits of equal width and a minimum of 24 for `place` keep the pictures of neighbouring rows in
 * line, as long as the numbers fit.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 12, paddingHorizontal: 16 },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 8,
  },
  place: {
    ...Fonts.Styles.Body2,
    fontVariant: ['tabular-nums'],
    minWidth: 24,
    color: theme.secondaryText,
  },
  texts: { flex: 1, gap: 2 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  action: { fontFamily: Fonts.INTER_BOLD, fontSize: 14 },
}));
