/*
 * Draws the tab of a league that hasn't finished its draft: a card with the state of the draft and
 * the number of teams joined, then a list of those teams. The league record comes in as a prop,
 * while the rosters are read from the store, so a newcomer appears as soon as the rosters there
 * change. The week props that the other tabs share are left unused.
 */
import { ScrollView, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { useBottomTabBarControls } from '@/navigation';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { LeagueRosterTeamHeader } from '../rosters/league_roster_team_header';
import type { LeagueTabProps } from './league_tabs';

/** Before the season: how the draft stands, and who has joined. */
export function DraftTab({ league }: LeagueTabProps) {
  const { league_id: leagueId, total_rosters: total, status } = league;
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  // The bar's height is added to the bottom padding, so that the last team can be scrolled clear
  // of it: a bar of 50 gives 66.
  const { height, scrollViewProps } = useBottomTabBarControls();
  // The fallback stands outside the selector. Inside, it would hand back a new array at each call
  // and look like a change.
  const rosters = useAppSelector((state) => state.league.rostersInLeague[leagueId]) ?? [];
  // A roster without an owner is an open place. With 12 rosters, 9 of them owned, the card says 9
  // of 12 and the list has 9 rows.
  const joined = rosters.filter((roster) => roster.owner_id);
  // Any other status that leads to this tab counts as a draft still ahead.
  const isRunning = status === 'drafting';

  return (
    <ScrollView
      {...scrollViewProps}
      contentContainerStyle={[styles.content, { paddingBottom: height + 16 }]}
    >
      <View style={styles.card}>
        <Icon color={mint} name={isRunning ? 'time' : 'calendar'} size={28} />
        <View style={styles.texts}>
          <AppText accessibilityRole="header" style={styles.title}>
            {localize(isRunning ? KEYS.leagueDetail.draftRunning : KEYS.leagueDetail.draftAhead)}
          </AppText>
          <AppText style={styles.detail}>
            {localize(KEYS.leagueNav.teamsJoined, { joined: joined.length, total })}
          </AppText>
        </View>
      </View>
      <AppText accessibilityRole="header" style={styles.heading}>
        {localize(KEYS.common.Teams)}
      </AppText>
      <View style={styles.list}>
        {joined.map(({ roster_id: rosterId }) => (
          <LeagueRosterTeamHeader
            avatarSize={36}
            key={rosterId}
            leagueId={leagueId}
            rosterId={rosterId}
          />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The texts take the width that the icon leaves; minWidth 0 lets them shrink and wrap inside the
 * card.
 */
const themed = createThemedStyleSheet((theme) => ({
  content: { padding: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  texts: { flex: 1, minWidth: 0 },
  title: { ...Fonts.Styles.Subhead, lineHeight: 22, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body2, marginTop: 2, lineHeight: 20, color: theme.secondaryText },
  heading: {
    ...Fonts.Styles.Menu,
    marginTop: 24,
    marginBottom: 12,
    color: theme.secondaryText,
    textTransform: 'uppercase',
  },
  list: { gap: 16 },
}));
