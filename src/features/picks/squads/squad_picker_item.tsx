/*
 * Draws a squad in one of two forms. The selected one is a pill with a small avatar and the name;
 * the other is a framed picture, with the name below it unless hidden. Whether the user is invited
 * is looked up by the squad's id, while unread messages are found by comparing two message ids in
 * the record. Both facts set the frame's colour and decide which mark sits in its corner.
 */
import { View } from 'react-native';
import { useSquadInvitation } from '@/features/chat/panel/use_selected_squad';
import type { League } from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, getLabelColor, useAppTheme } from '@/ui/theme';
import { isGreaterThan } from '@/utils/ids';

/** What is known of a squad, even by somebody who is only invited. */
export type SquadRecord = Pick<League, 'league_id'> &
  Partial<Pick<League, 'name' | 'avatar' | 'last_read_id' | 'last_message_id'>>;

interface SquadPickerItemProps {
  league: SquadRecord;
  /**
   * The selected form can't be pressed, and it ignores `hideName`, `borderRadius` and `size`.
   */
  isSelected?: boolean;
  /** Without it nothing can be pressed. */
  onPress?: (leagueId: string) => void;
  hideName?: boolean;
  /**
   * Takes away the mail badge alone. The frame keeps the colour of an invitation, and the unread
   * dot stays hidden.
   */
  hideInviteIcon?: boolean;
  /**
   * The frame around the picture gets 2 more than this.
   */
  borderRadius?: number;
  /** Of the picture. */
  size?: number;
}

/**
 * The badge and the dot are measured for a picture of this size and grow with it.
 */
const USUAL_SIZE = 32;

/** One squad among those to choose from. */
export function SquadPickerItem({
  league,
  isSelected,
  onPress,
  hideName,
  hideInviteIcon,
  borderRadius = 8,
  size = USUAL_SIZE,
}: SquadPickerItemProps) {
  const styles = themed.useThemedStyles();
  const { lilac, gray400, white } = useAppTheme();
  const { league_id: leagueId, name = '', avatar, last_message_id: last } = league;
  const isInvited = !!useSquadInvitation(leagueId);
  // With no message there is nothing unread. With messages but no id read so far, '0' stands in,
  // so that any greater id counts as unread.
  const isUnread = !!last && isGreaterThan(last, league.last_read_id ?? '0');
  // A size of 48 gives 1.5, which makes the badge 27, its icon 18 and the dot 18.
  const scale = size / USUAL_SIZE;
  // Made once for both forms below; each places it at its own top right corner.
  const badge = isInvited && !hideInviteIcon && (
    <View style={[styles.badge, { width: 18 * scale, height: 18 * scale }]}>
      <Icon color={white} name="mail" size={12 * scale} />
    </View>
  );

  if (isSelected) {
    // The name's colour depends on this ground: on lilac it is derived from lilac, on white it is
    // navy.
    const ground = isInvited ? lilac : white;
    return (
      <View aria-current="true" style={[styles.pill, { backgroundColor: ground }]}>
        <AvatarLeague avatar={avatar} name={name} sport="lounge" width={24} />
        <AppText
          color={isInvited ? getLabelColor(lilac) : ColorsV2.APP_NAVY}
          numberOfLines={1}
          style={styles.pillName}
        >
          {name}
        </AppText>
        {badge}
      </View>
    );
  }
  // The frame's border is 2 wide, so its radius is 2 more than the picture's to keep the curves
  // parallel: 10 around 8. The dot and the badge share a corner, and an invitation takes
  // precedence over unread messages.
  const content = (
    <>
      <View
        style={[
          styles.frame,
          {
            borderRadius: borderRadius + 2,
            borderColor: isUnread || isInvited ? lilac : gray400,
          },
        ]}
      >
        <View style={[styles.picture, { borderRadius }]}>
          <AvatarLeague avatar={avatar} name={name} sport="lounge" width={size} />
        </View>
        {isUnread && !isInvited && (
          <View
            accessibilityLabel="Unread"
            role="img"
            style={[styles.dot, { width: 12 * scale, height: 12 * scale }]}
          />
        )}
        {badge}
      </View>
      {!hideName && (
        <AppText mayEnd numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
      )}
    </>
  );
  // A plain view, so that an item without a handler doesn't present itself as a button.
  if (!onPress) return <View style={styles.item}>{content}</View>;
  return (
    <Touchable accessibilityLabel={name} onPress={() => onPress(leagueId)} style={styles.item}>
      {content}
    </Touchable>
  );
}

/**
 * The frame doesn't clip, since the marks reach beyond its corner. The avatar is clipped by
 * `picture` inside it.
 */
const themed = createThemedStyleSheet((theme) => ({
  item: { alignItems: 'center', gap: 4 },
  frame: { borderWidth: 2 },
  picture: { overflow: 'hidden' },
  name: { ...Fonts.Styles.Caption1, maxWidth: 56, color: theme.gray200 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingLeft: 8,
    paddingRight: 14,
    borderRadius: 20,
  },
  pillName: { ...Fonts.Styles.Body2Bold, maxWidth: 135 },
  dot: {
    position: 'absolute',
    top: -5,
    right: -5,
    borderRadius: 8,
    backgroundColor: theme.lilac,
  },
  badge: {
    position: 'absolute',
    top: -7,
    right: -7,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.purple,
  },
}));
