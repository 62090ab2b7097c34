import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getLabelColor, useAppTheme } from '@/ui/theme';
import type { Person } from './tiles';
import { useInvitation, useWithdrawal } from './use_invitations';

const SIZE = 48;
const GAP = 12;

interface TileProps {
  name: string;
  /** What a press does, for screen readers; it holds the name. */
  label?: string;
  color?: string;
  isFaded?: boolean;
  isBusy?: boolean;
  children: ReactNode;
  onPress: () => void;
}

function Tile({ name, label, color, isFaded, isBusy, children, onPress }: TileProps) {
  const styles = themed.useThemedStyles();
  return (
    <Animated.View layout={LinearTransition.duration(250)}>
      <Touchable
        accessibilityLabel={label}
        aria-busy={isBusy}
        onPress={onPress}
        style={styles.tile}
      >
        {children}
        <TightText color={color} style={[styles.name, isFaded && styles.quiet]}>
          {name}
        </TightText>
      </Touchable>
    </Animated.View>
  );
}

export function InviteTile({ color, onPress }: { color: string; onPress: () => void }) {
  const styles = themed.useThemedStyles();
  return (
    <Tile color={color} name="INVITE" onPress={onPress}>
      <Center style={[styles.disc, { backgroundColor: color }]}>
        <Icon color={getLabelColor(color)} name="add" size={28} />
      </Center>
    </Tile>
  );
}

export function MoreTile({ count, onPress }: { count: number; onPress: () => void }) {
  const styles = themed.useThemedStyles();
  return (
    <Tile label={`+${count} more`} name="more" onPress={onPress}>
      <Center style={styles.disc}>
        <AppText style={styles.count}>{`+${count}`}</AppText>
      </Center>
    </Tile>
  );
}

interface InviteFriendItemProps {
  leagueId: string;
  friend: Person;
  color: string;
  /** Waits for an answer; otherwise it can be asked. */
  isPending?: boolean;
}

/** Somebody who has been invited to a league, or could be. */
export function InviteFriendItem({ leagueId, friend, color, isPending }: InviteFriendItemProps) {
  const styles = themed.useThemedStyles();
  const { gray500, primaryText } = useAppTheme();
  const { name, avatar } = friend;
  const invitation = useInvitation(leagueId);
  const withdrawal = useWithdrawal(leagueId);
  const isBusy = invitation.loading || withdrawal.loading;
  const [badge, badgeColor]: [IconName, string] = isPending ? ['time', gray500] : ['add', color];
  return (
    <Tile
      isBusy={isBusy}
      isFaded={!isPending}
      label={isPending ? `Withdraw the invitation of ${name}` : `Invite ${name}`}
      name={name}
      onPress={() => (isPending ? withdrawal.withdraw(friend) : invitation.invite(friend))}
    >
      <View>
        <View style={!isPending && styles.faded}>
          <Avatar avatar={avatar} displayName={name} width={SIZE} />
        </View>
        {isBusy && <ActivityIndicator aria-hidden color={color} style={StyleSheet.absoluteFill} />}
        <Center style={[styles.badge, { backgroundColor: badgeColor }]}>
          <Icon color={isPending ? primaryText : getLabelColor(color)} name={badge} size={12} />
        </Center>
      </View>
    </Tile>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  tile: { width: SIZE + GAP, alignItems: 'center', gap: 8 },
  disc: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: theme.gray500 },
  count: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  name: { ...Fonts.Styles.Body3, maxWidth: SIZE + GAP / 2, color: theme.primaryText },
  quiet: { opacity: 0.5 },
  faded: { opacity: 0.3 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -2,
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: theme.backgroundCard,
  },
}));
