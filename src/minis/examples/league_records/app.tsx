/*
 * Shows a league's highest scores, widest wins and longest streaks as three ranked cards. The
 * league and the number of its scored weeks come from the context; the weeks that are loaded go
 * through findRecords, and each resulting list is drawn by the same card component with its own
 * wording. Until there is enough to show, a waiting screen or a one-sentence notice takes the
 * page's place. Only the patience timer is state here; the rest is worked out anew on each render.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Fonts, type MiniContext, type MiniProps, Text, Theme } from 'tavolen-minis';
import { findLeague } from '../shared/league';
import { Notice, Waiting } from '../shared/notice';
import { type Feat, findRecords, type Week } from './records';

/** Each week that comes may put another team on top, so they show together, unless one takes too long. */
const PATIENCE = 4000;

/** The best of a league's season, week by week. */
export default function LeagueRecords({ context, _onLoadComplete }: MiniProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: said once
  useEffect(_onLoadComplete, []);
  // Turns false once, 4 seconds after mounting, and isn't set back while the screen stays mounted.
  const [isPatient, setPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setPatient(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  // The hooks stand above this line because the returns below may end a render early, and React
  // needs the same hooks in each render.
  const league = findLeague(context);
  if (!league) return <Notice text="Join a league to see its records." />;

  const lastWeek = league.settings.last_scored_leg ?? 0;
  if (lastWeek < 1) return <Notice text="The first records fall when week 1 is over." />;

  // Reading a week that isn't here yet has the app fetch it.
  const weeks = Array.from({ length: lastWeek }, (_, index): Week | undefined => {
    // Weeks count from 1 and the index from 0, so index 0 reads week 1. The ascending order
    // matters later: streaks are built by walking the weeks as they come.
    const sides = context.matchupsInLeagueMap[league.league_id][index + 1];
    return sides && { week: index + 1, sides: Object.values(sides) };
  }).filter((week) => !!week);
  const nameOf = createNames(context, league.league_id);
  // With 10 scored weeks and 7 loaded, the page waits while patient, then shows "7 of 10 weeks".
  // After that a single loaded week is enough, but none at all still means waiting. Missing names
  // hold the page back however long it takes.
  const isWaiting = isPatient ? weeks.length < lastWeek : weeks.length === 0;
  if (isWaiting || !nameOf) return <Waiting />;

  const { scores, wins, streaks } = findRecords(weeks);
  return (
    <ScrollView
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      tabIndex={0}
    >
      <Text style={styles.league}>
        {league.name} · {weeks.length < lastWeek ? `${weeks.length} of ` : ''}
        {lastWeek} weeks
      </Text>
      <Records
        describe={({ from }) => `Week ${from}`}
        feats={scores}
        format={toPoints}
        nameOf={nameOf}
        title="Highest scores"
      />
      <Records
        describe={({ from, loserId }) => `Week ${from}, against ${nameOf(loserId)}`}
        feats={wins}
        format={(value) => `+${toPoints(value)}`}
        nameOf={nameOf}
        title="Widest wins"
      />
      <Records
        describe={({ from, to }) => `Weeks ${from} to ${to}`}
        feats={streaks}
        format={(value) => `${value} wins`}
        nameOf={nameOf}
        title="Longest streaks"
      />
    </ScrollView>
  );
}

/**
 * Two decimals throughout, so 101.5 reads 101.50 and the values line up in their column.
 */
const toPoints = (points: number) => points.toFixed(2);

/** Nothing until the teams and their owners are here. */
function createNames(context: MiniContext, leagueId: string) {
  const rosters = context.rostersInLeagueMap[leagueId];
  const users = context.usersInLeagueMap[leagueId];
  if (!rosters || !users) return undefined;
  return (rosterId?: number) => {
    // Goes from the roster to its owner's id and from there to the user; a gap on the way leaves
    // the owner undefined instead of throwing.
    const owner = users[rosters[rosterId ?? 0]?.owner_id ?? ''];
    // The team's own name comes first, then the owner's, then for instance "Team 3". Unlike ??, ||
    // also passes over a name that is empty.
    return owner?.metadata?.team_name || owner?.display_name || `Team ${rosterId}`;
  };
}

interface RecordsProps {
  title: string;
  feats: readonly Feat[];
  /**
   * Turns a roster id into the name shown. The wins card also calls it for the loser, inside its
   * describe.
   */
  nameOf: (rosterId?: number) => string;
  format: (value: number) => string;
  describe: (feat: Feat) => string;
}

/**
 * Expects feats already sorted, best first: the place is just the index plus 1, and index 0 gets
 * the highlight. An empty list draws nothing, title included, as with streaks after week 1, since
 * a streak takes two wins.
 */
function Records({ title, feats, nameOf, format, describe }: RecordsProps) {
  if (feats.length === 0) return null;
  return (
    <View>
      <Text accessibilityRole="header" style={styles.title}>
        {title.toUpperCase()}
      </Text>
      <View style={styles.card}>
        {feats.map((feat, place) => (
          <View
            key={`${feat.rosterId} ${feat.from}`}
            style={[styles.row, place > 0 && styles.line]}
          >
            <Text style={[styles.place, place === 0 && styles.first]}>{place + 1}</Text>
            <View style={styles.words}>
              <Text numberOfLines={1} style={styles.name}>
                {nameOf(feat.rosterId)}
              </Text>
              <Text numberOfLines={1} style={styles.detail}>
                {describe(feat)}
              </Text>
            </View>
            <Text style={[styles.value, place === 0 && styles.first]}>{format(feat.value)}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.backgroundBase },
  page: { padding: 16, paddingBottom: 32, gap: 24 },
  league: { ...Fonts.Styles.Body3, color: Theme.secondaryText, marginBottom: -8 },
  title: { ...Fonts.Styles.Menu, color: Theme.secondaryText, marginBottom: 8 },
  card: { borderRadius: 16, backgroundColor: Theme.backgroundCard },
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  line: { borderTopWidth: 1, borderTopColor: Theme.gray600 },
  place: { ...Fonts.Styles.Body2Bold, width: 16, color: Theme.secondaryText },
  words: { flex: 1 },
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 20, color: Theme.primaryText },
  detail: { ...Fonts.Styles.Body3, lineHeight: 17, color: Theme.secondaryText },
  value: {
    ...Fonts.Styles.Body2Bold,
    fontVariant: ['tabular-nums'],
    color: Theme.primaryText,
  },
  first: { color: Theme.mint },
});
