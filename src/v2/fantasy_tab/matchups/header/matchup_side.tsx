/*
 * Draws one team's half of a matchup card: avatar and figures on top, the win chance and its bar
 * below, then the team's name, handle and record. A leg handed in by a schedule switches the
 * figures to its stored points and removes the whole chance block; otherwise live totals are used.
 * Both halves share the same child order, and `flip` mirrors the rows for the right one. The
 * result is a button that opens the team, unless the surrounding card handles the press.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { getLegPoints } from '@/rules/matchups';
import { formatPoints } from '@/rules/scoring';
import { getRecordText, getTeamName } from '@/rules/teams';
import { getLeagueStandings, getTeamOwner, type Matchup } from '@/state/league';
import { RosterOwnersAvatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { AppText, TightText, useTextScale } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { openTeam } from '../../rosters/open_team';
import { MatchupRosterTotals } from '../totals/matchup_roster_totals';
import { RosterScoreAndProjection } from '../totals/roster_score_and_projection';
import { WinChanceBar } from '../totals/win_chance_bar';
import { useWinChances } from '../totals/win_chances';

export interface MatchupSideLook {
  /** Leaves out the live totals, and the chances: for a card that is out of sight. */
  isDisabled?: boolean;
  /**
   * Where there is no leg, this replaces the win chance and its bar with an empty view and a flat
   * grey bar. The components that read the chances are then not mounted at all.
   */
  isHardDisabled?: boolean;
  /** False inside a card that is a button itself. */
  interactable?: boolean;
}

interface MatchupSideProps extends MatchupSideLook {
  leagueId: string;
  week: number;
  rosterId: number;
  /** A schedule's own leg: its stored points show in place of the live ones and the chances. */
  leg?: Matchup;
  /** For the team on the right. */
  flip?: boolean;
  /**
   * They stand beside the avatar when a leg is given, and otherwise at the far end of the win
   * chance row.
   */
  marks?: ReactNode;
}

/**
 * Zero gives a dash just as null and undefined do, so a leg without points doesn't read as a score
 * of 0.
 */
const describePoints = (points?: number | null) => (points ? formatPoints(points) : '-');

/** One team of a matchup's card: its figures lean towards the middle, its names to the edge. */
export function MatchupSide({ interactable = true, ...props }: MatchupSideProps) {
  const { leagueId, week, rosterId, leg, flip, marks } = props;
  const styles = themed.useThemedStyles();
  const { green, gray500, salmon } = useAppTheme();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // The selector returns a new object each time, so its three fields are compared one by one to
  // avoid needless renders.
  const { owner, record, rank } = useAppSelectorShallowEqual((state) => ({
    owner: getTeamOwner(state, leagueId, rosterId),
    record: getRecordText(state.league.rostersInLeagueMap[leagueId]?.[rosterId]),
    rank: getLeagueStandings(state, leagueId).rostersStandingMap[rosterId],
  }));
  const team = { leagueId, week, rosterId };
  // Reversing the row is all the mirroring needs: with `space-between`, the first child, the
  // avatar, moves to the right edge and the figures move to the left, towards the middle. New
  // children should keep the order edge first, middle last.
  const line = [styles.line, flip && styles.flipped];
  // A text scale of 1.2 counts as tight on a large screen too, while exactly 1.15 does not. It
  // only matters together with a leg, where the score shrinks from 20 to 17 to leave room for the
  // marks.
  const isTight = useTextScale() > 1.15 || isSmallScreen;
  const figures = {
    flip,
    // A schedule's trophies stand beside the scores, which have one size and place in all its rows.
    scoreStyles: [styles.score, leg && isTight && styles.tightScore],
    projStyles: styles.projection,
  };
  const hasChances = !leg && !props.isHardDisabled;

  // In the last row the rank is added only when there is a record as well: a record text of "5-3"
  // with rank 2 reads "5-3 [#2]", and without a rank just "5-3". The dot needs both a display name
  // and a record, so it never stands without text on its two sides.
  const content = (
    <>
      <View style={[line, styles.apart]}>
        <View style={line}>
          <RosterOwnersAvatar
            avatarSize={38}
            leagueId={leagueId}
            rosterId={rosterId}
            showLatestWinnerIndicator
          />
          {leg && marks}
        </View>
        {leg ? (
          <RosterScoreAndProjection
            {...figures}
            projection={describePoints(leg.proj_points)}
            score={describePoints(getLegPoints(leg))}
          />
        ) : (
          !props.isDisabled && <MatchupRosterTotals {...team} {...figures} />
        )}
      </View>
      {!leg && (
        <>
          <View style={[line, styles.apart, styles.chance]}>
            {hasChances ? <WinChanceText {...team} /> : <View />}
            {marks}
          </View>
          {hasChances ? (
            <WinChanceBar
              {...team}
              isFlipped={flip}
              isShowBarOnly
              matchupColor1={green}
              matchupColor2={gray500}
              matchupColor3={salmon}
            />
          ) : (
            <View style={styles.flatBar} />
          )}
        </>
      )}
      <View style={[line, styles.nameLine]}>
        <TightText screenShrink={1} style={styles.name}>
          {getTeamName(owner, rosterId)}
        </TightText>
      </View>
      <View style={line}>
        {!!owner?.display_name && (
          <>
            <TightText style={[styles.detail, styles.handle]}>{`@${owner.display_name}`}</TightText>
            {!!record && <View style={styles.dot} />}
          </>
        )}
        <AppText style={[styles.detail, styles.record]}>
          {record && rank ? `${record} [#${rank}]` : record}
        </AppText>
      </View>
    </>
  );
  // Inside a card that is itself a button, a nested touchable would take the tap and open the team
  // instead of the matchup, so a plain view with the same style is used.
  return interactable ? (
    <Touchable onPress={() => openTeam(leagueId, rosterId, { week })} style={styles.side}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.side}>{content}</View>
  );
}

function WinChanceText({
  leagueId,
  week,
  rosterId,
}: {
  leagueId: string;
  week: number;
  rosterId: number;
}) {
  const { green, salmon } = useAppTheme();
  const { own, opponent } = useWinChances(leagueId, week, rosterId);
  // The empty view still counts as a child of the row. Without it `space-between` would have the
  // marks alone and put them at the start instead of the far end. Only two empty values hide the
  // text: 0 against 100 still shows "0% WIN".
  if (!own && !opponent) return <View />;
  // A tie counts as favourable: 50 against 50 is green, 49 against 51 is salmon.
  return (
    <AppText
      color={own >= opponent ? green : salmon}
      style={Fonts.Styles.Body3Bold}
      testID="win-chance"
    >
      {`${own}% `}
      <AppText inheritStyles style={Fonts.Styles.FootnoteBold}>
        WIN
      </AppText>
    </AppText>
  );
}

/**
 * When a handle and a record don't fit together, the handle gives way: it may shrink and is capped
 * at 80, while the record keeps its width.
 */
const themed = createThemedStyleSheet((theme) => ({
  side: { flex: 1, minWidth: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  flipped: { flexDirection: 'row-reverse' },
  apart: { justifyContent: 'space-between' },
  score: { fontSize: 20, lineHeight: 24 },
  tightScore: { fontSize: 17 },
  projection: { fontSize: 12, lineHeight: 16 },
  chance: { height: 22, marginTop: 4 },
  flatBar: { height: 4, borderRadius: 6, backgroundColor: theme.gray500 },
  nameLine: { marginTop: 8 },
  name: { ...Fonts.Styles.Body2Bold, flexShrink: 1, lineHeight: 20, color: theme.primaryText },
  detail: { ...Fonts.Styles.Caption1Bold, lineHeight: 14, color: theme.gray300 },
  record: { flexShrink: 0 },
  handle: { flexShrink: 1, maxWidth: 80 },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: theme.gray300 },
}));
