/*
 * Draws a team's identity line for the rosters screens, with its picture at one side and up to
 * three lines of text beside it. The roster and owner are looked up by league and roster id, and
 * each part that lacks its data is dropped or replaced, so a team without an owner still gets a
 * picture and a name. Mirroring is done by reversing the rows and aligning the name to the right,
 * while the order of the elements in the code stays the same. The finished content is then put
 * either into a button that opens the team or into a plain view.
 */
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { getRecordText, getTeamAvatar, getTeamName } from '@/rules/teams';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { CommishBadge } from './commish_badge';
import { openTeam } from './open_team';
import { useOwnerName } from './use_owner_name';
import { useTeam } from './use_team';

interface LeagueRosterTeamHeaderProps {
  leagueId: string;
  rosterId: number;
  /** Mirrors it, for the team on the right. */
  flip?: boolean;
  isHideAvatar?: boolean;
  /** Where the owner's name can stand for the team. */
  isHideTeamName?: boolean;
  avatarSize?: number;
  showCommishBadge?: boolean;
  overallRank?: number;
  /** The week in which a press opens the team. */
  week?: number;
  /** False inside a row that is a button itself. */
  interactable?: boolean;
}

/** A team's picture, name, owner and record; a press opens the team. */
export function LeagueRosterTeamHeader(props: LeagueRosterTeamHeaderProps) {
  const { leagueId, rosterId, flip, avatarSize = 22, overallRank, interactable = true } = props;
  const styles = themed.useThemedStyles();
  const { roster, owner } = useTeam(leagueId, rosterId);
  // `owner` may be undefined here, which is why the roster id goes along with it.
  const name = getTeamName(owner, rosterId);
  const ownerName = useOwnerName(leagueId, rosterId);
  // Falsy when the owner has no display name, whatever `useOwnerName` returns. Both the line with
  // the @ and the hiding of the team name hang on this value.
  const handle = owner?.display_name && ownerName;
  const streak = roster?.metadata?.streak;
  const line = [styles.line, flip && styles.flipped];

  // The fallback picture gets its round shape from `noOwner`, as it does not go through `Avatar`.
  const picture = owner ? (
    <Avatar
      avatar={getTeamAvatar(owner)}
      displayName={name}
      leagueId={leagueId}
      noBorder
      rosterId={rosterId}
      showLatestWinnerIndicator
      userId={owner.user_id}
      width={avatarSize}
    />
  ) : (
    <Picture size={avatarSize} source={AppImages.empty_avatar} style={styles.noOwner} />
  );
  // `isHideTeamName` counts only while there is a handle to stand in for the name; otherwise the
  // header would be left without either. In the last line a rank of 3 reads `[#3]`, while a rank
  // of 0 or none shows nothing. The double negations turn empty strings and zeros into booleans,
  // because React Native fails on bare text or numbers outside a text element.
  const content = (
    <>
      {!props.isHideAvatar && picture}
      <View style={styles.texts}>
        {!(props.isHideTeamName && handle) && (
          <AppText numberOfLines={2} screenShrink={2} style={[styles.name, flip && styles.right]}>
            {name}
          </AppText>
        )}
        {!!handle && (
          <Row style={line}>
            <AppText numberOfLines={1} style={styles.detail}>{`@${handle}`}</AppText>
            {props.showCommishBadge && <CommishBadge />}
          </Row>
        )}
        <Row style={line}>
          {roster?.settings && <AppText style={styles.detail}>{getRecordText(roster)}</AppText>}
          {!!streak && <Streak streak={streak} />}
          {!!overallRank && <AppText style={styles.detail}>{`[#${overallRank}]`}</AppText>}
        </Row>
      </View>
    </>
  );

  const style = [styles.row, flip && styles.flipped];
  // A touchable inside another one would take the press for itself, so here the surrounding row
  // gets it.
  if (!interactable) return <View style={style}>{content}</View>;
  return (
    <Touchable
      activeOpacity={0.6}
      onPress={() => openTeam(leagueId, rosterId, { week: props.week })}
      style={style}
    >
      {content}
    </Touchable>
  );
}

function Streak({ streak }: { streak: string }) {
  const styles = themed.useThemedStyles();
  const { orange, aqua } = useAppTheme();
  // Only the last letter decides: `3W` gives an orange flame, and a string with any other ending
  // gives the snowflake. The text itself is shown unchanged, so the row reads `(`, icon, `3W)`.
  const isWinning = streak.endsWith('W');
  return (
    <Row>
      <AppText style={styles.detail}>(</AppText>
      <Icon color={isWinning ? orange : aqua} name={isWinning ? 'flame' : 'snow'} size={11} />
      <AppText style={styles.detail}>{`${streak})`}</AppText>
    </Row>
  );
}

/**
 * `flex: 1` with `minWidth: 0` lets the text column become narrower than its content, so that a
 * long name wraps or is cut instead of pushing the picture out of the row.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  flipped: { flexDirection: 'row-reverse' },
  noOwner: { borderRadius: 100 },
  texts: { flex: 1, minWidth: 0 },
  line: { gap: 4 },
  right: { textAlign: 'right' },
  name: { ...Fonts.Styles.Body2Bold, fontSize: 13, lineHeight: 17, color: theme.primaryText },
  detail: {
    ...Fonts.Styles.Body3,
    flexShrink: 1,
    fontSize: 11,
    lineHeight: 15,
    color: theme.secondaryText,
  },
}));
