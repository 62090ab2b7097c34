/*
 * Checks the lineup of the user's team and lists the places that are empty or filled by a player
 * who is out or in doubt. It narrows down step by step from league to draft state to own team, and
 * each step that fails ends in a notice or the waiting screen. Only with a team at hand are the
 * gaps looked up and drawn. Below them stands the reminder picker, or a hint on how to allow
 * notifications when that permission isn't granted.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Fonts, type MiniProps, Text, Theme } from 'tavolen-minis';
import { findLeague } from '../shared/league';
import { Notice, Waiting } from '../shared/notice';
import { findGaps, findOwnTeam, type Gap } from './gaps';
import { ReminderPicker } from './reminder';

/** Says who of the user's starters sits out, and reminds him to look again. */
export default function LineupCheck({
  context,
  entitlements,
  actions,
  _onLoadComplete,
}: MiniProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: said once
  useEffect(_onLoadComplete, []);
  const league = findLeague(context);
  if (!league) return <Notice text="Join a league to have your lineup checked." />;
  // Before and during the draft there is no full lineup to judge, so the check stops ahead of the
  // search for a team.
  if (league.status === 'pre_draft' || league.status === 'drafting') {
    return <Notice text={`${league.name} has yet to draft its teams.`} />;
  }
  const team = findOwnTeam(context, league);
  // Undefined means that the teams or the user aren't loaded yet, null that no team is his. This
  // test has to come first: the next one is true for both and would tell a user with a team that
  // he has none while it loads.
  if (team === undefined) return <Waiting />;
  if (!team) return <Notice text={`You have no team in ${league.name}.`} />;
  // Worked out on each render and not kept in state, so the list follows the context whenever the
  // app renders the mini again.
  const gaps = findGaps(context, league, team);
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Text style={styles.league}>{league.name}</Text>
        <Text accessibilityRole="header" style={styles.result}>
          {describe(gaps.length)}
        </Text>
        {gaps.length > 0 && (
          <View style={styles.card}>
            {gaps.map((gap, index) => (
              <GapRow gap={gap} key={`${gap.slot} ${index}`} isFirst={index === 0} />
            ))}
          </View>
        )}
      </ScrollView>
      {entitlements['action:push_notification'] ? (
        <ReminderPicker actions={actions} leagueName={league.name} />
      ) : (
        <Text style={styles.hint}>
          To be reminded before kickoff, allow notifications under “Manage Permissions” in the menu
          above.
        </Text>
      )}
    </View>
  );
}

/**
 * Gives "1 place needs a look" for 1, and "3 places need a look" for 3.
 */
function describe(count: number): string {
  if (count === 0) return 'Everybody is ready to play';
  return count === 1 ? '1 place needs a look' : `${count} places need a look`;
}

/**
 * Every underscore in the slot's name becomes a space, so a long name can wrap in its narrow
 * column.
 */
const GapRow = ({ gap: { slot, reason }, isFirst }: { gap: Gap; isFirst: boolean }) => (
  <View style={[styles.row, !isFirst && styles.line]}>
    <Text style={styles.slot}>{slot.replace(/_/g, ' ')}</Text>
    <Text style={styles.reason}>{reason}</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.backgroundBase },
  page: { padding: 16 },
  league: { ...Fonts.Styles.Body3, color: Theme.secondaryText },
  result: { ...Fonts.Styles.H4, lineHeight: 28, marginBottom: 16, color: Theme.primaryText },
  card: { borderRadius: 16, backgroundColor: Theme.backgroundCard },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  line: { borderTopWidth: 1, borderTopColor: Theme.gray600 },
  slot: { ...Fonts.Styles.Menu, width: 48, color: Theme.secondaryText },
  reason: { ...Fonts.Styles.Body2, flex: 1, lineHeight: 20, color: Theme.primaryText },
  hint: {
    ...Fonts.Styles.Body3,
    lineHeight: 18,
    padding: 16,
    color: Theme.secondaryText,
    textAlign: 'center',
  },
});
