/*
 * Shows a team's matchup for one week as a card with one side per team. `getRosterMatchup`
 * supplies both legs, and each side works out its own points and projection from the store, so the
 * figures follow the statistics as they come in. The same summing serves both figures, with the
 * category choosing which statistics are read and which server value is the fallback. A team
 * without a leg is reduced to its header, and without an opponent the card has a single side.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { formatPoints } from '@/rules/scoring';
import { getRosterMatchup, type Matchup } from '@/state/league';
import type { StatCategory } from '@/state/player';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { LeagueRosterTeamHeader } from './league_roster_team_header';
import { getPlayerPoints } from './player_week';

/** What the starters bring together. Until their statistics are here, the server's sum stands in. */
function getTotal(state: RootState, leg: Matchup, category: StatCategory): number {
  const { league_id: leagueId, round: week } = leg;
  const roster = state.league.rostersInLeagueMap[leagueId]?.[leg.roster_id];
  const points = (leg.starters ?? []).map((id) => {
    // The leg's own map comes first, as it belongs to that week; the roster's map is next, and a
    // bare id is the last resort, so that the points can still be asked for.
    const player = leg.player_map?.[id] ?? roster?.player_map?.[id] ?? { player_id: id };
    return getPlayerPoints(state, { leagueId, week, player }, category);
  });
  // Only missing values are dropped. A starter with 0 points counts as known, which a plain
  // truthiness test would get wrong.
  const known = points.filter((value) => value !== undefined);
  const fromServer = category === 'stat' ? leg.points : leg.proj_points;
  // One known value is enough to leave the server's sum aside: 10, undefined and 5.5 give 15.5,
  // whatever the server says. With none known its sum is used, and 0 if that is missing too.
  return known.length ? known.reduce((sum, value) => sum + value, 0) : (fromServer ?? 0);
}

interface SideProps {
  leg: Matchup;
  flip?: boolean;
}

function Side({ leg, flip = false }: SideProps) {
  const styles = themed.useThemedStyles();
  // `custom_points` replaces the sum even when it is 0, since `??` passes over only null and
  // undefined; the projection has no such override. The object is new on every run, so the shallow
  // comparison is needed to avoid a render at each change of the store.
  const { points, projection } = useAppSelectorShallowEqual((state) => ({
    points: leg.custom_points ?? getTotal(state, leg, 'stat'),
    projection: getTotal(state, leg, 'proj'),
  }));
  return (
    <View style={styles.side}>
      <LeagueRosterTeamHeader
        leagueId={leg.league_id}
        rosterId={leg.roster_id}
        flip={flip}
        avatarSize={36}
      />
      <View>
        <AppText style={[styles.points, flip && styles.right]}>{formatPoints(points)}</AppText>
        <AppText style={[styles.projection, flip && styles.right]}>
          {localize(KEYS.leagueNav.projected, { points: formatPoints(projection) })}
        </AppText>
      </View>
    </View>
  );
}

interface MatchupSummaryProps {
  leagueId: string;
  rosterId: number;
  week: number;
}

/** The team's week at a glance: its points over its projection, beside those of its opponent. */
export function MatchupSummary({ leagueId, rosterId, week }: MatchupSummaryProps) {
  const styles = themed.useThemedStyles();
  // The legs are compared one by one, because the pair may come in a new wrapper each time.
  const { leg, opponentLeg } = useAppSelectorShallowEqual((state) =>
    getRosterMatchup(state, leagueId, week, rosterId),
  );
  return (
    <View style={styles.card}>
      {leg ? (
        <Side leg={leg} />
      ) : (
        <LeagueRosterTeamHeader leagueId={leagueId} rosterId={rosterId} avatarSize={36} />
      )}
      {opponentLeg && (
        <>
          <View style={styles.divider} />
          <Side leg={opponentLeg} flip />
        </>
      )}
    </View>
  );
}

/**
 * `tabular-nums` gives all digits the same width, so the figures do not jitter while scores
 * change.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    flexDirection: 'row',
    gap: 12,
    margin: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  side: { flex: 1, minWidth: 0, gap: 12, justifyContent: 'space-between' },
  divider: { width: 1, backgroundColor: theme.gray500 },
  points: { ...Fonts.Styles.H3, color: theme.primaryText, fontVariant: ['tabular-nums'] },
  projection: { ...Fonts.Styles.Body3, color: theme.secondaryText, fontVariant: ['tabular-nums'] },
  right: { textAlign: 'right' },
}));
