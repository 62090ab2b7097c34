/*
 * Draws a pool's standings as rows of place, avatar, owner and subtitle, with a button to remove
 * the owner where that is allowed. The screen passes each row only its standing; the row finds the
 * owner in the store by roster id. After a removal the league is fetched again, which brings the
 * store, and with it the rows, up to date.
 */
import { FlashList } from '@shopify/flash-list';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import type { PoolRank } from '@/rules/league';
import { getLeagueDetail } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { IconButton } from '@/ui/buttons';
import { Center, Row } from '@/ui/layout';
import { AppText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useMemberRemoval } from '../../league_settings/people/use_member_removal';
import { CommishBadge } from '../../rosters/commish_badge';
import { useEntryLimit, useEntryName } from '../entry_name';
import { usePoolStandings } from '../pool/use_pool_standings';

/**
 * Shared by the row style and the list's size estimate, so the two can't drift apart.
 */
const ROW_HEIGHT = 64;

interface BracketMemberScreenProps {
  leagueId: string;
  isCommish: boolean;
}

/** Every entry of a pool with its owner, whom a commissioner can send away. */
export function BracketMemberScreen({ leagueId, isCommish }: BracketMemberScreenProps) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  // These are entries, not people: an owner of two brackets has two rows. The list is therefore
  // keyed by roster id, since a user id could occur twice.
  const { all } = usePoolStandings(leagueId);
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        style={styles.header}
        title="Members"
      />
      <FlashList
        contentContainerStyle={styles.list}
        data={all}
        estimatedItemSize={ROW_HEIGHT}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ rosterId }) => String(rosterId)}
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item }) => (
          <BracketMemberListItem isCommish={isCommish} item={item} leagueId={leagueId} />
        )}
      />
    </View>
  );
}

interface BracketMemberListItemProps extends BracketMemberScreenProps {
  item: PoolRank;
}

function BracketMemberListItem({ leagueId, isCommish, item }: BracketMemberListItemProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const remove = useMemberRemoval(leagueId);
  // Goes from roster id to `owner_id` to user. Where either map isn't loaded, or the entry has no
  // owner, the result is undefined; the row is then drawn with an empty name and without a remove
  // button.
  const owner = useAppSelector(({ league }) => {
    const entry = league.rostersInLeagueMap[leagueId]?.[item.rosterId];
    return league.usersInLeagueMap[leagueId]?.[entry?.owner_id ?? ''];
  });
  // The check for an owner comes first, so an entry without one is never highlighted as the user's
  // own.
  const isOwn = useAppSelector(({ auth }) => !!owner && auth.user?.user_id === owner.user_id);
  const name = owner?.display_name ?? '';
  const teamName = owner?.metadata?.team_name;
  // With a limit of 1 the subtitle is the owner's team name. With 2 it is the entry's name,
  // because the same owner may then fill two rows that would otherwise read alike.
  const limit = useEntryLimit(leagueId);
  const entryName = useEntryName(leagueId, item.rosterId);
  // Who may have several brackets stands here with each of them.
  const subtitle = limit > 1 ? entryName : teamName;
  // The remove button needs three things: a commissioner looking on, a known owner, and an owner
  // without `is_owner`. Whoever wears the badge therefore can't be removed here. The removal goes
  // by user id rather than roster id, which is why it takes all of a member's entries.
  return (
    <Row style={[styles.row, isOwn && styles.ownRow]}>
      <Center style={styles.place}>
        <FixedTextSize>
          <AppText color={isOwn ? theme.orange : theme.secondaryText} style={styles.order}>
            {item.order}
          </AppText>
        </FixedTextSize>
      </Center>
      <Avatar avatar={owner?.avatar} displayName={name} noBorder width={40} />
      <View style={styles.texts}>
        <Row style={styles.line}>
          <TightText style={styles.name}>{name}</TightText>
          {owner?.is_owner && <CommishBadge />}
        </Row>
        {!!subtitle && <TightText style={styles.team}>{subtitle}</TightText>}
      </View>
      {isCommish && owner && !owner.is_owner && (
        <IconButton
          color={theme.salmon}
          label={`Remove ${name}`}
          name="close-circle-outline"
          onPress={() =>
            remove(
              owner.user_id,
              {
                title: 'Remove user from bracket',
                message: 'Do you want to remove it?',
                confirm: 'Remove',
              },
              // His entries have gone with him.
              () => dispatch(getLeagueDetail(leagueId, [], false, 'cbb')),
            )
          }
        />
      )}
    </Row>
  );
}

/**
 * The `26` after the orange is a hexadecimal alpha: 38 of 255, about 15 percent. It works only
 * while the theme gives that colour as six hex digits. The negative margin of `place` eats into
 * the row's gap, 12 - 8, leaving 4 between the place and the avatar.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  header: { backgroundColor: theme.backgroundDark },
  list: { paddingBottom: 50 },
  row: { height: ROW_HEIGHT, gap: 12, paddingRight: 8 },
  ownRow: { backgroundColor: `${theme.orange}26` },
  place: { width: 44, marginRight: -8 },
  order: { ...Fonts.Styles.Body2Bold, fontVariant: ['tabular-nums'] },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  line: { gap: 4 },
  name: { ...Fonts.Styles.Body2Bold, flexShrink: 1, color: theme.primaryText },
  team: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
