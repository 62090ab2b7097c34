/*
 * Draws a row of the list of teams before the draft: place, picture, name, owners, and a line on
 * waivers and draft position. Roster and owner come from `useTeam`, the position from the draft in
 * the store, and the waiver text from the league's settings. The user's own row is tinted and can
 * carry a count of open transactions. Pressing a row opens the team, except in League of Legends.
 */
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getTeamName } from '@/rules/teams';
import { getRemainingBudget, isFaabLeague } from '@/rules/waivers';
import type { League, Roster } from '@/state/league';
import { RosterOwnersAvatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport, useGetTheme } from '@/ui/theme';
import { getOrdinalFromNumber } from '@/utils/numbers';
import { useLeagueValue } from '../../hooks';
import { CommishBadge } from '../commish_badge';
import { openTeam } from '../open_team';
import { RosterOwnerNames } from '../roster_owner_names';
import { useTeam } from '../use_team';

interface UserTeamItemProps {
  /** Its place in the list, from 0. */
  index: number;
  leagueId: string;
  rosterId: number;
  draftId?: string | null;
  sport: string;
  isMyTeam?: boolean;
  /** The user's open transactions, for the own row. */
  numTransactions?: number;
}

/** Before the draft, waivers matter only where players may be added already. */
function describeWaivers(settings?: League['settings'], roster?: Roster) {
  if (!settings?.offseason_adds) return undefined;
  // A league with budgets shows what is left, such as "$85 FAAB", and never gets as far as the
  // waiver order.
  if (isFaabLeague(settings)) return `$${getRemainingBudget(settings, roster?.settings)} FAAB`;
  // A position of 3 reads "3rd waiver". Both 0 and a missing position give undefined, which the
  // caller drops from the line.
  const position = roster?.settings?.waiver_position;
  return position ? `${getOrdinalFromNumber(position)} waiver` : undefined;
}

/** One of a league's teams before the draft: who has it, and when they pick. */
export function UserTeamItem(props: UserTeamItemProps) {
  const { index, leagueId, rosterId, draftId, sport, isMyTeam, numTransactions } = props;
  const styles = themed.useThemedStyles();
  const { lolBackgroundColor, lolLabelTextColor } = useGetTheme();
  const { roster, owner } = useTeam(leagueId, rosterId);
  const settings = useLeagueValue(leagueId, (league) => league?.settings);
  // The draft order is keyed by the owner's user id, not by the roster id. A draft that is not in
  // the store, or has no order yet, gives undefined, and the row then shows the text for no
  // position.
  const position = useAppSelector(
    ({ draft }) => draft.draftsMap[draftId ?? '']?.draft_order?.[owner?.user_id ?? ''],
  );
  const texts = KEYS.leagueTeamItem;
  const isLol = isLeagueOfLegends(sport);
  // The pair is the row's tint and the colour of its number. Appending `30` to a six-digit hex
  // colour sets its opacity to 48 of 255, about 19%, so the colour must come back in that form for
  // the tint to work.
  const [highlight, rankColor] = isLol
    ? [lolBackgroundColor, lolLabelTextColor]
    : [`${getMainColorForSport(sport, undefined, true)}30`, getMainColorForSport(sport)];
  // The waiver part may be undefined and is filtered out before joining, so no stray dot is left
  // in front of the draft position.
  const standing = [
    describeWaivers(settings, roster),
    position ? localize(texts.draftPosition, { position }) : localize(texts.noPosition),
  ];

  // Built once and wrapped or not at the end. `!!numTransactions` matters because React would
  // render a bare 0, and React Native does not accept text outside a text component.
  const content = (
    <Row style={[styles.row, isMyTeam && { backgroundColor: highlight }]}>
      <AppText color={isMyTeam ? rankColor : undefined} style={styles.rank}>
        {index + 1}
      </AppText>
      {owner ? (
        <RosterOwnersAvatar
          avatarSize={36}
          leagueId={leagueId}
          rosterId={rosterId}
          showLatestWinnerIndicator
        />
      ) : (
        <Picture size={36} source={AppImages.empty_avatar} style={styles.noOwner} />
      )}
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.name}>
          {getTeamName(owner, index + 1)}
        </AppText>
        {owner && (
          <Row style={styles.owners}>
            <RosterOwnerNames
              leagueId={leagueId}
              owner={`@${owner.display_name || localize(texts.header, { team: rosterId })}`}
              rosterId={rosterId}
              textStyle={styles.detail}
            />
            {owner.is_owner && <CommishBadge />}
          </Row>
        )}
        <AppText style={styles.detail}>{standing.filter(Boolean).join(' · ')}</AppText>
      </View>
      {isMyTeam && !!numTransactions && (
        <Center style={styles.disc}>
          <AppText style={styles.count}>{numTransactions}</AppText>
        </Center>
      )}
    </Row>
  );
  // League of Legends rows are returned without a button around them, so they cannot be pressed.
  if (isLol) return content;
  return <Touchable onPress={() => openTeam(leagueId, rosterId)}>{content}</Touchable>;
}

/**
 * The radii of 18 and 12 are half of the 36 and 24 point sizes and make circles. The minimum width
 * of `rank` keeps one-digit and two-digit places from shifting the pictures.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 12, paddingHorizontal: 12, paddingVertical: 10 },
  rank: {
    ...Fonts.Styles.Body2Bold,
    minWidth: 18,
    color: theme.secondaryText,
    textAlign: 'center',
  },
  noOwner: { borderRadius: 18 },
  texts: { flex: 1, minWidth: 0 },
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 20, color: theme.primaryText },
  owners: { gap: 4 },
  detail: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.secondaryText },
  disc: { width: 24, height: 24, borderRadius: 12, backgroundColor: theme.mint },
  count: { ...Fonts.Styles.Body3Bold, color: theme.dark },
}));
