import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import type { InviteMetadata } from '@/state/invite';
import { Avatar, AvatarChannel, AvatarLeague } from '@/ui/avatars';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Center } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import type { Description } from './describe_invitation';
import type { InvitationKind } from './kinds';

const SIZE = 44;

interface InvitationCardProps extends Omit<Description, 'sentence'> {
  kind: InvitationKind;
  avatar?: string | null;
  sport?: string | null;
  /** What is to be said about it. */
  children: ReactNode;
}

const PICTURES: Record<
  InvitationKind,
  (from: Pick<InviteMetadata, 'avatar' | 'sport'> & { name: string }) => ReactNode
> = {
  channel: ({ avatar, name, sport }) => (
    <AvatarChannel avatar={avatar} name={name} sport={sport} width={SIZE} />
  ),
  draft: () => <Picture size={SIZE} source={AppImages.draftboard_football} />,
  picks: ({ avatar, name }) => (
    <AvatarLeague avatar={avatar} name={name} sport="lounge" width={SIZE} />
  ),
  league: ({ avatar, name, sport }) => (
    <AvatarLeague avatar={avatar} name={name} sport={sport ?? undefined} width={SIZE} />
  ),
  friend: ({ avatar, name }) => (
    <View>
      <Avatar avatar={avatar} displayName={name} width={SIZE} />
      <Center style={styles.badge}>
        <Icon color={ColorsV2.APP_NAVY} name="person-add" size={11} />
      </Center>
    </View>
  ),
};

/** What an invitation is for. */
export function InvitationCard({ children, ...target }: InvitationCardProps) {
  return (
    <>
      <Picture size={200} source={AppImages.invite_tutorial} />
      <InvitationTarget {...target} />
      {children}
    </>
  );
}

/** The name with its picture, as far as they are known. */
export function InvitationTarget(props: Omit<InvitationCardProps, 'children'>) {
  const { kind, name, description, avatar, sport } = props;
  if (!name) return null;
  return (
    <View style={styles.row}>
      <View aria-hidden>{PICTURES[kind]({ avatar, sport, name })}</View>
      <View style={styles.texts}>
        <AppText numberOfLines={1} role="heading" style={styles.name}>
          {name}
        </AppText>
        {!!description && <AppText style={styles.description}>{description}</AppText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: ColorsV2.APP_DARK_GREY_BLUE,
  },
  texts: { flex: 1, gap: 2 },
  name: { ...Fonts.Styles.H4, color: '#ffffff' },
  description: { ...Fonts.Styles.Body2, color: ColorsV2.APP_GREY_200 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: ColorsV2.APP_MINT,
  },
});
