/*
 * Shows one person's profile: a card with picture, roles and buttons, then the mutual friends, or
 * a view to retry when the first fetch has failed. The data comes from useProfile, whose reload
 * goes on to the ban and friend buttons so that their changes are fetched again. For the signed-in
 * user, the record from the store fills in until the profile arrives, and the buttons lead to
 * their own activity and settings instead.
 */
import { ActivityIndicator } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { AccountPage, CARD_AVATAR_WIDTH, PersonCard } from '@/features/account';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getHasBanPermission } from '@/state/role';
import { Avatar } from '@/ui/avatars';
import { FailedView } from '@/ui/feedback';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { SettingsSection } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { BanButton } from './ban_button';
import { FriendAction } from './friend_action';
import { FriendsStrip } from './friends_strip';
import { RoundAction } from './round_action';
import { SafetyActions } from './safety_actions';
import { useProfile } from './use_profile';

interface UserProfileProps {
  userId: string;
  /** The channel that it is opened from: the roles and bans there show. */
  channelId?: string;
  /** These two stand in place of the fetched ones. */
  displayName?: string;
  /**
   * null counts as not given, just like undefined, because the fallback below uses ??.
   */
  avatar?: string | null;
}

/** The open screen may be handed somebody else, of whom it knows nothing yet. */
export const UserProfileScreen = (props: UserProfileProps) => (
  <UserProfile key={`${props.userId} ${props.channelId}`} {...props} />
);

function UserProfile({ userId, channelId, ...given }: UserProfileProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { navigate } = useAppNavigation();
  const { profile, hasFailed, reload } = useProfile(userId, channelId);
  // It is undefined for anybody else, so it serves both as the test for the own profile and as the
  // person to show before the fetch has ended.
  const self = useAppSelector(({ auth }) =>
    auth.user?.user_id === userId ? auth.user : undefined,
  );
  const isOwn = !!self;
  // Without a channel there is nothing to ban from, so this is false whatever the user's roles
  // are.
  const mayBan = useAppSelector((state) => !!channelId && getHasBanPermission(state, channelId));

  const person = profile?.user ?? self;
  const name = given.displayName ?? person?.display_name;
  const avatar = given.avatar ?? person?.avatar;
  // sort works in place, so the copy keeps the array in useProfile's state as it was fetched.
  // Roles with the orders 3, 1 and 2 show as 1, 2, 3.
  const roles = [...(profile?.rolesForCurrentChannel ?? [])].sort(
    (one, other) => one.role_order - other.role_order,
  );
  // Only a ban from the channel at hand counts; one from another channel shows neither the label
  // nor UNBAN.
  const isBanned = !!profile?.bans.some((ban) => ban.channel_id === channelId);
  const isLoading = !profile && !hasFailed;
  // The roles come with the profile, so the button waits while the first fetch runs. Somebody with
  // an admin role does not get it.
  const showBanButton = mayBan && !isLoading && !roles.some((role) => role.is_admin);

  const settingsButton = (
    <DefaultHeader.Button label="Settings" onPress={() => navigate('AccountSettingsScreen')}>
      <Icon color={theme.primaryText} name="settings-outline" size={24} />
    </DefaultHeader.Button>
  );
  // showBanButton already implies a channel, but the compiler cannot see that; the second test
  // narrows channelId to a string for BanButton.
  const banButton =
    showBanButton && channelId ? (
      <BanButton userId={userId} channelId={channelId} isBanned={isBanned} reload={reload} />
    ) : null;
  // Shown only as long as neither a picture nor a name is known: a spinner during the first fetch,
  // and a plain figure once it has ended.
  const placeholder = isLoading ? (
    <ActivityIndicator accessibilityLabel={localize(KEYS.feedback.loading)} color={theme.mint} />
  ) : (
    <Icon color={theme.gray500} name="person-circle" size={CARD_AVATAR_WIDTH} />
  );
  const picture = <Avatar avatar={avatar} displayName={name} highRes width={CARD_AVATAR_WIDTH} />;

  // FriendAction needs a profile, but SafetyActions only needs the id. After a failed first fetch
  // one can therefore still write to, block or report the person.
  return (
    <AccountPage rightContent={isOwn ? settingsButton : banButton}>
      <PersonCard avatar={avatar || name ? picture : placeholder} name={name}>
        {isBanned && <AppText style={styles.banned}>BANNED</AppText>}
        {roles.length > 0 && (
          <AppText style={styles.roles}>
            {roles.map((role) => role.name.toUpperCase()).join('  |  ')}
          </AppText>
        )}
        <Row style={styles.actions}>
          {isOwn && (
            <>
              <RoundAction
                caption="TOPICS"
                icon="newspaper"
                onPress={() => navigate('UserTopicsScreen')}
              />
              <RoundAction
                caption="COMMENTS"
                icon="chatbubbles"
                onPress={() => navigate('UserCommentsScreen')}
              />
            </>
          )}
          {!isOwn && !isLoading && (
            <>
              {profile && <FriendAction reload={reload} userId={userId} />}
              <SafetyActions person={{ user_id: userId, display_name: name, avatar }} />
            </>
          )}
        </Row>
      </PersonCard>
      {!isOwn && !!profile?.mutualFriends.length && (
        <SettingsSection title="MUTUAL FRIENDS">
          <FriendsStrip friends={profile.mutualFriends} />
        </SettingsSection>
      )}
      {hasFailed && <FailedView onRetry={reload} />}
    </AccountPage>
  );
}

/**
 * The row of actions is empty while somebody else's profile loads, and its minHeight holds the
 * place so that the card does not grow when the buttons come. Of the 106, the paddings of 20 and
 * 12 leave 74: 48 for the circle, 8 for the gap and 18 for the caption.
 */
const themed = createThemedStyleSheet((theme) => ({
  banned: {
    ...Fonts.Styles.Overline,
    position: 'absolute',
    top: 20,
    right: 16,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    color: theme.dark,
    backgroundColor: theme.salmon,
  },
  roles: { ...Fonts.Styles.Menu, color: theme.secondaryText, textAlign: 'center' },
  actions: { justifyContent: 'center', minHeight: 106, paddingTop: 20, paddingBottom: 12 },
}));
