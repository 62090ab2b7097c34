/*
 * Lays out one line of the standings: rank, avatar, a stack of names and record, then the values
 * in columns of fixed width. The row works out by itself whether it belongs to the signed-in user
 * and tints its background if so. A badge over the avatar's lower edge tells how many places the
 * team has moved, and is left out at 0. The column widths are exported, because the table's header
 * uses them for its titles.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Avatar } from '@/ui/avatars';
import { AppText, AutoShrinkText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';

export interface StandingsTableRowProps {
  rank: number;
  avatar?: string | null;
  displayName: string;
  teamName: string;
  record: string;
  /**
   * Drawn from left to right in the given order, with the index as key, so a position should keep
   * its meaning between renders.
   */
  values: readonly (string | number)[];
  ownerId?: string | null;
  /** The places that the team has gained since the week before, or lost. */
  rankDifference?: number;
  sport: string;
}

/**
 * The height of the badge, and twice its corner radius, which makes its ends round.
 */
const BADGE_SIZE = 20;

/** A team among the others of its League of Legends league. */
export function StandingsTableRow({ rankDifference = 0, ...props }: StandingsTableRowProps) {
  const { rank, avatar, displayName, teamName, record, values, ownerId, sport } = props;
  const styles = themed.useThemedStyles();
  const { getColorForSport, mint, salmon } = useAppTheme();
  // Without the check of ownerId, a team that has no owner would match a missing user id, as
  // undefined equals undefined, and be tinted as the user's own.
  const isOwn = useAppSelector(({ auth }) => !!ownerId && auth.user?.user_id === ownerId);
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // Only read where the difference isn't 0. A difference of -2 gives "↓2" in salmon with the label
  // "Down 2", and 3 gives "↑3" in mint with "Up 3". The sign is carried by the arrow, hence
  // Math.abs.
  const hasRisen = rankDifference > 0;
  return (
    <View
      style={[
        styles.row,
        isOwn && { backgroundColor: hexToRbgWithOpacity(getColorForSport(sport), 0.2) },
      ]}
    >
      <FixedTextSize>
        <AppText style={styles.rank}>{rank}</AppText>
      </FixedTextSize>
      <View>
        <Avatar avatar={avatar} displayName={displayName} width={isSmallScreen ? 30 : 48} />
        {rankDifference !== 0 && (
          <View
            aria-label={`${hasRisen ? 'Up' : 'Down'} ${Math.abs(rankDifference)}`}
            role="img"
            style={[
              styles.badge,
              isSmallScreen && styles.belowSmall,
              { backgroundColor: hasRisen ? mint : salmon },
            ]}
          >
            <FixedTextSize>
              <AppText style={styles.change}>
                {`${hasRisen ? '↑' : '↓'}${Math.abs(rankDifference)}`}
              </AppText>
            </FixedTextSize>
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <AutoShrinkText style={styles.name} text={displayName} />
        <AppText numberOfLines={2} style={styles.detail}>
          {teamName}
        </AppText>
        <AppText style={styles.detail}>{record}</AppText>
      </View>
      <FixedTextSize>
        {values.map((value, index) => (
          <AppText
            key={index}
            numberOfLines={1}
            style={[styles.value, isSmallScreen && valueColumn.narrow]}
          >
            {value}
          </AppText>
        ))}
      </FixedTextSize>
    </View>
  );
}

/** Shared with the titles above them. */
export const valueColumn = StyleSheet.create({
  usual: { width: 54, textAlign: 'right' },
  narrow: { width: 46 },
});

/**
 * The badge is 20 high. At a bottom of -6 it covers 14 of the larger avatar, and at -13 only 7 of
 * the smaller one. In the texts column minWidth 0 lets long names shrink instead of pushing the
 * values out of the row. Tabular figures keep digits equally wide, so right-aligned numbers stand
 * under each other.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingRight: 12,
  },
  rank: { ...Fonts.Styles.Body2Bold, width: 32, textAlign: 'center', color: theme.primaryText },
  badge: {
    position: 'absolute',
    bottom: -6,
    alignSelf: 'center',
    minWidth: 25,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // The smaller avatar keeps its middle free.
  belowSmall: { bottom: -13 },
  change: { ...Fonts.Styles.Caption1Bold, fontSize: 10, color: theme.backgroundDark },
  texts: { flex: 1, minWidth: 0, paddingLeft: 10 },
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 19, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.secondaryText },
  value: {
    ...Fonts.Styles.Body3,
    ...valueColumn.usual,
    fontSize: 11,
    color: theme.secondaryText,
    fontVariant: ['tabular-nums'],
  },
}));
