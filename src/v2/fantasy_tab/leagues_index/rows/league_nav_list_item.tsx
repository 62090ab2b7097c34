/*
 * Draws the card of one league from a single row object that a memoized selector derives from the
 * store. The row decides which preview fills the lower part: the pool's, the count of joined teams
 * before the season, or the matchup if there is one. Pressing the card opens the league, while the
 * draft row lies outside that pressable and leads elsewhere. If a week of the matchup is missing,
 * a component without any output requests it, and the row is derived anew once the store has it.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelectorDeepEqual } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getMatchupLegs } from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { BarePressable } from '@/ui/buttons';
import { useLoadWhenMissing } from '@/ui/hooks';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { LeagueDraftRow } from './league_draft_row';
import { createLeagueRowSelector } from './league_row';
import { MatchupPreview } from './matchup_preview';
import { OpenTransactionsCount } from './open_transactions_count';
import { PoolPreview } from './pool_preview';
import { UnreadCount } from './unread_count';

/** League states that are named on the card; in season the matchup speaks for itself. */
const STATUS_NAMES: Partial<Record<string, (typeof KEYS.leagueNav.status)['drafting']>> =
  KEYS.leagueNav.status;

/** One league of the list, with how the user's week is going. */
export const LeagueNavListItem = memo(function LeagueNavListItem({
  leagueId,
}: {
  leagueId: string;
}) {
  const navigation = useAppNavigation();
  // React calls the factory once, on mount, and keeps the selector it returns. Creating one on
  // each render would throw its memoized result away every time.
  const [getRow] = useState(createLeagueRowSelector);
  // The selector builds a new object whenever one of its inputs changes. The deep comparison keeps
  // the card from rendering again if the contents came out the same.
  const row = useAppSelectorDeepEqual((state) => getRow(state, leagueId));
  const styles = themed.useThemedStyles();
  // No row means that the league isn't in the store. The return has to stay below the hooks.
  if (!row) return null;

  // Nobody drafts in a pool.
  const statusName = row.isPool && row.isBeforeSeason ? undefined : STATUS_NAMES[row.status];
  // The filter drops an unnamed status and an empty record, so no separator is left over: a record
  // of 7-5 without a status name reads "7-5". With neither, the text is empty and the pill is left
  // out.
  const standing = [statusName && localize(statusName), row.record].filter(Boolean).join(' · ');
  const open = () => navigation.navigate('LeaguesDetailScreen', { leagueId, status: row.status });

  return (
    <View style={styles.card}>
      {row.missingWeek && <OtherWeekLoader leagueId={leagueId} week={row.missingWeek} />}
      <BarePressable
        accessibilityRole="button"
        onPress={open}
        style={({ pressed }) => [styles.league, pressed && styles.pressed]}
      >
        <View style={styles.heading}>
          <AvatarLeague
            avatar={row.leagueAvatar}
            name={row.leagueName}
            sport={row.sport}
            width={40}
          />
          <View style={styles.texts}>
            <AutoShrinkText key={row.leagueName} style={styles.name} text={row.leagueName} />
            <AppText numberOfLines={1} style={styles.description}>
              {row.leagueDescription}
            </AppText>
          </View>
          {!!standing && (
            <View style={styles.pill}>
              <AppText style={styles.pillText}>{standing}</AppText>
            </View>
          )}
          {/* They lie on the picture, and come last so that the league's name is read out first. */}
          {row.isUnread && <UnreadCount key={leagueId} leagueId={leagueId} />}
          {row.hasTransactions && (
            <OpenTransactionsCount key={`${leagueId} moves`} leagueId={leagueId} />
          )}
        </View>
        {row.isPool ? (
          <PoolPreview leagueId={leagueId} />
        ) : row.isBeforeSeason ? (
          <AppText style={styles.joined}>
            {localize(KEYS.leagueNav.teamsJoined, {
              joined: row.joinedTeams ?? '-',
              total: row.teamCount,
            })}
          </AppText>
        ) : (
          row.matchup.length > 0 && <MatchupPreview row={row} />
        )}
      </BarePressable>
      {row.isBeforeSeason && <LeagueDraftRow leagueId={leagueId} />}
    </View>
  );
});

/** Draws nothing. The start brings only the present week of a matchup that lasts two. */
function OtherWeekLoader({ leagueId, week }: { leagueId: string; week: number }) {
  // This is a component of its own because a hook can't be called conditionally, whereas the card
  // can mount this only while a week is missing. League and week are both part of the key, so that
  // requests for different weeks are told apart.
  useLoadWhenMissing(`legs ${leagueId} ${week}`, (dispatch) =>
    dispatch(getMatchupLegs(leagueId, week, true)),
  );
  return null;
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    flex: 1,
    padding: 16,
    gap: 14,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  league: { gap: 14 },
  pressed: { opacity: 0.8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minWidth: 0 },
  name: { ...Fonts.Styles.Subhead, lineHeight: 22, color: theme.primaryText },
  description: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.secondaryText },
  pill: {
    minWidth: 44,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 10,
    alignItems: 'center',
    backgroundColor: theme.gray600,
  },
  pillText: { ...Fonts.Styles.Body3Bold, fontSize: 11, color: theme.gray200 },
  joined: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
