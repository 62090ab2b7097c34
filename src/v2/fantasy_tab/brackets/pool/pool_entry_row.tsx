/*
 * Lays out a row of the standings in three parts: the place or a mark, the owner with the entry's
 * name, and whatever score the caller passes as children. The sport's own row components can thus
 * differ in the score and share the rest. The name part looks up the entry by roster id and then
 * its owner by the entry's owner id, both in the store. For the user's own entry that part is also
 * the way to the screen where it is renamed.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import type { PoolRank } from '@/rules/league';
import { getTeamAvatar } from '@/rules/teams';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Center, Row } from '@/ui/layout';
import { AppText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { CommishBadge } from '../../rosters/commish_badge';
import { useEntryLimit } from '../entry_name';
import { useHasTournamentStarted } from '../use_bracket';

interface PoolEntryRowProps {
  item: PoolRank;
  leagueId: string;
  isOwn: boolean;
  /**
   * Shrinks the place and the avatar and allows the name two lines instead of three.
   */
  minMode: boolean;
  /** Marks the row. */
  color?: string;
  /** Stands in place of the rank. */
  mark?: ReactNode;
  /** What it has scored. */
  children: ReactNode;
}

/** A row of a pool's standings: an entry's place, its owner, and what it has scored. */
export function PoolEntryRow({ item, color, mark, children, ...entry }: PoolEntryRowProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  // Before the start the place is the entry's order in the list; from then on it is its rank.
  const hasStarted = useHasTournamentStarted(entry.leagueId);
  // The suffix "24" is hex alpha, about 14 percent, so the colour must be given as six hex digits.
  // Any falsy mark, such as the false of an entry that hasn't won, falls back to the place.
  return (
    <View style={[styles.row, !!color && { backgroundColor: `${color}24` }]}>
      <Center style={styles.place}>
        {mark || (
          <FixedTextSize>
            <AppText
              color={color ?? secondaryText}
              style={[styles.placeText, entry.minMode && styles.smallPlace]}
            >
              {hasStarted ? item.rank : item.order}
            </AppText>
          </FixedTextSize>
        )}
      </Center>
      <EntryName {...entry} rosterId={item.rosterId} />
      {children}
    </View>
  );
}

interface EntryNameProps {
  leagueId: string;
  rosterId: number;
  isOwn: boolean;
  minMode: boolean;
}

/** Whose entry it is, and its name, which the owner gives it at a press. */
function EntryName({ leagueId, rosterId, isOwn, minMode }: EntryNameProps) {
  const styles = themed.useThemedStyles();
  const entry = useAppSelector(({ league }) => league.rostersInLeagueMap[leagueId]?.[rosterId]);
  // Depends on the entry found just above. Until both are loaded there is no owner, and the name
  // is drawn as empty text.
  const owner = useAppSelector(
    ({ league }) => league.usersInLeagueMap[leagueId]?.[entry?.owner_id ?? ''],
  );
  const limit = useEntryLimit(leagueId);
  // Trimmed so that a name of nothing but spaces counts as none.
  const givenName = entry?.metadata?.bracket_name?.trim();
  // Needs "||" and not "??", because a trimmed name can be empty without being null. With a limit
  // of 3, roster 7 without a name shows as "(Bracket 7)"; with a limit of 1 there is nothing to
  // tell apart, so no name line appears.
  const name = givenName || (limit > 1 ? `(Bracket ${rosterId})` : '');
  const rename = () => navigateMain('EditLeagueTeamScreen', { leagueId, rosterId });

  const content = (
    <>
      <Avatar
        avatar={getTeamAvatar(owner)}
        displayName={owner?.display_name}
        noBorder
        width={minMode ? 20 : 24}
      />
      <View style={styles.texts}>
        <Row style={styles.owner}>
          <TightText style={styles.ownerName}>{owner?.display_name ?? ''}</TightText>
          {owner?.is_owner && <CommishBadge />}
        </Row>
        {!!name && (
          <AppText numberOfLines={minMode ? 2 : 3} style={styles.name}>
            {name}
          </AppText>
        )}
        {isOwn && !givenName && <AppText style={styles.addName}>ADD BRACKET NAME</AppText>}
      </View>
    </>
  );
  // Entries of others get a plain view, so only owners can reach the renaming. Both wrappers use
  // the same style, which keeps the rows aligned.
  if (!isOwn) return <View style={styles.person}>{content}</View>;
  return (
    <Touchable onPress={rename} style={styles.person}>
      {content}
    </Touchable>
  );
}

/**
 * The zero minimum widths let the name's column shrink below the length of its text, so a long
 * name gives way and the score keeps its room.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: {
    minHeight: 78,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingRight: 12,
  },
  place: { width: 36 },
  placeText: {
    ...Fonts.Styles.Body2Bold,
    fontFamily: Fonts.INTER_BOLD,
    fontVariant: ['tabular-nums'],
  },
  smallPlace: { fontSize: 12 },
  person: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingRight: 8,
  },
  texts: { flex: 1, minWidth: 0 },
  owner: { gap: 4 },
  ownerName: { ...Fonts.Styles.Body2Bold, flexShrink: 1, color: theme.primaryText },
  name: { ...Fonts.Styles.Body3, lineHeight: 15, color: theme.secondaryText },
  addName: {
    ...Fonts.Styles.Overline,
    textDecorationLine: 'underline',
    color: theme.secondaryText,
  },
}));
