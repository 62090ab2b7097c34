import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import { Avatar, type PicturedUser } from '../avatars';
import { Touchable } from '../buttons';
import { Row } from '../layout';
import { AppText } from '../text';
import { ColorsV2, createThemedStyleSheet, Fonts } from '../theme';
import { SectionHeaderRow } from './section_header_row';

interface Action<User> {
  actionText: string;
  actionTextColor?: string;
  onPressAction: (user: User) => void;
}

/** A user, and one thing to do with them. */
export function UserActionRow<User extends PicturedUser>({
  user,
  actionText,
  actionTextColor = ColorsV2.APP_MINT,
  onPressAction,
}: Action<User> & { user: User }) {
  const styles = themed.useThemedStyles();
  return (
    <Row style={styles.row}>
      <Avatar avatar={user.avatar} displayName={user.display_name} width={24} />
      <AppText numberOfLines={1} style={[styles.text, styles.name]}>
        {user.display_name}
      </AppText>
      <Touchable
        accessibilityLabel={`${actionText}: ${user.display_name}`}
        hitSlop={14}
        onPress={() => onPressAction(user)}
      >
        <AppText color={actionTextColor} style={styles.text}>
          {actionText}
        </AppText>
      </Touchable>
    </Row>
  );
}

interface UserActionListProps<User> extends Action<User> {
  users: readonly User[];
  sectionTitle?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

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

const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 12, minHeight: 48, paddingHorizontal: 16, backgroundColor: theme.backgroundDark },
  text: { fontFamily: Fonts.INTER_BOLD, fontSize: 14 },
  name: { flex: 1, color: theme.primaryText },
}));
