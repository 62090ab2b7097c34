/*
 * Draws one pressable line for a place in a draft order, taken or empty. Whether `user` is present
 * decides the text colour, the picture and the headline together, while the position text beneath
 * is built the same way for both. The press props aren't read here: they are spread onto the outer
 * Touchable.
 */
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { KEYS, localize } from '@/core/localisation';
import {
  getTeamAvatarAndDisplayName,
  type TeamMember,
  type TeamMetadata,
} from '@/utils/member_team';
import { Avatar } from '../avatars';
import { Touchable } from '../buttons';
import { Picture } from '../images';
import { AppText } from '../text';
import { Fonts, useGetTheme } from '../theme';

interface DraftPositionTeamRowProps {
  /** The slot's position, from 0. */
  index: number;
  /** Nobody, in an empty slot. */
  user?: TeamMember | null;
  team?: TeamMetadata | null;
  onPress?: () => void;
  disabled?: boolean;
}

/**
 * Also gives the corner radius in the styles: half of 40 is 20, which makes a box 40 wide and high
 * a circle. Change the size here and the rounding follows.
 */
const PICTURE = 40;

/** One slot of a draft order. */
export function DraftPositionTeamRow({ index, user, team, ...press }: DraftPositionTeamRowProps) {
  const theme = useGetTheme();
  // Runs for an empty slot too, but its two results are read only in the branches that have a
  // user.
  const { teamAvatar, teamDisplayName } = getTeamAvatarAndDisplayName(team, user);
  const color = user ? theme.primaryTextColor : theme.secondaryTextColor;
  // Counted from 1 for display: an `index` of 0 gives 1 in the rank, in an empty slot's headline
  // and in the position text.
  const slot = index + 1;
  const texts = KEYS.leagueTeamItem;

  return (
    <Touchable style={styles.row} {...press}>
      <AppText color={color} style={styles.rank}>
        {slot}
      </AppText>
      <View style={[styles.picture, { backgroundColor: theme.secondaryBackgroundColor }]}>
        {user ? (
          <Avatar avatar={teamAvatar} displayName={teamDisplayName} width={PICTURE} />
        ) : (
          <Picture size={PICTURE} source={AppImages.empty_avatar} style={styles.round} />
        )}
      </View>
      <View style={styles.lines}>
        <AppText color={color} numberOfLines={2} style={Fonts.Styles.Body2Bold}>
          {user
            ? `${teamDisplayName} (${user.user_display_name ?? ''})`
            : localize(texts.header, { team: slot })}
        </AppText>
        <AppText color={theme.secondaryTextColor} style={Fonts.Styles.Body3}>
          {localize(texts.draftPosition, { position: slot })}
        </AppText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  rank: { ...Fonts.Styles.Subhead, minWidth: 32 },
  picture: { borderRadius: PICTURE / 2, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)' },
  round: { borderRadius: PICTURE / 2 },
  lines: { flex: 1, gap: 2, marginLeft: 16 },
});
