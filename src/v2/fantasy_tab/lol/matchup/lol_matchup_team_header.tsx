/*
 * Draws one side of a matchup: avatar and points on top, the win chance bar below them, then the
 * names and what is yet to play. The points of both sides come from useShownPoints, since the bar
 * compares them, though only the team's own are written out. The right side uses the same elements
 * in the same order and is mirrored through styles alone.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { formatPoints } from '@/rules/scoring';
import { getOwnerLabel, getRecordText, getTeamAvatar, getTeamName } from '@/rules/teams';
import { getTeamOwner, type Matchup } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { ChangeGlow } from '@/ui/loading';
import { AppText, AutoShrinkText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { YetToPlaySummary } from '../../matchups/totals/yet_to_play_summary';
import { LolWinChanceBar } from './lol_win_chance_bar';
import { useShownPoints } from './shown_points';

interface LolMatchupTeamHeaderProps {
  leagueId: string;
  week: number;
  rosterId: number;
  /** Two in a playoff round of two weeks. */
  legs: readonly Matchup[];
  /**
   * Read only for the points that the win chance bar sets against the team's own.
   */
  opponentLegs: readonly Matchup[];
  /** The team on the right, whose lines run from its own edge. */
  flipped: boolean;
  interactable?: boolean;
  isUnloaded?: boolean;
}

/**
 * Also the height of the figures' row, so the text beside the avatar must fit into 32: two base
 * lines of 13 make 26, and the total takes 28.
 */
const AVATAR_SIZE = 32;

/** One team of a matchup: its figures lean towards the middle, its names to the edge. */
export function LolMatchupTeamHeader(props: LolMatchupTeamHeaderProps) {
  const { leagueId, week, rosterId, flipped, interactable = true } = props;
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  // A team can be without an owner. The label and the name therefore also get the roster id, and
  // the avatar then opens no profile.
  const owner = useAppSelector((state) => getTeamOwner(state, leagueId, rosterId));
  // The selector builds a new object on each run, so it needs the shallow comparison; compared by
  // identity, it would render the header again after every change of the store.
  const { record, isSmall } = useAppSelectorShallowEqual(({ league, device }) => ({
    record: getRecordText(league.rostersInLeagueMap[leagueId]?.[rosterId]),
    isSmall: device.isSmallScreen,
  }));
  const own = useShownPoints(props.legs);
  // Both headers of a matchup work out both sides, each with the roles swapped, so their bars
  // start from the same two figures.
  const opponent = useShownPoints(props.opponentLegs);
  const displayName = getOwnerLabel(owner, rosterId);
  // row-reverse mirrors the line without a second layout: the avatar moves to the right edge and
  // the total to the left end, next to the middle.
  const line = [styles.line, flipped && styles.flipped];
  // For the names and base points, which lean to the outer edge. The total does the opposite and
  // is aligned right on the left team, so that the two totals face each other.
  const side = flipped && styles.right;
  // The glow watches this formatted text and not the number, so a change that doesn't alter the
  // shown figure doesn't alter what it is given.
  const points = formatPoints(own.adjustedPoints);

  // Base points are compared with undefined and not tested for truth, because 0 is a real score
  // and must not turn into a dash. The record's separator dot is added only when there is a
  // record.
  return (
    <View style={[styles.side, flipped && styles.atRight]}>
      <View style={[line, styles.figures]}>
        <Avatar
          avatar={getTeamAvatar(owner)}
          displayName={displayName}
          openProfile={interactable && !!owner}
          useGradient
          userId={owner?.user_id}
          width={AVATAR_SIZE}
        />
        <FixedTextSize>
          <View>
            <AppText style={[styles.base, side]}>
              {`(${localize(KEYS.league.lol.scoring.base)})`}
            </AppText>
            <AppText style={[styles.base, side]}>
              {own.basePoints === undefined ? '-' : formatPoints(own.basePoints)}
            </AppText>
          </View>
          <View style={styles.points}>
            <AutoShrinkText
              style={[styles.total, isSmall && styles.small, !flipped && styles.right]}
              text={points}
            />
            <ChangeGlow of={points} />
          </View>
        </FixedTextSize>
      </View>
      <LolWinChanceBar
        adjustedPoints={own.adjustedPoints}
        flipped={flipped}
        opponentAdjustedPoints={opponent.adjustedPoints}
      />
      <View
        style={[
          styles.names,
          props.legs.length > 1 && (flipped ? styles.clearLeft : styles.clearRight),
        ]}
      >
        <TightText style={[styles.name, side]}>{getTeamName(owner, rosterId)}</TightText>
        <TightText style={[styles.detail, side]} tail={record && ` · ${record}`}>
          {`@${displayName}`}
        </TightText>
        <YetToPlaySummary
          flip={flipped}
          isUnloaded={props.isUnloaded}
          leagueId={leagueId}
          rosterId={rosterId}
          textColor={secondaryText}
          week={week}
        />
      </View>
    </View>
  );
}

/**
 * minWidth 0 lets the sides and the points shrink below the width of their text; otherwise a long
 * name or total could push the other side away. The hidden overflow clips the glow to the rounded
 * corners.
 */
const themed = createThemedStyleSheet((theme) => ({
  side: { flex: 1, minWidth: 0, gap: 6 },
  atRight: { alignItems: 'flex-end' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  flipped: { flexDirection: 'row-reverse' },
  right: { textAlign: 'right' },
  figures: { alignSelf: 'stretch', height: AVATAR_SIZE },
  base: {
    ...Fonts.Styles.Caption1,
    fontSize: 10,
    lineHeight: 13,
    color: theme.secondaryText,
    fontVariant: ['tabular-nums'],
  },
  points: { flex: 1, minWidth: 0, borderRadius: 8, overflow: 'hidden' },
  total: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 22,
    lineHeight: 28,
    color: theme.primaryText,
    fontVariant: ['tabular-nums'],
  },
  small: { fontSize: 17 },
  names: { alignSelf: 'stretch', marginTop: 2, gap: 2 },
  // The weeks are named between them.
  clearRight: { paddingRight: 8 },
  clearLeft: { paddingLeft: 8 },
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 20, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
