/*
 * Renders a league's standings as a table with record and points, where a press on a row opens
 * that team. The tab reads rosters and members from the store, sorts the rosters and pairs each
 * with its owner. The row turns these into texts and keeps no state. Headings and rows share their
 * column styles, which is what keeps them in line.
 */
import { Pressable, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { sortRostersByLeagueStanding } from '@/rules/league';
import { formatPoints } from '@/rules/scoring';
import { getRecordText, getTeamAvatar, getTeamName } from '@/rules/teams';
import type { LeagueUser, Roster } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useMyRosterId } from '../hooks';
import { openTeam } from '../rosters/open_team';
import { getPointsFor } from './standings';

/** All teams of the league, best first. */
export function StandingsTab({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  // The fallback stands outside the selector on purpose: a new array made inside it would differ
  // at each call and cause needless renders. Before the rosters arrive, the table has only its
  // headings.
  const rosters = useAppSelector((state) => state.league.rostersInLeague[leagueId]) ?? [];
  const members = useAppSelector((state) => state.league.usersInLeagueMap[leagueId]) ?? {};
  // As long as this matches no roster, no row is marked as the user's own.
  const ownRosterId = useMyRosterId(leagueId);

  return (
    <View>
      <View style={styles.headings}>
        <AppText accessibilityRole="header" style={[styles.heading, styles.team]}>
          {localize(KEYS.leagueDetail.standings)}
        </AppText>
        <AppText style={[styles.heading, styles.record]}>
          {localize(KEYS.leagueDetail.record)}
        </AppText>
        <AppText style={[styles.heading, styles.points]}>
          {localize(KEYS.leagueDetail.pointsFor)}
        </AppText>
      </View>
      {sortRostersByLeagueStanding(rosters).map((roster, index) => (
        <StandingsRow
          isOwn={roster.roster_id === ownRosterId}
          key={roster.roster_id}
          owner={members[roster.owner_id ?? '']}
          rank={index + 1}
          roster={roster}
        />
      ))}
    </View>
  );
}

interface StandingsRowProps {
  roster: Roster;
  /**
   * Undefined when the members map has no entry for the roster's owner_id, for instance while the
   * members are still missing from the store.
   */
  owner: LeagueUser | undefined;
  /**
   * The place in the sorted list, from 1. Teams with equal results still get different ranks, such
   * as 3 and 4.
   */
  rank: number;
  isOwn: boolean;
}

function StandingsRow({ roster, owner, rank, isOwn }: StandingsRowProps) {
  const styles = themed.useThemedStyles();
  const { league_id: leagueId, roster_id: rosterId } = roster;
  // The roster id goes along because the owner may be missing. The handle below is left out in
  // that case, while the avatar uses this same name.
  const name = getTeamName(owner, rosterId);
  const record = getRecordText(roster);
  // Whole points and hundredths are joined before formatting: 900 with a decimal part of 9 is
  // 900.09, not 900.9.
  const points = formatPoints(getPointsFor(roster));

  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => openTeam(leagueId, rosterId)}
      style={({ pressed }) => [styles.row, isOwn && styles.ownRow, pressed && styles.pressed]}
    >
      <AppText style={styles.rank}>{rank}</AppText>
      <Avatar avatar={getTeamAvatar(owner)} displayName={name} noBorder width={32} />
      <View style={styles.team}>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        {owner && (
          <AppText numberOfLines={1} style={styles.handle}>
            {`@${owner.display_name}`}
          </AppText>
        )}
      </View>
      <AppText style={[styles.figure, styles.record]}>{record}</AppText>
      <AppText style={[styles.figure, styles.points]}>{points}</AppText>
    </Pressable>
  );
}

/**
 * The team column takes the free width and may shrink below its text, so a long name is cut
 * instead of pushing the figures out. Record and points have minimum widths to line up under their
 * headings, and digits of equal width keep the numbers even from row to row.
 */
const themed = createThemedStyleSheet((theme) => ({
  headings: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  heading: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
  },
  ownRow: { backgroundColor: theme.backgroundCard },
  pressed: { opacity: 0.7 },
  rank: { ...Fonts.Styles.Body2Bold, width: 20, textAlign: 'center', color: theme.secondaryText },
  team: { flex: 1, minWidth: 0 },
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 20, color: theme.primaryText },
  handle: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.secondaryText },
  figure: { ...Fonts.Styles.Body2, color: theme.primaryText, fontVariant: ['tabular-nums'] },
  record: { minWidth: 48, textAlign: 'right' },
  points: { minWidth: 64, textAlign: 'right' },
}));
